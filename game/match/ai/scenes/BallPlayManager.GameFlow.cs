/*
 * Keeps the scenes that the server wants in a match and offers at most one to each new batter.
 * InitGameFlow has to run first: it sorts the keywords into match-wide flags and
 * gameFlowKeywordList. For each batter checkGameFlowManager narrows that list to
 * currentUsableKeyword, lets one of four search orders call the choosers until one names a
 * keyword, and marks it used. A chooser returns just the keyword; what else the scene needs goes
 * into shared fields such as activeKeywordDefenseSkill, defensiveSkillPosindex and
 * errorSettingFielder.
 */
using static baseballplay.BallPlayManager.GameFlowKeyword;

namespace baseballplay;

// Scenes that the server asks a match to contain: which there are, and which one fits a new batter.
public partial class BallPlayManager
{
    private const int CardsInLineUp = 8;

    private bool IsOffenseAhead => offenseWinningGab(0) > 0;

    /// <summary>Takes the server's keywords: some hold for the whole match, the others wait for their moment.</summary>
    public void InitGameFlow()
    {
        activeKeyword = None;
        gameFlowKeywordList.Clear();
        // TakeMatchSetting only ever switches these on, so without the reset a ban would last into
        // the next match.
        bNoPlayerError = bNoBotError = bNoPlayerDP = bNoBotDP = bNoPlayerWildPitch = bNoBotWildPitch = bHutSwingBot = false;
        bNoPlayerHomerun = bNoBotHomerun = bNoPlayerHit = bNoBotHit = bJJ_MakeBatterHit = false;
        // Gives 0 to 3 and holds for the whole match; 0 means the basic order.
        keyWordSearchType = MyMath.Percent() % 4;
        var hasScript = Mode.tutoMode != Mode.Tutorial.ControlGuide && Mode.gameMode == Mode.GameMode.NormalGame
            && !Mode.bPvpModeOrvane;
        // Without a script, or with a null list, the loop runs over nothing and bGameFlowAvailable
        // ends up false.
        foreach (var aspect in (hasScript ? pvpmanager.Instance.GetPlayAspect() : null) ?? [])
        {
            // TakeMatchSetting must be asked first, because it applies the setting as well as
            // recognising it. What remains is a scene, and it is dropped here if its skill is
            // missing, so that it never waits in vain.
            if (aspect is { Keyword: not None and var keyword } && !TakeMatchSetting(keyword) && checkKeywordAvaiable(keyword))
                gameFlowKeywordList.Add(new()
                    { keyWord = keyword, value = aspect.KeywordValue, bMyOffense = checkMyOffenseType(keyword) });
        }

        bPre_JJ_Condition = bNoPlayerHomerun || bNoBotHomerun || bNoPlayerHit || bNoBotHit;
        bGameFlowAvailable = gameFlowKeywordList.Count > 0;
    }

    /// <summary>A skill can be shown only when somebody has it.</summary>
    public bool checkKeywordAvaiable(GameFlowKeyword keyword) => keyword switch
    {
        Defenceskill_Active_Player or Defenceskill_Active_Bot =>
            checkBatterSkillAvailable(keyword - Defenceskill_Active_Player, defenseActive),
        Runningskill_Active_Player or Runningskill_Active_Bot =>
            checkBatterSkillAvailable(keyword - Runningskill_Active_Player, runningActive),
        Battingskill_Player or Battingskill_Bot => checkBatterSkillAvailable(keyword - Battingskill_Player, battingActive),
        Runningskill_Player or Runningskill_Bot => checkBatterSkillAvailable(keyword - Runningskill_Player, runningPassive),
        Pitchingskill_Player => checkPitcherSkillAvailable(0, pitchingActive),
        _ => true,
    };

    /// <summary>
    /// The caller gets the team by subtracting the Player keyword from the given one: 0 is the
    /// player's team, 1 the bot's. That needs each Bot keyword to follow directly on its Player
    /// keyword in the enum.
    /// </summary>
    public bool checkBatterSkillAvailable(int team, SkillIndex[] skills) =>
        LineUpOf(team).Any(player => skills.Any(player.skillAvailable));

    public bool checkPitcherSkillAvailable(int team, SkillIndex[] skills) =>
        skills.Any(Teams.GetTeamPitcher(team).skillAvailable);

    /// <summary>Whether the scene happens while the player bats.</summary>
    public bool checkMyOffenseType(GameFlowKeyword keyword) => keyword is (>= Fastball_Pitching_Bot and <= Homerun_Player)
        or Clutch_Homerun_Player or Error_Bot or Clutch_Error_Bot or Defenceskill_Active_Bot or Runningskill_Active_Player
        or Battingskill_Player or Runningskill_Player;

    /// <summary>
    /// The ninth starts with 3, and each inning before it adds 2: the eighth with one out gives 21
    /// - 16 - 1 = 4. Extra innings give 0, which makes every waiting scene due.
    /// </summary>
    public int getRemainOutCount() => nInningCount <= 9 ? 21 - (2 * nInningCount) - nOutCount : 0;

    /// <summary>By how much the batting side would lead with so many runs more.</summary>
    public int offenseWinningGab(int AddScore) => nGameScore[offenseIndex] + AddScore - nGameScore[defenseIndex];

    /// <summary>Chooses a scene for a new batter; false when none fits.</summary>
    public bool checkGameFlowManager()
    {
        bGameFlowCurrentOn = false;
        if (!bGameFlowAvailable)
            return false;
        // The choosers write these only for the scene they pick, so what the last batter left must
        // go first.
        activeKeywordBattingSkill = activeKeywordPitcherSkill = activeKeywordDefenseSkill = activeKeywordRunningSkill =
            SkillIndex.None;
        bKeywordHutSwing = bThrowingSkill_BotOverrun = false;
        // The choosers and checkKeywordCondition read this list and remainOutCount, so both must
        // be set before the search.
        currentUsableKeyword = gameFlowKeywordList.FindAll(scene => !scene.bUsed && scene.bMyOffense == bMyTurn);
        // checkKeywordCondition sets the number of usable scenes against this. Two scenes and
        // three outs give -1, so a scene is due; two and four give -2 and a roll under 90 - 60 =
        // 30; two and five bring the limit down to 0.
        remainOutCount = getRemainOutCount();
        // Search runs the choosers lazily and stops at the first keyword, so later ones leave no
        // skill behind. When none fits it returns the enum's zero value, which therefore has to be
        // None.
        activeKeyword = currentUsableKeyword.Count == 0 ? None : keyWordSearchType switch
        {
            1 => settingKeywordIntoGame_type1(),
            2 => settingKeywordIntoGame_type2(),
            3 => settingKeywordIntoGame_type3(),
            _ => settingKeywordIntoGame_basic(),
        };
        // Marks by keyword, not by entry, so a keyword sent twice is still shown once. None marks
        // nothing, since InitGameFlow keeps it out of the list.
        foreach (var scene in gameFlowKeywordList)
            scene.bUsed |= scene.keyWord == activeKeyword;
        return bGameFlowCurrentOn = activeKeyword != None;
    }

    /// <summary>
    /// Names only the middle of the order; Search puts clutchKeyword before these and etcKeyword
    /// after them.
    /// </summary>
    public GameFlowKeyword settingKeywordIntoGame_basic() => Search(batterKeyword, pitcherKeyword, fielderKeyword, runnerKeyword);

    public GameFlowKeyword settingKeywordIntoGame_type1() => Search(runnerKeyword, pitcherKeyword, batterKeyword, fielderKeyword);

    public GameFlowKeyword settingKeywordIntoGame_type2() => Search(fielderKeyword, runnerKeyword, batterKeyword, pitcherKeyword);

    public GameFlowKeyword settingKeywordIntoGame_type3() => Search(runnerKeyword, fielderKeyword, batterKeyword, pitcherKeyword);

    /// <summary>Whether it is time for a scene that could also wait: the fewer outs are left for them, the sooner.</summary>
    public bool checkKeywordCondition() =>
        currentUsableKeyword.Count - remainOutCount is var surplus && (surplus >= -1 || MyMath.Percent() < 90 + (30 * surplus));

    public GameFlowKeyword clutchKeyword()
    {
        // A home run scores the runners and the batter, hence runners + 1, and it must at least
        // tie. Two behind with one on gives 0 and fits; three behind gives -1 and does not. An
        // error needs two out, and either a runner in the ninth or later, or a runner on third
        // while the batting side is not ahead.
        var (runners, isLate) = (field.run.getHowManyRunners2(), nInningCount >= 9);
        return FirstScene(scene => scene.keyWord switch
        {
            Clutch_Homerun_Player or Clutch_Homerun_Bot => isLate && offenseWinningGab(runners + 1) >= 0,
            Clutch_Error_Player or Clutch_Error_Bot =>
                nOutCount == 2 && ((isLate && runners > 0) || (!IsOffenseAhead && IsTaken(2))),
            _ => false,
        });
    }

    public GameFlowKeyword batterKeyword() => FirstScene(scene =>
    {
        // The scene's value is a card number here: above zero, only that card's turn at bat will
        // do.
        var skill = checkCurrentBatterSkillAvailable(battingActive, scene.value);
        if (scene.keyWord is not (Battingskill_Player or Battingskill_Bot) || !checkBatterKeywordAndSkill(skill))
            return false;
        // Written inside the predicate, which stops at its first match, so the field belongs to
        // the scene that is returned.
        activeKeywordBattingSkill = skill;
        return true;
    });

    public GameFlowKeyword pitcherKeyword() => FirstScene(scene =>
    {
        var skill = checkCurrentPitcherSkillAvailable(pitchingActive);
        if (scene.keyWord != Pitchingskill_Player || !checkPitcherKeywordAndSkill(skill))
            return false;
        activeKeywordPitcherSkill = skill;
        return true;
    });

    public GameFlowKeyword fielderKeyword()
    {
        var scenes = currentUsableKeyword.FindAll(static scene =>
            scene.keyWord is Defenceskill_Active_Player or Defenceskill_Active_Bot);
        // Plays of all scenes go into one draw, each with the same chance; without any play the
        // search moves on to the next chooser.
        if (DrawOne([.. scenes.SelectMany(FindFieldingPlays)]) is not { } play)
            return None;
        (activeKeywordDefenseSkill, defensiveSkillPosindex) = (play.skill, play.position);
        // A drawn play proves that scenes is not empty, so the last element exists.
        return scenes[^1].keyWord;
    }

    public GameFlowKeyword runnerKeyword()
    {
        var scenes = currentUsableKeyword.FindAll(static scene =>
            scene.keyWord is Runningskill_Active_Player or Runningskill_Active_Bot);
        // The plays do not depend on the scene, but going through the scenes yields nothing when
        // no running scene is waiting.
        if (DrawOne([.. scenes.SelectMany(_ => FindRunningPlays())]) is not { } play)
            return None;
        activeKeywordRunningSkill = play.skill;
        return scenes[^1].keyWord;
    }

    public GameFlowKeyword etcKeyword() => FirstScene(scene =>
    {
        // Each scene that passes the keyword test makes its own roll for whether it is time.
        if (scene.keyWord is not (Homerun_Player or Homerun_Bot or Error_Player or Error_Bot) || !checkKeywordCondition())
            return false;
        errorSettingFielder = scene.value;
        return true;
    });

    /// <summary>The first of these skills that the batter has; with a card's number, only if he is that card.</summary>
    public SkillIndex checkCurrentBatterSkillAvailable(SkillIndex[] skills, int value) =>
        Teams.GetBatter() is var player && (value <= 0 || player.curCard?.cardDataIndex == value)
            ? skills.FirstOrDefault(player.skillAvailable, SkillIndex.None)
            : SkillIndex.None;

    public SkillIndex checkCurrentPitcherSkillAvailable(SkillIndex[] skills) =>
        skills.FirstOrDefault(Teams.GetPitcher().skillAvailable, SkillIndex.None);

    /// <summary>
    /// Skills tied to a situation need it now: a tie counts for UnderDog, and WalkOff wants exactly
    /// the ninth, so a tenth inning fails. None, from a batter without a skill, ends in the last
    /// arm as false.
    /// </summary>
    public bool checkBatterKeywordAndSkill(SkillIndex skill) => skill switch
    {
        SkillIndex.LeftPitcher => pitcher.pitchHand == 0,
        SkillIndex.RightPitcher => pitcher.pitchHand == 1,
        SkillIndex.WalkOff => nInningCount == 9,
        SkillIndex.UnderDog => !IsOffenseAhead,
        _ => skill != SkillIndex.None,
    };

    public bool checkPitcherKeywordAndSkill(SkillIndex skill) => skill switch
    {
        SkillIndex.SetPositionPitch => field.run.getHowManyRunners2() > 0,
        SkillIndex.HeadToHead => batter.batterHand == pitcher.pitchHand,
        SkillIndex.Anomalous => batter.batterHand != pitcher.pitchHand,
        SkillIndex.Closer => nInningCount == 9,
        SkillIndex.DesireToWin => hitAllowed,
        _ => skill != SkillIndex.None,
    };

    /// <summary>The position of the first fielder whose skill shows in this at-bat; −1 when nobody's does.</summary>
    public int checkFielderSkillAvailable(SkillIndex skill) => LineUpOf(bMyTurn ? 1 : 0)
        .FirstOrDefault(player => field.fielder[player.pos].skillResult(skill) > 0)?.pos ?? -1;

    /// <summary>Whether the runners give this fielder a throw to show off with.</summary>
    public bool throwingSkillCondition(int position) => position switch
    {
        < CPlayer._FIRSTBASEMAN => false,
        CPlayer._FIRSTBASEMAN => IsTaken(0) && !IsTaken(1),
        < CPlayer._LEFTFIELDER => !(IsTaken(0) && IsTaken(1)),
        _ => IsTaken(0) || IsTaken(1) || (nOutCount < 2 && IsTaken(2)),
    };

    /// <summary>
    /// The runner on first is forced and second is free; with two out there would be no second out
    /// to make.
    /// </summary>
    public bool doubleplayCondition(int position, int wanted) => position == wanted && IsTaken(0) && !IsTaken(1) && nOutCount < 2;

    public FieldingKeywordCondition genCondition(SkillIndex skill, int position) => new() { skill = skill, position = position };

    private static IEnumerable<CPlayer> LineUpOf(int team) =>
        Enumerable.Range(0, CardsInLineUp).Select(order => Teams.GetTeamPlayer(team, order));

    /// <summary>
    /// Relies on GetRand leaving out its upper bound, as plays.Length itself is no valid index.
    /// </summary>
    private static FieldingKeywordCondition? DrawOne(FieldingKeywordCondition[] plays) =>
        plays.Length == 0 ? null : plays[MyMath.GetRand(0, plays.Length)];

    /// <summary>
    /// Bases count from zero: 0 is first, 1 second, 2 third.
    /// </summary>
    private bool IsTaken(int baseIndex) => field.run.bOnBase[baseIndex];

    /// <summary>False for a keyword that is a scene.</summary>
    private bool TakeMatchSetting(GameFlowKeyword keyword)
    {
        // A keyword that is not about pitching keeps the present type, so it cannot undo an
        // earlier one.
        botPitchType = keyword switch
        {
            Fastball_Pitching_Bot => BotPitch.TutorPitcher,
            Breakingball_Pitching_Bot => BotPitch.OnlyBreak,
            Strongestball_Pitching_Bot => BotPitch.OnlyStrong,
            Strongest_Breakingball_Pitching_Bot => BotPitch.OnlyStrong_Break,
            _ => botPitchType,
        };
        bNoPlayerError |= keyword == No_Error_Player;
        bNoBotError |= keyword == No_Error_Bot;
        // A ban on errors also bans wild pitches for the same side.
        bNoPlayerWildPitch |= keyword is No_Error_Player or No_WindPitch_Player;
        bNoBotWildPitch |= keyword is No_Error_Bot or No_WindPitch_Bot;
        bNoPlayerDP |= keyword == No_DoublePlay_Player;
        bNoPlayerHomerun |= keyword == No_Homerun_Player;
        bNoBotHomerun |= keyword == No_Homerun_Bot;
        bNoPlayerHit |= keyword == No_Hit_Player;
        bNoBotHit |= keyword == No_Hit_Bot;
        bHutSwingBot |= keyword == Hut_Swing_Bot;
        // The ranges follow the order of the enum, so a keyword inserted between their ends counts
        // as a setting and never becomes a scene.
        return keyword is (>= Fastball_Pitching_Bot and <= Strongestball_Pitching_Bot) or No_Error_Player or No_Error_Bot
            or (>= No_DoublePlay_Player and <= No_Hit_Bot);
    }

    /// <summary>What decides the match comes first, what could happen at any time last.</summary>
    private GameFlowKeyword Search(params Func<GameFlowKeyword>[] skillScenes) => skillScenes.Prepend(clutchKeyword)
        .Append(etcKeyword).Select(static choose => choose()).FirstOrDefault(static keyword => keyword != None);

    /// <summary>
    /// The list keeps the server's order, so the earlier of two fitting scenes wins.
    /// </summary>
    private GameFlowKeyword FirstScene(Predicate<PVE_GameFlowElement> fits) => currentUsableKeyword.Find(fits)?.keyWord ?? None;

    private IEnumerable<FieldingKeywordCondition> FindFieldingPlays(PVE_GameFlowElement scene)
    {
        if (scene.value > 0)
        {
            // A scene that names its skill needs only a fielder who shows it; neither the runners
            // nor the time are asked.
            var wanted = InGameValue.changeSkillIndex(scene.value);
            return checkFielderSkillAvailable(wanted) is > 0 and var position ? [genCondition(wanted, position)] : [];
        }

        // Rolled once outside the query, so that all skills of the scene get the same answer.
        var isTime = checkKeywordCondition();
        // A skill that nobody shows comes through with position -1, so every arm below has to test
        // the position and reject that. Compatibility, Assist and the last arm wait for the
        // runners and not for isTime.
        return defenseActive.Select(skill => genCondition(skill, checkFielderSkillAvailable(skill)))
            .Where(play => play.skill switch
        {
            SkillIndex.DivingCatch or SkillIndex.JumpCatch or SkillIndex.FieldCommander =>
                isTime && play.position > CPlayer._CATCHER,
            SkillIndex.QuickThrow or SkillIndex.DashThrow => isTime && throwingSkillCondition(play.position),
            SkillIndex.HomerunSteal => isTime && IsOutfield(play.position),
            SkillIndex.Compatibility => doubleplayCondition(play.position, CPlayer._SHORTSTOP),
            SkillIndex.Compatibility2 => doubleplayCondition(play.position, CPlayer._SECONDBASEMAN),
            SkillIndex.Assist => IsOutfield(play.position) && throwingSkillCondition(play.position),
            _ => throwingSkillCondition(play.position),
        });
    }

    /// <summary>
    /// Skills without an arm of their own are for a runner on second. No fielder takes part, hence
    /// the position -1.
    /// </summary>
    private IEnumerable<FieldingKeywordCondition> FindRunningPlays() => runningActive.Where(skill => skill switch
    {
        SkillIndex.RunnerDoublePlayBreaker => RunnerShows(0, skill) && !IsTaken(1) && nOutCount < 2,
        SkillIndex.RunnerSprintTo1B => field.run.getHitterRunner()?.skillResult(skill) > 0 && !IsTaken(0),
        _ => RunnerShows(1, skill),
    }).Select(skill => genCondition(skill, -1));

    /// <summary>
    /// A missing runner gives null, and null &gt; 0 is false.
    /// </summary>
    private bool RunnerShows(int baseIndex, SkillIndex skill) =>
        IsTaken(baseIndex) && field.run.getRunner(baseIndex)?.skillResult(skill) > 0;
}
