/*
 * Runs the social page, whose tabs share the list of mails in MainManager.MyInfo and the flags
 * isNewInbox and isNewNotice in MainManager.UI. OpenWindow chooses a tab, and OnClickTapMenu shows
 * its content and clears what it has made old. SetInBoxContents then draws rows and marks from
 * list and flags, so those must be changed before it is called. It also runs when a mail's time is
 * over or a mail is deleted.
 */
namespace LateInnings;

/// <summary>The lobby's social page: inbox, friends and news, and the ways to the community.</summary>
public class Ui_Social : UIWindow
{
    public TabBar TapToggle = null!;
    /// <summary>Both in the order of the tabs.</summary>
    public List<Node> NoticeMarks = [];
    public List<Node> ContentsObjects = [];
    public Node NewsNotice = null!;
    public Ui_SocialInBoxItem mailItem = null!;
    /// <summary>Ends the list of mails.</summary>
    public Node InboxPlusButton = null!;
    public Node mailList = null!;
    public Node InboxEmptyText = null!;
    public Node LinkFacebookObject = null!;
    /// <summary>The friends' tab, a row that tells of invitations, and their view. No server sends any.</summary>
    public Node friendsLine = null!, InviteAlramItemObject = null!, InviteContent = null!;
    public Node SNSObject = null!;
    public List<Node> SnsButtons = [];

    /// <summary>The mail whose gift an ad will bring.</summary>
    public long AdSelectInboxEntryID;

    /// <summary>
    /// The values are used as places in NoticeMarks and ContentsObjects, so their order must match
    /// those lists.
    /// </summary>
    private enum Tab { Inbox, Friends, News }

    /// <summary>The player is looking at his mails.</summary>
    public bool IsInboxShown => Node.IsActive && (Tab)TapToggle.Current == Tab.Inbox && IsPageChosen;

    public IReadOnlyList<Ui_SocialInBoxItem> Mails => Rows;

    /// <summary>
    /// Without a bottom menu the comparison is with null, and the page counts as not chosen.
    /// </summary>
    private static bool IsPageChosen =>
        MainManager.UI.GetUIWindow<Ui_BottomMainMenu>()?.currentActiveMenu == Ui_BottomMainMenu.eBottomMenu.Social;

    /// <summary>
    /// Made at first use, because mailItem is still null while the page is being constructed.
    /// </summary>
    private RowList<Ui_SocialInBoxItem> Rows => field ??= new(mailItem);

    /// <summary>Begins a letter to those who help players. Below his own words stands who he is.</summary>
    public static void SendMail()
    {
        var (player, texts) = (MainManager.MyInfo, MainManager.Localization);
        var body = $"\n\n\n\n{texts.GetUILocalizedValue("Mail.GuideText")}\n\n\n\nUSER TAG : {player.GetUserTag()}"
            + $"\nUser NickName : {player.GetUserNickName()}\nDevice Model : {Device.Model}\nDevice OS : {Device.System}\n";
        // If no letter could be begun, the message below gives the address and the player's tag,
        // so that he can write by other means.
        if (Device.WriteMail(GameConfig.SupportAddress, "To PNR User Mail", body))
            return;

        // The system's own message, for the one that leads here may have to stay.
        MainManager.Popup.OpenPopup<Ui_MessagePopup>(system: true)?.SetMessagePopup(
            texts.GetUILocalizedValue("Social.Support"),
            GameConfig.StringFormat(texts.GetUILocalizedValue("Social.NoMailProgram"), GameConfig.SupportAddress,
                player.GetUserTag()),
            [new("ButtonTxt.Ok", Ui_MessagePopup.ButtonSelection.Blue, static () =>
                MainManager.Popup.ClosePopup<Ui_MessagePopup>(true))]);
    }

    public override void OpenWindow()
    {
        base.OpenWindow();
        // The back key opens the page below a sheet again. Its tab is drawn anew, and the player stays there.
        if (IsPageChosen)
        {
            TapToggle.Choose(TapToggle.Current);
            return;
        }

        NewsNotice.IsOn = MainManager.UI.isNewNotice;
        // Reached only when the player comes from another page; then he starts with his mails.
        TapToggle.Choose((int)Tab.Inbox);
        InitSocialButton();
        ClientCheckValues.Instance.ViewForcedInbox = false;
        ClientCheckValues.Write();
    }

    public override void OnRecieveEvent(GameDefine.eUIEvnet uiEvent)
    {
        // Linking can end while the page is open, and the row that offers Facebook depends on it.
        if (ProviderButtons.IsChangedBy(uiEvent))
            SetFriendsContents();
    }

    public void OnClickTapMenu(int index)
    {
        for (var i = 0; i < ContentsObjects.Count; i++)
            ContentsObjects[i].IsOn = i == index;
        var ui = MainManager.UI;
        switch ((Tab)index)
        {
            case Tab.Inbox:
                // Closes the view of invitations, so that the friends' tab shows its usual line
                // when he returns to it.
                OnClickInviteExitButton();
                MainManager.Network.REQ_GetInboxList();
                // Lowered at once, without waiting for the list that was just asked for.
                ui.isNewInbox = false;
                break;
            case Tab.Friends:
                SetFriendsContents();
                break;
            case Tab.News:
                NetworkManager.NoteNewsRead();
                break;
        }
        // Must come after the switch, since it draws the marks from the flags changed there.
        SetInBoxContents();
        // The mark in the bottom menu stands for both flags. If he opens the inbox while news is
        // unread, it stays.
        if (!ui.isNewInbox && !ui.isNewNotice)
            MainManager.SendEvent(GameDefine.eEvent.BottomSocialAlramUpdate, new GameDefine.EventParam { boolValue = [false] });
    }

    /// <summary>Shows the mails that the player has now, and which tabs have something new.</summary>
    public void SetInBoxContents()
    {
        var player = MainManager.MyInfo;
        // A mail that ends exactly now is removed. One without an end gives null, the comparison
        // is false, and it stays.
        player.GetInBoxList().RemoveAll(mail => player.GetMailEnd(mail) <= Clock.Utc);
        // Each row gets this very method to call when its time is over, which removes the mail and
        // fills the list anew.
        Rows.Fill(player.GetInBoxList(), (row, mail, index) => row.SetInboxItem(mail, index, SetInBoxContents));
        // Done after the filling, which may have added rows.
        InboxPlusButton.MoveToFront();
        (mailList.IsOn, InboxEmptyText.IsOn) = (Rows.Count > 0, Rows.Count == 0);
        NoticeMarks[(int)Tab.Inbox].IsOn = MainManager.UI.isNewInbox;
        NoticeMarks[(int)Tab.News].IsOn = MainManager.UI.isNewNotice;
    }

    public void DeleteInboxItem(InBoxEntryDto? inboxEntry)
    {
        // The row must slide away before the list is filled again, for afterwards it may show
        // another mail. With a null entry no row and no mail matches, and the page is only
        // redrawn.
        Rows.FirstOrDefault(row => row.InboxEntryID == inboxEntry?.InboxEntryId)?.SlideAway(Node);
        MainManager.MyInfo.GetInBoxList().RemoveAll(mail => mail.InboxEntryId == inboxEntry?.InboxEntryId);
        SetInBoxContents();
    }

    /// <summary>
    /// Offers the login when the account's data is missing, and also when it is there but the
    /// player isn't logged in.
    /// </summary>
    public void SetFriendsContents() =>
        LinkFacebookObject.IsOn =
            MainManager.Platform.GetUserFacebookAuthData() == null || !MainManager.Platform.GetIsFacebookLogin();

    public void OnClickFacebookLogin() => MainManager.Platform.FacebookLogin();

    public void OnClickInviteAlram() => ShowInvitations(true);

    public void OnClickInviteExitButton() => ShowInvitations(false);

    public void OnClickNewsButton()
    {
        NewsNotice.IsOn = false;
        NetworkManager.NoteNewsRead();
        Ui_WebViewPopup.OpenNews();
    }

    public void OnClickInstargram() => Ui_WebViewPopup.OpenOutside(Ui_WebViewPopup.GetPage("Photos"), "Social.Photos");

    /// <summary>
    /// An empty Discord_Link leads to the community's page instead.
    /// </summary>
    public void OnClickDiscord() =>
        Ui_WebViewPopup.OpenOutside(GameConfig.Discord_Link != ""
            ? GameConfig.Discord_Link : GameConfig.CommunityURL, "Social.Talk");

    public void OnClickFacebook() => Ui_WebViewPopup.OpenOutside(Ui_WebViewPopup.GetPage("Fans"), "Social.Fans");

    public void OnClickEmail() => SendMail();

    /// <summary>
    /// The row that tells of invitations is off either way; only their view and the friends' line
    /// change places.
    /// </summary>
    private void ShowInvitations(bool areShown) =>
        (InviteAlramItemObject.IsOn, InviteContent.IsOn, friendsLine.IsOn) = (false, areShown, !areShown);

    private void InitSocialButton()
    {
        SNSObject.IsOn = GameConfig.Enable_Button_Social_All;
        bool[] offered =
        [
            GameConfig.Enable_Button_Social_1, GameConfig.Enable_Button_Social_2,
            GameConfig.Enable_Button_Social_3, GameConfig.Enable_Button_Social_4,
        ];
        // Pairs by position and ends with the shorter list, so a button after the fourth would
        // keep its state.
        foreach (var (button, isOffered) in SnsButtons.Zip(offered))
            button.IsOn = isOffered;
    }
}
