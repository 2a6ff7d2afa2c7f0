using Figures.Shapes;
using static Figures.People.PersonBones;

namespace Figures.People;

/// <summary>The mesh of the cloth round the legs, with folds, a trimmed hem and a lining. A split coat is a sheet from edge to edge.</summary>
sealed class SkirtShape(Shape shape, PersonLook look, Joints rest)
{
    // Two rows or columns at one place keep the trim's edge sharp.
    const float Seam = .0004f;

    readonly Skirt skirt = new(look);

    public void Build()
    {
        var trim = 1 - .032f / look.Skirt;
        float[] rows = [0, .12f, .26f, Skirt.Knee, .58f, .74f, .88f, trim, trim + Seam, 1];
        var count = look.Split ? HemSides * 3 / 2 : HemSides * 2;
        float[] across = [.. Enumerable.Range(0, count).Select(i => i / (look.Split ? count - 1f : count))];
        if (look.Split) across = [0, .02f, .02f + Seam, .. across[1..^1], .98f - Seam, .98f, 1];
        Vector3[] edge = [.. across.Select(u => At(u, 1))];
        Ring[] rings = [.. rows.Select(t => new Ring(skirt.Middle(rest, t), Vector3.UnitX, -Vector3.UnitZ, look.Robe, Pelvis))];
        // A loft goes round the other way.
        int outer = across.Length, sides = look.Split ? outer * 2 : outer;
        float U(int j) => j < outer ? across[outer - 1 - j] : across[j - outer];
        shape.Part().Loft(rings, sides, false, false, place: (i, j) => At(U(j), rows[i]) - (j < outer ? default : Inwards(U(j), rows[i])),
            color: (a, t, _) => Color(U(Index(a, sides)), rows[Index(t)], Index(a, sides) < outer), skin: (a, t) => Held(U(Index(a, sides)), rows[Index(t)]));
        if (look.Split) return;

        // The lining of a closed skirt is only seen from below.
        shape.Pressure = 0;
        var hem = rings[^1] with { Color = look.Robe * .6f, Pressure = 0 };
        shape.Loft([hem, hem with { Center = hem.Center + V(0, .05f, 0) }, hem with { Center = hem.Center + V(0, .2f, 0) }], outer, false, true,
            place: (i, j) => Mix(hem.Center, edge[outer - 1 - j], i == 0 ? 1 : i == 1 ? .9f : .3f) + V(0, i == 0 ? 0 : i == 1 ? .05f : .2f, 0),
            skin: (a, t) => Skin.Mix(Held(U(Index(a, outer)), 1), Pelvis, t * .5f));

        int Index(float t, int of = 0) => (int)Round(of > 0 ? t / Circle * of : t * (rows.Length - 1));
    }

    Vector3 At(float u, float t)
    {
        float a = skirt.Angle(rest, u, t), fold = 1 + look.FoldDepth * t * (Sin(-a * look.Folds + 1.3f) * .7f + .5f * Sin(-a * ((look.Folds + 1) / 2) + t * 2));
        var middle = skirt.Middle(rest, t);
        // The left edge lies over the right one.
        return middle + (skirt.Point(rest, a, t) - middle) * (look.Split ? fold * (1 + .05f * Smooth(.9f, 1, u)) : fold);
    }

    Vector3 Inwards(float u, float t) => Skirt.Direction(rest, skirt.Angle(rest, u, t)) * (.012f * Smooth(0, .04f, Math.Min(u, 1 - u)) * Smooth(1, .9f, t));

    Vector3 Color(float u, float t, bool outside)
    {
        if (!outside) return Mix(look.Lining * .8f, look.Robe * .7f, .4f);
        var trim = t > 1 - .032f / look.Skirt + Seam / 2 || look.Split && Math.Min(u, 1 - u) < .02f + Seam / 2;
        return trim ? look.Hem : Mix(look.Robe, look.Robe * .8f, t * t);
    }

    // The waist belongs to the hips, the rest to the nearest two directions.
    Skin Held(float u, float t)
    {
        float side = u * (look.Split ? HemSides - 1 : HemSides), between = side - (int)side, low = (t - Skirt.Knee) / (1 - Skirt.Knee);
        int one = (int)side % HemSides, two = (one + 1) % HemSides;
        Skin upper = Skin.Mix(Hem + one, Hem + two, between), lower = Skin.Mix(Hem + HemSides + one, Hem + HemSides + two, between);
        // The edges of a split coat part right below the sash.
        var early = look.Split ? Mix(.4f, 1, Smooth(0, .3f, Math.Min(u, 1 - u))) : 1;
        return t <= Skirt.Knee ? Skin.Mix(Pelvis, upper, Pow(t / Skirt.Knee, early)) : Skin.Mix(upper, lower, low);
    }
}
