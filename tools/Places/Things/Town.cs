using Figures.Shapes;
using static Looks.Noise;

namespace Places.Things;

/// <summary>A square with a gate in the north, houses on both sides, and a pond. The middle is free for people.</summary>
static class Town
{
    public const float Radius = 15;
    /// <summary>Units from a wall to the middle of the first cell in whose corners no roof hides anybody.</summary>
    const float Eaves = 1.4f;
    public static readonly Vector2 Pond = new(6.2f, 6.4f), PondSize = new(3.2f, 2.3f);

    static readonly (Vector2 At, float Turn, Vector2 Size)[] houses =
    [
        (new(-9.2f, -7), 50, new(5, 3.6f)), (new(-11.4f, .6f), 86, new(5.6f, 3.6f)), (new(9, -7.4f), -48, new(5.2f, 3.6f)), (new(11.6f, -.4f), -88, new(5, 3.4f)),
    ];
    static readonly Vector2 pine = new(-12.2f, 5.2f), plum = new(-6.9f, -10.7f), secondPine = new(7.1f, -11), willow = new(8.9f, 4.7f), bamboo = new(-12.2f, -3.5f), burner = new(0, -6.3f);
    static readonly (Vector2 At, Vector2 Along)[] signs = [(new(-8.9f, 4.1f), new(1, .2f)), (new(8.3f, -3.1f), new(-1, .2f))];
    static readonly (Vector2 From, Vector2 To) dyeFrame = (new(10.6f, -5.2f), new(10.3f, -2.9f));
    // The last two stand in the middle of a cell each, which is all that they block.
    static readonly Vector2[] lanterns = [new(-2.3f, -7.6f), new(2.3f, -7.6f), new(3.54f, 3.54f), new(-3.54f, 6.36f)];
    // What stands in nobody's way but on its own spot, with its radius.
    static readonly (Vector2 At, float Radius)[] spots =
        [.. lanterns.Select(static at => (at, .2f)), (pine, .4f), (plum, .4f), (secondPine, .4f), (willow, .45f), (bamboo, .8f), (burner, .4f), (signs[0].At, .1f), (signs[1].At, .1f), (dyeFrame.From, .2f), ((dyeFrame.From + dyeFrame.To) / 2, .6f), (dyeFrame.To, .2f)];
    // Three on each side of the way to the gate, the first place in the middle.
    static readonly Vector2[] pedestals = [new(-4.6f, -7.2f), new(-4.6f, -5.5f), new(-4.6f, -8.9f), new(4.6f, -7.2f), new(4.6f, -5.5f), new(4.6f, -8.9f)];

    public static void Save(string folder)
    {
        var s = new Shape();
        for (var i = 0; i < houses.Length; i++) s.House(On(houses[i].At), houses[i].Turn, houses[i].Size.X, houses[i].Size.Y, i);
        s.Gate(V(0, 0, -10.6f), 0);
        s.Chimney(On(houses[1].At), houses[1].Turn);
        s.Chimney(On(houses[2].At), houses[2].Turn);
        s.Burner(On(burner));
        foreach (var at in lanterns) s.Lantern(On(at));
        for (var i = 0; i < pedestals.Length; i++) s.Pedestal(V(pedestals[i].X, 0, pedestals[i].Y), i % 3 == 0 ? .6f : .4f);
        Files.SaveModel(folder, "Town", "Houses", s);

        s = new Shape(120);
        for (var i = 0; i < 20; i++)
        {
            var angle = (i + .5f * Chance(i, 1)) * Circle / 20;
            s.Rock(V(Pond.X + Cos(angle) * (PondSize.X + .15f), -.05f, Pond.Y + Sin(angle) * (PondSize.Y + .15f)), V(.42f, .26f, .34f) * (.7f + .6f * Chance(i, 2)), i, -angle * 57.3f, 9, 6);
        }
        for (var i = 0; i < 40; i++)
        {
            float angle = (i + Chance(i, 1) * .6f) * Circle / 40, out_ = Radius * (1 + .04f * (Chance(i, 3) - .5f));
            s.Rock(V(Cos(angle) * out_, -.75f - .3f * Chance(i, 4), Sin(angle) * out_), V(1.3f + .6f * Chance(i, 5), .7f + .4f * Chance(i, 6), .9f), i + 50, 90 - angle * 57.3f, 9, 5);
        }
        for (var i = 0; i < 60; i++)
        {
            float angle = Chance(i, 31) * Circle, out_ = i < 18 ? 1.12f : 0;
            var at = i < 18 ? Pond + PondSize * out_ * new Vector2(Cos(angle), Sin(angle)) : new Vector2(Cos(angle), Sin(angle)) * (10.5f + 4 * Chance(i, 32));
            if (IsFree(at, .3f) || i < 18) s.Grass(V(at.X, 0, at.Y), .5f + .4f * Chance(i, 33), i, 3);
        }
        // Leaves on the water.
        for (var i = 0; i < 11; i++)
        {
            float angle = Chance(i, 41) * Circle, out_ = .25f + .6f * Chance(i, 42), size = .2f + .16f * Chance(i, 43);
            s.Part(.5f).Blob(V(Pond.X + Cos(angle) * out_ * PondSize.X, .035f, Pond.Y + Sin(angle) * out_ * PondSize.Y), V(size, .02f, size * .9f), Rgb("6B7F62"), 0, null, null, 10, 4);
        }
        Files.SaveModel(folder, "Town", "Garden", s);
        SaveWind(folder);
        SaveAnimals(folder);
        // The grid begins at 0; the middle of the place lies at 15, 15, turned by an eighth. There x grows to the left of the picture.
        Files.SaveGrid(folder, "town", 30, 30, static (x, y) => new Vector2(15 - x - (y - 15), y - 15 - (x - 15)) * Sqrt(.5f) is var at && IsFree(at, .55f) && !IsAtHouse(at, Eaves) && !pedestals.Any(stone => IsNear(stone, at)));
    }

    // People stand anywhere in a cell, not only in its middle. It lies on its corner here, and a pedestal doesn't.
    static bool IsNear(Vector2 pedestal, Vector2 cell)
    {
        const float half = .7f;
        var way = Vector2.Max(Vector2.Abs(cell - pedestal) - new Vector2(half), default);
        return way.X + way.Y < Sqrt(.5f);
    }

    static void SaveWind(string folder)
    {
        Breeze b = new(8, 10, 160);
        b.OldPine(On(pine), 1.35f, .8f, 5);
        b.OldPine(On(secondPine), 1.3f, -.7f, 2);
        b.OldPine(V(-3.4f, -.2f, -14), 1.05f, .5f, 9, 1);
        b.OldPine(V(13.2f, 0, -4.4f), 1.05f, -.4f, 11, 1);
        b.Plum(On(plum), 1.25f, 3);
        b.Willow(On(willow), 1.15f, 4);
        b.Bamboo(On(bamboo), 1.05f, 6);
        b.Sign(On(signs[0].At), 2.9f, V(signs[0].Along.X, 0, signs[0].Along.Y), Rgb("A8402C"), 0);
        b.Sign(On(signs[1].At), 2.9f, V(signs[1].Along.X, 0, signs[1].Along.Y), Rgb("35575A"), 2);
        b.DyeFrame(On(dyeFrame.From), On(dyeFrame.To), 2.5f, Rgb("4A6480"), Rgb("EAE1CE"), Rgb("B5563F"), Rgb("D3A552"));
        foreach (var x in (float[])[-1.05f, 1.05f]) b.PaperLantern(V(x, 3.18f, -10.6f), 1.1f, x);
        foreach (var i in (int[])[1, 2])
        {
            Site house = new(b.Shape, On(houses[i].At), houses[i].Turn);
            foreach (var x in (float[])[-1.05f, 1.05f]) b.PaperLantern(house.Point(V(x, 2.25f, houses[i].Size.Y / 2 + .5f)), .9f, i + x);
        }
        b.Egret(V(Pond.X - 2.1f, 0, Pond.Y - .9f), 50);
        b.Save(folder, "Town", "Wind");
    }

    static void SaveAnimals(string folder)
    {
        Breeze birds = new(.45f, 20, 40), fish = new(1.3f, 10, 60);
        for (var i = 0; i < 6; i++) birds.Swallow(i * .35f + (i & 1) * .3f, 7.2f + 1.1f * (i % 3), 3.1f + .4f * (i * 2 % 5), .6f, i * 1.1f);
        for (var i = 0; i < 5; i++) fish.Carp(i * 1.35f, .6f + .28f * i, .85f + .1f * (i % 3), i);
        birds.Save(folder, "Town", "Swallows");
        fish.Save(folder, "Town", "Carps");
    }

    static Vector3 On(Vector2 p) => V(p.X, 0, p.Y);

    static bool IsFree(Vector2 p, float room)
    {
        if (p.Length() > Radius - 1.4f || ((p - Pond) / (PondSize + new Vector2(.4f + room))).Length() < 1) return false;
        if (spots.Any(spot => Vector2.Distance(p, spot.At) < spot.Radius + room)) return false;
        if (pedestals.Any(at => Vector2.Distance(p, at) < .35f + room)) return false;
        if (Abs(p.Y + 10.6f) < .5f + room && (Abs(Abs(p.X) - 1.6f) < .3f + room || Abs(Abs(p.X) - 3.3f) < .4f + room)) return false;
        return !IsAtHouse(p, .35f + room);
    }

    static bool IsAtHouse(Vector2 p, float room) => houses.Any(h =>
    {
        var q = Rotate(Turn(-h.Turn, 0, 0), V(p.X - h.At.X, 0, p.Y - h.At.Y));
        return Abs(q.X) < h.Size.X / 2 + room && Abs(q.Z) < h.Size.Y / 2 + room;
    });
}
