namespace LateInnings;

/// <summary>Tabs of which one is chosen. They are numbered as they lie.</summary>
public class TabBar : Component
{
    public List<Toggle> tab = [];

    /// <summary>The number of the tab that the player or <see cref="Choose"/> has chosen.</summary>
    public Signal<int> Chosen { get; } = new();

    public int Current { get; private set; } = -1;

    /// <summary>Chooses a tab and tells it, also when it was chosen before.</summary>
    public void Choose(int index)
    {
        Mark(index);
        Chosen.Send(index);
    }

    /// <summary>Shows a tab as chosen and tells nobody.</summary>
    public void Mark(int index)
    {
        Current = index;
        for (var i = 0; i < tab.Count; i++)
            tab[i].SetSilently(i == index);
    }

    protected override void Created()
    {
        foreach (var (index, toggle) in tab.Index())
            toggle.Changed.Add(_ => OnTab(index), this);
    }

    private void OnTab(int index)
    {
        if (index == Current)
            Mark(index);
        else
            Choose(index);
    }
}
