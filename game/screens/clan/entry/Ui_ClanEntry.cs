namespace LateInnings;

/// <summary>What a player without a clan sees: clans to join on one tab, the form for his own on the other.</summary>
public class Ui_ClanEntry : Component
{
    private const int JoinTab = 0;
    private const int CreateTab = 1;

    public TabBar tabs = null!;
    public Ui_ClanEntryJoin uiJoin = null!;
    public Ui_ClanEntryCreate uiCreate = null!;

    public void Open() => ShowJoin(null, false);

    public void Close()
    {
        if (!Node.IsOn)
            return;
        Node.IsOn = false;
        Clear();
    }

    /// <summary>Nothing vanishes before the player's eyes: what he sees stays until the view closes.</summary>
    public void Clear()
    {
        if (Node.IsOn)
            return;
        uiJoin.Clear();
        uiCreate.Clear();
    }

    /// <param name="result">None keeps the last list.</param>
    /// <param name="network">It is the server's answer, which may be that there is no such clan.</param>
    public void ShowJoin(ClanListResult? result, bool network)
    {
        Node.IsOn = true;
        tabs.Mark(JoinTab);
        uiCreate.Close();
        uiJoin.Show(result, network);
    }

    public void ShowCreate()
    {
        Node.IsOn = true;
        tabs.Mark(CreateTab);
        uiJoin.Close();
        uiCreate.Show();
    }

    public void SearchRefresh() => uiJoin.OnClickRefreshButton();

    private void ShowTab(int index)
    {
        if (index == JoinTab)
            Open();
        else
            ShowCreate();
    }
}
