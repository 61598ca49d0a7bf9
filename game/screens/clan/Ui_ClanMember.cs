/*
 * Fills a row for one clan member and answers taps on it. Initialize stores the member's data,
 * from which IsOwn tells whether the row is the player's; that decides the background, the source
 * of the profile and what a tap does. UpdateMyProfile later redraws only the profile part.
 */
namespace LateInnings;

/// <summary>What the rows of members and of clans have in common: the player's own stands out.</summary>
public class Ui_ClanObject : Component
{
    public Image background = null!;
    public Sprite? ownSprite;
    public Sprite? otherSprite;

    protected void MarkOwn(bool isOwn) => background.Sprite = isOwn ? ownSprite : otherSprite;
}

/// <summary>A member in a clan's list. A tap shows his profile.</summary>
public class Ui_ClanMember : Ui_ClanObject
{
    public Label rank = null!;
    public Ui_ProfilePortrait Profile = null!;
    public Image flag = null!;
    public Label nickName = null!;
    public Label status = null!;
    public Label token = null!;
    public Node president = null!;
    public Node member = null!;

    public ClanMemberDto? Data { get; set; }

    public bool IsOwn => Data != null && MainManager.MyInfo.IsUserID(Data.MemberUserId);

    public void Initialize(int number, ClanMemberDto data)
    {
        // Must come first, since IsOwn reads Data further down and is false while it is null.
        Data = data;
        rank.Text = $"{number}";
        status.Text = ClanInfo.GetStatusText(data.RoleType, status);
        president.IsOn = ClanInfo.GetStatus(data.RoleType) == ClanInfo.Statuses.President;
        member.IsOn = !president.IsOn;
        token.Text = GameConfig.ChangeNumbertoKNumber(data.SeasonTokenAmount);
        MarkOwn(IsOwn);
        // The own row is drawn from the player's own profile, not from the copy in the member
        // data; another member without a profile gets an empty one.
        ShowProfile(IsOwn ? OwnProfile.Describe() : data.Profile ?? new UserProfileBaseDto());
    }

    /// <summary>
    /// Draws the player's profile whatever member the row holds, so it is meant for a row where
    /// IsOwn is true.
    /// </summary>
    public void UpdateMyProfile() => ShowProfile(OwnProfile.Describe());

    public void OnClickButton()
    {
        if (IsOwn)
            MainManager.Popup.OpenPopup<Ui_ProfilePopup>()?.SetMyProfileContent();
        else if (Data != null)
            MainManager.Network.REQ_GetUserProfile(Data.MemberUserId);
    }

    private void ShowProfile(UserProfileBaseDto profile)
    {
        Ui_UserInformation.ShowName(nickName, profile.Nickname);
        Ui_UserInformation.ShowPortrait(Profile, profile);
        // Comes after ShowPortrait so that it has the last word on the portrait's flag; the nation
        // is shown in the row's own image.
        Profile.SetNoFlag();
        MainManager.UI.SetNationalFlagTexture(flag, profile.NationalFlag);
    }
}
