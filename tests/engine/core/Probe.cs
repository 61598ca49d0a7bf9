/*
 * Writes each call it receives, with its node's name, into a static diary, so the order across
 * several probes can be compared. The list outlives a test and has to be cleared.
 */
namespace LateInnings.Tests.Core;

/// <summary>A component that writes down what happens to it.</summary>
public class Probe : Component
{
    public static List<string> Diary { get; } = [];

    public Action? OnStep { get; set; }

    public void Note(string what) => Diary.Add($"{Name} {what}");

    protected override void Created() => Note("created");

    protected override void SwitchedOn() => Note("on");

    protected override void FirstStep() => Note("first");

    protected override void Step()
    {
        // Written before OnStep runs, so whatever the callback causes follows it in the diary.
        Note("step");
        OnStep?.Invoke();
    }

    protected override void LateStep() => Note("late");

    protected override void FocusChanged(bool focused) => Note(focused ? "back" : "left alone");

    protected override void SwitchedOff() => Note("off");

    protected override void Destroyed() => Note("destroyed");
}
