/*
 * Picks the closing jingle of a match from its result and plays it once. WinningSoundCheck turns
 * the score and the way the match ended into a WinningCheck, and PlaySound then draws one row of
 * recordings for it and runs them as a coroutine that ends in the win or lose sting. The check has
 * to come first, because PlaySound uses up its single turn even while winCheck is None. A kind
 * whose recordings can't be loaded becomes a default one, which plays a single jingle instead of a
 * row.
 */
using static LateInnings.WinningSoundManager.WinningCheck;

namespace LateInnings;

/// <summary>The jingle at the end of a match. The first choice of a match holds.</summary>
public class WinningSoundManager : Singleton<WinningSoundManager>
{
    private const string Third = "extrasound03", Fourth = "extrasound04";

    /// <summary>So long a phrase rings on after its last bar, while the next one plays already.</summary>
    private const float RingingTime = 0.375f;

    /// <summary>
    /// Each inner array is one row, played from left to right. Rows are drawn with equal chance, so
    /// 13, 15, which stands here twice, comes up in two draws of six.
    /// </summary>
    private static readonly int[][] byError = [[21, 22], [23]],
        byHomeRun = [[13, 15], [14, 15], [13, 15], [13, 14, 15], [17], [20]];

    /// <summary>Where the recordings of each kind lie, and the rows of them that may be played.</summary>
    private static readonly Dictionary<WinningCheck, (string Bundle, int[][] Rows)> jingles = new()
    {
        [WIN_DefenceError] = (Third, byError),
        [WIN_Walkoff] = (Third, byHomeRun),
        [WIN_HomeRunWin] = (Third, byHomeRun),
        [WIN_PitcherWin] = (Third, [[5, 6], [8, 9], [10], [12]]),
        [WIN_ScoreGab] = (Third, [[2, 3, 4]]),
        [WIN_Random] = (Third, [[19], [27], [28], [27, 28], [30]]),
        [DEFEAT_DefenceError] = (Third, [[51, 53], [53, 54], [51, 53, 54], [54], [58], [61]]),
        [DEFEAT_CloseLose] = (Fourth, [[38], [39], [49], [89], [91], [95]]),
        [DEFEAT_EasyStadium] = (Third, [[83], [88], [97], [101], [126], [130]]),
        [DEFEAT_Random] = (Third, [[74], [77], [79], [80]]),
        [DEFEAT_ScoreGab] = (Fourth, [[34], [36]]),
    };

    public WinningCheck winCheck = None;
    public bool bSoundPlayed, bWin;

    public enum WinningCheck
    {
        None = -1, WIN_DefenceError = 1, WIN_Walkoff, WIN_PitcherWin, WIN_HomeRunWin, WIN_ScoreGab, WIN_Random, WIN_Default,
        DEFEAT_DefenceError, DEFEAT_CloseLose, DEFEAT_EasyStadium = 11, DEFEAT_HardStadium, DEFEAT_Random, DEFEAT_Default,
        DEFEAT_ScoreGab,
    }

    public void WinningSoundCheck(
        bool bMyTurn, int myScore, int oppScore, bool bGoodBye, bool bHomerun, bool bError, int stadium, bool bSurvival)
    {
        var gap = myScore - oppScore;
        if (winCheck != None || gap == 0)
            return;
        bWin = gap > 0;
        var isOneRun = myScore + oppScore == 1;
        // The first arm that fits wins, so order matters. A 6-1 win in the field is WIN_ScoreGab
        // even with an error, while at bat it goes on to the later arms. Wins are used up by the
        // "> 0" arms, so each "_" arm sees losses only: 3-7 without an error is DEFEAT_EasyStadium
        // in stadium 2 outside survival, and DEFEAT_Random in stadium 4.
        var kind = gap switch
        {
            >= 5 when !bMyTurn => WIN_ScoreGab,
            > 0 when bError => WIN_DefenceError,
            > 0 when isOneRun && !bMyTurn => WIN_PitcherWin,
            > 0 when bGoodBye => bHomerun ? WIN_HomeRunWin : WIN_Walkoff,
            > 0 => WIN_Random,
            <= -5 when bMyTurn => DEFEAT_ScoreGab,
            _ when bError => DEFEAT_DefenceError,
            _ when isOneRun && bMyTurn => DEFEAT_CloseLose,
            _ when stadium <= 2 && !bSurvival => DEFEAT_EasyStadium,
            >= -2 => DEFEAT_CloseLose,
            _ => DEFEAT_Random,
        };
        var (bundle, rows) = jingles[kind];
        // Only the first recording of the first row is tried, and it answers for the whole kind.
        var isThere = MainManager.Sound.LoadInGameVocieAudio(bundle, NameOf(rows[0][0])) != null;
        winCheck = isThere ? kind : bWin ? WIN_Default : DEFEAT_Default;
    }

    public void PlaySound()
    {
        if (bSoundPlayed || !Mode.bSoundOn)
            return;
        bSoundPlayed = true;
        if (jingles.TryGetValue(winCheck, out var jingle))
        {
            // One walk-off in four borrows the rows of errors. That works because both kinds lie
            // in the same bundle.
            var rows = winCheck == WIN_Walkoff && RandomSource.Looks.Range(0, 4) == 0 ? byError : jingle.Rows;
            Run(winningSoundProcess(jingle.Bundle, rows[RandomSource.Looks.Range(0, rows.Length)]));
        }
        else if (winCheck is WIN_Default or DEFEAT_Default)
        {
            Run(default_winningSoundProcess());
        }
    }

    private static string NameOf(int number) => $"Jingle_{number:D3}";

    private IEnumerator<Wait> winningSoundProcess(string bundle, int[] row)
    {
        // The wait is the returned time less RingingTime: after a phrase of 4 seconds the next
        // starts at 3.625, and after the last one the sting comes at 3.925.
        foreach (var number in row)
            yield return Wait.Seconds(MainManager.Sound.PlayInGameVoiceSound(bundle, NameOf(number)) - RingingTime);
        After(0.3f, PlaySting);
    }

    private IEnumerator<Wait> default_winningSoundProcess()
    {
        var (name, seconds) = bWin ? ("Jingle_026", 1.5f) :
            RandomSource.Looks.Range(0, 2) == 0 ? ("Jingle_094", 2.2f) : ("Jingle_103", 4.5f);
        MainManager.Sound.PlayOneShotSound(name);
        yield return Wait.Seconds(seconds);
        PlaySting();
    }

    private void PlaySting() => MainManager.Sound.PlayOneShotSound(bWin ? "Win Sound" : "Lose Sound");
}
