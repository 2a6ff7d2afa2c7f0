/*
 * Drives a particle system by hand in frames of 0.1 s and compares its particle count or bounds
 * with what the elapsed time must give. The constructor resets the loop and builds a system with
 * no rate, a fixed life of 1 s and a fixed speed of 2, so a test adds just the source of particles
 * it examines. The last test uses the same loop for a trail.
 */
using System;
using System.Numerics;
using Platform.Core;
using Platform.Graphics;
using Platform.Particles;

namespace Platform.Tests.Particles;

public class ParticleTests
{
    readonly ParticleSystem system;

    public ParticleTests()
    {
        Gpu.Device = new NullGraphics();
        FrameLoop.Reset();
        system = new SceneObject("Sparks").Add<ParticleSystem>();
        system.Rate = 0;
        system.Lifetime = new(1, 1);
        system.Shape = EmitterShape.Point;
        system.Speed = new(2, 2);
    }

    static void Steps(int count)
    {
        for (var i = 0; i < count; i++) FrameLoop.Step(0.1f);
    }

    [Fact]
    public void Bursts_come_once_a_round_and_die_after_their_life()
    {
        system.Bursts.Add(new(0.25f, 5));
        // The burst falls due 0.25 s into each round of 2 s: none at 0.2 s, five at 0.4 s, all
        // dead at 1.4 s, and five again at 2.3 s, just after 2.25 s.
        system.Duration = 2;
        Steps(2);
        Assert.Equal(0, system.Count);
        Steps(2);
        Assert.Equal(5, system.Count);
        Steps(10);
        Assert.Equal(0, system.Count);
        Steps(9);
        Assert.Equal(5, system.Count);
    }

    [Fact]
    public void Activation_begins_anew_and_scaled_time_rules()
    {
        system.Rate = 10;
        Steps(5);
        Assert.Equal(5, system.Count);
        system.Object.SetActive(false);
        system.Object.SetActive(true);
        Assert.Equal(0, system.Count);
        Time.Scale = 0;
        Steps(5);
        Assert.Equal(0, system.Count);
        system.UnscaledTime = true;
        Steps(5);
        Assert.Equal(5, system.Count);
    }

    [Theory]
    [InlineData(false, 10)]
    [InlineData(true, 0)]
    public void Particles_follow_their_object_unless_they_belong_to_the_world(bool inWorld, float x)
    {
        system.InWorld = inWorld;
        system.Play();
        system.Emit(1);
        system.Transform.Position = new(10, 0, 0);
        // Half a second at speed 2 carries the particle 1 unit along Z; rounding takes away the
        // float error.
        Steps(5);
        Assert.Equal(new Vector3(x, 0, 1), Vector3.Round(system.Bounds.Center, MidpointRounding.AwayFromZero));
    }

    [Fact]
    public void A_cleared_trail_does_not_lead_back_to_where_the_object_was()
    {
        var trail = new SceneObject("Blade").Add<TrailRenderer>();
        Steps(1);
        trail.Transform.Position = new(100, 0, 0);
        // With the old point kept, the bounds would be about 100 units wide.
        trail.Clear();
        Steps(1);
        Assert.True(trail.Bounds.Size.X < 1);
    }
}
