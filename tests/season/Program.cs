/*
 * Reads the words of the command line and starts the one kind of run they ask for. Child processes
 * are served first; then the words are checked, and the first branch that fits does its work and
 * returns. Without a special word, the matches are shared among workers and reported.
 */
using System.Diagnostics;
using System.Globalization;
using System.Text.RegularExpressions;
using LateInnings.Season;

const string Help = """
    dotnet run --project tests/season -c Release -- WORDS
      1000              plays so many matches unseen and tells what came of them
      touch 1000        with one finger on the real controls
      events 100        plays each event game so often
      simulated 1000    plays whole games by the cards' values alone
      duel 100          plays matches between two processes on the real relay
      play 12.3         tells the third play of the twelfth match; "simulated play 12" a whole game
    and with these as well, before the number:
      rough             somebody disturbs the matches at every moment
      batters+15, pitchers+15, fielders+15    better cards, or worse ones: batters-15
      bot2 battles5 keyword4                  other bots
    """;
const string Known =
    @"play \d+(\.\d+)?|\d+|touch|rough|events|simulated|duel|(batters|pitchers|fielders)[+-]\d+|(bot|battles|keyword)\d+";

CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
// This must precede the check of the words, because a worker's order holds JSON that the pattern
// would refuse.
if (Workers.Serve(args) || Duels.Serve(args))
    return;
if (!Regex.IsMatch(string.Join(' ', args), $"^(({Known})( |$))*$"))
{
    Console.Error.WriteLine(Help);
    Environment.ExitCode = 2;
    return;
}

// Only "play" and the numbers are kept, in their order: "touch 1000 7" gives 1000 and 7.
string[] words = [.. args.Where(static word => word == "play" || char.IsAsciiDigit(word[0]))];
if (args.Contains("simulated"))
{
    SimulatedSeason.Run(words is ["play", ..], Number(words is ["play", ..] ? 1 : 0, 1000));
    return;
}

// With "1000 7" the plan gets 7, with "play 12.3 7" too, and 1 if that number is left out.
var plan = new MatchPlan(Number(words is ["play", ..] ? 2 : 1, 1), 0, args.Contains("rough"), Lift.Read(args))
{
    IsByTouch = args.Contains("touch"),
    Opposition = Opposition.Read(args),
};
if (words is ["play", var place, ..])
{
    Teller.Tell(place, plan);
    return;
}

if (args.Contains("duel"))
{
    Environment.ExitCode = Duels.Play(plan, Number(0, 100), Number(2, 0)) ? 0 : 1;
    return;
}

if (args.Contains("events"))
{
    EventScores.Print(plan, Number(0, 100));
    return;
}

var watch = Stopwatch.StartNew();
// Arguments are worked out from left to right, so the time is read after the last match.
Report.Print(Workers.Play(plan, Number(0, 1000)), watch.Elapsed);

int Number(int index, int otherwise) => words.Length > index ? int.Parse(words[index], CultureInfo.InvariantCulture) : otherwise;
