/*
 * Tells what a match has set a ball up to become, and whether the play bore that out. Of reads the
 * first from the state of the match, where a running scene goes before steering; CameTrue holds it
 * against how the play ended.
 */
using static baseballplay.BallPlayManager;

namespace LateInnings.Season;

/// <summary>What a steered ball or a scene's ball was meant to become.</summary>
internal enum Intention { None, Hit, GapFly, Out, FlyOut, HomeRun, Error, Feat }

internal static class Intentions
{
    public static Intention Of(BallPlayManager match)
    {
        if (match.bGameFlowCurrentOn)
            return OfScene(match);

        // A home run off the bat and a pitch that got away are left as they are.
        var isSpared = match.myHomerunCheck(match.field.ballPower, match.field.ball.firstAngleZ) ||
            match.pitcher.userControlValue == UserControlValue.Miss;
        // Without either flag nothing is steered. The two exact states must stand before the
        // ranges, which would otherwise take them in; the ranges rest on the order in which the
        // states are declared.
        return isSpared || !(match.bOffense_JJ_Going || match.RJ_reverseJujackOn) ? Intention.None : match.jjspecificState switch
        {
            JJ_SpecificState.JJ_Must_Fly_Double => Intention.GapFly,
            JJ_SpecificState.JJ_Must_Fly_Out => Intention.FlyOut,
            <= JJ_SpecificState.JJ_Must_Fly_Single => Intention.Hit,
            <= JJ_SpecificState.JJ_Must_Short_Fly_Out => Intention.Out,
            _ => Intention.None,
        };
    }

    /// <summary>
    /// Out, FlyOut and Feat come true by an out. None ends there too, so its answer means nothing
    /// and callers need to tell it apart.
    /// </summary>
    public static bool CameTrue(this Intention meant, bool isOut, bool isHomeRun, bool isError) => meant switch
    {
        Intention.Hit or Intention.GapFly => !isOut && !isHomeRun,
        Intention.HomeRun => isHomeRun,
        Intention.Error => isError,
        _ => isOut,
    };

    /// <summary>
    /// Player and bot versions fall into one range, so this depends on the order of the keywords.
    /// </summary>
    private static Intention OfScene(BallPlayManager match) => match.activeKeyword switch
    {
        >= GameFlowKeyword.Homerun_Player and <= GameFlowKeyword.Clutch_Homerun_Bot => Intention.HomeRun,
        >= GameFlowKeyword.Error_Player and <= GameFlowKeyword.Clutch_Error_Bot => Intention.Error,
        GameFlowKeyword.Defenceskill_Active_Player or GameFlowKeyword.Defenceskill_Active_Bot
            or GameFlowKeyword.Pitchingskill_Player => Intention.Feat,
        _ => Intention.None,
    };
}
