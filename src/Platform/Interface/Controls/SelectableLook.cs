using Platform.Graphics;
using Platform.Maths;

namespace Platform.Interface;

public enum LookChange { None, Tint, Sprites }

/// <summary>Colours laid over a control's graphic.</summary>
public record struct TintState(Color Normal, Color Highlighted, Color Pressed, Color Disabled)
{
    public static readonly TintState Default = new(Color.White, new Color(0.96f, 0.96f, 0.96f), new Color(0.78f, 0.78f, 0.78f), new Color(0.78f, 0.78f, 0.78f, 0.5f));
}

/// <summary>Pictures in place of a control's own; none keeps it.</summary>
public record struct SpriteState(Sprite? Highlighted, Sprite? Pressed, Sprite? Disabled);
