using System;
using System.Collections.Generic;
using DataProperty;
using Logger;

namespace ServerShared;

/// <summary>The models of one table, each built when it is first asked for and shared from then on.</summary>
/// <remarks>An id without a row is looked up again at every request: its table may still arrive.</remarks>
public sealed class ModelCache<T> where T : class
{
    readonly string table;
    readonly Func<Data, T> build;
    readonly string? missing;

    readonly Dictionary<int, T> models = LibraryCaches.Track(new Dictionary<int, T>());

    // So that each is reported once. A table that is loaded anew brings other rows.
    readonly Dictionary<int, Data> broken = LibraryCaches.Track(new Dictionary<int, Data>());

    /// <param name="missing">Logged for an id without a row; {0} stands for the id.</param>
    public ModelCache(string table, Func<Data, T> build, string? missing = null)
    {
        this.table = table;
        this.build = build;
        this.missing = missing;
    }

    /// <summary>The model of that row; none when the table has no such row or when it is broken.</summary>
    public T? Get(int id)
    {
        if (models.TryGetValue(id, out var model)) return model;
        if (DataListManager.Inst.GetData(table, id) is not { } row)
        {
            if (missing != null) PlatformLog.Error(string.Format(missing, id));
            return null;
        }
        if (broken.GetValueOrDefault(id) == row) return null;
        model = Rows.Build(table, row, build);
        if (model != null) models[id] = model;
        else
            broken[id] = row;
        return model;
    }
}
