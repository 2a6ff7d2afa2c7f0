using System.Numerics;
using Platform.Core;
using Platform.Graphics;

namespace Platform.Effects;

/// <summary>Keeps a band across the picture sharp and blurs what lies above and below it.</summary>
public sealed class TiltShift : CameraEffect
{
    /// <summary>Height of the band's middle, 0 to 1 from below.</summary>
    public float center = .45f;
    /// <summary>Half the height of the band, as a share of the picture.</summary>
    public float sharpArea = .2f;
    /// <summary>In pixels of a picture 720 high.</summary>
    public float blurSize = 3;

    Material? blur, mix;

    protected internal override void Apply(PictureBrush brush)
    {
        if (blurSize <= 0) return;
        blur ??= new(Shader.Find("Picture/Blur")!);
        mix ??= new(Shader.Find("Picture/Band")!);
        var picture = brush.Picture;
        int width = System.Math.Max(1, picture.Width / 2), height = System.Math.Max(1, picture.Height / 2);
        RenderTexture a = RenderTextures.Take(width, height, false), b = RenderTextures.Take(width, height, false);
        var step = blurSize / 720 / 2;
        blur.Set("_Step", new Vector4(step * height / width, 0, 0, 0));
        brush.Draw(picture, a, blur);
        blur.Set("_Step", new Vector4(0, step, 0, 0));
        brush.Draw(a, b, blur);
        mix.Set("_Band", new Vector4(center, sharpArea, 0, 0));
        brush.Draw(b, picture, mix);
        RenderTextures.Give(a);
        RenderTextures.Give(b);
    }

    protected internal override void OnDestroy()
    {
        Objects.DestroyNow(blur);
        Objects.DestroyNow(mix);
    }
}
