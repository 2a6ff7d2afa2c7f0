global using Platform.Tests;

// There is one frame loop and one clock.
[assembly: Xunit.CollectionBehavior(DisableTestParallelization = true)]
