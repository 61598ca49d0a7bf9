/*
 * Stages the duel of two skills: init works out which skill is the player's and who loses, and
 * Duel plays the clash on a fixed timetable before it sets the loser's card burning. my and cpu
 * index skillUI, so _myID must be 0 or 1.
 */
namespace baseballplay;

/// <summary>Two skills meet, and the card of the weaker one burns away.</summary>
public class vsUISetter : EarlierPart
{
    public Figure vsAnim = null!;
    public skillUISetter[] skillUI = [];
    public Node explore = null!, loseEffect = null!;
    public bool bMyTurn;
    public int my, cpu;

    public void init(int _myID, bool _bMyTurn, int offenseID, int offenseRank, int defenseID, int defenseRank, bool bOffenseWin)
    {
        (my, cpu, bMyTurn) = (_myID, 1 - _myID, _bMyTurn);
        var (offense, defense) = ((offenseID, offenseRank), (defenseID, defenseRank));
        // The loser is cpu when the player's side won: batting and the offence wins, or defending
        // and it doesn't. Batting with bOffenseWin false gives my.
        Run(Duel(bMyTurn ? offense : defense, bMyTurn ? defense : offense, loser: bMyTurn == bOffenseWin ? cpu : my));
    }

    private IEnumerator<Wait> Duel((int Id, int Rank) mine, (int Id, int Rank) theirs, int loser)
    {
        vsAnim.Perform("VS_SILL");
        yield return Wait.Seconds(0.25f);
        explore.IsOn = true;
        yield return Wait.Seconds(0.1f);
        CameraManager.CameraShake(0.25f, 20);
        yield return Wait.Seconds(0.15f);
        skillUI[my].init(mine.Id, mine.Rank, true);
        skillUI[cpu].init(theirs.Id, theirs.Rank, true);
        // The fire is moved to the losing card's side before lose lights it.
        Place(loseEffect, loser == 1 ? 440 : -440, 110);
        skillUI[loser].lose(loseEffect);
        yield return Wait.Seconds(1.5f);
        explore.IsOn = false;
    }
}
