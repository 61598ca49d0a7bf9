/*
 * Turns what the player does into entries of the event log, each under the name of the service it
 * is meant for. Purchases and single events come in through small methods that only shape their
 * values. Steps of an account come in as switch numbers: FirebaseLogEventBySwitch derives the
 * event name from the number, sends a token as well where the table has one, and then marks the
 * switch as pushed. Nothing is kept here between calls.
 */
using System.Globalization;

namespace LateInnings;

/// <summary>Tells the analytics and the attribution service what players do.</summary>
public partial class PlatformManager
{
    private const string Analytics = "analytics";
    private const string Attribution = "attribution";

    /// <summary>What the attribution service calls this game.</summary>
    public static string AdJustAppToken = "tqwmbx3ra9hv";

    /// <summary>
    /// Shared by the steps that carry no values.
    /// </summary>
    private static readonly (string, string)[] none = [];

    /// <summary>Steps that the attribution service hears of as well.</summary>
    private static readonly Dictionary<int, string> attributionOfSwitches = new()
    {
        [16] = "q2m9wd",
        [20] = "wexomb",
        [34] = "q7hzre",
        [43] = "b4kwsa",
        [71] = "tuvimo",
        [73] = "8ktp3d",
        [86] = "bafute",
        [92] = "gx4ksp",
        [96] = "k8tnae",
    };

    /// <summary>
    /// Built anew at each reading, so the country is the one that holds at that moment.
    /// </summary>
    private static (string, string)[] Machine =>
        [("Country", GameConfig.GetCountryCode()), ("Device", Device.Model), ("OS", Device.System)];

    public void FirebaseLogEvent(string eventName) => EventLog.Add(Analytics, eventName);

    /// <summary>
    /// Names and values are paired by position. Zip stops at the shorter list, so a name without a
    /// value is left out.
    /// </summary>
    public void FirebaseLogEventParameter(string eventName, List<string> names, List<string> values) =>
        EventLog.Add(Analytics, eventName, [.. names.Zip(values)]);

    /// <summary>Lets the attribution service know that the game was started.</summary>
    public void StartAdJust() => EventLog.Add(Attribution, "Start", ("App", AdJustAppToken), ("Environment", "production"));

    public void SendAdJustTrackEvent(string token) => EventLog.Add(Attribution, token);

    /// <summary>
    /// The amount goes out in the currency given; nothing is converted here.
    /// </summary>
    public void SendAdJustIAPTrackEvent(double amount, string currency, string transactionId) => EventLog.Add(
        Attribution, "n6yzlq", ("Revenue", Write(amount)), ("Currency", currency), ("Transaction", transactionId));

    /// <summary>Tells how large a purchase was, by its price in won.</summary>
    public void SendAdjustIAPTrackerbyiOS14(double amount) => SendAdJustTrackEvent(amount switch
    {
        <= 5900 => "h2xwan",
        <= 25000 => "51pyob",
        _ => "r9mj4t",
    });

    public void FacebookIAPTrackEvent(decimal amount, string currency, string productName) => EventLog.Add(
        Credential.SocialNetwork, "Purchase", ("Amount", Write(amount)), ("Currency", currency), ("ProductName", productName));

    /// <summary>Counts a step that an account takes only once, and remembers that it was taken.</summary>
    /// <param name="switchId">The game server's number for the step.</param>
    /// <param name="checker">A match that was won, or a chest that was opened at once.</param>
    public void FirebaseLogEventBySwitch(int switchId, bool checker)
    {
        // This entry comes on top of the step's own, and before it.
        if (switchId == Switches.Won)
            EventLog.Add(Analytics, "Country_01", ("Country", GameConfig.GetCountryCode()));
        // Matches only when the number has a name. Numbers in the gaps, such as 76 or 90, log
        // nothing here but still go on to the lines below.
        if (StepOf(switchId, checker) is ({ } name, var values))
            EventLog.Add(Analytics, name, values);
        // Looked up apart from the name: 86, 92 and 96 have a token though StepOf gives them no
        // name.
        if (attributionOfSwitches.TryGetValue(switchId, out var token))
            SendAdJustTrackEvent(token);
        // Done for every number, named or not. Whether the switch was pushed before isn't looked
        // at here, so a second call logs the step again.
        MainManager.MyInfo.SetUserSwitchInfo(new SwitchEntryDto { SwitchId = switchId, IsPushed = true });
    }

    /// <summary>
    /// The invariant culture keeps the decimal sign a point, whatever language the machine is set
    /// to: 4.99 never becomes 4,99.
    /// </summary>
    private static string Write(IFormattable number) => number.ToString(null, CultureInfo.InvariantCulture);

    private static (string? Name, (string, string)[] Values) StepOf(int id, bool checker)
    {
        (string, string)[] opened = [("OpenNow", checker ? "TRUE" : "FALSE")];
        (string, string)[] result = [("Match_Result", checker ? "WIN" : "LOSE")];
        // The ranges don't overlap, and each subtracts its own offset, so moving a bound means
        // adapting the offset too. 12 gives Play_03. 31 to 51 run in threes: 35 is step 4, hence
        // PlayEnd_04 with the result.
        return id switch
        {
            5 => ("PlayStart_01", Machine),
            9 => ("Back_01", none),
            >= 10 and <= 15 => ($"Play_{id - 9:D2}", none),
            16 => ("PlayEnd_01", Machine),
            17 or 18 => ($"PlayEnd_01_{id - 16:D2}", none),
            19 => ("Reward_01", opened),
            20 => ("PlayStart_02", none),
            21 => ("Back_02", none),
            22 or 23 => ($"PlayEnd_02_{id - 21:D2}", none),
            24 => ("PlayEnd_02", result),
            25 => ("Reward_02", opened),
            26 => ("Upgrade_01", none),
            27 or 28 => ($"Login_02_1_{id - 26}", none),
            29 or 30 => ($"Login_02_2_{id - 28}", none),
            >= 31 and <= 51 => StepOfMatch(id - 31, opened, result),
            >= 52 and <= 55 => ($"Rank_{id - 51:D2}", none),
            56 => ("TutorialReward_01", opened),
            >= 57 and <= 62 => ($"Play1_{id - 56:D2}", none),
            >= 63 and <= 68 => ($"Play2_{id - 62:D2}", none),
            69 or 70 => ($"PlayEnd_03_{id - 68:D2}", none),
            >= 71 and <= 75 => ($"Tutorial_a_{id - 58}", none),
            >= 79 and <= 81 => ($"Tutorial_a_{id - 59}", none),
            >= 82 and <= 84 => ($"Card_Change_Guide_{id - 81:D2}", none),
            >= 87 and <= 89 => ($"Reward_{id + 214}", none),
            >= 300 and <= 400 => ($"Rank_{(id % 100) + 5:D2}", none),
            >= 401 and <= 599 => ($"Reward_{id - 400:D2}", none),
            >= 9000 and <= 9999 => ($"BuyFirstPickUp_{id}", none),
            >= 10000 => StepOfLaterMatch(id, result),
            _ => (null, none),
        };
    }

    /// <summary>The third to the ninth match: begun, ended, rewarded.</summary>
    private static (string, (string, string)[]) StepOfMatch(int step, (string, string)[] opened, (string, string)[] result) =>
        (step % 3) switch
        {
            0 => ($"PlayStart_{(step / 3) + 3:D2}", none),
            1 => ($"PlayEnd_{(step / 3) + 3:D2}", result),
            _ => ($"Reward_{(step / 3) + 3:D2}", opened),
        };

    /// <summary>Later matches: ten thousands count the stadiums, thousands tell a beginning from an end.</summary>
    private static (string, (string, string)[]) StepOfLaterMatch(int id, (string, string)[] result)
    {
        // The last two digits are the match within its stadium. A remainder below 1000 is an end:
        // 20002 is one, 21002 a beginning.
        var match = id % 100;
        var isEnd = id % 10000 < 1000;
        // Must come before the general numbering, which would make 89 of 301002. Here that becomes
        // PlayStart_302, with the match unpadded and no result even for an end.
        if (id >= 300000)
            return ($"Play{(isEnd ? "End" : "Start")}_30{match}", none);
        // The division drops the remainder before the multiplication, so each stadium adds three
        // matches: 21002 gives 2 * 3 - 3 + 2 = 5, hence PlayStart_05.
        var number = (id / 10000 * 3) - 3 + match;
        return isEnd ? ($"PlayEnd_{number:D2}", result) : ($"PlayStart_{number:D2}", none);
    }
}
