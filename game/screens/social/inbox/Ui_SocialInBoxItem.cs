using System.Numerics;
using ItemType = LateInnings.GameDefine.PurchasedItemType;

namespace LateInnings;

/// <summary>A mail: its words, what it holds on a stamp, the time that is left, and the button that takes it.</summary>
public class Ui_SocialInBoxItem : UIItem
{
    /// <summary>Kinds of mail that hold something: to be taken at once, or after an ad.</summary>
    private const int Gift = 1;
    private const int GiftAfterAd = 2;
    private const long Hour = 3600;
    private const float SlideTime = 0.25f;

    public RewardView reward = null!;
    /// <summary>Lies on the stamp of a mail that is only read.</summary>
    public Node letter = null!;
    public Image stamp = null!;
    /// <summary>For coins, gems, cards and everything else.</summary>
    public Sprite[] stamps = [];
    /// <summary>Degrees that the stamps of the rows lean, by turns.</summary>
    public float[] leanings = [0];
    /// <summary>How far from the right edge its text ends: beside a button, and without one.</summary>
    public float[] textEnds = [0, 0];
    public Label InboxItemTitle = null!;
    public Label InboxItemInfo = null!;
    public Countdown InBoxItemRemainTimeText = null!;
    public Color timeColor;
    public Color lastHourColor;
    public Button GetButton = null!;
    public Button ADGetButton = null!;

    public long InboxEntryID { get; private set; }

    /// <summary>What a mail holds; none for one that is only read, and for what can't be read.</summary>
    public static Reward? RewardOf(InBoxEntryDto? mail) =>
        mail?.MailType is Gift or GiftAfterAd
            && JsonHelper.ReadObject<GachaRewardEntry>(mail.RewardJson, "a mail's reward") is { } entry
            ? Reward.Of(entry)
            : null;

    public long GetInBoxEntryID() => InboxEntryID;

    public void SetInBoxTitle(string Subject) => InboxItemTitle.Text = Subject;

    public void SetInboxInfo(string Message) => InboxItemInfo.Text = Message;

    /// <param name="mail">What it shows.</param>
    /// <param name="place">Its place in the list.</param>
    /// <param name="expired">Told when its time is over.</param>
    public void SetInboxItem(InBoxEntryDto mail, int place, Action expired)
    {
        InboxEntryID = mail.InboxEntryId;
        (GetButton.Node.IsOn, ADGetButton.Node.IsOn) = (mail.MailType == Gift, mail.MailType == GiftAfterAd);
        GetButton.Interactable = ADGetButton.Interactable = mail.IsRewardable;
        SetInBoxTitle(mail.Subject);
        SetInboxInfo(mail.Message);
        var end = textEnds[GetButton.Node.IsOn || ADGetButton.Node.IsOn ? 0 : 1];
        InboxItemInfo.Node.Box.UpperRight = InboxItemInfo.Node.Box.UpperRight with { X = -end };
        stamp.Node.LocalAngles = new Vector3(0, 0, leanings[place % leanings.Length]);
        SetRewardSetting(RewardOf(mail));
        var deadline = MainManager.MyInfo.GetMailEnd(mail);
        InBoxItemRemainTimeText.Node.IsOn = deadline != null;
        if (deadline != null)
            InBoxItemRemainTimeText.Until(deadline.Value, expired);
    }

    /// <summary>Lets a picture of the row leave to the right.</summary>
    public void SlideAway(Node page)
    {
        if (!Node.IsActive)
            return;
        var leaving = Node.Copy();
        leaving.SetParent(page);
        var fading = leaving.Add<Group>();
        fading.TakesTouches = false;
        var start = leaving.LocalPosition;
        leaving.Change("slide", SlideTime, share =>
            (leaving.LocalPosition, fading.Alpha) =
                (start + new Vector3(share * Node.Box.Width, 0, 0), 1 - share)).Then(leaving.Destroy);
    }

    public void OnClickGetButton() => MainManager.Network.REQ_ClaimMailReward(InboxEntryID);

    public void OnClickADGetButton()
    {
        if (MainManager.UI.GetUIWindow<UI_LobbyWindow>()?.GetSocialUI() is not { } page)
            return;
        page.AdSelectInboxEntryID = InboxEntryID;
        AdRewards.Watch(GameDefine.eAdsTag.MailFreeGift, new AdsRewardPayLoad { Val1 = $"{InboxEntryID}" });
    }

    private void SetRewardSetting(Reward? gift)
    {
        (reward.Node.IsOn, letter.IsOn) = (gift != null, gift == null);
        stamp.Sprite = stamps[gift?.Kind switch
        {
            ItemType.Coin => 0,
            ItemType.Gem => 1,
            ItemType.Card or ItemType.Gear => 2,
            _ => 3,
        }];
        if (gift != null)
            reward.Show(gift.Value);
    }

    private void ColorTime(long seconds) =>
        InBoxItemRemainTimeText.Get<Label>()!.Color = seconds < Hour ? lastHourColor : timeColor;
}
