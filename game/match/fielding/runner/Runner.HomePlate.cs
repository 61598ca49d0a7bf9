/*
 * Plays out a charge at the catcher, from the run-up to the verdict. rushFrame moves the runner
 * until he is at the plate, where the catcher's skill decides who wins. Either result goes through
 * StayBlocked into the BLOCKED state, and blockFrame lets him slide on until his time is up. Then
 * he is judged safe or sent to the bench. nMotionStep is shared: in the rush it tells whether the
 * crash motion has begun, afterwards it holds the Collision.
 */
namespace LateInnings;

// The plate, when the catcher stands in the way.
public partial class Runner
{
    private const string Crash = "2040_SLIDING_CRASH";

    private enum Collision { Lost = 1, Won = 2, ThrownBack = 100 }

    /// <summary>Charges the catcher.</summary>
    public void rushFrame()
    {
        field.bReturnBattingView = false;
        Move();
        if (nMotionStep == 0 && checkSlidingRange(posX, dstX))
        {
            setSpecialAnim(Crash, false);
            nMotionStep = 1;
        }

        // Beyond this point the step runs once, since both results change the state to BLOCKED.
        if (!checkBaseRange(posX, dstX, false))
            return;
        destroyEffect();
        field.setZoomTo(1.2f, 0.5f);
        soundmanager.Instance.vibBig();
        Hud.BlockEffect(Node);
        var catcher = field.fielder[CPlayer._CATCHER];
        if (catcher.catcherSkillResult(SkillIndex.CatcherDefender) == 1)
        {
            soundmanager.Instance.PlaySound(soundmanager.SoundID.CatchSound);
            voiceManager.Instance.SetOutWawa();
            catcher.setCatcherCollision(true);
            setRunnerCrushFail(true);
            field.bFieldingSkillActive = true;
            field.skillEffect(catcher, SkillIndex.CatcherDefender, true, true);
        }
        else
        {
            setRunnerCurshSuccess();
        }

        CameraManager.FieldCameraShake(0.35f, 30);
    }

    /// <summary>The catcher is knocked over.</summary>
    public void setRunnerCurshSuccess()
    {
        soundmanager.Instance.PlaySound(soundmanager.SoundID.WAWA);
        field.fielder[CPlayer._CATCHER].setCatcherCollision(false);
        setSpecialAnim(Crash + "_SUCCESS", false);
        StayBlocked(Collision.Won, curDX * 0.4f, curDY * 0.6f);
    }

    public void setRunnerCrushFail(bool bBlockCase)
    {
        // Tells setBench that he already has a motion for this out, so it doesn't start its own
        // for a failed slide at home.
        bBenchAlready = true;
        if (MyMath.Percent() >= 51)
        {
            setSpecialAnim("2020_SLIDING_HEAD_HOMEOUT2", false);
            StayBlocked(Collision.Lost, curSpeed / 5, -curSpeed / 5);
            return;
        }

        setSpecialAnim(Crash + "_FAIL", false);
        // Lost keeps his speed along Y and has his out counted in blockFrame. ThrownBack sends him
        // back at half of RUNNER_SPEED, and blockFrame counts no out for it.
        if (bBlockCase)
            StayBlocked(Collision.Lost, 0, curDY);
        else
            StayBlocked(Collision.ThrownBack, 0, -0.5f * RUNNER_SPEED);
    }

    /// <summary>Lies at the plate until the umpire has seen enough.</summary>
    public void blockFrame()
    {
        field.bReturnBattingView = false;
        Move();
        var collision = (Collision)nMotionStep;
        // Applied once per step: after ten steps a winner has about 48% of his speed left, the
        // others about 82%.
        Slow(collision == Collision.Won ? 0.93f : 0.98f);
        if (curTime <= collision switch { Collision.Won => 2, Collision.Lost => 1.25f, _ => 1 })
            return;
        if (collision == Collision.Won)
        {
            setArriveBase(true);
            field.checkSafeCall(Home, BaseState.None);
            return;
        }

        setRunnerBench(false, true, true, false);
        if (collision == Collision.Lost)
            CountOut();
    }

    private void StayBlocked(Collision collision, float x, float y)
    {
        state = RunState.BLOCKED;
        curTime = 0;
        nMotionStep = (int)collision;
        SetVelocity(x, y);
    }
}
