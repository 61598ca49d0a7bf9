namespace LateInnings.Engine;

/// <summary>The keys that mean something to a phone: its back key, and those that edit a text.</summary>
public enum Key
{
    /// <summary>The phone's back key: Escape.</summary>
    Back,
    Return,
    Backspace,
    Delete,
    Left,
    Right,
    Home,
    End,
    SelectAll,
    Copy,
    Cut,
    Paste,
}

/// <summary>A key that went down.</summary>
/// <param name="Key">Which one.</param>
/// <param name="Selecting">Shift was held: the caret takes the selection along.</param>
/// <param name="WholeWords">Control was held: the caret jumps over words.</param>
public readonly record struct KeyPress(Key Key, bool Selecting = false, bool WholeWords = false);
