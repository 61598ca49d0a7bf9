namespace LateInnings.Benchmark;

/// <summary>Objects that are asked in every step, and routines that wait for the next one.</summary>
internal static class Crowds
{
    public static void Fill()
    {
        for (var i = 0; i < 10_000; i++)
        {
            new Node("stepper").Add<StepCounter>();
        }

        var owner = new Node("owner").Add<StepCounter>();
        for (var i = 0; i < 1000; i++)
        {
            owner.Run(owner.CountForever());
        }
    }

    private sealed class StepCounter : Component
    {
        private int _count;

        public IEnumerator<Wait> CountForever()
        {
            while (true)
            {
                _count++;
                yield return Wait.Step;
            }
        }

        protected override void Step() => _count++;
    }
}
