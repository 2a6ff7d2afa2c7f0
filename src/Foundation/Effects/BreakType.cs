namespace Engine;

/// <summary>Why effects are to stop.</summary>
public enum BreakType
{
    All = 0,
    Dead = 1,
    Dissy = 2,
}
