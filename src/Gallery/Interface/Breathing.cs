/*
 * Swings the image's fill between 0.1 and 1, once in about 4.2 seconds.
 */
using System;
using Platform.Core;
using Platform.Interface;

namespace Gallery.Interface;

/// <summary>Fills and empties its image.</summary>
sealed class Breathing : Script
{
    protected override void OnUpdate() => Object.Get<Image>()!.FillAmount = 0.55f + 0.45f * MathF.Sin(Time.Now * 1.5f);
}
