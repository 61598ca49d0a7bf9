using System.IO.Enumeration;
using Newtonsoft.Json;

namespace LateInnings.Services;

/// <summary>Troubles that a developer asks for, to see what the game makes of them.</summary>
public sealed class Trials
{
    public int ServiceCode { get; set; }

    public int AccountStatus { get; set; }

    public int? Bot { get; set; }

    /// <summary>The scenes and settings of every match against a bot, by their numbers.</summary>
    public int[]? Keywords { get; set; }

    public TimeSpan ClockShift { get; set; }

    /// <summary>A head start for everybody who is new, to get to what comes late.</summary>
    public HeadStart? Newcomers { get; set; }

    /// <summary>Values that the games get in place of those of the server's settings, by key.</summary>
    public Dictionary<string, string>? Settings { get; set; }

    /// <summary>The only popup that is sent; it comes at every visit to the shop.</summary>
    public int? Offer { get; set; }

    /// <summary>Rows of cards or gear for the first of the daily slots; 0 locks one.</summary>
    public int[] DailyCards { get; set; } = [];

    /// <summary>Trouble for one side of a match between two players.</summary>
    public RelayTrial? Relay { get; set; }

    /// <summary>In the card game every first try is a strike.</summary>
    public bool Strikes { get; set; }

    public List<RequestTrial> Requests { get; set; } = [];

    public RequestTrial? For(string path) => Requests.Find(trial => FileSystemName.MatchesSimpleExpression(trial.Path, path));
}

/// <summary>What a new account has on top of the usual.</summary>
public sealed class HeadStart
{
    /// <summary>They open stadiums too.</summary>
    public int Trophies { get; set; }

    public int Coins { get; set; }

    public int Gems { get; set; }

    public bool IsTutorialDone { get; set; }

    /// <summary>Matches behind it. With none the next is the guide match, with 6 the power lesson.</summary>
    public int Battles { get; set; }

    /// <summary>Steps of the start guide, as if they had been done.</summary>
    public SortedSet<int> Switches { get; set; } = [];

    /// <summary>Copies of cards and of gear, by row.</summary>
    public Dictionary<int, int> Cards { get; set; } = [];

    /// <summary>Special bats in place of the first ones: how many, by row.</summary>
    public SortedDictionary<int, int>? Bats { get; set; }
}

/// <summary>What happens to the messages that one of the two in a room sends.</summary>
public sealed class RelayTrial
{
    private long _silenced, _silentUntil;
    private int _losses;

    public int Seat { get; set; }

    /// <summary>Seconds.</summary>
    public double Delay { get; set; }

    /// <summary>His connection is cut.</summary>
    public bool IsCut { get; set; }

    /// <summary>Seconds in which nothing passes between him and the relay, once. With a cut, that comes once too.</summary>
    public double Silence { get; set; }

    /// <summary>The next message with this code is lost.</summary>
    public int? Lose { get; set; }

    /// <summary>False when it has begun before.</summary>
    public bool BeginSilence(long account)
    {
        if (Silence <= 0 || Interlocked.CompareExchange(ref _silenced, account, 0) != 0)
        {
            return false;
        }

        _silentUntil = Environment.TickCount64 + (long)(Silence * 1000);
        return true;
    }

    public bool Silences(long account) => account == _silenced && Environment.TickCount64 < _silentUntil;

    public bool Loses(byte code) => code == Lose && Interlocked.Increment(ref _losses) == 1;
}

/// <summary>What happens to the requests of some path: they wait, or get another answer than theirs.</summary>
public sealed class RequestTrial
{
    /// <summary>The path, with * for any part of it.</summary>
    public string Path { get; set; } = "";

    /// <summary>Seconds.</summary>
    public double Delay { get; set; }

    public int Status { get; set; }
}

/// <summary>The file in which trials are written down. Without it there are none.</summary>
public sealed class TrialFile(string path)
{
    private readonly Lock _lock = new();
    private readonly Trials _none = new();
    private (DateTime Written, long Length) _state;
    private Trials? _trials;

    /// <summary>Somebody tries things out here.</summary>
    public bool IsThere => File.Exists(path);

    public Trials Now
    {
        get
        {
            var file = new FileInfo(path);
            if (!file.Exists)
            {
                return _none;
            }

            lock (_lock)
            {
                if (_trials is null || _state != (file.LastWriteTimeUtc, file.Length))
                {
                    _state = (file.LastWriteTimeUtc, file.Length);
                    _trials = Read() ?? _trials ?? _none;
                }

                return _trials;
            }
        }
    }

    private Trials? Read()
    {
        try
        {
            return JsonHelper.DeserializeObject<Trials>(File.ReadAllText(path));
        }
        catch (Exception error) when (error is JsonException or IOException)
        {
            Log.Warn($"{path} can't be read: {error.Message}");
            return null;
        }
    }
}
