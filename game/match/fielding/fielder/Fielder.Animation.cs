using System.Numerics;

namespace LateInnings;

// His motions. Most exist once for each direction, named by the letters at their end.
public partial class Fielder
{
    /// <summary>Seconds after which the next motion takes the place of a one-off motion.</summary>
    private const float LongestPose = 1.5f;
    private const float HighFly = 150;

    private Routine? deferredMove;

    public bool IsOnTheRun => !bSpecialAnim && _strID == getRunIndexStr();

    /// <summary>
    /// Goes over into a motion that turns with him. During a one-off motion it has to wait; of several the last holds.
    /// </summary>
    public void setNextMove(string name, bool bLoop, float tScale, bool bShadow, bool changeDir)
    {
        bNoDirChange = bNoDirChange2 = false;
        DropDeferredMove();
        if (bSpecialAnim)
        {
            if (!noDelayAnim)
                deferredMove = Run(delaySetNextMove(name, bLoop, tScale, bShadow, changeDir));
            return;
        }

        offsetX = 0;
        offsetDV = -curOffsetX;
        nLastDir = -1;
        (_strID, loop, timeScale) = (name, bLoop, tScale);
        shadow.IsVisible = bShadow;
    }

    public IEnumerator<Wait> delaySetNextMove(string name, bool bLoop, float tScale, bool bShadow, bool changeDir)
    {
        var delay = nextDelayAniTime;
        nextDelayAniTime = LongestPose;
        yield return Wait.Seconds(delay);
        bSpecialAnim = false;
        deferredMove = null;
        setNextMove(name, bLoop, tScale, bShadow, changeDir);
    }

    /// <summary>Plays a motion as it is named, whichever way he faces, until somebody ends it.</summary>
    public void playSpecialAnim(string name, bool bLoop, float timeScale, bool bShadow)
    {
        DropDeferredMove();
        this.timeScale = 1;
        bSpecialAnim = true;
        Begin(name, bLoop, false);
        anim.State.Speed = timeScaleRate * timeScale;
        shadow.IsVisible = bShadow;
    }

    public IEnumerator<Wait> nextSpecialAnim(float delay, string name, bool bLoop, float timeScale, bool bShadow)
    {
        yield return Wait.Seconds(delay);
        playSpecialAnim(name, bLoop, timeScale, bShadow);
    }

    public void setForcedAnim(string name)
    {
        _strID = name;
        PlayFacing();
    }

    public void holdSpecialAnim()
    {
        if (nFielderDir % 2 == 1)
            nFielderDir = FieldParm._SOUTH;
        playSpecialAnim(Facing("0011_BASE_HOLD2_"), true, 0.75f, true);
    }

    public string getRunIndexStr() => IsCatcher ? FieldingMechanism._CATCHER_RUN : FieldingMechanism._RUN;

    public string getHoldIndexStr()
    {
        if (!IsCatcher)
            return Stance();
        if (nFielderDir is >= FieldParm._EAST and <= FieldParm._WEST)
            nFielderDir = FieldParm._NORTH;
        return FieldingMechanism._CATCHER_HOLD;
    }

    /// <summary>
    /// Nobody stands at ease while the ball is in play, one infielder shows the others where a fly comes down, and the outfield
    /// hangs its head after a home run.
    /// </summary>
    private string Stance()
    {
        if (HasGivenUp)
            return FieldingMechanism._GIVE_UP;
        if (!field.bFieldViewActive)
            return FieldingMechanism._HOLD;
        var isHigh = Ball.step == BallStep.BALL_HIT && Ball.nBallZ > HighFly;
        return isHigh && posIndex == (Ball.firstAngle > 0 ? CPlayer._SHORTSTOP : CPlayer._SECONDBASEMAN)
            ? FieldingMechanism._POINT
            : FieldingMechanism._WATCH;
    }

    /// <summary>Goes over into the stance that the play asks for by now, if he stands.</summary>
    private void TakeStance()
    {
        if (bSpecialAnim || !IsStance(_strID))
            return;
        if (IsBeaten)
            PoseStill(FieldingMechanism._GROUNDBALL_MISS);
        else if (_strID != Stance())
            Pose(Stance(), loops: true);
    }

    /// <summary>Stands where he has nothing to run for.</summary>
    private void WatchBall()
    {
        FaceBall();
        if (!bSpecialAnim && !IsStance(_strID))
            Pose(getHoldIndexStr(), loops: true);
        TakeStance();
    }

    private static bool IsStance(string name) => name is FieldingMechanism._HOLD or FieldingMechanism._WATCH
        or FieldingMechanism._POINT or FieldingMechanism._GIVE_UP;

    /// <summary>A hard one straight back at the pitcher: he won't have it, but he reaches for it.</summary>
    private bool IsBeaten => posIndex == CPlayer._PITCHER && !IsBusyWithGrounder &&
        Ball is { step: BallStep.BALL_HIT, nBallZ: < Jumping } && MathF.Abs(Ball.nBallX - posX) < 40 &&
        posY - Ball.nBallY is > 0 and < 250;

    /// <summary>Tells when the ball leaves his hand.</summary>
    public void HandleEvent(FigureEvent e) => bThrowAnimFlag |= e.Name == "throw";

    public void playAnim()
    {
        if (strID != lastStrID)
            Begin(strID, loop, bBlending);

        anim.State.Speed = timeScale * timeScaleRate;
    }

    public void drawFielder()
    {
        if (!bSpecialAnim && !bNoDirChange2)
        {
            if (actState != lastActState)
            {
                PlayFacing();
                lastActState = actState;
            }
            else if (nFielderDir != nLastDir)
            {
                PlayFacing();
                nLastDir = nFielderDir;
            }
        }

        if (!bSpecialAnim && bNoDirChange)
            (bNoDirChange, bNoDirChange2) = (false, true);
        setPosition();
    }

    public void setPosition()
    {
        (screenX, screenY) = (posX, FieldParm.ScreenY(posY));
        checkOffsetX();
        Node.LocalPosition = new Vector3(screenX + curOffsetX, screenY, 0);
        setRatio();
    }

    /// <summary>A newer order takes the place of one that still waits.</summary>
    private void DropDeferredMove()
    {
        deferredMove?.Stop();
        deferredMove = null;
    }

    private void Pose(string name, float pace = 1, bool loops = false, bool hasShadow = true) =>
        setNextMove(name, loops, pace, hasShadow, true);

    /// <summary>Goes over into a motion in which he doesn't turn any more.</summary>
    private void PoseStill(string name, float pace = 1, bool loops = false)
    {
        Pose(name, pace, loops);
        bNoDirChange = true;
    }

    private void PlayOnce(string name, float pace = 1, bool hasShadow = true) => playSpecialAnim(name, false, pace, hasShadow);

    private string Facing(string name) => name + FieldParm._dir[nFielderDir];

    private void PlayFacing()
    {
        strID = Facing(_strID);
        bBlending |= IsStance(_strID);
        playAnim();
    }

    /// <summary>A motion that his figure lacks leaves the present one going.</summary>
    private void Begin(string motion, bool loops, bool blends)
    {
        if (!anim.State.Data.Motions.ContainsKey(motion))
            return;
        if (!blends)
        {
            anim.State.Clear();
            anim.State.Reset();
            setFielderColor();
        }

        anim.State.Play(0, motion, loops);
        bBlending = false;
        lastStrID = motion;
    }

    /// <summary>Draws him so far beside his place.</summary>
    private void Shift(float x, bool slides)
    {
        dstOffsetX = offsetX = x;
        offsetDV = x - curOffsetX;
        bOffsetLinear = slides;
    }

    private void Unshift() => offsetX = curOffsetX = 0;
}
