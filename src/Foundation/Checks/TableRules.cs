using System.Collections.Generic;

namespace Checks;

/// <summary>The columns that some tables have, with what their cells may hold.</summary>
/// <remarks>Whoever brings a table derives a class, or adds to one: the check finds them all, and refuses tables that nobody describes.</remarks>
public abstract class TableRules
{
    public abstract Dictionary<string, Dictionary<string, Cell>> Tables { get; }
}
