/*
 * Sets the points for the three distance zones and picks the computer's pitch in the batting game.
 * The points depend on eventGame1_pitchNum, and the special pitch on event_addPitchCount, which
 * TakeEventRules draws once at set-up.
 */
namespace baseballplay;

// Batting for distance.
public partial class BallPlayManager
{
    public int Event1_GetScore(int type) => (AreaEffectZone)type switch
    {
        AreaEffectZone.Zone_1 => event1_InsideAreaScore1,
        AreaEffectZone.Zone_2 => event1_InsideAreaScore2,
        AreaEffectZone.Zone_3 => event1_InsideAreaScore3,
        _ => 0,
    };

    /// <summary>When the rules have run out, the last points stay.</summary>
    public void initEvent1_SettingRule()
    {
        // Without server rules the points are 10, 20 and 30. Otherwise the first rule whose
        // LastPitch exceeds the pitches thrown applies: LastPitch 3 covers 0, 1 and 2 thrown.
        if (event1_rule == null)
        {
            (event1_InsideAreaScore1, event1_InsideAreaScore2, event1_InsideAreaScore3) = (10, 20, 30);
        }
        else if (FindEventRule(event1_rule, eventGame1_pitchNum) is { } rule)
        {
            (event1_InsideAreaScore1, event1_InsideAreaScore2, event1_InsideAreaScore3) =
                (rule.InsideAreaScore1, rule.InsideAreaScore2, rule.InsideAreaScore3);
        }
    }

    /// <summary>One pitch of each game is a low change-up.</summary>
    public void ai_RandomPitch_EventGame1(int pitchCount)
    {
        CloseControls();
        var isChangeUp = pitchCount == event_addPitchCount;
        if (isChangeUp)
            pitcher.aiBallSelect_AddPitch();
        else
            pitcher.aiBallSelect_EventGame1(pitchCount);
        // The course is chosen after the ball and gets the same flag, so both agree on the
        // change-up.
        pitcher.aiCourseSelect_EventGame1(pitchCount, isChangeUp);
    }
}
