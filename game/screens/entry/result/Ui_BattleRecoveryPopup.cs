namespace LateInnings;

/// <summary>A result that the server got only now, and what it brought.</summary>
public class Ui_BattleRecoveryPopup : UIPopup
{
    private const int Won = 1;

    /// <summary>What the lobby's update does next, while it waits for this.</summary>
    private static Action? callback;

    public Label date = null!, player = null!, rival = null!, result = null!, message = null!;
    public Label trophy = null!, coin = null!, token = null!;
    public Node tokenObject = null!, bagObject = null!;
    public ChestFigure bag = null!;

    private ChestSlotDto? slotDto;

    public static bool IsShown => MainManager.Popup.GetPopup<Ui_BattleRecoveryPopup>() is { Node.IsActive: true };

    /// <summary>Sends a result that was kept, then goes on; goes on at once when there is none.</summary>
    public static void RunProcess(Action next)
    {
        callback = next;
        if (RestoreBattleEnd.Load(MainManager.MyInfo.GetUserID().ToString()) is { BattleResultType: not 0 } report)
            MainManager.Network.REQ_BattleRecover(report);
        else
            NextProcess();
    }

    public static void NextProcess()
    {
        (var next, callback) = (callback, null);
        next?.Invoke();
    }

    public void Show(int resultType, EndBattleRecoveryResult recovery)
    {
        var (texts, me, changes) = (MainManager.Localization, MainManager.MyInfo, recovery.PlayerChanges ?? new());
        var key = "PopUp_BattleEnd_Result_"
            + (resultType == Won ? "Win" : recovery.BattleRoomPlayerEntry?.IsInvalid == true ? "Invalid" : "Tie");
        result.Text = texts.GetUILocalizedValue(key, result);
        message.Text = texts.GetUILocalizedValue(key + "_Explain", message);
        date.Text = GameConfig.TryChangeCountryCalendar(recovery.BattleStartTime, out var start)
            ? $"{start:yyyy-MM-dd HH':'mm} UTC"
            : recovery.BattleStartTime;
        Ui_UserInformation.ShowName(player, me.GetUserNickName());
        Ui_UserInformation.ShowName(rival, recovery.OpponentNickname);
        (trophy.Text, coin.Text, token.Text) = (Gain(changes.trophy), Gain(changes.coin), Gain(changes.seasonClanToken));
        tokenObject.IsOn = me.ClanInfo?.IsClanMember() == true && changes.seasonClanToken > 0;
        bagObject.IsOn = recovery.ChestItem != null;
        if (recovery.ChestItem is { } chest)
            bag.ShowReady(new BagInfo(chest).GetChestTag());
        RegisterDirection(recovery);
    }

    public void RegisterDirection(EndBattleRecoveryResult recovery)
    {
        MainManager.MyInfo.SetUserStatus(recovery.UserStatus);
        MatchWinnings.Take(recovery);
        slotDto = recovery.ChestSlot;
    }

    public override void CloseUI()
    {
        base.CloseUI();
        NextProcess();
        var home = MainManager.UI.GetUIWindow<UI_LobbyWindow>()?.GetLobbyUI();
        if (slotDto != null && home != null)
            home.SetRewardChest(slotDto, [.. Ui_Lobby.ChestsOf(slotDto).Select((id, i) => id != 0 && home.CheckEmptyBagSlot(i))]);
        MainManager.SendEvent(GameDefine.eEvent.GameOptionConfigUpdate);
        MainManager.SendEvent(GameDefine.eEvent.CurrencyUpdate);
        MatchWinnings.FlyIn();
        home?.StartForcedPopup();
    }

    private static string Gain(long amount) => "+ " + GameConfig.ChangeNumbertoKNumber(amount);
}
