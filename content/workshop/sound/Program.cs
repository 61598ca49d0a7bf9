/*
 * Runs the one command that the first argument names and ends with 0 if all went well, 1 if the
 * check found faults and 2 for a wrong call.
 */
using LateInnings.SoundWorkshop;
using LateInnings.SoundWorkshop.Recipes;

const string Usage = """
    sound-workshop play NAME...      makes these sounds and plays them
    sound-workshop check [NAME...]   makes them and reads the meters: loudness, peaks, clicks
    sound-workshop render FOLDER     writes the whole set, laid out as the content is
    sound-workshop speak [NAME...]   has the words of these calls spoken anew (needs espeak-ng)
    A name stands for all sounds that begin with it; none for all.
    """;

switch (args)
{
    // At least one name is needed here; check and speak take all without one.
    case ["play", _, ..]:
        Player.Play(Wanted());
        return 0;
    case ["check", ..]:
        return Inspection.Report(Wanted()) ? 0 : 1;
    case ["render", var folder]:
        Renderer.Write(Repertoire.All, folder);
        return 0;
    case ["speak", ..]:
        foreach (var call in Calls.Spoken.Where(call => IsWanted(call.Name)))
        {
            call.Speak();
        }

        return 0;
    default:
        Console.Error.WriteLine(Usage);
        return 2;
}

IReadOnlyList<Recipe> Wanted()
{
    var found = Repertoire.All.Where(recipe => IsWanted(recipe.Name)).ToList();
    // Ends the program, as a check of no sounds would otherwise pass.
    if (found.Count == 0)
    {
        var known = string.Join(", ", Repertoire.All.Select(recipe => recipe.Name));
        Console.Error.WriteLine($"none of them is a sound; there are {known}");
        Environment.Exit(2);
    }

    return found;
}

// A lone command means all. "call_s" finds call_safe, call_strike and call_strike_out.
bool IsWanted(string name) =>
    args.Length == 1 || args.Skip(1).Any(start => name.StartsWith(start, StringComparison.OrdinalIgnoreCase));
