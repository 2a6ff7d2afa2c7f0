using Figures.Bones;
using Figures.Clips;
using Figures.Shapes;

namespace Places.Things;

/// <summary>Things that go to and fro for ever. Each bone turns about an axis of its own, a whole number of times in a round.</summary>
/// <param name="length">Seconds of a round.</param>
/// <param name="rate">Pictures a second.</param>
sealed class Breeze(float length, int rate, int firstPart)
{
    readonly Skeleton skeleton = Still();
    readonly List<(Vector3 Axis, float Degrees, int Beats, float Phase)> turns = [default];

    public Shape Shape { get; } = new(firstPart);

    /// <param name="parent">0: the ground.</param>
    /// <returns>Its number.</returns>
    public int Bone(int parent, Vector3 place, Vector3 axis, float degrees, int beats, float phase)
    {
        turns.Add((Unit(axis), degrees, beats, phase));
        return skeleton.Add($"Part{turns.Count - 1}", parent, place);
    }

    public void Save(string folder, string place, string name)
    {
        var count = (int)Round(length * rate);
        Stance[] frames = [.. Enumerable.Range(0, count).Select(i => At(i * Circle / count))];
        Files.SaveModel(folder, place, name, Shape, skeleton, new Take("std", length, true, [.. frames, frames[0]]));
    }

    Stance At(float time)
    {
        var s = new Stance(skeleton);
        for (var i = 1; i < turns.Count; i++)
        {
            var (axis, degrees, beats, phase) = turns[i];
            // More to one side than to the other, and never twice as far.
            var share = .4f + .75f * Sin(beats * time + phase) + .3f * Sin((beats + 1) * time + phase * 1.7f);
            var parent = skeleton.Bones[i].Parent;
            s.Set(i, s.Carry(parent, skeleton.Bones[i].Place), s.Turns[parent] * Quaternion.CreateFromAxisAngle(axis, Radians(degrees * share)));
        }
        return s;
    }

    static Skeleton Still()
    {
        var s = new Skeleton();
        s.Add("Root", -1, default);
        return s;
    }
}
