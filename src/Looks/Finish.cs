namespace Looks;

/// <summary>How much work goes into a picture.</summary>
public enum Finish : byte
{
    /// <summary>One pass over each thing and no paper: for old machines and tests.</summary>
    Plain,
    /// <summary>Outlines, inner lines and paper.</summary>
    Normal,
    /// <summary>The same, drawn at double size.</summary>
    Fine,
}
