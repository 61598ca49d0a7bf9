/*
 * Creates the four umpires and passes each play and each call on to them. setJudgeFieding or
 * setJudgeStealFieding sends them to their places first; setCall then picks who signals, by index
 * for a base and by the ball's angle for fouls and home runs. The umpire answers an out with a
 * delay, after which the voice is played, so that sound and gesture fit together.
 */
using System.Numerics;

namespace LateInnings;

/// <summary>The umpires at the three bases and the plate: sends them where a play needs them, and has them call.</summary>
public class judgeManager : Component
{
    public const int FIRST_JUDGE = 0, SECOND_JUDGE = 1, THIRD_JUDGE = 2, HOME_JUDGE = 3;

    private const int Shortstop = 5;

    public Judge[] judge = [];
    public int flyOutCallIndex;
    public bool bFairCheck; // the ball runs along a line: somebody has to say that it is fair

    private Field field = null!;

    public void InitInstance(Field field)
    {
        this.field = field;
        // Clears the node first, so a second call replaces the umpires instead of adding four
        // more.
        Util.RemoveChild(Node);
        judge = new Judge[HOME_JUDGE + 1];
        for (var index = 0; index < judge.Length; index++)
        {
            judge[index] = Util.LoadJudge(Node, new Vector3(0, 0, 4));
            judge[index].InitInstance(field, index);
        }
    }

    public void InitPosition()
    {
        foreach (var umpire in judge)
            umpire.initPosition();
    }

    public void setJudgeFieding(float firstAngle)
    {
        if (!field.bFieldViewActive)
            return;
        var isFly = field.flyCatchAvaiableCount >= 1;
        // Only for balls that no fielder can catch in the air. At 42 degrees the umpire at third
        // waits by the line while the others take their places.
        bFairCheck = !isFly && MathF.Abs(firstAngle) > 40;
        foreach (var umpire in judge)
        {
            if (isFly)
                umpire.setFlyball(field.flyCatchFielder, firstAngle);
            else
                umpire.setGrounder(field.groundCatchFielder, firstAngle, bFairCheck);
        }
    }

    public void setJudgeStealFieding()
    {
        bFairCheck = false;
        // Treated like a ball to the shortstop at 15 degrees: the umpire at second steps aside,
        // and the one at first expects a throw across the infield.
        foreach (var umpire in judge)
            umpire.setGrounder(Shortstop, 15, false);
    }

    /// <param name="index">Who calls safe or out; -1 for nobody. For other calls the ball decides.</param>
    public void setCall(int index, CallType type)
    {
        var angle = field.ball.firstAngle;
        switch (type)
        {
            case CallType._SAFE when index >= 0:
                judge[index].callSafe(type);
                break;
            case CallType._OUT when index >= 0:
                // Must run before bDelayCall is read below, because callOut sets that flag when
                // the umpire hesitates, and the flag picks the stronger voice.
                var delay = judge[index].callOut(type);
                if (field.doublePlayCheckCount == 2)
                    voiceManager.Instance.CallDoublePlay(delay);
                After(delay, judge[index].bDelayCall ? outCallstrong : outCall);
                break;
            case CallType._FLYOUT:
                // Relies on setFlyball having named the caller during this play.
                After(judge[flyOutCallIndex].callOut(type), outCall);
                break;
            case CallType._STRONGOUT when index >= 0:
                field.returnWaitTime = 1.2f;
                After(judge[index].callOutStrong(), outCallstrong);
                break;
            case CallType._HOMERUN:
                judge[angle > 25 ? THIRD_JUDGE : angle < -25 ? FIRST_JUDGE : SECOND_JUDGE].callHomerun();
                break;
            case CallType._FOUL or CallType._LINECALL:
                judge[angle > 0 ? THIRD_JUDGE : FIRST_JUDGE].callFoul(type);
                // Far behind the plate the home umpire joins in: at -140 degrees both first and
                // home signal.
                if (MathF.Abs(angle) > 130)
                    judge[HOME_JUDGE].callFoul(type);
                if (type == CallType._FOUL)
                    voiceManager.Instance.PlaySound(SoundType.FoulCall, 0);
                break;
        }
    }

    /// <summary>
    /// Plays without a delay of its own, since After has already waited.
    /// </summary>
    public void outCall() => voiceManager.Instance.PlaySound(SoundType.OutCall, 0);

    public void outCallstrong() => voiceManager.Instance.PlaySound(SoundType.OutCallStrong, 0);
}
