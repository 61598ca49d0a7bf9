namespace LateInnings;

/// <summary>A profile's statistics: the career on tiles, then batting and pitching.</summary>
public class CareerSheet : Component
{
    /// <summary>The lines of the table with which the second and the third group begin.</summary>
    private const int FirstBatting = 8, FirstPitching = 18;

    public Ui_StatInfoItem careerItem = null!, battingItem = null!, pitchingItem = null!;
    /// <summary>For the career's tiles, in their order.</summary>
    public Sprite[] signs = [];

    private RowList<Ui_StatInfoItem> Career => field ??= new(careerItem);

    private RowList<Ui_StatInfoItem> Batting => field ??= new(battingItem);

    private RowList<Ui_StatInfoItem> Pitching => field ??= new(pitchingItem);

    public void Show(UserStatusDto status, long coins)
    {
        var lines = (MainManager.Database.LoadProfileStatDat() ?? []).Where(CareerFigures.IsShown).ToList();
        Career.Fill(lines.Where(static line => line.Idx < FirstBatting), Write);
        Batting.Fill(lines.Where(static line => line.Idx is >= FirstBatting and < FirstPitching), Write);
        Pitching.Fill(lines.Where(static line => line.Idx >= FirstPitching), Write);
        foreach (var (tile, sign) in Career.Zip(signs))
            tile.Node.Child("sign")!.Get<Image>()!.Sprite = sign;

        void Write(Ui_StatInfoItem item, ProfileStatsData line, int place) =>
            item.SetStatInfo(line.NameId, CareerFigures.Write(line.Idx, status, coins));
    }
}
