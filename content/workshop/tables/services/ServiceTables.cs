/*
 * Gathers the rows of the pass, shop and match tables and pairs each table's JSON text with the
 * path it belongs at. Build writes no file itself: it hands back a lazy sequence, and Rows.Write
 * turns a table's rows into text only when the caller reaches that pair.
 */
namespace LateInnings.Workshop;

/// <summary>Tables that only the game server reads: the game learns of them by its answers.</summary>
internal static class ServiceTables
{
    public static IEnumerable<(string Path, string Text)> Build()
    {
        (string File, IEnumerable<object> Rows)[] tables =
        [
            ("rewards/PassBaseData", SeasonPass.Themes()),
            ("rewards/NotPassRewardData", SeasonPass.FreeTiers()),
            ("rewards/PassRewardData", SeasonPass.PassTiers()),

            ("shop/ShopPurchasableItemBaseData", Packages.Bases()),
            ("shop/PackageContainItem", Packages.Contents()),
            ("shop/ShopPackageBanner", Packages.Banners()),
            ("shop/ShopPackageTimeOutData", Packages.TimeOuts()),
            ("shop/PopUpManagerBaseData", Popups.All()),

            ("match/InGameBalanceBaseData", MatchBalance.All()),
            ("match/StatusValueVision", Curves.Vision()),
            ("match/StatusValueContact", Curves.Contact()),
            ("match/StatusValuePower", Curves.Power()),
            ("match/StatusValueMaxPower", Curves.MaxPower()),
            ("match/StatusValueControl", Curves.Control()),
            ("match/StatusValueAutoPitching", Curves.AutoPitching()),
            ("match/StatusValueFielding", Curves.Fielding()),
            ("match/StatusValueThrowing", Curves.Throwing()),
            ("match/StatusValueRunning", Curves.Running()),
        ];
        // The folder goes only into the path: rewards/PassBaseData has the key PassBaseData inside
        // its text. Zeros and empty strings are left out there, so free tier 1 has no OpenDate
        // column.
        return tables.Select(table =>
            ($"../services/tables/{table.File}.json", Rows.Write(Path.GetFileName(table.File), table.Rows)));
    }
}
