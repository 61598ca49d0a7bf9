namespace LateInnings.Workshop;

/// <summary>Tables that only the game server reads: the game learns of them by its answers.</summary>
internal static class ServiceTables
{
    public static IEnumerable<(string Path, string Text)> Build()
    {
        (string Table, IEnumerable<object> Rows)[] tables =
        [
            ("PassBaseData", SeasonPass.Themes()),
            ("NotPassRewardData", SeasonPass.FreeTiers()),
            ("PassRewardData", SeasonPass.PassTiers()),

            ("ShopPurchasableItemBaseData", Packages.Bases()),
            ("PackageContainItem", Packages.Contents()),
            ("ShopPackageBanner", Packages.Banners()),
            ("ShopPackageTimeOutData", Packages.TimeOuts()),
            ("PopUpManagerBaseData", Popups.All()),

            ("InGameBalanceBaseData", MatchBalance.All()),
            ("StatusValueVision", Curves.Vision()),
            ("StatusValueContact", Curves.Contact()),
            ("StatusValuePower", Curves.Power()),
            ("StatusValueMaxPower", Curves.MaxPower()),
            ("StatusValueControl", Curves.Control()),
            ("StatusValueAutoPitching", Curves.AutoPitching()),
            ("StatusValueFielding", Curves.Fielding()),
            ("StatusValueThrowing", Curves.Throwing()),
            ("StatusValueRunning", Curves.Running()),
        ];
        return tables.Select(table => ($"../services/tables/{table.Table}.json", Rows.Write(table.Table, table.Rows)));
    }
}
