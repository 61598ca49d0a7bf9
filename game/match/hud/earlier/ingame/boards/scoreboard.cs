/*
 * Fills a table of two rows from run and sum arrays handed in by the caller. initScoreBoard comes
 * first, as it looks up the cells that the other methods write to. During play setPlaying and
 * boardActiveByCurrentInning fill the columns up to the current inning, and setResult fills all
 * twelve at the end and hides the blank ones. Run counts pass through getScore, where negative
 * values carry special meanings.
 */
using System.Numerics;

namespace baseballplay;

/// <summary>The score inning by inning. Row 0 is the visitors', row 1 the home team's.</summary>
public class scoreboard : Component
{
    public const int MAX_INNNG = 12;
    /// <summary>
    /// getScore tests these two before its general case for values below 0, so -99 reads X rather
    /// than 99X, while -3 reads 3X.
    /// </summary>
    private const int NotPlayed = -100, NotNeeded = -99;

    public Node[] teamObj = [];
    public Node cur = null!;

    private Node[] indicator = [];

    public Label[][] score { get; private set; } = [];

    public Label[][] stat { get; private set; } = [];

    /// <summary>A half that the home team didn't have to finish counts below 0, and gets an X.</summary>
    public static string? getScore(int score) => score switch
    {
        NotPlayed => null,
        NotNeeded => "X",
        < 0 => $"{-score}X",
        _ => $"{score}",
    };

    public void init()
    {
        score = Array.ConvertAll(teamObj, static team => CellsOf(team.Child("score")!));
        stat = Array.ConvertAll(teamObj, static team => CellsOf(team.Child("stat")!));
        indicator = Array.ConvertAll(teamObj, static team => team.Child("indicator")!);
    }

    public void initScoreBoard(string awayTeam, string homeTeam, int awayIndex, int homeIndex)
    {
        init();
        InitRow(0, awayTeam, awayIndex);
        InitRow(1, homeTeam, homeIndex);
        (score[0][0].Node.IsOn, indicator[1].IsOn) = (true, false);
    }

    public void setPlaying(int curInning, bool bTopInning, int[] awayScore, int[] homeScore, int[] awayStat, int[] homeStat)
    {
        // An inning past the twelfth stays in the last column, and one below 1 counts as the
        // first.
        var (innings, batting) = (Math.Clamp(curInning, 1, MAX_INNNG), bTopInning ? 0 : 1);
        ShowInnings(0, awayScore, innings);
        // In a top half the home row is left as it stands, since its half of this inning hasn't
        // begun.
        if (!bTopInning)
            ShowInnings(1, homeScore, innings);
        ShowSums(awayStat, homeStat);
        cur.Position = score[batting][innings - 1].Node.Position;
        cur.LocalPosition += new Vector3(-0.5f, 1, 0);
        indicator.ShowOnly(batting);
    }

    public void boardActiveByCurrentInning(int curInning, bool bTopInning, int[] awayScore, int[] homeScore)
    {
        var innings = Math.Clamp(curInning, 1, MAX_INNNG);
        var lastHalf = score[1][innings - 1].Node;
        // Read before ShowInnings, which switches on each cell it fills; the home cell of the
        // current inning then stays hidden in a top half unless it was already showing.
        var isShown = lastHalf.IsOn || !bTopInning;
        ShowInnings(0, awayScore, innings);
        ShowInnings(1, homeScore, innings);
        lastHalf.IsOn = isShown;
    }

    public void setResult(int[] awayScore, int[] homeScore, int[] awayStat, int[] homeStat, int myteamIndex)
    {
        ShowInnings(0, awayScore, MAX_INNNG);
        ShowInnings(1, homeScore, MAX_INNNG);
        // A NotPlayed half has become an empty text, and its cell goes dark here.
        foreach (var cell in score.SelectMany(static row => row))
            cell.Node.IsOn = cell.Text != "";
        ShowSums(awayStat, homeStat);
        cur.IsOn = false;
        indicator.ShowOnly(myteamIndex);
    }

    private static Label[] CellsOf(Node row) => [.. row.Children.Select(static cell => cell.Get<Label>()).OfType<Label>()];

    private void InitRow(int row, string name, int logo)
    {
        foreach (var cell in score[row])
            (cell.Text, cell.Node.IsOn) = ("0", false);
        Array.ForEach(stat[row], static cell => cell.Text = "0");
        teamObj[row].Child("logo")!.Get<NamedPicture>()!.ShowAtOwnSize($"logo_{logo}");
        teamObj[row].Child("teamLabel")!.Get<Label>()!.Text = name;
    }

    /// <summary>
    /// runs needs at least as many entries as innings.
    /// </summary>
    private void ShowInnings(int row, int[] runs, int innings)
    {
        for (var i = 0; i < innings; i++)
            (score[row][i].Text, score[row][i].Node.IsOn) = (getScore(runs[i]) ?? "", true);
    }

    private void ShowSums(int[] away, int[] home)
    {
        foreach (var (cell, sum) in stat[0].Zip(away).Concat(stat[1].Zip(home)))
            cell.ShowNumber(sum);
    }
}
