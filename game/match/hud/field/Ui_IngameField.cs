using System.Numerics;

namespace LateInnings;

/// <summary>What lies over the field during a play.</summary>
public class Ui_IngameField : HudPart
{
    private const float StealSignTime = 1.5f;

    public Ui_Field_Minimap minimap = null!;
    public Node[] runnerCameraFrame = [];
    public Label EventGameScore = null!;

    /// <summary>Its places count from the lower left corner, like pixels.</summary>
    public Node screenPos = null!;
    public Node gogogo = null!, runrunrun = null!, tuto_pos = null!;

    private int bRunnerCameraIndex = -1;
    private bool hasMinimap;
    private Node? stealRunnerTrans;

    /// <summary>Where something on the field is seen, in the units of <see cref="screenPos"/>.</summary>
    public static Vector3 PlaceOf(Node onField)
    {
        var pixel = CameraManager.GetFieldCamera().ToScreen(onField.Position);
        return new Vector3(pixel.X, pixel.Y, 0) / Hud.uiCam.PixelsPerUnit;
    }

    /// <summary>A runner is seen from close by.</summary>
    public bool IsCloseUpShown => bRunnerCameraIndex >= 0;

    public Ui_Field_Minimap MiniMap() => minimap;

    public void RunnerMinimap(bool bActive)
    {
        if (bActive)
            minimap.init();
        ShowMinimap(hasMinimap = bActive);
    }

    /// <summary>Makes room for something else for a moment. What the minimap offers stays.</summary>
    public void CoverMinimap(bool isCovered) => ShowMinimap(hasMinimap && !isCovered);

    public void FieldUIActive(bool bActive)
    {
        if (Mode.gameMode == Mode.GameMode.NormalGame)
            RunnerMinimap(bActive);
        Hud.Emoji.PlaceTray();
    }

    /// <summary>Offers an order beside first, second or third base, and gives its button.</summary>
    public Node? Minimap_ButtonActive(int baseIndex, Action forward, bool bBack) =>
        baseIndex is >= 0 and <= 2 ? minimap.Offer(baseIndex, forward, bBack) : null;

    public void SetRunnerCameraFrame(int index)
    {
        bRunnerCameraIndex = index;
        for (var frame = 0; frame < runnerCameraFrame.Length; frame++)
            runnerCameraFrame[frame].IsOn = frame == index;
        Hud.Emoji.PlaceTray();
    }

    /// <summary>The frame opens with the picture in it.</summary>
    public void SetCloseUpSize(float share)
    {
        if (IsCloseUpShown)
            runnerCameraFrame[bRunnerCameraIndex].LocalScale = new Vector3(share);
    }

    public void SetRunnerCameraFrameOff(int index)
    {
        if (index == bRunnerCameraIndex)
            SetRunnerCameraFrameOffALL();
    }

    public void SetRunnerCameraFrameOffALL()
    {
        SetRunnerCameraFrame(-1);
        gogogo.IsOn = false;
    }

    public void SetRunnerGOGOGO_Comic(bool bActive)
    {
        if (Mode.bComicEffectOn && (!bActive || bRunnerCameraIndex != -1))
            gogogo.IsOn = bActive;
    }

    public void MakeEventGameScore(int score, bool bCombo)
    {
        EventGameScore.Text = score switch
        {
            0 => Util.GetStringKey_Ingame("EventScoreText.NoScore", EventGameScore, false),
            < 0 => $"{score}",
            _ => bCombo ? $"{Util.GetStringKey_Ingame("Controls.Combo", EventGameScore, true)} +{score}" : $"+{score}",
        };

        // Its animation begins when it is switched on, and switches it off at its end.
        EventGameScore.Node.IsOn = false;
        EventGameScore.Node.IsOn = true;
    }

    public void FieldSkillEffect(Node transform, int index, bool bSuccess) =>
        Make("prefab_fieldskill", screenPos).Get<Ui_fieldSkill>()!.Init(transform, index, bSuccess);

    public void FieldSkillEffect2(Node transform, int type) =>
        Make("prefab_fieldskill2", screenPos).Get<Ui_fieldSkill>()!.Init2(transform, type);

    /// <summary>Does nothing: a skill's label follows its player, and has no place of its own.</summary>
    public void SetFieldSkill(float x, float y, bool bCatch) { }

    /// <summary>Shows nothing; it only lasts until the ball is caught or the play is over.</summary>
    public IEnumerator<Wait> fieldSkill(bool bCatch)
    {
        if (bCatch)
            yield return Wait.Until(static () =>
                manager.field.ball.bBallCatched || manager.playState != PlayState.PLAY_FIELDING_VIEW);
    }

    /// <summary>A block at a base shows on the players themselves, not here.</summary>
    public void BlockEffect(Node transform) { }

    public void StealCommicEffect(Node runnerTrans)
    {
        if (!Mode.bComicEffectOn)
            return;
        (stealRunnerTrans, runrunrun.IsOn) = (runnerTrans, true);
        After(StealSignTime, StealCommicEffectOff);
    }

    public void StealCommicEffectOff() => (stealRunnerTrans, runrunrun.IsOn) = (null, false);

    public void runrunrunShow()
    {
        if (stealRunnerTrans != null)
            runrunrun.LocalPosition = new Vector3(563, (PlaceOf(stealRunnerTrans).Y - 150) * 0.7f, 0);
    }

    public void SetBaseRunningTuto(float delay) => Ui_Talk_ingame.Show(
        tuto_pos, true, "Tutorial_Running", Resolution.iPad ? 210 : 110, Resolution.iPad || Resolution.Old_HD ? -111 : -261, -60,
        delay);

    public void SetBorderLineTuto(float delay, bool bLeft) =>
        Ui_Talk_ingame.Show(tuto_pos, true, "Tutorial_Borderline", bLeft ? -50 : 50, 0, 0, delay);

    protected override void Created() => RunnerCameraInit();

    protected override void LateStep() => runrunrunShow();

    private void ShowMinimap(bool isShown)
    {
        var (node, group) = (minimap.Node, minimap.Node.Get<Group>()!);
        if (isShown == (node.IsOn && group.TakesTouches))
            return;
        group.TakesTouches = isShown;
        if (node.IsActive)
            node.Get<AnimationPlayer>()!.Play(isShown ? "appear" : "leave");
        else
            node.IsOn = isShown;
    }

    /// <summary>Lays the frames around the part of the screen that a runner's camera draws.</summary>
    private void RunnerCameraInit()
    {
        var (size, place) = (new Vector2(309.65f, 313.5f), new Vector2(32.5f, (Phone.Height * 75f / Phone.Width) - 10));
        if (Resolution.iPad)
        {
            var share = MathF.Min((float)Phone.Width / Phone.Height / ui_manager.ipad_rate, 1);
            size *= 300 * share / size.X;
            place = new Vector2((37.5f * share) - 5, (share * (place.Y + 10) / ui_manager.ipad_rate) - 10);
        }

        foreach (var frame in runnerCameraFrame)
            (frame.Box.Size, frame.Box.Place) = (size, place + (size / 2));
        gogogo.LocalPosition = new Vector3(place + new Vector2(153, 326), 0);
    }
}
