using System.Runtime.InteropServices;

namespace LateInnings.Engine;

/// <summary>
/// The memory that pictures and sounds take from the C library. The usual one of Linux keeps what is freed, for each thread
/// apart and as much as its largest picture took, so the program would hold more with every match. Others need no help.
/// </summary>
public static partial class NativeHeap
{
    // As the library numbers its settings.
    private const int SpareLimit = -1, OwnMappingFrom = -3;

    /// <summary>More than a layer of the window takes: what comes and goes in each frame stays at hand.</summary>
    private const int Large = 4 << 20;

    private static readonly bool s_hoards = OperatingSystem.IsLinux()
        && NativeLibrary.TryGetExport(NativeLibrary.GetMainProgramHandle(), "malloc_trim", out _)
        && Set(SpareLimit, Large) != 0 && Set(OwnMappingFrom, Large) != 0;

    /// <summary>Hands what is free back to the system, while the game goes on.</summary>
    public static Task GiveBack() => !s_hoards ? Task.CompletedTask : Task.Run(static () =>
    {
        GC.WaitForPendingFinalizers();
        _ = Trim(0);
    });

    /// <summary>
    /// The same after many pictures were dropped at once. The collector sees only their small handles, and may not come for hours.
    /// </summary>
    public static Task CollectAndGiveBack() => Task.Run(static async () =>
    {
        var before = GC.GetGCMemoryInfo(GCKind.Background).Index;
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
        for (var looks = 0; looks < 50 && GC.GetGCMemoryInfo(GCKind.Background).Index == before; looks++)
        {
            await Task.Delay(100).ConfigureAwait(false);
        }

        await GiveBack().ConfigureAwait(false);
    });

    [LibraryImport("libc", EntryPoint = "mallopt")]
    private static partial int Set(int setting, int value);

    [LibraryImport("libc", EntryPoint = "malloc_trim")]
    private static partial int Trim(nuint kept);
}
