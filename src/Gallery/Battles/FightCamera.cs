/*
 * Places the camera each late update from the positions of the living fighters. It takes the box
 * around them, lets middle and distance glide towards what that box asks for, and then stands at a
 * fixed angle looking at middle. Both fields carry over from frame to frame, which is what makes
 * the movement smooth.
 */
namespace Gallery.Battles;

using System;
using System.Numerics;
using Platform.Graphics;
using Platform.Objects;

/// <summary>Keeps all who still fight in the picture, and comes nearer when they stand close.</summary>
sealed class FightCamera : Script
{
    const float Near = 9.5f, Far = 16, Down = 30, LookHeight = 1.1f;

    public Stage Stage = null!;

    Vector3 middle = new(10, LookHeight, 10);
    float distance = 13;

    protected override void OnLateUpdate()
    {
        Vector3 low = new(float.MaxValue), high = new(float.MinValue);
        foreach (Fighter fighter in Stage.Fighters.Values)
        {
            if (fighter.IsDead) continue;
            low = Vector3.Min(low, fighter.Transform.Position);
            high = Vector3.Max(high, fighter.Transform.Position);
        }
        // With nobody alive low stays above high, and the camera keeps its last view.
        if (low.X <= high.X)
        {
            // The exponent makes the glide independent of the frame rate: about 80% of the way is
            // done after one second. Unscaled time keeps it moving while the Stage has set the
            // time scale to 0.
            float soft = 1 - MathF.Exp(-1.6f * Time.UnscaledDelta);
            middle = Vector3.Lerp(middle, (low + high) / 2 + new Vector3(0, LookHeight, 0), soft);
            // Depth shows at half its length; the boss needs room above.
            float wanted = MathF.Max(high.X - low.X, (high.Z - low.Z) * 1.2f) * 1.05f + (Stage.Boss.Exists() ? 6.5f : 5);
            // Fighters 8 apart in X and 5 in Z, with a boss, ask for 8 * 1.05 + 6.5 = 14.9; the
            // clamp holds that between Near and Far.
            distance = float.Lerp(distance, Math.Clamp(wanted, Near, Far), soft);
        }
        float down = Down * MathF.PI / 180;
        // At 30 degrees a distance of 13 means 6.5 up and about 11.3 back along Z.
        Transform.Position = middle + new Vector3(0, MathF.Sin(down), MathF.Cos(down)) * distance;
        Transform.LookAt(middle);
    }
}
