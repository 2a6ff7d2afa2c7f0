/*
 * Paints the ground by the water and saves it as Ground.webp. Each pixel mixes earth, moss,
 * trodden way and wet earth by its distance from a winding line and by Bank.Shore, both roughened
 * by the same noise; cracks and cart tracks go on top.
 */
using System.IO;
using Places.Things;
using static Looks.Noise;

namespace Places.Paint;

/// <summary>Damp earth between moss and water, with a trodden way down to the stone. 38 units wide.</summary>
static class BankGround
{
    const int Size = 2048;
    const float Unit = Size / 38f;

    public static void Save(string folder)
    {
        Vector3 moss = Rgb("B4B390"), trodden = Rgb("ECE2CB"), wet = Rgb("9C9A8B");
        using var sheet = new Sheet(Size, Size, (x, y) =>
        {
            Vector2 p = new(x / Unit - 19, y / Unit - 19);
            float wave = Layers(p.X * .8f + 40, p.Y * .8f + 40, 3, 9) - .5f, way = Abs(p.X - Sin(p.Y * .35f) * .7f) + wave * 1.6f, shore = Bank.Shore(p) + wave * .9f;
            var c = Mix(Earth.At(p.X * .7f + 3, p.Y * .7f), moss, .6f * Smooth(2.2f, 6.5f, way) * Smooth(.3f, .62f, Layers(p.X * .45f + 9, p.Y * .45f, 4, 21)));
            c = Mix(c, trodden, .55f * Smooth(2.6f, .9f, way));
            // Where the water has been it leaves lines.
            float tide = (shore - .85f) / .05f, older = (shore - 1.5f) / .06f;
            c = Mix(c, wet, .62f * Smooth(1.15f, -.2f, shore));
            // Two thin dark lines, at shore .85 and 1.5. At .9 tide is 1, and the first darkens by
            // 4.4% instead of 12%.
            return c * (1 - .12f * Exp(-tide * tide) - .07f * Exp(-older * older));
        });
        Earth.Cracks(sheet, Size, 9, Unit);
        // Tracks of carts, worn into the way.
        foreach (var side in (float[])[-.75f, .75f])
            for (var i = 0; i < 6; i++)
            {
                // Strokes start 3 units apart and run 2.7, which leaves gaps. Both sides get the
                // same random shift, so the tracks stay 1.5 apart.
                float from = -5 + i * 3, shift = side + .1f * Chance(i, 3);
                sheet.Stroke(t => new Vector2(19 + Sin((from + t * 2.7f) * .35f) * .7f + shift, 19 + from + t * 2.7f) * Unit, 7, .09f + .06f * Chance(i, 4), i * 7 + (int)(side * 3), bristles: 5);
            }
        sheet.Save(Path.Combine(folder, "Ground.webp"));
    }
}
