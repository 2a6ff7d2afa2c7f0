/*
 * Draws the town once from above into a texture, shows that in a panel in the upper right corner,
 * and moves a mark for each actor over it every frame. Add needs a loaded map, because picture,
 * marks and grid all take their measures or cells from MapManager. The picture and the marks use
 * the same map corners, which keeps a mark over the right spot. The grid is a mesh in the world
 * itself, built once and then only shown or hidden by the switch.
 */
using System;
using System.Collections.Generic;
using System.Numerics;
using Gallery.Basics;
using Looks;
using Platform.Core;
using Platform.Graphics;
using Platform.Interface;
using Platform.Maths;
using Platform.World;

namespace Gallery.World;

/// <summary>The town from above in the corner of the screen, with everybody on it, and a switch that lays the grid over the ground.</summary>
static class TownMap
{
    internal const int Pixels = 512;
    const float Side = 300;

    public static void Add(Actor player, List<Actor> people)
    {
        var panel = Box("Map", UGUIRoot.Inst.PanelContainer, Side + 16);
        (panel.AnchorMin, panel.AnchorMax, panel.Pivot, panel.AnchoredPosition) = (Vector2.One, Vector2.One, Vector2.One, new(-24, -24));
        panel.Object.Add<Image>().Color = Palette.Ink;
        var view = Box("Scroll", panel, Side);
        view.Object.Add<RectMask>();
        var picture = Box("RawImage_MiniMap", view, Side);
        picture.Object.Add<RawImage>().Texture = FromAbove();
        var scroll = view.Object.Add<ScrollView>();
        (scroll.Content, scroll.Viewport, scroll.Limit) = (picture, view, ScrollLimit.Clamped);
        panel.Object.Add<TouchMiniMap>();
        List<(Actor Who, RectTransform Mark)> marks = [(player, Mark(picture, Palette.Vermilion, 16))];
        // The list is gone through once, so whoever joins people later gets no mark.
        foreach (var one in people) marks.Add((one, Mark(picture, Palette.Jade, 11)));
        panel.Object.Add<EachFrame>().Show = () =>
        {
            Vector2 start = MapManager.Inst.GetMapStart(), end = MapManager.Inst.GetMapEnd();
            foreach (var (who, mark) in marks)
            {
                // World x and z become a share of the map. With start (0, 30) and end (30, 0),
                // someone at x 15 and z 6 gets the anchor (.5, .2). Without a map size all marks
                // go to the lower left, which avoids dividing by zero.
                var place = new Vector2(who.Transform.Position.X, who.Transform.Position.Z);
                // The picture has its zero in the lower left, where x is smallest and z as well.
                mark.AnchorMin = mark.AnchorMax = start == end ? default : (place - new Vector2(start.X, end.Y)) / new Vector2(end.X - start.X, start.Y - end.Y);
            }
        };
        // Comes after the picture has been taken, so the grid is not in it.
        AddSwitch(panel);
    }

    static Texture FromAbove()
    {
        var eye = Above();
        eye.Target = new RenderTexture("Map", Pixels, Pixels, false);
        eye.Render();
        return eye.Target;
    }

    /// <summary>Sees the whole ground of the map. Draws only when asked.</summary>
    internal static Camera Above()
    {
        // Start has the larger y and end the larger x; the differences below rely on that.
        Vector2 start = MapManager.Inst.GetMapStart(), end = MapManager.Inst.GetMapEnd();
        var eye = new SceneObject("Above").Add<Camera>();
        (eye.Orthographic, eye.OrthographicSize, eye.OnlyPass, eye.Background) = (true, start == end ? 16 : (start.Y - end.Y) / 2, "Main", Palette.Mist);
        // The orthographic size is half the height seen: a map from 0 to 30 gives 15 and is seen
        // from its centre. Without a map size, 16 around (15, 15) covers -1 to 31, a little more
        // than the cells that Grid goes through.
        eye.Transform.Position = start == end ? new(15, 15, 15) : new((start.X + end.X) / 2, 15, (start.Y + end.Y) / 2);
        eye.Transform.EulerAngles = new(90, 0, 0);
        (eye.Clear, eye.CullingMask, eye.Enabled) = (ClearMode.Color, ~(1 << CameraLayer.UI_LAYER), false);
        return eye;
    }

    static void AddSwitch(RectTransform panel)
    {
        var grid = Grid();
        // Hidden at first, to agree with the toggle, which starts switched off.
        grid.SetActive(false);
        var place = Box("Grid", panel, 48);
        (place.AnchorMin, place.AnchorMax, place.AnchoredPosition) = (Vector2.Zero, Vector2.Zero, new(28, 28));
        place.Object.Add<Image>().Color = Palette.Paper;
        var mark = Box("Mark", place, 30);
        mark.Object.Add<Image>().Color = Palette.Jade;
        var toggle = place.Object.Add<Toggle>();
        toggle.Mark = mark.Object.Get<Image>();
        toggle.SetSilently(false);
        toggle.OnChanged.Add(grid.SetActive);
    }

    static SceneObject Grid()
    {
        // Cells are 1 apart and .92 wide, which leaves a gap of .08: cell 3 ends at 3.46 and cell
        // 4 starts at 3.54.
        const float half = .46f;
        List<Vector3> corners = [];
        List<int> triangles = [];
        for (var x = 0; x <= 30; x++)
            for (var z = 0; z <= 30; z++)
            {
                if (!MapManager.Inst.IsWalkableAt(x, z)) continue;
                // Taken before the corners are added, as the triangles count from here. The second
                // walkable cell has first = 4 and the triangles 4, 5, 6 and 4, 6, 7.
                var first = corners.Count;
                corners.AddRange([new(x - half, 0, z - half), new(x - half, 0, z + half), new(x + half, 0, z + half), new(x + half, 0, z - half)]);
                triangles.AddRange([first, first + 1, first + 2, first, first + 2, first + 3]);
            }
        Mesh mesh = new("Grid");
        mesh.SetPositions([.. corners]);
        mesh.SetTriangles([.. triangles]);
        var shown = new SceneObject("Grid").Add<MeshRenderer>();
        (shown.Mesh, shown.SharedMaterials) = (mesh, [new Material(Shader.Find("Lit")!) { Color = Palette.Jade }]);
        // Slightly raised, because faces at the very height of the ground would flicker against
        // it.
        shown.Transform.Position = new(0, .03f, 0);
        return shown.Object;
    }

    static RectTransform Mark(RectTransform map, Color color, float size)
    {
        // The assignment below works through its left side in order, so the image exists when Get
        // asks for it. It takes no hits, so that a mark doesn't catch touches meant for the map.
        var mark = Box("Mark", map, size);
        (mark.Object.Add<Image>().Color, mark.Object.Get<Image>()!.TakesHits) = (color, false);
        return mark;
    }

    static RectTransform Box(string name, Transform parent, float side)
    {
        var box = (RectTransform)SceneObject.Create<RectTransform>(name, parent).Transform;
        // The camera from Above leaves this layer out, so the panel can't get into its own
        // picture.
        box.Object.Layer = CameraLayer.UI_LAYER;
        box.SizeDelta = new(side);
        return box;
    }
}
