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

    /// <summary>Builds all models anew, without those of broken rows.</summary>
    public void Fill()
    {
        models.Clear();
        if (DataListManager.Inst.GetDataList(table) is not { } rows)
        {
            PlatformLog.Error($"Table {table} is missing");
            return;
        }
        foreach (var (id, row) in rows)
            if (Rows.Build(table, row, build) is { } model) models.Add(id, model);
    }
}
