namespace Figures.Bones;

/// <summary>A limb of two bones that reaches for a point.</summary>
readonly record struct Reach(Vector3 Joint, Vector3 End)
{
    /// <param name="end">Comes nearer when it is out of reach.</param>
    /// <param name="toward">Where the joint bends to.</param>
    public static Reach For(Vector3 start, Vector3 end, float upper, float lower, Vector3 toward)
    {
        var way = end - start;
        float length = way.Length(), longest = (upper + lower) * .995f, shortest = Math.Abs(upper - lower) + .02f;
        if (length < 1e-4f) (way, length) = (V(0, -1e-4f, 0), 1e-4f);
        var u = way / length;
        length = Math.Clamp(length, shortest, longest);
        var along = (upper * upper - lower * lower + length * length) / (2 * length);
        return new(start + u * along + Across(toward, u) * Sqrt(Math.Max(0, upper * upper - along * along)), start + u * length);
    }

    /// <summary>How the two bones are turned against a limb at rest; the plane of the bend keeps them from twisting.</summary>
    public (Quaternion Upper, Quaternion Lower) Turns(Vector3 start, Reach rest, Vector3 restStart)
    {
        Vector3 plane = Cross(Joint - start, End - Joint), restPlane = Cross(rest.Joint - restStart, rest.End - rest.Joint);
        return (Facing(Joint - start, plane) * Quaternion.Inverse(Facing(rest.Joint - restStart, restPlane)),
            Facing(End - Joint, plane) * Quaternion.Inverse(Facing(rest.End - rest.Joint, restPlane)));
    }
}
