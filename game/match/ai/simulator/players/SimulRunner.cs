/*
 * Follows one runner from base to base and settles his duels with the fielders' arms.
 * makeHitterRunner or makeRunnerOnBase has to set him up first, as the speed comes from his
 * CPlayer. setArriveBase then moves him on, and setEmpty takes him off the bases.
 */
namespace LateInnings;

/// <summary>A man on his way around the bases. At the plate he stands on base 3.</summary>
public class SimulRunner
{
    public const int SIDEBOUND_VALUE = 100, FENSEBOUND_VALUE = 200, NORMALBOUND_VALUE = -400, DASHBOUND_VALUE = -700,
        SIDECATCH_VALUE = 100, NORMALCATCH_VALUE = 0, DASHCATCH_VALUE = -400, ASSIST_VALUE = 100, ASSIST_MINIMUM = 650;

    public int runnerIndex, arrayInex, dstPos, curPos, lastPos, lineup, baseRunningValue;
    public CPlayer runner = null!;
    public bool bHitterRunner, bErrorRunner, bLastPitcher, bChangedRunner, bAddScore;

    public void makeHitterRunner(CPlayer player, int slot)
    {
        // Has to come first: it sets dstPos to the base after home, 4, and clears bHitterRunner,
        // and the next two lines put both right for a batter.
        makeRunnerOnBase(player, slot, SimulParm.HOMEBASE_INDEX);
        dstPos = SimulParm.FIRSTBASE_INDEX;
        bHitterRunner = true;
    }

    public void makeRunnerOnBase(CPlayer player, int slot, int baseIndex)
    {
        (runner, arrayInex, dstPos) = (player, slot, baseIndex + 1);
        curPos = lastPos = baseIndex;
        bHitterRunner = bErrorRunner = bLastPitcher = bChangedRunner = bAddScore = false;
    }

    public void setEmpty(bool bHomeIn)
    {
        bChangedRunner = false;
        // A position of -1 stands for no base; the player himself stays in runner.
        dstPos = curPos = -1;
    }

    /// <summary>Whether that brings him home.</summary>
    public bool setArriveBase(int baseIndex)
    {
        curPos = baseIndex;
        // A man who is home has no next base, so dstPos and bHitterRunner stay as they are.
        if (baseIndex == SimulParm.HOMEBASE_INDEX)
            return true;
        dstPos = baseIndex + 1;
        // The assignment is also the result: it clears the flag and returns false, for not home.
        return bHitterRunner = false;
    }

    /// <summary>Whether the throw beats him.</summary>
    public bool checkDoublePlay(int fieldValue) => SimulParm.Draw(getSpeed()) < SimulParm.Draw(fieldValue);

    /// <summary>After a catch: 1 when he advances, 0 when he stays, −1 when he is thrown out.</summary>
    public int checkBaseTag(CPlayer fielder, FlyCatchType type)
    {
        const int ClearLead = 100;
        // These three catches let him advance before anything is drawn.
        if (type is FlyCatchType.OverHeadRun or FlyCatchType.HomeRunSteal or FlyCatchType.DivingCatch)
            return 1;
        // Throwing counts 7 to 3 against fielding: 80 and 60 give 740 / 10 = 74.
        var arm = ((7 * fielder.getThrowing()) + (3 * fielder.fieldValue)) / 10;
        var speed = getSpeed() + type switch
        {
            FlyCatchType.LeftRun or FlyCatchType.RIghtRun => SIDECATCH_VALUE,
            FlyCatchType.DashRun => DASHCATCH_VALUE,
            _ => NORMALCATCH_VALUE,
        };
        var lead = SimulParm.Draw(speed) - SimulParm.Draw(arm);
        // A lead below 1 keeps him on base and one of 100 or more brings him through. Between
        // them, say at 40, a second draw of the arm decides: up to 650 he advances, above it he is
        // out.
        return lead < 1 ? 0 : lead >= ClearLead || SimulParm.Draw(arm) <= ASSIST_MINIMUM ? 1 : -1;
    }

    public int getSpeed() => runner.getSpeed();

    public CPlayer getRunner() => runner;

    public void setRunner(CPlayer player) => runner = player;

    // Nobody uses a skill in a simulated game.
    public void initSkill() { }
    public void setCurSkill() { }
}
