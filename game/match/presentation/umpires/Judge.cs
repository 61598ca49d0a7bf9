/*
 * Moves, turns and animates one umpire through a small state machine that runs on the play's own
 * time. The set methods send him to a place or let him wait at the line, and the call methods
 * start a signal that lasts until maxTime. Step carries this on: a walk ends in a hold, a hold
 * follows the ball with his eyes, and a finished signal goes to EndWait, which picks what comes
 * next. InitInstance must come first, since Step idles without a field and the rest reads the ball
 * or the park through it.
 */
using System.Numerics;
using static LateInnings.FieldParm;
using static LateInnings.judgeManager;

namespace LateInnings;

/// <summary>One umpire of the field view. He counts in field units, by the clock of the play.</summary>
public class Judge : Component
{
    public const float BASIC_SPEED = 200;
    public const string HOLD = "0000_HOLD_", RUN = "0100_RUN_", SAFE = "1000_SAFE_", OUT = "1100_OUT_", FAIR = "1200_FAIR_",
        FOUL = "1300_FOUL_", HOMERUN = "1400_HOMERUN_";

    private const float CallTime = 2, ShortDelay = 0.3f, LongDelay = 0.8f, Aside = 126;
    private const int ThirdBaseman = 4, Shortstop = 5;

    /// <summary>
    /// Indexed by posIndex, so the order must match the judge constants: first, second, third,
    /// home.
    /// </summary>
    private static readonly int[] postDirs = [_SOUTHWEST, _SOUTH, _SOUTHEAST, _NORTH];

    public Figure anim = null!;
    public State state;
    /// <summary>
    /// basecallDir is the way he faces for safe and out at his base. setGrounder chooses it, and
    /// callOut reads it again to recognise a throw across the infield.
    /// </summary>
    public int posIndex, nDir, lastDir, originDir, basecallDir, catchFielder;
    public float originX, originY, posX, posY, dstX, dstY, dX, dY, curTime, maxTime, firstAngle, timeScale = 1, timeScaleRate = 1;
    public bool bOnPlaying, bReturnPosition, bDelayCall, bOnFocus;

    private Field? field;
    /// <summary>
    /// Shifts only the drawn figure. posX stays his true place, from which ways and directions are
    /// reckoned.
    /// </summary>
    private float aside;

    public enum State { JUDGE_HOLD, JUDGE_MOVE, JUDGE_CALL, JUDGE_LINEWAIT, JUDGE_WAIT }

    protected override int StepOrder => PlayOrder.Umpires;

    private FBall Ball => this.field!.ball;

    public void InitInstance(Field field, int index)
    {
        (this.field, posIndex) = (field, index);
        initPosition();
    }

    public void initPosition()
    {
        bOnPlaying = bReturnPosition = bDelayCall = bOnFocus = false;
        aside = 0;
        var park = BallPlayManager.Park;
        (posX, posY) = (originX, originY) = (park.getJudgePosX(posIndex), OriginY(park.getJudgePosY(posIndex)));
        basecallDir = originDir = postDirs[posIndex];
        Hold(originDir);
        anim.State.Jump();
        Place();
    }

    /// <summary>
    /// A walk of no length: it sets bOnPlaying, and from the hold that follows he turns with the
    /// ball.
    /// </summary>
    public void setStartGame() => Walk(0, 0);

    public void setGrounder(int fielder, float angle, bool bLine)
    {
        (catchFielder, firstAngle) = (fielder, angle);
        // Makes angles comparable for both lines: positive angles lie towards third, so angle
        // times side is positive only for the umpire on the ball's side, and 0 for second and
        // home.
        var side = posIndex switch { FIRST_JUDGE => -1, THIRD_JUDGE => 1, _ => 0 };
        // For a likely home run near his line he is put far out at once, without a walk, and his
        // state stays as it was.
        if (Ball.firstAngle * side > 30 && (Ball.bHomeRunGuess || Ball.bFoulHomerunGuess))
        {
            (posX, posY) = (originX - (side * 707), originY + 670);
            return;
        }

        if (bLine && angle * side > 0)
        {
            // Step has no branch for this state, so he stays put until a call such as callFoul
            // gives him a new one.
            state = State.JUDGE_LINEWAIT;
            return;
        }

        (var x, var y, basecallDir) = posIndex switch
        {
            FIRST_JUDGE => fielder is ThirdBaseman or Shortstop ? (-229f, 126, _SOUTH) : (-91, -78, _NORTHWEST),
            SECOND_JUDGE => angle > 0 ? (Aside, 0, _SOUTHWEST) : (-Aside, 0, _SOUTHEAST),
            THIRD_JUDGE => (96, -136, _EAST),
            _ => (130, 160, _NORTHWEST),
        };
        Walk(x, y);
    }

    /// <summary>Whoever will call the catch goes a third of the way out with the ball.</summary>
    public void setFlyball(int fielder, float angle)
    {
        if (posIndex != CallerOf(fielder, angle))
        {
            setGrounder(fielder, angle, false);
            return;
        }

        (catchFielder, firstAngle, bReturnPosition) = (fielder, angle, true);
        // Remembered for setCall, which gets no usable index for a caught fly.
        field!.judge.flyOutCallIndex = posIndex;
        // A third of the way: a first bound 600 units straight out from his post means 200 units,
        // which takes one second at BASIC_SPEED.
        var (x, y) = ((Ball.nFirstBoundX - originX) / 3, (Ball.nFirstBoundY - originY) / 3);
        // At second he also steps aside by 126, and goes outwards only for an outfielder's ball.
        if (posIndex == SECOND_JUDGE)
            (x, y) = (angle > 0 ? Aside : -Aside, fielder <= Shortstop ? 0 : y);
        else if (posIndex == HOME_JUDGE)
            (x, y) = (0, 0);
        Walk(x, y);
    }

    public void callSafe(CallType type)
    {
        Signal(SAFE, basecallDir);
        BallPlayManager.Hud.Emoji.SetRefreeOn(posIndex, false);
    }

    /// <summary>Answers when his voice is due. After a throw across the infield the one at first base takes his time.</summary>
    public float callOut(CallType type)
    {
        if (type == CallType._FLYOUT)
        {
            Signal(OUT, nDir);
        }
        else if (posIndex == FIRST_JUDGE && basecallDir == _SOUTH)
        {
            // The gesture starts after 0.3 or 0.8 seconds, but the voice is due after 0.8 in both
            // cases.
            Hesitate(RandomSource.Looks.Range(0, 2) == 0 ? LongDelay : ShortDelay);
            return LongDelay;
        }
        else
        {
            Signal(OUT, basecallDir);
            ShowOut();
        }

        return 0.01f;
    }

    public float callOutStrong()
    {
        Hesitate(1);
        bOnFocus = true;
        return 1.5f;
    }

    public void callFoul(CallType type)
    {
        if (type == CallType._FOUL)
            Signal(FOUL, _SOUTH, loops: true);
        else
            Signal(FAIR, posIndex == FIRST_JUDGE ? _SOUTHWEST : _SOUTHEAST);
        // Once the signal is over, EndWait sends him on to his place for the play, using the
        // fielder and angle saved by setGrounder or setFlyball.
        bReturnPosition = true;
    }

    public void callHomerun() => Signal(HOMERUN, _NORTH, loops: true, seconds: 20);

    /// <summary>
    /// The rate is kept because each new motion has its own speed: a run at 0.6 under a rate of 0.5
    /// plays at 0.3.
    /// </summary>
    public void setTimeScale(float rate) => anim.State.Speed = timeScale * (timeScaleRate = rate);

    protected override void Step()
    {
        if (field == null)
            return;
        var time = field.getDeltaTime();
        curTime += time;
        if (state == State.JUDGE_MOVE)
        {
            (posX, posY) = (posX + (dX * time), posY + (dY * time));
            if (curTime > maxTime)
                Hold(originDir);
        }
        else if (state == State.JUDGE_HOLD && bOnPlaying)
        {
            // A new motion is asked for only when the direction changes, not in each step.
            nDir = DirectionOf(Ball.nBallX - posX, Ball.nBallY - posY);
            if (nDir != lastDir)
                Hold(nDir);
        }
        else if (state == State.JUDGE_CALL && curTime > maxTime)
        {
            EndWait();
        }

        // Time and state go on in other views; only the drawing waits.
        if (CameraManager.GetCameraState() != BallPlayManager._FIELDVIEW)
            return;
        aside = Elbowroom.Ease(aside, posIndex == HOME_JUDGE ? 0 : StandClear());
        Place();
    }

    /// <summary>How far he is drawn beside a player who stands where he would hide him. The one at home looks over the catcher's shoulder.</summary>
    private float StandClear()
    {
        var aside = 0f;
        foreach (var player in field!.fielder)
        {
            if (!player.IsOnTheRun)
                aside += Elbowroom.From(player.Node.LocalPosition, posX, ScreenY(posY));
        }

        return aside;
    }

    private static int DirectionOf(float x, float y) => getDir(MathF.Atan2(y, x));

    private static int CallerOf(int fielder, float angle) => fielder switch
    {
        0 or 1 => HOME_JUDGE,
        2 => FIRST_JUDGE,
        3 or Shortstop => SECOND_JUDGE,
        ThirdBaseman => THIRD_JUDGE,
        _ => angle > 30 ? THIRD_JUDGE : angle < -30 ? FIRST_JUDGE : SECOND_JUDGE,
    };

    private void EndWait()
    {
        // The delayed out must come first, or an umpire who also has to return would walk off
        // without giving it.
        if (bDelayCall)
            CallBigOut();
        else if (bReturnPosition)
            setGrounder(catchFielder, firstAngle, false);
        else
            Hold(nDir);
    }

    private void CallBigOut()
    {
        // Has to be read before maxTime is overwritten below. The exact comparison works because
        // Hesitate stored this same constant.
        var isQuick = maxTime == ShortDelay;
        field!.delayedCallTime = 0.3f;
        Play(isQuick ? "1101_OUT_BIG_S2" : "1101_OUT_BIG_S1", false, 1);
        // The sign comes about 0.9 seconds after the call either way at normal pace: 0.3 + 0.6 or
        // 0.8 + 0.1.
        if (Mode.bComicEffectOn)
            After(isQuick ? 0.6f : 0.1f, ShowOut);
        else
            field.Run(field.callUI("out", 0));
        (curTime, maxTime, bDelayCall) = (0, CallTime, false);
        if (bOnFocus)
            Ball.setJudgeFocus(posIndex);
        bOnFocus = false;
    }

    private void ShowOut() => BallPlayManager.Hud.Emoji.SetRefreeOn(posIndex, true);

    private void Hesitate(float seconds)
    {
        // Hold comes first because it sets the state to JUDGE_HOLD, which the next line must
        // replace for EndWait to be reached.
        Hold(basecallDir);
        (state, curTime, maxTime, bDelayCall) = (State.JUDGE_CALL, 0, seconds, true);
    }

    private void Signal(string pose, int dir, bool loops = false, float seconds = CallTime)
    {
        (state, nDir, curTime, maxTime) = (State.JUDGE_CALL, dir, 0, seconds);
        Play(pose + _dir[dir], loops, 1);
    }

    /// <summary>Runs to a place that is so far from his post.</summary>
    private void Walk(float x, float y)
    {
        (dstX, dstY) = (originX + x, originY + y);
        // The goal is measured from his post but the way from where he stands now. With no way to
        // go, maxTime is 0 and the division is skipped.
        var way = new Vector2(dstX - posX, dstY - posY);
        (state, curTime, maxTime, bOnPlaying) = (State.JUDGE_MOVE, 0, way.Length() / BASIC_SPEED, true);
        (dX, dY) = maxTime > 0 ? (way.X / maxTime, way.Y / maxTime) : (0, 0);
        nDir = maxTime > 0 ? DirectionOf(way.X, way.Y) : originDir;
        Play(RUN + _dir[nDir], true, 0.6f);
    }

    private void Hold(int dir)
    {
        (state, nDir, lastDir) = (State.JUDGE_HOLD, dir, dir);
        Play(HOLD + _dir[dir], false, 1);
    }

    private void Play(string motion, bool loops, float speed)
    {
        Util.SpineAnimation(anim, motion, loops, true);
        timeScale = speed;
        setTimeScale(timeScaleRate);
    }

    private void Place()
    {
        Node.LocalPosition = new Vector3(posX + aside, ScreenY(posY), 0);
        Node.LocalAngles = new Vector3(CameraManager.GetInstance!.FieldActiveAngleX, 0, 0);
    }
}
