using System;
using System.Numerics;
using Platform.Core;
using Platform.Graphics;
using Platform.Maths;

namespace Looks;

/// <summary>The sky behind a place. It costs more than all figures together, so it is painted anew only when the view turns.</summary>
sealed class Backdrop
{
    Material? sky, copy;
    RenderTexture? picture;
    Vector4 shown;
    Color washed;

    /// <param name="view">What the sky depends on; the third number is 1 in plain pictures.</param>
    /// <param name="wash">The light of the hour.</param>
    /// <returns>Brings the painted picture to the camera.</returns>
    public Material Show(Material painted, Color wash, Vector4 view, int width, int height)
    {
        var isOther = sky == null || sky!.Name != painted.Name;
        if (!isOther && view == shown && wash == washed && picture.Exists() && picture.Width == width && picture.Height == height) return copy!;
        if (isOther)
        {
            Objects.DestroyNow(sky);
            sky = new Material(painted);
            copy = copy.OrNull() ?? new Material(Shader.Find("Picture/Behind")!);
        }
        if (picture == null || picture!.Width != width || picture.Height != height)
        {
            Objects.DestroyNow(picture);
            picture = new RenderTexture("Sky", width, height, false);
            copy!.MainTexture = picture;
        }
        sky!.Set("_Turn", shown = view);
        sky.Color = washed = wash;
        new PictureBrush(Gpu.Painter).Draw(null, picture, sky, view.Z > 0 ? Math.Max(0, sky.Shader.FindPass("Plain")) : 0);
        return copy!;
    }

    public void Drop()
    {
        Objects.DestroyNow(sky);
        Objects.DestroyNow(copy);
        Objects.DestroyNow(picture);
        (sky, copy, picture) = (null, null, null);
    }
}
