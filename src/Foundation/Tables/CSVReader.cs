using System;
using System.Buffers;
using System.Collections.Generic;
using System.Text;

namespace DataProperty;

/// <summary>Splits the text of a CSV file into records of fields. Nothing is trimmed or interpreted.</summary>
/// <remarks>Text after a quote that is never closed runs to the end of the file.</remarks>
public static class CSVReader
{
    static readonly SearchValues<char> plainEnds = SearchValues.Create(",\"\r\n");

    public static List<List<string>> ParseCSV(string src)
    {
        var records = new List<List<string>>();
        var record = new List<string>();
        var buffer = new StringBuilder();
        var mode = ParsingMode.OutQuote;
        int i = 0, last = src.Length - 1;
        while (i < last)
        {
            var rest = src.AsSpan(i, last - i);
            var length = mode == ParsingMode.OutQuote ? rest.IndexOfAny(plainEnds) : rest.IndexOf('"');
            if (length < 0)
            {
                buffer.Append(rest);
                i = last;
                break;
            }
            var run = rest[..length];
            var end = rest[length];
            i += length + 1;
            if (mode == ParsingMode.InQuote)
            {
                buffer.Append(run);
                if (src[i] != '"')
                    mode = ParsingMode.OutQuote;
                else
                {
                    buffer.Append('"');
                    i++;
                }
            }
            else if (end == '"')
            {
                buffer.Append(run);
                mode = ParsingMode.InQuote;
            }
            else
            {
                FinishField(run);
                if (end == ',')
                    continue;
                FinishRecord();
                if (end == '\r' && src[i] == '\n')
                    i++;
            }
        }
        if (i != last)
            return records;

        var c = src[last];
        if (mode == ParsingMode.OutQuote && c == ',')
        {
            FinishField("");
            FinishField("");
            FinishRecord();
        }
        else if (mode == ParsingMode.InQuote || record.Count > 0 || buffer.Length > 0 || !char.IsWhiteSpace(c))
        {
            var dropped = c is '\r' or '\n' || mode == ParsingMode.InQuote && c == '"';
            FinishField(dropped ? "" : [c]);
            FinishRecord();
        }
        return records;

        void FinishField(ReadOnlySpan<char> tail)
        {
            record.Add(buffer.Length == 0 ? tail.ToString() : buffer.Append(tail).ToString());
            buffer.Clear();
        }

        void FinishRecord()
        {
            records.Add(record);
            record = new List<string>(record.Count);
        }
    }
}
