/*
 * Writes the state of a match onto the board's labels and runs the shows of lights that cover
 * them. Init stores the BallPlayManager from which scores, totals and line-ups are read;
 * boardUpdate and nextBatterUpdate do nothing before that. Names are written only when Init is
 * told that a match starts, scores on each update. The shows share one animation node, and
 * SetBoardAnimDisable decides whether it stays lit once an event is over.
 */
using System.Globalization;

namespace LateInnings;

/// <summary>The scoreboard in centre field: runs by inning, the totals, and both line-ups with the batter lit.</summary>
public class CenterBoard : Component
{
    private const int LongestName = 8, OneSidedStadium = 5;

    public Color nameColor = Color.White, orderColor = new(1, 0.7f, 0);
    public Label awayClub = null!, homeClub = null!, game = null!;
    public Label[] awayScore = [], homeScore = [], awayRecord = [], homeRecord = [];
    public Label[] awayPlayer = [], homePlayer = [], awayPos = [], homePos = [];
    public Node away = null!, home = null!;
    public AnimationPlayer boardAnim = null!;
    public bool bOneSide;

    private BallPlayManager? manager;

    public enum BoardEvent { BASS_ON_BALLS, DOME_02, HOMERUN, STRIKE_OUT, NONE }

    /// <summary>
    /// The player's own team has index 0 in scores and line-ups, so when he plays at home the
    /// visitors are team 1.
    /// </summary>
    private int AwayTeam => manager!.bMyHome ? 1 : 0;

    public void Init(BallPlayManager manager, bool bStartGame)
    {
        this.manager = manager;
        bOneSide = Mode.CurrentStadium == OneSidedStadium;
        for (var inning = 1; inning <= awayScore.Length; inning++)
        {
            awayScore[inning - 1].IsVisible = inning <= manager.nInningCount;
            // The home row lags by one during the top half: with nInningCount at 3, the visitors
            // show innings 1 to 3 and the home team 1 and 2.
            homeScore[inning - 1].IsVisible = inning <= manager.nInningCount - (manager.bTopInning ? 1 : 0);
        }

        boardUpdate();
        if (!bStartGame)
            return;
        var (mine, other) = (manager.strMyTeam, manager.strCPUTeam);
        (awayClub.Text, homeClub.Text) = manager.bMyHome ? (other, mine) : (mine, other);
        WriteLineUp(AwayTeam, awayPlayer, awayPos);
        WriteLineUp(1 - AwayTeam, homePlayer, homePos);
    }

    public void boardUpdate()
    {
        if (manager == null)
            return;
        WriteScores(AwayTeam, awayScore, awayRecord);
        WriteScores(1 - AwayTeam, homeScore, homeRecord);
    }

    public void nextBatterUpdate()
    {
        if (manager == null)
            return;
        // One row number serves both sides, but only the batting side is lit. homePlayer needs at
        // least as many labels as awayPlayer, whose length bounds the loop.
        var batter = BallPlayManager.Teams.GetLineupCount();
        for (var order = 0; order < awayPlayer.Length; order++)
        {
            awayPlayer[order].Color = manager.bTopInning && order == batter ? orderColor : nameColor;
            homePlayer[order].Color = !manager.bTopInning && order == batter ? orderColor : nameColor;
        }

        (away.IsOn, home.IsOn) = (!bOneSide || manager.bTopInning, !bOneSide || !manager.bTopInning);
    }

    public void boardEvent(BoardEvent type)
    {
        // The banners in front tell of these; the board keeps its lines.
    }

    /// <summary>Covers the lines for a while with a show of lights.</summary>
    public IEnumerator<Wait> boardEventProcess(BoardEvent type)
    {
        if (type == BoardEvent.NONE)
            yield break;
        boardAnim.Node.IsOn = true;
        // The name of the enum member is the name of the animation, so renaming a member changes
        // which show is asked for.
        Util.SetAnimation(boardAnim, type.ToString());
        yield return Wait.Seconds(type == BoardEvent.HOMERUN ? 5.1f : 3.8f);
        SetBoardAnimDisable();
    }

    /// <summary>Shows the game's name in lights in place of the innings.</summary>
    public void ShowGame(string name)
    {
        game.Text = name;
        boardAnim.Node.IsOn = true;
        Util.SetAnimation(boardAnim, "GAME");
    }

    /// <summary>
    /// A name set by ShowGame keeps the lights on after an event; without one the innings are
    /// uncovered again.
    /// </summary>
    public void SetBoardAnimDisable() => boardAnim.Node.IsOn = game.Text != "";

    protected override void SwitchedOff() => SetBoardAnimDisable();

    private static string Digits(int number) => number.ToString(CultureInfo.InvariantCulture);

    /// <summary>Those of the half that decided the match are marked by their sign, and halves that weren't needed by a number.</summary>
    private static string Runs(int marked) => marked <= BallPlayManager.NotNeeded ? "" : Digits(Math.Abs(marked));

    /// <summary>
    /// Innings count from 0 here, and totals must hold three labels: runs, hits, errors. A half
    /// stored as -2 reads 2, as long as -2 lies above NotNeeded.
    /// </summary>
    private void WriteScores(int team, Label[] innings, Label[] totals)
    {
        for (var inning = 0; inning < innings.Length; inning++)
            innings[inning].Text = Runs(manager!.nInningScore[team, inning]);
        (totals[0].Text, totals[1].Text, totals[2].Text) =
            (Digits(manager!.nGameScore[team]), Digits(manager.nHitCount[team]), Digits(manager.nErrorCount[team]));
    }

    private void WriteLineUp(int team, Label[] names, Label[] positions)
    {
        var players = BallPlayManager.Teams.myBatters[team];
        for (var order = 0; order < names.Length; order++)
        {
            var player = players.ElementAtOrDefault(order);
            // Keeps the last word, cut to eight letters: "Lee Featherstone" becomes "Feathers". A
            // place without a player gives a blank row.
            var name = (player?.m_strName_En ?? "").Split(' ')[^1];
            (names[order].Text, names[order].Color) = (name[..Math.Min(name.Length, LongestName)], nameColor);
            positions[order].Text = player == null ? "" : Util.GetPositionStringEng(player.getPosition());
        }
    }
}
