/*
 * Shows one player's profile in one of two modes, told apart by the field other: null means the
 * own profile, read from MainManager.MyInfo at each showing, and otherwise it holds what the
 * server sent. SetMyProfileContent() and SetOtherProfileContent() set that field first, because
 * the methods that draw read it, and then call ShowProfile(). That fills the popup in order: page,
 * person, clan, deck. The person has to come before the clan, since Refresh() reads
 * FacebookObject.IsOn, which ShowPerson() sets, to choose the panel's height.
 */
using CardType = LateInnings.GameDefine.eCardType;

namespace LateInnings;

/// <summary>A player, oneself or another: look, clan, deck and career.</summary>
public class Ui_ProfilePopup : UIPopup
{
    private const int Starters = 4;

    public TabBar MenuToggles = null!;
    /// <summary>The profile and the statistics.</summary>
    public List<Node> ContentObject = [];
    public Node statisticsTab = null!;
    public Ui_ProfilePortrait Profile = null!;
    public List<Image> laurel = [];
    public Label MyNickNameText = null!;
    public Button portraitButton = null!;
    public Node PortraitChageButton = null!;
    public Node NickNameEditButton = null!;
    public Node FacebookObject = null!;

    public Node panel = null!;
    /// <summary>The panel's height without buttons at its foot, and with them.</summary>
    public float plainHeight, footedHeight;

    public Node noClan = null!;
    public Node ClanObject = null!;
    public Ui_ClanEmblemIcon clanMark = null!;
    public Label ClanNameText = null!;
    public Label ClanRoleText = null!;
    public Node ClanExileButton = null!;
    public Node ClanRoleButton = null!;

    public TabBar DeckTap = null!;
    /// <summary>Hitters by their order, or the starters in the first four.</summary>
    public List<UI_DeckItem> ArrPlayerCard = [];
    public Node DeckContent = null!;
    public TeamPowerPanel teamPower = null!;
    public CareerSheet statistics = null!;

    /// <summary>What the server told of another player; none while the own profile is shown.</summary>
    private OtherPlayer? other;

    /// <summary>
    /// The values serve as indexes into MenuToggles and ContentObject, so the order of the tabs and
    /// pages in the scene has to match the order here.
    /// </summary>
    private enum Menu { Profile, Statistics, Badges }

    /// <summary>
    /// A clan with the id 0 is turned into null here, so callers need just one test for having no
    /// clan.
    /// </summary>
    private static ClanInfo? OwnClan => MainManager.MyInfo.ClanInfo is { ClanID: not 0 } clan ? clan : null;

    /// <summary>
    /// Index 1 is the pitchers' tab, and other indexes mean hitters. OwnTeam() reads this too, so
    /// the own team it yields depends on the tab that is marked.
    /// </summary>
    private CardType SelectedType => DeckTap.Current == 1 ? CardType.Pitcher : CardType.HItter;

    public override void Open()
    {
        // Opening only puts the deck back to the hitters' tab. The content comes from one of the
        // two Set methods, and ShowProfile() leaves the deck tab as it is.
        base.Open();
        DeckTap.Mark(0);
    }

    public void SetMyProfileContent()
    {
        other = null;
        ShowProfile();
    }

    public void SetOtherProfileContent(
        UserProfileBaseDto? profile, DeckProfileDto[]? deck, UserStatusDto? status, long userId, ClanBadgeDto? clan, int roleType,
        int stadium, int trophy)
    {
        other = new OtherPlayer(userId, profile ?? new UserProfileBaseDto(), deck ?? [], status, clan, roleType);
        ShowProfile();
    }

    /// <summary>Shows clan and role anew. A president has his say over the other members.</summary>
    public void Refresh()
    {
        var shown = other?.Id ?? MainManager.MyInfo.GetUserID();
        // The own clan if the shown player belongs to it, otherwise null. When it is set, the
        // badge is described from the own data and not from what came with the profile.
        var shared = other == null || OwnClan?.IsClanMember(shown) == true ? OwnClan : null;
        var badge = shared != null ? OwnProfile.DescribeClan() : other?.Clan;
        // Both buttons need a shared clan, a president looking on and somebody else on show.
        // Without a shared clan the comparison is with null and gives false, so they go off.
        ClanExileButton.IsOn = ClanRoleButton.IsOn =
            shared?.Status == ClanInfo.Statuses.President && !MainManager.MyInfo.IsUserID(shown);
        (ClanObject.IsOn, noClan.IsOn) = (badge != null, badge == null);
        // Either button at the foot calls for the taller panel, so FacebookObject must have been
        // set before this is read.
        panel.Box.Height = FacebookObject.IsOn || ClanRoleButton.IsOn ? footedHeight : plainHeight;
        if (badge == null)
            return;
        clanMark.Show(badge.emblemIconType, badge.emblemColorType);
        Ui_UserInformation.ShowName(ClanNameText, badge.clanName);
        // With the own profile, a badge that isn't null implies a shared clan, which is why the !
        // holds. For a fellow member the clan's own list goes before the role sent with the
        // profile, which is used just when the list doesn't have him.
        var role = other == null ? (int)shared!.Status : shared?.FindMember(shown)?.RoleType ?? other.Role;
        ClanRoleText.Text = ClanInfo.GetStatusText(role, ClanRoleText);
    }

    /// <summary>Only the own profile follows what happens to the player.</summary>
    public override void OnRecieveEvent(GameDefine.eUIEvnet uiEvent)
    {
        if (other == null && (uiEvent == GameDefine.eUIEvnet.ProfileUpdate || ProviderButtons.IsChangedBy(uiEvent)))
            ShowPerson();
    }

    public void OnClickMenuToggle(int index)
    {
        switch ((Menu)index)
        {
            case Menu.Profile:
                ShowProfile();
                break;
            case Menu.Statistics:
                OpenContentView(Menu.Statistics);
                SetStatInfo();
                break;
            default:
                // This tab opens no page, so the mark goes back to the page that is still on: with
                // the statistics showing, that is index 1.
                MenuToggles.Mark(ContentObject.FindIndex(static content => content.IsOn));
                Ui_MessagePopup.NotifyByKey("Notice.WarnningTitle", "Notice.WarnningMessageDev");
                break;
        }
    }

    public void OnClickDeckTapMenu()
    {
        // Made into a list because it is gone through twice, once for the slots and once for the
        // team's power, while the queries themselves are lazy.
        var team = (other == null ? OwnTeam() : TeamOf(other.Deck)).ToList();
        // Fill() switches on just the slots that get a card, so those of the former tab or player
        // have to be cleared first.
        ArrPlayerCard.ForEach(static slot => slot.Node.IsOn = false);
        var slots = SelectedType == CardType.Pitcher ? Starters : ArrPlayerCard.Count;
        // Slots count from 0: batting order 1 and the pitcher SP1 both become slot 0. Both queries
        // have dropped cards without playerData, so the ! holds.
        foreach (var (card, slot) in team.Where(entry => entry.Card.playerData!.GetPlayerType() == SelectedType))
        {
            // An order of 0 gives slot -1, and a pitcher may have slot 4 or above. Such cards get
            // no place on the screen but still go into the team's power below.
            if (slot >= 0 && slot < slots)
                Fill(ArrPlayerCard[slot], card);
        }
        DeckContent.ArrangeNow();
        teamPower.Show(TeamValues.Of(team.Select(static entry => entry.Card)).Floored());
    }

    public void OnClickRoleButton()
    {
        // For the own profile the first test fails, and the popup isn't opened at all.
        if (other?.Id is not { } member || MainManager.Popup.OpenPopup<Ui_ClanRolePopup>() is not { } popup)
            return;
        var before = OwnClan?.GetMemberStatus(member) ?? ClanInfo.Statuses.Member;
        popup.ShowPeople(other.Profile);
        popup.Show(before, role =>
        {
            // Choosing the role he already has sends nothing.
            if (role != before)
                MainManager.Network.REQ_ClanChangeRole(member, ClanInfo.GetStatusValue(role));
        });
    }

    public void OnClickExileButton()
    {
        // The id is copied into member, so the answer to the question concerns the player who was
        // shown when it was asked, even if other has been replaced since.
        if (other is { Id: not 0 and var member } && !MainManager.MyInfo.IsUserID(member))
        {
            Ui_MessagePopup.QuestionByKey(
                "PopupTitle.Exile", "PopupBody.Exile", () => MainManager.Network.REQ_ClanExpulsion(member), null);
        }
    }

    public void OnClickChangeNickNameButton() => MainManager.Popup.OpenPopup<Ui_EditProfilePopup>();

    public void OnClickPortraitChangeButton() =>
        MainManager.Popup.OpenPopup<Ui_ProfilePortraitChangePopup>()?.OnClickPortraitToggle();

    public void OnClickFacebookConnect() =>
        MainManager.Popup.OpenPopup<Ui_GameOptionPopup>()?.Show(Ui_GameOptionPopup.MenuTypes.Social);

    public void OnOpenPlayerInfoPopup(UI_DeckItem deckItem)
    {
        if (deckItem.GetPlayerCardInfo() is { } card)
            MainManager.Popup.OpenPopup<Ui_PlayerInfoPopup>()?.OpenByProfilePopup(card);
    }

    public void OnOpenGearInfopopup(Ui_GearDeckItem gearDeckItem)
    {
        if (gearDeckItem.GetGearInfo() is { } gear)
            MainManager.Popup.OpenPopup<Ui_GearInfoPopup>()?.OpenByProfilePopup(gear);
    }

    /// <summary>
    /// A place's code ends in a hitter's order and his position, or in a pitcher's turn. Unknown cards are left out.
    /// </summary>
    private static IEnumerable<(CardInfo Card, int Slot)> TeamOf(DeckProfileDto[] deck) =>
        from entry in deck
        let card = new CardInfo(0, entry.cardDataIndex, entry.cardLevel, 1)
        where card.playerData != null && CardAbility.RowOf(card) != null
        select (card, -1 + (IsPitcher(card)
            ? GameConfig.GetRotationNumberByPositionCode(entry.positionCode)
            : GameConfig.GetBattingOrderByPositionCode(entry.positionCode)));

    /// <summary>
    /// Needs a card with playerData. Both queries test for that before they call this, so their
    /// clauses can't be reordered freely.
    /// </summary>
    private static bool IsPitcher(CardInfo card) => card.playerData!.GetPlayerType() == CardType.Pitcher;

    /// <summary>The pitchers stand in the first preset, and their tab counts its hitters.</summary>
    private IEnumerable<(CardInfo Card, int Slot)> OwnTeam() =>
        from card in MainManager.MyInfo.GetUserCardList()
        where card.playerData != null
        let preset = IsPitcher(card) || SelectedType == CardType.Pitcher ? 1 : MainManager.MyInfo.GetUserHitterPresetNo()
        where card.GetDeckItemID(preset) != 0
        select (card, IsPitcher(card)
            ? card.GetPitcherOrder(preset) - GameDefine.eStartingPitcherOrder.SP1 : card.GetBattingOrder(preset) - 1);

    private void Fill(UI_DeckItem slot, CardInfo card)
    {
        slot.Node.IsOn = true;
        slot.SetPlayerCard(card, OnOpenPlayerInfoPopup);
        slot.ShowRarityBorderEmpty(true);
        slot.HideLevelObject();
        slot.HideGameOff();
        slot.SetNewMark(false);
    }

    private void ShowProfile()
    {
        OpenContentView(Menu.Profile);
        ShowPerson();
        Refresh();
        OnClickDeckTapMenu();
    }

    private void ShowPerson()
    {
        // The own profile is described anew at each call, which is how an update event reaches the
        // screen. Another player's comes from the stored answer.
        var (profile, isOwn) = (other?.Profile ?? OwnProfile.Describe(), other == null);
        Ui_UserInformation.ShowName(MyNickNameText, profile.Nickname);
        Ui_UserInformation.ShowPortrait(Profile, profile);
        // Tiers share laurels by group: a group that prints as 3 takes the sprite Tier_30.
        var group = Ui_SurvivalObject.GetGroup(GameConfig.GetTier(profile.Tier));
        laurel.ForEach(leaves => leaves.Sprite = MainManager.UI.GetAtlas("Tier", $"Tier_{group}0"));
        // Changing portrait and name, and the tab of statistics, belong to the own profile.
        portraitButton.Interactable = PortraitChageButton.IsOn = NickNameEditButton.IsOn = statisticsTab.IsOn = isOwn;
        FacebookObject.IsOn = isOwn && !MainManager.Platform.isConnectedAuth();
    }

    private void OpenContentView(Menu menu)
    {
        MenuToggles.Mark((int)menu);
        for (var i = 0; i < ContentObject.Count; i++)
            ContentObject[i].IsOn = i == (int)menu;
    }

    private void SetStatInfo()
    {
        // A missing status is replaced by an empty one, so the sheet is still filled.
        var status = (other == null ? MainManager.MyInfo.GetUserStatus() : other.Status) ?? new UserStatusDto();
        // The coins have two sources: the own money now, or the total another player has earned.
        statistics.Show(status, other == null ? MainManager.MyInfo.GetUserGameMoney() : status.TotalEarnedCoins);
    }

    /// <summary>
    /// Profile and Deck are never null, since SetOtherProfileContent() puts empty ones in their
    /// place. Status and Clan may be null, and null for Clan leads to the display for having no
    /// clan unless he is in the own one.
    /// </summary>
    private sealed record OtherPlayer(
        long Id, UserProfileBaseDto Profile, DeckProfileDto[] Deck, UserStatusDto? Status, ClanBadgeDto? Clan, int Role);
}
