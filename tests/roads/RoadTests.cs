/*
 * Runs the program named by the assembly's "Play" metadata in a process of its own and judges it
 * by exit code and output. The short roads must end with 0; a road sent through standard input
 * must end with 1 and name the reason.
 */
using System.Diagnostics;
using System.Reflection;

namespace LateInnings.Tests;

public sealed class RoadTests
{
    [Fact]
    public void The_short_roads_lead_to_their_ends()
    {
        var (code, output) = Play("--all", "");
        Assert.True(code == 0, output);
    }

    [Theory]
    [InlineData("start\ntap Ui_MessagePopup/\"no such button\"", "no such thing")]
    [InlineData("start\nsee Ui_MessagePopup\ntap currentStateText", "lies on top")]
    public void A_road_fails_where_a_player_would(string road, string why)
    {
        var (code, output) = Play("-", road);
        Assert.Equal(1, code);
        Assert.Contains(why, output);
    }

    private static (int Code, string Output) Play(string option, string input)
    {
        var program = typeof(RoadTests).Assembly.GetCustomAttributes<AssemblyMetadataAttribute>()
            .Single(static one => one.Key == "Play").Value!;
        var start = new ProcessStartInfo("dotnet", [program, option])
            { RedirectStandardOutput = true, RedirectStandardInput = true };
        using var process = Process.Start(start)!;
        process.StandardInput.Write(input);
        // Closing the input tells the program that the road ends here.
        process.StandardInput.Close();
        // Read before waiting for the exit, because a full pipe would block the program and
        // neither side would go on.
        var output = process.StandardOutput.ReadToEnd();
        process.WaitForExit();
        return (process.ExitCode, output);
    }
}
