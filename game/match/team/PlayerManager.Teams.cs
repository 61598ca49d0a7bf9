/*
 * Fills both sides' line-ups before a match. Initialized builds them from decks,
 * Initialized_EventGame from one card for each role, and Initialized_Practice from the name and
 * position tables here. A side's list is begun anew, takes its batters in order and its pitcher
 * last, because the rest of the class finds players by index and counts on the pitcher at index 8.
 * setLegendSkills, botLineupSetting and setLegendSkill_AddSkill change line-ups that already
 * stand, so they have to run after the building.
 */
namespace baseballplay;

// Building the teams.
public partial class PlayerManager
{
    /// <summary>Skills of legends, which team-mates of the same build share unless they have one of the others.</summary>
    private static readonly (SkillIndex Skill, SkillIndex[] Unless)[] legendSkills =
    [
        (SkillIndex.RunnerFullSprint, []),
        (SkillIndex.Bombing, []),
        (SkillIndex.HustlePlay, [SkillIndex.Assist, SkillIndex.PowerThrow]),
        (SkillIndex.FieldCommander, [SkillIndex.DivingCatch]),
    ];

    // The teams of the first lesson
    public string[,] batterName =
    {
        { "Tally", "Moss", "Brisk", "Corwin", "Dune", "Harlan", "Pike", "Quill" },
        { "Sable", "Rook", "Fenn", "Otis", "Lark", "Wade", "Jessup", "Vance" },
    };
    /// <summary>
    /// A row for each side, a column for each place in the order. Each row holds 1 to 8 once, so no
    /// two built-in batters of a side share a position.
    /// </summary>
    public int[,] position = { { 5, 8, 3, 6, 4, 2, 7, 1 }, { 3, 7, 8, 2, 1, 6, 4, 5 } };
    public string[] pitcherName = ["Marlow", "Steele"];
    public PlayerBody[] bodyType =
    [
        PlayerBody.Normal, PlayerBody.Fat, PlayerBody.Thin, PlayerBody.Small, PlayerBody.Fat, PlayerBody.Normal,
        PlayerBody.Thin, PlayerBody.Small,
    ];

    private CPlayer? _tempBatter; // the last batter placed

    public void Initialized(BattleUserDto my, BattleUserDto opp, int startingTeam)
    {
        // makeTeam only adds to this sum and the manager outlives a match, so the old value has to
        // go first.
        fieldingPower = 0;
        BattleUserDto[] profiles = [my, opp];
        for (var side = 0; side < profiles.Length; side++)
        {
            myBatters[side] = [];
            if (Mode.tutoMode == Mode.Tutorial.ControlGuide)
            {
                // This lesson ignores the decks: nobody learns a legend's skill, and the fielding
                // power stays 0.
                tempPlayer(side);
                continue;
            }

            makeTeam(side, profiles[side]);
            setLegendSkills(side);
        }

        // The sum covers both sides, so this is a mean over 16 places, cut to a whole number.
        // Sixteen batters of 700 give 11200 / 16 = 700. A batter who fills a gap by repeating adds
        // nothing while the divisor stays: fifteen of 700 give 10500 / 16 = 656.
        fieldingPower /= 2 * BatterCount;
        team = startingTeam;
    }

    /// <summary>Event games need one batter and one pitcher: both sides are made of them.</summary>
    public void Initialized_EventGame(BattleCardItemDto? batter, BattleCardItemDto? pitcher)
    {
        for (var side = 0; side < myBatters.Length; side++)
        {
            myBatters[side] = [];
            for (var order = 0; order < BatterCount && batter != null; order++)
            {
                // Each place gets a player object of its own, though all come from the same card.
                var player = makeBatter(side, batter, order);
                player.eventGameSetting(false);
                myBatters[side].Add(player);
            }

            if (pitcher != null)
            {
                var player = makePitcher(side, pitcher);
                player.eventGameSetting(true);
                setPitcher(side, player);
            }
        }

        team = 0;
    }

    /// <summary>Practice needs no cards: the built-in teams play it, as strong as in an event game.</summary>
    public void Initialized_Practice()
    {
        for (var side = 0; side < myBatters.Length; side++)
        {
            myBatters[side] = [];
            tempPlayer(side);
            // The list includes the pitcher at its end, so each player's own flag picks the
            // setting that an event game gives to his role.
            myBatters[side].ForEach(static player => player.eventGameSetting(player.bPitcher));
        }

        team = 0;
    }

    /// <summary>A team without cards.</summary>
    public void tempPlayer(int team)
    {
        for (var order = 0; order < BatterCount; order++)
            myBatters[team].Add(makeTempBatter(team, order));
        setPitcher(team, makeTempPitcher(team));
    }

    public void makeTeam(int team, BattleUserDto profile)
    {
        // Without a deck both searches below come up empty, and the side falls back on built-in
        // players.
        var cards = profile.battleDeck?.cards ?? [];
        var hitters = Array.FindAll(cards, card => TypeOf(card) == GameDefine.eCardType.HItter);
        for (var order = 0; order < BatterCount; order++)
        {
            var player = makeBatter(team, hitters, order);
            myBatters[team].Add(player);
            // makeBatter fills a gap with the very object placed before, so comparing with the
            // last one keeps his fielding from being counted twice.
            if (player != _tempBatter)
                fieldingPower += player.getFielding();
            _tempBatter = player;
        }

        var pitchers = Array.FindAll(cards, card => TypeOf(card) == GameDefine.eCardType.Pitcher);
        // The last digit of a pitcher's code is his turn in the rotation: for rotation 2, code 92
        // fits since 92 % 10 = 2. If none fits, the last pitcher of the deck starts; without any
        // pitcher this is null and the built-in one steps in.
        var starter = Array.Find(pitchers, card => card.positionCode % 10 == profile.PitcherRotation) ?? pitchers.LastOrDefault();
        setPitcher(team, starter == null ? makeTempPitcher(team) : makePitcher(team, starter));
    }

    /// <summary>Lets the opponent's batters come up in the order that suits them.</summary>
    public void botLineupSetting()
    {
        var players = myBatters[1];
        var cards = players.Take(BatterCount)
            .Select(player => new CardInfo(0, player.curCard?.cardDataIndex ?? 0, player.getLevel(), 0)).ToArray();
        // The answer is read as indices into the old order: one that begins 2, 0 puts the old
        // third batter first and the old first one second. The pitcher takes no part in the
        // sorting and is added again behind them, to stay at index 8.
        myBatters[1] = [.. AutoPosition.Ingame_BotAutoLineup(cards).Select(index => players[index]), players[BatterCount]];
    }

    /// <summary>Who learns from a legend is as good at it as he is.</summary>
    public void setLegendSkills(int team)
    {
        // The pitcher, at index 8, neither teaches nor learns.
        var batters = myBatters[team].Take(BatterCount).ToArray();
        foreach (var (skill, unless) in legendSkills)
        {
            // Only the first holder in batting order counts. If his build is None the skill is
            // passed over, even when a later batter has it too.
            if (Array.Find(batters, player => player.skillAvailable(skill)) is not { } legend ||
                legend.bodyType == PlayerBody.None)
                continue;
            // The legend matches his own build, so he is among these unless he has one of the
            // excluding skills. With HustlePlay, a team-mate of the same build who has Assist gets
            // nothing.
            var heirs = batters.Where(player => player.bodyType == legend.bodyType && !unless.Any(player.skillAvailable));
            var taught = legend.getSkillValue(skill);
            foreach (var player in heirs)
                player.skillAdd2(skill, taught.invokeRate, taught.skillEffects, legend.curCard!.cardDataIndex, taught.level);
        }
    }

    /// <summary>Gives a skill to a pitcher who has another one, or to all batters.</summary>
    public void setLegendSkill_AddSkill(int team, SkillIndex skill, SkillIndex added, bool bPitcher)
    {
        var pitcher = myPitchers[team];
        // Only a pitcher is checked for the first skill; batters get the new one whether they have
        // it or not.
        var players = !bPitcher ? myBatters[team].Take(BatterCount) : pitcher.skillAvailable(skill) ? [pitcher] : [];
        foreach (var player in players)
            player.skillAdd2(added, 100, new int[8], -1);
    }

    /// <summary>
    /// Null when the database doesn't know the card. Null equals neither type, so makeTeam passes
    /// over such a card.
    /// </summary>
    private static GameDefine.eCardType? TypeOf(BattleCardItemDto card) =>
        MainManager.Database.LoadPlayerData(card.cardDataIndex)?.GetPlayerType();

    private static CPlayer makeBatter(int team, BattleCardItemDto card, int order)
    {
        var player = new CPlayer();
        player.setIdentity(card, false, order);
        player.setBatterAbility(card, team);
        player.setSkillInit(card);
        return player;
    }

    /// <summary>
    /// A pitcher gets batting values as well: the order runs from 0 to 8 before it wraps, so he
    /// comes to bat at index 8.
    /// </summary>
    private static CPlayer makePitcher(int team, BattleCardItemDto card)
    {
        var player = new CPlayer();
        player.setIdentity(card, true, BatterCount);
        player.setBatterAbility(card, team);
        player.setPitcherAbility(card, team);
        player.setSkillInit(card);
        player.setPitcherValueSetting();
        return player;
    }

    /// <summary>The hitter that the deck names for this place. A deck with a gap lets another one bat twice.</summary>
    private CPlayer makeBatter(int team, BattleCardItemDto[] hitters, int order)
    {
        // The tens digit of the code is the place, counted from 1: code 130 gives 130 % 100 / 10 =
        // 3, the third place, which is order 2.
        if (Array.Find(hitters, card => card.positionCode % 100 / 10 == order + 1) is { } card)
            return makeBatter(team, card, order);
        Log.Warn("No Batter Info");
        // The last of the list is the batter before this gap, because makeTeam adds each one
        // before it asks for the next. With no hitters at all, the built-in batter of order 0 thus
        // fills all eight places.
        if (order > 0)
            return myBatters[team][^1];
        return hitters.Length > 0 ? makeBatter(team, hitters[0], order) : makeTempBatter(team, order);
    }

    private CPlayer makeTempBatter(int team, int order)
    {
        var player = new CPlayer();
        player.setIdentity(
            batterName[team, order], position[team, order], CPlayer._LEFTHAND, CPlayer._RIGHTHAND, PlayerBody.Normal, order);
        player.setBatterAbility(800, 800, 800, 700, 700, 700, Rarity.Common);
        player.setSkillInit(null);
        return player;
    }

    private CPlayer makeTempPitcher(int team)
    {
        var player = new CPlayer();
        player.setIdentity(
            pitcherName[team], CPlayer._PITCHER, CPlayer._RIGHTHAND, CPlayer._LEFTHAND, PlayerBody.Normal, BatterCount);
        player.setBatterAbility(200, 200, 200, 700, 900, 700, Rarity.Common);
        player.setPitcherAbility(700, 700, 700, 700, 700, 700, 8, team, 0);
        player.setSkillInit(null);
        player.setPitcherValueSetting();
        return player;
    }

    /// <summary>
    /// Call this once the eight batters are in, or the pitcher's index is wrong. Both collections
    /// hold the same object, so a change made through one shows in the other.
    /// </summary>
    private void setPitcher(int team, CPlayer player)
    {
        myBatters[team].Add(player);
        myPitchers[team] = player;
    }
}
