/*
 * Builds a scrolling sheet with a button for each type in GalleryScenes.All. A click only stores
 * the type in Chosen; whoever runs the menu must read it and open the scene.
 */
namespace Gallery;

using System;
using System.Numerics;
using Gallery.Interface;
using Platform.Interface;

/// <summary>The list of all scenes.</summary>
public sealed class GalleryMenu : InterfaceScene
{
    public override string Title => "画廊 Gallery";
    internal Type? Chosen { get; private set; }

    protected override void Build()
    {
        base.Build();
        Image sheet = Picture(Root, "Sheet", 340, 40, 600, 640, Interface.Skin.Sheet());
        Text(sheet.Object, Title, 40, 20, 520, 50, 32);
        ScrollView view = Picture(sheet.Object, "View", 30, 80, 540, 530, color: Platform.Graphics.Color.Clear).Object.Add<ScrollView>();
        view.Object.Add<RectMask>();
        view.Horizontal = false;
        // Rows stand 56 apart, so ten scenes need 560 units and scroll in a view of 530.
        view.Content = Place(view.Object, "Content", 0, 0, 540, Math.Max(1, GalleryScenes.All.Count) * 56);
        for (int i = 0; i < GalleryScenes.All.Count; i++)
        {
            Type type = GalleryScenes.All[i];
            // This instance serves only for its title and is never begun, so Title must not depend
            // on Build.
            Button(view.Content.Object, $"{type.Name}   {GalleryScenes.Make(type).Title}", 0, i * 56, 540, 48).OnClick.Add(() => Chosen = type);
        }
    }
}
