/*
 * Fills rows from the CSV text on demand by parsing their record again, with one reader that Fill
 * and NameAt both move.
 */
namespace DataProperty;

/// <summary>Rows whose place is the position of their record.</summary>
sealed class CsvRows(string text, KeyData?[] columns, int nameColumn) : RowSource
{
    readonly CsvRecords records = new(text);

    public override void Fill(Data row, int place)
    {
        Read(place);
        // Fields beyond the known columns, and columns without a KeyData, are skipped.
        for (var i = 0; i < records.Count && i < columns.Length; i++)
            if (columns[i] is { } column) row.Store(column, records[i]);
    }

    public override string NameAt(int place)
    {
        Read(place);
        return records[nameColumn].ToString();
    }

    void Read(int place)
    {
        records.Position = place;
        records.Next();
    }
}
