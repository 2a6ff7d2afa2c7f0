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
        float end = Math.Min(1, look.Skirt + .12f), thick = .1f * look.Bulk;
        for (int i = 0; i < 72; i++) Push(j.OnLeg(i % 2 == 0, Num.Mix(.12f, end, i / 2 % 12 / 11f)) - waist);

        // Seen in the plane through the leg and the middle of the body: the cloth is two straight lines.
        void Push(Vector3 leg)
        {
            float angle = Atan2(Dot(leg, z), Dot(leg, x)) / Circle * Sides, between = angle - Floor(angle);
            int one = ((int)Floor(angle) + Sides) % Sides, two = (one + 1) % Sides;
            Vector3 d = Unit(leg - up * Dot(leg, up));
            Vector2 In(Vector3 v) => new(Dot(v, d), Dot(v, up));
            Vector2 p = In(leg), a = In(Num.Mix(top[one], top[two], between) - waist), b = In(Num.Mix(held[one], held[two], between) - waist), c = In(Num.Mix(held[one + Sides], held[two + Sides], between) - waist);
            if (Missing(a, b, out float t, out Vector2 way)) Move(0, way / Math.Max(t, .4f));
            else if (Missing(b, c, out t, out way))
            {
                way /= t * t + (1 - t) * (1 - t);
                Move(0, way * (1 - t));
                Move(Sides, way * t);
            }

            bool Missing(Vector2 from, Vector2 to, out float t, out Vector2 way)
            {
                Vector2 line = to - from, outward = Vector2.Normalize(new(-line.Y, line.X));
                t = Vector2.Dot(p - from, line) / line.LengthSquared();
                float missing = thick - Vector2.Dot(from - p, outward);
                way = outward * Math.Min(missing, .12f);
                return t is > .1f and < 1.02f && missing is > 0 and < .4f;
            }

            void Move(int row, Vector2 way)
            {
                held[row + one] += d * way.X + up * way.Y;
                held[row + two] += d * way.X + up * way.Y;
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
