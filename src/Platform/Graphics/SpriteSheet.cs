using System.Collections.Generic;
using System.Globalization;
using Platform.Core;

namespace Platform.Graphics;

/// <summary>Sprites by name or number, as texts show them between their characters.</summary>
public sealed class SpriteSheet : EngineObject
{
    public List<Sprite> Sprites { get; init; } = [];

    public Sprite? Find(string nameOrNumber)
    {
        foreach (var sprite in Sprites)
            if (sprite.Name == nameOrNumber) return sprite;
        return int.TryParse(nameOrNumber, NumberStyles.None, CultureInfo.InvariantCulture, out var i) && i < Sprites.Count ? Sprites[i] : null;
    }
}
