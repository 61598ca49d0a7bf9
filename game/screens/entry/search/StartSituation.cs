namespace LateInnings;

/// <summary>Inning, outs and runners with which a match begins, and the player's choice of them where he has one.</summary>
public class StartSituation : Component
{
    public Label Inning = null!;
    public Label outCount = null!;
    public List<Node> outLamps = [];
    public Node base1 = null!;
    public Node base2 = null!;
    public Node base3 = null!;
    /// <summary>Says the runners in words.</summary>
    public Label? runnersText;

    /// <summary>The inning that is shown.</summary>
    public int SelectedInning { get; private set; }

    /// <summary>The stadium's own beginning.</summary>
    public void Show(StadiumBaseData stadium) =>
        Show(stadium.StartInning, stadium.OutCount, stadium.FirstBase > 0, stadium.SecondBase > 0, stadium.ThirdBase > 0);

    /// <summary>What the player chose last for this stadium; its own beginning when that isn't to be had.</summary>
    public void ShowChoice(StadiumBaseData stadium)
    {
        var chosen = ClientCheckValues.Instance.StadiumSelectedInning?.GetValueOrDefault(stadium.Idx) ?? 0;
        if (!Choose(stadium.Idx, chosen) && !Choose(stadium.Idx, stadium.StartInning))
            Show(stadium);
    }

    /// <summary>Goes to the inning before (-1) or after (1), and round at the ends.</summary>
    public void Turn(int stadium, int way)
    {
        if (!Choose(stadium, SelectedInning + way) && MainManager.Database.LoadInningSelectData(stadium) is [_, ..] rows)
            Choose(stadium, (way < 0 ? rows[^1] : rows[0]).InningIdx);
    }

    /// <summary>Shows and keeps a choice; false when the stadium has no such inning.</summary>
    public bool Choose(int stadium, int inning)
    {
        if (MainManager.Database.LoadInningSelectData(stadium, inning) is not { } row)
            return false;
        Show(row.InningIdx, row.OutCount, row.FirstBase > 0, row.SecondBase > 0, row.ThirdBase > 0);
        (ClientCheckValues.Instance.StadiumSelectedInning ??= [])[stadium] = inning;
        ClientCheckValues.Write();
        return true;
    }

    private static string NameRunners(bool first, bool second, bool third) => (first, second, third) switch
    {
        (false, false, false) => "Ingame.BaseEmpty",
        (true, true, true) => "Ingame.BaseLoaded",
        (true, true, false) => "Ingame.Base1_2",
        (true, false, true) => "Ingame.Base1_3",
        (false, true, true) => "Ingame.Base2_3",
        _ => first ? "Ingame.Base1" : second ? "Ingame.Base2" : "Ingame.Base3",
    };

    private void Show(int inning, int outs, bool first, bool second, bool third)
    {
        SelectedInning = inning;
        (Inning.Text, outCount.Text) = ($"{inning}", $"{outs}");
        (base1.IsOn, base2.IsOn, base3.IsOn) = (first, second, third);
        for (var i = 0; i < outLamps.Count; i++)
            outLamps[i].IsOn = i < outs;
        runnersText?.Text = MainManager.Localization.GetUILocalizedValue(NameRunners(first, second, third), runnersText);
    }
}
