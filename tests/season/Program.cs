using System.Diagnostics;
using System.Globalization;
using LateInnings.Season;

CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
if (Workers.Serve(args, static (_, plan) => MatchResult.Of(plan)))
    return;
if (args is ["play", var place, ..])
{
    Teller.Tell(place, Argument(2, 1));
    return;
}

var watch = Stopwatch.StartNew();
Report.Print(Workers.Play("match", Argument(1, 1), Argument(0, 1000)), watch.Elapsed);

int Argument(int index, int otherwise) => args.Length > index ? int.Parse(args[index], CultureInfo.InvariantCulture) : otherwise;
