namespace Figures.Clips;

using Figures.Bones;
using Figures.Shapes;

/// <summary>Lifts what would sink into the ground: a pose says how somebody lies, not how thick he is.</summary>
static class Ground
{
    // Soles and hems may press into the dust a little.
    const float Give = .02f;

    public static Take Settle(Take take, Shape shape, Skeleton skeleton)
    {
        foreach (Stance s in take.Frames.Distinct())
        {
            float low = Lowest(s, shape, skeleton) + Give;
            if (low >= 0) continue;
            for (int i = 1; i < s.Places.Length; i++) s.Places[i].Y -= low;
        }
        return take;
    }

    public static float Lowest(Stance s, Shape shape, Skeleton skeleton)
    {
        Matrix4x4[] bones = [.. Enumerable.Range(0, skeleton.Count).Select(s.Matrix)];
        float low = float.MaxValue;
        for (int v = 0; v < shape.Vertices.Count; v++)
        {
            Vertex point = shape.Vertices[v];
            float y = 0;
            for (int i = 0; i < 4 && point.Skin[i].Weight > 0; i++) y += point.Skin[i].Weight * Vector3.Transform(point.Position, bones[point.Skin[i].Bone]).Y;
            low = Math.Min(low, y);
        }
        return low;
    }
}
