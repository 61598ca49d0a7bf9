namespace LateInnings;

/// <summary>The two colours by which a mode is known.</summary>
public static class ModeColors
{
    public static void Paint(Gradient gradient, int mode)
    {
        if (MainManager.Database.LoadModeSettingDataByIndex(mode) is { } row)
            (gradient.From, gradient.To) = (Read(row.ColorCode1), Read(row.ColorCode2));
    }

    private static Color Read(string code) => GameConfig.GetColor(code.TrimStart('#'));
}
