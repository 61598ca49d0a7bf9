/*
 * Holds the settings with which the services start, and reads them from a command line. Read
 * begins with the defaults and makes a changed copy for each option, so a later option overrides
 * an earlier one of the same name. Whatever it can't read ends in a FormatException whose message
 * is fit to be shown to the user. The record never changes once made: ServicesKeeper, too, makes
 * copies with other ports.
 */
using System.Globalization;
using System.Net;

namespace LateInnings.Services;

/// <summary>Where the services keep their data and where they are reached.</summary>
public sealed record ServicesOptions
{
    /// <summary>
    /// The text repeats by hand what the code below decides: the names must match the switch in
    /// Read, and 10030 and 10025 the defaults of InformationPort and NoticePort.
    /// </summary>
    public const string Help = """
        The servers of Late Innings

          --data FOLDER              keep all accounts there. Close the servers before you copy it: a copy of open accounts
                                     may be worthless
          --listen ADDRESS           answer other machines too, on this address of this one; 0.0.0.0 is all of them.
                                     Only for a network whose people you trust: nothing is encrypted
          --port NUMBER              game server, content, chat and relay; any free one unless told otherwise
          --information-port NUMBER  where the game asks for its servers; 10030 unless told otherwise
          --notice-port NUMBER       news and notices; 10025 unless told otherwise
          --help                     show this

        To see how the game takes trouble, write a file trials.json into the data folder. It is read again whenever it
        changes, and while it is there the development calls are answered as well. All of these may be left out:

          {
            "ServiceCode": 1,              // 1 maintenance, 2 update needed, 3 an answer nobody knows
            "AccountStatus": 1,            // 1 warns of a refund, 3 blocks the account
            "Bot": 4,                      // 0 plays fair, 2 helps the player, 3 plays by records, 4 works against him
            "Keywords": [4, 12],           // scenes of a bot's match: 4 to 7 home runs, 8 to 11 errors, 12 to 18 skills
            "ClockShift": "1.00:00:00",    // days and hours by which all clocks here run ahead
            "Newcomers": {                 // what new accounts have on top; trophies open stadiums
              "Trophies": 1700, "Coins": 50000, "Gems": 5000, "IsTutorialDone": true, "Switches": [1, 2, 3, 4],
              "Battles": 7,                // 0 leads to the guide match, 6 to the power lesson
              "Cards": { "2001": 30, "2012": 60, "5": 4 }        // copies by row, of cards and of gear
            },
            "Settings": { "Equip_Return_Time": "2020-01-01T00:00:00" },  // in place of entries of ServerSetting.json
            "Offer": 4,                    // only this row of PopUpManagerBaseData comes, at every visit to the shop; 0 for none
            "DailyCards": [2001, 5, 0],    // cards or gear in the shop's first slots; 0 locks one
            "Relay": {                     // one side of a match: his messages are late, the next of one code is lost,
              "Seat": 1, "Delay": 2, "Lose": 12, "Silence": 10, "IsCut": false  // his line is dead for so long, or cut
            },
            "Requests": [
              { "Path": "/user/myinfo", "Delay": 12 },           // seconds before the answer
              { "Path": "*/gamedatabase.dvrn", "Status": 404 },  // the answer itself
              { "Path": "/partners/store", "Status": 503 }       // identity, accounts, store, ads or push is closed
            ]
          }
        """;

    /// <summary>Beside the folders of the players, who share these servers.</summary>
    public string Folder { get; init; } = Path.Combine(DataFolder.Home, "LateInningsServices");

    /// <summary>The port of the game server; 0 takes the one of the last time, or any free one.</summary>
    public int Port { get; init; }

    /// <summary>
    /// Loopback answers this machine alone; other machines reach the services only after --listen.
    /// </summary>
    public IPAddress Listen { get; init; } = IPAddress.Loopback;

    public int InformationPort { get; init; } = 10030;

    public int NoticePort { get; init; } = 10025;

    /// <summary>Makes do with free ports where others have these, such as another user's game.</summary>
    public bool TakesOtherPorts { get; init; }

    /// <summary>
    /// Only this record can set it, and Read does so for --help. It doesn't stop the reading: a
    /// wrong option after --help still throws.
    /// </summary>
    public bool WantsHelp { get; private init; }

    /// <exception cref="FormatException">Something on the line makes no sense; the message says what.</exception>
    public static ServicesOptions Read(IReadOnlyList<string> line)
    {
        var options = new ServicesOptions();
        // An option with a value moves i on by itself through Next. For "--port 8080 --help", i
        // goes from 0 to 1 within the first round, and the second round begins at 2.
        for (var i = 0; i < line.Count; i++)
        {
            // Taken before Next moves i, so that a message about a missing value can still name
            // the option.
            var name = line[i];
            options = name switch
            {
                "--help" or "-h" => options with { WantsHelp = true },
                "--data" => options with { Folder = Path.GetFullPath(Next()) },
                "--listen" => options with
                {
                    Listen = IPAddress.TryParse(Next(), out var address) ? address
                        : throw new FormatException($"{line[i]} is no address"),
                },
                "--port" => options with { Port = NextPort() },
                "--information-port" => options with { InformationPort = NextPort() },
                "--notice-port" => options with { NoticePort = NextPort() },
                _ => throw new FormatException($"{name} is no option; --help lists them"),
            };

            // Steps to the value and returns it. When the option is the last word of the line, i
            // reaches line.Count and the message names the option. A following option is taken as
            // the value: "--data --help" means a folder called --help.
            string Next() => ++i < line.Count ? line[i] : throw new FormatException($"{name} needs a value");

            // The type ushort sets the range, 0 to 65535: "70000", "-1" and "abc" are refused,
            // while "0" passes.
            int NextPort() => ushort.TryParse(Next(), CultureInfo.InvariantCulture, out var port)
                ? port
                : throw new FormatException($"{line[i]} is no port");
        }

        return options;
    }
}
