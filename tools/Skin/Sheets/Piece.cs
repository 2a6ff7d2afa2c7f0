namespace Skin.Sheets;

/// <summary>One sprite to paint, in units of the interface; its upper left corner is at zero.</summary>
sealed record Piece(string Name, float Width, float Height, Action<SKCanvas, SKRect> Paint)
{
    /// <summary>How far shadows and the like stand out on every side.</summary>
    public float Over { get; init; }
    /// <summary>What keeps its size when the sprite is sliced: left, top, right, bottom, from the edges of the piece itself.</summary>
    public SKRect Border { get; init; }
    /// <summary>Painted around it but not part of it, so that tiles meet without a seam.</summary>
    public bool Tiles { get; init; }
}
