using System;

namespace DataProperty;

/// <summary>A cell without which its model cannot be built. <see cref="ServerShared.ModelCache{T}"/> reports it and goes on without the model.</summary>
public sealed class BrokenCellException(string column, FormatException cause) : FormatException(cause.Message, cause)
{
    public string Column { get; } = column;
}
