/*
 * Gathers the game server's routes on one Routes object and answers nothing itself.
 * GameServices.Map calls it before the host starts to listen, and hands over the Desk that goes
 * with the routes. A new group of requests needs its Map called here to be reachable this way.
 */
namespace LateInnings.Services;

/// <summary>All that the game can ask of its server.</summary>
internal static class GameServer
{
    public static void Map(Routes routes)
    {
        Logins.Map(routes);
        Marks.Map(routes);
        Profiles.Map(routes);
        MyInfo.Map(routes);
        HomeUpdate.Map(routes);
        Inbox.Map(routes);

        Decks.Map(routes);
        Upgrades.Map(routes);
        MatchChests.Map(routes);
        Missions.Map(routes);
        MissionReports.Map(routes);
        TrophyRoad.Map(routes);
        SeasonPasses.Map(routes);
        Ads.Map(routes);
        StrikeOuts.Map(routes);
        EventGames.Map(routes);
        Arena.Map(routes);
        TrophyRanking.Map(routes);

        Matchmaking.Map(routes);
        Rooms.Map(routes);
        BattleStarts.Map(routes);
        MatchItems.Map(routes);
        BattleEnds.Map(routes);
        Patterns.Map(routes);
        Rematches.Map(routes);
        FriendMatches.Map(routes);

        ClanLobby.Map(routes);
        ClanOffice.Map(routes);
        // Chat is an object that the desk holds, so its routes belong to that one desk.
        routes.Desk.Chat.Map(routes);

        Catalogue.Map(routes);
        DailyCards.Map(routes);
        Counter.Map(routes);
        Purchases.Map(routes);

        Development.Map(routes);
    }
}
