using LateInnings.Services;
using LateInnings.Testing;

namespace LateInnings.Season;

/// <summary>A match that nobody watches, with the tables, teams and bots of the services.</summary>
internal sealed class LiveMatch
{
    private const int LongestMatch = 90 * 60 * 60;

    private static readonly GameTables tables = new();
    private static readonly People people = new(tables);

    private readonly Hands hands;
    private readonly Mischief? mischief;
    private bool hasCatcher;

    /// <param name="findOpponent">For a match against a person: called when the scene stands and before the match begins.</param>
    public LiveMatch(MatchPlan plan, Action? findOpponent = null)
    {
        Statics.Reset();
        Plan = plan;
        hands = plan.IsByTouch ? new TouchHands(plan.Seed + 1) : new Hands(plan.Seed + 1);
        mischief = plan.IsRough ? new Mischief(plan.Seed + 2, plan.IsByTouch) : null;
        MyMath.Source.Seed(plan.Seed);
        RandomSource.Looks.Seed(~plan.Seed);
        Manager = MatchScene.Load();
        MainManager.AssetBundle.AddAssetBundle("gamedatabase.dvrn", Open("GameDatabase/gamedatabase.dvrn"));
        Choose(plan);
        Meet(plan);
        findOpponent?.Invoke();
        if (plan.Game == Mode.GameMode.NormalGame)
            Manager.initGame(new Node("loading"));
        else
            EnterEventGame(plan.Game);
        // Each match begins without a catcher who calls the pitches; the options send for him.
        Mode.bCatcherModeActiveReady = hasCatcher;
        if (plan.IsByTouch)
            BallPlayManager.Hud.CameraOn();
    }

    public MatchPlan Plan { get; }

    public BallPlayManager Manager { get; }

    public Field Field => Manager.field;

    /// <summary>Ended by itself, or for ever under way.</summary>
    public bool IsOver => Manager.bGameOver || IsStuck;

    public bool IsStuck => Clock.StepNumber > LongestMatch;

    public void Step()
    {
        // No server confirms the start here, and a match without that is called off.
        MainManager.Network.BattleStarted = true;
        hands.Play(Manager);
        mischief?.Play(Manager);
        World.Current.Step();
    }

    /// <summary>With the team's first batter and pitcher. No server hears of the score.</summary>
    private void EnterEventGame(Mode.GameMode game)
    {
        var cards = pvpmanager.Instance.GetMyProfile()!.battleDeck!.cards!;
        pvpmanager.Instance.SetEventGameData(new EventGameStartGameResult
        {
            Batter = cards.First(static card => PositionCode.Read(card.positionCode).Kind == PositionCode.Hitter),
            Pitcher = cards.First(static card => PositionCode.Read(card.positionCode).Kind == PositionCode.Pitcher),
            gameRuleJson = JsonHelper.SerializeObject(new { EventGame2Rules = tables.Own<Event_Game2_Rules>() }),
        });
        Mode.gameMode = game;
        Action<Node> enter = game switch
        {
            Mode.GameMode.EventGame1 => Manager.initGameEventGame1,
            Mode.GameMode.EventGame2 => Manager.initGameEventGame2,
            _ => Manager.initGameEventGame4,
        };
        enter(new Node("loading"));
    }

    private static Bundle Open(string bundle) =>
        Bundle.Open(Path.Combine(GameContent.HostFolder, bundle)) ?? throw new FileNotFoundException(bundle);

    private void Choose(MatchPlan plan)
    {
        var way = plan.IsByTouch ? (plan.Number + (plan.Number / MatchPlan.Stadiums)) % 4 : 0;
        (Mode.NoPitchGauge, hasCatcher) = (way == 2, way == 3);
        Mode.pitchGaugeType = way == 1 || (way == 3 && plan.IsHome) ? Mode.PitchGauge.Circle : Mode.PitchGauge.Normal;
        Mode.CurrentStadium = plan.Stadium;
        Mode.bHomeTeam = plan.IsHome;
        Mode.ConsectivePlayNum = plan.Number;
    }

    private static void Meet(MatchPlan plan)
    {
        var fate = new Random((int)plan.Seed);
        var server = pvpmanager.Instance;
        server.SetMyBattleUserInfo(Draw(fate, plan.CardStadium, plan.Lift, out _));
        server.SetOpponentBattleUserInfo(Draw(fate, plan.Stadium, plan.Lift, out var opponent));
        server.SetInGameBalance(tables.Curves);
        plan.Opposition.Apply(tables, opponent, plan);
    }

    /// <summary>An invented player with the team that he has at this stadium.</summary>
    private static BattleUserDto Draw(Random fate, int stadium, Lift lift, out Person person)
    {
        person = people.At(fate.Next(People.Count));
        return new BattleUserDto
        {
            userId = person.Id,
            nickname = person.Profile.Nickname,
            UniformType = person.Profile.Uniform,
            TeamColorAType = person.Profile.ColorA,
            TeamColorBType = person.Profile.ColorB,
            TeamLogoType = person.Profile.Logo,
            PitcherRotation = (byte)fate.Next(1, 5),
            battleDeck = new BattleDeckDto
            {
                cards =
                [
                    .. from card in LineUps.Of(person, tables.Game, stadium)
                       select lift.Apply(BattleCards.Describe(tables.Game, card)),
                ],
            },
        };
    }
}
