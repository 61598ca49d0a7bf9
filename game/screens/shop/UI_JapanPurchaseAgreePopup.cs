/*
 * Runs one popup in two modes: SetSelectTypeObject shows the choice of age, and SetAlarmObject
 * shows the month's total against the limit. Each stores the action to run next in OnClickOkEvent,
 * replacing the one before. Choosing an age resets the stored marks and then invokes that action,
 * which may call SetAlarmObject on this same popup; OK invokes it and closes. Closing by any route
 * through CloseUI writes the marks.
 */
namespace LateInnings;

/// <summary>Asks for the player's age, and tells him before each purchase how much of the month's limit is left.</summary>
public class UI_JapanPurchaseAgreePopup : UIPopup
{
    /// <summary>The age that has no limit.</summary>
    public const int Adult = 3;
    private const string Amount = "PopUp_PaymentLimitJPOnly_Value_1";

    public Label PopupTitleText = null!;
    public Node SelectTypeObject = null!;
    public Node AlarmPopup = null!;
    public Label AlarmDesc = null!;
    public Label ThisMonthPurchaseValue = null!;
    public Label CurrentLimitPurchaseValue = null!;
    public Node OkButton = null!;
    public Node CancelButton = null!;
    public Node CloseButton = null!;
    public Color overLimitColor;

    private Action? OnClickOkEvent;

    public void SetSelectTypeObject(Action? next)
    {
        DeckTexts.Show(PopupTitleText, "PopUp_AgeSelectionJPOnly_Title");
        (SelectTypeObject.IsOn, AlarmPopup.IsOn) = (true, false);
        OnClickOkEvent = next;
    }

    /// <param name="isOver">The purchase would reach the limit.</param>
    public void SetAlarmObject(int type, decimal total, decimal limit, bool isOver, Action? next)
    {
        var marks = ClientCheckValues.Instance;
        // A new month starts the stored total from 0. The labels below use the total that was
        // passed in.
        if (marks.HasMonthTurned())
            marks.JapanTotalPayPurchaseValue = 0;
        if (type is 1 or 2)
            DeckTexts.Show(
                PopupTitleText, isOver ? "PopUp_PaymentLimitOverJPOnly_Title_1" : $"PopUp_PaymentLimitJPOnly_Title_{type}");
        DeckTexts.Show(AlarmDesc, isOver ? "PopUp_PaymentLimitOverJPOnly_Explain_1" : "PopUp_PaymentLimitJPOnly_Explain_1");
        DeckTexts.Show(ThisMonthPurchaseValue, Amount, total);
        // With a total of 3000 and a limit of 5000 this shows 2000.
        DeckTexts.Show(CurrentLimitPurchaseValue, Amount, limit - total);
        CurrentLimitPurchaseValue.Color = isOver ? overLimitColor : Color.White;
        (SelectTypeObject.IsOn, AlarmPopup.IsOn) = (false, true);
        // Over the limit only Close is left, so the stored action can't be started from this
        // notice.
        OkButton.IsOn = CancelButton.IsOn = !isOver;
        CloseButton.IsOn = isOver;
        OnClickOkEvent = next;
    }

    public void OnClickType1() => Choose(1, limit: 5000);

    public void OnClickType2() => Choose(2, limit: 20000);

    public void OnClickType3() => Choose(Adult, limit: 0);

    public void OnClickPurchaseOk()
    {
        if (OnClickOkEvent is not { } purchase)
            return;
        purchase();
        CloseUI();
    }

    public override void CloseUI()
    {
        base.CloseUI();
        ClientCheckValues.Write();
    }

    /// <summary>A purchase that waits turns this popup into its notice, if the age has a limit.</summary>
    private void Choose(int type, int limit)
    {
        // The marks are set before the action runs, so that it finds the new type, limit and
        // month.
        var marks = ClientCheckValues.Instance;
        (marks.JapanPurchaseType, marks.JapanPurchaseLimitValue, marks.JapanTotalPayPurchaseValue) = (type, limit, 0);
        (marks.JapanLastPurchaseYear, marks.JapanLastPurchaseMonth) = (Clock.Local.Year, Clock.Local.Month);
        // Kept in a local because the action may replace OnClickOkEvent, and the test below asks
        // whether a purchase was waiting when the age was chosen.
        var purchase = OnClickOkEvent;
        purchase?.Invoke();
        if (purchase is null || type == Adult)
            CloseUI();
    }
}
