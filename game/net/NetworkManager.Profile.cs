/*
 * Sends profile questions and changes to the server and brings its answers into MyInfo and the
 * open popups. Each REQ method queues a question together with its RES handler, which runs once
 * the packet is released, and a refusal goes to the queue's own error popup. Handlers store what
 * the answer holds, not what was asked for, and leave everything as it was when the answer lacks
 * what they need. Portrait and flag form a chain: the portrait's answer starts the flag's saving,
 * whose answer closes the popup.
 */
namespace LateInnings;

public partial class NetworkManager
{
    public void REQ_UserPortraitUpdate(int portraitType) => Queue(
        RES_UserPortraitUpdate,
        (answered, failed) => DVRNNetworkServices.ProfileUpdatePortrait(
            new ProfileUpdatePortraitRequest { PortraitType = portraitType }, answered, failed));

    public void RES_UserPortraitUpdate(object[] parameter)
    {
        if (Read<ProfileUpdatePortraitResponse>(parameter) is not { Success: true, Result: { } result })
            return;
        MainManager.MyInfo.SetUserProfile(result.UserProfileBase);
        MainManager.SendEvent(GameDefine.eEvent.FacebookDataUpdate);

        // The popup saves the portrait first, then the flag.
        if (MainManager.Popup.GetOpenPopup<Ui_ProfilePortraitChangePopup>() is { } popup)
            popup.OnClickSelectNationalFlagSaveButton();
    }

    /// <summary>
    /// The id travels as context because the handler passes it on to the popup beside the answer's
    /// own data.
    /// </summary>
    public void REQ_GetUserProfile(long UserID) => Queue(
        RES_GetUserProfile,
        (answered, failed) => DVRNNetworkServices.GetUserProfile(UserID, answered, failed),
        context: [UserID]);

    public void RES_GetUserProfile(object[] parameter)
    {
        if (Read<UserProfileResult>(parameter) is { } player)
        {
            // The cast unboxes the context, so it must have been queued as a long: a boxed int
            // would throw here.
            MainManager.Popup.OpenPopup<Ui_ProfilePopup>()?.SetOtherProfileContent(
                player.userProfileBaseDto, player.deck, player.Status, (long)parameter[1], player.clanBadge, player.roleType,
                player.stadium, player.trophy);
        }
    }

    public void REQ_ProfileUpdate(
        string nickName, int uniformType, int teamColorAType, int teamColorBType, int teamLogo, bool useCash)
    {
        // Built once, outside the lambda, so a packet that is sent again carries the same values.
        var request = new ProfileUpdateRequest
        {
            NickName = nickName,
            Uniform = uniformType,
            TeamColor1 = teamColorAType,
            TeamColor2 = teamColorBType,
            TeamLogo = teamLogo,
            UseCash = useCash,
        };
        Queue(RES_ProfileUpdate, (answered, failed) => DVRNNetworkServices.UpdateProfile(request, answered, failed));
    }

    public void RES_ProfileUpdate(object[] parameter)
    {
        // Both the result and the profile in it must be there; otherwise the edit popup stays open
        // and nothing is stored.
        if (Read<ProfileUpdateResponse>(parameter)?.Result is not { UserProfileBase: { } profile } result)
            return;
        MainManager.MyInfo.SetUserNicknameAndUniform(
            profile.Nickname, profile.UniformType, profile.TeamColorAType, profile.TeamColorBType, profile.TeamLogoType);
        MainManager.MyInfo.SetUserProfileUpdateRemainCount(result.RemainUpdateCount);
        TakeWallet(result.User);
        // Goes out after MyInfo has the new name, uniform and remaining count, so that whoever
        // listens reads those.
        MainManager.UI.SendUIEvent(GameDefine.eUIEvnet.ProfileUpdate);
        MainManager.Popup.ClosePopup<Ui_EditProfilePopup>();
    }

    public void REQ_ExistNickName(string NickName) => Queue(
        RES_ExistNickName,
        (answered, failed) =>
            DVRNNetworkServices.ExistNickName(new ProfileExistNicknameRequest { Nickname = NickName }, answered, failed));

    /// <summary>
    /// Success only says that the question was answered; Exist holds the verdict. With Success true
    /// and Exist false the name is free and the event goes out, with both true the player gets a
    /// notice.
    /// </summary>
    public void RES_ExistNickName(object[] parameter)
    {
        if (Read<ProfileExistNicknameResponse>(parameter) is not { Success: true } reply)
            return;
        if (!reply.Exist)
        {
            MainManager.UI.SendUIEvent(GameDefine.eUIEvnet.NickNameExistCheckComplete);
            return;
        }
        Tell(
            "PopupTitle.Notice", Texts.GetUILocalizedValue("PopupBody.Name.Duplicate"),
            new Ui_MessagePopup.ButtonInfo(
                "ButtonTxt.Ok", Ui_MessagePopup.ButtonSelection.Blue, Ui_MessagePopup.CloseMessage));
    }

    public void REQ_UserNationalFlagUpdate(string country_code) => Queue(
        RES_UserNationalFlagUpdate,
        (answered, failed) => DVRNNetworkServices.UpdateNationalFlag(
            new ProfileUpdateNationalFlagRequest { nationalFlag = country_code }, answered, failed));

    /// <summary>
    /// The last step of the portrait popup's saving, which is why the popup closes here and not at
    /// the portrait's answer.
    /// </summary>
    public void RES_UserNationalFlagUpdate(object[] parameter)
    {
        if (Read<ProfileUpdateNationalFlagResponse>(parameter)?.userProfileBaseDto is not { } profile)
            return;
        MainManager.MyInfo.SetUserNationalFlag(profile.NationalFlag);
        MainManager.SendEvent(GameDefine.eEvent.FacebookDataUpdate);
        MainManager.Popup.ClosePopup<Ui_ProfilePortraitChangePopup>();
        MainManager.Platform.FirebaseLogEvent("Change_NationalFlag");
    }
}
