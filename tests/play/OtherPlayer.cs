/*
 * Talks to a child process over its standard streams: a step goes out as its line number and text,
 * and "step taken" comes back once it has succeeded. Hand counts _open up and Hear counts it down
 * on another thread, hence the Interlocked calls. In the child, Serve plays on the main thread
 * while Listen waits for input on a background one. A failed step ends the child, which the first
 * player notices through HasFailed.
 */
using System.Collections.Concurrent;
using System.Diagnostics;

namespace LateInnings.Play;

/// <summary>A second player on the same services: this program once more, which reads its steps from the first.</summary>
internal sealed class OtherPlayer : IDisposable
{
    private const string Done = "step taken";

    private readonly Process _process;
    private int _open;

    public OtherPlayer(PlayOptions options, string services, TimeSpan shift)
    {
        var start = options.Again("--join", services);
        start.RedirectStandardInput = true;
        _process = Process.Start(start)!;
        _process.OutputDataReceived += (_, line) => Hear(line.Data);
        _process.BeginOutputReadLine();
        Hand(new RoadStep(0, "pace 1"));
        Hand(new RoadStep(0, $"later {shift}"));
    }

    /// <summary>
    /// A child that has exited won't answer any more, so it doesn't count as busy; a wait on this
    /// would otherwise not end.
    /// </summary>
    public bool IsBusy => Volatile.Read(ref _open) > 0 && !_process.HasExited;

    public bool HasFailed => _process.HasExited;

    /// <summary>Being the second player: takes steps as they come, and lets the game run between them.</summary>
    public static int Serve(PlayOptions options)
    {
        using var steps = new BlockingCollection<RoadStep>();
        new Thread(() => Listen(steps)) { IsBackground = true }.Start();
        using var walker = new Walker(options, "other");
        while (!steps.IsCompleted)
        {
            if (!steps.TryTake(out var step))
            {
                walker.Idle();
            }
            else if (walker.Try(step))
            {
                Console.WriteLine(Done);
            }
            else
            {
                return 1;
            }
        }
        return 0;
    }

    public void Hand(RoadStep step)
    {
        if (HasFailed)
        {
            throw new RoadFailure("the second player failed");
        }

        // Counted before the line is sent, so the answer can't arrive ahead of its step.
        Interlocked.Increment(ref _open);
        _process.StandardInput.WriteLine($"{step.Line} {step.Text}");
    }

    public void Dispose()
    {
        // The end of the input ends Listen and then Serve; a child that needs more than 3 seconds
        // for it is killed.
        _process.StandardInput.Close();
        if (!_process.WaitForExit(TimeSpan.FromSeconds(3)))
        {
            _process.Kill();
        }

        _process.Dispose();
    }

    private static void Listen(BlockingCollection<RoadStep> steps)
    {
        // "0 pace 1" splits into "0" and "pace 1". The end of the input, or a line without a
        // space, ends the loop.
        while (Console.ReadLine()?.Split(' ', 2) is [var line, var text])
        {
            steps.Add(new RoadStep(int.Parse(line), text));
        }

        steps.CompleteAdding();
    }

    private void Hear(string? line)
    {
        if (line == Done)
        {
            Interlocked.Decrement(ref _open);
        }
        else if (line is not null)
        {
            Console.WriteLine(line);
        }
    }
}
