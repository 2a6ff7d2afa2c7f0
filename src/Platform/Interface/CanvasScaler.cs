using System;
using System.Numerics;
using Platform.Core;

namespace Platform.Interface;

/// <summary>Beside the uppermost canvas: interface units in place of pixels, so that screens look alike at every resolution.</summary>
public sealed class CanvasScaler : Component
{
    public Vector2 ReferenceResolution { get; set; } = new(1920, 1080);
    /// <summary>What must fit instead on a screen higher than wide. A narrower one leaves its words readable.</summary>
    public Vector2 UprightResolution { get; set; } = new(1080, 1440);
    /// <summary>0 follows the width, 1 the height. Below 0 the tighter of the two, so that the reference always fits on the screen.</summary>
    public float WidthOrHeight { get; set; } = -1;

    protected internal override void OnEnable() => Fit();
    protected internal override void OnDisable() => Fit();

    public float ScaleFor(Vector2 pixels)
    {
        var isWhole = WidthOrHeight < 0;
        var scale = pixels / Vector2.Max(Vector2.One, isWhole && pixels.Y > pixels.X ? UprightResolution : ReferenceResolution);
        return isWhole ? Math.Min(scale.X, scale.Y) : MathF.Pow(scale.X, 1 - WidthOrHeight) * MathF.Pow(scale.Y, WidthOrHeight);
    }

    void Fit()
    {
        if (Object.Get<Canvas>() is { IsRunning: true } canvas) canvas.Fit(false);
    }
}
