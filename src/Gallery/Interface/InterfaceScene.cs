/*
 * Sets up a camera and a canvas scaled to Page, and gives derived scenes short ways to put
 * pictures, labels and buttons on it. A derived Build must call base.Build first, since Root is
 * null until then. Picture, Text and Button all go through Place, which turns distances from the
 * upper left into anchored positions. They return the new component, whose object can be the
 * parent of the next.
 */
using System.Numerics;
using Looks;
using Platform.Core;
using Platform.Graphics;
using Platform.Interface;
using Platform.Maths;
using Platform.Text;

namespace Gallery.Interface;

/// <summary>A canvas and short ways to put things on it. Places count from the upper left.</summary>
public abstract class InterfaceScene : GalleryScene
{
    /// <summary>
    /// A layer number, not a mask: cameras take it as the bit 1 &lt;&lt; 5.
    /// </summary>
    const int Ui = 5;

    /// <summary>The page for which the game's templates are drawn.</summary>
    protected static readonly Vector2 Templates = new(1920, 1080);

    /// <summary>The canvas in units, where the window has its shape.</summary>
    protected virtual Vector2 Page => new(1280, 720);

    protected SceneObject Root { get; private set; } = null!;

    protected override void Build()
    {
        var camera = new SceneObject("Camera").Add<Camera>();
        (camera.Orthographic, camera.Clear, camera.Background) = (true, ClearMode.Color, Palette.Mist);
        Root = SceneObject.Create<RectTransform>("Canvas");
        var scaler = Root.Add<CanvasScaler>();
        scaler.ReferenceResolution = scaler.UprightResolution = Page;
        Root.Add<Canvas>().Camera = camera;
        Root.Add<CanvasHits>();
    }

    /// <summary>A camera that shows the world behind the canvas.</summary>
    protected Camera AddEye()
    {
        // From here the canvas camera draws only this layer and clears only depth, so the world
        // drawn by the eye stays visible behind the page. The eye leaves the layer out, or the
        // page would be drawn twice.
        Root.Layer = Ui;
        var front = Root.Get<Canvas>()!.Camera!;
        (front.CullingMask, front.Clear, front.Depth) = (1 << Ui, ClearMode.Depth, 10);
        var eye = new SceneObject("Eye") { Tag = "MainCamera" }.Add<Camera>();
        (eye.FieldOfView, eye.CullingMask, eye.Background) = (42, ~(1 << Ui), Palette.Mist);
        return eye;
    }

    protected static RectTransform Place(SceneObject parent, string name, float x, float y, float width, float height)
    {
        var rect = (RectTransform)SceneObject.Create<RectTransform>(name, parent.Transform).Transform;
        // UnitY is (0, 1), the parent's upper left corner; y changes its sign because rects count
        // upward.
        rect.Place(Vector2.UnitY, new Vector2(x, -y), new Vector2(width, height));
        // In a window of another shape the page stays in the middle.
        var scaler = parent.Get<CanvasScaler>();
        if (scaler == null) return rect;
        (rect.AnchorMin, rect.AnchorMax) = (new(0.5f), new(0.5f));
        // The same place, measured from the middle: (30, 30) on a page of 1280 by 720 becomes
        // (-610, 330).
        rect.AnchoredPosition = new Vector2(x, -y) + scaler.ReferenceResolution * new Vector2(-0.5f, 0.5f);
        return rect;
    }

    /// <summary>
    /// A sprite with a border is sliced, so its edges keep their width at any size; without a
    /// sprite the picture is a plain area of colour.
    /// </summary>
    protected static Image Picture(SceneObject parent, string name, float x, float y, float width, float height, Sprite? sprite = null, Color? color = null)
    {
        var image = Place(parent, name, x, y, width, height).Object.Add<Image>();
        (image.Sprite, image.Kind, image.Color) = (sprite, sprite is null || sprite.Border == Vector4.Zero ? ImageKind.Simple : ImageKind.Sliced, color ?? Color.White);
        return image;
    }

    /// <summary>
    /// Labels take no hits, so a click on a button's text reaches the button under it.
    /// </summary>
    protected static Label Text(SceneObject parent, string text, float x, float y, float width, float height, float size = 20, TextAlign align = TextAlign.MiddleLeft)
    {
        var label = Place(parent, "Text", x, y, width, height).Object.Add<Label>();
        (label.Text, label.FontSize, label.Align, label.Color, label.TakesHits) = (text, size, align, Palette.Ink, false);
        return label;
    }

    protected static Button Button(SceneObject parent, string text, float x, float y, float width = 120, float height = 40)
    {
        var button = Picture(parent, text, x, y, width, height, Skin.Slip(), Palette.Paper).Object.Add<Button>();
        Text(button.Object, text, 0, 0, width, height, 20, TextAlign.MiddleCenter);
        return button;
    }

    /// <summary>On the last sign of the link.</summary>
    protected void ClickLink(RichLabel text, int link)
    {
        PlacedGlyph sign = default;
        foreach (var glyph in text.Lines.Glyphs)
            if (glyph.Link == link) sign = glyph;
        var rect = text.RectTransform;
        // Glyphs are placed from the left and upper edges of the rect; 5 units more each way move
        // the click off the sign's corner.
        var at = rect.ToWorld(new Vector3(rect.Rect.X + sign.X + 5, rect.Rect.Max.Y + sign.Y + 5, 0));
        at = text.Canvas!.EventCamera!.WorldToScreen(at);
        Hand.Click(new Vector2(at.X, at.Y));
    }
}
