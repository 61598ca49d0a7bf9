namespace LateInnings;

// Orders of the other player, carried out on this machine at the same moment of the play. None is waited for longer than 1 s.
public partial class Runner
{
    private const float LongestReplay = 1;

    public void GetPvpInfieldRushInfo(float gabTime, bool bNormal)
    {
        pvpInfieldRush?.Stop();
        pvpInfieldRush = Run(pvpInfieldRushProcess(gabTime, bNormal));
    }

    public void GetPvpBaseTagInfo(float gabTime)
    {
        pvpBaseTag?.Stop();
        pvpBaseTag = Run(pvpBaseTagProcess(gabTime));
    }

    public void GetPvpBackInfo(float baseRate)
    {
        pvpRunnerBack?.Stop();
        pvpRunnerBack = Run(pvpRunnerBackProcess(baseRate));
    }

    public IEnumerator<Wait> pvpInfieldRushProcess(float gabTime, bool bNormal)
    {
        bool IsDue() => bNormal ? field.infieldGoingCheck && HasPassed(field.infieldGoingTime, gabTime)
            : HasPassed(baseArriveTime, gabTime);
        if (!IsDue())
            yield return Wait.Until(IsDue, LongestReplay);
        runnerGo_FielderCheck();
    }

    public IEnumerator<Wait> pvpBaseTagProcess(float gabTime)
    {
        bool IsDue() => bAfterBaseTagFielderCatch && HasPassed(baseTagGoingTime, gabTime);
        if (!IsDue())
            yield return Wait.Until(IsDue, LongestReplay);
        runnerGo_FielderCheck();
    }

    public IEnumerator<Wait> pvpRunnerBackProcess(float baseRate)
    {
        bool IsDue() => basePositionRate() >= baseRate - 0.01f;
        if (!IsDue())
            yield return Wait.Until(IsDue, LongestReplay);
        reserveRunnerBack();
    }

    /// <summary>
    /// A ball is hit while he steals. The two machines send him off and show the hit at different times, so both put him where
    /// the side at bat has him.
    /// </summary>
    public void ShareSteal()
    {
        if (!bStealFlag || currentPos is < First or > Third)
            return;
        ref var share = ref Manager.Pvp_StealShare[currentPos];
        if (Manager.bMyTurn)
            share = state == RunState.MOVE ? MathF.Round(MathF.Min(basePositionRate(), 1), 4) : 0;
        TakeLeadForPitch();
        SetPace();
        checkSteal();
        if (share == 0)
            return;
        BreakForSteal();
        (posX, posY) = (float.Lerp(startX, dstX, share), float.Lerp(startY, dstY, share));
        (curDX, curDY) = (dX, dY);
    }

    private static bool HasPassed(float since, float seconds) => Clock.Real + Clock.Step - since > seconds;

    /// <summary>He stands on a base: an order that came before he did is carried out now.</summary>
    private void NoteArrival()
    {
        baseArriveTime = (float)Clock.Real;
        if (Manager.bMyTurn || Manager.Pvp_OnemoreBaseDelay[currentPos] == 0)
            return;
        After(MathF.Min(Manager.Pvp_OnemoreBaseDelay[currentPos], LongestReplay), runnerGo_FielderCheck);
        Manager.Pvp_OnemoreBaseDelay[currentPos] = 0;
    }
}
