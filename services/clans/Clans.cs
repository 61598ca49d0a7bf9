namespace LateInnings.Services;

/// <summary>All clans: those that players founded, and the invented ones, made up anew until somebody changes them.</summary>
public sealed class Clans(Store store, People people, GameTables tables)
{
    private const int FirstFounded = 1001, ClosedEvery = 3;

    private readonly Shelf<Clan> _clans = new(store, "clan");
    private readonly Shelf<ClanLink> _names = new(store, "clanname");
    private readonly Shelf<ClanLink> _recruits = new(store, "recruit");

    // Best first.
    private readonly Lazy<ILookup<int, Person>> _members = new(() =>
        Enumerable.Range(0, People.Count).Select(people.At).ToLookup(static person => person.Clan));

    public IEnumerable<Clan> All
    {
        get
        {
            var kept = _clans.All().ToDictionary(static clan => clan.Id);
            return Enumerable.Range(1, ClanSeats.Clans).Where(id => !kept.ContainsKey(id)).Select(Invent).Concat(kept.Values);
        }
    }

    public Clan? Find(int id) => _clans.Find(id) ?? (id is >= 1 and <= ClanSeats.Clans ? Invent(id) : null);

    public Clan? FindOf(Account account) => account.Membership.Clan > 0 ? Find(account.Membership.Clan) : null;

    /// <summary>The clan of an invented player, unless somebody threw him out.</summary>
    public Clan? FindOf(Person person) => Find(LastClanOf(person)) is { } clan && clan.Find(person.Id) is not null ? clan : null;

    /// <summary>The least of those who were made up without a clan, have none now, and weren't thrown out of this one.</summary>
    public Person? FindFree(Clan clan) =>
        _members.Value[0].LastOrDefault(person => LastClanOf(person) != clan.Id && FindOf(person) is null);

    public static bool IsFounded(Clan clan) => clan.Id >= FirstFounded;

    public bool IsInvented(ClanMember member) => people.Find(member.Player) is not null;

    /// <summary>Who makes room in a full clan for a real player: the clan's own president last, and nobody in an invented clan.</summary>
    public ClanMember? FindYielding(Clan clan) => IsFounded(clan) ? clan.Members.Where(IsInvented).MaxBy(static member => member.Role) : null;

    public void Recruit(Clan clan, Person person)
    {
        clan.Members.Add(new ClanMember { Player = person.Id });
        _recruits.Put(person.Id, new ClanLink(clan.Id));
    }

    public bool IsTaken(string name) => _names.Find(Key(name)) is not null || All.Any(clan => Key(clan.Name) == Key(name));

    public void Keep(Clan clan) => _clans.Put(clan.Id, clan);

    public void Found(Clan clan)
    {
        clan.Id = Math.Max(FirstFounded, _clans.All().Select(static other => other.Id + 1).DefaultIfEmpty().Max());
        _names.Put(Key(clan.Name), new ClanLink(clan.Id));
        Keep(clan);
    }

    public void Dissolve(Clan clan)
    {
        _names.Remove(Key(clan.Name));
        _clans.Remove(clan.Id);
    }

    private static string Key(string name) => name.ToUpperInvariant();

    private int LastClanOf(Person person) => person.Clan != 0 ? person.Clan : _recruits.Find(person.Id)?.Clan ?? 0;

    /// <summary>A new copy each time, since whoever gets it may change it.</summary>
    private Clan Invent(int id)
    {
        var fate = new Random(id);
        var names = tables.Own<PersonName>("ClanName")[0];
        var lines = tables.Own<ClanLine>().Where(static line => line.Kind == "Description").ToArray();
        return new Clan
        {
            Id = id,
            Name = names.Combine(id - 1).Replace(" ", ""),
            Location = _members.Value[id].First().Profile.Flag,
            Description = lines[fate.Next(lines.Length)].Text,
            Icon = fate.Next(tables.Game.LoadClanEmblemBaseDatas()?.Length ?? 0) + 1,
            Colour = fate.Next(tables.Game.LoadClanEmblemColorDatas()?.Length ?? 0) + 1,
            State = id % ClosedEvery == 0 ? ClanInfo.States.Close : ClanInfo.States.Open,
            League = ClanSeats.LeagueOf(id),
            Members =
            [
                .. _members.Value[id].Select(static (person, place) =>
                    new ClanMember { Player = person.Id, Role = RoleAt(place) }),
            ],
        };
    }

    private static ClanInfo.Statuses RoleAt(int place) => place switch
    {
        0 => ClanInfo.Statuses.President,
        1 => ClanInfo.Statuses.Captain,
        2 or 3 => ClanInfo.Statuses.ViceCaptain,
        _ => ClanInfo.Statuses.Member,
    };

    /// <summary>The clan that a name or a recruit belongs to.</summary>
    private sealed record ClanLink(int Clan);
}
