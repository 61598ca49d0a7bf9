namespace LateInnings;

/// <summary>Would tell of a time of day that changes. None does: each piece of a stadium takes its picture as it is made.</summary>
public class BackGroundManager : Singleton<BackGroundManager>
{
    public TimeState curTimeState;

    public enum TimeState { Day, Evening, Night }

    public static TimeState GetTimeState() => GetInstance!.curTimeState;
}

/// <summary>A side stand, seen when the view turns after a ball down the line.</summary>
public class SideBackGroundManager : Component
{
    public Crowd? crowd;

    // It is only ever seen after a good hit.
    protected override void SwitchedOn() => (crowd ??= Node.Find<Crowd>())?.Cheer(3);
}
