using System.Collections.Concurrent;
using System.Reflection;
using System.Runtime.CompilerServices;
using Xunit.Sdk;

[assembly: LateInnings.Testing.LoggedErrors]

namespace LateInnings.Testing;

/// <summary>The engine catches errors and logs them. A test fails on each one that it doesn't expect.</summary>
[AttributeUsage(AttributeTargets.Assembly)]
internal sealed class LoggedErrors : BeforeAfterTestAttribute
{
    private static readonly ConcurrentQueue<string> s_errors = new();
    private static readonly List<string> s_expected = [];

    /// <summary>Errors with these words may be logged during this test.</summary>
    public static void Expect(string words) => s_expected.Add(words);

    public override void After(MethodInfo methodUnderTest)
    {
        var unexpected = s_errors.Where(static error => !s_expected.Exists(error.Contains)).Take(3).ToList();
        s_errors.Clear();
        s_expected.Clear();
        Listen();
        if (unexpected.Count > 0)
        {
            Assert.Fail(string.Join('\n', unexpected));
        }
    }

#pragma warning disable CA2255 // A test's constructor runs before any attribute is asked.
    [ModuleInitializer]
    internal static void Listen() => Log.Writer = static line =>
#pragma warning restore CA2255
    {
        // Of a task that nobody awaited the collector tells whenever it likes, most often during another test.
        if (line.StartsWith("error", StringComparison.Ordinal) && !line.Contains("rethrown by the finalizer thread"))
        {
            s_errors.Enqueue(line);
        }
    };
}
