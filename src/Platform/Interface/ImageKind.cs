namespace Platform.Interface;

public enum ImageKind
{
    Simple,
    /// <summary>The sprite's borders keep their size, the middle is stretched.</summary>
    Sliced,
    Tiled,
    /// <summary>Only a share of it is shown.</summary>
    Filled,
}

public enum FillMethod
{
    Horizontal,
    Vertical,
    /// <summary>A quarter turn about a corner.</summary>
    Radial90,
    /// <summary>Half a turn about the middle of an edge.</summary>
    Radial180,
    /// <summary>A whole turn about the centre.</summary>
    Radial360,
}
