/*
 * Plays an at-bat pitch by pitch on the shared fields of SimulMain. getPitchedResult chooses the
 * pitch, rates the batter and decides whether he swings and connects. Its answer has to be in
 * pitchedResult before getBattingState runs, which counts the pitch or, on a hit, puts the ball in
 * play through SimulParm. Once that gives a state other than NONE, getBattingResult books the hit,
 * walk, error or out and lets the runners move. Timing, contact, power, catch type and fielder
 * pass between these calls in fields, so the order matters.
 */
using static LateInnings.SimulResultState;

namespace LateInnings;

// One pitch, and what becomes of it.
public partial class SimulMain
{
    /// <summary>
    /// Every pitch gets this speed; ChoosePitch copies it to pSpeed.
    /// </summary>
    private const int PitchSpeed = 1400;

    public SimulResultByPitch getPitchedResult(bool bStealCheck)
    {
        var (balls, strikes) = (gameInfo.ballCount, gameInfo.strikeCount);
        // bLastFastBall still describes the previous pitch here. ChoosePitch overwrites it, so the
        // calls further down see the new pitch.
        ChoosePitch(PitchingMechanism.getSelectedBall(pitcher, balls, strikes, bLastFastBall));
        WeighBatter();
        // Bad control turns half of the would-be strikes into balls. The coin is tossed only when
        // pitchStrike says strike.
        bStrike = PitchingMechanism.pitchStrike(balls, strikes, bLastFastBall, bContact + bPower, 2 * pGuwee, true) &&
            !(controlValue == ControlValue.Bad && MyMath.Half());
        if (!BattingMechanism.checkSwingDecide((int)controlValue, pGuwee, bEye, bStrike, balls, strikes, true))
            return bStrike ? SimulResultByPitch.LOOK_STRIKE : SimulResultByPitch.LOOK_BALL;
        // A swing at a ball outside the zone misses without a roll, so Swing only deals with
        // strikes.
        return bStrike ? Swing() : SimulResultByPitch.SWING;
    }

    /// <summary>Counts the pitch; <c>NONE</c> while the at-bat goes on.</summary>
    public SimulResultState getBattingState()
    {
        if (pitchedResult == SimulResultByPitch.HIT)
            return PutInPlay();
        // From here bStrike means that the pitch counts as a strike, no longer where it crossed: a
        // swing and miss outside the zone now sets it.
        bStrike = pitchedResult != SimulResultByPitch.LOOK_BALL;
        var isFoul = pitchedResult == SimulResultByPitch.FOUL;
        // The count has not yet taken this pitch. At 0-1 a miss or a called strike is the second
        // strike, and the batter gives up the bunt; a foul leaves the bunt on.
        if (bStrike && !isFoul && gameInfo.strikeCount > 0)
            buntType = SimulBuntType.NONE;
        return bStrike ? gameInfo.checkStrike(pitcher, isFoul) : gameInfo.checkBall();
    }

    /// <summary>Books the at-bat and lets the runners run; true when the half is over.</summary>
    public bool getBattingResult(SimulResultState state)
    {
        // Has to read the flag before it is cleared below.
        MeahogShow = bMeahogSkillInvalidity || state == StrikeOut;
        HeosimShow = state is Grounder or FlyOut or LineOut;
        // The ranges follow the order of SimulResultState: they take in Single to HomeRun and the
        // hits with an error, but leave out infield and bunt singles, walks and plain errors.
        MeaNoonShow = state is (>= SimulResultState.Single and <= HomeRun) or (>= SingleOneError and <= TripleOneError);
        (bMeahogSkillInvalidity, bBattingEnd) = (false, true);
        // The four states named here are the outs. When BookOut reports the last one, setRun is
        // skipped and no runner moves on the play.
        if (state is not (StrikeOut or Grounder or FlyOut or LineOut))
            BookSafe(state);
        else if (BookOut(state))
            return true;
        return setRun(state);
    }

    public int getGuweeValue(PitchingArsenal selectType) =>
        PitchingMechanism.reductionByFatigue(pitcher.getBallValue(selectType), fatigueStep);

    public int getEyeValueSimul() => batter.getEye() + bBonus;

    public int getContactValueSimul() => batter.getContact() + bBonus;

    public int getPowerValueSimul() => batter.getPower() + bBonus;

    // Nobody tires, feels pressure or has to be placed.
    public void setPitcherResult() { }
    public void setStaminaChange() { }
    public void setPinchState() { }
    public void setBatter() { }
    public void setPitcher() { }
    public void setField() { }

    private void ChoosePitch(PitchingArsenal pitch)
    {
        (bCheckSwing, pSpeed, pGujong) = (false, PitchSpeed, PitchingMechanism.getBallType((int)pitch));
        bLastFastBall = pGujong == PitchType.FASTBALL;
        pControl = pGuwee = getGuweeValue(pitch);
        // A miss is rolled first and overrides the graded control, which depends on pGuwee after
        // fatigue.
        controlValue = PitchingMechanism.getMiss(pGuwee, fatigueStep)
            ? ControlValue.Miss
            : (ControlValue)PitchingMechanism.getControlValue(pGuwee);
        pFinalGuwee = PitchingMechanism.GetFinalGuwee(pGuwee, controlValue);
        pitcherPower = PitchingMechanism.GetPitcherPower(controlValue, pGuwee);
    }

    /// <summary>The more have reached base in a half, the weaker the next are: no inning goes on for ever.</summary>
    private void WeighBatter()
    {
        // Contact and power shrink, but the eye does not. With 0 or 1 in allowChulu the share is
        // 100 percent, with 2 it is 80, with 3 it is 70, and from 5 on it stays at 50; a contact
        // of 700 counts as 490 at 3.
        var share = gameInfo.allowChulu < 2 ? 100 : Math.Max(50, 100 - (10 * gameInfo.allowChulu));
        (bEye, bContact, bPower) = (getEyeValueSimul(), getContactValueSimul() * share / 100, getPowerValueSimul() * share / 100);
    }

    private SimulResultByPitch Swing()
    {
        bTimingResult = BattingMechanism.getTimingResult(false, bLastFastBall, pFinalGuwee, bEye);
        bContactResult = BattingMechanism.getConctactResult(false, bStrike, pFinalGuwee, bContact);
        // Stored even if the swing fails, but only PutInPlay uses it, for the power of the hit.
        batterMaxPower = BattingMechanism.getBatterMaxPower(bPower, pFinalGuwee);
        gameInfo.DEBUG_CONTACTINFO(bContactResult);
        if (bTimingResult is >= BattingTiming.EARLY and <= BattingTiming.LATE && bContactResult != BattingContact.HUT_SWING)
            return SimulResultByPitch.HIT;
        // A failed swing is still a foul in bContact out of 850 cases: 425 gives half, and from
        // 850 on each one is fouled off.
        return SimulParm.Draw(SimulParm.Contact_Foul_Max_Value) < bContact ? SimulResultByPitch.FOUL : SimulResultByPitch.SWING;
    }

    private SimulResultState PutInPlay()
    {
        errorType = ErrorType.NONE;
        // A bunt was settled beforehand, so its fielder and result are taken over and no hit type
        // or power is rolled.
        if (buntType != SimulBuntType.NONE)
        {
            (hitType, grounderCatchType, fIndex) = (SimulHitType.Bunt, GrounderCatchType.Bunt, buntFIndex);
            return SimulParm.GetBuntResultType(buntResultType);
        }

        hitType = SimulParm.GetHitType(bTando, pGuwee, bContact, bPower, pitcherPower);
        var power = BattingMechanism.getTimingPowerCoef(bTimingResult) * BattingMechanism.getContactPowerCoef(bContactResult) *
            batterMaxPower;
        return hitType switch
            { SimulHitType.Fly => HitFly(power), SimulHitType.Liner => HitLiner(power), _ => HitGrounder(power) };
    }

    private SimulResultState HitFly(float power)
    {
        gameInfo.DEBUG_FLY_COUNT();
        flyType = SimulParm.GetFlySpecificType(power, bTando);
        fIndex = SimulParm.GetFlyCatchFieder(flyType);
        flyCatchType = SimulParm.GetFlyCatchType(flyType, fielder[fIndex]);
        // Passed as a number: 1, 2 and 3 have to mean the same error in the catch enums as in
        // ErrorType, and higher numbers clear errorType.
        NoteError((int)flyCatchType);
        return SimulParm.GetFlyHitType(flyType, flyCatchType, HitterRunner.runner, fielder[fIndex].fielder);
    }

    private SimulResultState HitLiner(float power)
    {
        gameInfo.DEBUG_LINER_COUNT();
        linerType = SimulParm.GetLinerSpecificType(power);
        fIndex = SimulParm.GetLinerCatchFieder(linerType);
        flyCatchType = SimulParm.GetLinerCatchType(linerType, fielder[fIndex], fIndex);
        NoteError((int)flyCatchType);
        return SimulParm.GetLinerHitType(linerType, flyCatchType, HitterRunner.runner, fielder[fIndex].fielder);
    }

    private SimulResultState HitGrounder(float power)
    {
        gameInfo.DEBUG_GROUNDER_COUNT();
        grounderType = SimulParm.GetGrounderSpecificType(power);
        fIndex = SimulParm.GetGrounderCatchFieder(grounderType);
        grounderCatchType = SimulParm.GetGrounderCatchType(grounderType, fielder[fIndex], fIndex, shiftBonus);
        NoteError((int)grounderCatchType);
        // Worked out for errors and missed balls too, though GetGrounderHitType reads it only when
        // the ball was fielded cleanly.
        grounderFiedingValue = SimulParm.getGrounderFiedingValue(grounderType, grounderCatchType, fielder[fIndex]);
        return SimulParm.GetGrounderHitType(grounderCatchType, HitterRunner.runner, grounderFiedingValue);
    }

    // The first kinds of catches are the kinds of errors.
    private void NoteError(int catchType) =>
        errorType = catchType <= (int)ErrorType.THROW ? (ErrorType)catchType : ErrorType.NONE;

    /// <summary>
    /// Plain errors put the batter on without a hit. The OneError states are booked twice, as a hit
    /// for the batter and as an error for the fielder.
    /// </summary>
    private void BookSafe(SimulResultState state)
    {
        var isPlainError = state is CatchError or ThrowError or BoundError;
        strBatterResult = state switch
        {
            FourBall => "base on balls",
            FielderChoice => "fielder's choice",
            _ => isPlainError ? "reached on an error" : "",
        };
        if (state == FourBall)
            gameInfo.addFourBall(curIndex, batter, pitcher, false);
        else if (state != FielderChoice && !isPlainError)
            gameInfo.addHit(curIndex, state, hitType, batter, pitcher, 0);
        if (state is >= CatchError and <= TripleOneError)
        {
            setErrorCase(state);
            gameInfo.addError(Fielding, hitType, batter, pitcher, fielder[fIndex].fielder);
        }

        // Comes after addError, which still needs the man who made the error in fIndex.
        if (MeaNoonShow || isPlainError)
            fIndex = fIndex2 = resetCatchFielder(fIndex);
    }

    /// <summary>True for the third out.</summary>
    private bool BookOut(SimulResultState state)
    {
        outCountIF++;
        var isLast = gameInfo.checkOut(pitcher);
        if (state == Grounder)
        {
            BookGrounder(isLast);
            return isLast;
        }

        // Grounders have returned above, because BookGrounder decides who is out on them; on
        // strikeouts, flies and liners it is the batter himself.
        removeRunner(hitterRunnerIndex, state == StrikeOut ? RunnerState.StrikeOut : RunnerState.None, -1);
        if (state == StrikeOut)
        {
            gameInfo.addStrkeOutCount(curIndex, batter, pitcher, fielder[CPlayer._CATCHER].fielder);
            strBatterResult = "strike out";
        }

        return isLast;
    }

    private void BookGrounder(bool isLastOut)
    {
        var isBunt = buntType != SimulBuntType.NONE;
        // PutInPlay leaves this field alone for a bunt, so without the assignment the value of an
        // earlier grounder would still stand.
        if (isBunt)
            grounderFiedingValue = SimulParm.GetBuntFieldValue(buntResultType);
        // With the inning ending, the throw goes to first for the surest out, and no other base is
        // considered.
        grounderThrowBase = isLastOut ? SimulParm.FIRSTBASE_INDEX : getThrowBaseIndex(fIndex);
        if (isLastOut)
        {
            removeRunner(getRunnerDestIndex(grounderThrowBase), RunnerState.FourceOut, grounderThrowBase);
            return;
        }

        // Success is tested first, so a failed-bunt result matters only when buntSuccessType is
        // NONE. A bunt into a double play reads as a plain ground out.
        strBatterResult = buntSuccessType switch
        {
            SimulBuntType.SQUEEZE => "squeeze bunt",
            not SimulBuntType.NONE => "sacrifice bunt",
            _ when isBunt && buntResultType is SpecificBuntType.SAC_FAIL or SpecificBuntType.SQUEEZ_FAIL =>
                "grounder (fielder's choice)",
            _ => "ground out",
        };
    }
}
