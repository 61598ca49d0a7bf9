namespace LateInnings;

/// <summary>The table of the clan's league, with the lines above and below which clans move, and the season's time.</summary>
public class Ui_ClanLobbyLeague : Component
{
    /// <summary>The server's number of the first season that counts.</summary>
    private const int FirstSeason = 3;

    /// <summary>Stands in place of the contents while leagues are switched off.</summary>
    public Node block = null!;
    public Node contents = null!;
    public RankedList clans = null!;
    public Image leaguePicture = null!;
    public Label leagueText = null!;
    public Image leagueIcon = null!;
    public Countdown leagueTime = null!;
    public Label seasonText = null!;
    public Ui_ClanLeagueBar clanItem = null!;
    public Ui_ClanLeagueBar topItem = null!;
    public Ui_ClanLeagueBar bottomItem = null!;
    public Node promotion = null!;
    public Node demotion = null!;

    private int shownSeason;

    private static ClanLeagueBaseData? League => MainManager.MyInfo.ClanInfo?.LeagueData;

    private RowList<Ui_ClanLeagueBar> clanList => field ??= new(clanItem);

    public void SetActive(bool active)
    {
        if (active)
        {
            MainManager.Network.REQ_ClanThisSeason();
            clans.Node.IsOn = false;
            leagueTime.Stop();
        }
        block.IsOn = !GameConfig.Clan_LeagueEnable;
        contents.IsOn = GameConfig.Clan_LeagueEnable;
        Node.IsOn = active;
    }

    public void Initialize(ClanLeagueDto? league)
    {
        Ui_ClanLeagueBox.ShowLeague(League, leagueText, leagueIcon, leaguePicture);
        ShowSeason(league?.SeasonId ?? 0);
        UpdateClanList(league?.Entries);

        // The season that ran out has a successor by now.
        if (Node.IsOn && leagueTime.SecondsLeft == 0 && !MainManager.Network.IsAsking(MainManager.Network.RES_ClanThisSeason))
            MainManager.Network.REQ_ClanThisSeason();
    }

    /// <summary>A new season may have put the clan into another league. The clan's page tells that, and how the last one ended.</summary>
    public void UpdateSeason(ClanThisSeasonResult season)
    {
        if (shownSeason > 0 && season.SeasonId > shownSeason)
        {
            MainManager.Network.REQ_ClanEnterLobby(false);
            return;
        }

        ShowSeason(season.SeasonId);
        UpdateClanList(season.Ranking?.Entries);
        leagueTime.Start(season.SeasonEndTtlSeconds, () => After(1, static () => MainManager.Network.REQ_ClanEnterLobby(false)));
    }

    public void OnClickViewLeague() => MainManager.Popup.OpenPopup<Ui_ClanLeaguePopup>()?.Show();

    private void ShowSeason(int id)
    {
        shownSeason = id;
        seasonText.Text = id < FirstSeason
            ? MainManager.Localization.GetUILocalizedValue("Pass.Preseason", seasonText)
            : GameConfig.StringFormat(MainManager.Localization.GetUILocalizedValue("Clan.Info.Season", seasonText),
                id - FirstSeason + 1);
    }

    private void UpdateClanList(ClanEntryDto[]? entries)
    {
        clans.Node.IsOn = true;
        clanList.Fill(entries ?? [], static (row, clan, index) => row.Initialize(index + 1, clan));
        DrawLine(promotion, League?.PromoteCutoff ?? 0);
        DrawLine(demotion, League?.DemoteCutoff ?? 0);
        var own = clanList.FirstOrDefault(static row => row.IsOwn);
        if (own?.Data is { } entry)
        {
            topItem.Initialize(own.Number, entry);
            bottomItem.Initialize(own.Number, entry);
        }
        clans.JumpTo(null);
        clans.SetOwnRow(own?.Node);
        clans.MoveToOwnRow();
    }

    /// <summary>Draws a line below a rank, if there are clans on both sides of it.</summary>
    private void DrawLine(Node line, int rank)
    {
        line.IsOn = rank > 0 && rank < clanList.Count;
        line.MoveToFront();
        if (line.IsOn)
            line.Index = clanList[rank].Node.Index;
    }
}
