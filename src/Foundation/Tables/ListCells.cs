using System;
using System.Collections.Generic;
using CommonUtility;

namespace DataProperty;

/// <summary>Cells that hold numbers between "|"; anything else in them is a FormatException.</summary>
public static class ListCells
{
    /// <summary>An empty piece, as in "1||2" or in an empty cell, is no number either.</summary>
    public static List<int> GetIntList(this Data row, string column) =>
        [.. Array.ConvertAll(row.GetString(column).Split('|'), text => Parse.Int(text))];

    /// <summary>Empty pieces are left out, so an empty cell gives an empty list.</summary>
    public static List<float> GetFloatList(this Data row, string column) =>
        [.. Array.ConvertAll(StringSplit.GetArray("|", row.GetString(column)), text => Parse.Float(text))];
}
