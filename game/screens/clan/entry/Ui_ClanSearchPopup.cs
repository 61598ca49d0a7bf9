namespace LateInnings;

/// <summary>What clans to look for. Closed without a search it goes back to what it opened with, the name apart.</summary>
public class Ui_ClanSearchPopup : UIPopup
{
    public const int MinMemberCount = 1;
    public const int MaxMemberCount = 50;

    public InputField clanName = null!;
    public Image locationIcon = null!;
    public Node locationText = null!;
    public Button allButton = null!;
    public Stepper league = null!;
    public Stepper members = null!;

    private Filter committed = new(null, null, MinMemberCount);
    private FlagBaseData? selectedLocationData;

    public string ClanName => clanName.Text;

    /// <summary>None is everywhere.</summary>
    public string? Location => committed.Place?.Code2;

    /// <summary>The league's number in its table; 0, for any, before the first search.</summary>
    public int LeagueIndex => committed.League?.Idx ?? 0;

    public int MemberCount => committed.Members;

    /// <summary>Always: an empty name and no place mean any.</summary>
    public bool IsSearchable => true;

    private static ClanLeagueBaseData[] Leagues => MainManager.Database.LoadClanLeagueBaseDatas() ?? [];

    public override void Open()
    {
        base.Open();
        MainManager.Localization.SetFont(clanName.Label);
        league.SetRange(0, Leagues.Length - 1, static index =>
            Leagues.ElementAtOrDefault(index) is { } row ? MainManager.Localization.GetUILocalizedValue(row.NameId) : "");
        league.Show(Array.IndexOf(Leagues, committed.League));
        members.SetRange(MinMemberCount, MaxMemberCount);
        members.Show(committed.Members);
        UpdateLocation(committed.Place);
    }

    /// <summary>Asks for the clans of the last search.</summary>
    public void Search() => MainManager.Network.REQ_ClanList(ClanName, Location, LeagueIndex, MemberCount);

    public void OnValueChanged() => ClanForm.StripBlanks(clanName);

    public void OnClickSelectButton() => MainManager.Popup.OpenPopup<Ui_ClanLocationPopup>()?.Show(UpdateLocation);

    public void OnClickAllButton() => UpdateLocation(null);

    public void OnClickSearchButton()
    {
        committed = new Filter(selectedLocationData, Leagues.ElementAtOrDefault(league.Value), members.Value);
        Search();
        CloseUI();
    }

    public void UpdateLocation(FlagBaseData? flagData)
    {
        selectedLocationData = flagData;
        locationIcon.Node.IsOn = allButton.Interactable = flagData != null;
        locationText.IsOn = flagData == null;
        if (flagData != null)
            MainManager.UI.SetNationalFlagTexture(locationIcon, flagData.Code2);
    }

    private sealed record Filter(FlagBaseData? Place, ClanLeagueBaseData? League, int Members);
}
