/*
 * Plays games on the simulator's card values, without the field view, and prints either averages
 * or one game at-bat by at-bat. Run sets up the world, the database bundle and the simulator's
 * managers, and has to do so before a squad is drawn. Both ways then go through DrawSquads, which
 * fills the shared SimulPlayerManager from the game's number. The managers hold one game at a
 * time, so games are played one after another.
 */
using LateInnings.Services;
using LateInnings.Testing;

namespace LateInnings.Season;

/// <summary>Whole games of the simulator, between squads drawn from the card tables.</summary>
internal static class SimulatedSeason
{
    private const short Level = 7, LastStadium = 8;

    private static readonly GameTables tables = new();

    /// <summary>Tells the game of this number by at-bats, or plays so many and tells their figures.</summary>
    public static void Run(bool tellsOne, int number)
    {
        var world = new World();
        MatchScene.Connect(world);
        var rows = Path.Combine(GameContent.HostFolder, "GameDatabase", "gamedatabase.dvrn");
        // The bundle is added before the managers are made, so the rows are there for whatever
        // they do at their start or in the first step.
        MainManager.AssetBundle.AddAssetBundle("gamedatabase.dvrn", Bundle.Open(rows)!);
        var simulator = new Node("simulator");
        simulator.Add<SimulPlayerManager>();
        simulator.Add<SimulManager>();
        world.Step();
        // The number is a game's own number in the first case and a count in the second: 1000
        // plays games 0 to 999.
        if (tellsOne)
            Tell(number);
        else
            PrintFigures([.. Enumerable.Range(0, number).Select(Play)]);
    }

    private static TeamStat Play(int game)
    {
        DrawSquads(game);
        // Even and odd games differ in the first argument, so both cases come up equally often
        // over an even count. Tell must pass the same arguments to begin the same game.
        SimulManager.SimulateOneGame(game % 2 == 0, 0, 0);
        return SimulPlayerManager.GetPlayer().getTeamStat();
    }

    private static void PrintFigures(TeamStat[] games)
    {
        Console.WriteLine($"{games.Length} simulated games; for one team in one game:");
        Print("runs", static game => game.score);
        Print("hits", static game => game.hitCount);
        Print("walks", static game => game.bbCount);
        Print("strike-outs", static game => game.kCount);
        Print("errors", static game => game.errorCount);
        Print("double plays", static game => game.dpCount);

        // Each figure holds a number per team, and all of them go into one average: games of 3:5
        // and 4:0 print 3.00 runs.
        void Print(string title, Func<TeamStat, int[]> count) =>
            Console.WriteLine($"  {title,-14}{games.SelectMany(count).Average(),6:0.00}");
    }

    private static void Tell(int game)
    {
        DrawSquads(game);
        var engine = SimulManager.Instance.sMain;
        engine.initPlayer(game % 2 == 0, 0, 0);
        while (engine.gamePlaying())
        {
            SimulManager.SimulationBatting(true);
            // The line is printed before the next batter is called, while the engine still holds
            // this at-bat's batter and result.
            Console.WriteLine(
                $"{(engine.bTopInning ? "top" : "bottom"),6} {engine.currentInning,2}  {engine.batter.getName(),-22}" +
                $"{engine.resultState,-16}{engine.gameInfo.outCount} out  {string.Join(':', engine.gameInfo.run)}  " +
                $"{engine.strBatterResult}");
            SimulManager.SimulNextBatter(true);
            // The change of innings comes after the next batter is set, and only when the half is
            // over; the outer loop then asks whether the game goes on.
            if (!engine.inningPlaying())
                SimulManager.SimulChangeInning(true);
        }

        for (var team = 0; team < SimulPlayer.PLAYING_TEAM; team++)
            PrintLine(engine.gameInfo, team);
    }

    private static void PrintLine(SimulGameInfo game, int team)
    {
        // The marker for an inning that wasn't needed prints as X. Other numbers lose their sign,
        // so each cell stays three wide up to 999.
        var cells = Enumerable.Range(0, game.currentInning).Select(inning => game.inningScore[team, inning])
            .Select(static runs => runs == SimulParm.GAMEEND_INNING ? "  X" : $"{Math.Abs(runs),3}");
        Console.WriteLine($"{SimulPlayerManager.GetTeamName(team == SimulMain.MYTEAM),-10}{string.Concat(cells)}" +
            $"   R {game.run[team]}  H {game.hit[team]}  E {game.error[team]}");
    }

    /// <summary>
    /// Sets up both teams so that a game's number alone decides them. The two sources are seeded
    /// from it, one for the simulator and one for the draw; changing the order of the draws below
    /// changes the squads of all numbers.
    /// </summary>
    private static void DrawSquads(int game)
    {
        MyMath.Source.Seed((uint)game);
        SimulPlayerManager.SetInit();
        var (squads, fate) = (SimulPlayerManager.GetPlayer(), new Random(game));
        for (var team = 0; team < SimulPlayer.PLAYING_TEAM; team++)
        {
            // Reserves repeat the positions: with nine batters, index 0 gets position 1, index 8
            // gets 9 and index 10 gets 2 again. Only the first nine are also given a current
            // position.
            foreach (var (index, hitter) in Draw(fate, pitchers: false, SimulPlayer.NUM_FIELDER, team).Index())
            {
                // The order stands in the field from the catcher on; the ninth only bats.
                hitter.setPosition((index % SimulPlayer.NUM_BATTER) + 1);
                squads.pFielder[team, index] = hitter;
                if (index < SimulPlayer.NUM_BATTER)
                    squads.SetCurPosition(team, index, hitter.pos);
            }

            foreach (var (index, pitcher) in Draw(fate, pitchers: true, SimulPlayer.NUM_PITCHER, team).Index())
                squads.SetPitcher(pitcher, team, index);
            squads.SetCurrentPitcherIndex(team, 0, starter: true);
        }
    }

    /// <summary>
    /// Shuffles the fitting cards by a random key and takes the first ones, so a squad has no row
    /// twice, though both teams may draw the same one. If too few cards fit, the squad is shorter.
    /// </summary>
    private static List<CPlayer> Draw(Random fate, bool pitchers, int count, int team) =>
    [
        .. Cards.KnownAt(tables.Game, LastStadium)
            .Where(row => row.CardType == (pitchers ? PositionCode.Pitcher : PositionCode.Hitter))
            .OrderBy(_ => fate.Next()).Take(count).Select((row, order) =>
            {
                // Level 7 is the least: a card that starts at 3 is raised to 7, one that starts at
                // 9 stays at 9.
                var place = new DeckProfileDto { cardDataIndex = row.Idx, cardLevel = Math.Max(row.StartLevel, Level) };
                var (card, player) = (BattleCards.Describe(tables.Game, place), new CPlayer());
                player.setIdentity(card, pitchers, order);
                player.setBatterAbility(card, team);
                player.setPitcherAbility(card, team);
                return player;
            }),
    ];
}
