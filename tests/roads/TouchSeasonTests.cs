/*
 * Has the program named by the "Season" metadata play a season by touch, and passes if its report
 * contains "Nothing went wrong"; otherwise the report is the failure's message.
 */
using System.Diagnostics;
using System.Reflection;

namespace LateInnings.Tests;

/// <summary>Whole matches with nothing but a finger. Four of them cover the four ways of pitching.</summary>
public sealed class TouchSeasonTests
{
    [Theory]
    [InlineData("touch 4")]
    [InlineData("touch rough 4")]
    public void Nothing_goes_wrong(string season)
    {
        var program = typeof(TouchSeasonTests).Assembly.GetCustomAttributes<AssemblyMetadataAttribute>()
            .Single(static one => one.Key == "Season").Value!;
        var start = new ProcessStartInfo(program + (OperatingSystem.IsWindows() ? ".exe" : ""), season) { RedirectStandardOutput = true };
        // Lets the .NET runtime of the program count on two processors, whatever the machine has.
        start.Environment["DOTNET_PROCESSOR_COUNT"] = "2";
        using var process = Process.Start(start)!;
        // Returns only when the program's output closes, so the report is complete.
        var report = process.StandardOutput.ReadToEnd();
        Assert.True(report.Contains("Nothing went wrong"), report);
    }
}
