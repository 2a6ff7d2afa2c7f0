/*
 * Paints the strips and writes them as WebP files. Write works on one opaque bitmap in a fixed
 * order: Far sets the pixels of sky, sun and ridges, Earth covers the lower part, and the strip's
 * own Grow puts plants on top. The ends meet because the ridges wrap round, the earth's waves come
 * out whole and the plants are drawn across the end. Scattered places come from Noise.Hash, so a
 * new run gives the same picture.
 */
using System.IO;
using Skin.Painting;
using Skin.Signs;

namespace Skin.Digging;

/// <summary>A painted strip for the digging game: ridges in mist, a path, and the earth below it. Its ends meet without a seam.</summary>
/// <param name="Sun">Where it stands, and how large it is.</param>
/// <param name="Ridges">For the four of the world's ridges, far to near: where each begins, as a share of the width, and how much ink it takes.</param>
sealed record Backdrop(string Name, SKColor Sky, SKColor Mist, SKColor SunColor, SKPoint3 Sun, (float Start, float Ink)[] Ridges, Action<Plants> Grow)
{
    /// <summary>
    /// Ground is the mean row of the path. Far reckons heights as shares of it, so the last row,
    /// 639, stands at about 1.25, and the shares are clamped where they are used.
    /// </summary>
    const int Width = 2160, Height = 640, Ground = 512;

    static readonly SKColor[] inks = [Colors.Of("6B7A85"), Colors.Of("47565F"), Colors.Of("2B3439"), Colors.Of("171A1C")];
    static readonly SKColor[] earth = [Colors.Of("CBB88F"), Colors.Of("B49F76"), Colors.Of("94805F")];

    public static readonly Backdrop[] All =
    [
        new("Reeds", Colors.Of("F4EDDD"), Colors.Of("ECE4D1"), Colors.Of("FEF9EC"), new(1500, 150, 74), [(0.1f, 0.7f), (0.55f, 0.7f), (0, 0), (0, 0)], plants => plants.Reeds(26)),
        new("Bamboo", Colors.Of("EFEBDB"), Colors.Of("E4E2CF"), Colors.Of("FBF6E6"), new(480, 130, 60), [(0.7f, 0.8f), (0.3f, 0.8f), (0.62f, 0.6f), (0, 0)], plants => plants.Bamboo(13)),
        new("Gorge", Colors.Of("EFE5D6"), Colors.Of("E6D8C4"), Colors.Of("F0B49A"), new(900, 190, 92), [(0.4f, 0.9f), (0.85f, 0.9f), (0.15f, 0.8f), (0.5f, 0.55f)], plants => plants.Grass(60)),
        new("Night", Colors.Of("B5B4AE"), Colors.Of("C9C3B4"), Colors.Of("C4442C"), new(1240, 150, 84), [(0.2f, 1), (0.65f, 1), (0.9f, 0.95f), (0.05f, 0.9f)], plants => plants.Reeds(16)),
    ];

    public void Write(string content)
    {
        using var ridges = SKBitmap.Decode(Path.Combine(content, "Scene/Common/Ridges.png"));
        using SKBitmap picture = new(new SKImageInfo(Width, Height, SKColorType.Rgba8888, SKAlphaType.Opaque));
        for (var y = 0; y < Height; y++)
            for (var x = 0; x < Width; x++) picture.SetPixel(x, y, Far(ridges, x, y));
        using SKCanvas canvas = new(picture);
        Earth(canvas);
        Grow(new(canvas, Width, Ground));
        var file = Path.Combine(content, "UI/Widget/ShovelGame", Name + ".webp");
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        using var pixels = picture.PeekPixels();
        using var data = pixels.Encode(new SKWebpEncoderOptions(SKWebpEncoderCompression.Lossy, 88))!;
        File.WriteAllBytes(file, data.ToArray());
        Console.WriteLine($"{file}: {data.Size / 1024} KB");
    }

    SKColor Far(SKBitmap ridges, int x, int y)
    {
        var high = (float)y / Ground;
        var color = Colors.Mix(Sky, Mist, Math.Clamp(high * 1.2f, 0, 1));
        var way = MathF.Sqrt(MathF.Pow(x - Sun.X, 2) + MathF.Pow(y - Sun.Y, 2));
        // Ink is washed around the bare sun.
        color = Colors.Mix(color, Colors.Of("8E9291"), 0.3f * Math.Clamp(1 - (way - Sun.Z) / 300, 0, 1));
        // The rim fades over one pixel: half a pixel inside it the sun's colour counts half.
        color = Colors.Mix(color, SunColor, Math.Clamp(Sun.Z - way, 0, 1));
        for (var i = 0; i < 4; i++)
        {
            var (start, ink) = Ridges[i];
            // Without ink the ridge's mist is left out too. The entry must still be there, as the
            // loop counts to four.
            if (ink == 0) continue;
            // Start shifts the ridge and the remainder brings it round again. A nearer ridge sits
            // lower, by 0.05 of Ground for each step. The limit of 0.996 keeps the row inside its
            // half of the picture: for the last ridge 1.996 / 2 is still below 1.
            var v = Ink(ridges, i, (x / (float)Width + start) % 1, Math.Clamp((high - 0.05f * i) / 0.98f, 0, 0.996f));
            // Mist comes before ink, so that a ridge hides what is behind it. It is at its fullest
            // from v = 0.052, while ink sets in above 0.06.
            color = Colors.Mix(color, Mist, 0.9f * Math.Clamp((v - 0.012f) / 0.04f, 0, 1));
            color = Colors.Mix(color, inks[i], ink * Math.Max(0, v - 0.06f) / 0.94f);
            // The foot sinks into mist from 0.55 of the height on. This is laid again after each
            // inked ridge, so farther ones grow paler.
            color = Colors.Mix(color, Mist, 0.55f * Math.Clamp((high - 0.55f) / 0.45f, 0, 1));
        }
        return color;
    }

    // Three ridges stand in the colours of the upper half, the nearest in the lower half.
    static float Ink(SKBitmap ridges, int ridge, float across, float down)
    {
        var pixel = ridges.GetPixel((int)(across * ridges.Width), (int)((down + (ridge == 3 ? 1 : 0)) * ridges.Height / 2));
        return (ridge == 1 ? pixel.Green : ridge == 2 ? pixel.Blue : pixel.Red) / 255f;
    }

    static void Earth(SKCanvas canvas)
    {
        for (var layer = 0; layer < earth.Length; layer++)
        {
            using SKPath area = new();
            // Its sides stay outside, or their rims would show at each seam.
            area.MoveTo(-16, Height + 16);
            // Steps of 8 from -16 end exactly on Width + 16, where the closing side begins.
            for (var x = -16; x <= Width + 16; x += 8) area.LineTo(x, Edge(layer, x));
            area.LineTo(Width + 16, Height + 16);
            using var fill = Paper.Fill(earth[layer]);
            canvas.DrawPath(area, fill);
            canvas.Save();
            // Clipped to the area, the rim shows its inner half: of 7 units about 3.5 remain.
            canvas.ClipPath(area, antialias: true);
            using var rim = Paper.Line(Colors.Ink.Fade(layer == 0 ? 0.75f : 0.28f), layer == 0 ? 7 : 4);
            canvas.DrawPath(area, rim);
            canvas.Restore();
        }
        // Pebbles, and what lies buried.
        for (var i = 0; i < 150; i++)
            canvas.Dot(new(Noise.Hash(i, 1) * Width, Ground + 20 + Noise.Hash(i, 2) * 104), 1 + 3 * Noise.Hash(i, 3), Colors.Ink.Fade(0.10f + 0.14f * Noise.Hash(i, 4)));
        string[] buried = ["Coin", "Bone", "Jade", "Key", "Gourd", "Sword"];
        for (var i = 0; i < buried.Length; i++)
        {
            using SKPaint faint = new() { Color = SKColors.White.Fade(0.34f) };
            // The layer fades the finished thing as a whole. Fading single strokes would let them
            // show through one another.
            canvas.SaveLayer(faint);
            // The last one starts at 1990 at most, so even turned, its 48 units stay clear of the
            // right end.
            canvas.Translate(150 + i * 350 + 90 * Noise.Hash(i, 6), Ground + 46 + 22 * Noise.Hash(i, 5));
            canvas.RotateDegrees(Noise.Hash(i, 7) * 90 - 45, 24, 24);
            Items.All.First(item => item.Name == buried[i]).Draw(new Pen(canvas, Colors.Ink));
            canvas.Restore();
        }
    }

    static float Edge(int layer, float x)
    {
        // The waves go round a whole number of times over Width, so the edge is equally high at 0
        // and at Width. Another factor for turn must be whole too, or a step shows at the seam.
        float turn = x / Width * MathF.Tau, rough = layer == 0 ? 2 : 6;
        return Ground + layer * 44 + rough * (MathF.Sin(turn * (5 + layer) + layer) + 0.6f * MathF.Sin(turn * 13 + layer * 2) + 0.4f * MathF.Sin(turn * 29));
    }
}
