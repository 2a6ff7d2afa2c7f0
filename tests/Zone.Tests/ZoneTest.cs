using DataProperty;

// Tables, clock, chance and host are shared by the whole process.
[assembly: CollectionBehavior(DisableTestParallelization = true)]

namespace Zone.Tests;

/// <summary>Starts each test with the same clock and chance, a host of its own and only the tables it loads itself.</summary>
public abstract class ZoneTest : IDisposable
{
    protected HeadlessHost Host { get; } = new();

    protected ZoneTest()
    {
        Repeatable.Reset(7, new DateTime(2024, 5, 1, 12, 0, 0));
        GateCIdGenerator.GenerateId();
        ZoneHost.Inst = Host;
    }

    public virtual void Dispose()
    {
        ZoneHost.Inst = new HeadlessHost();
        DataListManager.Inst.Clear();
        LibraryCaches.Reset();
        GC.SuppressFinalize(this);
    }

    protected static void Load(string table, string rows) =>
        DataListManager.Inst.Parse("", $"<idspace id='{table}'>{rows}</idspace>");
}
