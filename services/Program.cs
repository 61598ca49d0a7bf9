/*
 * Runs the game's services as a console program: it reads the options, opens the servers and then
 * waits on one task that only a signal completes. The exit code tells how it went: 0 after the
 * help or an orderly close, 1 after an IOException, 2 for a command line that makes no sense.
 */
using System.Globalization;
using System.Runtime.InteropServices;
using LateInnings.Services;

CultureInfo.DefaultThreadCurrentCulture = CultureInfo.InvariantCulture;
TaskScheduler.UnobservedTaskException += static (_, error) => Log.Error("services: beside a request", error.Exception);
ServicesOptions options;
try
{
    options = ServicesOptions.Read(args);
}
catch (FormatException error)
{
    Console.Error.WriteLine(error.Message);
    return 2;
}

if (options.WantsHelp)
{
    Console.WriteLine(ServicesOptions.Help);
    return 0;
}

var end = new TaskCompletionSource();
using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, Leave);
using var terminate = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Leave);
try
{
    await using var services = await GameServices.Start(options);
    Console.WriteLine($"""
        The servers of Late Innings are open; Ctrl+C closes them.
          players   --services {Reachable(services.Addresses.Information)}
          accounts  {options.Folder}
        """);
    await end.Task;
    return 0;
}
catch (IOException error)
{
    Console.Error.WriteLine(error.Message);
    return 1;
}

// "All addresses" is none that a player could type: he needs this machine's own.
static string Reachable(string address) => address.Replace("//0.0.0.0:", "//HOST:").Replace("//[::]:", "//HOST:");

void Leave(PosixSignalContext signal)
{
    // Keeps the runtime from ending the process at once, so that the wait returns and the services
    // are disposed.
    signal.Cancel = true;
    end.TrySetResult();
}
