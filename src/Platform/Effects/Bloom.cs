/*
 * Adds a blurred glow of the picture's bright parts back onto the picture. The bright parts go
 * into a texture a quarter as wide and high, are blurred there in two rounds, and are then drawn
 * over the full picture. The materials are made on the first visible use and kept until the effect
 * is destroyed, whereas the two textures are borrowed and given back within each call.
 */
using Platform.Core;
using Platform.Graphics;

namespace Platform.Effects;

/// <summary>Lets what is brighter than the threshold shine over its surroundings.</summary>
public sealed class Bloom : CameraEffect
{
    public float threshhold = .8f;
    public float intensity = .75f;
    /// <summary>Of the glow, in pixels of a picture 720 high.</summary>
    public float blurSize = 4;

    Material? bright, blur, add;

    protected internal override void Apply(PictureBrush brush)
    {
        if (intensity <= 0) return;
        bright ??= new(Shader.Find("Picture/Bright")!);
        blur ??= new(Shader.Find("Picture/Blur")!);
        add ??= new(Shader.Find("Picture/Add")!);
        var picture = brush.Picture;
        int width = System.Math.Max(1, picture.Width / 4), height = System.Math.Max(1, picture.Height / 4);
        RenderTexture a = RenderTextures.Take(width, height, false), b = RenderTextures.Take(width, height, false);
        bright.Set("_Threshold", threshhold);
        brush.Draw(picture, a, bright);
        // In pixels of the small texture: a picture of 1280 by 720 gives 320 by 180, so a blurSize
        // of 4 becomes a step of 1.
        var step = blurSize * height / 720;
        for (var round = 1; round <= 2; round++)
        {
            // Divided by the width here and by the height below, so that the glow spreads equally
            // far both ways. The second round steps twice as far.
            blur.Set("_Step", new System.Numerics.Vector4(step * round / width, 0, 0, 0));
            brush.Draw(a, b, blur);
            blur.Set("_Step", new System.Numerics.Vector4(0, step * round / height, 0, 0));
            // Each round ends in a again, which is why a is what gets added to the picture.
            brush.Draw(b, a, blur);
        }
        add.Set("_Intensity", intensity);
        brush.Draw(a, picture, add);
        RenderTextures.Give(a);
        RenderTextures.Give(b);
    }

    protected internal override void OnDestroy()
    {
        Objects.DestroyNow(bright);
        Objects.DestroyNow(blur);
        Objects.DestroyNow(add);
    }
}
