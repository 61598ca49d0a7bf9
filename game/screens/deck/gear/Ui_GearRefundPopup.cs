/*
 * Leads the player through trading in gear for gems: explanation, list, confirmation and result.
 * SetGearReFundPopup stores the view and whether the deadline is still ahead, and the method for
 * that view picks its texts. Each view ends in Show, which fills the labels and switches the parts
 * on or off. One refund button serves them all, and OnClickRefundButton passes its click on
 * according to the view. CompleteConfirm turns the popup into the result.
 */
namespace LateInnings;

/// <summary>Gives gear back for gems. Once the deadline has passed, the only way out is the refund.</summary>
public class Ui_GearRefundPopup : UIPopup
{
    public Label Title = null!;
    /// <summary>Explanation and confirmation share it.</summary>
    public Node Explanation = null!;
    public Label DescText = null!;
    public Node Countdown = null!;
    public ScrollView GearScroll = null!;
    public Label TotalGemTitleText = null!;
    public Label TotalGemValueText = null!;
    public Label RefundButtonText = null!;
    public Node CancelButton = null!;
    public Node ExitButton = null!;

    private RowList<Ui_GearRefundItem>? rows;
    private PopupView view;
    /// <summary>
    /// Tells the result from the question before it, as both use the Confirm view. While it is set,
    /// the button closes the popup instead of sending the request again.
    /// </summary>
    private bool isComplete;

    public enum PopupView { Explain, List, Confirm }

    /// <summary>The day until which gear can be kept had not passed when the view was shown.</summary>
    public bool IsTimeOverYet { get; private set; }

    private static long Worth => GameConfig.CalcGearRefundTotalGems();

    /// <summary>The back key doesn't close it.</summary>
    public override void CloseUI() { }

    public void SetGearReFundPopup(PopupView popupView)
    {
        (view, isComplete, IsTimeOverYet) = (popupView, false, GearRefund.IsTimeLeft);
        // With the exit button gone and CloseUI empty, a player who comes after the deadline can't
        // leave before the refund.
        ExitButton.IsOn = IsTimeOverYet;
        if (view == PopupView.Explain)
            SetExplainPopup();
        else if (view == PopupView.List)
            SetReufundList();
        else if (view == PopupView.Confirm)
            SetRefundConfim();
    }

    /// <summary>
    /// View and flag are set before Show, which reads both: that hides the cancel button and the
    /// countdown. The gems come from the caller, not from Worth.
    /// </summary>
    public void CompleteConfirm(long gems)
    {
        (view, isComplete, ExitButton.IsOn) = (PopupView.Confirm, true, false);
        Show("Title_6", "Explain_5", "TotalGems", gems, "ButtonTxt.Confirm");
    }

    public void InitGearScroll()
    {
        // The rows are made once and filled again each time the list is shown.
        rows ??= new(GearScroll.Content!);
        rows.Fill(MainManager.MyInfo.GetUserGearList(), static (item, gear, _) => item.SetGearRefundItem(gear));
    }

    /// <summary>Closes, and the gems fly to the top bar.</summary>
    public void CloseWithGems()
    {
        OnClickCloseButton();
        GameConfig.AddRewardDirectionOrder(GameDefine.eRewardDirection.ShopGem);
        Ui_RewardAcquisitionDirection.Play();
    }

    /// <summary>
    /// Goes to the base method because the override in this class does nothing.
    /// </summary>
    public void OnClickCloseButton() => base.CloseUI();

    public void OnClickExplainRefundButton() => SetGearReFundPopup(PopupView.List);

    public void OnClickListRefundButton()
    {
        // Asks the clock again instead of reading IsTimeOverYet, since the deadline can pass while
        // the list is open. In that case the request goes out without the confirmation view.
        if (GearRefund.IsTimeLeft)
            SetGearReFundPopup(PopupView.Confirm);
        else
            OnClickConfirmRefundButton();
    }

    public void OnClickConfirmCancelButton() => SetGearReFundPopup(PopupView.List);

    public void OnClickConfirmRefundButton()
    {
        if (isComplete)
            CloseWithGems();
        else
            MainManager.Network.REQ_GearRefundAll();
    }

    public void OnClickInfoButton() => GearRefund.OpenNotice();

    private void SetExplainPopup()
    {
        if (IsTimeOverYet)
            Show("Title_2", "Explain_2", "TotalGems_Expected", Worth, "GearSystemEnd_Button_AcquireAll");
        else
            Show("Title_3", "Explain_3", "TotalGems", Worth, "GearSystemEnd_Button_Check");
    }

    private void SetReufundList()
    {
        if (IsTimeOverYet)
            Show("Title_4", null, "TotalGems_Expected", Worth, "GearSystemEnd_Button_AcquireAll");
        else
            Show("Title_8", null, "TotalGems", Worth, "ButtonTxt.Ok");
    }

    private void SetRefundConfim() => Show("Title_5", "Explain_4", "TotalGems_Expected", Worth, "ButtonTxt.Confirm");

    private void OnClickRefundButton()
    {
        if (view == PopupView.Explain)
            OnClickExplainRefundButton();
        else if (view == PopupView.List)
            OnClickListRefundButton();
        else
            OnClickConfirmRefundButton();
    }

    /// <summary>Without a description it shows the list.</summary>
    private void Show(string title, string? description, string caption, long gems, string buttonKey)
    {
        const string Prefix = "GearSystemEnd_";
        DeckTexts.Show(Title, Prefix + title);
        DeckTexts.Show(TotalGemTitleText, Prefix + caption);
        DeckTexts.Show(RefundButtonText, buttonKey);
        TotalGemValueText.Text = DeckTexts.Number(gems);
        // Only the explanation counts down, and only while gear can still be kept.
        Countdown.IsOn = view == PopupView.Explain && IsTimeOverYet;
        CancelButton.IsOn = view == PopupView.Confirm && !isComplete;
        Explanation.IsOn = description != null;
        // Explanation and list exclude each other: a null description, which only the List view
        // passes, brings up the scroll view.
        GearScroll.Node.IsOn = description == null;
        if (description != null)
            DeckTexts.Show(DescText, Prefix + description);
        else
            InitGearScroll();
    }
}
