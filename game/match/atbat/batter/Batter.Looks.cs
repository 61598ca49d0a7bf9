using System.Globalization;

namespace baseballplay;

// Body, uniform, face and bat.
public partial class Batter
{
    private const int StillFace = 1000;

    /// <summary>Gives him the figure of this player, and a moment to take his stance.</summary>
    public IEnumerator<Wait> loadBatter(CPlayer? player, float loadingDelay)
    {
        bBatterLoadingCompelte = false;
        powerProgress = 0;
        if (player == null)
            yield break;
        bodyType = player.body;
        bLittle = bodyType == PlayerBody.Small;
        Dress(player);
        batterBone.closeBat();
        strID = "";
        bReadyAnim = false;
        waitAnim();
        yield return Wait.Seconds(loadingDelay);
        bBatterLoadingCompelte = true;
    }

    public void LoadBatter()
    {
        releaseLoadingProcess();
        batterLoadProcess = Run(loadBatter(pBatter, 1));
    }

    public IEnumerator<Wait> LoadBatter2(float loadingDelay)
    {
        releaseLoadingProcess();
        yield return batterLoadProcess = Run(loadBatter(pBatter, loadingDelay));
    }

    public void releaseLoadingProcess()
    {
        batterLoadProcess?.Stop();
        batterLoadProcess = null;
    }

    /// <summary>Puts another bat into his hands, until the next batter is loaded.</summary>
    public void LoadBat(int index)
    {
        if (index < 1 || Util.LoadBatTexture(index) == null || anim.State.Slot("bat") is not { } bat)
            return;
        bat.Piece = index.ToString(CultureInfo.InvariantCulture);
        soundmanager.Instance.PlaySound(soundmanager.SoundID.BatMount);
        batterBone.initBat(anim);
    }

    /// <summary>The face of his card, as a picture.</summary>
    public Texture? loadFaceTacture() => pBatter == null ? null : Util.LoadBatterFaceTexture(bodyType, Dresser.CardOf(pBatter));

    public void setBatterColor() => uniform.Paint(anim);

    private void Dress(CPlayer player)
    {
        var card = Dresser.CardOf(player);
        var isLesson = Mode.instantTutoMode is Mode.InstanceTutorial.PowerBatting or Mode.InstanceTutorial.Pitching;
        uniform = Uniform.Of(manager, isBatting: true);
        Dresser.Batter(anim, bodyType, card, isLesson ? 0 : player.backnumber, uniform);
        bFaceAnim = Mode.tutoMode != Mode.Tutorial.ControlGuide && faceList.GetValueOrDefault(card, StillFace) != StillFace;
    }
}
