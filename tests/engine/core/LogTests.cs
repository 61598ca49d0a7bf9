/*
 * Checks that the terminal writer leaves out details and swallows a failing terminal.
 */
namespace LateInnings.Tests.Core;

public sealed class LogTests
{
    [Fact]
    public void A_terminal_hears_no_details_and_nothing_fails_when_it_is_gone()
    {
        // Both are shared by the whole process, so they are saved here and restored in the finally
        // block, even when an assertion or a call throws.
        var (terminal, writer) = (Console.Error, Log.Writer);
        using var heard = new StringWriter();
        Log.Writer = Log.WriteToTerminal;
        try
        {
            Console.SetError(heard);
            Log.Detail("a play");
            Log.Info("a refusal");
            // The next message meets an IOException, which must not reach the caller.
            Console.SetError(new ClosedTerminal());
            Log.Info("nobody hears it");
        }
        finally
        {
            Console.SetError(terminal);
            Log.Writer = writer;
        }

        Assert.Equal("a refusal" + Environment.NewLine, heard.ToString());
    }

    private sealed class ClosedTerminal : StringWriter
    {
        public override void WriteLine(string? value) => throw new IOException("Input/output error");
    }
}
