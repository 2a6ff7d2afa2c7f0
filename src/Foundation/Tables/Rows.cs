using System;
using DataProperty;
using Logger;

namespace ServerShared;

/// <summary>Makes something of a table's rows. A broken cell costs its row, never the game.</summary>
public static class Rows
{
    /// <returns>None, after one line that names the cell, for a row of which nothing can be made.</returns>
    public static T? Build<T>(string table, Data row, Func<Data, T> build) where T : class
    {
        try
        {
            return build(row);
        }
        // Whatever a text does to its reader: no number, twice the same, a piece too few.
        catch (Exception error)
        {
            PlatformLog.Error($"Table {table}, row {row.ID}, column {row.LastRead}: {error.Message}");
            return null;
        }
    }
}
