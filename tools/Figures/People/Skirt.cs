using Figures.Shapes;

namespace Figures.People;

/// <summary>Cloth round the legs: in every direction as far out as its cone or the furthest leg, so that no leg comes through.</summary>
sealed class Skirt(PersonLook look)
{
    /// <summary>Where the cloth is held between waist and hem, and in how many directions.</summary>
    public const float Knee = .42f;
    public const int Sides = PersonBones.HemSides;
    const float Top = .1f;

    /// <summary>Directions of the held points; of a split coat the first and the last lie at its edges.</summary>
    public float Angle(Joints j, int held, float t = 1) => Angle(j, held % Sides / (look.Split ? Sides - 1f : Sides), t);

    /// <param name="u">Round the body, 0 to 1.</param>
    public float Angle(Joints j, float u, float t)
    {
        if (!look.Split) return u * Circle;
        var (right, left) = Opening(j);
        var low = Smooth(0, Knee, t);
        return PI / 2 + right * low + u * (Circle - (right + left) * low);
    }

    // How far either edge is from the middle of the front: just past the leg that steps out on its side.
    (float Right, float Left) Opening(Joints j)
    {
        float right = .05f, left = .05f;
        foreach (var side in (bool[])[true, false])
        {
            var (step, angle) = Step(j, side);
            right = Math.Max(right, step * (.52f - angle));
            left = Math.Max(left, step * (.52f + angle));
        }
        return (right, left);
    }

    /// <summary>How much a leg steps out of the cloth, 0 to 1, and where to: 0 is forwards, more is to the left.</summary>
    static (float Step, float Angle) Step(Joints j, bool right)
    {
        var leg = right ? j.Legs.R.Joint - j.Hips.R : j.Legs.L.Joint - j.Hips.L;
        float x = Dot(leg, Rotate(j.ClothTurn, Vector3.UnitX)), z = Dot(leg, Rotate(j.ClothTurn, Vector3.UnitZ)), angle = Atan2(x, z);
        return (Smooth(.05f, .32f, Sqrt(x * x + z * z)) * Smooth(1.5f, 1.1f, Math.Abs(angle)), angle);
    }

    public Vector3 Point(Joints j, float angle, float t)
    {
        Vector3 d = Direction(j, angle), middle = Middle(j, t), p = middle + d * Radius(j, middle, d, t);
        // On someone who lies it sinks on to the body.
        float lying = Smooth(.5f, .1f, Rotate(j.HipTurn, Vector3.UnitY).Y), legs = Math.Max(j.OnLeg(true, t * look.Skirt).Y, j.OnLeg(false, t * look.Skirt).Y);
        var highest = look.Split ? j.Hip.Y + .13f * look.Bulk - .06f * t : legs + .1f;
        return p with { Y = Math.Max(Num.Mix(p.Y, Math.Min(p.Y, highest), lying), .02f) };
    }

    /// <summary>Down from the waist (0) to the hem (1), before any leg pushes the cloth aside.</summary>
    public Vector3 Middle(Joints j, float t)
    {
        Vector3 waist = j.AtHip(0, Top, 0), legs = (j.OnLeg(true, t * look.Skirt) + j.OnLeg(false, t * look.Skirt)) / 2;
        Vector3 p = Num.Mix(waist, legs, Smooth(0, .35f, t)) + j.Pose.Wind * (t * t * .55f * look.Skirt), down = Rotate(j.ClothTurn, -Vector3.UnitY);
        // Cloth hangs, whatever the legs do; a long robe sweeps the ground.
        return p + down * Math.Max(0, t * Num.Mix(.55f, .84f, Smooth(.6f, 1, look.Skirt)) * look.Skirt - Dot(p - waist, down));
    }

    /// <summary>Pushes the held points up and out until the straight cloth between them clears both legs.</summary>
    /// <param name="held">The knee's row, then the hem's.</param>
    public void Clear(Joints j, Vector3[] held)
    {
        Vector3 up = Rotate(j.ClothTurn, Vector3.UnitY), x = Rotate(j.ClothTurn, Vector3.UnitX), z = Rotate(j.ClothTurn, Vector3.UnitZ), waist = Middle(j, 0);
        var top = new Vector3[Sides];
        for (var i = 0; i < Sides; i++) top[i] = Point(j, Angle(j, i, 0), 0);
        var (openR, openL) = Opening(j);
        Vector3[] before = [.. held];
        for (var i = 0; i < 96; i++)
        {
            var place = Num.Mix(.14f, Math.Min(1, look.Skirt + .12f), i / 2 % 12 / 11f);
            // At the hip the body itself holds the cloth off.
            Push(j.OnLeg(i % 2 == 0, place) - waist, Num.Mix(.05f, .118f, Smooth(.12f, .4f, place)) * look.Bulk);
        }
        Spread(before, held);
        // Above the sash it would turn inside out.
        for (var i = 0; i < Sides; i++) held[i] -= up * Math.Max(0, Dot(held[i] - top[i], up) + .06f);

        // Seen in the plane through the leg and the middle of the body: the cloth is two straight lines.
        void Push(Vector3 leg, float thick)
        {
            float angle = Atan2(Dot(leg, z), Dot(leg, x)) / Circle * Sides, share = 1;
            if (look.Split)
            {
                float round = (Atan2(Dot(leg, z), Dot(leg, x)) + Circle * .75f) % Circle, outside = Math.Max(openR - round, round - Circle + openL);
                share = Smooth(.25f, 0, outside);
                if (share == 0) return;
                angle = Math.Clamp((round - openR) / (Circle - openR - openL), 0, .9999f) * (Sides - 1);
            }
            var between = angle - Floor(angle);
            int one = ((int)Floor(angle) + Sides) % Sides, two = (one + 1) % Sides;
            var d = Unit(leg - up * Dot(leg, up));
            Vector2 In(Vector3 v) => new(Dot(v, d), Dot(v, up));
            Vector2 p = In(leg), a = In(Num.Mix(top[one], top[two], between) - waist), b = In(Num.Mix(held[one], held[two], between) - waist), c = In(Num.Mix(held[one + Sides], held[two + Sides], between) - waist);
            if (Missing(a, b, .1f, out var t, out var way)) Move(0, way / Math.Max(t, .4f));
            else if (Missing(b, c, -.6f, out t, out way))
            {
                way /= t * t + (1 - t) * (1 - t);
                Move(0, way * (1 - t));
                Move(Sides, way * t);
            }

            bool Missing(Vector2 from, Vector2 to, float first, out float t, out Vector2 way)
            {
                Vector2 line = to - from, outward = Vector2.Normalize(new(-line.Y, line.X));
                t = Vector2.Dot(p - from, line) / line.LengthSquared();
                var missing = thick - Vector2.Dot(from - p, outward);
                way = outward * Math.Min(missing, .12f);
                var beside = t > first && t < 1.02f;
                t = Math.Max(t, 0);
                return beside && missing is > 0 and < .4f;
            }

            void Move(int row, Vector2 way)
            {
                held[row + one] += (d * way.X + up * way.Y) * share;
                held[row + two] += (d * way.X + up * way.Y) * share;
            }
        }
    }

    // A knee lifts the cloth on both sides of it, too.
    void Spread(Vector3[] before, Vector3[] held)
    {
        for (var pass = 0; pass < 2; pass++)
        {
            Vector3[] push = [.. held.Zip(before, (a, b) => a - b)];
            for (var i = 0; i < held.Length; i++)
            {
                var row = i / Sides * Sides;
                // The edges of a split coat have a neighbour on one side only.
                int next = look.Split ? Math.Min(i % Sides + 1, Sides - 1) : (i + 1) % Sides, last = look.Split ? Math.Max(i % Sides - 1, 0) : (i + Sides - 1) % Sides;
                var near = (push[row + next] + push[row + last]) / 2;
                var more = near.Length() - push[i].Length();
                if (more > 0) held[i] += Unit(near) * more * .75f;
            }
        }
    }

    public static Vector3 Direction(Joints j, float angle) => Rotate(j.ClothTurn, V(Cos(angle), 0, Sin(angle)));

    float Radius(Joints j, Vector3 middle, Vector3 d, float t)
    {
        var front = Math.Abs(Dot(d, Rotate(j.HipTurn, Vector3.UnitZ)));
        var r = Num.Mix(.136f * look.Bulk, .15f * look.Bulk + look.Flare, Pow(t, .8f)) * (1 - .12f * front * (1 - t));
        // The sash holds the cloth to the waist.
        return Math.Max(r, Num.Mix(r, Math.Max(Leg(true), Leg(false)), Smooth(0, .24f, t)));

        float Leg(bool right)
        {
            // What stands free between the edges of a split coat does not push it.
            float kept = 1;
            if (look.Split)
            {
                (_, var angle) = Step(j, right);
                var (openR, openL) = Opening(j);
                kept = Smooth(.32f, .05f, Math.Min(openL - angle, openR + angle));
            }
            return kept * Dot(j.OnLeg(right, t * look.Skirt) - middle, d) + (.115f + .02f * t) * look.Bulk;
        }
    }
}
