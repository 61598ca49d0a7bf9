/*
 * Sends kept match results to the server one at a time and shows what each brought. RunProcess
 * fills the queue and stores the continuation; NextProcess sends one request and stops there, Show
 * fills the popup from a recovery result, and CloseUI calls NextProcess again, so closing the
 * popup moves the queue on. Queue, continuation and winnings flag are static and so outlive a
 * single popup. Once the queue is empty, the continuation runs first and the collected winnings
 * fly in after it.
 */
namespace LateInnings;

/// <summary>A result that the server got only now, and what it brought. Several are shown one after another.</summary>
public class Ui_BattleRecoveryPopup : UIPopup
{
    private const int Won = 1;

    /// <summary>What the lobby's update does next, while it waits for this.</summary>
    private static Action? callback;

    /// <summary>Results that are still to be sent.</summary>
    private static Queue<BattleEndRequest> reports = [];

    /// <summary>What was shown has yet to fly in.</summary>
    private static bool hasWinnings;

    public Label date = null!, player = null!, rival = null!, result = null!, message = null!;
    public Label trophy = null!, coin = null!, token = null!;
    public Node gains = null!, trophyObject = null!, coinObject = null!, tokenObject = null!, bagObject = null!;
    public ChestFigure bag = null!;

    private ChestSlotDto? slotDto;

    private static Ui_Lobby? Home => MainManager.UI.GetUIWindow<UI_LobbyWindow>()?.GetLobbyUI();

    public static bool IsShown => MainManager.Popup.GetOpenPopup<Ui_BattleRecoveryPopup>() != null;

    /// <summary>Sends the results that were kept, then goes on; goes on at once when there are none.</summary>
    public static void RunProcess(Action next)
    {
        callback = next;
        var kept = RestoreBattleEnd.Load(MainManager.MyInfo.GetUserID().ToString());
        // Reports with a BattleResultType of 0 are left out and never reach the queue.
        reports = new(kept.Where(static report => report.BattleResultType != 0));
        // While a popup is open, its CloseUI will start the new queue; starting it here as well
        // would send a second request beneath it.
        if (!IsShown)
            NextProcess();
    }

    public static void NextProcess()
    {
        if (reports.TryDequeue(out var report))
        {
            MainManager.Network.REQ_BattleRecover(report);
            return;
        }
        (var next, callback) = (callback, null);
        // The field is already empty here, so a RunProcess called from within next keeps its own
        // continuation, and a later pass does not run this one twice.
        next?.Invoke();
        if (!hasWinnings)
            return;
        hasWinnings = false;
        MatchWinnings.FlyIn();
        Home?.SetStartGuide();
        Home?.StartForcedPopup();
    }

    public void Show(int resultType, EndBattleRecoveryResult recovery)
    {
        var (texts, me, changes) = (MainManager.Localization, MainManager.MyInfo, recovery.PlayerChanges ?? new());
        // Result 1 ends the key in Win, other values in Invalid or Tie; the message below adds
        // _Counted or _Explain to the same key.
        var key = "PopUp_BattleEnd_Result_"
            + (resultType == Won ? "Win" : recovery.BattleRoomPlayerEntry?.IsInvalid == true ? "Invalid" : "Tie");
        result.Text = texts.GetUILocalizedValue(key, result);
        date.Text = GameConfig.TryChangeCountryCalendar(recovery.BattleStartTime, out var start)
            ? $"{start:yyyy-MM-dd HH':'mm} UTC"
            : recovery.BattleStartTime;
        Ui_UserInformation.ShowName(player, me.GetUserNickName());
        Ui_UserInformation.ShowName(rival, recovery.OpponentNickname);
        (trophy.Text, coin.Text, token.Text) = (Gain(changes.trophy), Gain(changes.coin), Gain(changes.seasonClanToken));
        (trophyObject.IsOn, coinObject.IsOn) = (changes.trophy > 0, changes.coin > 0);
        tokenObject.IsOn = me.ClanInfo?.IsClanMember() == true && changes.seasonClanToken > 0;
        gains.IsOn = trophyObject.IsOn || coinObject.IsOn || tokenObject.IsOn;
        bagObject.IsOn = recovery.ChestItem != null;
        var isPlainWin = resultType == Won && !gains.IsOn && !bagObject.IsOn;
        message.Text = texts.GetUILocalizedValue(key + (isPlainWin ? "_Counted" : "_Explain"), message);
        if (recovery.ChestItem is { } chest)
            bag.ShowReady(new BagInfo(chest).GetChestTag());
        RegisterDirection(recovery);
    }

    public void RegisterDirection(EndBattleRecoveryResult recovery)
    {
        MatchWinnings.Take(recovery);
        // Or-ing keeps a gift that an earlier result made due.
        MainManager.MyInfo.IsVictoryGiftDue |= recovery.IsTodayFirstVictory;
        hasWinnings = true;
        slotDto = recovery.ChestSlot;
    }

    public override void CloseUI()
    {
        base.CloseUI();
        // Marks the slots whose chest is new to the lobby: with IDs 5, 0, 7, 0 and the lobby's
        // first slot taken, the flags are false, false, true, false.
        if (slotDto != null && Home is { } home)
            home.SetRewardChest(slotDto, [.. Ui_Lobby.ChestsOf(slotDto).Select((id, i) => id != 0 && home.CheckEmptyBagSlot(i))]);
        MainManager.SendEvent(GameDefine.eEvent.GameOptionConfigUpdate);
        MainManager.SendEvent(GameDefine.eEvent.CurrencyUpdate);
        NextProcess();
    }

    private static string Gain(long amount) => "+ " + GameConfig.ChangeNumbertoKNumber(amount);
}
