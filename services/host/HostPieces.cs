using Microsoft.Extensions.Hosting;
using Microsoft.Extensions.Logging;

namespace LateInnings.Services;

/// <summary>The program decides when the services end; the web host leaves its signals alone.</summary>
internal sealed class OwnedByProgram : IHostLifetime
{
    public Task WaitForStartAsync(CancellationToken cancellationToken) => Task.CompletedTask;

    public Task StopAsync(CancellationToken cancellationToken) => Task.CompletedTask;
}

/// <summary>Brings what the web host has to complain about into the program's log.</summary>
internal sealed class HostLog : ILoggerProvider, ILogger
{
    public ILogger CreateLogger(string categoryName) => this;

    public IDisposable? BeginScope<TState>(TState state)
        where TState : notnull => null;

    public bool IsEnabled(LogLevel logLevel) => logLevel >= LogLevel.Warning;

    public void Log<TState>(
        LogLevel logLevel, EventId eventId, TState state, Exception? exception, Func<TState, Exception?, string> formatter)
    {
        if (IsEnabled(logLevel))
        {
            Engine.Log.Warn($"services: {formatter(state, exception)} {exception}");
        }
    }

    /// <summary>It holds nothing.</summary>
    public void Dispose()
    {
    }
}
