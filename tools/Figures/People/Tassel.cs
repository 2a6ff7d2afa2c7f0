using Figures.Bones;
using Figures.Clips;

namespace Figures.People;

/// <summary>Threads that hang from a weapon and swing after it: two bones on a weight each.</summary>
/// <param name="line">Where they are tied, their middle and their end, as they would hang from the upright weapon.</param>
sealed class Tassel(int hand, Vector3[] line)
{
    const int Grip = 0, Steps = 4, Settling = 45;
    const float Gravity = 11, Drag = 2.6f;

    /// <summary>The middle bends, the end follows.</summary>
    public static readonly Shapes.Skin[] Skins = [Grip, Shapes.Skin.Mix(1, 2, .5f), 2];

    public Skeleton Skeleton { get; } = Bones(line);

    public IReadOnlyList<Stance> Follow(Take take)
    {
        var dt = take.Length / (take.Frames.Count - 1) / Steps;
        var count = take.Frames.Count - 1;
        var frames = new List<Stance>();
        Vector3[] points = [], speeds = [default, default];
        var last = take.Frames[0];
        // Loops go round once before they count; else the threads come to rest first.
        for (var i = take.Loop ? -count * 2 : -Settling; i <= count; i++)
        {
            var now = take.Frames[take.Loop ? (i + count * 2) % count : Math.Max(i, 0)];
            if (points.Length == 0) points = [Place(now, line[1]), Place(now, line[2])];
            for (var step = 1; step <= Steps; step++)
            {
                var joint = Mix(Place(last, line[0]), Place(now, line[0]), step / (float)Steps);
                for (var p = 0; p < 2; p++)
                {
                    Vector3 before = points[p], free = before + (speeds[p] * (1 - Drag * dt) - V(0, Gravity * dt, 0)) * dt;
                    free.Y = Math.Max(free.Y, .03f);
                    points[p] = joint + Unit(free - joint) * (line[p + 1] - line[p]).Length();
                    speeds[p] = (points[p] - before) / dt;
                    joint = points[p];
                }
            }
            last = now;
            if (i >= 0) frames.Add(Stand(now, points));
        }
        if (take.Loop) frames[^1] = frames[0];
        return frames;
    }

    Vector3 Place(Stance s, Vector3 onWeapon) => s.Places[hand] + Rotate(s.Turns[hand], onWeapon);

    Stance Stand(Stance bearer, Vector3[] points)
    {
        var s = new Stance(Skeleton);
        var back = Quaternion.Inverse(bearer.Turns[hand]);
        var joint = line[0];
        for (var p = 0; p < 2; p++)
        {
            var next = Rotate(back, points[p] - bearer.Places[hand]);
            s.Set(p + 1, joint, Arc(line[p + 1] - line[p], next - joint));
            joint = next;
        }
        return s;
    }

    static Skeleton Bones(Vector3[] line)
    {
        var s = new Skeleton();
        s.Add("Grip", -1, default);
        s.Add("Tassel1", Grip, line[0]);
        s.Add("Tassel2", 1, line[1]);
        return s;
    }
}
