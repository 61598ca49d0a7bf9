/*
 * Prepares the lobby's backdrop once, in Initialize: it starts a download if an address is set,
 * enlarges and shifts the picture on tablets, and moves the node to the back.
 */
using System.Numerics;

namespace LateInnings;

/// <summary>The picture behind the lobby.</summary>
public class Ui_BackgroundTexture : UIWindow
{
    public Image? background;
    public Image? Pattern;
    /// <summary>Another picture, from a server.</summary>
    public string DownloadTextureURL = "";

    public override bool FramesLobby => true;

    public override void Initialize()
    {
        base.Initialize();
        if (DownloadTextureURL != "")
            Run(LoadBackground());
        if (Resolution.iPad && background != null)
        {
            background.Node.LocalScale = new Vector3(1.3f, 1.3f, 1);
            background.Node.LocalPosition = new Vector3(0, 148, 0);
        }
        Node.MoveToBack();
    }

    /// <summary>
    /// Runs over several steps, waiting for the call to end. Until then, and also when no picture
    /// can be read, the present sprite stays.
    /// </summary>
    private IEnumerator<Wait> LoadBackground()
    {
        var call = WebCall.Picture(DownloadTextureURL).Send(this);
        yield return Wait.For(call);
        if (GameConfig.ReadPicture(call) is { } picture)
            background?.Sprite = Sprite.Of(picture);
        else
            Log.Warn($"the lobby's background didn't come: {call.Error}");
    }
}
