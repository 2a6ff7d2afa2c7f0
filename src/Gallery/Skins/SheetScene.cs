/*
 * Gives derived scenes the means to build a page from templates under UI/: Put copies and places
 * one, Write fills a label inside it, and Sprite takes a picture from a sheet.
 */
using System.Numerics;
using Controls;
using Gallery.Interface;
using Platform.Core;
using Platform.Files;
using Platform.Graphics;
using Platform.Interface;

namespace Gallery.Skins;

/// <summary>Shows templates of the game's own skin.</summary>
public abstract class SheetScene : InterfaceScene
{
    protected override Vector2 Page => Templates;

    /// <summary>A copy of a template, from the upper left of its parent.</summary>
    protected static SceneObject Put(string template, SceneObject parent, float x, float y, float width = 0, float height = 0)
    {
        var copy = Objects.Copy(Resources.Load<SceneObject>("UI/" + template)!, parent.Transform);
        var rect = (RectTransform)copy.Transform;
        // Callers count y downwards, so it is negated here. A width or height of 0 keeps the
        // template's own.
        rect.Place(Vector2.UnitY, new Vector2(x, -y), new Vector2(width > 0 ? width : rect.Size.X, height > 0 ? height : rect.Size.Y));
        return copy;
    }

    protected static void Write(SceneObject o, string path, string text) => o.Part<Label>(path).Text = text;

    protected static Sprite Sprite(string sheet, string name) => Resources.Load<SpriteSheet>("UI/" + sheet)!.Find(name)!;
}
