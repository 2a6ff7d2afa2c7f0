namespace Figures.People;

using Figures.Shapes;

/// <summary>Cloth round the legs: in every direction as far out as its cone or the furthest leg, so that no leg comes through.</summary>
sealed class Skirt(PersonLook look)
{
    const float Top = .06f;

    /// <summary>Where the cloth is held between waist and hem.</summary>
    public const float Knee = .42f;

    public Vector3 Point(Joints j, float angle, float t) => Point(j, angle, t, 0, 0);

    /// <summary>The same for a place where the cloth is held: straight lines from there must clear the legs as well.</summary>
    public Vector3 Held(Joints j, float angle, float t)
    {
        float more = 0;
        Vector3 d = Direction(j, angle);
        if (t <= Knee)
        {
            float waist = Radius(j, Middle(j, 0), d, 0, 0), own = Radius(j, Middle(j, t), d, t, Spare);
            foreach (float above in (ReadOnlySpan<float>)[.12f, .2f, .3f])
            {
                Vector3 straight = Num.Mix(Middle(j, 0), Middle(j, t), above / t);
                more = Math.Max(more, waist + (Radius(j, straight, d, above, Spare) - waist) * (t / above) - own);
            }
        }
        return Point(j, angle, t, Spare, Math.Min(more, .16f));
    }

    // Between two directions the cloth runs straight, too.
    const float Spare = .07f;

    static Vector3 Direction(Joints j, float angle) => Rotate(j.ClothTurn, V(Cos(angle), 0, Sin(angle)));

    Vector3 Point(Joints j, float angle, float t, float spare, float more)
    {
        Vector3 d = Direction(j, angle), middle = Middle(j, t), p = middle + d * (Radius(j, middle, d, t, spare) + more);
        return p with { Y = Math.Max(p.Y, .02f) };
    }

    /// <summary>Down from the waist (0) to the hem (1), before any leg pushes the cloth aside.</summary>
    public Vector3 Middle(Joints j, float t)
    {
        Vector3 waist = j.AtHip(0, Top, 0), legs = (j.OnLeg(true, t * look.Skirt) + j.OnLeg(false, t * look.Skirt)) / 2;
        Vector3 p = Mix(waist, legs, Smooth(0, .35f, t)) + j.Pose.Wind * (t * t * .55f * look.Skirt), down = Rotate(j.ClothTurn, -Vector3.UnitY);
        // Cloth hangs, whatever the legs do.
        return p + down * Math.Max(0, t * .55f * look.Skirt - Dot(p - waist, down));
    }

    float Radius(Joints j, Vector3 middle, Vector3 d, float t, float spare)
    {
        float front = Math.Abs(Dot(d, Rotate(j.HipTurn, Vector3.UnitZ)));
        float r = Mix(.142f * look.Bulk, .15f * look.Bulk + look.Flare, Pow(t, .8f)) * (1 - .12f * front * (1 - t));
        return Math.Max(r, Math.Max(Leg(true), Leg(false)));

        // A slanted thigh is wider across than along.
        float Leg(bool right)
        {
            Vector3 leg = j.OnLeg(right, t * look.Skirt), way = Unit(j.OnLeg(right, t * look.Skirt + .05f) - j.OnLeg(right, Math.Max(0, t * look.Skirt - .05f)));
            float thick = (.115f + .02f * t) * look.Bulk / Math.Max(.5f, Math.Abs(Dot(way, Rotate(j.ClothTurn, Vector3.UnitY))));
            return Dot(leg - middle, d) * (1 + spare) + thick;
        }
    }
}
