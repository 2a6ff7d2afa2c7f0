/*
 * Draws grass, reeds and bamboo as brush strokes on a canvas that belongs to the caller. The
 * public methods work out places, lengths and seeds from Noise.Hash and hand them to Stroke, which
 * bends the line and carries it across the picture's ends. Y grows downwards, so a negative height
 * rises from the ground.
 */
using Skin.Painting;

namespace Skin.Digging;

/// <summary>What grows along the path. Whatever stands over the picture's end goes on at its beginning.</summary>
sealed class Plants(SKCanvas canvas, int width, int ground)
{
    static readonly SKColor leaf = Colors.Of("4E5A45"), straw = Colors.Of("8C7A52");

    public void Grass(int count)
    {
        for (var i = 0; i < count; i++)
        {
            var x = Noise.Hash(i, 21) * width;
            for (var blade = 0; blade < 5; blade++)
                Stroke(2.2f, Colors.Ink.Fade(0.8f), i * 7 + blade, x + blade * 4, ground + 4, (blade - 2) * 9 + 10 * (Noise.Hash(i, blade) - 0.5f), -16 - 26 * Noise.Hash(i * 5 + blade, 22));
        }
    }

    public void Reeds(int count)
    {
        // Grass goes first and lies behind the reeds: 26 reeds bring 52 tufts.
        Grass(count * 2);
        for (var i = 0; i < count; i++)
        {
            var x = Noise.Hash(i, 31) * width;
            for (var stalk = 0; stalk < 4; stalk++)
            {
                float side = 34 * (Noise.Hash(i * 4 + stalk, 32) - 0.3f), high = -70 - 90 * Noise.Hash(i * 4 + stalk, 33);
                Stroke(2.4f, leaf, i * 9 + stalk, x + stalk * 9, ground + 4, side, high);
                // The plume begins where the stalk ends, two units lower, so that no gap shows.
                Stroke(7, straw, i * 9 + stalk + 3, x + stalk * 9 + side, ground + 6 + high, side * 0.35f + 4, -26);
            }
        }
    }

    public void Bamboo(int count)
    {
        Grass(count * 3);
        for (var i = 0; i < count; i++)
        {
            // Each stem keeps to the first 0.7 of its own share of the width, which spreads them
            // evenly; 13 stems on 2160 get about 166 each.
            float x = (i + 0.7f * Noise.Hash(i, 41)) * width / count, lean = 30 * (Noise.Hash(i, 42) - 0.5f);
            var pale = Colors.Mix(leaf, Colors.Of("E4E2CF"), 0.62f * Noise.Hash(i, 43));
            for (var joint = 0; joint < 7; joint++)
            {
                // Joints stand 74 apart but are 70 long, and the gap marks the knot. With Ground
                // at 512 the seventh ends at row 2, just inside the picture.
                float low = ground + 4 - joint * 74, at = x + lean * joint * 0.4f;
                Stroke(8 - joint * 0.5f, pale, i * 11 + joint, at, low, lean * 0.36f, -70);
                // The three lowest joints stay bare.
                if (joint < 3) continue;
                var side = (i + joint) % 2 == 0 ? 1 : -1;
                Stroke(1.6f, pale, i * 17 + joint, at, low, side * 34, -22);
                // Leaves hang from the twig.
                for (var l = 0; l < 6; l++) Stroke(5.5f, pale, i * 13 + joint + l, at + side * (14 + l * 4), low - 9 - l * 3, side * (44 * Noise.Hash(i + l, joint) - 8), 22 + 26 * Noise.Hash(i * 3 + l, joint));
            }
        }
    }

    void Stroke(float thick, SKColor color, int seed, float x, float y, float across, float up)
    {
        Brush brush = new(thick, color, seed) { Dryness = 0.35f, Touch = 0.3f, Opacity = 1 };
        // The copies share a seed and so match at the seam. One that starts 200 or more outside is
        // left out, so a stroke must not reach farther sideways than that.
        foreach (var shift in (int[])[-width, 0, width])
            if (x + shift > -200 && x + shift < width + 200)
                brush.Draw(canvas, t => new(x + shift + across * t * t, y + up * t));
    }
}
