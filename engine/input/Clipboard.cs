namespace LateInnings.Engine;

/// <summary>The text that the player copied last, here or in another program.</summary>
public static class Clipboard
{
    private static string s_text = "";

    /// <summary>How the program reaches the system's clipboard. Without it the game has one of its own.</summary>
    public static (Func<string> Read, Action<string> Write)? System { get; set; }

    public static string Text
    {
        get => System is { } system ? system.Read() : s_text;
        set
        {
            s_text = value;
            System?.Write(value);
        }
    }
}
