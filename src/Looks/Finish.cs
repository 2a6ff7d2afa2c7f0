namespace Looks;

/// <summary>How much work goes into a picture.</summary>
public enum Finish : byte
{
    /// <summary>One pass over each thing and no paper: for old machines and tests.</summary>
    Plain,
    /// <summary>Outlines, inner lines and paper.</summary>
    Normal,
    /// <summary>The same, with all shadows and shapes in full, and drawn larger where edges shall be smooth.</summary>
    Fine,
}
