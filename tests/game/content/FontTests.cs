/*
 * Compares the texts of the built-in localization table with the spare font of each East Asian
 * language and lists the characters that the font lacks.
 */
using SkiaSharp;

namespace LateInnings.Tests.Content;

public sealed class FontTests
{
    [Theory]
    [InlineData(GameDefine.eLanguage.Korea)]
    [InlineData(GameDefine.eLanguage.Japan)]
    [InlineData(GameDefine.eLanguage.China_Simplified)]
    [InlineData(GameDefine.eLanguage.China_Traditional)]
    public void The_game_brings_every_character_of_its_texts(GameDefine.eLanguage language)
    {
        var table = Bundle.BuiltIn.Load<TextAsset>("Localization/LocalizationItem_temp")!.Text;
        var texts = JsonHelper.DeserializeObject<LocalizationDataRecord>(table)!.LocalizationItem.Select(text =>
            text.In(language));
        using var face = SKTypeface.FromFile(Path.Combine(AppContext.BaseDirectory, "fonts", "spare", $"{language}.otf"));
        using var font = new SKFont(face);
        // Only characters from U+2E80 on, where the East Asian blocks begin, are checked; Latin
        // letters missing from these fonts don't count.
        var lacking =
            string.Concat(string.Concat(texts).Distinct().Where(letter => letter >= 0x2E80 && !font.ContainsGlyph(letter)));
        Assert.True(lacking == "", $"content/workshop/fonts.py has to cut the fonts anew, for {lacking}");
    }
}
