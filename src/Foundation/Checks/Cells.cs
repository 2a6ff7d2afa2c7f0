using System;
using System.Linq;
using CommonUtility;
using DataProperty;
using ServerShared;

namespace Checks;

/// <summary>What a cell may hold: gives the complaint, or null when all is well.</summary>
public delegate string? Cell(Data row, string text);

public static class Cells
{
    public static readonly Cell Text = (_, _) => null;
    public static readonly Cell Int = (_, text) => Parse.TryInt(text, out var _) ? null : "is no integer";
    public static readonly Cell Float = (_, text) => Parse.TryFloat(text, out var _) ? null : "is no number";
    public static readonly Cell Bool = (_, text) =>
        bool.TryParse(text, out var _) || Parse.TryInt(text, out var _) ? null : "is neither true nor false";

    /// <summary>"growth:base" or the base alone.</summary>
    public static readonly Cell Pair = (row, text) => text.Split(':') is { Length: <= 2 } parts
        ? parts.Select(part => Float(row, part)).FirstOrDefault(complaint => complaint != null)
        : "is no pair";

    public static readonly Cell Point = (row, text) => text.Contains(':') ? Pair(row, text) : "is no point";

    /// <summary>An empty cell is fine. Without this it is not: a missing integer does not read as 0.</summary>
    public static Cell Optional(Cell cell) => (row, text) => text == "" ? null : cell(row, text);

    public static Cell All(params Cell[] cells) => (row, text) => cells.Select(cell => cell(row, text)).FirstOrDefault(complaint => complaint != null);

    public static Cell Enum<T>() where T : struct, Enum => (row, text) =>
        Int(row, text) ?? (System.Enum.IsDefined((T)System.Enum.ToObject(typeof(T), int.Parse(text))) ? null : $"is no {typeof(T).Name}");

    /// <summary>The id of a row in that table; 0 stands for none.</summary>
    public static Cell Id(string table) => (row, text) => Int(row, text)
        ?? (text != "0" && Lacks(table, int.Parse(text)) ? $"is not in {table}" : null);

    public static Cell Name(string table) => (_, text) =>
        text != "" && Lacks(table, text) ? $"is not in {table}" : null;

    /// <summary>An id that others ask that table for.</summary>
    public static Cell In(string table) => (row, text) => Int(row, text) ?? (Lacks(table, int.Parse(text)) ? $"has no row in {table}" : null);

    /// <summary>The same for tables whose rows have names: {0} is the cell.</summary>
    public static Cell In(string table, string name) => (_, text) =>
    {
        var key = string.Format(name, text);
        return Lacks(table, key) ? $"has no row \"{key}\" in {table}" : null;
    };

    /// <summary>Stands in the content folder, there where {0} is replaced by the cell.</summary>
    public static Cell File(string path) => (_, text) => MapLibrary.LoadFile(string.Format(path, text)) == null ? $"has no file {string.Format(path, text)}" : null;

    /// <summary>The rule depends on the rest of the row.</summary>
    public static Cell By(Func<Data, Cell> choose) => (row, text) => choose(row)(row, text);

    public static Cell List(Cell item, string separator = "|") => (row, text) =>
        text.Split(separator).Select(piece => item(row, piece)).FirstOrDefault(complaint => complaint != null);

    /// <summary>Several values joined by ":".</summary>
    public static Cell Parts(params Cell[] cells) => (row, text) =>
    {
        var parts = text.Split(':');
        if (parts.Length != cells.Length) return $"has not {cells.Length} parts";
        return parts.Select((part, i) => cells[i](row, part)).FirstOrDefault(complaint => complaint != null);
    };

    // A table that can't be read is named once, and not by all who ask for it.
    static bool Lacks(string table, int id) => DataListManager.Inst.GetDataList(table) is { } rows && rows.Get(id) == null;
    static bool Lacks(string table, string name) => DataListManager.Inst.GetDataList(table) is { } rows && rows.Get(name) == null;
}
