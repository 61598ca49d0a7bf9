using System.Diagnostics;
using System.Globalization;
using LateInnings.Season;

CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
if (Workers.Serve(args) || Duels.Serve(args))
    return;
string[] words = [.. args.Where(static word => word == "play" || char.IsAsciiDigit(word[0]))];
if (args.Contains("simulated"))
{
    SimulatedSeason.Run(words is ["play", ..], Number(words is ["play", ..] ? 1 : 0, 1000));
    return;
}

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
Report.Print(Workers.Play(plan, Number(0, 1000)), watch.Elapsed);

int Number(int index, int otherwise) => words.Length > index ? int.Parse(words[index], CultureInfo.InvariantCulture) : otherwise;
