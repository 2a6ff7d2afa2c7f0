// Tables, clock and chance are shared by the whole process.
[assembly: Xunit.CollectionBehavior(DisableTestParallelization = true)]
