using Microsoft.AspNetCore.Builder;
using Microsoft.Extensions.DependencyInjection;

namespace LateInnings.Services;

/// <summary>Every request passes here first: some are held up or turned away, as the trials ask.</summary>
internal static class TrialGate
{
    public static void UseTrials(this WebApplication app)
    {
        var trials = app.Services.GetRequiredService<TrialFile>();
        app.Use(async (context, next) =>
        {
            if (trials.Now.For(context.Request.Path) is { } trial)
            {
                await Task.Delay(TimeSpan.FromSeconds(trial.Delay), context.RequestAborted);
                if (trial.Status > 0)
                {
                    context.Response.StatusCode = trial.Status;
                    return;
                }
            }

            await next(context);
        });
    }
}
