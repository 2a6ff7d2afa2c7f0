using System;
using System.Numerics;
using Platform.Core;
using Platform.Graphics;

namespace Looks;

/// <summary>The pictures of all cards. A row that nobody has needed for a while makes room for another.</summary>
sealed class CardSheet
{
    /// <summary>Pictures in a row, and pixels of a picture's side.</summary>
    public const int Sides = 8, Cell = 128;
    const int Columns = 2, Lines = 32;
    /// <summary>Frames.</summary>
    const int Patience = 300;

    readonly CardRow?[] rows = new CardRow?[Columns * Lines];

    public RenderTexture Picture { get; } = new("Cards", Columns * Sides * Cell, Lines * Cell, false);

    public bool HasRoom => FindRoom() >= 0;

    /// <returns>False while all places are in use.</returns>
    public bool Take(CardRow row)
    {
        if (row.Place >= 0) return true;
        var place = FindRoom();
        // Nobody stays without any picture while others have several.
        if (place < 0 && row.Film.Painted() is null) place = Array.FindIndex(rows, static r => r!.Film.HasSeveral);
        if (place < 0) return false;
        if (rows[place] is { } old) old.Place = -1;
        rows[place] = row;
        row.Place = place;
        return true;
    }

    int FindRoom() => Array.FindIndex(rows, static r => r is null || Time.FrameCount - r.LastUse > Patience);

    public static PixelRect AreaOf(CardRow row) => new(row.Place % Columns * Sides * Cell, row.Place / Columns * Cell, Sides * Cell, Cell);

    /// <summary>The corner of one picture, in shares of the sheet.</summary>
    public static Vector2 CornerOf(CardRow row, int side) => new((row.Place % Columns * Sides + side) * Size.X, row.Place / Columns * Size.Y);
    public static Vector2 Size => new(1f / (Columns * Sides), 1f / Lines);
}
