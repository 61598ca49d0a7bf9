namespace LateInnings;

/// <summary>The colour or bar that shows how good a value is, by the bands of its table.</summary>
public class StatsColors
{
    private readonly Types type;
    private readonly List<ColorData> colorDatas;
    private ColorData? colorData;

    public StatsColors(Types type)
    {
        this.type = type;
        colorDatas = [.. MainManager.Database.LoadStatsColorDatas(type).Select(MakeBand)];
    }

    /// <summary>Places that show a value by its colour.</summary>
    public enum Types { Running = 1, Batter, Pitcher, Throwing, OutGameSlider }

    public Color Color { get; private set; } = Color.White;

    public Sprite? Sprite { get; private set; }

    private bool UsesSprites => type is Types.Pitcher or Types.OutGameSlider;

    /// <summary>Takes the band of a value; true when it was in another one before.</summary>
    public bool SetColor(int power)
    {
        var before = colorData;
        var found = colorDatas.Find(band => band.Min <= power && power <= band.Max);
        colorData = found ?? colorData;
        Apply();
        return found != null && before != null && found != before;
    }

    public void InitColor()
    {
        colorData = colorDatas.FirstOrDefault() ?? colorData;
        Apply();
    }

    /// <summary>The present band's colour; the share changes nothing.</summary>
    public Color GetColor(float ratio) => colorData?.MaxColor ?? Color.White;

    private void Apply()
    {
        if (UsesSprites)
        {
            Sprite = colorData is { SpriteName: var name }
                ? MainManager.AssetBundle.ResourcesLoad<Sprite>("MainGame/texture", name)
                : null;
        }
        else
        {
            Color = GetColor(1);
        }
    }

    private ColorData MakeBand(StatsColorData row) => UsesSprites
        ? new ColorData { Min = row.StatsMin, Max = row.StatsMax, SpriteName = row.ColorCode01 }
        : new ColorData
        {
            Min = row.StatsMin,
            Max = row.StatsMax,
            MinColor = GameConfig.GetColor(row.ColorCode01),
            MaxColor = GameConfig.GetColor(row.ColorCode02),
        };

    /// <summary>A range of values that look alike.</summary>
    public class ColorData
    {
        public int Min;
        public int Max;
        public string SpriteName = "";
        public Color MinColor = Color.White;
        public Color MaxColor = Color.White;
    }
}
