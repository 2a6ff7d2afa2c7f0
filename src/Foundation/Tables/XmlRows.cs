using System.Collections.Generic;
using RapidXml;

namespace DataProperty;

/// <summary>Rows whose place is the number of an element.</summary>
sealed class XmlRows(XmlTree tree, Dictionary<string, KeyData> columns) : RowSource
{
    public override void Fill(Data row, int place)
    {
        foreach (ref readonly var attribute in tree.AttributesOf(place))
            if (attribute.Length > 0)
                row.Add(columns[tree.Name(attribute.Name)].index, tree.Value(attribute));
    }
}
