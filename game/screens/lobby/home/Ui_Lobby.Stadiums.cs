/*
 * Builds the carousel of stadium icons and keeps what hangs on the chosen stadium in step: name,
 * number, lock, Play button and trophy bars. SetStadiumItem fills the list and picks the starting
 * page. OnSelectionPageChagedEvent then turns a page into SelectStadium and calls
 * ShowSelectedStadium, which redraws the rest. A download's start and end go through the same
 * redraw.
 */
namespace LateInnings;

// The carousel of stadiums, and the bar of trophies below it.
public partial class Ui_Lobby
{
    private const int LastCarouselStadium = 99;

    private static int LastOpenStadium => Math.Max(1, Player.GetMyFinalOpenStadium());

    private static int TrophiesShown => MainManager.UI.GetUIWindow<Ui_TopMyWealthInfo>()?.Trophies ?? Player.GetUserTrophy();

    /// <summary>
    /// The slider's node is itself the mark of a download, so ShowSelectedStadium has to run after
    /// it is switched.
    /// </summary>
    private bool IsDownloading => DownloadSlider.Node.IsOn;

    public void OnSelectionPageChagedEvent(int index)
    {
        SelectStadium = index + 1;
        (LeftButton.IsOn, RightButton.IsOn) = (index > 0, index < stadiumIconList.Count - 1);
        foreach (var (page, icon) in stadiumIconList.Index())
            icon.SetNear(Math.Abs(page - index) <= 1);
        // The list may be empty: SetStadiumItem still calls with page 0 then.
        stadiumIconList.ElementAtOrDefault(index)?.Arrive();
        ShowSelectedStadium();
    }

    public void OnClickStadiumLeftButton() => TurnCarousel(-1);

    public void OnClickStadiumRightButton() => TurnCarousel(1);

    public void UpdateStadiumItem() => stadiumIconList.ForEach(static icon => icon.UpdateStadiumIcon());

    /// <summary>Shows a stadium's download in place of the trophies, or the reverse.</summary>
    public void SetChangeDownloadProcess(bool view)
    {
        DownloadSlider.Value = 0;
        DownloadSlider.Node.IsOn = view;
        ShowSelectedStadium();
    }

    public void SendStadiumDownloadProgressValue(float value)
    {
        DownloadSlider.Value = value;
        if (value < 1)
            return;
        SetChangeDownloadProcess(false);
        // At 0 no stadium was asked for, and there is none to mark as downloaded.
        if (FixedStadiumIndex >= 1)
            Player.SetDownloadStadium(FixedStadiumIndex, true);
        UpdateStadiumItem();
    }

    /// <param name="trophies">As many as the counter at the top shows: the others still fly.</param>
    public void SetTrophyRoad(int trophies)
    {
        // The price of a stadium is in the row before it. With 100 for this one, 300 for the next
        // and 150 trophies, the bar stands at (150 - 100) / 200 = 0.25.
        var (low, high) = (OpensAt(SelectStadium), OpensAt(SelectStadium + 1));
        // A record that is on its way isn't shown ahead of it either, nor what it earns.
        Fill(TotalTrophyRaodSlider, Player.BestOnceSeen(trophies));
        SetTrophyRoadNoti();
        trophies = Math.Min(trophies, high);
        Fill(TrophyRoadSlider, trophies);
        TrophyRoadText.Text = $"{GameConfig.ChangeNumbertoKNumber(trophies)} / {GameConfig.ChangeNumbertoKNumber(high)}";

        void Fill(ProgressBar bar, float count) => bar.Value = high > low ? (count - low) / (high - low) : 0;
    }

    /// <summary>Trophies that open a stadium.</summary>
    private static int OpensAt(int stadium) => MainManager.Database.LoadStadiumBaseData(stadium - 1)?.UnlockTrophy ?? 0;

    private void SetStadiumItem()
    {
        foreach (var row in MainManager.Database.LoadStadiumBaseData() ?? [])
        {
            // Pages are matched to stadiums by place, entry 0 being stadium 1, so the rows have to
            // come in order and without gaps.
            if (row.Idx > LastCarouselStadium
                || MainManager.UI.NewUIItem<Ui_MainlobbyStadiumIcon>(StadiumScroll.Content!) is not { } icon)
                continue;
            icon.SetStadiumInfo(row.Idx);
            stadiumIconList.Add(icon);
        }

        if (ClientCheckValues.Instance.LastPlayStadium < 1)
            RememberStadium(Player.GetMyFinalOpenStadium());
        // A remembered stadium 7 among 5 icons gives page 4. Without icons the inner Max keeps the
        // upper bound at 0, as Math.Clamp throws when it is below the lower one.
        var page = Math.Clamp(ClientCheckValues.Instance.LastPlayStadium - 1, 0, Math.Max(0, stadiumIconList.Count - 1));
        StadiumSnapScroll.StartPage = page;
        OnSelectionPageChagedEvent(page);
    }

    private void TurnCarousel(int way)
    {
        // From page 0 of 5 a step to the left gives (0 - 1 + 5) % 5 = 4; without the added count
        // it would be -1.
        if (stadiumIconList.Count > 0)
            StadiumSnapScroll.MoveTo((StadiumSnapScroll.Page + way + stadiumIconList.Count) % stadiumIconList.Count);
    }

    private void ShowSelectedStadium()
    {
        var row = MainManager.Database.LoadStadiumBaseData(SelectStadium);
        StadiumName.Text = row == null ? "" : TextOf(row.NameId, StadiumName);
        StadiumText.Text = IsDownloading
            ? MainManager.Localization.GetLocalizationIncludeBuild("Info.Downloading") + "...(0/1)"
            : string.Format(TextOf("Info.StadiumNum", StadiumText), SelectStadium);
        SetUnlock(SelectStadium);
        SetTrophyRoad(TrophiesShown);
    }

    private void SetUnlock(int stadium)
    {
        // If 3 is the last open stadium, 3 can be played but has NextLock on, 4 shows the lock and
        // its price, and 2 has no lock.
        var isOpen = stadium <= LastOpenStadium;
        NextLock.IsOn = stadium >= LastOpenStadium;
        PlayButton.Interactable = TrophyRoadBars.IsOn = isOpen && !IsDownloading;
        StadiumUnlockObject.IsOn = !isOpen && !IsDownloading;
        StadiumUnlockText.Text =
            $"{TextOf("ButtonTxt.Unlock", StadiumUnlockText)} : {GameConfig.ChangeNumbertoKNumber(OpensAt(stadium))}";
    }
}
