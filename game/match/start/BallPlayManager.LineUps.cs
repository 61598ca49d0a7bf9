/*
 * Builds both teams and puts runners on base for a half inning. initLineup loads the stadium's
 * rule, fills Teams from the two users and sets the first batter; runnerSettingByRule later reads
 * that rule and Teams to set the outs and, through PlaceRunners, the occupied bases. The two
 * searches at the end look through the player's own batters.
 */
namespace baseballplay;

// The teams, and where their runners stand when a half begins.
public partial class BallPlayManager
{
    /// <summary>
    /// Index of the last slot, counted from 0. Loops that stop below it cover slots 0 to 7 and so
    /// leave out the pitcher's.
    /// </summary>
    private const int NinthSlot = 8;

    public CPlayer GetPitcherData() => pitcher.pPitcher;

    public CPlayer GetBatterData() => batter.pBatter;

    /// <summary>Both teams go on with this batter.</summary>
    public void syncLineupCount(int count)
    {
        Teams.SetOrder(0, count);
        Teams.SetOrder(1, count);
    }

    public IEnumerator<Wait> initLineup(bool bHome)
    {
        // Stays null in the control guide, where runnerSettingByRule returns before it needs a
        // rule.
        curStadiumRule = null;
        Mode.cameraView = CameraView.BatterLow;
        bPitcherChangeException = true;
        bMyHome = bHome;
        // The visitors bat first, so the home side starts in the field.
        bMyTurn = !bHome;
        yield return Wait.Step;

        if (Mode.tutoMode != Mode.Tutorial.ControlGuide)
            curStadiumRule = MainManager.Database.LoadStadiumBaseData(Mode.bSurvival ? SurvivalStadium : Mode.CurrentStadium);
        Teams.Initialized(myUserInfo, oppUserInfo, bMyHome ? 1 : 0);
        // The table counts batters from 1 and Teams from 0: a StartBattingIdx of 3 becomes 2.
        // Without a rule the first batter begins.
        syncLineupCount(Math.Max((curStadiumRule?.StartBattingIdx ?? 1) - 1, 0));
        yield return Wait.Step;

        myPickoffNum = currentPickoffNum = Teams.GetMyPitcher().pickoffNum;
        // The record switch sits in the loop condition, so with it off nobody is credited with a
        // game. Batters without a card are passed over.
        for (var order = 0; Mode.bRecordPossible && order < NUM_LINEUP; order++)
        {
            if (Teams.GetMyBatter(order).GetCard() is { } card)
                RecordUtil.AddRecord(card.cardDataIndex, Param.ST_G, 1);
        }

        initPveBotHabbit();
        InitGameFlow();
    }

    /// <summary>The stadium says who is on base and how many are out; later halves of a long match all begin alike.</summary>
    public void runnerSettingByRule()
    {
        if (Mode.tutoMode == Mode.Tutorial.ControlGuide)
        {
            nOutCount = 0;
            return;
        }

        // The rule is dropped once nInningCount is above 8 and two halves have been set up, in
        // survival from 9 on regardless. First and third with one out then apply, as they do when
        // the stadium has no rule.
        var isRuled = (bRunnerSettingCount < 2 || nInningCount <= 8) && (!Mode.bSurvival || nInningCount < 9);
        var rule = isRuled ? curStadiumRule : null;
        bool[] occupied = rule == null ? [true, false, true] : [rule.FirstBase == 1, rule.SecondBase == 1, rule.ThirdBase == 1];
        nOutCount = rule?.OutCount ?? 1;
        // PlaceRunners counts back from this order, so it must be set first.
        myHittingOrder = Teams.GetLineupCount();
        PlaceRunners(occupied);
        bRunnerSettingCount++;
    }

    public int GetMostPowerfulOrder()
    {
        var (best, order) = (-1, -1);
        for (var slot = 0; slot < NinthSlot; slot++)
        {
            // Strictly greater, so of equal ratings the earliest slot wins.
            if (Teams.GetMyBatter(slot).offenseRating > best)
                (best, order) = (Teams.GetMyBatter(slot).offenseRating, slot);
        }

        return order;
    }

    public int checkHeroJujack()
    {
        // Without a hero index the loop doesn't start and the answer is -1, the same as for a hero
        // who isn't in these slots.
        for (var slot = 0; Mode.HeroJUKAKIndex > 0 && slot < NinthSlot; slot++)
        {
            if (Teams.GetMyBatter(slot).GetCard()?.cardDataIndex == Mode.HeroJUKAKIndex)
                return slot;
        }

        return -1;
    }

    /// <summary>Those who batted last stand on the bases, but for the pitcher's slot.</summary>
    private void PlaceRunners(bool[] occupied)
    {
        var run = field.run;
        var order = myHittingOrder;
        var placed = 0;
        for (var onBase = 0; onBase < occupied.Length; onBase++)
        {
            run.bOnBase[onBase] = occupied[onBase];
            if (!occupied[onBase])
                continue;
            // Steps back one batter for each occupied base and wraps from 0 to 7. With order 1 and
            // runners on first and third, slot 0 stands on first and slot 7 on third.
            order = order == 0 ? NinthSlot - 1 : order - 1;
            run.makeChanceRunner(Teams.GetBatter(order), onBase, order);
            placed++;
        }

        run.runnerRegenIndex = placed;
        run.nHitterRunnerIndex = 1;
        run.bHitterRunnerSafe = true;
    }
}
