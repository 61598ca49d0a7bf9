/*
 * Runs the scoring of the game in which the player bats into a part of the field. SetEvent4Rule
 * settles the area, the points, the raised zone and the expanded zone for a pitch and passes area
 * and expansion to the park. Event4_GetScore and guideEventShow then read those fields, so the
 * rule must be set before either is used.
 */
namespace baseballplay;

// Batting into a part of the field.
public partial class BallPlayManager
{
    /// <summary>
    /// With built-in rules the normal areas serve while fewer than six pitches are thrown, the hard
    /// ones after that.
    /// </summary>
    private const int WideAreaPitches = 6, LongestMapTime = 8;

    /// <summary>
    /// Anything outside the three zones costs points, because OutSideAreaScore is stored negated.
    /// </summary>
    public int Event4_GetScore(int type) => (AreaEffectZone)type switch
    {
        AreaEffectZone.Zone_1 => Raised(type, InsideAreaScore_1),
        AreaEffectZone.Zone_2 => Raised(type, InsideAreaScore_2),
        AreaEffectZone.Zone_3 => Raised(type, InsideAreaScore_3),
        _ => OutSideAreaScore,
    };

    public AreaType Event4_GetAreaType() => curAreaType;

    public AreaEffectZone Event4_GetExpansion() => expansion;

    public void SetEvent4Rule()
    {
        // If the server sent rules but none covers this pitch, the area is the fixed
        // Normal_Center; without server rules it is drawn.
        var ownArea = event4_rule != null ? AreaType.Normal_Center
            : eventGame1_pitchNum < WideAreaPitches ? AreaType.Normal_Random
            : AreaType.Hard_Random;
        var rule = FindEventRule(event4_rule, eventGame1_pitchNum) ?? OwnAreaRule(ownArea);
        // The drawn offset relies on the three directions standing next to each other in AreaType,
        // starting at Normal_Center and Hard_Center. An unknown name falls back to Normal_Center.
        curAreaType = ReadName(rule.AreaType, AreaType.Normal_Center) switch
        {
            AreaType.Normal_Random => AreaType.Normal_Center + MyMath.GetRand(0, 3),
            AreaType.Hard_Random => AreaType.Hard_Center + MyMath.GetRand(0, 3),
            var area => area,
        };
        // Raised and expanded zone are drawn independently, so both can fall on the same zone.
        scoreup = DrawZone(rule.AreaEffectZone1, rule.AreaEffectProbability1);
        expansion = DrawZone(rule.AreaEffectZone2, rule.AreaEffectProbability2);
        (InsideAreaScore_1, InsideAreaScore_2, InsideAreaScore_3) =
            (rule.InsideAreaScore1, rule.InsideAreaScore2, rule.InsideAreaScore3);
        (OutSideAreaScore, scoreup_mutiple) = (-rule.OutSideAreaScore, rule.AreaEffectValue1);
        // Comes after both draws, since the park needs the expansion as well as the area.
        Park.Set_Event4_Area(curAreaType, expansion);
    }

    /// <summary>Shows the map until the pitcher is about to throw.</summary>
    public IEnumerator<Wait> guideEventShow()
    {
        yield return Wait.Seconds(0.5f);
        var map = Hud.Event.Event4UI();
        map.Active(
            curAreaType, expansion, scoreup, InsideAreaScore_1, InsideAreaScore_2, InsideAreaScore_3, OutSideAreaScore,
            scoreup_mutiple);
        // ReadyEventPitch starts this without waiting for it, so the pitcher can get ready
        // meanwhile. The limit takes the map away even if he never reports ready.
        yield return Wait.Until(() => pitcher.bSetPosReady, LongestMapTime);
        yield return Wait.Seconds(1);
        map.DeActive();
    }

    /// <summary>
    /// Area and zones are given as names because SetEvent4Rule reads them the same way as a server
    /// rule.
    /// </summary>
    private static Event_Game4_Rules OwnAreaRule(AreaType area) => new()
    {
        AreaType = area.ToString(),
        InsideAreaScore1 = 10,
        InsideAreaScore2 = 20,
        InsideAreaScore3 = 30,
        OutSideAreaScore = 10,
        AreaEffectZone1 = nameof(AreaEffectZone.Random),
        AreaEffectValue1 = 2,
        AreaEffectProbability1 = 100,
        AreaEffectZone2 = nameof(AreaEffectZone.Random),
        AreaEffectProbability2 = 100,
    };

    /// <summary>
    /// IsDefined compares the text with the exact names, so null, a different case or a number
    /// written as text gives the fallback, and Parse is reached with a known name.
    /// </summary>
    private static T ReadName<T>(string? name, T unknown)
        where T : struct, Enum => name != null && Enum.IsDefined(typeof(T), name) ? Enum.Parse<T>(name) : unknown;

    private static AreaEffectZone DrawZone(string name, int percent)
    {
        // A failed roll and an unknown name both end in None, which means no zone is affected.
        var zone = MyMath.Percent() < percent ? ReadName(name, AreaEffectZone.None) : AreaEffectZone.None;
        return zone == AreaEffectZone.Random ? AreaEffectZone.Zone_1 + MyMath.GetRand(0, 3) : zone;
    }

    /// <summary>
    /// With zone 2 raised, 20 points and a multiplier of 2 make 40. When scoreup is None no scoring
    /// zone matches.
    /// </summary>
    private int Raised(int zone, int points) => zone == (int)scoreup ? points * scoreup_mutiple : points;
}
