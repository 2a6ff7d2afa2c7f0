// Tables, libraries, clocks and the shared generator are static.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
