namespace LateInnings;

public partial class NetworkManager
{
    public void REQ_UserPortraitUpdate(int portraitType) { }

    public void RES_UserPortraitUpdate(object[] parameter) { }

    public void REQ_GetUserProfile(long UserID) { }

    public void RES_GetUserProfile(object[] parameter) { }

    public void REQ_ProfileUpdate(
        string nickName, int uniformType, int teamColorAType, int teamColorBType, int teamLogo, bool useCash)
    { }

    public void RES_ProfileUpdate(object[] parameter) { }

    public void REQ_ExistNickName(string NickName) { }

    public void RES_ExistNickName(object[] parameter) { }

    public void REQ_UserNationalFlagUpdate(string country_code) { }

    public void RES_UserNationalFlagUpdate(object[] parameter) { }

    public void REQ_TakeUserStadiumUnlockReward(int stadiumIndex) { }

    public void RES_TakeUserStadiumUnlockReward(object[] parameter) { }

    public void REQ_TakeUserTrophyRoadReward(int takeTrophyValue, int bagIndex) { }

    public void RES_TakeUserTrophyRoadReward(object[] parameter) { }
}
