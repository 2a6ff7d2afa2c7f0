namespace Platform.Interface;

using System;
using System.Collections.Generic;
using System.Globalization;
using Platform.Core;

/// <summary>Sprites by name or number, as texts show them between their characters.</summary>
public sealed class SpriteSheet : EngineObject
{
    public List<Sprite> Sprites { get; init; } = [];

    public Sprite? Find(string nameOrNumber)
    {
        foreach (Sprite sprite in Sprites)
            if (sprite.Name == nameOrNumber) return sprite;
        return int.TryParse(nameOrNumber, NumberStyles.None, CultureInfo.InvariantCulture, out int i) && i < Sprites.Count ? Sprites[i] : null;
    }
}
