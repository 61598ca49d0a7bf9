using System.Diagnostics;
using System.Globalization;
using LateInnings.Season;

CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
if (Workers.Serve(args))
    return;
var isRough = args.Contains("rough");
string[] words = [.. args.Where(static word => word != "rough")];
if (words is ["play", var place, ..])
{
    Teller.Tell(place, Number(2, 1), isRough);
    return;
}

var watch = Stopwatch.StartNew();
Report.Print(Workers.Play(Number(1, 1), Number(0, 1000), isRough), watch.Elapsed);

int Number(int index, int otherwise) => words.Length > index ? int.Parse(words[index], CultureInfo.InvariantCulture) : otherwise;
