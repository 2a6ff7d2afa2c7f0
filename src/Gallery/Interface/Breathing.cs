namespace Gallery.Interface;

using System;
using Platform.Interface;
using Platform.Core;

/// <summary>Fills and empties its image.</summary>
sealed class Breathing : Script
{
    protected override void OnUpdate() => Object.Get<Image>()!.FillAmount = 0.55f + 0.45f * MathF.Sin(Time.Now * 1.5f);
}
