namespace baseballplay;

public partial class BallPlayManager
{
    /// <summary>Moments at which a bot seems to wait for its connection.</summary>
    public enum NetworkGaraState { FirstLoading, NewBatter, PitchFinish, None }

    /// <summary>How far a lost connection has been mended.</summary>
    public enum ReconnectFlowType
    {
        None, WaitReconnection, TryReconnection, AllowConnection, AskConnection, CrashReconnection, CrashAskReconnection
    }

    /// <summary>Pitches to practise against.</summary>
    public enum PracticePitchType { Random, Fastball, Curve, Slider, ChangeUp, Sinker }

    /// <summary>What an emoticon is meant to say.</summary>
    public enum EmojiUseType { None, Good, Bad, Neutral, Respond, Cunning }

    /// <summary>Lessons of the batting tutorial.</summary>
    public enum TutorialStep
    {
        SwingGuide, PositionGuide, HittingGuide, HittingFree, Option, PowerAdjust, PowerBatting, Finish = 10,
        PowerGuide = 14, PitchingGuide
    }

    /// <summary>Steps of the guided match.</summary>
    public enum GuideMathStep
    {
        Start, TutorialPopup, SelectBall, Location, TapSuccess, TapFail, TutorialFinish, OffenseTurn, DefenseTurn
    }

    /// <summary>What a steered ball has to become.</summary>
    public enum JJ_SpecificState
    {
        JJ_Must_Grounder_Signle, JJ_Must_Grounder_Double, JJ_Must_Fly_Single, JJ_Must_Fly_Double, JJ_Must_Grounder_Out,
        JJ_Must_DoublePlay_Out, JJ_Must_Fly_Out, JJ_Must_Short_Fly_Out, JJ_Must_Strike_Out,
        JJ_Must_Grounder_Infield_Diving, JJ_Must_Grounder_Infield_Jumping, JJ_Must_Fly_OutField_Diving,
        JJ_Must_Fly_HomerunCatch, JJ_Must_Big_Fly_Out, JJ_Must_Foul, None
    }

    /// <summary>How well a steered pitch is thrown.</summary>
    public enum JJ_Pitch { JJ_Perfect, JJ_Good, JJ_Normal, JJ_Bad, JJ_Miss, None }

    /// <summary>The feat that a fielder is steered to.</summary>
    public enum JJ_FieldingJujack { None, InfiledDiving, InfieldJumping, OutfieldDiving }

    public enum JJ_Swing { None = 3 }

    public enum JJ_Swing_Type { None = 4 }

    public enum JJ_Steal { None = 2 }

    /// <summary>What a scripted plate appearance ends in.</summary>
    public enum s_jujack_batting { None, Out, Grounder, Grounder_Hard, Fly_Long, Fly_Short, Hit_Long, Hit_Short }

    /// <summary>Scenes that the game server can ask a match against a bot to contain.</summary>
    public enum GameFlowKeyword
    {
        None, Fastball_Pitching_Bot, Breakingball_Pitching_Bot, Strongestball_Pitching_Bot, Homerun_Player, Homerun_Bot,
        Clutch_Homerun_Player, Clutch_Homerun_Bot, Error_Player, Error_Bot, Clutch_Error_Player, Clutch_Error_Bot,
        Defenceskill_Active_Player, Defenceskill_Active_Bot, Runningskill_Active_Player, Runningskill_Active_Bot,
        Battingskill_Player, Battingskill_Bot, Pitchingskill_Player, Runningskill_Player, Runningskill_Bot,
        No_Error_Player, No_Error_Bot, WinHelp_Top_Player, WinHelp_Bottom_Player, No_DoublePlay_Player,
        No_WindPitch_Player, No_WindPitch_Bot, No_Homerun_Player, No_Homerun_Bot, Strongest_Breakingball_Pitching_Bot,
        Hut_Swing_Bot, No_Hit_Player, No_Hit_Bot
    }

    /// <summary>A batted ball from a script.</summary>
    public sealed record s_value(bool active, int power, int angle, int angleZ, s_jujack_batting jujack);

    /// <summary>A bot's first pitches to a batter, for matches within these score gaps.</summary>
    public sealed record s_pitch_value(
        int count, int scoreMin, int scoreMax, int[] xPos, int[] yPos, bool[] bMiss, int[] selected);
}
