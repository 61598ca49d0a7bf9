/*
 * Runs the game from the command line to the exit code. It reads the options, opens the log,
 * starts its own services or points the game at others, opens the window and hands over to Play,
 * which loads the scene and repeats rounds until the loop ends, a screenshot is due or too many
 * rounds fail in a row. Exit code 0 stands for a normal end, 1 for a failure while running and 2
 * for options or a scene that can't be used.
 */
using System.Runtime.InteropServices;
using LateInnings;
using LateInnings.Desktop;
using LateInnings.Engine;
using LateInnings.Services;

Options options;
try
{
    options = Options.Read(args);
}
catch (FormatException error)
{
    Console.Error.WriteLine(error.Message);
    return 2;
}

if (options.WantsHelp)
{
    Console.WriteLine(Options.Help);
    return 0;
}

// The player reads one line at most. All else goes into the log file as soon as there is one.
Log.Writer = static _ => { };
var isLeaving = false;
try
{
    // Comes before the rest because it sets and claims the data folder. What is logged earlier is
    // dropped, and a failure in here reaches only the terminal.
    LogFile.Begin(options.Data);
    if (options.Country is { } country)
    {
        Device.Country = country;
    }

    // Null when an address was given. Declared before the window, so it is disposed after it.
    using var services = options.Services is null ? new ServicesKeeper(new ServicesOptions()) : null;
    if (options.Services is { } address)
    {
        GameConfig.ServiceAddress = GameConfig.NoticeAddress = address.GetLeftPart(UriPartial.Authority);
        Log.Info($"playing on the servers at {GameConfig.ServiceAddress}");
    }

    using var window = new GameWindow(new WindowOptions("Late Innings")
    {
        Icon = Bundle.BuiltIn.Load<Texture>("app/icon"),
        Size = options.Size,
        UsesOpenGl = options.UsesOpenGl,
    });

    // Ctrl+C closes the window, too: what the player did is kept. A second one ends a game that doesn't listen.
    using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, Leave);
    using var terminate = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Leave);
    Speakers.Open();
    Haptics.Open();
    services?.WaitForServices();
    return Play(window, options);
}
catch (Exception error)
{
    Log.Info($"the game ended: {error}");
    Console.Error.WriteLine(error.Message);
    return 1;
}

void Leave(PosixSignalContext signal)
{
    // The first signal is cancelled, so the process lives on while Quit takes effect; at the
    // second, isLeaving is true and the default action ends the process.
    signal.Cancel = !isLeaving;
    isLeaving = true;
    Device.Host.Quit();
}

static int Play(GameWindow window, Options options)
{
    const int MostErrorsInARow = 60;
    var world = new World();
    GameContent.Connect(world);
    GameContent.Rehearse(world);
    tempSelectPage.IsWanted = options.WantsStartPage;
    if (options.Scene != SceneNames.Logo)
    {
        // Later scenes rely on the first ones, which fetch all bundles.
        GameContent.OpenAll();
    }

    if (world.Scenes.Load(options.Scene).HasFailed)
    {
        // The log has said so.
        return 2;
    }

    Clock.FollowMachine();
    var loop = new GameLoop(world, window, Bundle.BuiltIn.Load<Texture>("app/surround"));
    var errors = 0;
    while (errors < MostErrorsInARow)
    {
        try
        {
            if (!loop.RunOnce())
            {
                MainManager.AllDestroyManager();
                return 0;
            }

            // Only failures in a row count: one good round sets the count back to zero.
            errors = 0;
            if (options.Screenshot is { } file && loop.Now >= options.ScreenshotAfter)
            {
                return SaveScreenshot(window, file);
            }
        }
        catch (Exception error)
        {
            errors++;
            Log.Error("a round of the game", error);
        }
    }

    Console.Error.WriteLine($"Late Innings can't go on; {LogFile.Path} says why.");
    return 1;
}

static int SaveScreenshot(GameWindow window, string file)
{
    try
    {
        window.Save(file);
        return 0;
    }
    catch (Exception error) when (error is IOException or UnauthorizedAccessException)
    {
        Console.Error.WriteLine($"the picture can't be saved: {error.Message}");
        return 1;
    }
}
