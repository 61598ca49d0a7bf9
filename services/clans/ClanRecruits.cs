namespace LateInnings.Services;

/// <summary>Invented players without a clan join those that players founded, as long as these are open.</summary>
public sealed class ClanRecruits(Desk desk)
{
    private const int Most = 8;
    private static readonly TimeSpan s_firstWait = TimeSpan.FromMinutes(1), s_wait = TimeSpan.FromHours(1);

    public static void Invite(Clan clan, DateTime now) => clan.NextRecruitAt = now + s_firstWait;

    /// <summary>Lets in all who have come by now.</summary>
    public Clan CatchUp(Clan clan, DateTime now)
    {
        if (clan.NextRecruitAt > now + s_wait)
        {
            // The clock ran ahead when the last one came.
            Invite(clan, now);
            desk.Clans.Keep(clan);
        }

        if (!(clan.NextRecruitAt <= now))
        {
            return clan;
        }

        while (clan.NextRecruitAt <= now)
        {
            if (clan.State == ClanInfo.States.Open && clan.Members.Count < Clan.Places && desk.Clans.FindFree(clan) is { } person)
            {
                desk.Clans.Recruit(clan, person);
                desk.Chat.Announce(clan, ClanInfo.MessageTypes.Joined, person.Id);
                clan.NextRecruitAt = ++clan.Recruits < Most ? clan.NextRecruitAt + s_wait : null;
            }
            else
            {
                Invite(clan, now);
            }
        }

        desk.Clans.Keep(clan);
        return clan;
    }
}
