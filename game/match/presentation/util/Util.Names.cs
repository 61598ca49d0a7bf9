namespace LateInnings;

// Names of pitches, and the colours of players' names.
public static partial class Util
{
    private static readonly string[] _ballName =
    [
        "Ingame.Fastball", "CardSkillName.41", "CardSkillName.42", "Ingame.Curve", "CardSkillName.47", "CardSkillName.48",
        "CardSkillName.49", "CardSkillName.50", "Ingame.ChangeUp", "CardSkillName.54", "CardSkillName.55", "CardSkillName.56",
        "CardSkillName.57", "Ingame.Slider", "CardSkillName.43", "CardSkillName.44", "CardSkillName.45", "CardSkillName.46",
        "CardSkillName.51", "Ingame.Sinker", "CardSkillName.52", "CardSkillName.53", "CardSkillName.53", "CardSkillName.53",
        "CardSkillName.53",
    ];

    /// <summary>From common to legendary.</summary>
    private static readonly (int From, int To)[] rarityGradients =
        [(0xFFFFFF, 0xFFFFFF), (0xFFE013, 0xFF9250), (0xF70FFF, 0x9DD2FF), (0xFF3000, 0xFACC22)];

    /// <summary>For each 200 of a value.</summary>
    private static readonly Color[] valueColors =
        [new(0.74f, 0.74f, 0.74f), new(0.455f, 0.588f, 0.984f), new(0, 1, 0), new(1, 0.9f, 0), new(1, 0, 0)];

    public static void SetUILabelColor(Label label, int value) =>
        label.Color = valueColors[Math.Clamp(value / 200, 0, valueColors.Length - 1)];

    public static Sprite? GetSpriteCardRarityBG(GameDefine.eCardRarity rarity) => GameConfig.GetSpriteCardRarityBG(rarity);

    public static Sprite? GetSpriteCardRarityBorder(GameDefine.eCardRarity rarity) =>
        GameConfig.GetSpriteCardRarityBorder(rarity);

    public static Sprite? GetSpriteCardRarityBorderEmpty(GameDefine.eCardRarity rarity) =>
        GameConfig.GetSpriteCardRarityBorderEmpty(rarity);

    /// <summary>The key of a pitch's name by its number less one; empty for what is no kind of pitch.</summary>
    public static string GetBallTextIndex(int index) => _ballName.ElementAtOrDefault(index) ?? "";

    /// <summary>Gives a label that has a gradient the colours of a rarity.</summary>
    public static void SetGradColor(Label text, Rarity rarity)
    {
        if (text.Get<Gradient>() is not { } gradient || !Enum.IsDefined(rarity))
            return;
        var (from, to) = rarityGradients[rarity - Rarity.Common];
        (gradient.From, gradient.To) = (convertColor(from), convertColor(to));
    }
}
