namespace LateInnings;

/// <summary>Where the store lets the player pay. The empty card is for trying out what happens then.</summary>
public class PaymentSheet : UIPopup
{
    public Label product = null!;
    public Label price = null!;
    public Toggle goodCard = null!;
    public Toggle emptyCard = null!;

    private Action<PurchaseFailure?>? answer;

    /// <summary>Hears why nothing was paid, or nothing when it was.</summary>
    public static void Ask(StoreProduct product, Action<PurchaseFailure?> answer)
    {
        if (MainManager.Popup.OpenPopup<PaymentSheet>() is not { } sheet)
        {
            answer(PurchaseFailure.PurchasingUnavailable);
            return;
        }
        MainManager.Localization.SetFont(sheet.product);
        sheet.product.Text = product.title is [var first, .. var rest] ? char.ToUpperInvariant(first) + rest : "";
        sheet.price.Text = product.priceText;
        sheet.goodCard.IsOn = true;
        sheet.answer = answer;
    }

    public override void CloseUI() => End(PurchaseFailure.UserCancelled);

    /// <summary>Whoever takes the sheet away has cancelled the payment. He hears of that when he is done.</summary>
    protected override void Destroyed()
    {
        base.Destroyed();
        if (answer is { } told)
            MainManager.Network.After(0, () => told(PurchaseFailure.UserCancelled));
    }

    private void Pay() => End(emptyCard.IsOn ? PurchaseFailure.PaymentDeclined : null);

    private void End(PurchaseFailure? failure)
    {
        base.CloseUI();
        var told = answer;
        answer = null;
        told?.Invoke(failure);
    }
}
