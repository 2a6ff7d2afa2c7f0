/*
 * Builds three particle systems and a trail, then checks that they send out particles, begin anew
 * and leave a trace. New gives the particle systems what they have in common, and Fire, Burst and
 * Drops set the rest. Blade needs no particles: a callback moves it and the renderer draws where
 * it has been. Ink borrows Fire as well.
 */
using System;
using System.Numerics;
using Gallery.Basics;
using Gallery.Interface;
using Looks;
using Platform.Animation;
using Platform.Core;
using Platform.Graphics;
using Platform.Maths;
using Platform.Particles;

namespace Gallery.World;

/// <summary>Fire, a burst with ribbons, drops on the ground, a blade's trail.</summary>
public sealed class Effects : WorldScene
{
    public override string Title => "粒子与刀光 · particles and trails";

    protected override void Build()
    {
        base.Build();
        ParticleSystem fire = Fire(new(-4, 0, 0)), burst = Burst(), drops = Drops();
        var blade = Blade();
        // The rate is 0, so the 40 are those of the single burst, caught while all of them are
        // alive.
        WaitUntil("the burst flies", () => burst.Count == 40, 3);
        // No count can be -1, so the check cannot pass unless the step has run.
        var left = -1;
        Do("switch the fire off and on", () =>
        {
            fire.Object.SetActive(false);
            fire.Object.SetActive(true);
            // Read in the same step, before a new particle can come. Particles kept from before
            // would show here as a count above 0.
            left = fire.Count;
        });
        Check("it began anew", () => left == 0);
        WaitUntil("drops fall", () => drops.Count > 10);
        // The trail lasts 0.5 seconds, in which the blade goes 3 radians, nearly half its circle
        // of radius 1. Once it has moved that long, the diagonal of the bounds is well above 1.
        Check("the blade leaves a trail", () => blade.Bounds.Size.Length() > 1);
    }

    internal static ParticleSystem Fire(Vector3 at)
    {
        // Turned by -90 degrees to send its particles upwards, and the negative gravity lifts them
        // further. The last colour has an alpha of 00, so flames fade out and do not vanish at
        // once.
        var fire = New("Fire", at, new(-90, 0, 0));
        (fire.Rate, fire.Gravity, fire.Lifetime, fire.Size, fire.Spin) = (70, -1, new(0.6f, 1.2f), new(0.15f, 0.35f), new(-90, 90));
        (fire.ColorOverLife, fire.SizeOverLife) = (Gradient.Parse("#EDAA22 0; #DB3A22 0.5; #DB3A2200 1"), Curve.Parse("0 0.4; 0.2 1; 1 0.1"));
        return fire;
    }

    static ParticleSystem Burst()
    {
        // The ribbons get a material of their own without a texture, as the one from New carries
        // the disc.
        var burst = New("Burst", new(-1, 1.2f, 0), default);
        (burst.Rate, burst.Shape, burst.Gravity, burst.Duration) = (0, EmitterShape.Sphere, 6, 1.4f);
        (burst.Speed, burst.Size, burst.Color, burst.TrailMaterial) = (new(3, 5), new(0.05f, 0.12f), Palette.Jade, new Material(Shader.Find("Effect")!));
        // With a rate of 0, nothing would come out without this entry.
        burst.Bursts.Add(new(0.2f, 40));
        return burst;
    }

    static ParticleSystem Drops()
    {
        // Starts at a height of 3 and points down. By speed alone a drop covers 3 * 0.75 = 2.25 to
        // 4 * 0.75 = 3 in its life, so it ends near the ground.
        var drops = New("Drops", new(2.5f, 3, 0), new(90, 0, 0));
        (drops.Rate, drops.Shape, drops.ShapeSize, drops.Speed) = (60, EmitterShape.Box, new(2, 2, 0), new(3, 4));
        (drops.Facing, drops.Stretch, drops.Size, drops.Color, drops.Lifetime) = (ParticleFacing.Flight, 0.08f, new(0.03f, 0.04f), Color.Parse("3F5877"), new(0.75f, 0.75f));
        return drops;
    }

    static TrailRenderer Blade()
    {
        var blade = new SceneObject("Blade").Add<TrailRenderer>();
        (blade.SharedMaterial, blade.Lifetime, blade.Width) = (new Material(Shader.Find("Effect")!), 0.5f, 0.5f);
        (blade.WidthOverLength, blade.Colors) = (Curve.Parse("0 0.1; 0.3 1; 1 0"), Gradient.Parse("#DB3A22 0; #201D1D 0.6; #201D1D00 1"));
        // A circle of radius 1 round (4.5, 1.4), once in 2π / 6, about 1.05 seconds.
        blade.Object.Add<EachFrame>().Show = () => blade.Transform.Position = new(4.5f + MathF.Sin(Time.Now * 6), 1.4f + MathF.Cos(Time.Now * 6), 0);
        return blade;
    }

    static ParticleSystem New(string name, Vector3 at, Vector3 angles)
    {
        var system = new SceneObject(name).Add<ParticleSystem>();
        (system.Transform.Position, system.Transform.EulerAngles) = (at, angles);
        // Each system has its own material, so a change to one does not reach the others.
        system.SharedMaterial = new Material(Shader.Find("Effect")!) { MainTexture = Skin.Disc().Texture };
        return system;
    }
}
