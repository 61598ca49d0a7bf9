namespace LateInnings.Services;

/// <summary>The cards and gear of a player, his bats and balls, and who plays where.</summary>
public sealed class Team
{
    public const int Presets = 3, Hitters = 8, Pitchers = 4;

    /// <summary>Player cards and gear, of which the row tells the kind.</summary>
    public List<CardItemDto> Items { get; set; } = [];

    public List<DeckItemDto> Deck { get; set; } = [];

    public int HitterPreset { get; set; } = 1;

    public int GearPreset { get; set; } = 1;

    /// <summary>From then on his game makes him trade his gear in.</summary>
    public DateTime? GearEndsAt { get; set; }

    /// <summary>Place of the pitcher who starts the next match.</summary>
    public int Rotation { get; set; } = 1;

    /// <summary>Matches that pitchers still rest, by their item.</summary>
    public SortedDictionary<long, int> Rests { get; set; } = [];

    /// <summary>Quantities by row.</summary>
    public SortedDictionary<int, int> Bats { get; set; } = [];

    public SortedDictionary<int, int> Balls { get; set; } = [];

    public CardItemDto? Find(long item) => Items.Find(card => card.cardItemId == item);

    public CardItemDto? FindRow(int row) => Items.Find(card => card.CardDataIndex == row);

    /// <summary>After a match its starter rests, all others are a match nearer to playing, and the next one is up.</summary>
    public void RestStarter()
    {
        foreach (var pitcher in Rests.Keys.ToList())
        {
            if (--Rests[pitcher] <= 0)
            {
                Rests.Remove(pitcher);
            }
        }

        var place = new PositionCode(1, PositionCode.Pitcher, 0, Rotation).Write();
        if (Deck.Find(slot => slot.positionCode == place) is { } starter)
        {
            Rests[starter.cardItemId] = Pitchers - 1;
        }

        Rotation = (Rotation % Pitchers) + 1;
    }
}
