/*
 * Decides which entry buttons show and starts a game from them. A free or ticket button goes
 * through PlayFree or PlayTicket to Start, which puts the server request inside IsHaveResources.
 * That runs it at once for stadiums that need no fetching; for others CheckResourcesEx first asks
 * what is missing, and then runs it, starts a download or reports no connection. The ad button
 * passes the same check before its ad. PlayGame loads the match itself.
 */
using System.Globalization;

namespace LateInnings;

// The ways into the game, and the stadium that has to be here first.
public partial class Ui_EventGame
{
    /// <summary>
    /// True while a resource check runs or the start request awaits its answer. IsHaveResources
    /// then ignores further taps, so a double tap doesn't send two requests.
    /// </summary>
    private bool IsStarting =>
        resourceCheck is { IsOver: false } || MainManager.Network.IsAsking(MainManager.Network.RES_EventGameStart);

    public void UpdateButtons()
    {
        var player = MainManager.MyInfo;
        // Without a record of this event the buttons stay as they were.
        if (MyEvent is { } mine)
            SetButtons(mine.RemainFreeplayCount, player.GetCurrentEventNomalTicket(), player.GetCurrentEventPremiumTicket());
    }

    /// <summary>Tickets are offered only when the free plays are used up.</summary>
    public void SetButtons(int free, int normal, int premium)
    {
        // With free plays left, the season pass swaps the free and ad buttons for its own. With
        // none left, each ticket kind shows either play or buy: 2 normal and 0 premium give normal
        // play and premium buy.
        var (isFree, hasPass) = (free > 0, MainManager.MyInfo.GetPassPurchased());
        freePlayButton.IsOn = isFree && !hasPass;
        SeasonPassPlayButton.IsOn = isFree && hasPass;
        // The ad also needs its switch in GameConfig and a view left.
        adsPlayButton.IsOn = isFree && !hasPass && GameConfig.Enable_Ads_EventGame_Free_Entrance
            && AdRewards.ViewsLeft(GameDefine.eAdsTag.EventGameFreeEntrance) > 0;
        adsPremiumText.Node.IsOn = isFree && !hasPass && premium > 0;
        adsPremiumText.Text = MainManager.Localization.GetUILocalizedValue("Info.PremiumTicketGot").Filled(premium);
        (normalPlayButton.IsOn, normalBuyButton.IsOn) = (!isFree && normal > 0, !isFree && normal < 1);
        (premiumPlayButton.IsOn, premiumBuyButton.IsOn) = (!isFree && premium > 0, !isFree && premium < 1);
        premiumInfoButton.IsOn = !isFree;
        premiumTicketText.ShowNumber(premium);
        normalPriceText.Text = Ui_ShopEventTicketProductPopup.GetEventNormalTicketPrice();
        premiumPriceText.Text = Ui_ShopEventTicketProductPopup.GetEventPremiumTicketPrice();
    }

    public void TicketPurchaed() => UpdateButtons();

    public void OnClickFreePlay() => PlayFree(hasExtraBall: false);

    /// <summary>The ad has been seen, or the season pass spares it.</summary>
    public void OnClickAdsPlay() => PlayFree(hasExtraBall: true);

    public void OnClickAdsButton()
    {
        var payload = new AdsRewardPayLoad { Val1 = eventGameIndex.ToString(CultureInfo.InvariantCulture) };
        // The free plays and the stadium are both checked before the ad, so nobody watches one for
        // a game that can't start yet.
        if (CheckEntryCount())
            IsHaveResources(() => AdRewards.Watch(GameDefine.eAdsTag.EventGameFreeEntrance, payload));
    }

    public void OnClickNormalPlayButton() => PlayTicket(EventTicketTypes.EventGamePaidTicket, EventTicketTypes.EventGameTicket);

    public void OnClickPremiumPlayButton() =>
        PlayTicket(EventTicketTypes.EventGamePaidPremiumTicket, EventTicketTypes.EventGamePremiumTicket);

    public void OnClickNormalBuyButton() => Ui_ShopEventTicketProductPopup.BuyEventNormalTicket();

    public void OnClickPremiumBuyButton() => Ui_ShopEventTicketProductPopup.BuyEventPremiumTicket();

    public void OnClickPremiumInfoButton() => MainManager.Popup.OpenPopup<Ui_ShopEventTicketProductPopup>();

    public void PlayGame(bool ballChance)
    {
        // The ball chance and the event are stored before the scene changes, since the load call
        // carries neither of them.
        Mode.ballChance = ballChance;
        MainManager.UI.GoOnAfterMatch(eventGameIndex);
        LoadingSceneManager.LoadScene(SceneNames.MatchLoading);
    }

    /// <summary>Shows the download in place of the buttons, or the reverse.</summary>
    public void SetChangeDownloadProcess(bool view) => (DownloadProcessObj.IsOn, buttonObject.IsOn) = (view, !view);

    public void SetDownloadProgress(float progress)
    {
        // A full bar swaps the buttons back in and leaves the label and slider alone. Below 1 the
        // "(0/1)" is fixed text; only the slider moves.
        if (progress >= 1)
        {
            SetChangeDownloadProcess(false);
            return;
        }

        DownloadText.Text = $"{MainManager.Localization.GetLocalizationIncludeBuild("Info.Downloading")}...(0/1)";
        DownloadSlider.Value = progress;
    }

    public bool CheckEntryCount()
    {
        // A missing event record compares as false, so it ends in the message just like a count of
        // 0.
        if (MyEvent?.RemainFreeplayCount > 0)
            return true;
        var texts = MainManager.Localization;
        MainManager.Popup.OpenPopup<Ui_MessagePopup>()?.SetMessagePopup(
            texts.GetUILocalizedValue("DeckBatBuyPU.PopupTitle"),
            texts.GetUILocalizedValue("DeckBatBuyPU.PopupContents"),
            [new("ButtonTxt.Close", Ui_MessagePopup.ButtonSelection.Blue, Ui_MessagePopup.CloseMessage)]);
        return false;
    }

    /// <summary>Goes on when the stadium is here. After a download the player taps again.</summary>
    public void IsHaveResources(Action callback)
    {
        if (IsStarting)
            return;
        // Stadiums numbered below FirstStadiumToFetch skip the check, and the callback runs before
        // this method returns.
        if (StadiumIndex < DownloadManager.FirstStadiumToFetch)
            callback();
        else
            resourceCheck = Run(CheckResourcesEx(callback));
    }

    private void PlayFree(bool hasExtraBall)
    {
        if (CheckEntryCount())
            Start(EventTicketTypes.None, MyEvent!.RemainFreeplayCount, hasExtraBall);
    }

    /// <summary>Tickets that were bought go first.</summary>
    private void PlayTicket(EventTicketTypes paid, EventTicketTypes given)
    {
        // The count sent belongs to the kind chosen: 2 bought and 5 given send the bought kind
        // with 2. With no bought ones the given kind is sent, whatever its count.
        var kind = MainManager.MyInfo.GetCurrentEventTicket(paid) > 0 ? paid : given;
        Start(kind, MainManager.MyInfo.GetCurrentEventTicket(kind), hasExtraBall: false);
    }

    private void Start(EventTicketTypes ticket, int held, bool hasExtraBall)
    {
        if (MyEvent is { } mine)
            IsHaveResources(() => MainManager.Network.REQ_EventGameStart(mine.UserEventGameId, ticket, held, hasExtraBall));
    }

    /// <summary>The list is what counts: on a bad line the first questions can go unanswered.</summary>
    private IEnumerator<Wait> CheckResourcesEx(Action callback)
    {
        var (downloads, address, folder) = (MainManager.Download, GameConfig.StadiumAssetBundleURL, $"Stadium{StadiumIndex:D2}");
        var (isMissing, isListed) = (false, false);
        // The character data is asked about only for players whose final open stadium is above 3;
        // for others isMissing stays false until the list arrives.
        if (MainManager.MyInfo.GetMyFinalOpenStadium() > 3)
            yield return Run(downloads.IsCheckAdditionalDownloads(address, "CharData", missing => isMissing = missing));
        yield return Run(downloads.LoadServerAssetBundleManifest(address, folder, list =>
        {
            isListed = list.Count > 0;
            // Joined with "or", so a complete stadium can't wipe out character data found missing
            // before.
            isMissing |= downloads.Lacks(list);
        }));
        if (isMissing)
        {
            SetChangeDownloadProcess(true);
            SetDownloadProgress(0);
            MainManager.Popup.OpenPopup<Ui_NetworkLoadingPopup>();
            // Started without waiting, and the callback is dropped. The check therefore ends here
            // and doesn't hold IsStarting through the download.
            Run(downloads.CheckHaveStadiumAssetBundle(address, folder, true, StadiumIndex, 0, typeof(Ui_EventGame)));
        }
        else if (isListed)
        {
            // Reached only with a list that has entries and nothing missing. An empty list proves
            // nothing, so it leads to the connection message instead of a start.
            callback();
        }
        else
        {
            DownloadManager.TellNoConnection(typeof(Ui_EventGame));
        }
    }
}
