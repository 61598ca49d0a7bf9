namespace LateInnings.Services;

/// <summary>Everything that the servers keep of one player, besides his longer texts.</summary>
public sealed class Account
{
    public long Id { get; set; }

    /// <summary>What the game shows with each request. It is the same at every login.</summary>
    public string Token { get; set; } = "";

    /// <summary>Who he is to the identity service.</summary>
    public string Uid { get; set; } = "";

    public DvrnAuthProviderUserInfo[] Providers { get; set; } = [];

    public string Country { get; set; } = "";

    public string Language { get; set; } = "";

    public string PushToken { get; set; } = "";

    /// <summary>When the account is erased, if the player wants that.</summary>
    public DateTime? LeavesAt { get; set; }

    public bool WasLinkRewarded { get; set; }

    public bool IsTutorialDone { get; set; }

    public SortedSet<int> Switches { get; set; } = [];

    public Profile Profile { get; set; } = new();

    public Purse Purse { get; set; } = new();

    public Team Team { get; set; } = new();

    public Progress Progress { get; set; } = new();

    public PassProgress Pass { get; set; } = new();

    /// <summary>The season before, as he left it: its bonus may wait to be collected, or the payment for its pass come late.</summary>
    public PassProgress? LastPass { get; set; }

    public MissionBoard Missions { get; set; } = new();

    /// <summary>The match for which fine moments were counted last, and those that count once a match.</summary>
    public string BonusRoom { get; set; } = "";

    public SortedSet<int> BonusesOfRoom { get; set; } = [];

    public ChestShelf Chests { get; set; } = new();

    public List<Mail> Mails { get; set; } = [];

    public AdBook Ads { get; set; } = new();

    public StrikeOutRun StrikeOut { get; set; } = new();

    public ShopBook Shop { get; set; } = new();

    public EventBook Events { get; set; } = new();

    public Membership Membership { get; set; } = new();

    public MatchSearch Search { get; set; } = new();

    public ArenaEntry Arena { get; set; } = new();

    /// <summary>The last number given to anything that the account owns.</summary>
    public int LastNumber { get; set; }

    /// <summary>The language in which he is written to.</summary>
    public GameDefine.eLanguage Reads() => Enum.TryParse<SystemLanguage>(Language, out var spoken)
        ? GameConfig.GetOfferedLanguage(GameConfig.GetLanguage(GameConfig.GetLanguageCode(spoken)))
        : GameDefine.eLanguage.English;

    /// <summary>A number that nothing else of this account has.</summary>
    public int NextNumber() => ++LastNumber;

    /// <summary>The first copy of a new card or gear becomes the thing itself. A row that doesn't exist brings nothing.</summary>
    public void AddCopies(int row, int copies, DatabaseManager rows)
    {
        if (Team.FindRow(row) is { } known)
        {
            known.exp += copies;
        }
        else if (copies > 0 && (rows.LoadPlayerData(row)?.StartLevel ?? rows.LoadGearBaseData(row)?.StartLevel) is { } level)
        {
            Team.Items.Add(new CardItemDto { cardItemId = NextNumber(), CardDataIndex = row, level = level, exp = copies - 1 });
        }
    }
}
