using System.Numerics;

namespace Looks;

/// <summary>One moment of a movement, seen from all sides.</summary>
/// <param name="time">Share of the clip.</param>
sealed class CardRow(CardFilm film, float time)
{
    public CardFilm Film => film;
    public float Time => time;
    /// <summary>On the sheet; -1 until it is painted.</summary>
    public int Place { get; set; } = -1;
    /// <summary>Count of the frame.</summary>
    public int LastUse { get; set; }
    /// <summary>For each side the part of its picture that isn't empty: left, lower, right and upper edge in shares of the whole.</summary>
    public Vector4[] Boxes { get; } = new Vector4[CardSheet.Sides];
    /// <summary>Where the camera looked when it was painted.</summary>
    public Vector3 Seen { get; set; }
}
