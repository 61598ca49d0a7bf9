using System.Numerics;

namespace LateInnings;

/// <summary>The clock above the scoreboard. It starts at the player's own time and runs six times as fast.</summary>
public class CenterWatch : Component
{
    public Node hour = null!, min = null!;
    public float curHour, curMin, curTime;

    public void addTime()
    {
        curMin += 0.1f;
        if (curMin >= 59.95f)
            (curMin, curHour) = (0, (curHour + 1) % 12);
        TurnHands();
    }

    protected override void Created()
    {
        var now = Clock.Utc.ToLocalTime();
        (curHour, curMin) = (now.Hour % 12, now.Minute);
        TurnHands();
    }

    protected override void Step()
    {
        curTime += Clock.Step;
        if (curTime <= 1)
            return;
        curTime = 0;
        addTime();
    }

    private void TurnHands()
    {
        min.LocalAngles = new Vector3(0, 0, -6 * curMin);
        hour.LocalAngles = new Vector3(0, 0, (-30 * curHour) - (0.5f * curMin));
    }
}
