namespace LateInnings;

/// <summary>
/// After some failures the game can't know what the player has: a request was given up that the server may have carried out,
/// his deck, chests or missions didn't come, or a report found no answer. The lobby then tells and asks for all of it, without a
/// word, until it has it.
/// </summary>
public partial class NetworkManager
{
    /// <summary>Seconds without any request before it asks.</summary>
    private const float DoubtPause = 3;

    private bool isInDoubt;
    private float quietSeconds;

    /// <summary>The server has answered this packet with an error.</summary>
    public void NoteFailure(DVRNPacket packet) =>
        isInDoubt |= packet.sendings > 1 || packet.ResponseFunc == RES_GetMyDeck || packet.ResponseFunc == RES_GetPVPChest
            || packet.ResponseFunc == RES_GetMission || packet.ResponseFunc == RES_GetMyDeckAfterAutoPosition
            || packet.ResponseFunc == RES_ChangePreset;

    private void UpdateDoubt()
    {
        if (!isInDoubt)
            return;
        var isQuiet = SendPacket == null && HomeUpdateComp && World.Current.Scene.Name == SceneNames.Lobby && !isInGamePlaying;
        quietSeconds = isQuiet ? quietSeconds + Clock.StepLength : 0;
        if (quietSeconds < DoubtPause)
            return;
        (isInDoubt, quietSeconds) = (false, 0);
        ReportAgain();
        AskQuietly(TakeOwnInfo, DVRNNetworkServices.GetMyInfo);
        AskQuietly(RES_GetMyDeck, DVRNNetworkServices.GetUserDeck);
        AskQuietly(RES_GetPVPChest, DVRNNetworkServices.GetPVPChestReward);
        AskQuietly(RES_GetMission, DVRNNetworkServices.GetMission);
    }

    private void AskQuietly(DVRNPacket.ResponseDVRNPacket response, Question ask) => Queue(response, ask, (_, _) =>
    {
        Release();
        isInDoubt = true;
    }).isLoading = false;

    private void TakeOwnInfo(object[] parameter)
    {
        if (Read<UserMyInfoResponse>(parameter) is not { userProfileBaseDto: { } profile } info)
            return;
        TakePlayer(info, profile);
        MainManager.SendEvent(GameDefine.eEvent.CurrencyUpdate);
        MainManager.UI.SendUIEvent(GameDefine.eUIEvnet.FieldBonusUpdate);
        MainManager.UI.SendUIEvent(GameDefine.eUIEvnet.ProfileUpdate);
    }
}
