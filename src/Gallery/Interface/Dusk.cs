using Looks;
using Platform.Core;
using Platform.Interface;
using Platform.Maths;

namespace Gallery.Interface;

/// <summary>Tints a graphic's mesh from its upper to its lower edge.</summary>
sealed class Dusk : Component, IMeshModifier
{
    public void ModifyMesh(MeshBuilder mesh)
    {
        var rect = ((RectTransform)Transform).Rect;
        foreach (ref var v in mesh.Vertices)
            v.Color = (Color)v.Color * Color.Lerp(Palette.Vermilion, Palette.Gold, (v.Position.Y - rect.Y) / rect.Height);
    }
}
