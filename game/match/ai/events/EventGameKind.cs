namespace baseballplay;

/// <summary>What tells the event games and the practice apart. Everything else they share.</summary>
/// <param name="Stadium">Where it is played.</param>
/// <param name="Bats">The player bats; otherwise he pitches.</param>
/// <param name="SetRule">Sets the points of the pitch that comes. Without it there is no score, no count and no end.</param>
/// <param name="ShowGuide">Says what is new about that pitch, and answers how many seconds that takes.</param>
/// <param name="ChoosePitch">The pitcher's choice when the player bats.</param>
/// <param name="FirstMixedPitch">The pitch with which the plain fastballs end.</param>
public sealed record EventGameKind(
    int Stadium,
    bool Bats,
    Action<BallPlayManager>? SetRule = null,
    Func<BallPlayManager, float>? ShowGuide = null,
    Action<BallPlayManager>? ChoosePitch = null,
    int FirstMixedPitch = 4)
{
    public static EventGameKind Distance { get; } = new(
        Stadium: 1,
        Bats: true,
        static match => match.initEvent1_SettingRule(),
        static match => BallPlayManager.Hud.Event.GameGuideText_EventGame(match, match.eventGame1_pitchNum),
        static match => match.ai_RandomPitch_EventGame1(match.eventGame1_pitchNum));

    public static EventGameKind Target { get; } = new(
        Stadium: 2,
        Bats: false,
        static match => match.initEvent2_SettingRule(),
        static match => BallPlayManager.Hud.Event.GameGuideText_EventGame2(match.event2_curMoveType, match.event2_lastType));

    public static EventGameKind Direction { get; } = new(
        Stadium: 4,
        Bats: true,
        static match => match.SetEvent4Rule(),
        static match => BallPlayManager.Hud.Event.GameGuideText_EventGame3(match, match.eventGame1_pitchNum),
        static match => match.ai_RandomPitch_EventGame4(match.eventGame1_pitchNum),
        FirstMixedPitch: 6);

    public static EventGameKind Practice { get; } =
        new(Stadium: 2, Bats: true, ChoosePitch: static match => match.ai_PracticePitch());

    /// <summary>The game in hand; none in a match.</summary>
    public static EventGameKind? Current => Mode.gameMode switch
    {
        Mode.GameMode.EventGame1 => Distance,
        Mode.GameMode.EventGame2 => Target,
        Mode.GameMode.EventGame3 => Direction,
        Mode.GameMode.Practice => Practice,
        _ => null,
    };

    public bool HasScore => SetRule != null;
}
