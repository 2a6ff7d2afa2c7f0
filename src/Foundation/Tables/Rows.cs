using System;
using DataProperty;
using Logger;

namespace ServerShared;

/// <summary>Makes something of a table's rows. A broken cell costs its row, never the game.</summary>
public static class Rows
{
    /// <returns>None for a row of which nothing can be made.</returns>
    public static T? Build<T>(string table, Data row, Func<Data, T> build) where T : class
    {
        T? made = null;
        Read(table, row, cells => made = build(cells));
        return made;
    }

    /// <summary>A broken cell ends the reading with one line that names it.</summary>
    public static void Read(string table, Data row, Action<Data> read)
    {
        try
        {
            read(row);
        }
        // Whatever a text does to its reader: no number, twice the same, a piece too few.
        catch (Exception error)
        {
            PlatformLog.Error($"Table {table}, row {row.ID}, column {row.LastRead}: {error.Message}");
        }
    }
}
