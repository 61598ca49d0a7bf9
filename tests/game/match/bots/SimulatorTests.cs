/*
 * Tests the simulator that plays baseball from the players' numbers, from single results on
 * prepared bases up to whole games and a handover from a live match and back. The constructor
 * fills two equal squads and starts a game, so a test can change its fields at once. In a half,
 * SimulationBatting settles one at-bat, SimulNextBatter brings up the next man and
 * SimulChangeInning closes the half; PlayHalf runs that loop and checks its sums. The balance test
 * loads values from a SQLite file into static formula fields, and has to put the old ones back.
 */
using System.Reflection;
using Microsoft.Data.Sqlite;
using static LateInnings.SimulResultState;

namespace LateInnings.Tests.Match;

/// <summary>Games that are played by the players' values alone.</summary>
public sealed class SimulatorTests
{
    /// <summary>
    /// Each name is also the first part of a table name, as in pitching_balance, so the two have to
    /// stay in step.
    /// </summary>
    private static readonly (string Name, Type Formulas)[] tuned =
        [("pitching", typeof(PitchingMechanism)), ("fielding", typeof(FieldingMechanism)), ("running", typeof(RunningMechnism))];

    private readonly MatchTable table = new();
    private readonly SimulMain game = new();

    public SimulatorTests()
    {
        var squads = new SimulPlayer();
        for (var team = 0; team < 2; team++)
        {
            // Positions run from 1 to 9 and start over, while the value grows by 30 a man. Index
            // 13 is thus position 5 with 890, better than index 12 with 860, and the bench test
            // relies on that order.
            for (var index = 0; index < SimulPlayer.NUM_FIELDER; index++)
                squads.pFielder[team, index] = Make((index % 9) + 1, 500 + (30 * index));
            for (var index = 0; index < SimulPlayer.NUM_BATTER; index++)
                squads.SetCurPosition(team, index, index + 1);
            squads.SetPitcher(Make(0, 600), team, 0);
        }

        // The squads have to be handed over before initPlayer, which sets up a game with them.
        game.initPlayerData(squads);
        game.initPlayer(true, 0, 0);
    }

    private SimulGameInfo Info => game.gameInfo;

    /// <summary>
    /// Reads from left to right as first, second and third base, so "100" is a runner on first.
    /// Place takes its bases in the same order.
    /// </summary>
    private string Bases => string.Concat(Enumerable.Range(0, 3).Select(index => game.getRunner(index) is null ? '0' : '1'));

    [Fact]
    public void Every_at_bat_adds_up_and_every_game_ends_by_a_rule()
    {
        for (var seed = 0u; seed < 200; seed++)
        {
            MyMath.Source.Seed(seed);
            game.initPlayer(seed % 2 == 0, 12, 4);
            // Seeds alternate the side. When the first argument is true, team 1 bats first, and
            // its lineup starts from the 4 that was passed in.
            Assert.Equal((seed % 2 == 0 ? 1 : 0, 4), (game.curIndex, game.sPlayer.GetLineupCount(game.curIndex)));
            while (game.gamePlaying())
                PlayHalf();

            var gap = Math.Abs(game.getScoreGab(0));
            // Three ways to end are allowed: a gap of ten in any inning, the twelfth inning, or a
            // lead from the ninth on. Only the twelfth can leave a tie, and then neither pitcher
            // is credited.
            Assert.True(gap >= 10 || game.currentInning == 12 || (game.currentInning >= 9 && gap > 0));
            Assert.Equal(gap > 0, game.getWinPitcher() != null && game.getLosePitcher() != null);
            for (var team = 0; team < 2; team++)
            {
                var line = Enumerable.Range(0, 12).Select(inning => Info.inningScore[team, inning]);
                // Cells at or below GAMEEND_INNING stand for no runs and are left out. Other cells
                // may be negative, so their absolute values have to add up to the team's runs.
                Assert.Equal(Info.run[team], line.Where(static runs => runs > SimulParm.GAMEEND_INNING).Sum(Math.Abs));
            }
        }
    }

    /// <summary>
    /// A grounder with "011" scores the man from third, moves the other to third and costs the
    /// batter: "001", one out, one run. With "101" the runner from first is out as well, so the
    /// bases empty with two outs. A fly for the third out moves nobody.
    /// </summary>
    [Theory]
    [InlineData("011", 0, FourBall, "111", 0, 0)]
    [InlineData("101", 0, FourBall, "111", 0, 0)]
    [InlineData("111", 0, FourBall, "111", 0, 1)]
    [InlineData("111", 0, FlyOut, "101", 1, 1)] // over his head: both tag up
    [InlineData("111", 2, FlyOut, "111", 3, 0)]
    [InlineData("011", 0, LineOut, "011", 1, 0)]
    [InlineData("011", 0, Grounder, "001", 1, 1)]
    [InlineData("101", 0, Grounder, "000", 2, 1)]
    [InlineData("100", 1, Grounder, "000", 3, 0)]
    [InlineData("110", 0, Triple, "001", 0, 2)]
    public void Runners_go_as_far_as_the_result_lets_them(string bases, int outs, SimulResultState result, string after,
        int outsAfter, int runs)
    {
        Place(bases, outs);
        (game.flyType, game.flyCatchType) = (SpecificFlyType.OutfieldOverHead, FlyCatchType.OverHeadRun);
        (game.fIndex, game.grounderFiedingValue) = (CPlayer._SHORTSTOP, int.MaxValue);
        // getBattingResult returns true exactly when the result makes the third out. The fly and
        // fielding fields are set by hand beforehand, because no at-bat has been simulated to fill
        // them.
        Assert.Equal(outsAfter == 3, game.getBattingResult(result));
        Assert.Equal((after, outsAfter, runs), (Bases, Info.outCount, game.getOffeseScore()));
    }

    [Fact]
    public void A_runner_who_stays_at_third_holds_the_one_behind_him()
    {
        Place("011", 0);
        (game.getRunner(2)!.runner, game.getRunner(1)!.runner) = (Make(2, 1), Make(2, 100000));
        (game.flyType, game.flyCatchType) = (SpecificFlyType.OutfieldHighFly, FlyCatchType.DashRun);
        // The man on third has a value of 1 and the one on second 100000. The fast runner could
        // advance, but he can't move to a base that is still taken, so the fly costs only an out.
        game.getBattingResult(FlyOut);
        Assert.Equal(("011", 1), (Bases, Info.outCount));
    }

    /// <summary>
    /// With the home team ahead 3 to 2 after the top of the ninth, the bottom isn't played, and its
    /// cell gets GAMEEND_INNING instead of runs. A tie goes on after nine innings but not after
    /// twelve.
    /// </summary>
    [Theory]
    [InlineData(1, false, 0, 10, true, 0)] // a rout
    [InlineData(9, true, 3, 2, true, SimulParm.GAMEEND_INNING)]
    [InlineData(9, true, 2, 3, false, 0)]
    [InlineData(9, false, 2, 2, false, 0)]
    [InlineData(12, false, 2, 2, true, 0)]
    public void A_half_ends_the_game_when_nothing_can_change_it(int inning, bool isTop, int home, int away, bool ends, int cell)
    {
        (game.currentInning, game.bTopInning, Info.run) = (inning, isTop, [home, away]);
        Assert.Equal((ends, cell), (game.checkEndGame(), Info.inningScore[0, inning - 1]));
    }

    /// <summary>
    /// A current role changes hands when the score no longer fits it: a SAVE at 2 to 3 becomes
    /// CHASE, because the lead to be saved is gone. NA as the wanted type means that the pitcher
    /// stays.
    /// </summary>
    [Theory]
    [InlineData(ChangeType.NA, 2, 0, 7, "000", ChangeType.LONGRIELEF)]
    [InlineData(ChangeType.NA, 4, 0, 4, "000", ChangeType.NA)]
    [InlineData(ChangeType.NA, 9, 2, 1, "100", ChangeType.SAVE)]
    [InlineData(ChangeType.NA, 9, 1, 0, "100", ChangeType.NA)] // he may finish his shut-out
    [InlineData(ChangeType.NA, 7, 5, 3, "000", ChangeType.MUST_WIN)]
    [InlineData(ChangeType.NA, 6, 2, 3, "000", ChangeType.CHASE)]
    [InlineData(ChangeType.SAVE, 9, 2, 3, "000", ChangeType.CHASE)]
    [InlineData(ChangeType.CHASE, 9, 5, 3, "000", ChangeType.SAVE)]
    [InlineData(ChangeType.MUST_WIN, 7, 9, 2, "000", ChangeType.CHASE)]
    public void Score_and_inning_ask_for_relief(ChangeType role, int inning, int own, int allowed, string bases,
        ChangeType wanted)
    {
        Place(bases, 0);
        (game.currentInning, game.curStamina, Info.run, game.allowRun[0]) = (inning, 100, [own, allowed], allowed);
        // Index 0 is the starter. A case with a role needs a reliever on the mound, so it uses
        // index 1. Stamina is 100 throughout, so it can't account for the different answers.
        game.sPlayer.pitcherIndex[0] = role == ChangeType.NA ? 0 : 1;
        (game.bSaveOn[0], game.bChaseOn[0], game.bSetupOn[0]) =
            (role == ChangeType.SAVE, role == ChangeType.CHASE, role == ChangeType.MUST_WIN);
        game.pitcherChanging();
        Assert.Equal(wanted, game.pitcherChangeType);
    }

    [Fact]
    public void An_at_bat_can_be_told_without_happening()
    {
        Place("101", 1);
        game.SimulationBattingOnly();
        // The at-bat has a result, but runners, outs and the place in the lineup are all as
        // before.
        Assert.Equal(("101", 1, 0), (Bases, Info.outCount, game.sPlayer.GetLineupCount(game.curIndex)));

        // The order within the tuple matters: GetBattingResult sets pitchedNum back to 0, so the
        // number has to be read before the call.
        var (pitches, record) = (game.pitchedNum, game.GetBattingResult());
        Assert.Equal((game.resultState, pitches, 0), (record.result, record.pitchNum, game.pitchedNum));
        // Slots 1 to 3 give the base of their runner counted from zero, and -1 if empty: with
        // "101" that is 0, -1 and 2. Slot 0, which Place leaves alone, gives 3.
        Assert.Equal([3, 0, -1, 2], record.runnerCurPos);
        Assert.NotEqual(NONE, record.result);
    }

    [Theory]
    [InlineData(StealResultState.Success, 2, "010", 2, false)]
    [InlineData(StealResultState.Fail, 1, "000", 2, false)]
    [InlineData(StealResultState.PickOffOut, 2, "000", 3, true)]
    [InlineData(StealResultState.VsSkill, 0, "100", 0, false)]
    public void A_steal_is_booked_for_the_runner_on_first(StealResultState state, int outs, string after, int outsAfter,
        bool ends)
    {
        Place("100", outs);
        // setSteal returns true when the steal ends the half, as a pick-off with two outs does.
        // VsSkill leaves both runner and outs as they were.
        Assert.Equal((ends, after, outsAfter), (game.setSteal(state), Bases, Info.outCount));
    }

    [Fact]
    public void The_bench_offers_only_better_men_and_only_where_somebody_can_field()
    {
        var (infielder, outfielder) = (game.sPlayer.GetFielder(0, 1, false), game.sPlayer.GetFielder(0, 5, false));
        // The bench is searched for the best man who can also field the position: index 13 for the
        // infielder. Nobody fits the outfielder, which gives -1.
        Assert.Equal((13, -1), (game.getChangeBatterIndex(0, infielder), game.getChangeBatterIndex(0, outfielder)));
        game.sPlayer.SetFielderOut(0, 13, true);
        Assert.Equal(12, game.getChangeBatterIndex(0, infielder));
        infielder.runnerPowerValue = 60000;
        Assert.Equal(-1, game.getChangeRunnerIndex(0, infielder)); // the fastest who is left isn't much faster
        infielder.runnerPowerValue = 29999;
        // The same man, index 12, is refused against 60000 and accepted against 29999, so the
        // runner's own value decides whether a change is worth it.
        Assert.Equal(12, game.getChangeRunnerIndex(0, infielder));

        game.changeFielder(0, CPlayer._SHORTSTOP, 7);
        Assert.Equal((7, -1), (game.GetChangerIndex(4), game.GetChangerIndex(5)));
        game.changeFielder(0, CPlayer._THIRDBASEMAN, 8);
        Assert.Equal((8, 12), (game.GetChangerIndex(4), game.GetChangerIndex(5)));
    }

    [Fact]
    public void A_game_can_stop_after_an_inning_and_go_on_to_its_end()
    {
        MyMath.Source.Seed(1);
        game.SimulateGameToInning(2);
        Assert.Equal((2, false, true), (game.currentInning, game.bTopInning, game.gamePlaying()));
        // The simulation stopped in the bottom of the second with that half played. It has to be
        // closed before GameSimulate can go on from the next one.
        game.SimulChangeInning(true);
        game.GameSimulate();
        game.SimulResultSetting(null, true);
        Assert.True(game.isEndGame() && game.currentInning >= 9);
        Assert.Equal(Info.run, game.sPlayer.getTeamStat().score);
    }

    /// <summary>
    /// The batter counts as a run too. Two behind, "100" brings in only two and ties, while "110"
    /// brings in three and wins. With nobody behind, the answer is no even on full bases.
    /// </summary>
    [Theory]
    [InlineData(8, 1, "111", false)]
    [InlineData(9, 2, "100", false)]
    [InlineData(9, 2, "110", true)]
    [InlineData(9, 0, "111", false)]
    public void Batter_and_runners_can_end_the_game_if_they_turn_it(int inning, int behind, string bases, bool can)
    {
        (game.currentInning, game.bTopInning, game.curIndex, Info.run) = (inning, false, 0, [0, behind]);
        Assert.Equal(can, game.IsGoodByeCondition([.. bases.Select(static onBase => onBase == '1')]));
    }

    [Fact]
    public void Without_squads_there_is_no_game()
    {
        // Empties the squads that the constructor put in, so both ways into a game have to refuse.
        game.sPlayer.init();
        Assert.Contains("rosters are empty",
            Assert.Throws<InvalidOperationException>(() => game.SimulateOneGame(false, 0, 0)).Message);
        Assert.Throws<InvalidOperationException>(() => game.SimulNextBatter(true));
        // The refused call asked for false, yet the side is still the constructor's: it throws
        // before it changes anything.
        Assert.True(game.bMyHome);
    }

    [Fact]
    public void It_takes_a_half_over_from_a_match_and_hands_it_back()
    {
        var match = table.Manager;
        table.Open();
        // The handover needs a match that has come as far as waiting for a pitch, with its batter
        // up.
        MatchTable.RunUntil(() => match.eventProcess == EventProcessType.PitchTimer);
        (match.nOutCount, match.nGameScore[match.offenseIndex], match.nStrikeOutCount[match.defenseIndex]) = (1, 2, 4);
        game.InitGame(!match.bMyHome);
        // With false as the second argument the match's state goes into the simulator; the call
        // with true further down writes it back. Runners are taken over separately by SyncRunner.
        game.SyncData(match, false, false, false);
        game.SyncRunner(match.field.run);
        // The match books strikeouts under the defence, while the simulator keeps the same four
        // under curIndex, the team at bat.
        Assert.Equal((1, 2, 4, match.batter.pBatter),
            (Info.outCount, game.getOffeseScore(), Info.strikeout[game.curIndex], game.runner[game.hitterRunnerIndex].runner));

        game.pitcher = Make(0, 600);
        game.SimulNextInning(false);
        game.SyncData(match, true, false, false);
        Assert.Equal((3, game.getOffeseScore()), (match.nOutCount, match.nGameScore[match.offenseIndex]));
    }

    [Fact]
    public void A_local_balance_sets_the_values_that_it_names_and_tells_what_it_lacks()
    {
        using var stand = new PlayerStand();
        var balance = new Node("balance").Add<localBalance>();
        // This has to come before WriteBalance, while there is no database to load.
        Assert.Throws<SqliteException>(balance.LoadDB);

        // A value's name is that of its field. A second row of the same name doesn't count.
        var rows = string.Concat(tuned.Select(static table => $"""
            INSERT INTO {table.Name}_balance VALUES
            {string.Join(',', NumbersOf(table.Formulas).Select(static field => $"('{field.Name.ToLowerInvariant()}', '6.5')"))};
            INSERT INTO {table.Name}_balance SELECT name, '9' FROM {table.Name}_balance;
            """));
        // The tables must exist before the rows go in, so the CREATE commands come first. The
        // batting table stays empty, which LoadDB has to accept.
        WriteBalance("CREATE TABLE batting_balance (name, value);" +
            string.Concat(tuned.Select(static table => $"CREATE TABLE {table.Name}_balance (name, value);")) + rows);
        // Keeps every number by its field, both to find out later what changed and to put it back.
        var before = tuned.SelectMany(static table => NumbersOf(table.Formulas))
            .ToDictionary(static field => field, static field => field.GetValue(null));
        try
        {
            balance.LoadDB();
            localBalance.SetPitchingBalance();
            localBalance.SetFieldingBalance();
            localBalance.SetRunningBalance();
            var changed = before.Keys.Where(field => !Equals(field.GetValue(null), before[field])).ToList();
            // Counts the fields that the three setters reach. A tuned field added to a formula
            // class without a matching assignment doesn't raise it, while a newly assigned one
            // does.
            Assert.Equal(42, changed.Count);
            // An int field drops the fraction of "6.5" and holds 6. A 9 anywhere would mean that
            // the second row of a name had been used.
            Assert.All(changed, static field =>
                Assert.Equal(field.FieldType == typeof(int) ? 6 : 6.5f, Convert.ToSingle(field.GetValue(null))));
            Assert.Equal(6.5f + (6.5f * 100), RunningMechnism.getRunnerSpeed(100));

            // A name missing from the loaded table has to raise an error instead of quietly
            // leaving the old value.
            balance.running_balance_db.Remove("steal_speed");
            Assert.Throws<KeyNotFoundException>(localBalance.SetRunningBalance);
        }
        finally
        {
            // The formula fields are static, so they are restored even when an assertion fails;
            // otherwise other tests would run with 6.5 everywhere.
            foreach (var (field, value) in before)
                field.SetValue(null, value);
            balance.Destroy();
            World.Current.Step();
        }
    }

    /// <summary>
    /// Constants are left out because reflection can't set them, and fields of other types because
    /// the tables hold plain numbers.
    /// </summary>
    private static IEnumerable<FieldInfo> NumbersOf(Type formulas) =>
        formulas.GetFields(BindingFlags.Public | BindingFlags.Static)
            .Where(static field => !field.IsLiteral && (field.FieldType == typeof(float) || field.FieldType == typeof(int)));

    private static void WriteBalance(string commands)
    {
        // SQLite creates a missing file but not a missing folder, so the folder is made first.
        var folder = Directory.CreateDirectory(DataFolder.File("Resources/MainGame/localbalance")).FullName;
        // Without pooling the connection really closes on dispose and lets go of the file.
        using var file = new SqliteConnection($"Data Source={folder}/local_balance.db;Pooling=false");
        file.Open();
        using var command = file.CreateCommand();
        command.CommandText = commands;
        command.ExecuteNonQuery();
    }

    private static CPlayer Make(int position, int value)
    {
        var player = new CPlayer();
        player.setIdentity("somebody", position, 1, 1, PlayerBody.Normal, 0);
        player.setBatterAbility(value, value, value, value, value, value, Rarity.Common);
        player.setPitcherAbility(value, value, value, value, 0, 0, 0, 0, 0);
        // Comes last because it takes no arguments and can only work from the abilities set above.
        player.makePowerValue();
        return player;
    }

    /// <summary>
    /// Puts a runner into each of slots 1 to 3 but activates only those marked '1', in both
    /// runnerActive and bOnBase. Slot 0 belongs to the batter and isn't touched.
    /// </summary>
    private void Place(string bases, int outs)
    {
        for (var index = 0; index < 3; index++)
        {
            game.runner[index + 1].makeRunnerOnBase(Make(2, 500), index + 1, index);
            game.runnerActive[index + 1] = game.bOnBase[index] = bases[index] == '1';
        }

        Info.outCount = outs;
    }

    private void PlayHalf()
    {
        var (batters, runsBefore) = (0, game.getOffeseScore());
        while (game.inningPlaying())
        {
            game.SimulationBatting(true);
            var left = game.runner.Where((_, slot) => game.runnerActive[slot]).Select(static one => one.curPos).ToList();
            // Each batter so far must be out, home or on base. After six batters with two outs and
            // one run, three have to be left. It is checked before the next batter takes a slot.
            Assert.Equal(++batters, Info.outCount + game.getOffeseScore() - runsBefore + left.Count);
            // Two runners may share a base only once the third out has ended the half.
            Assert.True(Info.outCount == 3 || left.Distinct().Count() == left.Count);
            game.SimulNextBatter(true);
        }

        game.SimulChangeInning(true);
    }
}
