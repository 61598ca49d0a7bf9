/*
 * Reads the options and takes the first mode that fits, so the order of the checks decides when
 * several are given. KeepIn comes ahead of the modes, so that layouts count in whichever one
 * follows. A command line that can't be used ends with 2, a failed career or road with 1.
 */
using LateInnings.Play;

// Plays the real game with its real services, without a window, along a road.
PlayOptions options;
try
{
    options = PlayOptions.Read(args);
}
catch (FormatException error)
{
    Console.Error.WriteLine(error.Message);
    return 2;
}

if (options.Layouts is { } layouts)
{
    OpenedLayouts.KeepIn(layouts);
}

if (options.Joins is not null)
{
    return OtherPlayer.Serve(options);
}

if (options.IsCareer)
{
    return Career.Play(options) ? 0 : 1;
}

if (options.Monkey is var (steps, seed))
{
    return MonkeyRun.Play(options, steps, seed);
}

if (options is { Roads: [], Layouts: not null })
{
    return OpenedLayouts.TellMissing();
}

if (options.Roads.Count == 0)
{
    Console.WriteLine(PlayOptions.Help + "\n\n" + Walker.Help);
    return args.Contains("--help") ? 0 : 2;
}
if (options.Roads.Count > 1)
{
    return Convoy.Follow(options);
}

// The children that Convoy starts, with one road each, end up here.
using var walker = new Walker(options, Path.GetFileNameWithoutExtension(options.Roads[0]));
return walker.Follow(Road.Read(options.Roads[0])) ? 0 : 1;
