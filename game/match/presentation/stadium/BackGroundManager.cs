namespace LateInnings;

/// <summary>Would tell of a time of day that changes. None does: each piece of a stadium keeps its picture.</summary>
public class BackGroundManager : Singleton<BackGroundManager>
{
    public TimeState curTimeState;

    // A change of time: whether one is under way, its step, and its tints of buildings and field.
    public bool bTimeChange;
    public int count;
    public float r1, g1, b1, r2, g2, b2;

    public enum TimeState { Day, Evening, Night }

    public static TimeState GetTimeState() => GetInstance!.curTimeState;

    public static bool IsUpdating() => !GetInstance!.bTimeChange;

    public static int GetUpdateCount() => GetInstance!.count;

    public static Color GetBuildingColor() => new(GetInstance!.r1, GetInstance.g1, GetInstance.b1);

    public static Color GetFieldColor() => new(GetInstance!.r2, GetInstance.g2, GetInstance.b2);
}

/// <summary>A side stand, seen when the view turns after a ball down the line.</summary>
public class SideBackGroundManager : Component
{
    public Crowd? crowd;

    // It is only ever seen after a good hit.
    protected override void SwitchedOn() => (crowd ??= Node.Find<Crowd>())?.Cheer(3);
}
