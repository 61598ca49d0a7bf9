/*
 * Checks the three event games: the order of their pitches, their points and the rules they read
 * from JSON. Enter sets the mode, hands over cards and rules, starts the game and runs it until
 * the batter is ready. Some tests then play pitch after pitch; others use AtPitches, which sets
 * the number of pitches thrown and applies the rule without playing.
 */
namespace LateInnings.Tests.Match;

public sealed class EventGameTests
{
    /// <summary>
    /// Direction is the third mode, but its methods and its rules in the JSON carry the number 4.
    /// </summary>
    private const Mode.GameMode Distance = Mode.GameMode.EventGame1, Target = Mode.GameMode.EventGame2,
        Direction = Mode.GameMode.EventGame3;

    private readonly MatchTable table = new();

    private BallPlayManager Manager => table.Manager;

    [Theory]
    [InlineData(Distance, false, 4)]
    [InlineData(Direction, true, 6)]
    public void Pitches_that_nobody_hits_follow_the_script_and_count(Mode.GameMode game, bool hasExtraBall, int firstMixed)
    {
        Mode.ballChance = hasExtraBall;
        Mode.tutoMatch = Mode.bFriendMatch = Mode.bNightGame = true;
        Enter(game);
        List<PitchingArsenal> thrown = [];
        MatchTable.RunUntil(
            () =>
            {
                if (Manager.pitcher.bRelease && Manager.startPitchEvent && thrown.Count < Manager.eventGame1_pitchNum)
                    thrown.Add(Manager.pitcher.selectedBallIndex);
                return Manager.bGameOver;
            },
            200);
        Assert.Equal((hasExtraBall ? 11 : 10, 0), (thrown.Count, Manager.evengGame1_Score));
        Assert.InRange(Manager.event_addPitchCount, 5, 9);
        Assert.Equal(PitchingArsenal.CHANGEUP, thrown[Manager.event_addPitchCount - 1]);
        // Before firstMixed come fastballs, and at it a slider: with 4, pitches 1 to 3 are fast
        // and the fourth slides. The changeup comes at a place of its own from 5 to 9, which is
        // left out here because it may fall into this range.
        foreach (var number in Enumerable.Range(1, firstMixed).Where(number => number != Manager.event_addPitchCount))
            Assert.Equal(number < firstMixed ? PitchingArsenal.FASTBALL : PitchingArsenal.SLIDER, thrown[number - 1]);
        Assert.False(Mode.tutoMatch || Mode.bFriendMatch || Mode.bNightGame);
    }

    [Fact]
    public void A_rule_of_distance_holds_up_to_its_pitch_and_the_last_one_stays()
    {
        Enter(Distance, """{"EventGame1Rules":[{"OrderNo":3,"InsideAreaScore3":5},{"OrderNo":10,"InsideAreaScore3":7}]}""");
        // After n pitches the rule for pitch n + 1 counts. After 2 the third pitch still has the
        // rule up to 3, after 3 the next rule holds, and after 10 the last one stays.
        Assert.Equal([5, 5, 7, 7, 7],
            AtPitches([0, 2, 3, 9, 10], Manager.initEvent1_SettingRule, () => Manager.Event1_GetScore(3)));
        Assert.Equal(0, Manager.Event1_GetScore(-1));
    }

    [Fact]
    public void The_target_pays_for_combos_and_a_time_out_breaks_one()
    {
        Enter(Target, """
            {"EventGame2Rules":[{"OrderNo":99,"InsideAreaScore1":10,"InsideAreaScore2":20,"InsideAreaComboScore1":15,
            "InsideAreaComboScore2":30,"OutSideAreaScore":20}]}
            """);
        (float? Off, int Score)[] pitches =
            [(81, 0), (0, 20), (26, 50), (27, 65), (null, 45), (80, 55), (81, 35), (null, 15), (null, 0), (0, 20)];
        // Up to 26 from the target is the inner area, up to 80 the outer one. The hits at 0, 26
        // and 27 pay 20, then 30 and 15 as combos: 65. The time-out costs 20 and breaks the combo,
        // so 80 pays only 10. The score stops at 0, as after the first miss.
        foreach (var (number, (off, score)) in pitches.Index())
        {
            MatchTable.RunUntil(
                () => Manager.eventGame1_pitchNum == number + 1 && Manager.eventProcess == EventProcessType.PitchTimer);
            if (off is { } distance)
                ThrowBesideTarget(distance);
            MatchTable.RunUntil(() => Manager.eventGame1_pitchNum > number + 1 || Manager.bGameOver);
            Assert.Equal(score, Manager.evengGame1_Score);
        }

        Assert.True(Manager.bGameOver);
    }

    [Fact]
    public void Without_rules_the_target_goes_through_its_kinds()
    {
        Enter(Target, "");
        Assert.Equal(
            [3, 0, 1, 1, 2, 2, 3],
            AtPitches([0, 1, 2, 4, 5, 7, 8], Manager.initEvent2_SettingRule, () => (int)Manager.event2_curMoveType));
    }

    [Theory]
    [InlineData("")]
    [InlineData("{broken")]
    [InlineData("""{"EventGame2Rules":[]}""")]
    public void Without_rules_the_areas_change_and_turn_narrow_at_the_seventh_pitch(string rules)
    {
        Enter(Direction, rules);
        // The area is drawn by chance, so a hundred draws are made for the three kinds to turn up.
        // Order makes the result independent of which came first.
        AreaType[] Drawn(int thrown) =>
            [.. AtPitches([.. Enumerable.Repeat(thrown, 100)], Manager.SetEvent4Rule, () => Manager.curAreaType)
                .Distinct().Order()];
        Assert.Equal([AreaType.Normal_Center, AreaType.Normal_Left, AreaType.Normal_Right], Drawn(5));
        Assert.Equal([AreaType.Hard_Center, AreaType.Hard_Left, AreaType.Hard_Right], Drawn(6));
        Assert.Equal((20 * (int)Manager.scoreup, -10),
            (Manager.Event4_GetScore((int)Manager.scoreup), Manager.Event4_GetScore(-1)));
    }

    [Fact]
    public void Rules_of_areas_that_are_unknown_or_have_run_out_ask_for_the_centre()
    {
        Enter(Direction, """
            {"EventGame4Rules":[
            {"OrderNo":1,"AreaType":"Hard_Left","AreaEffectZone1":"Zone_2","AreaEffectProbability1":100,
                "AreaEffectZone2":"Zone_1"},
            {"OrderNo":2,"AreaType":"5","AreaEffectZone1":"zone_2","AreaEffectProbability1":100}]}
            """);
        // The first rule's second zone has no probability and stays None. In the second rule
        // neither the area 5 nor the zone in small letters is known. After 8 pitches no rule is
        // left.
        var seen = AtPitches([0, 1, 8], Manager.SetEvent4Rule, () => (Manager.curAreaType, Manager.scoreup, Manager.expansion));
        Assert.Equal((AreaType.Hard_Left, AreaEffectZone.Zone_2, AreaEffectZone.None), seen[0]);
        Assert.Equal((AreaType.Normal_Center, AreaEffectZone.None, AreaEffectZone.None), seen[1]);
        // OutSideAreaScore is read from the match itself, so it belongs to the last count that
        // AtPitches set, 8.
        Assert.Equal((AreaType.Normal_Center, -10), (seen[2].curAreaType, Manager.OutSideAreaScore));
    }

    [Theory]
    [InlineData(AreaType.Hard_Left, AreaEffectZone.None, AreaEffectZone.Zone_All, "+10 X3|+20 X3|+30 X3", 5)]
    [InlineData(AreaType.Normal_Right, AreaEffectZone.Zone_3, AreaEffectZone.Zone_1, "+10 X3|+20  |+30  ", 4)]
    [InlineData(AreaType.Normal_Random, AreaEffectZone.None, AreaEffectZone.None, "", 0)]
    public void The_map_names_each_zones_points_once(
        AreaType area, AreaEffectZone wide, AreaEffectZone raised, string points, int textCount)
    {
        Enter(Direction);
        var map = BallPlayManager.Hud.Event.Event4UI();
        map.Active(area, wide, raised, 10, 20, 30, -10, 3);
        string[] texts =
            [.. map.Node.FindAll<Label>().Where(static label => label.Node.IsActive).Select(static label => label.Text)];
        Assert.Equal((points, textCount),
            (string.Join('|', texts.Where(static text => text.StartsWith('+')).Order()), texts.Length));
    }

    private void Enter(Mode.GameMode game, string rules = "")
    {
        Mode.gameMode = game;
        pvpmanager.Instance.SetEventGameData(
            new EventGameStartGameResult
                { Batter = table.Card(12), Pitcher = table.Card(11, pitcher: true), gameRuleJson = rules });
        Action<Node> enter = game == Distance ? Manager.initGameEventGame1
            : game == Target ? Manager.initGameEventGame2
            : Manager.initGameEventGame4;
        enter(new Node("loading"));
        MatchTable.RunUntil(() => Manager.eventProcess == EventProcessType.BattingReady);
    }

    /// <summary>
    /// Each count overwrites the state of the one before, so read has to take its value right after
    /// setRule.
    /// </summary>
    private T[] AtPitches<T>(int[] thrown, Action setRule, Func<T> read) => Array.ConvertAll(thrown, count =>
    {
        Manager.eventGame1_pitchNum = count;
        setRule();
        return read();
    });

    /// <summary>
    /// Stops the target first, so that the place read here is still its place when the ball is
    /// judged. The ball arrives at the same height, which makes distance the whole way between
    /// them.
    /// </summary>
    private void ThrowBesideTarget(float distance)
    {
        Manager.stopEvent2Target();
        var target = Manager.battingview.zoneUI.event2_target!.LocalPosition;
        (Manager.e2_arriveX, Manager.e2_arriveY) = (target.X + distance, target.Y);
        Manager.checkCount_EventGame2(false);
    }
}
