using System.Runtime.InteropServices;

namespace LateInnings.Engine;

/// <summary>The memory that pictures and sounds take from the C library.</summary>
internal static class NativeHeap
{
    private static readonly nint s_trim =
        OperatingSystem.IsLinux() && NativeLibrary.TryGetExport(NativeLibrary.GetMainProgramHandle(), "malloc_trim", out var trim)
            ? trim
            : 0;

    /// <summary>
    /// Hands what is free back to the system, while the game goes on. The usual library of Linux would keep it, for each
    /// thread apart, and so hold more with every match; the others give it back by themselves.
    /// </summary>
    public static void GiveBack()
    {
        if (s_trim != 0)
        {
            Task.Run(Trim);
        }
    }

    private static unsafe void Trim()
    {
        GC.WaitForPendingFinalizers();
        ((delegate* unmanaged<nuint, int>)s_trim)(0);
    }
}
