using System.Globalization;

namespace LateInnings.Services;

/// <summary>What happened in a match, as the game counts it. Nothing here is ever refused: a match would wait for it.</summary>
internal static class MissionReports
{
    // A match tells each bonus by itself, as it happens.
    private const int BonusesInACall = 1;

    // A home run and a strike-out pay once a match, and so does the victory.
    private static readonly int[] s_onceAMatch = [28, 29, 30];

    public static void Map(Routes routes) => routes.Post<MissionUpdateRequest>("/mission/update", Count);

    private static MissionUpdateResult Count(Visit visit, MissionUpdateRequest request)
    {
        CountBonuses(visit, request);
        var moved = new List<MissionItemDto>();
        foreach (var item in request.missionUpdateitems ?? [])
        {
            if (Missions.Board(visit).Missions.Find(mission => mission.Id == item.missionItemId) is { } mission
                && mission.ReadyAt <= visit.Now && item.addCount > 0)
            {
                mission.Count = (int)Math.Min((long)mission.Count + item.addCount, Missions.GoalOf(visit.Rows, mission));
                moved.Add(mission.Describe(visit.Now));
            }
        }

        return new MissionUpdateResult { updatedMissionItems = moved.Count > 0 ? [.. moved] : null };
    }

    private static void CountBonuses(Visit visit, MissionUpdateRequest request)
    {
        var account = visit.Account;
        if (Rooms.Find(visit, request.roomName) is not { StartedAt: not null } room || room.Name != account.Search.Room)
        {
            return;
        }

        if (room.Name.ToString(CultureInfo.InvariantCulture) is var name && account.BonusRoom != name)
        {
            (account.BonusRoom, account.BonusesOfRoom) = (name, []);
        }

        visit.Desk.Seasons.ProgressOf(account, visit.Now).Points += (request.FieldBonusUpdateItems ?? []).Take(BonusesInACall)
            .Select(static bonus => bonus.fieldBonusBaseDataId)
            .Where(kind => visit.Rows.LoadFieldBonusBaseData(kind) is not null)
            .Count(kind => !s_onceAMatch.Contains(kind) || account.BonusesOfRoom.Add(kind));
    }
}
