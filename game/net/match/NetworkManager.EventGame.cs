namespace LateInnings;

/// <summary>Start, running score and end of an event game.</summary>
public partial class NetworkManager
{
    public void REQ_EventGameStart(long UserEventGameId, EventTicketTypes ticketType, int ticketCount, bool adsBallChance)
    {
        var request = new StartEventGameRequest { UserEventGameId = UserEventGameId, useTicketType = (int)ticketType };
        Queue(
            RES_EventGameStart,
            (answered, failed) => DVRNNetworkServices.EventGameStart(request, answered, failed),
            null,
            ticketType, ticketCount - 1, adsBallChance);
    }

    public void RES_EventGameStart(object[] parameter)
    {
        var (ticket, left, isAd) = ((EventTicketTypes)parameter[1], (int)parameter[2], (bool)parameter[3]);
        if (Read<StartEventGameResponse>(parameter) is not { Success: true, Result: { } result }
            || result is not { Batter: not null, Pitcher: not null, UserEventGame: { EventGameBaseDataId: >= 1 and <= 4 } game })
        {
            Tell("PopupTitle.NetworkError", Texts.GetUILocalizedValue("EventGame.CannotStart"));
            return;
        }

        MainManager.MyInfo.SetCurrentEventTicket(ticket, left);
        MainManager.MyInfo.SetCurrentEventGame(game);
        pvpmanager.Instance.SetEventGameData(result);
        GameConfig.TooltipConditionValue = game.EventGameBaseDataId;
        Mode.gameMode = (Mode.GameMode)game.EventGameBaseDataId;
        if (NameEntry(ticket, isAd) is { } entry)
            MainManager.Platform.FirebaseLogEvent($"EventGame_{entry}_{game.EventGameBaseDataId:D2}");
        if (MainManager.UI.GetUIWindow<Ui_EventGame>() is not { } window)
            return;
        Mode.adEventEnter = isAd;
        window.PlayGame(isAd || result.ballChance);
    }

    public void REQ_EventGameLog(int EventGameIndex, int eventgame_Score)
    {
        var request = new EventGameLogRequest { EvnetGameIdx = EventGameIndex, Score = eventgame_Score };

        // The last one may be answered when the game is over: its failure is no news then, either.
        Queue(
            RES_EventGameLog,
            (answered, failed) => DVRNNetworkServices.EventGameLog(request, answered, failed),
            (_, _) => Release());
    }

    /// <summary>The answer tells nothing that the game needs.</summary>
    public void RES_EventGameLog(object[] parameter) { }

    public void REQ_EventGameEnd(long userEventGameId, int score, int baseDataID)
    {
        var request = new EndEventGameRequest { UserEventGameId = userEventGameId, Score = score };
        Queue(
            RES_EventGameEnd,
            (answered, failed) => DVRNNetworkServices.EventGameEnd(request, answered, failed),
            (_, text) =>
            {
                Release();
                TellError(ReadFailure(text));
                LeaveEventGameAfterMessage(baseDataID);
            },
            score, baseDataID);
    }

    public void RES_EventGameEnd(object[] parameter)
    {
        var (score, id) = ((int)parameter[1], (int)parameter[2]);
        if (Read<EndEventGameResponse>(parameter) is not { Success: true, Result: { EventGame: { } game } result })
        {
            Tell("PopupTitle.NetworkError", Texts.GetUILocalizedValue("EventGame.NoResult"));
            LeaveEventGameAfterMessage(id);
            return;
        }

        MainManager.MyInfo.SetMyInfo(result.User);
        MainManager.MyInfo.SetCurrentEventGame(game);
        TakeCards(result.CardItems);
        TakeItems(result.ConsumableItems, result.BallItems);
        MainManager.Popup.SendMissionUpdatePopup(result.UpdatedMissionItems);
        if (MainManager.Popup.OpenPopup<UI_EventGameResultPopup>() is not { } popup)
        {
            UI_EventGameResultPopup.ReturnToLobby(id);
            return;
        }

        popup.InitEventGame(id);
        popup.SetScore(score, result.GoalPrizeNo, result.Reward, game.RewardBits);
        MainManager.Platform.FirebaseLogEvent($"EventGame_End_{game.EventGameBaseDataId:D2}");
    }

    private static string? NameEntry(EventTicketTypes ticket, bool isAd) => ticket switch
    {
        EventTicketTypes.None => isAd ? "AdsPlay" : "FreePlay",
        EventTicketTypes.EventGameTicket or EventTicketTypes.EventGamePaidTicket => "NormalPlay",
        EventTicketTypes.EventGamePremiumTicket or EventTicketTypes.EventGamePaidPremiumTicket => "PremiumPlay",
        _ => null,
    };

    /// <summary>Without a result nothing else would lead off the empty field.</summary>
    private static void LeaveEventGameAfterMessage(int id)
    {
        // The message is still closing when it tells so.
        var ui = MainManager.UI;
        MainManager.Popup.GetOpenPopup<Ui_MessagePopup>()?.SetCloseEvent(
            () => ui.After(0, () => UI_EventGameResultPopup.ReturnToLobby(id)));
    }
}
