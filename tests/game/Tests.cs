using System.Reflection;
using LateInnings.Tests;
using Xunit.Sdk;

// Worlds and clocks are one for each process, so tests take turns.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
[assembly: Forgets]

namespace LateInnings.Tests;

/// <summary>No test leaves anything in the game's static fields for the next, and each meets the same dice.</summary>
[AttributeUsage(AttributeTargets.Assembly)]
internal sealed class ForgetsAttribute : BeforeAfterTestAttribute
{
    public override void Before(MethodInfo methodUnderTest)
    {
        MyMath.Source.Seed(1);
        RandomSource.Looks.Seed(1);
    }

    public override void After(MethodInfo methodUnderTest) => Statics.Reset();
}
