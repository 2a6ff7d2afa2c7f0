namespace DataProperty;

/// <summary>A column: its slot in the row's list of that type, and the type word.</summary>
public sealed class KeyData(int index, string valueType)
{
    public readonly int index = index;
    public readonly string valueType = valueType;
}
