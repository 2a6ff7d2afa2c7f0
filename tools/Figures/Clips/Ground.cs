using Figures.Bones;
using Figures.Shapes;

namespace Figures.Clips;

/// <summary>Lifts what would sink into the ground: a pose says how somebody lies, not how thick he is.</summary>
static class Ground
{
    // Soles and hems may press into the dust a little.
    const float Give = .02f;

    public static Take Settle(Take take, Shape shape, Skeleton skeleton)
    {
        foreach (var s in take.Frames.Distinct())
        {
            var low = Lowest(s, shape, skeleton) + Give;
            if (low >= 0) continue;
            for (var i = 1; i < s.Places.Length; i++) s.Places[i].Y -= low;
        }
        return take;
    }

    public static float Lowest(Stance s, Shape shape, Skeleton skeleton)
    {
        Matrix4x4[] bones = [.. Enumerable.Range(0, skeleton.Count).Select(s.Matrix)];
        var low = float.MaxValue;
        for (var v = 0; v < shape.Vertices.Count; v++)
        {
            var point = shape.Vertices[v];
            float y = 0;
            for (var i = 0; i < 4 && point.Skin[i].Weight > 0; i++) y += point.Skin[i].Weight * Vector3.Transform(point.Position, bones[point.Skin[i].Bone]).Y;
            low = Math.Min(low, y);
        }
        return low;
    }
}
