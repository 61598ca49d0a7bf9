namespace baseballplay;

// A pitch as the other player threw it or saw it, and the chances that both sides share.
public partial class BallPlayManager
{
    /// <summary>
    /// The seeds of the play in hand, in their order. This side is behind, so it mostly hears of the next one too soon.
    /// </summary>
    private readonly List<int> toldSeeds = [];
    private int seedsTaken, pitchSeed;

    public bool IsSeedTold => toldSeeds.Count > 0;

    /// <summary>Draws alike from here on in both matches of a real-time match.</summary>
    public void RandomSeedSync()
    {
        if (!Mode.bPvpModeOrvane)
            return;
        if (bMyTurn)
        {
            Pvp_RandonSeed = (int)(Clock.Now * 100);
            pvpmanager.Instance.SendRandomSeedInfo(Pvp_RandonSeed);
        }
        else if (seedsTaken++ < toldSeeds.Count)
        {
            Pvp_RandonSeed = toldSeeds[seedsTaken - 1];
        }

        MyMath.Source.Seed((uint)Pvp_RandonSeed);
    }

    public void SeedPitch(int seed) => MyMath.Source.Seed((uint)(pitchSeed = seed));

    /// <summary>A hit sets the fielders going before its own seed is told, and only one side has drawn for the swing.</summary>
    public void SeedHit()
    {
        if (Mode.bPvpModeOrvane)
            MyMath.Source.Seed((uint)~pitchSeed);
    }

    public void GetBatterSync(PvpBatterSync r)
    {
        pvpFlagInit();
        Pvp_RandonSeed = r.randSeed2;
        TakeCount(r.ballCount, r.strikeCount, r.outCount);
        (Pvp_batterRange, Pvp_batterRange2) = (r.batterRange, r.batterRange2);
        (Pvp_pitcherRange, Pvp_pitcherRange2) = (r.pitcherRange, r.pitcherRange2);
        for (var index = 0; index < field.fielder.Length; index++)
            TakeChances(field.fielder[index], r, index);
        foreach (var runner in field.run.Active)
            CopyRow(r.runner_skillBuffer, Array.IndexOf(field.run.runner, runner), runner.skillBuffer);
        SeedPitch(r.randSeed);
        bPvpPitchReadyCheck = true;
        pvpmanager.Instance.SendRecieveInfo(pvpmanager.RECIEVE_BATTER_SYNC);
    }

    /// <summary>The pitch comes at the player.</summary>
    public void GetPitchInfo(PvpPitchInfo r)
    {
        pvpFlagInit();
        eventProcess = EventProcessType.Pitched;
        var isMissed = r.userControlValue == (int)UserControlValue.Miss;
        (pitcher.curBallSpeed, pitcher.userControlValue) = (r.curBallSpeed, (UserControlValue)r.userControlValue);
        (pitcher.missControlType, pitcher.wildPitchType) = (r.missControlType, r.wildPitchType);
        pitcher.hitByPitchStep = r.hitByPitchStep;
        pitcher.knuckCurveRand = r.knuckCurveRand;
        (pitcher.knuckleRandA, pitcher.knuckleRandB, pitcher.knuckleRandC) = (r.knuckleRandA, r.knuckleRandB, r.knuckleRandC);
        pitcher.setMiss(isMissed);
        pitcher.setBallAndGuwee((PitchingArsenal)r.selectBallType);
        (pitcher.coursePvpX, pitcher.coursePvpY) = (r.courseX - pitcher.preHenkaX, r.courseY - pitcher.preHenkaY);
        pitcher.setReleasePosPvp();
        pitch.pitchOrigin.setPvpZoneInit(
            true, pitcher.courseX, pitcher.courseY, Zone.STRIKE_ZONE_WIDTH, Zone.STRIKE_ZONE_HEIGHT, isMissed);
        pitcher.showPitcherCursotAtStartPitch();
        Hud.Control.battingControl.setAdjustFinishReady();
        Hud.Control.StopTimer();
        battingview.zoneUI.setZoneActive(false);
        Hud.Control.SetScoreboardActive(false, false);
        batter.buntMotionCheck();
        startMyPitchAction();
        pitchingActionDone = true;
    }

    /// <summary>The player's own pitch has started over there.</summary>
    public void GetPitchInfo2(PvpPitchInfo2 r)
    {
        bPvpPitchInfoRecieve = pitchingActionDone = true;
        TakeCount(r.ballCount, r.strikeCount, r.outCount);
        bPVPStealCheck |= !r.bStealSignOn;
        foreach (var player in field.fielder)
        {
            player.bCatchErrorFlag = r.bCatchError[player.posIndex];
            player.bThrowErrorFlag = r.bThrowError[player.posIndex];
        }

        if (nInningCount != r.nInningCount)
        {
            nInningCount = r.nInningCount;
            Hud.Control.InningUpdate();
        }

        pitchdealy?.Stop();
        pitchdealy = Run(pitchWaitDealy());
    }

    /// <summary>The batter let the pitch go, or missed it.</summary>
    public void GetNohitInfo(PvpNoHitInfo r)
    {
        CatchUpOnPitch();
        (nohitType, Pvp_bStrikeCheck) = (r.noHitType, r.bStrikeCheck);
        if (nohitType is NoHitStatus.NoSwing or NoHitStatus.HutSwing or NoHitStatus.CheckSwing or NoHitStatus.BuntSwing)
        {
            Pvp_bSwing = nohitType is NoHitStatus.HutSwing or NoHitStatus.CheckSwing;
            Pvp_bBunt = nohitType == NoHitStatus.BuntSwing;
            Pvp_bContact &= nohitType == NoHitStatus.NoSwing;
            Pvp_bBuntContact &= !Pvp_bBunt;
            batter.bCheckSwingActivate |= nohitType == NoHitStatus.CheckSwing;
        }

        if (Pvp_bSwing)
            Pvp_TimingPoint = r.TimingPoint;
        bPVPHitInfoCheck = true;
        pvpmanager.Instance.SendRecieveInfo(pvpmanager.RECIEVE_NO_HIT_INFO);
    }

    /// <summary>Messages keep their order: when the outcome of a pitch comes before its start, that was lost.</summary>
    private void CatchUpOnPitch()
    {
        if (!pitchingActionDone)
            PitchToNullBot();
    }

    private void TakeCount(int balls, int strikes, int outs)
    {
        (nBallCount, nStrikeCount, nOutCount) = (balls, strikes, outs);
        setNewCount();
    }

    private void TakeChances(Fielder player, PvpBatterSync r, int index)
    {
        CopyRow(r.fielder_skillBuffer, index, player.skillBuffer);
        (player.fumbleGroundAngleX, player.fumbleGroundAngleZ) = (r.randomVector[index, 0], r.randomVector[index, 1]);
        player.fumbleFlyAngleZ = r.randomVector[index, 2];
        (player.vsFielderRange, player.skillRange) = (r.randomVector[index, 3], r.randomVector[index, 4]);
        field.pitckOffVsRange[index] = r.pickOffRange[index];
    }

    private static void CopyRow(byte[,] rows, int row, byte[] target)
    {
        for (var column = 0; column < target.Length; column++)
            target[column] = rows[row, column];
    }
}
