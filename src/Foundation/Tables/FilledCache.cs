using System;
using System.Collections.Generic;
using DataProperty;
using Logger;

namespace ServerShared;

/// <summary>The models of a whole table, built at once when a battle is prepared; empty until then.</summary>
public sealed class FilledCache<T>(string table, Func<Data, T> build) where T : class
{
    readonly Dictionary<int, T> models = LibraryCaches.Track(new Dictionary<int, T>());

    public T? Get(int id) => models.GetValueOrDefault(id);

    /// <summary>Builds all models anew. A row that fails stops it; the models before it stay.</summary>
    public void Fill()
    {
        models.Clear();
        if (DataListManager.Inst.GetDataList(table) is not { } rows)
        {
            PlatformLog.Error($"Table {table} is missing");
            return;
        }
        foreach (var (id, row) in rows)
            models.Add(id, build(row));
    }
}
