/*
 * Names the scenes as an enum nested in BallPlayManager, so other classes write
 * BallPlayManager.GameFlowKeyword.
 */
namespace baseballplay;

public partial class BallPlayManager
{
    /// <summary>Scenes that the game server can ask a match against a bot to contain.</summary>
    public enum GameFlowKeyword
    {
        /// <summary>
        /// Numbers follow from the order: None is 0, the default of the type, Fastball_Pitching_Bot
        /// 1 and Homerun_Player 4. A name put in the middle shifts the later ones, which matters
        /// wherever they travel as numbers.
        /// </summary>
        None,
        Fastball_Pitching_Bot, Breakingball_Pitching_Bot, Strongestball_Pitching_Bot,
        Homerun_Player, Homerun_Bot, Clutch_Homerun_Player, Clutch_Homerun_Bot,
        Error_Player, Error_Bot, Clutch_Error_Player, Clutch_Error_Bot,
        Defenceskill_Active_Player, Defenceskill_Active_Bot, Runningskill_Active_Player, Runningskill_Active_Bot,
        Battingskill_Player, Battingskill_Bot, Pitchingskill_Player, Runningskill_Player, Runningskill_Bot,
        No_Error_Player, No_Error_Bot, WinHelp_Top_Player, WinHelp_Bottom_Player,
        No_DoublePlay_Player, No_WindPitch_Player, No_WindPitch_Bot, No_Homerun_Player, No_Homerun_Bot,
        Strongest_Breakingball_Pitching_Bot, Hut_Swing_Bot, No_Hit_Player, No_Hit_Bot,
    }
}
