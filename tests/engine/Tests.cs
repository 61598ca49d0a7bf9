// Worlds and clocks are one for each process, so tests take turns.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
