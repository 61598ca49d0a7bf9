/*
 * Shows, tints and flickers the focus lines, which are the one sprite justmeet. The public methods
 * share ShowFocus, and the sprite's visibility is also the signal that ends the flicker.
 */
using System.Numerics;

namespace LateInnings;

// Lines that run together where the bat meets the ball.
public partial class Batting
{
    private const float Flicker = 0.0334f;

    public void setJustMeet(bool bActive, string clip, float scale, float alpha)
    {
        ShowFocus(bActive, clip, new Vector3(scale, scale, 1), new Color(1, 1, 1, alpha));
        // Undoes a place given by setJustMeet2 or the home run effect, so the next plain contact
        // starts from here.
        if (!bActive)
            justmeet.Node.LocalPosition = new Vector3(50, 0, -0.5f);
    }

    public void setJustMeet2(
        bool bActive, string clip, float scaleX, float scaleY, float scaleZ, float posX, float posY, float posZ, float r,
        float g, float b, float a)
    {
        ShowFocus(bActive, clip, new Vector3(scaleX, scaleY, scaleZ), new Color(r, g, b, a));
        justmeet.Node.LocalPosition = new Vector3(posX, posY, posZ);
    }

    /// <summary>Lets the lines flicker until somebody switches them off.</summary>
    public IEnumerator<Wait> justMeetHomerunEffect2()
    {
        var camera = CameraManager.GetCameraPos(false);
        // Moves the parent too; setInitPosition later puts it back to zero.
        justmeet.Node.Parent!.Position = camera;
        justmeet.Node.Position = new Vector3(camera.X, camera.Y + 50, -10);
        ShowFocus(true, "flyballfocus", new Vector3(1.55f, 1.2f, 1), new Color(1, 1, 1, 0.6f));
        // Hiding the sprite ends the loop at its next look, at most one Flicker later.
        while (justmeet.IsVisible)
        {
            bFlip = !bFlip;
            // Mirrors the lines from side to side, x going between 1.55 and -1.55.
            justmeet.Node.LocalScale = new Vector3(bFlip ? 1.55f : -1.55f, 1.2f, 1);
            yield return Wait.Seconds(Flicker);
        }
    }

    private void ShowFocus(bool bActive, string clip, Vector3 scale, Color color)
    {
        justmeet.IsVisible = bActive;
        justmeet.Color = color;
        justmeet.Node.LocalScale = scale;
        if (bActive)
            justmeet.Sprite = Bundle.Find<Sprite>(clip);
        bFlip = false;
    }
}
