/*
 * Turns hits of the player into outs and gives the bot hits, with chances read from tables by
 * inning and lead. initRJSetting fills the tables, and gameRJTableSetting may replace them from
 * the server's record. For each batter setRJState rolls against a table and, on success, stores a
 * state and raises RJ_reverseJujackOn. At contact checkRJState adapts that state to the swing and
 * has Rewrite make the ball.
 */
using System.Globalization;
using static baseballplay.BallPlayManager.JJ_SpecificState;

namespace baseballplay;

// Bots that work against the player, the harder the further he leads.
public partial class BallPlayManager
{
    private const int FirstChanceInning = 8, ChanceInnings = 5, ChanceAtBigLead = 85;

    /// <summary>
    /// Innings up to the eighth share column 0, the ninth has column 1, and the twelfth and later
    /// share column 4.
    /// </summary>
    private int ChanceColumn => Math.Clamp(nInningCount - FirstChanceInning, 0, ChanceInnings - 1);

    public void initRJSetting(int stadium)
    {
        if (Mode.bPvpModeOrvane || Mode.bJUJAK)
            return;
        rJ_myBadPer_0 = [80, 25, 25, 25, 25];
        rJ_myBadPer_over1 = [80, 40, 40, 40, 40];
        rJ_myBadPer_over2 = [80, 55, 55, 55, 55];
        rJ_bogGoodPer_0 = [20, 25, 25, 25, 25];
        rJ_bogGoodPer_over1 = [20, 35, 35, 35, 35];
        rJ_bogGoodPer_over2 = [20, 50, 50, 50, 50];
        rJ_bogGoodPer_under1 = [20, 25, 25, 25, 25];
        rJ_bogGoodPer_under2 = [20, 5, 5, 5, 5];
        if (Mode.pnr_botType != Mode.PNR_BotType.PNR_YEOGJUJACK_BOT)
            return;
        if (Mode.bSurvival)
        {
            botLevel = BotLevel.VeryHard;
            // The night can be switched on here but not off, so stadium 4 keeps what was set
            // before.
            Mode.bNightGame |= stadium != 4;
        }
        else if (stadium >= 2)
        {
            botLevel = MyMath.Percent() < stadium switch { < 4 => 25, 4 => 55, _ => 80 } ? BotLevel.VeryHard : BotLevel.Level1;
        }
    }

    public void gameRJTableSetting(AIPlayerData? data)
    {
        // A missing record or a plain "false" switches the mode off; nothing here can switch it
        // on. The null test comes first to protect the read.
        Mode.bReverseJUJAK &= data != null && !IsDenied(data.bReverseJujack);
        if (data == null)
            return;
        TakeTuning(data);
        TakeChances(data.offenseRjPer, ref rJ_myBadPer_0);
        TakeChances(data.offenseRjPerOver1, ref rJ_myBadPer_over1);
        TakeChances(data.offenseRjPerOver2, ref rJ_myBadPer_over2);
        TakeChances(data.defenseRjPer, ref rJ_bogGoodPer_0);
        TakeChances(data.defenseRjPerOver1, ref rJ_bogGoodPer_over1);
        TakeChances(data.defenseRjPerOver2, ref rJ_bogGoodPer_over2);
        TakeChances(data.defenseRjPerUnder1, ref rJ_bogGoodPer_under1);
        TakeChances(data.defenseRjPerUnder2, ref rJ_bogGoodPer_under2);
    }

    public void setRJState()
    {
        if (Mode.bPvpModeOrvane || Mode.bJUJAK || !Mode.bReverseJUJAK)
            return;
        jjspecificState = None;
        var (roll, isLastInOrder) = (MyMath.Percent(), Teams.GetLineupCount() == LastInOrder);
        if (bMyTurn)
            HinderPlayer(roll, isLastInOrder);
        else if (!isLastInOrder && !HasBotHadEnough())
            FavourBot(roll);
    }

    public void setRJ_BadState()
    {
        // This flag, not bOffense_JJ_Going, is what checkRJState waits for.
        RJ_reverseJujackOn = true;
        jjspecificState = MyMath.Percent() switch
        {
            < 25 => JJ_Must_Grounder_Out,
            < 50 => JJ_Must_Fly_Out,
            < 75 => JJ_Must_Short_Fly_Out,
            _ => JJ_Must_DoublePlay_Out,
        };
    }

    public void setRJ_GoodState()
    {
        RJ_reverseJujackOn = true;
        rjHitCount = MyMath.GetRand(0, 3);
        jjspecificState = MyMath.Percent() switch
        {
            < 28 => JJ_Must_Grounder_Signle,
            < 56 => JJ_Must_Fly_Double,
            < 84 => JJ_Must_Fly_Single,
            _ => JJ_Must_Grounder_Double,
        };
    }

    /// <summary>
    /// Relies on the order of the enum: the states up to JJ_Must_Fly_Double count as good.
    /// </summary>
    public bool checkRJ_GoodState() => RJ_reverseJujackOn && jjspecificState <= JJ_Must_Fly_Double;

    public void checkRJState()
    {
        // The swing is read before Rewrite, which overwrites the field's values. If a rarer batter
        // has escaped his out, the state is None and the ball comes back unchanged.
        var own = BattedBall;
        if (!RJ_reverseJujackOn || pitcher.controlValue == ControlValue.Miss || foulballCheck(own.Angle) ||
            myHomerunCheck(own.Power, own.AngleZ))
            return;
        checkPerfectPithCase();
        if (bMyTurn)
            grounderRJFlyChage(own.AngleZ);
        Rewrite(own);
    }

    /// <summary>The player's out stays the grounder or the fly that his swing made.</summary>
    public void grounderRJFlyChage(float angleZ) => jjspecificState = (jjspecificState, angleZ) switch
    {
        (JJ_Must_Short_Fly_Out, < -5) => JJ_Must_Grounder_Out,
        (JJ_Must_Fly_Out, < -5) => JJ_Must_DoublePlay_Out,
        (JJ_Must_Grounder_Out, > 10) => JJ_Must_Short_Fly_Out,
        (JJ_Must_DoublePlay_Out, > 10) => JJ_Must_Fly_Out,
        var (same, _) => same,
    };

    /// <summary>A table that lacks an inning, or has something else than a number, leaves the usual one.</summary>
    private static void TakeChances(string text, ref int[] chances)
    {
        // Five numbers are needed because ChanceColumn goes up to 4. The text itself must not be
        // null.
        var pieces = text.Split(',');
        if (pieces.Length >= ChanceInnings
            && pieces.All(static piece => int.TryParse(piece, CultureInfo.InvariantCulture, out _)))
            chances = Util.GetStringToInterArray(text);
    }

    /// <summary>
    /// Holds back the bot's gifts just when the player is the visitor, and not for a Legendary
    /// batter.
    /// </summary>
    private bool HasBotHadEnough() =>
        Teams.GetBatter().rarity != Rarity.Legendary && !bMyHome && (botInningScore > 4 || MyLead > 5);

    private void HinderPlayer(int roll, bool isLastInOrder)
    {
        // Before the ninth the lead counts as level, so the first column of the _0 table decides.
        var chance = (nInningCount < 9 ? 0 : MyLead) switch
        {
            > 2 => ChanceAtBigLead,
            2 => rJ_myBadPer_over2[ChanceColumn],
            1 => rJ_myBadPer_over1[ChanceColumn],
            _ => rJ_myBadPer_0[ChanceColumn],
        };
        // A pressure of zero means no adjustment. With a chance of 40 and a pressure of 1.5 the
        // result is 60, and rolls from 40 up succeed.
        myBadPer = hitterPressure == 0 ? chance : (int)(chance * hitterPressure);
        if (roll >= 100 - myBadPer)
            setRJ_BadState();
        if (!isLastInOrder)
            checkRarityBerf();
    }

    private void FavourBot(int roll)
    {
        var chance = (nInningCount < 9 ? 0 : MyLead) switch
        {
            > 2 => ChanceAtBigLead,
            2 => rJ_bogGoodPer_over2[ChanceColumn],
            1 => rJ_bogGoodPer_over1[ChanceColumn],
            0 => rJ_bogGoodPer_0[ChanceColumn],
            -1 => rJ_bogGoodPer_under1[ChanceColumn],
            _ => rJ_bogGoodPer_under2[ChanceColumn],
        };
        // Pressure works the other way for the bot: 35 divided by 0.5 gives 70. The test for zero
        // also prevents the division by zero.
        botGoodPer = hitterPressure == 0 ? chance : (int)(chance / hitterPressure);
        if (roll >= 100 - botGoodPer)
        {
            bNoStrikeOutFlag = true;
            setRJ_GoodState();
        }

        // Must follow setRJ_GoodState, whose hit it may weaken; without a hit it changes nothing.
        checkRarityNerf();
    }
}
