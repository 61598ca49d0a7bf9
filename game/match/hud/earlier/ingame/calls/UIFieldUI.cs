/*
 * Holds the overlays of the field view, which other code switches and fills one by one. SetName
 * dresses the plate for a pitcher or another player and puts it on one side of the screen. Runners
 * on the minimap are child nodes made from a prefab. SetChangeView lays a captured picture of the
 * old view over the screen, and Uncover fades it out to show the new one.
 */
using System.Numerics;

namespace baseballplay;

/// <summary>
/// What lies over the field: the plate of who has the ball, the outs, the minimap, and the still of a change of view.
/// </summary>
public class UIFieldUI : EarlierPart
{
    private const float ChangeTime = 0.4f;

    public Node _active = null!, fielderInfo = null!, minimap = null!, fieldLine = null!;
    public Node[] outCount = [];
    public Image count = null!, changeView = null!;
    public NamedPicture logo = null!, position = null!, infoBG1 = null!, infoBG2 = null!, infoBG3 = null!;
    public Label playerName = null!, overall = null!;

    private Node? hitterRunnerObj;

    public void SetActive(bool bActive)
    {
        // Showing the overlay hides the plate, so SetName has to come after this call.
        if (_active.IsOn = bActive)
            fielderInfo.IsOn = false;
    }

    /// <summary>
    /// One out lights the first mark and two light both; a higher count looks like two.
    /// </summary>
    public void SetCountUpdate(int countNum) => (outCount[0].IsOn, outCount[1].IsOn) = (countNum > 0, countNum > 1);

    public void SetName(bool bActive, CPlayer? player, int teamIndex, bool bMyTurn)
    {
        if (!(fielderInfo.IsOn = bActive) || player is null)
            return;
        Place(fielderInfo, bMyTurn ? 472 : -472, 299);
        (playerName.Text, logo.spriteName) = (player.m_strName, $"logo_{teamIndex}");
        (infoBG1.spriteName, infoBG2.spriteName, infoBG3.spriteName) = player.pos == 0
            ? ("info_pitcher_bg", "info_pitcher_line", "position_bg_p")
            : ("info_batter_bg", "info_batter_line", "position_bg_b");
        // pos counts from 0, the pitcher, while the picture names count from 1: pos 3 takes
        // position_4.
        position.ShowAtOwnSize(player.pos == 0 ? Util.getPitcherposSprite(player) : $"position_{player.pos + 1}");
        // Drawn at random between 50 and 90, not taken from the player, so the same man can show
        // another number next time.
        overall.ShowNumber(RandomSource.Looks.Range(50, 90));
    }

    /// <summary>Does nothing: the plate has no room for skills.</summary>
    public void setSkillSlot(CPlayer player, int maxCount, int skillCount) { }

    public void MakeMinimapRunner(BallPlayManager match, Runner runner, int team)
    {
        hitterRunnerObj = Util.Load2("MainGame/prefabs/ControlUI/miniRunner2", minimap, Vector3.Zero);
        hitterRunnerObj.Get<miniRunner>()!.set(match, runner, team);
    }

    public void DestroyHitterRunner()
    {
        hitterRunnerObj?.Destroy();
        hitterRunnerObj = null;
    }

    public void DestroyAllMinimapRunner() => minimap.DestroyChildren();

    /// <param name="cameraState">The view that is left: 0 the batter's, 1 the field.</param>
    public void SetChangeView(int cameraState)
    {
        var camera = cameraState == 1 ? CameraManager.GetFieldCamera() : CameraManager.GetInstance!._camera;
        (changeView.Sprite, changeView.Color, changeView.Node.IsOn) = (Util.MakeCaptureSprite(camera), Color.White, true);
        Run(Uncover());
    }

    public void SetLineEffect(bool bActive) => fieldLine.IsOn = bActive;

    private IEnumerator<Wait> Uncover()
    {
        changeView.FadeTo(0, ChangeTime);
        // A little longer than the fade, so the picture is gone from sight before it is taken off.
        yield return Wait.Seconds(ChangeTime + 0.02f);
        (changeView.Sprite, changeView.Node.IsOn) = (null, false);
    }
}
