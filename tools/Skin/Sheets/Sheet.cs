/*
 * Packs pieces into one PNG and writes a text beside it that tells where each lies. Write first
 * gives each piece a place in rows, then paints and describes them in the order given. Packing,
 * clipping and text all take their sizes from SizeOf, so they agree. Places count in pixels from
 * the top, while pieces paint in units of Density pixels.
 */
using System.Globalization;
using System.IO;
using System.Text;

namespace Skin.Sheets;

/// <summary>Many pieces on one picture, and the text that finds them there.</summary>
static class Sheet
{
    /// <summary>Pixels for one unit: sharp up to twice the size for which the interface is made.</summary>
    const int Density = 2;
    /// <summary>Pieces are drawn for a page of 1280 x 720; the interface counts in units of 1920 x 1080.</summary>
    const float UnitsOfInterface = 1.5f;
    const int Widest = 2048, Gap = 4;

    /// <param name="path">Below the content folder, without extension.</param>
    public static void Write(string content, string path, IReadOnlyList<Piece> pieces)
    {
        Dictionary<Piece, SKPointI> places = [];
        // Wide enough for one single row, up to Widest: pieces 100 and 60 wide need 4 + 100 + 4 +
        // 60 + 4 = 172.
        int width = Math.Min(Widest, pieces.Sum(p => SizeOf(p).Width + Gap) + Gap), x = Gap, y = Gap, row = 0;
        // Tallest first, so the first piece of a row sets its height and little room is lost below
        // the others.
        foreach (var piece in pieces.OrderByDescending(p => p.Height + p.Over * 2))
        {
            var size = SizeOf(piece);
            if (x + size.Width + Gap > width) (x, y, row) = (Gap, y + row + Gap, 0);
            places[piece] = new(x, y);
            x += size.Width + Gap;
            row = Math.Max(row, size.Height);
        }
        // Rounds up to a multiple of 4: 101 becomes 104.
        var height = (y + row + Gap + 3) / 4 * 4;

        using SKBitmap bitmap = new(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using SKCanvas canvas = new(bitmap);
        canvas.Clear();
        StringBuilder text = new($"texture: {path}\n");
        foreach (var piece in pieces)
        {
            var place = places[piece];
            var size = SizeOf(piece);
            canvas.Save();
            var area = SKRect.Create(place.X, place.Y, size.Width, size.Height);
            if (piece.Tiles) area.Inflate(1, 1);
            canvas.ClipRect(area);
            // The clip and this shift count in pixels and so come before Scale; the shift by Over
            // counts in units and comes after it.
            canvas.Translate(place.X, place.Y);
            canvas.Scale(Density);
            canvas.Translate(piece.Over, piece.Over);
            piece.Paint(canvas, new SKRect(0, 0, piece.Width, piece.Height));
            canvas.Restore();
            // The text counts y from the bottom: in a height of 104, a piece 60 high placed at 4
            // gets 40.
            Describe(text, piece, place.X, height - place.Y - size.Height, size);
        }
        var file = Path.Combine(content, path);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        using var pixels = bitmap.PeekPixels();
        using var png = pixels.Encode(new SKPngEncoderOptions(SKPngEncoderFilterFlags.AllFilters, 9))!;
        File.WriteAllBytes(file + ".png", png.ToArray());
        File.WriteAllText(file + ".sheet", text.ToString());
        Console.WriteLine($"{path}: {pieces.Count} pieces on {width} x {height}, {png.Size / 1024} KB");
    }

    static SKSizeI SizeOf(Piece piece)
    {
        return new(Pixels(piece.Width), Pixels(piece.Height));

        int Pixels(float units) => (int)MathF.Ceiling((units + piece.Over * 2) * Density);
    }

    static void Describe(StringBuilder text, Piece piece, int x, int y, SKSizeI size)
    {
        text.Append(CultureInfo.InvariantCulture, $"{piece.Name}: {x} {y} {size.Width} {size.Height}\n  density: {Density / UnitsOfInterface}\n");
        var over = piece.Over * Density;
        if (over > 0) text.Append(CultureInfo.InvariantCulture, $"  padding: {-over} {-over} {-over} {-over}\n");
        // Sprites count borders from the edge of the picture, bottom before top.
        var b = piece.Border;
        if (b != default) text.Append(CultureInfo.InvariantCulture, $"  border: {Whole(b.Left)} {Whole(b.Bottom)} {Whole(b.Right)} {Whole(b.Top)}\n");

        // Over is added even to a side of zero: Ink, with Over 4 and borders 36, 0, 44, 0, gives
        // 80 8 96 8.
        float Whole(float border) => border * Density + over;
    }
}
