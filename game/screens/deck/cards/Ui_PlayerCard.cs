/*
 * Draws a player card: portrait, background and frame by rarity, the effects of epic and legendary
 * cards, a position plate and the count of games off. The setters that take over a card go through
 * Show, which stores it in PlayerCardInfo and brings the face back to its normal look; they then
 * adjust plate, frame or count for their place. The other methods work on the stored card, so one
 * must be set first. Gray, dark and rarity effects all touch the same images, which makes their
 * order matter.
 */
using static LateInnings.GameDefine;

namespace LateInnings;

/// <summary>The face of a player card.</summary>
public class Ui_PlayerCard : UIItem
{
    /// <summary>The tint of what has been received already.</summary>
    public static readonly Color Dark = new(113 / 255f, 113 / 255f, 113 / 255f);

    private const float WidestPlate = 122;

    public Image RarityBG = null!;
    public Image RarityBorder = null!;
    public Image RarityBorder_Empty = null!;
    public Image PlayerPortrait = null!;
    public Image PlayerAura = null!;
    public Node SparksObject = null!;
    public Image Crest = null!;
    public Image PositionPlate = null!;
    public Label PositionText = null!;
    public Label DefensePositionText = null!;
    public Node GameOffObj = null!;
    public Label GameOffText = null!;
    public DummyVisual dummyVisual = null!;
    public Material? GrayScaleMaterial;
    public Material? DistortionMaterial;
    /// <summary>The tint of a card that is still to be found.</summary>
    public Color notFoundTint;

    /// <summary>
    /// Null until a setter has received a card; until then the getters answer MAX, Common, 0 or an
    /// empty string.
    /// </summary>
    public CardInfo? PlayerCardInfo;

    public void SetPlayerCard(CardInfo? card)
    {
        if (card is null)
            return;
        Show(card, emptyFrame: false);
        // A pitcher counts as SP whatever the preset. PositionKey has no key for SP or MAX, so
        // both end in HidePlayerPosition, which shows what the card can play.
        SetPlayerPosition(card.playerData is null ? ePlayerPosition.MAX
            : CardAbility.IsPitcher(card) ? ePlayerPosition.SP
            : card.GetPlayerPosition(MainManager.MyInfo.GetUserHitterPresetNo()));
        SetGameOff(card.GameOffCount);
    }

    public void SetPlayerCard_Ingame(CardInfo? card)
    {
        if (card is null)
            return;
        Show(card, emptyFrame: false);
        HidePlayerPosition();
    }

    public void SetPlayerCardAndSkill_Ingame(CardInfo? card)
    {
        // Plate and count of games off aren't touched, so on a reused face they stay as they were.
        if (card is not null)
            Show(card, emptyFrame: true);
    }

    public void SetPlayerCard_TrophyRoadReward(CardInfo? card)
    {
        if (card is null)
            return;
        Show(card, emptyFrame: true);
        HidePlayerPosition();
        SetGameOff(0);
    }

    /// <summary>Turns the card that is shown into one that the player doesn't own.</summary>
    public void SetNotFoundPlayerCard(CardInfo? card)
    {
        // The argument isn't read: frame and tint apply to the card already stored.
        ShowBorderEmpty(true);
        // Common has no effects, so this removes sparks, aura, crest and distortion, while the
        // empty frame keeps the card's own rarity.
        UpdateCard(eCardRarity.Common);
        // The tint lasts until SetDarkCard sets the colours again, as it does for the next card.
        PlayerPortrait.Color = RarityBG.Color = notFoundTint;
    }

    /// <summary>A position that has no label shows what the card can play instead.</summary>
    public void SetPlayerPosition(ePlayerPosition position)
    {
        if (PositionKey(position) is { Length: > 0 } key)
            ShowPlate(PositionText, DeckTexts.Of(key), PlateOf(position));
        else
            HidePlayerPosition();
    }

    /// <summary>Shows what the card can play in place of where it plays.</summary>
    public void HidePlayerPosition()
    {
        // Without a card the type is MAX, which has the plate for any position. An empty key gives
        // an empty text, and ShowPlate then hides the plate.
        var type = PlayerCardInfo?.GetDefenseTypeDefault() ?? DefenseTypeDefault.MAX;
        var key = DeckTexts.DefenseTypeKey(type);
        ShowPlate(DefensePositionText, key == "" ? "" : DeckTexts.Of(key), PlateOf(type));
    }

    public void SetPlayerPitcherPosition() => ShowPlate(PositionText, "P", PlateOf(DefenseTypeDefault.P));

    public void SetGameOff(int count)
    {
        GameOffObj.IsOn = count >= 1;
        if (count >= 1)
            DeckTexts.Show(GameOffText, "Deck.Gameoff", count);
    }

    public void SetDarkCard(bool isDark)
    {
        RarityBG.Color = RarityBorder_Empty.Color = PlayerPortrait.Color = isDark ? Dark : Color.White;
        // A dark card loses its effects; a light one gets back those of its own rarity.
        UpdateCard(isDark ? eCardRarity.Common : GetPlayerCardRarity());
    }

    public void ShowBorderEmpty(bool view)
    {
        // The sprite depends on the stored card's rarity, so the card has to be stored before.
        RarityBorder_Empty.Sprite = GameConfig.GetSpriteCardRarityBorderEmpty(GetPlayerCardRarity());
        RarityBorder_Empty.Node.IsOn = view;
        RarityBorder.Node.IsOn = !view;
    }

    /// <summary>
    /// False clears RarityBG's material too, including the distortion of a legendary card that
    /// UpdateCard puts there.
    /// </summary>
    public void SetGrayScale(bool isGray) =>
        RarityBG.Material = RarityBorder.Material = PlayerPortrait.Material = Crest.Material = isGray ? GrayScaleMaterial : null;

    public void SetRayCastTarget(bool onoff) => dummyVisual.TakesTouches = onoff;

    /// <summary>
    /// Reads rarity and position again from the stored card. ShowPlate isn't called, so the plate's
    /// width, sprite and visibility stay as they are.
    /// </summary>
    public void UpdatePlayerCardUI()
    {
        ShowRarity();
        var key = PositionKey(GetPlayerPosition(MainManager.MyInfo.GetUserHitterPresetNo()));
        PositionText.Text = key == "" ? "" : DeckTexts.Of(key);
    }

    public CardInfo? GetPlayerCardInfo() => PlayerCardInfo;

    public eCardType GetPlayerCardType() => PlayerCardInfo?.playerData?.GetPlayerType() ?? eCardType.MAX;

    public eCardRarity GetPlayerCardRarity() => PlayerCardInfo?.playerData?.GetPlayerRarity() ?? eCardRarity.Common;

    public ePlayerPosition GetPlayerPosition(int preset) => PlayerCardInfo?.GetPlayerPosition(preset) ?? ePlayerPosition.MAX;

    public string GetPlayerCardNameID() => PlayerCardInfo?.playerData?.NameId ?? "";

    /// <summary>
    /// A card without a table row counts as level 0, the same as no card.
    /// </summary>
    public int GetCardLevel() => PlayerCardInfo is { playerData: not null } card ? card.Level : 0;

    public int GetCardEXP() => PlayerCardInfo is { playerData: not null } card ? card.Exp : 0;

    /// <summary>
    /// 0 when no row fits the card's level, which CardLevelBar.CanRise takes as unable to rise.
    /// </summary>
    public int GetLevelUpNeedCard() => PlayerCardInfo is { } card ? CardAbility.RowOf(card)?.LvupExp ?? 0 : 0;

    /// <summary>
    /// The type is HItter only when a card is stored, so the null-forgiving access holds; pitchers
    /// and an empty face give 0.
    /// </summary>
    public int GetDeckNo() =>
        GetPlayerCardType() == eCardType.HItter ? PlayerCardInfo!.GetDeckPreset(MainManager.MyInfo.GetUserHitterPresetNo()) : 0;

    public long GetDeckItemID(int preset) => PlayerCardInfo?.GetDeckItemID(preset) ?? 0;

    private static string PositionKey(ePlayerPosition position) => position switch
    {
        ePlayerPosition.B3 => "Deck.Position01",
        ePlayerPosition.Cf => "Deck.Position02",
        ePlayerPosition.B2 => "Deck.Position03",
        ePlayerPosition.Ss => "Deck.Position04",
        ePlayerPosition.Rf => "Deck.Position05",
        ePlayerPosition.Lf => "Deck.Position06",
        ePlayerPosition.C => "Deck.Position07",
        ePlayerPosition.B1 => "Deck.Position08",
        _ => "",
    };

    private static string PlateOf(ePlayerPosition position) => PlateOf(FieldGroups.Of(position));

    private static string PlateOf(DefenseTypeDefault type) => type switch
    {
        DefenseTypeDefault.C => "position_plate_catcher",
        DefenseTypeDefault.IF => "position_plate_infield",
        DefenseTypeDefault.OF => "position_plate_outfield",
        DefenseTypeDefault.P => "position_plate_pitcher",
        _ => "position_plate_any",
    };

    private void Show(CardInfo card, bool emptyFrame)
    {
        // Comes first, since the steps below read the rarity from the stored card.
        PlayerCardInfo = card;
        ShowRarity();
        PlayerPortrait.Sprite = card.playerData is { } row
            ? MainManager.AssetBundle.ResourcesLoad<Sprite>("PlayerPortrait", row.PortraitTag)
            : null;
        // Without a portrait the image is hidden instead of being drawn without a sprite.
        PlayerPortrait.IsVisible = PlayerPortrait.Sprite != null;
        ShowBorderEmpty(emptyFrame);
        // Must come before SetDarkCard: this clears RarityBG's material, and UpdateCard then gives
        // a legendary card its distortion. The other way round the distortion would be lost.
        SetGrayScale(false);
        SetDarkCard(false);
    }

    private void ShowRarity()
    {
        RarityBG.Sprite = GameConfig.GetSpriteCardRarityBG(GetPlayerCardRarity());
        RarityBorder.Sprite = GameConfig.GetSpriteCardRarityBorder(GetPlayerCardRarity());
    }

    /// <summary>The plate is as wide as its word needs. A long word is drawn closer, as the crest stands beside it.</summary>
    private void ShowPlate(Label label, string text, string plate)
    {
        // Both labels share one plate, so only the one passed in is on.
        PositionText.Node.IsOn = label == PositionText;
        DefensePositionText.Node.IsOn = label == DefensePositionText;
        label.Text = text;
        PositionPlate.Node.IsOn = text != "";
        PositionPlate.Sprite = MainManager.UI.GetAtlas("Card", plate);
        // Measured after the text is set, with 40 added as margin.
        var wanted = label.PreferredSize.X + 40;
        // A word 60 wide wants 100 and gets the least width, 110; one of 100 wants 140 and gets
        // 122.
        PositionPlate.Node.Box.Width = Math.Clamp(wanted, 110, WidestPlate);
        // Only the width shrinks: at 140 wanted the scale is 122 / 140, about 0.87, while up to
        // 122 it stays 1.
        label.Node.LocalScale = new System.Numerics.Vector3(Math.Min(1, WidestPlate / wanted), 1, 1);
    }

    /// <summary>The effects of a rarity.</summary>
    private void UpdateCard(eCardRarity rarity)
    {
        var (isEpic, isLegendary) = (rarity == eCardRarity.Epic, rarity == eCardRarity.Legendary);
        SparksObject.IsOn = isEpic;
        PlayerAura.Node.IsOn = isLegendary;
        // The aura repeats the portrait, so the portrait's sprite must be set before.
        PlayerAura.Sprite = PlayerPortrait.Sprite;
        // Replaces whatever material was there, gray included.
        RarityBG.Material = isLegendary ? DistortionMaterial : null;
        Crest.Node.IsOn = isEpic || isLegendary;
        if (!Crest.Node.IsOn)
            return;
        Crest.Sprite = MainManager.UI.GetAtlas("Card", isEpic ? "card_hero_crest" : "card_legend_crest");
        // Takes the size of the sprite just set, so it has to follow that line.
        Crest.SetNativeSize();
    }
}
