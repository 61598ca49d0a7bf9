/*
 * Gives callers the members of a player card's list item, with setters that do nothing and queries
 * that answer with constants. Nothing passed in is kept: after SetPlayerCard, GetPlayerCardInfo
 * still gives null, DeckItemID gives 0 and isUpgradeAble gives false.
 */
namespace LateInnings;

/// <summary>A player card in a list.</summary>
public class UI_DeckItem : UIItem
{
    public float expDirectionSpeed = 1;
    public bool isCardGray;

    public void SetPlayerCard(CardInfo card, Action<UI_DeckItem>? callback = null) { }

    public void SetNotFoundPlayerCard(CardInfo card) { }

    /// <summary>
    /// Null whatever was set, so a caller has to check it.
    /// </summary>
    public CardInfo? GetPlayerCardInfo() => null;

    public long DeckItemID(int preset) => 0;

    public void SetCardInfo() { }

    public void SetCardLevel(int level) { }

    public void SetNewMark(bool view) { }

    public void SetCardGray(bool gray) { }

    public void ShowRarityBorderEmpty(bool view) { }

    public void DisableCardButton() { }

    public void HidePlayerPosition() { }

    public void HideGameOff() { }

    public void HideLevelObject() { }

    public void StopShakeDeckItem() { }

    public void SetExpDirection(int start, int end) { }

    public void StartEXPDirection() { }

    public void DisableAnimator() { }

    public void DisableAnimatorInit() { }

    public bool isUpgradeAble() => false;
}
