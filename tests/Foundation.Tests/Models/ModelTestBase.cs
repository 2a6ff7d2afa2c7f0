using System;
using DataProperty;
using Foundation.Tests.Tables;
using ServerShared;

namespace Foundation.Tests.Models;

/// <summary>Starts each test with the tables it loads itself and leaves nothing behind.</summary>
public abstract class ModelTestBase : IDisposable
{
    internal LogLines Log { get; } = [];

    public void Dispose()
    {
        DataListManager.CustomParseXml = null;
        DataListManager.Inst.Clear();
        LibraryCaches.Reset();
        Log.Dispose();
        GC.SuppressFinalize(this);
    }

    protected static void Load(string table, string rows) =>
        DataListManager.Inst.Parse("", $"<idspace id='{table}'>{rows}</idspace>");
}
