/*
 * Packs pictures into one square texture by appending each to the lowest row that fits or else to
 * a new row, never moving or freeing a place, until TryPlace answers false and GlyphAtlas opens
 * another page.
 */
using System.Collections.Generic;
using Platform.Graphics;

namespace Platform.Text;

/// <summary>One texture of signs, filled in rows of similar height.</summary>
sealed class GlyphPage(int number)
{
    readonly List<(int Y, int Height, int Used)> rows = [];
    int top;

    public Texture Texture { get; } = new($"Glyphs {number}", GlyphAtlas.PageSize, GlyphAtlas.PageSize, []);

    public bool TryPlace(int width, int height, out PixelRect area)
    {
        const int size = GlyphAtlas.PageSize;
        var best = -1;
        for (var i = 0; i < rows.Count; i++)
        {
            (_, var room, var used) = rows[i];
            // Rows that are much too high are passed over to save room: a height of 20 takes rows
            // from 20 to 27.
            if (room >= height && room <= height * 5 / 4 + 2 && used + width <= size && (best < 0 || room < rows[best].Height)) best = i;
        }
        area = default;
        if (best < 0)
        {
            // A little higher than needed: the next sign of the size often is.
            var room = System.Math.Min(height + height / 8, size - top);
            // A height of 20 asks for 22; near the edge the row gets just what is left.
            if (room < height || width > size) return false;
            best = rows.Count;
            rows.Add((top, room, 0));
            top += room;
        }
        var (y, rowHeight, x) = rows[best];
        rows[best] = (y, rowHeight, x + width);
        area = new PixelRect(x, y, width, height);
        return true;
    }
}
