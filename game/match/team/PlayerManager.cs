namespace baseballplay;

/// <summary>Both line-ups of a match. It outlives the match scene, whose end reads it.</summary>
public class PlayerManager : Singleton<PlayerManager>
{
    public List<CPlayer>[] myBatters = [[], []];
    public CPlayer[] myPitchers = new CPlayer[2];
    public int[] curOrder = new int[2];
    public int team, fieldingPower;
    public string[,] batterName = new string[2, 8];
    public int[,] position = { { 5, 8, 3, 6, 4, 2, 7, 1 }, { 3, 7, 8, 2, 1, 6, 4, 5 } };
    public string[] pitcherName = ["", ""];
    public PlayerBody[]
        bodyType =
    [
        PlayerBody.Normal, PlayerBody.Fat, PlayerBody.Thin, PlayerBody.Small,
        PlayerBody.Fat, PlayerBody.Normal, PlayerBody.Thin, PlayerBody.Small,
    ];
    public CPlayer _tempBatter = null!;

    public void Initialized(BattleUserDto my, BattleUserDto opp, int startingTeam) { }
    public void Initialized_EventGame(BattleCardItemDto batter, BattleCardItemDto pitcher) { }
    public void SetLineupCount() { }
    public void ChangeOffense() { }
    public void SetOrder(int team, int order) { }
    public int GetLineupCount() => 0;
    public int GetLineupCount(int team) => 0;
    public int GetDefensePosition(int order) => 0;
    public CPlayer GetBatter() => null!;
    public CPlayer GetBatter(int order) => null!;
    public CPlayer GetMyBatter(int order) => null!;
    public CPlayer GetPitcher() => null!;
    public CPlayer GetMyPitcher() => null!;
    public CPlayer GetFielder(int order) => null!;
    public CPlayer GetFielder_Position(int position) => null!;
    public CPlayer GetTeamPlayer(int team, int order) => null!;
    public CPlayer GetTeamPitcher(int team) => null!;

    public void tempPlayer(int team) { }
    public void makeTeam(int team, BattleUserDto profile) { }
    public void setLegendSkills(int team) { }

    public void SetTeam(int team) { }
    public void SetOrder(int order) { }
    public CPlayer GetBatter_Position(int position) => null!;
    public CPlayer GetRunner(int index) => null!;
    public int GetOffensePosition(int order) => 0;
    public int GetFieldinigPower() => 0;
    public void botLineupSetting() { }
    public int[] batterGearSetting(BattleGearItemDto[] gears, int team) => new int[6];
    public int[] pitcherGearSetting(BattleGearItemDto[] gears, int team) => new int[6];
    public List<BattleSkillData> getGearSkillSetting(BattleGearItemDto[] gears) => [];
    public void setLegendSkill_AddSkill(int team, SkillIndex skill, SkillIndex added, bool bPitcher) { }
}
