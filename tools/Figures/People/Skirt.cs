namespace Figures.People;

using Figures.Shapes;

/// <summary>Cloth round the legs: in every direction as far out as its cone or the furthest leg, so that no leg comes through.</summary>
sealed class Skirt(PersonLook look)
{
    /// <summary>Where the cloth is held between waist and hem, and in how many directions.</summary>
    public const float Knee = .42f;
    public const int Sides = PersonBones.HemSides;
    const float Top = .1f;

    public Vector3 Point(Joints j, float angle, float t)
    {
        Vector3 d = Direction(j, angle), middle = Middle(j, t), p = middle + d * Radius(j, middle, d, t);
        return p with { Y = Math.Max(p.Y, .02f) };
    }

    /// <summary>Down from the waist (0) to the hem (1), before any leg pushes the cloth aside.</summary>
    public Vector3 Middle(Joints j, float t)
    {
        Vector3 waist = j.AtHip(0, Top, 0), legs = (j.OnLeg(true, t * look.Skirt) + j.OnLeg(false, t * look.Skirt)) / 2;
        Vector3 p = Num.Mix(waist, legs, Smooth(0, .35f, t)) + j.Pose.Wind * (t * t * .55f * look.Skirt), down = Rotate(j.ClothTurn, -Vector3.UnitY);
        // Cloth hangs, whatever the legs do.
        return p + down * Math.Max(0, t * .55f * look.Skirt - Dot(p - waist, down));
    }

    /// <summary>Pushes the held points up and out until the straight cloth between them clears both legs.</summary>
    /// <param name="held">The knee's row, then the hem's.</param>
    public void Clear(Joints j, Vector3[] held)
    {
        Vector3 up = Rotate(j.ClothTurn, Vector3.UnitY), x = Rotate(j.ClothTurn, Vector3.UnitX), z = Rotate(j.ClothTurn, Vector3.UnitZ), waist = Middle(j, 0);
        var top = new Vector3[Sides];
        for (int i = 0; i < Sides; i++) top[i] = Point(j, i * Circle / Sides, 0);
        Vector3[] before = [.. held];
        for (int i = 0; i < 96; i++)
        {
            float place = Num.Mix(.14f, Math.Min(1, look.Skirt + .12f), i / 2 % 12 / 11f);
            // At the hip the body itself holds the cloth off.
            Push(j.OnLeg(i % 2 == 0, place) - waist, Num.Mix(.05f, .118f, Smooth(.12f, .4f, place)) * look.Bulk);
        }
        Spread(before, held);

        // Seen in the plane through the leg and the middle of the body: the cloth is two straight lines.
        void Push(Vector3 leg, float thick)
        {
            float angle = Atan2(Dot(leg, z), Dot(leg, x)) / Circle * Sides, between = angle - Floor(angle);
            int one = ((int)Floor(angle) + Sides) % Sides, two = (one + 1) % Sides;
            Vector3 d = Unit(leg - up * Dot(leg, up));
            Vector2 In(Vector3 v) => new(Dot(v, d), Dot(v, up));
            Vector2 p = In(leg), a = In(Num.Mix(top[one], top[two], between) - waist), b = In(Num.Mix(held[one], held[two], between) - waist), c = In(Num.Mix(held[one + Sides], held[two + Sides], between) - waist);
            if (Missing(a, b, .1f, out float t, out Vector2 way)) Move(0, way / Math.Max(t, .4f));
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
                float missing = thick - Vector2.Dot(from - p, outward);
                way = outward * Math.Min(missing, .12f);
                bool beside = t > first && t < 1.02f;
                t = Math.Max(t, 0);
                return beside && missing is > 0 and < .4f;
            }

            void Move(int row, Vector2 way)
            {
                held[row + one] += d * way.X + up * way.Y;
                held[row + two] += d * way.X + up * way.Y;
            }
        }
    }

    // A knee lifts the cloth on both sides of it, too.
    static void Spread(Vector3[] before, Vector3[] held)
    {
        for (int pass = 0; pass < 2; pass++)
        {
            Vector3[] push = [.. held.Zip(before, (a, b) => a - b)];
            for (int i = 0; i < held.Length; i++)
            {
                int row = i / Sides * Sides;
                Vector3 near = (push[row + (i + 1) % Sides] + push[row + (i + Sides - 1) % Sides]) / 2;
                float more = near.Length() - push[i].Length();
                if (more > 0) held[i] += Unit(near) * more * .75f;
            }
        }
    }

    public static Vector3 Direction(Joints j, float angle) => Rotate(j.ClothTurn, V(Cos(angle), 0, Sin(angle)));

    float Radius(Joints j, Vector3 middle, Vector3 d, float t)
    {
        float front = Math.Abs(Dot(d, Rotate(j.HipTurn, Vector3.UnitZ)));
        float r = Num.Mix(.136f * look.Bulk, .15f * look.Bulk + look.Flare, Pow(t, .8f)) * (1 - .12f * front * (1 - t));
        // The sash holds the cloth to the waist.
        return Math.Max(r, Num.Mix(r, Math.Max(Leg(true), Leg(false)), Smooth(0, .24f, t)));

        float Leg(bool right) => Dot(j.OnLeg(right, t * look.Skirt) - middle, d) + (.115f + .02f * t) * look.Bulk;
    }
}
