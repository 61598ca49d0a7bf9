using static baseballplay.CPlayer;

namespace LateInnings;

// Where a throw goes: to the relay, to a man on his base, or to one who is still on his way there.
public partial class Fielder
{
    /// <summary>Aims at the relay man. Over a short way he isn't needed: the answer is no, and the target a base.</summary>
    private bool AimAtRelay(ref ThrowPlan plan)
    {
        var index = field.getRelayIndex();
        if (index == posIndex)
            index = OtherMiddle(index);
        var relay = field.fielder[index];
        field.nRelayFielderIndex = index;
        (dstBaseX, dstBaseY) = (relay.posX, relay.posY);
        if (DistanceTo(relay.posX, relay.posY) >= FieldingMechanism.RANGE_MINIMUM_RELAY)
        {
            AddGlove(relay.nFielderDir, 2);
            Ball.setThrowingCamera(dstBaseX, dstBaseY);
            relay.setStop(false);
            relay.bRelayPositioning = true;
            return true;
        }

        if (!relay.bBaseCovering)
            relay.setBackupPosition(0, 0, true);
        (field.nTargetIndex, plan.Cover) = (FieldParm.SECONDBASE_INDEX, OtherMiddle(index));
        if (IsStillFar(FieldParm.THIRDBASE_INDEX, 0.7f))
            (field.nTargetIndex, plan.Cover) = (FieldParm.THIRDBASE_INDEX, _THIRDBASEMAN);
        if (IsStillFar(FieldParm.HOMEBASE_INDEX, 0.6f))
            (field.nTargetIndex, plan.Cover) = (FieldParm.HOMEBASE_INDEX, _CATCHER);
        return false;
    }

    private static int OtherMiddle(int index) => _SECONDBASEMAN + _SHORTSTOP - index;

    private bool IsStillFar(int baseIndex, float share) =>
        Runners.getDestRunner(baseIndex) is { state: RunState.MOVE } runner && runner.basePositionRate() < share;

    /// <summary>Aims beside a man, where his glove is.</summary>
    private void AddGlove(int dir, int share)
    {
        if (dir is < FieldParm._NORTH or > FieldParm._NORTHWEST)
            return;
        dstBaseX += FieldingMechanism.catchDirOffset[dir, 0] / share;
        dstBaseY += FieldingMechanism.catchDirOffset[dir, 1] / share;
    }

    /// <summary>Answers whether he throws; otherwise he carries the ball there.</summary>
    private bool AimAtBase(ref ThrowPlan plan)
    {
        var target = field.nTargetIndex;
        field.bThrowZoom = true;
        (dstBaseX, dstBaseY) = BasePoint(target);
        Ball.setThrowingCamera(dstBaseX, dstBaseY);
        if (field.getBaseCoverIndex(target) is var man and >= 0 && man != posIndex)
            plan.Cover = man;
        else
            SendCover(target, ref plan);
        if (plan.Cover == posIndex || !(IsManned(target, plan.Cover) ? AimAtMan(ref plan) : AimAhead(ref plan)))
        {
            setCarry(target);
            return false;
        }

        field.fielder[plan.Cover].taggingDelay = FieldingMechanism.getTaggingDelay(fieldingAbil, throwingAblil);
        return true;
    }

    private bool IsManned(int baseIndex, int cover) =>
        field.bBaseCoverd[baseIndex] && field.fielder[cover].DistanceToBase(baseIndex) < FieldParm.TOSS_DISTANCE;

    /// <summary>Nobody was sent there: the man whose base it is goes now, or whoever is nearest.</summary>
    private void SendCover(int target, ref ThrowPlan plan)
    {
        if (plan.Cover < 0 || plan.Cover == posIndex || plan.Cover > _SHORTSTOP)
            plan.Cover = target == (IsInfielder ? FieldParm.FIRSTBASE_INDEX : FieldParm.SECONDBASE_INDEX)
                ? FieldingMechanism.getCoverIndexException(posIndex, Ball.firstAngle)
                : posIndex;
        if (plan.Cover == posIndex || field.fielder[plan.Cover].bBaseCovering)
            plan.Cover = FindCover(target);
        if (plan.Cover != posIndex)
            field.fielder[plan.Cover].setBaseCover(target);
    }

    /// <summary>To somebody who stands on the base. From nearby he tosses, or doesn't need him.</summary>
    private bool AimAtMan(ref ThrowPlan plan)
    {
        var (target, cover) = (field.nTargetIndex, field.fielder[plan.Cover]);
        (dstBaseX, dstBaseY) = (cover.posX, cover.posY);
        if (field.bFieldStealFlag && target == FieldParm.SECONDBASE_INDEX)
            dstBaseX -= 40;
        else
            AddGlove(cover.catchDir is >= FieldParm._NORTH and <= FieldParm._NORTHWEST ? cover.catchDir : cover.nFielderDir, 1);
        var distance = DistanceTo(dstBaseX, dstBaseY);
        var isSecond = target == FieldParm.SECONDBASE_INDEX;
        if (isSecond && distance < FieldParm.CARRY_DISTANCE)
            return false;
        if (distance >= (isSecond ? 250 : FieldParm.TOSS_DISTANCE))
            return true;
        if (posIndex == field.nRelayFielderIndex)
            return false;
        if (CanToss)
            Toss(ref plan, FIELDER_SPEED * 1.6f * 1.2f);
        return true;
    }

    private bool CanToss => throwType is not (ThrowType._INFIELD_OVER_JUMPING or ThrowType._INFIELD_SIDE_QUICK or
        ThrowType._INFIELD_SIDE_DASH);

    private void Toss(ref ThrowPlan plan, float pace)
    {
        field.bTossThrow = true;
        plan.Pace = pace;
    }

    /// <summary>To a base that somebody is still running to: the ball must not be there before him.</summary>
    private bool AimAhead(ref ThrowPlan plan)
    {
        var (target, cover) = (field.nTargetIndex, field.fielder[plan.Cover]);
        if (IsCatcher && target == FieldParm.HOMEBASE_INDEX && field.bBuntFielding &&
            field.batter.buntType == SimulBuntType.SQUEEZE)
        {
            cover.DropCover();
            Runners.bHomeSteal = field.bFieldStealFlag = true;
            return false;
        }

        var distance = DistanceTo(dstBaseX, dstBaseY);
        var coverWay = cover.DistanceTo(dstBaseX, dstBaseY);
        var (ballTime, coverTime) = (distance / plan.Pace, cover.TimeToCover(coverWay));
        if (IsMiddleInfielder && target == FieldParm.SECONDBASE_INDEX && !FeedSecond(ref plan, distance))
            return false;
        if (ballTime >= coverTime)
            return true;
        if (posIndex != _FIRSTBASEMAN || target != FieldParm.FIRSTBASE_INDEX)
        {
            // A leap or a spin can't be held back; it only waits for as long as it takes less time than his run.
            var motion = FieldingMechanism.getThrowAddDelayException(posIndex, throwType) ? 0 : throwReadyDelay;
            plan.Wait = MathF.Max(coverTime - ballTime - motion, 0);
            return true;
        }

        if (distance <= coverWay + 50 || ballTime / coverTime <= 0.13f)
        {
            cover.DropCover();
            return false;
        }

        LeadToFirst(ref plan, cover, distance, coverWay);
        return true;
    }

    /// <summary>Seconds until he is at a base, so far away.</summary>
    private float TimeToCover(float way) =>
        (way / FIELDER_SPEED) + (actState == FielderAction._MOVE && aStep == ActionStep._MOVE_READY ? StartDelay() : 0);

    private void DropCover()
    {
        CancelCover();
        setStop(false);
    }

    /// <summary>The middle infielders feed each other. Answers no when it is quicker to step on the base himself.</summary>
    private bool FeedSecond(ref ThrowPlan plan, float distance)
    {
        var partner = field.fielder[OtherMiddle(posIndex)];
        if (!partner.bBaseCovering || (posIndex == _SHORTSTOP && throwType == ThrowType._INFIELD_SIDE_SPIN) ||
            partner.DistanceTo(dstBaseX, dstBaseY) > 0.8f * distance)
        {
            partner.DropCover();
            return false;
        }

        throwType = FieldingMechanism.getDPThrowException(posIndex, throwType);
        if (CanToss && throwType != ThrowType._INFIELD_SIDE_SPIN && distance < 250)
            Toss(ref plan, plan.Pace / 2);
        return true;
    }

    /// <summary>The first baseman tosses to whoever runs to his base, a little ahead of him.</summary>
    private void LeadToFirst(ref ThrowPlan plan, Fielder cover, float distance, float coverWay)
    {
        Toss(ref plan, Math.Clamp(distance * FIELDER_SPEED * 0.9f / coverWay, 500, 1500));
        (dstBaseX, dstBaseY) = (float.Lerp(cover.posX, dstBaseX, 0.75f), float.Lerp(cover.posY, dstBaseY, 0.75f));
        plan.Wrist = 1;
        cover.bTossTaking = true;
    }
}
