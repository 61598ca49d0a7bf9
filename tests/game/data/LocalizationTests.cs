/*
 * Checks which text a key yields, depending on the chosen language and on where the table comes
 * from. A PlayerStand is set up for each test and disposed after it; tests store a language in
 * Preferences, open a localization bundle and ask MainManager.Localization. The program's own copy
 * answers while no usable bundle is open.
 */
namespace LateInnings.Tests;

public class LocalizationTests : IDisposable
{
    private const string Bundle = "localization.dvrn";
    /// <summary>
    /// The doubled backslash is a JSON escape, so the parsed text holds a backslash and an n, which
    /// the lookup turns into a real line break. Of the two Hit rows the first counts.
    /// </summary>
    private const string Texts =
        """
        {"LocalizationItem":[
        {"key":"Hit","Eng":"Hit\\nthe ball","Kor":"안타"},
        {"key":"Hit","Eng":"Never seen"},
        {"key":"Run","Eng":"Run","Kor":""}]}
        """;

    private readonly PlayerStand stand = new();

    public void Dispose() => stand.Dispose();

    [Theory]
    [InlineData("English", "Hit", "Hit\nthe ball")]
    [InlineData("Korea", "Hit", "안타")]
    [InlineData("Korea", "Run", "Run")]
    [InlineData("Vietnam", "Run", "Run")]
    [InlineData("Klingon", "Run", "Run")]
    [InlineData("Korea", "Steal", "Localized text not found")]
    public void A_text_is_in_the_players_language_or_else_in_English(string language, string key, string expected)
    {
        Preferences.Set("RegistLanguae", language);
        PlayerStand.OpenBundle(Bundle, ("LocalizationItem", Texts));

        Assert.Equal(expected, MainManager.Localization.GetUILocalizedValue(key));
    }

    [Fact]
    public void The_programs_own_copy_serves_until_the_bundle_is_open_and_that_until_a_newer_one_is()
    {
        var localization = MainManager.Localization;
        Assert.Equal("OK", localization.GetEngLocalizedValue("ButtonTxt.Ok"));
        // The second pass opens a bundle of the same name again, and its text must replace the
        // first one's.
        foreach (var text in (string[])["Fine", "Go on"])
        {
            PlayerStand.OpenBundle(
                Bundle, ("LocalizationItem", $$"""{"LocalizationItem":[{"key":"ButtonTxt.Ok","Eng":"{{text}}"}]}"""));
            Assert.Equal(text, localization.GetEngLocalizedValue("ButtonTxt.Ok"));
        }
    }

    [Fact]
    public void The_programs_own_copy_stands_in_for_a_damaged_table()
    {
        PlayerStand.OpenBundle(Bundle, ("LocalizationItem", """{"LocalizationItem":[{"""));

        Assert.Equal("OK", MainManager.Localization.GetEngLocalizedValue("ButtonTxt.Ok"));
    }

    [Fact]
    public void Texts_of_the_start_have_real_line_breaks_and_are_empty_when_missing()
    {
        Preferences.Set("RegistLanguae", "Spain");
        var localization = MainManager.Localization;

        Assert.Equal("Aceptar", localization.GetLocalizationIncludeBuild("ButtonTxt.Ok"));
        Assert.EndsWith("\n", localization.GetLocalizationIncludeBuild("Info.WifiUse"));
        Assert.Equal("", localization.GetLocalizationIncludeBuild("Steal"));
    }

    [Fact]
    public void A_label_shows_the_text_of_its_key()
    {
        PlayerStand.OpenBundle(Bundle, ("LocalizationItem", Texts));
        var label = new Node("label", World.Current.Persistent).Add<Label>();
        var text = label.Node.Add<LocalizedText>();
        text.key = "Run";

        // The label gets its first text during a step of the world; SetKey below changes it at
        // once, without another step.
        World.Current.Step();
        Assert.Equal("Run", label.Text);

        text.SetKey("Hit");
        Assert.Equal("Hit\nthe ball", label.Text);
    }
}
