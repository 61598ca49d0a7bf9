/*
 * Plays through an array of gained cards and gear, then closes the window. SetDirection notes the
 * copies held and shows the first entry; Show puts up an entry, starts its bar through FillBar and
 * plays the entrance. Once the CardExpDirectionEnd event has set StartDirect, Update waits for
 * DirectingTime and shows the next. Show resets the order, flag and timer together, so each entry
 * starts its wait from zero.
 */
namespace LateInnings;

/// <summary>New cards, one after another, each with its bar filling. It closes by itself.</summary>
public class Ui_CardAcquisitionDirect : UIWindow
{
    public Label CardNameText = null!;
    public Label CardAmountText = null!;
    public UI_DeckItem playerCard = null!;
    public Ui_GearDeckItem gearCard = null!;
    public Node LegendEffect = null!;
    public AnimationPlayer ProductInAni = null!;
    /// <summary>Seconds between a bar's end and the next card.</summary>
    public float DirectingTime = 1;

    /// <summary>With the copies that the player held before; none for what is new to him.</summary>
    private (CardItemDto Item, int? Held)[] gains = [];
    private int DirectionOrder;
    private bool StartDirect;
    private float calcDirectingTime;

    public override void Initialize()
    {
        base.Initialize();
        // When the entrance ends, the bar is started again from the held count.
        ProductInAni.Ended.Add(_ => FillBar());
        playerCard.DisableCardButton();
        gearCard.DisableCardButton();
        gearCard.DisableAnimator();
    }

    /// <summary>To be called before the cards are given to the player.</summary>
    public void SetDirection(CardItemDto[]? cards)
    {
        // The held copies are read for all entries up front, since they would no longer be the old
        // counts once the cards are given. A null array becomes an empty one, and Show then closes
        // the window at once.
        gains = Array.ConvertAll(cards ?? [], static item => (item, CopiesHeld(item.CardDataIndex)));
        Show(0);
    }

    /// <summary>
    /// The flag is only ever raised here, so other events that follow don't cancel the wait.
    /// </summary>
    public override void OnRecieveEvent(GameDefine.eUIEvnet uiEvent) =>
        StartDirect |= uiEvent == GameDefine.eUIEvnet.CardExpDirectionEnd;

    public override void Update()
    {
        base.Update();
        if (StartDirect && (calcDirectingTime += Clock.Step) >= DirectingTime)
            Show(DirectionOrder + 1);
    }

    /// <summary>
    /// Null means not owned, which differs from owned with 0 copies; the amount in Show depends on
    /// that.
    /// </summary>
    private static int? CopiesHeld(int index) => MainManager.Database.LoadPlayerData(index) != null
        ? MainManager.MyInfo.GetUserCardByCardIndex(index)?.Exp
        : MainManager.MyInfo.GetUserGearByGearIndex(index)?.GearEXP;

    private void Show(int order)
    {
        (DirectionOrder, StartDirect, calcDirectingTime) = (order, false, 0);
        if (order >= gains.Length)
        {
            MainManager.UI.CloseWindow<Ui_CardAcquisitionDirect>();
            return;
        }
        var (item, held) = gains[order];
        var card = MainManager.Database.LoadPlayerData(item.CardDataIndex);
        (playerCard.Node.IsOn, gearCard.Node.IsOn) = (card != null, card == null);
        var (nameKey, rarity) = card != null ? ShowCard(card) : ShowGear(item.CardDataIndex);
        CardNameText.Text = nameKey == "" ? "" : DeckTexts.Of(nameKey);
        LegendEffect.IsOn = rarity == GameDefine.eCardRarity.Legendary;
        // The first copy of a new card becomes the card itself.
        CardAmountText.Text = "X" + DeckTexts.Number(item.exp - (held ?? -1));
        FillBar();
        ProductInAni.Play("Product_In");
    }

    private (string NameKey, GameDefine.eCardRarity Rarity) ShowCard(CardBaseData row)
    {
        // A card that isn't owned yet is shown at its starting level with no copies.
        playerCard.SetPlayerCard(
            MainManager.MyInfo.GetUserCardByCardIndex(row.Idx) ?? new CardInfo(0, row.Idx, row.StartLevel, 0));
        playerCard.SetCardInfo();
        playerCard.HidePlayerPosition();
        return (row.NameId, row.GetPlayerRarity());
    }

    private (string NameKey, GameDefine.eCardRarity Rarity) ShowGear(int index)
    {
        var row = MainManager.Database.LoadGearBaseData(index);
        gearCard.SetGear(MainManager.MyInfo.GetUserGearByGearIndex(index) ?? new GearInfo(0, index, row?.StartLevel ?? 1, 0));
        return (row?.NameId ?? "", row?.GetGearRarity() ?? default);
    }

    private void FillBar()
    {
        // Past the last entry there is nothing to fill, and an animation that ends then must not
        // read beyond the array.
        if (DirectionOrder >= gains.Length)
            return;
        CardItem shown = playerCard.Node.IsOn ? playerCard : gearCard;
        shown.SetExpDirection(gains[DirectionOrder].Held ?? 0, gains[DirectionOrder].Item.exp);
        shown.StartEXPDirection();
    }
}
