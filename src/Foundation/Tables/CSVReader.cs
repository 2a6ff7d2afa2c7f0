/*
 * Copies each record that CsvRecords finds into a list of strings, header lines included, for
 * callers that want the whole text at once.
 */
using System.Collections.Generic;

namespace DataProperty;

/// <summary>Splits the text of a CSV file into records of fields.</summary>
public static class CSVReader
{
    public static List<List<string>> ParseCSV(string src)
    {
        var records = new List<List<string>>();
        for (var reader = new CsvRecords(src); reader.Next();)
            records.Add(Fields(reader));
        return records;
    }

    internal static List<string> Fields(CsvRecords reader)
    {
        var fields = new List<string>(reader.Count);
        // Copied to strings because the following Next reuses the reader's buffer and field slots.
        for (var i = 0; i < reader.Count; i++)
            fields.Add(reader[i].ToString());
        return fields;
    }
}
