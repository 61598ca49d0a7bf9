namespace LateInnings;

public partial class NetworkManager
{
    public void REQ_MatchMaking(int stadium_index) { }

    public void RES_MatchMaking(object[] parameter) { }

    public void REQ_GenerateRoomName(bool isAlternative, int stadiumIndex) { }

    public void RES_GenerateRoomName(object[] parameter) { }

    public void REQ_RegisterRoom(bool creator, string roomName, int StadiumIndex, int[]? UserHaveStadium) { }

    public void RES_RegisterRoom(object[] parameter) { }

    public void RelocateUserBotData() { }

    public void REQ_UserHabbitSave(UserHabitPatternDto habit, UserBattingPatternDto batting, UserPitchingPatternDto pitching) { }

    public void RES_UserHabbitSave(object[] parameter) { }

    private void relocateBotSetting(ReallocationUserBot reallocationUserBot) { }

    private void matchError(string format, int stadiumIndex, string text) { }
}
