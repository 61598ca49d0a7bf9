/*
 * Lists clans to join, at most MaxClanListCount of them, and leads to search, refresh and the
 * league popup. Show may get null, which keeps the rows of the last answer.
 */
namespace LateInnings;

/// <summary>Clans that the server suggests, or that the player searched for.</summary>
public class Ui_ClanEntryJoin : Component
{
    public const int MaxClanListCount = 10;

    public Ui_ClanButton clanButton = null!;
    public Node notfoundText = null!;
    public RankedList list = null!;

    private RowList<Ui_ClanButton> clanList => field ??= new(clanButton);

    public void Show(ClanListResult? result, bool network)
    {
        Node.IsOn = true;
        // An empty list passes this test and clears the rows; only null leaves them.
        if (result?.Clans is { } clans)
        {
            clanList.Fill(clans.Take(MaxClanListCount), static (row, clan, _) => row.Initialize(clan));
            list.JumpTo(null);
        }
        // Needs an answer from the server with no list or an empty one. With network false, as
        // when the tab is merely opened, the text stays off.
        notfoundText.IsOn = network && result?.Clans is null or [];
    }

    public void Clear() => clanList.Clear();

    public void Close() => Node.IsOn = false;

    public void OnClickSearchButton() => MainManager.Popup.OpenPopup<Ui_ClanSearchPopup>();

    public void OnClickRefreshButton()
    {
        // With a search popup at hand its filter is used again; otherwise the plain list is
        // requested.
        if (MainManager.Popup.GetPopup<Ui_ClanSearchPopup>() is { } search)
            search.Search();
        else
            MainManager.Network.REQ_ClanList();
    }

    public void OnClickBenefitsButton() => MainManager.Popup.OpenPopup<Ui_ClanLeaguePopup>()?.Show();
}
