using System;
using System.Collections.Generic;
using CommonUtility;
using DataProperty;

namespace ServerModels;

/// <summary>Attributes that stand in a row under their own names, such as "PRO_ATK".</summary>
static class NatureColumns
{
    static readonly (NatureType type, string column)[] all =
        Array.ConvertAll(Enum.GetValues<NatureType>(), type => (type, type.ToString()));

    /// <summary>Those that the row fills, ascending.</summary>
    public static Dictionary<NatureType, T> Read<T>(Data row, Func<Data, string, T> read)
    {
        var natures = new Dictionary<NatureType, T>();
        foreach (var (type, column) in all)
            if (row.Get(column) != null) natures[type] = read(row, column);
        return natures;
    }
}
