/// <summary>A graphic with a sprite; what derives from it gives the sprite another shape.</summary>
public class BaseImage : Graphic, IHitFilter, ILayoutElement
{
    [Stored] Sprite? m_Sprite;
    [Stored] Sprite? m_OverrideSprite;

    public Sprite? sprite
    {
        get => m_Sprite.OrNull();
        set
        {
            // The same sprite again costs no rebuild.
            if (m_Sprite == value) return;
            m_Sprite = value;
            SetAllDirty();
        }
    }

    /// <summary>Shown in place of the sprite.</summary>
    public Sprite? overrideSprite
    {
        // Falls back to the plain sprite, so setting null here brings that one back.
        get => m_OverrideSprite.OrNull() ?? sprite;
        set
        {
            // Compares with the stored override, not with what the getter shows. Overriding with
            // the current sprite is therefore kept, and a later change of the plain sprite stays
            // hidden.
            if (m_OverrideSprite == value) return;
            m_OverrideSprite = value;
            SetAllDirty();
        }
    }

    public override Texture? MainTexture => overrideSprite.OrNull()?.Texture;
    public Texture? mainTexture => MainTexture;

    public float MinWidth => 0;
    /// <summary>
    /// Follows the sprite on show, and is 0 without one.
    /// </summary>
    public float PreferredWidth => overrideSprite.OrNull()?.Extent.X ?? 0;
    public float FlexibleWidth => -1;
    public float MinHeight => 0;
    public float PreferredHeight => overrideSprite.OrNull()?.Extent.Y ?? 0;
    public float FlexibleHeight => -1;
    public int LayoutPriority => 0;

    /// <summary>
    /// Accepts every point; CircleImage narrows this to the shape it has drawn.
    /// </summary>
    public virtual bool IsRaycastLocationValid(Vector2 screenPoint, Camera? eventCamera) => true;
}
