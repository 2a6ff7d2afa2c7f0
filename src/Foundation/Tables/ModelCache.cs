using System;
using System.Collections.Generic;
using DataProperty;

namespace ServerShared;

/// <summary>The models of one table, each built when it is first asked for and shared from then on.</summary>
/// <remarks>An id without a row is looked up again at every request: its table may still arrive.</remarks>
public sealed class ModelCache<T> where T : class
{
    readonly string table;
    readonly Func<Data, T> build;
    readonly Dictionary<int, T> models = LibraryCaches.Track(new Dictionary<int, T>());

    public ModelCache(string table, Func<Data, T> build)
    {
        this.table = table;
        this.build = build;
    }

    /// <summary>The model of that row; none when the table has no such row.</summary>
    public T? Get(int id)
    {
        if (models.TryGetValue(id, out var model))
            return model;
        if (DataListManager.Inst.GetData(table, id) is not { } row)
            return null;
        return models[id] = build(row);
    }
}
