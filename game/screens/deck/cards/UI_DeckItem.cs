/*
 * Joins a player card's face and its level bar into one list entry that can be tapped.
 * SetPlayerCard fills both and clears the marks left by the card before, so it has to run before
 * the setters that alter the look. The card is kept in PlayerCard, which the queries read, and a
 * tap hands the item itself to ClickEvent.
 */
namespace LateInnings;

/// <summary>A player card in a list.</summary>
public class UI_DeckItem : CardItem
{
    public Ui_PlayerCard PlayerCard = null!;
    public Node ShineDirection = null!;
    public Node isNewMark = null!;
    public Node AbilityObject = null!;
    public Label AbilityValue = null!;
    public ProgressBar AbilitySlider = null!;

    public Action<UI_DeckItem>? ClickEvent;
    public bool isCardGray;

    /// <summary>Nothing of the card before it stays.</summary>
    public void SetPlayerCard(CardInfo? card, Action<UI_DeckItem>? clickEvent = null)
    {
        // On null the earlier card and its click handler stay.
        if (card is null)
            return;
        PlayerCard.Node.IsOn = true;
        PlayerCard.SetPlayerCard(card);
        PlayerCard.SetRayCastTarget(false);
        LevelObject.Show(card);
        // The flag can be reset without SetCardGray, because the face has just cleared its gray
        // materials itself.
        StadiumOpenObject.IsOn = isNewMark.IsOn = isCardGray = false;
        ShineDirection.IsOn = PlayerCard.GetPlayerCardRarity() == GameDefine.eCardRarity.Legendary;
        ClickEvent = clickEvent;
    }

    /// <summary>Turns the card that is shown into one that the player doesn't own.</summary>
    public void SetNotFoundPlayerCard(CardInfo card)
    {
        HideLevelObject();
        // The face doesn't read this argument but dims the card it already holds, so SetPlayerCard
        // must have run with the same card; only the lock reads it.
        PlayerCard.SetNotFoundPlayerCard(card);
        ShineDirection.IsOn = false;
        ShowLock(card.GetCardOpenStadium(), "Info.StadiumNum");
    }

    public CardInfo? GetPlayerCardInfo() => PlayerCard.PlayerCardInfo;

    public long DeckItemID(int preset) => PlayerCard.GetDeckItemID(preset);

    /// <summary>
    /// A card at level 5 with 20 of 20 copies can rise; at level 13, or when the need is 0, it
    /// can't.
    /// </summary>
    public override bool isUpgradeAble() =>
        CardLevelBar.CanRise(PlayerCard.GetCardLevel(), PlayerCard.GetCardEXP(), PlayerCard.GetLevelUpNeedCard());

    public void SetCardInfo()
    {
        ShowLevelObject();
        AbilityObject.IsOn = false;
    }

    public void SetCardLevel(int level) => LevelObject.ShowLevel(level);

    /// <summary>
    /// The count also becomes the need, so below the top level 30 reads 30/30 with a full bar.
    /// </summary>
    public void SetUpgradeDirectionExp(int exp) => LevelObject.ShowExp(exp, exp);

    public void SetAbilityInfoEx(float value)
    {
        AbilityValue.Text = DeckTexts.Number((int)value);
        AbilitySlider.Value = (int)value;
    }

    public void SetNewMark(bool isNew) => isNewMark.IsOn = isNew;

    public void SetCardGray(bool isGray)
    {
        if (isGray != isCardGray)
            PlayerCard.SetGrayScale(isGray);
        isCardGray = isGray;
    }

    public void ShowRarityBorderEmpty(bool view) => PlayerCard.ShowBorderEmpty(view);

    public void HidePlayerPosition() => PlayerCard.HidePlayerPosition();

    public void HideGameOff() => PlayerCard.SetGameOff(0);

    /// <summary>The level's number stays, the bar goes.</summary>
    public void HideLevelObject() => LevelObject.ShowBar(false);

    public void ShowLevelObject() => LevelObject.ShowBar(true);

    public void HideLevelUpAbleObject() => LevelObject.ShowArrow(false);

    public void ShakeDeckItem() => Shake(true);

    public void StopShakeDeckItem() => Shake(false);

    public void OnClickDeckItem() => ClickEvent?.Invoke(this);
}
