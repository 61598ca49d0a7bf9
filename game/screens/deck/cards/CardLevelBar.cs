using System.Globalization;

namespace LateInnings;

/// <summary>The foot of a card: its level, the copies collected towards the next one, and the arrow when they suffice.</summary>
public class CardLevelBar : Component
{
    public const int TopLevel = 13;

    /// <summary>The part of the bar that lies under the badge.</summary>
    private const float Covered = 0.16f;

    public Image LevelBadge = null!;
    public Label LevelText = null!;
    public Node ExpSlider = null!;
    public Label ExpText = null!;
    public Image ExpBG = null!;
    public Image ExpFG = null!;
    public Node LevelUpAble = null!;
    public Node LevelUpAbleGauge = null!;

    /// <summary>Gear never shows the arrow.</summary>
    public bool hasArrow = true;
    public Color levelInk;
    public Color topLevelInk;
    /// <summary>1 fills in one second.</summary>
    public float expDirectionSpeed = 1;

    private int level;
    private int needed;
    private bool isLegendary;
    private int shownExp;
    private float startExp;
    private float endExp;
    private float expDirectionTime;

    public bool isStartExpDirection { get; private set; }

    private bool IsTop => level >= TopLevel;

    private bool IsFull => CanRise(level, shownExp, needed);

    public static bool CanRise(int level, int exp, int needed) => level < TopLevel && needed > 0 && exp >= needed;

    public void Show(CardInfo card) => Show(
        card.Level, card.Exp, CardAbility.RowOf(card)?.LvupExp ?? 0, card.playerData?.GetPlayerRarity() ?? default);

    public void Show(GearInfo gear) =>
        Show(gear.GearLevel, gear.GearEXP, gear.GetGearLevelupNeedExp(), gear.GearData?.GetGearRarity() ?? default);

    public void Show(int cardLevel, int exp, int neededExp, GameDefine.eCardRarity rarity)
    {
        (level, needed, isLegendary) = (cardLevel, neededExp, rarity == GameDefine.eCardRarity.Legendary);
        isStartExpDirection = false;
        Node.IsOn = true;
        ExpSlider.IsOn = true;
        LevelBadge.Sprite = MainManager.UI.GetAtlas("Card", IsTop ? "level_badge_max" : "level_badge");
        LevelText.Color = IsTop ? topLevelInk : levelInk;
        ShowLevel(level);
        ShowExp(exp);
    }

    public void ShowLevel(int number) => LevelText.Text = DeckTexts.Number(number);

    /// <summary>The level stays; the arrow comes and goes with the bar.</summary>
    public void ShowBar(bool view)
    {
        Node.IsOn = true;
        ExpSlider.IsOn = view;
        ShowArrow(view && IsFull);
    }

    public void ShowArrow(bool view) => LevelUpAble.IsOn = LevelUpAbleGauge.IsOn = view && hasArrow;

    public void ShowExp(int exp, int neededExp)
    {
        needed = neededExp;
        ShowExp(exp);
    }

    /// <summary>Stands at the beginning of a fill, upwards or downwards, until it is started.</summary>
    public void SetExpDirection(float start, float end)
    {
        (startExp, endExp) = (Math.Max(0, start), Math.Max(0, end));
        (expDirectionTime, expDirectionSpeed) = (0, 1);
        ShowExp((int)startExp);
    }

    public void StartEXPDirection()
    {
        isStartExpDirection = true;
        MainManager.Sound.PlayOneShotSound("Card Gage Sound");
    }

    protected override void Step()
    {
        if (!isStartExpDirection)
            return;
        expDirectionTime += Clock.Step * expDirectionSpeed;
        var exp = (int)float.Lerp(startExp, endExp, Math.Min(expDirectionTime, 1));
        if (exp != shownExp)
            ShowExp(exp);
        if (expDirectionTime < 1)
            return;
        (isStartExpDirection, expDirectionTime) = (false, 0);
        if (IsFull)
            MainManager.Sound.PlayOneShotSound("Arrow Bounce Sound");
        MainManager.UI.SendUIEvent(GameDefine.eUIEvnet.CardExpDirectionEnd);
    }

    private void ShowExp(int exp)
    {
        shownExp = exp;
        if (!IsTop)
            ExpText.Text = string.Create(CultureInfo.InvariantCulture, $"{exp}/{needed}");
        else
            DeckTexts.Show(ExpText, exp < 1 ? "Shop.MaxLevel" : "ButtonTxt.Max");
        if (IsTop && exp >= 1)
            ExpText.Text += " " + DeckTexts.Gain(exp);

        ExpFG.Fill = FillOf(IsTop ? 1 : Math.Clamp(exp / (float)Math.Max(1, needed), 0, 1));
        SetSliderBG();
        ShowArrow(ExpSlider.IsOn && IsFull);
    }

    /// <summary>The badge narrows towards its foot: without a copy, a scrap of the fill would look out beside it.</summary>
    private static float FillOf(float share) => share > 0 ? float.Lerp(Covered, 1, share) : 0;

    /// <summary>Green when the card can rise, gold for legends and at the top, otherwise blue.</summary>
    private void SetSliderBG()
    {
        var look = IsFull ? "03" : isLegendary || IsTop ? "02" : "01";
        ExpBG.Sprite = MainManager.UI.GetAtlas("Card", "Ui_Deck_Card_Gauge_Frame" + look);
        ExpFG.Sprite = MainManager.UI.GetAtlas("Card", "Ui_Deck_Card_Gauge_" + look);
    }
}
