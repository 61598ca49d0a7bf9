/*
 * Gives static access to the one SimulPlayer that the live component owns. Most static methods
 * only forward to it through GetPlayer, so the rules for order and indexes are those of
 * SimulPlayer. Created makes the squads' holder and Destroyed drops it, and outside that span the
 * forwarding calls throw a NullReferenceException. The names and indexes of the teams are static
 * fields and do not depend on the component; the offense and defense methods choose between them
 * by the half of the inning.
 */
namespace LateInnings;

/// <summary>Where others reach the squads of the simulated game.</summary>
public class SimulPlayerManager : Component
{
    /// <summary>
    /// Being static, these outlive the component: Destroyed does not reset them, and a new
    /// component finds the old values.
    /// </summary>
    public static string strAwayTeam = "", strHomeTeam = "", strMyTeam = "", strCPUTeam = "";
    public static string[] _teamName =
    [
        "Harbour Gulls", "Ridge Foxes", "Lantern Owls", "Copper Mules", "Tidewater Otters", "Prairie Hares", "Granite Rams",
        "Orchard Wasps", "Foghorn Seals", "Cinder Crows"
    ];
    public static int awayTeamIndex, homeTeamIndex, myTeamIndex, cpuTeamIndex, myTeamSeqNum, cpuTeamSeqNum;
    public SimulPlayer player = null!;
    public List<SeasonPitcherResult>? pitcherResult;

    public static SimulPlayerManager Instance { get; private set; } = null!;

    /// <summary>
    /// Returns the live object and not a copy, so a change made through it is seen by every other
    /// caller.
    /// </summary>
    public static SimulPlayer GetPlayer() => Instance.player;

    /// <summary>
    /// Empties the squads inside the same SimulPlayer, so references to it stay valid, but it has
    /// to be filled again before a batter or pitcher is asked for.
    /// </summary>
    public static void SetInit() => GetPlayer().init();
    public static CPlayer GetBatter(int team) => GetPlayer().GetBatter(team);
    public static CPlayer GetNextBatter(int team, int next) => GetPlayer().GetNextBatter(team, next);
    /// <summary>
    /// Takes no number: it moves the team one batter on and counts a cycle after the ninth.
    /// </summary>
    public static void SetLineupCount(int team) => GetPlayer().SetLineupCount(team);
    /// <summary>
    /// Writes the place as given, without wrapping or counting a cycle, so the caller has to keep
    /// it from 0 to 8 to stay within the batting order.
    /// </summary>
    public static void SetLineup(int team, int count) => GetPlayer().SetLineUp(team, count);
    public static int GetLineupCount(int team) => GetPlayer().GetLineupCount(team);
    public static int GetCycle(int team) => GetPlayer().GetCycle(team);
    public static int GetCurPosition(int team, int index) => GetPlayer().GetCurPosition(team, index);
    public static void SetCurPosition(int team, int index, int pos) => GetPlayer().SetCurPosition(team, index, pos);
    public static CPlayer GetFielder(int team, int index, bool saved) => GetPlayer().GetFielder(team, index, saved);
    public static void SetFielderOut(int team, int index, bool isOut) => GetPlayer().SetFielderOut(team, index, isOut);
    public static bool GetFielderOut(int team, int index, bool saved) => GetPlayer().GetFielderOut(team, index, saved);
    public static CPlayer GetPitcher(int team) => GetPlayer().GetPitcher(team);
    public static CPlayer GetPitcher(int team, int index, bool saved) => GetPlayer().GetPitcher(team, index, saved);
    public static int GetPitcherIndex(int team) => GetPlayer().GetPitcherIndex(team);
    public static int GetStarterIndex(int team) => GetPlayer().GetStarterIndex(team);
    public static bool IsStartPitcher(int team) => GetPlayer().IsStartPitcher(team);
    public static void SetPitcher(CPlayer player, int team, int index) => GetPlayer().SetPitcher(player, team, index);
    /// <summary>
    /// Pass starter as true only for the man who opens the game, since it also overwrites the index
    /// IsStartPitcher compares with.
    /// </summary>
    public static void SetCurrentPitcherIndex(int team, int index, bool starter) =>
        GetPlayer().SetCurrentPitcherIndex(team, index, starter);
    public static void SetPitcherOut(int team, int index, bool isOut) => GetPlayer().SetPitcherOut(team, index, isOut);
    public static bool GetPitcherOut(int team, int index) => GetPlayer().GetPitcherOut(team, index);
    public static void SavePlayerData() => GetPlayer().savePlayerData();
    public static List<int> GetPitcherChangeList(int team) => GetPlayer().getPitcherChangeList(team);
    public static List<CPlayer> GetBatterChangeList(int team) => GetPlayer().getBatterChangeList(team);
    public static bool IsMyHome() => GetPlayer().isMyHome();
    public static int GetFielderIndexFromCard() => GetPlayer().GetFielderIndexFromCard();
    public static int GetPitcherIndexFromCard() => GetPlayer().GetPitcherIndexFromCard();
    public static void MakePlayerLocal(int step) => GetPlayer().MakePlayerLocal(step);
    public static void SetFielderChange() => GetPlayer().SetFielderChange();
    public static void SetBatter() => GetPlayer().SetBatter();

    /// <summary>
    /// The visitors bat in the top half, so top gives the away team here and the home team in
    /// GetDefenseTeam. The two index methods below follow the same rule.
    /// </summary>
    public static string GetOffenseTeam(bool top) => top ? strAwayTeam : strHomeTeam;
    public static string GetDefenseTeam(bool top) => top ? strHomeTeam : strAwayTeam;
    public static int GetOffenseIndex(bool top) => top ? awayTeamIndex : homeTeamIndex;
    public static int GetDefenseIndex(bool top) => top ? homeTeamIndex : awayTeamIndex;
    /// <summary>
    /// Returns a fixed label, not one of the team names above.
    /// </summary>
    public static string GetTeamName(bool mine) => mine ? "ME" : "OPPONENT";
    /// <summary>
    /// Null until something assigns pitcherResult, as no method of this class fills it; callers
    /// have to allow for that.
    /// </summary>
    public static List<SeasonPitcherResult>? GetPitcherResult() => Instance.getPitcherResult();
    public static string GetGameSummary() => Instance.getGameSummary();

    // No seasons are kept.
    public static void InitSeasonResult() { }
    public static void AddSeasonResult() { }
    public static void AddPitcherResult() { }

    public List<SeasonPitcherResult>? getPitcherResult() => pitcherResult;

    // Without seasons there is nothing to sum up or to add to.
    public string getGameSummary() => "";
    public void initSeasonResult() { }
    public void addSeasonResult() { }
    public void addPitcherResult() { }

    /// <summary>
    /// The new SimulPlayer starts with empty squads. A second component would replace Instance, and
    /// with it the squads that the static methods reach.
    /// </summary>
    protected override void Created() => (Instance, player) = (this, new SimulPlayer());

    protected override void Destroyed() => (Instance, player) = (null!, null!);
}
