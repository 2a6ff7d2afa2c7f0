using System;
using System.Collections.Generic;
using CommonUtility;

namespace DataProperty;

/// <summary>Cells that hold numbers between "|"; anything else in them is a <see cref="BrokenCellException"/>.</summary>
public static class ListCells
{
    /// <summary>An empty piece, as in "1||2" or in an empty cell, is no number either.</summary>
    public static List<int> GetIntList(this Data row, string column) =>
        Read(column, row.GetString(column).Split('|'), text => Parse.Int(text));

    /// <summary>Empty pieces are left out, so an empty cell gives an empty list.</summary>
    public static List<float> GetFloatList(this Data row, string column) =>
        Read(column, StringSplit.GetArray("|", row.GetString(column)), text => Parse.Float(text));

    static List<T> Read<T>(string column, string[] pieces, Converter<string, T> read)
    {
        try
        {
            return [.. Array.ConvertAll(pieces, read)];
        }
        catch (FormatException error)
        {
            throw new BrokenCellException(column, error);
        }
    }
}
