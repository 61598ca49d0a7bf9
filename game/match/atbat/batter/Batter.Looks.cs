using System.Globalization;

namespace baseballplay;

// Body, uniform, face and bat.
public partial class Batter
{
    private const int StillFace = 1000;
    private const float Aside = 420, StepTime = 0.3f; // out of sight, and seconds from there

    private float stepsAside = 1;
    private double leavesAt;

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
        setAlpha(1);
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

    /// <summary>
    /// He steps into the box when he comes up, and out of it when he is through. It is his camera that moves, since the swing
    /// places his figure.
    /// </summary>
    protected override void Animate()
    {
        if (CameraManager.GetInstance is not { } cameras)
            return;
        var eye = cameras.batterCamera.Node;
        var leaves = Clock.Now > leavesAt && Clock.Now < leavesAt + (2 * StepTime);
        stepsAside = eye.IsOn ? Math.Clamp(stepsAside + (Clock.Step / (leaves ? StepTime : -StepTime)), 0, 1) : 1;
        var place = sign * Aside * stepsAside * stepsAside;
        if (eye.LocalPosition.X != place)
            eye.LocalPosition = eye.LocalPosition with { X = place };
    }

    private void Dress(CPlayer player)
    {
        var card = Dresser.CardOf(player);
        var isLesson = Mode.instantTutoMode is Mode.InstanceTutorial.PowerBatting or Mode.InstanceTutorial.Pitching;
        uniform = Uniform.Of(manager, isBatting: true);
        Dresser.Batter(anim, bodyType, card, isLesson ? 0 : player.backnumber, uniform);
        bFaceAnim = Mode.tutoMode != Mode.Tutorial.ControlGuide && faceList.GetValueOrDefault(card, StillFace) != StillFace;
    }
}
