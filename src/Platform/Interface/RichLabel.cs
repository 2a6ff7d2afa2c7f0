using System.Numerics;
using Platform.Core;
using Platform.Graphics;

namespace Platform.Interface;

/// <summary>A text with links and pictures between its characters.</summary>
public sealed class RichLabel : TextGraphic
{
    /// <summary>For texts without pictures of their own; the program may replace it.</summary>
    public static SpriteSheet? DefaultPictures { get; set; }

    /// <summary>None takes the default ones.</summary>
    public SpriteSheet? Sprites { get; set => Change(ref field, value); }
    private protected override SpriteSheet? Pictures => Sprites.OrNull() ?? DefaultPictures.OrNull();

    /// <summary>Values set on it hold for all rich texts that have no material of their own.</summary>
    public Material SharedFontMaterial => Material ?? InterfaceMaterials.Font;

    /// <returns>-1 when there is none under the point.</returns>
    public int FindLink(Vector2 screenPoint, Camera? camera) =>
        RectTransform.ScreenToLocal(screenPoint, camera, out var local) ? Lines.LinkAt(ToLines(local)) : -1;

    public string LinkId(int link) => Lines.Links[link];

    protected internal override void OnEnable()
    {
        Material ??= SharedFontMaterial;
        base.OnEnable();
    }
}
