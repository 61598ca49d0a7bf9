namespace LateInnings;

/// <summary>The runners that exist, slot by slot. One who is removed on the way is left out.</summary>
public readonly struct ActiveRunners(runnerManager run)
{
    public Enumerator GetEnumerator() => new(run);

    public struct Enumerator(runnerManager run)
    {
        private int slot = -1;

        public readonly Runner Current => run.runner[slot];

        public bool MoveNext()
        {
            while (++slot < run.runner.Length)
            {
                if (run.runnerActive[slot])
                    return true;
            }

            return false;
        }
    }
}
