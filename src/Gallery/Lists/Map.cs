/*
 * Puts a large map into a clipped scroll view and lets a GestureScaleTool zoom it, while the view
 * itself does the dragging. The place names hang on an object of their own, which two events show
 * and hide. The steps zoom in, zoom far out, pinch and drag; they share the variable before, which
 * is written just ahead of a movement and compared after it.
 */
using System.Numerics;
using CustomEventSystem;
using Platform.Core;
using Platform.Devices;
using Platform.Interface;
using Platform.Text;
using Skin = Gallery.Interface.Skin;

namespace Gallery.Lists;

/// <summary>A map that zooms about the mouse or between two fingers, and is dragged with one.</summary>
public sealed class Map : Skins.SheetScene
{
    static readonly (string Name, float X, float Y)[] places =
        [("青石镇", 500, 420), ("落霞渡", 980, 300), ("听松台", 1500, 520), ("寒潭", 760, 900), ("古墓道", 1320, 960), ("云上寨", 1900, 800)];

    public override string Title => "舆图 · a map that zooms";

    protected override void Build()
    {
        base.Build();
        var window = Put("Control/Window", Root, 210, 90, 1500, 900);
        Write(window, "Title", "舆图");
        var view = Picture(window, "View", 45, 135, 1410, 720, Sprite("Skin", "Well")).Object.Add<ScrollRectDrag>();
        view.Object.Add<RectMask>();
        var map = Picture(view.Object, "Map", 0, 0, 2400, 1350, Sprite("Skin", "Paper"), Skin.Mist).RectTransform;
        // Apart from the icons, which stay on the map, so that all names can be switched off
        // together.
        var details = Place(map.Object, "Names", 0, 0, 2400, 1350);
        foreach (var (name, x, y) in places)
        {
            // Centres the icon on the place, as 48 is half of 96; the name below it is centred
            // likewise, with 120 as half of 240.
            Picture(map.Object, name, x - 48, y - 48, 96, 96, Sprite("Items", "Scroll"));
            Text(details.Object, name, x - 120, y + 45, 240, 60, 36, TextAlign.MiddleCenter);
        }
        (view.content, view.movementType, view.scrollSensitivity) = (map, ScrollRectDrag.MovementType.Clamped, 0);
        // The wheel is left to the zoom, as the view has a scroll sensitivity of 0. At the
        // smallest scale of 0.6 the map measures 1440 by 810 and still covers the view of 1410 by
        // 720.
        var tool = map.Object.Add<GestureScaleTool>();
        (tool.mRectTransform, tool.mScrollRect, tool.scaleMin, tool.scaleMid) = (map, view, 0.6f, 0.7f);
        EventManager.AddListener(EventConst.SHOW_CROSS_BOSS_ITEM, _ => details.Object.SetActive(true));
        EventManager.AddListener(EventConst.HIDE_CROSS_BOSS_ITEM, _ => details.Object.SetActive(false));

        var before = default(Vector2);
        Do("turn the wheel", () =>
        {
            before = Under(map, view);
            Turn(12, 1);
        });
        // The point of the map under the middle of the view may shift by less than 2 units, though
        // the scale has grown by more than a fifth.
        Check("it grows about the mouse", () => map.LocalScale.X > 1.2f && Vector2.Distance(before, Under(map, view)) < 2);
        Do("turn it back", () => Turn(40, -1));
        Check("from afar the names are gone", () => !details.Object.ActiveSelf && map.LocalScale.X < 0.7f);
        Do("take two fingers", () =>
        {
            // Device.IsMobile is shared state: the pinch needs it on, and the next step turns it
            // off again before it drags with the mouse.
            Device.IsMobile = true;
            Hand.Pinch(view, 100, 400);
        });
        // The view must be enabled again too, as the next step drags through it.
        WaitUntil("it grows, and the names are back", () => map.LocalScale.X > 0.9f && details.Object.ActiveSelf && view.Enabled);
        Do("drag it", () =>
        {
            Device.IsMobile = false;
            before = map.AnchoredPosition;
            Hand.Drag(view, new Vector2(-150, 60));
        });
        Check("it follows", () => map.AnchoredPosition.X < before.X - 100);

        // Each frame of it counts for itself.
        void Turn(int frames, float step)
        {
            for (var i = 0; i < frames; i++) Hand.Wheel(view, step);
        }
    }

    /// <summary>What of the map lies in the middle of the view.</summary>
    static Vector2 Under(RectTransform map, Component view)
    {
        // Goes from the view's centre to world space by scale and position without any rotation,
        // so it holds for an upright view. Taking off Rect.Min measures from the map's corner,
        // whatever its pivot, and in units that do not change with the zoom.
        var at = map.ToLocal(view.Transform.Position + new Vector3(((RectTransform)view.Transform).Rect.Center, 0) * view.Transform.WorldScale);
        return new Vector2(at.X, at.Y) - map.Rect.Min;
    }
}
