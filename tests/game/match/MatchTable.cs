using Newtonsoft.Json;

namespace LateInnings.Tests.Match;

/// <summary>A match that nobody watches, with a table of cards that the test writes.</summary>
public sealed class MatchTable
{
    private readonly List<object> cards = [];
    private readonly Dictionary<string, string> tables = [];

    public MatchTable()
    {
        OpenPictures();
        Manager = MatchScene.Load();
        Mode.totalBattlecount = 7; // past the hints and lessons of the first matches
        Manager.bMyTurn = true;
    }

    public BallPlayManager Manager { get; }

    public string this[string table]
    {
        set
        {
            tables[table] = value;
            PlayerStand.SetTables([.. tables.Select(entry => (entry.Key, entry.Value))]);
        }
    }

    /// <summary>A card of a deck. Its place is ten times the batting order, or the number in the rotation.</summary>
    public BattleCardItemDto Card(
        int place, bool pitcher = false, PlayerBody build = PlayerBody.Normal, BattleSkillData? skill = null, int ability = 50)
    {
        var index = cards.Count + 1;
        cards.Add(new { Idx = index, NameId = $"player{index}", CardType = pitcher ? 2 : 1, BodyInType = (int)build, Hand = 2 });
        this["CardBaseData"] = JsonConvert.SerializeObject(new { cardBaseData = cards });
        return new BattleCardItemDto
        {
            cardDataIndex = index,
            positionCode = place,
            level = 1,
            battleSkill1 = skill,
            abilContact = ability,
            abilPower = ability,
            abilVision = ability,
            abilFielding = ability,
            abilThrowing = ability,
            abilSpeed = ability,
            abilControl = ability,
            abilFastball = pitcher ? ability : 0,
        };
    }

    /// <summary>Opens the bundle that holds the layouts of a match.</summary>
    public static void OpenPictures()
    {
        if (Bundle.Find<Layout>(nameof(ui_manager)) is null)
            Bundle.Open(Path.Combine(GameContent.HostFolder, "BaseAssetBundle", "match.dvrn"));
    }

    /// <summary>A skill that always shows, with strengths by number.</summary>
    public static BattleSkillData Skill(SkillIndex skill, params (SkillStatType Stat, int Value)[] effects) => new()
    {
        skillBaseDataId = InGameValue.changeSkillIndex(skill),
        skillLevel = 1,
        activateChance = 10000,
        successChance = 10000,
        skillEffects = effects.ToDictionary(effect => (short)effect.Stat, effect => effect.Value),
    };

    /// <summary>Lets the game run until something has happened.</summary>
    public static void RunUntil(Func<bool> condition, int seconds = 30)
    {
        for (var step = 0; step < seconds * 60 && !condition(); step++)
            World.Current.Run(1);
        Assert.True(condition());
    }

    /// <summary>Plays from the loading screen up to the first batter.</summary>
    public void Open()
    {
        Manager.initGame(new Node("loading"));
        RunUntil(() => Manager.playState == PlayState.PLAY_BATTER_LOADING);
    }

    /// <summary>Lets the first batter come up for one side, and the pitch clock start.</summary>
    public void Bat(bool myTurn)
    {
        Manager.bMyTurn = myTurn;
        Manager.pitcher.initPitcher(BallPlayManager.Teams.GetTeamPitcher(myTurn ? 1 : 0), 0, true);
        Manager.batter.initBatter();
        Manager.Event_BattingReady();
        RunUntil(() => Manager.eventProcess == EventProcessType.PitchTimer);
    }

    /// <summary>Puts two players opposite each other.</summary>
    public (CPlayer Batter, CPlayer Pitcher) Duel(params BattleSkillData[] skills)
    {
        CPlayer Make(bool pitcher)
        {
            var card = Card(10, pitcher);
            var player = new CPlayer();
            player.setIdentity(card, pitcher, 0);
            player.setBatterAbility(card, 0);
            player.setPitcherAbility(card, 0);
            player.setSkillInit(card);
            foreach (var skill in skills)
            {
                var index = InGameValue.changeSkillIndex(skill.skillBaseDataId);
                if (pitcher == index >= SkillIndex.RisingFast)
                    player.skillAdd(index, skill);
            }

            return player;
        }

        return (Manager.batter.pBatter, Manager.pitcher.pPitcher) = (Make(false), Make(true));
    }
}
