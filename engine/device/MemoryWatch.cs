namespace LateInnings.Engine;

/// <summary>Looks from time to time whether the machine runs out of memory, and tells it once.</summary>
internal sealed class MemoryWatch
{
    private const double SecondsBetweenLooks = 10;

    private double _nextLook;
    private bool _wasLow;

    public void Look(double now)
    {
        if (now < _nextLook)
        {
            return;
        }

        _nextLook = now + SecondsBetweenLooks;
        var memory = GC.GetGCMemoryInfo();
        var isLow = memory.MemoryLoadBytes > memory.HighMemoryLoadThresholdBytes;
        if (isLow && !_wasLow)
        {
            Device.LowMemory.Send();
        }

        _wasLow = isLow;
    }
}
