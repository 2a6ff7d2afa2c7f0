using System.Collections.Generic;

namespace DataProperty;

/// <summary>The columns of a table, shared by all its rows, with the table's name for their messages.</summary>
sealed class ColumnMap : Dictionary<string, KeyData>
{
    public string Table = "";
}
