/*
 * Tests the directions, angles and parenting of Transform and the mixing of points by Angles. Near
 * compares vectors with a small tolerance, as rotations leave rounding errors.
 */
using System.Numerics;
using Platform.Core;

namespace Platform.Tests.Core;

public sealed class TransformTests
{
    public TransformTests() => FrameLoop.Reset();

    static void Near(Vector3 expected, Vector3 actual) =>
        Assert.True(Vector3.Distance(expected, actual) < 1e-3f, $"expected {expected}, got {actual}");

    [Fact]
    public void Space_is_left_handed_with_yaw_outermost()
    {
        var t = new SceneObject("t").Transform;
        t.EulerAngles = new(0, 90, 0);
        // Without a turn, forward is +Z; a yaw of 90 degrees brings it to +X.
        Near(Vector3.UnitX, t.Forward);
        t.EulerAngles = new(-45, 0, 0);
        Assert.True(t.Forward.Y > 0.7f);
        // Lies flat and is turned.
        t.EulerAngles = new(90, 135, 0);
        Near(-Vector3.UnitY, t.Forward);
        Near(new(90, 135, 0), t.EulerAngles);
        t.EulerAngles = new(-30, -20, 350);
        // Angles are read back between 0 and 360, so -30 becomes 330 and -20 becomes 340.
        Near(new(330, 340, 350), t.EulerAngles);
        t.LookAt(new(0, 0, -5));
        Near(-Vector3.UnitZ, t.Forward);
        Near(Vector3.UnitY, t.Up);
    }

    [Fact]
    public void A_new_parent_keeps_the_place_in_the_world_or_the_local_values()
    {
        Transform parent = new SceneObject("p").Transform, child = new SceneObject("c").Transform;
        parent.Position = new(10, 0, 0);
        parent.EulerAngles = new(0, 90, 0);
        parent.LocalScale = new(2);
        child.Position = new(1, 2, 3);
        child.SetParent(parent);
        Near(new(1, 2, 3), child.Position);
        // The world scale stays 1 under a parent of scale 2, which makes the local scale 0.5.
        Near(new(0.5f), child.LocalScale);
        Near(Vector3.UnitZ, child.Forward);
        child.LocalPosition = Vector3.UnitZ;
        // The parent turns local Z to world X and doubles it: 10 + 2 * 1 = 12.
        Near(new(12, 0, 0), child.Position);
        child.SetParent(null, false);
        Near(Vector3.UnitZ, child.Position);
    }

    [Fact]
    public void Mixing_two_points_stays_between_them()
    {
        Vector3 a = new(1, 2, 3), b = new(3, 2, 1);
        // The factor is limited to the range from 0 to 1, so -1 gives a and 7 gives b.
        Assert.Equal((a, new Vector3(2), b), (Angles.Mix(a, b, -1), Angles.Mix(a, b, 0.5f), Angles.Mix(a, b, 7)));
    }
}
