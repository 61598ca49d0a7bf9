namespace baseballplay;

/// <summary>
/// Both line-ups of a match: 0 is the player's, 1 the opponent's. It outlives the match scene, whose end reads it.
/// </summary>
public partial class PlayerManager : Singleton<PlayerManager>
{
    private const int BatterCount = 8;

    /// <summary>The eight position players in batting order, then the pitcher.</summary>
    public List<CPlayer>[] myBatters = [[], []];
    public CPlayer[] myPitchers = new CPlayer[2];
    public int[] curOrder = new int[2];
    /// <summary>The side at bat.</summary>
    public int team;
    public int fieldingPower;

    /// <summary>The next batter of the side at bat.</summary>
    public void SetLineupCount() => SetOrder(team, curOrder[team] + 1);

    public void ChangeOffense()
    {
        SetLineupCount();
        team = 1 - team;
    }

    public void SetTeam(int team) => this.team = team;

    public void SetOrder(int order) => SetOrder(team, order);

    public void SetOrder(int team, int order) => curOrder[team] = order > BatterCount ? 0 : order;

    public int GetLineupCount() => GetLineupCount(team);

    public int GetLineupCount(int team) => curOrder[team];

    public CPlayer GetBatter() => GetBatter(curOrder[team]);

    public CPlayer GetBatter(int order) => GetTeamPlayer(team, order);

    public CPlayer GetMyBatter(int order) => GetTeamPlayer(0, order);

    public CPlayer GetPitcher() => GetTeamPitcher(1 - team);

    public CPlayer GetMyPitcher() => GetTeamPitcher(0);

    public CPlayer GetFielder(int order) => GetTeamPlayer(1 - team, order);

    public CPlayer? GetFielder_Position(int position) => FindPosition(1 - team, position);

    /// <summary>Runners are the field's: a team knows none.</summary>
    public CPlayer? GetRunner(int index) => null;

    public CPlayer? GetBatter_Position(int position) => FindPosition(team, position);

    public CPlayer GetTeamPlayer(int team, int order) => myBatters[team][order];

    public CPlayer GetTeamPitcher(int team) => myPitchers[team];

    public int GetDefensePosition(int order) => GetFielder(order).getPosition();

    public int GetOffensePosition(int order) => GetBatter(order).getPosition();

    public int GetFieldinigPower() => fieldingPower;

    private CPlayer? FindPosition(int team, int position) => myBatters[team].Find(player => player.getPosition() == position);
}
