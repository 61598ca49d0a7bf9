/*
 * Shows a board after runs come in, with four counters: for each side, the number before and the
 * number after. init gives the counters their digit pictures and spacing, so it has to run before
 * ShowBoard. ShowBoard resets the panels, fills in the numbers and starts Reveal, which plays the
 * change on the scoring side over about five seconds and then hides the board.
 */
using System.Numerics;

namespace baseballplay;

/// <summary>Runs have scored: the old number bursts, and the new one lands in its place. Side 0 is the player's.</summary>
public class UIScoreShow : EarlierPart
{
    public Node _active = null!;
    public Label curInning = null!, myTeamName = null!, cpuTeamName = null!;
    public Image myLogo = null!, cpuLogo = null!;
    public spriteNumber myScore = null!, cpuScore = null!, myScoreAlpha = null!, cpuScoreAlpha = null!;
    public NamedPicture inningSpr = null!;
    public Node[] myTeam = [], scorePanel = [], scoreAlphaPanel = [], light = [];

    public void SetInit(BallPlayManager match) => init(match);

    public void init(BallPlayManager match)
    {
        (myLogo.Sprite, cpuLogo.Sprite) = (Sprite.Of(Util.loadBigLogo(1)!), Sprite.Of(Util.loadBigLogo(2)!));
        myTeam.ShowOnly(0);
        foreach (var counter in (spriteNumber[])[myScore, cpuScore, myScoreAlpha, cpuScoreAlpha])
            counter.init("score_", 0, 24);
        (myTeamName.Text, cpuTeamName.Text, _active.IsOn) = ("우리팀", "상대팀", false);
    }

    public void ShowBoard(BallPlayManager match, int team, int addScore)
    {
        // A Reveal left from an earlier showing would hide the board in the middle of this one.
        StopRoutines();
        curInning.ShowNumber(match.nInningCount);
        inningSpr.spriteName = match.bTopInning ? "scoreboard_top" : "scoreboard_bottom";
        foreach (var panel in scorePanel.Concat(scoreAlphaPanel))
        {
            panel.StopTweens();
            panel.LocalScale = Vector3.One;
            SetAlpha(panel, 0);
        }

        var (runs, side) = (match.nGameScore, match.bMyTurn ? 0 : 1);
        // The match already holds the new total, so the added runs are taken off the scoring side:
        // with 5 runs and addScore 2, myScore shows 3 and myScoreAlpha 5.
        myScore.set(runs[0] - (side == 0 ? addScore : 0));
        cpuScore.set(runs[1] - (side == 1 ? addScore : 0));
        myScoreAlpha.set(runs[0]);
        cpuScoreAlpha.set(runs[1]);
        light.ShowOnly(side);
        _active.IsOn = true;
        Replay("scoreShowAnim");
        Run(Reveal(scorePanel[side], scoreAlphaPanel[side]));
    }

    public void DeActive()
    {
        StopRoutines();
        _active.IsOn = false;
    }

    private IEnumerator<Wait> Reveal(Node before, Node after)
    {
        yield return Wait.Seconds(0.4f);
        Array.ForEach(scorePanel, static panel => Fade(panel, 1, 0.3f));
        yield return Wait.Seconds(0.5f);
        SetAlpha(after, 1);
        after.LocalScale = new Vector3(2, 2, 0);
        after.ScaleTo(Vector3.One, 0.2f);
        Fade(before, 0, 0.2f);
        yield return Wait.Seconds(0.2f);
        // Made visible again after its fade, so that the old number can burst: it grows to 1.5
        // while it fades a second time.
        SetAlpha(before, 0.7f);
        Fade(before, 0, 0.3f);
        before.ScaleTo(new Vector3(1.5f, 1.5f, 1), 0.3f);
        yield return Wait.Seconds(4);
        _active.IsOn = false;
    }
}
