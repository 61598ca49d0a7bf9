namespace baseballplay;

/// <summary>What missions count. The numbers are rows of the mission table.</summary>
public enum MissionType
{
    AB = 1, BB, Hit, Double, Triple, HR, SO, DoublePlay, RareCard, EpicCard, LegendCard, Run = 13, TotalBase, Pickoff,
    SB, CS, TotalOut, Bunt, PlayGame = 26, WinGame, DefenseSkill, RunningSkill, Skill = 31, BattingFieldBouns,
    DefenseFieldBouns, RunningFieldBonus, PitchingFieldBonus, FieldBonus, NumPitch, RBI, InfieldHit, GroundOut, FlyOut,
    PlayUltimateArena = 43
}

/// <summary>Feats that earn a bonus. The numbers are rows of the bonus table.</summary>
public enum FieldBonus
{
    Backtoback_homerun = 1, Long_homerun, Insidethepark_homerun, Perfect_bunt, StolenBase_in_a_row, DoubleSteal,
    StrikeOut_NotOut, Outfield_Assists, Double_play, Triple_play, FinePlay_by_infielder, FinePlay_by_outfielder,
    Perfect_bunt_defense, Caught_stealing, Perfect_Game, Tag_up_Play, Pickoff, FinePlay_by_runner, Make_3_RBI,
    GrandSlam, Strikeout_in_a_row, Tough_Save, Walk_off, Hit_3_in_a_row, Persistentbatting, Hit_and_run, WinGame,
    Just_Homerun, Just_StrikeOut, Just_Victory
}

/// <summary>Moments of a match that are reported to the game server.</summary>
public enum BaseballPlayLog
{
    BasicInfo, MyScore, OppScore, MyHit, OppHit, MyOut, OppOut, MyPitcher, OppPitcher, GoToHome, BackToGame,
    InningChange, BattleEnd, AbandonGame, PvpToBot, BotTimeOut, PvpNetworkWin, PvpNetworkLose,
    PvpNetworkWin_OppNotInGame, UnexpectedEnd, PvpPhotonMyDisconnect, PvpPhotonOppDisconnect, PvpPhotonMyReconnect,
    PvpPhotonOppReconnect
}
