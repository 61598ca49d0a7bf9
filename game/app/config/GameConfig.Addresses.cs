namespace LateInnings;

/// <summary>Where the servers are. Start-up learns the game server's and the content's address from the first.</summary>
public static partial class GameConfig
{
    /// <summary>How this program calls itself when it asks for its servers.</summary>
    public const string PackageId = "lateinnings";

    private const string Product = "ssn=9001&market=12";

    /// <summary>The service information, at its usual port. This machine's own servers have others when that is taken.</summary>
    public static string ServiceAddress = "http://127.0.0.1:10030";
    /// <summary>Notices, news and pages.</summary>
    public static string NoticeAddress = "http://127.0.0.1:10025";

    /// <summary>Who answers the letters of players.</summary>
    public static string SupportAddress = "help@lateinnings.example";

    /// <summary>The help desk, where that isn't the host of the notices.</summary>
    public static string HelpDeskAddress = "";

    /// <summary>A translation service, for those who have one.</summary>
    public static string TranslationAddress = "";

    public static string GameServerURL = "";
    public static string AssetBundleUrl = "";
    public static string StadiumAssetBundleURL = "";
    public static string ProvisionURL = "";

    /// <summary>{0} is the package, {1} its version.</summary>
    public static string QSVURL => ServiceAddress + $"/API/getserviceinfo.aspx?{Product}&bundleid={{0}}&version={{1}}";

    /// <summary>{0} is the country, {1} the language.</summary>
    public static string NoticeCheckURL => NoticeAddress + $"/api/baseinfo?{Product}&zone=1&country={{0}}&lang={{1}}";

    /// <summary>{0} is the language, {1} the country, {2} the player and {3} his mark.</summary>
    public static string NoticeURL => NoticeAddress + $"/list?{Product}&zone=1&lang={{0}}&country={{1}}"
        + "&orv_ptype=7&orv_pusn=1&orv_world=1&orv_gusn={2}&orv_deviceId=&orv_fp={3}";

    /// <summary>
    /// Rules and other pages for players; {0} is the name. They are reached while the game's own servers are closed.
    /// </summary>
    public static string PageURL => NoticeAddress + "/ZPL/9001/live/PNRWeb/{0}.html";

    /// <summary>Where two players meet for a match.</summary>
    public static string RelayURL => GameServerURL + "/relay";

    /// <summary>Where the players meet outside the game.</summary>
    public static string CommunityURL => string.Format(PageURL, "Community");

    public static string HelpDeskURL => (HelpDeskAddress != "" ? HelpDeskAddress : NoticeAddress) + "/";

    /// <summary>Flags of countries, each named by its code in capitals.</summary>
    public static string FlagURL => ContentHost + "/flag-pages/flags-iso/flat/48/";

    /// <summary>Pictures that travel alone; {0} is the name.</summary>
    public static string PictureURL => ContentHost + "/ZPL/9001/live/PNRTexture/{0}.png";

    /// <summary>{0} is the number of a notice about gear that can be given back.</summary>
    public static string GearRefundInfoURL => NoticeAddress + "/view?cont_no=141{0}";

    /// <summary>{0} is the language to translate into, {1} the text.</summary>
    public static string TranslationURL =>
        TranslationAddress + "/translate_a/single?client=gtx&sl=auto&tl={0}&dt=t&q={1}";

    /// <summary>The server that the bundles come from; single pictures lie there as well.</summary>
    private static string ContentHost =>
        Uri.TryCreate(AssetBundleUrl, UriKind.Absolute, out var address) ? address.GetLeftPart(UriPartial.Authority) : "";
}
