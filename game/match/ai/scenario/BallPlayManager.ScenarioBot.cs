/*
 * Plays a stage by a script that says how the ball comes off the bat in an at-bat and which
 * pitches the bot throws. scenarioSetting resets the counters, WriteScript fills scenario_value
 * (list 0 for the player's side, list 1 for the other) and scenario_pitch_value, and
 * SetStageManners adjusts the bot. During the match checkScenario moves on to the next at-bat, and
 * checkScenarioPitch then looks up the pitch at hand in that at-bat's script, so checkScenario
 * must run first.
 */
using static baseballplay.BallPlayManager.s_jujack_batting;
using Stage = baseballplay.Mode.Scenario_StageName;

namespace baseballplay;

// Bots that follow the script of a stage. No match has a stage at present.
public partial class BallPlayManager
{
    /// <summary>In place of a target: anywhere near the middle, within the zone, or around its edges.</summary>
    public const int AimedAtMiddle = -1000, AimedAtZone = -2000, AimedAtEdges = -3000;

    /// <summary>
    /// ScriptedPitches is the length of the arrays in a pitch script, so the count of a script must
    /// not exceed it.
    /// </summary>
    private const int AnyLead = 1000, ScriptedPitches = 5, Unchanged = -1;

    private static readonly s_value Unscripted = new(false, Unchanged, Unchanged, Unchanged, None);

    private static bool IsScenarioMatch => !Mode.bPvpModeOrvane && Mode.pnr_botType == Mode.PNR_BotType.PNR_SCENARIOBOT;

    public void scenarioSetting()
    {
        // The counters below start at -1 because checkScenario moves them before it reads, which
        // gives the first at-bat entry 0. The two flags are reset before WriteScript, since some
        // scripts set them.
        var stage = Mode.scenario_StageName;
        (scenario_count, scenario_pitch_count) = ([-1, -1], -1);
        (bScenarioMissballControlType, ScenarioBotBattingSystem) = (0, false);
        // The order counts: the script sets the bot's defaults, and the stage's manners then
        // override some of them.
        WriteScript(stage);
        SetStageManners(stage);
        ReportStage(stage);
        if (stage is < Stage.ScenarioSmallHurdle or Stage.ScenarioFirstLoseHurdle or > Stage.ScenarioHurdleWinNoUpgrade)
            return;
        // Overrides level, pitch type and ball share from SetStageManners, but leaves the
        // emoticons it chose.
        if (!Mode.bVelmoMode)
            velmoModeOffSetting_On_Stadium2();
        // Adds to the lists that WriteScript has made, so it cannot run before it.
        if (Mode.totalBattlecount is 5 or 6)
            breakingBallLearnSetting();
    }

    public void setScenarioCastrelUse()
    {
        BeginLessonScript(hero: 23);
        Mode.tutoNoMissPitch = true;
        // The first list holds two at-bats of the player's side, the second two of the other side.
        scenario_value = [[Struck(43, 22), Forced(Hit_Long)], [Forced(Fly_Short), Forced(Grounder)]];
        // With a count of 1 only the first pitch is scripted; the four entries after it just fill
        // the arrays.
        scenario_pitch_value.Add(new s_pitch_value(
            1, -AnyLead, AnyLead, [250, 0, 0, 0, 0], [10, 0, 0, 0, 0], [true, false, false, false, false],
            [.. Enumerable.Repeat(Unchanged, ScriptedPitches)]));
    }

    public void setScenarioHittingLearn1()
    {
        // In either mode the ball list gets 2 + 5 + 4 = 11 entries and the pitch list 1 + 6 = 7;
        // at-bats after those find no script.
        BeginHittingLesson(Struck(35), unscripted: 5, [Fly_Long, Grounder_Hard, Fly_Long, Grounder_Hard]);
        scenario_pitch_value.Add(Pitches(0, PitchingArsenal.FASTBALL));
        // From the second at-bat on, the pitches are scripted only while the player leads by at
        // least 1.
        scenario_pitch_value.AddRange(
            Mode.bVelmoMode ? CurvesAndSliders(1) : Enumerable.Repeat(Pitches(1, PitchingArsenal.FASTBALL), 6));
    }

    public void setScenarioHittingLearn2()
    {
        BeginHittingLesson(Unscripted, unscripted: 3, [Grounder_Hard, Fly_Long, Fly_Long, Fly_Long]);
        // Without bVelmoMode the pitch list stays empty, and checkScenarioPitch answers false
        // throughout.
        if (Mode.bVelmoMode)
            scenario_pitch_value.AddRange([Pitches(0, PitchingArsenal.FASTBALL), .. SinkersAndChangeUps(1, 110, -1350)]);
    }

    public void setScenarioSmallHuddle()
    {
        BeginScript(BotPitch.TutorPitcherHuddle, hero: -1);
        ForgoTricks();
        (ScenarioBotBattingSystem, bScenarioMissballControlType) = (true, 2);
    }

    public void setScenarioFirstLoseHuddle()
    {
        BeginScript(BotPitch.TutorPitcherHuddleLose, hero: -1);
        ScenarioBotBattingSystem = true;
    }

    public void breakingBallLearnSetting()
    {
        var battles = Mode.totalBattlecount;
        scenario_value[0].AddRange([battles == 5 ? Struck(37, 42) : Forced(Hit_Long), Forced(Hit_Long), Forced(Hit_Long)]);
        // scenarioSetting calls this after 5 or 6 matches: 5 is odd and brings curves and sliders,
        // 6 brings sinkers and change-ups.
        scenario_pitch_value.AddRange(battles % 2 == 1
            ? [Pitches(0, PitchingArsenal.FASTBALL), .. CurvesAndSliders(0)]
            : [Pitches(0, PitchingArsenal.FASTBALL, 65, 30), .. SinkersAndChangeUps(0, 115, -135)]);
    }

    /// <summary>The player's first two balls, and who is the hero, go by how many matches he has played.</summary>
    public void velmModeOff_OrderSetting()
    {
        var (first, second, hero) = Mode.totalBattlecount switch
        {
            3 => (Hit_Short, Struck(36, 40), 58),
            4 => (Hit_Long, Struck(36, 35), 2),
            _ => (Hit_Long, Struck(35), Mode.HeroJUKAKIndex),
        };
        // Adds two entries, as many as the other branch of BeginHittingLesson, so that the later
        // ones fall on the same at-bats in both modes.
        scenario_value[0].AddRange([Forced(first), second]);
        Mode.HeroJUKAKIndex = hero;
    }

    public bool velmoModeOffSetting_On_Stadium2()
    {
        (botBallThrowType, botLevel, botPitchType) = (BallThrow.Ball_0, BotLevel.Easy, BotPitch.TutorPitcher2);
        return true;
    }

    /// <summary>Turns to the next at-bat of the side that bats, and answers whether its ball is scripted.</summary>
    public bool checkScenario()
    {
        if (!IsScenarioMatch)
            return false;
        var side = bMyTurn ? 0 : 1;
        // Pitch scripts belong to the player's at-bats, so their counter stands still while the
        // other side bats.
        scenario_pitch_count += bMyTurn ? 1 : 0;
        // The counter moves with each call, even past the end of the list, so call this once per
        // at-bat; a second call would skip an entry.
        if (scenario_value[side].ElementAtOrDefault(++scenario_count[side]) is not { } ball)
            return false;
        (ScenarioJujackOn, curScenaroiValue) = (true, ball);
        return true;
    }

    public bool checkScenarioPitch()
    {
        if (!IsScenarioMatch || !bMyTurn)
            return false;
        // Turns the pitch number into an index: a pitchCount of 3 gives 2, the third entry of the
        // script's arrays.
        curPitch = pitchCount - 1;
        if (scenario_pitch_value.ElementAtOrDefault(scenario_pitch_count) is not { } script)
            return false;
        // Kept even when the answer below is false, for instance while the lead is too small, so
        // use getScenarioPitchValue only after a true answer.
        curPitchValue = script;
        return curPitch >= 0 && curPitch < script.count && MyLead >= script.scoreMin && MyLead <= script.scoreMax;
    }

    public s_pitch_value? getScenarioPitchValue() => curPitchValue;

    private static s_value Forced(s_jujack_batting result) => new(true, Unchanged, Unchanged, Unchanged, result);

    private static s_value Struck(int power, int angleZ = Unchanged) => new(true, power, Unchanged, angleZ, None);

    /// <summary>An at-bat of one kind of pitch, the first of which may have a target.</summary>
    private static s_pitch_value Pitches(int leastLead, PitchingArsenal kind, int x = AimedAtMiddle, int y = AimedAtMiddle)
    {
        var others = Enumerable.Repeat(AimedAtMiddle, ScriptedPitches - 1).ToArray();
        // An x of 65 and a y of 30 give x values 65, -1000, -1000, -1000, -1000 and y values 30
        // followed by the same four: one pitch at a spot, the rest near the middle.
        return new s_pitch_value(
            ScriptedPitches, leastLead, AnyLead, [x, .. others], [y, .. others], new bool[ScriptedPitches],
            [.. Enumerable.Repeat((int)kind, ScriptedPitches)]);
    }

    private static s_pitch_value[] CurvesAndSliders(int leastLead)
    {
        // The same scripts, arrays included, recur in the result, so changing one in place would
        // change its repeats too.
        var (curves, sliders) = (Pitches(leastLead, PitchingArsenal.CURVE), Pitches(leastLead, PitchingArsenal.SLIDER));
        return [Pitches(leastLead, PitchingArsenal.CURVE, 120, -120), sliders, curves, sliders, curves, sliders];
    }

    private static s_pitch_value[] SinkersAndChangeUps(int leastLead, int firstX, int firstY)
    {
        var (sinkers, changeUps) = (Pitches(leastLead, PitchingArsenal.SINKER), Pitches(leastLead, PitchingArsenal.CHANGEUP));
        return
        [
            Pitches(leastLead, PitchingArsenal.SINKER, firstX, firstY), Pitches(leastLead, PitchingArsenal.CHANGEUP, 0, -140),
            sinkers, changeUps, sinkers, changeUps,
        ];
    }

    private static void ReportStage(Stage stage)
    {
        var mark = stage switch
        {
            Stage.ScenarioHittingLearnLose => 100,
            Stage.ScenarioSmallHurdle => 101,
            Stage.ScenarioSmallHurdleLose => 109,
            Stage.ScenarioFirstLoseHurdle => 110,
            Stage.ScenarioHurdleLoseUpgrade => 138,
            Stage.ScenarioHurdleLoseNoUpgrade => 141,
            Stage.ScenarioHurdleWinUpgrade => 130,
            Stage.ScenarioHurdleWinNoUpgrade => 133,
            _ => 0,
        };
        // Matches 2 to 4 give CastrelUse_01 to CastrelUse_03; for other numbers that stage logs
        // nothing.
        var logged = stage switch
        {
            Stage.ScenarioCastrelUse when Mode.totalBattlecount is >= 2 and <= 4 => $"CastrelUse_{Mode.totalBattlecount - 1:D2}",
            Stage.ScenarioHittingLearn1 => "HittingLearn1_01",
            Stage.ScenarioHittingLearn2 => "HittingLearn2_01",
            _ => null,
        };
        if (mark != 0)
            MainManager.Network.PushFirstUnsetSwitch([mark]);
        if (logged != null)
            MainManager.Platform.FirebaseLogEvent(logged);
    }

    private void WriteScript(Stage stage)
    {
        // Each choice goes through BeginScript, and stages not named here get the small huddle, so
        // the lists exist after this call whatever the stage. ScenarioHittingLearnLose repeats one
        // of the two lessons at random.
        Action write = stage switch
        {
            Stage.ScenarioCastrelUse => setScenarioCastrelUse,
            Stage.ScenarioHittingLearn1 => setScenarioHittingLearn1,
            Stage.ScenarioHittingLearn2 => setScenarioHittingLearn2,
            Stage.ScenarioHittingLearnLose => MyMath.Half() ? setScenarioHittingLearn1 : setScenarioHittingLearn2,
            Stage.ScenarioFirstLoseHurdle or Stage.ScenarioHurdleLoseNoUpgrade or Stage.ScenarioHurdleWinUpgrade =>
                setScenarioFirstLoseHuddle,
            _ => setScenarioSmallHuddle,
        };
        write();
    }

    private void SetStageManners(Stage stage)
    {
        switch (stage)
        {
            case Stage.ScenarioCastrelUse or Stage.ScenarioHittingLearn1 or Stage.ScenarioHittingLearn2:
                // Only switched on here; other stages leave the flag as it was.
                bScenarioChoboModeOn = true;
                break;
            case Stage.ScenarioSmallHurdleLose:
                botPitchType = BotPitch.TutorPitcher2;
                break;
            case Stage.ScenarioHurdleLoseCalmDown or Stage.ScenarioHurdleLoseUpgrade:
                (botBallThrowType, botEmojiType) = (BallThrow.Ball_10, BotEmoji.Normal2);
                break;
            case Stage.ScenarioHurdleLoseNoUpgrade or Stage.ScenarioHurdleWinUpgrade:
                (botBallThrowType, botEmojiType) = (BallThrow.Ball_30, BotEmoji.Crazy);
                break;
            case Stage.ScenarioHurdleWinNoUpgrade:
                (botBallThrowType, botEmojiType, botLevel) = (BallThrow.Ball_50, BotEmoji.Crazy, BotLevel.VeryHard);
                break;
        }
    }

    /// <summary>
    /// Makes new lists each time, so that what the callers append starts from entry 0 and nothing
    /// is left of an earlier stage.
    /// </summary>
    private void BeginScript(BotPitch pitching, int hero)
    {
        (scenario_value, scenario_pitch_value) = ([[], []], []);
        (Mode.HeroJUKAKIndex, Mode.bJUJAK) = (hero, true);
        (botLevel, botPitchType, botBallThrowType) = (BotLevel.Easy, pitching, BallThrow.Ball_0);
    }

    private void ForgoTricks() => (botBuntType, botBatUseType, botEmojiType) = (BotBunt.Never, BotBatUse.Never, BotEmoji.Mute);

    private void BeginLessonScript(int hero)
    {
        BeginScript(BotPitch.TutorPitcher, hero);
        ForgoTricks();
        (bScenarioMissballControlType, bOppNoScoreFlag) = (1, true);
    }

    /// <summary>Two balls that go well, some that go as they are hit, then outs.</summary>
    private void BeginHittingLesson(s_value second, int unscripted, s_jujack_batting[] outs)
    {
        BeginLessonScript(hero: -1);
        ScenarioBotBattingSystem = true;
        // Without bVelmoMode the second ball passed in goes unused: velmModeOff_OrderSetting picks
        // both balls, and the hero, by the number of matches played.
        if (Mode.bVelmoMode)
            scenario_value[0].AddRange([Forced(Hit_Long), second]);
        else
            velmModeOff_OrderSetting();
        // Unscripted entries hold a place each, which keeps the outs back: with 5 of them, the
        // first out falls on at-bat 2 + 5 + 1 = 8.
        scenario_value[0].AddRange([.. Enumerable.Repeat(Unscripted, unscripted), .. outs.Select(Forced)]);
    }
}
