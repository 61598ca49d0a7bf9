namespace LateInnings;

public partial class StatsColors
{
    /// <summary>Places that show a value by its colour.</summary>
    public enum Types { Running = 1, Batter, Pitcher, Throwing, OutGameSlider }
}
