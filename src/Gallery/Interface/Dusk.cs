namespace Gallery.Interface;

using Platform.Graphics;
using Platform.Interface;
using Platform.Core;

/// <summary>Tints a graphic's mesh from its upper to its lower edge.</summary>
sealed class Dusk : Component, IMeshModifier
{
    public void ModifyMesh(MeshBuilder mesh)
    {
        Rect rect = ((RectTransform)Transform).Rect;
        foreach (ref QuadVertex v in mesh.Vertices)
            v.Color = (Color)v.Color * Color.Lerp(Skin.Vermilion, Skin.Gold, (v.Position.Y - rect.Y) / rect.Height);
    }
}
