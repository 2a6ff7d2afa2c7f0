/*
 * Reads table rows from XML, where a row's place is the position of its tag. Both overrides jump
 * there through GoTo and then walk the attributes; they share one tag reader whose position each
 * call moves, so two reads must not overlap.
 */
using System.Collections.Generic;
using RapidXml;

namespace DataProperty;

/// <summary>Rows whose place is the position of their tag.</summary>
sealed class XmlRows(XmlTags tags, Dictionary<string, KeyData> columns) : RowSource
{
    public override void Fill(Data row, int place)
    {
        GoTo(place);
        // An attribute of length 0 is skipped before the column lookup, so it adds nothing to the
        // row; any other must have its name in columns, or the lookup throws.
        while (tags.NextAttribute(out var attribute))
            if (attribute.Length > 0) row.Add(columns[tags.Name(attribute.Name)].index, tags.Value(attribute));
    }

    public override string? NameAt(int place)
    {
        // "name" wins at once, even after a "Name"; of several "Name" the first that gives a value
        // is kept.
        string? second = null;
        GoTo(place);
        while (tags.NextAttribute(out var attribute))
            if (attribute.Length > 0 && tags.Name(attribute.Name) is "name") return tags.Value(attribute);
            else if (attribute.Length > 0 && tags.Name(attribute.Name) is "Name") second ??= tags.Value(attribute);
        return second;
    }

    void GoTo(int place)
    {
        tags.Position = place;
        tags.ReadName();
    }
}
