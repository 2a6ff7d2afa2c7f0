/*
 * Lists who sits for a portrait and turns an entry into a Shot, with Figure serving both as the
 * folder to load from and, by its last part, as Name: "NPC/Maiden" gives "Maiden".
 */
using System.IO;
using Platform.Maths;

namespace Portraits;

/// <param name="Figure">Of a hero, unless its folder is named.</param>
/// <param name="Robe">Tints the paper behind.</param>
sealed record Sitter(string Figure, string Robe, float Eyes, float Lens = 19)
{
    public static readonly Sitter[] All =
    [
        new("Guardian", "7C5A3C", 1.74f, 21), new("BladeDancer", "8E4F58", 1.58f), new("Lancer", "3F5877", 1.70f),
        new("Scribe", "8FA6A3", 1.62f, 21), new("Archer", "67704A", 1.66f, 21),
        // Who talks in town.
        new("NPC/Innkeeper", "7C5A3C", 1.64f, 16), new("NPC/Maiden", "67704A", 1.44f, 16), new("NPC/Ferryman", "3F5877", 1.66f, 16), new("NPC/FanPainter", "8E4F58", 1.60f, 16),
        new("NPC/Digger", "7C5A3C", 1.60f, 16), new("NPC/Drillmaster", "8E4F58", 1.76f, 16), new("NPC/Storyteller", "3F5877", 1.78f, 17.5f), new("NPC/Granny", "8FA6A3", 1.34f, 15),
    ];

    public string Name => Path.GetFileName(Figure);
    /// <summary>
    /// Eyes becomes the height of the picture's middle. The paper takes 14 parts in 100 of the
    /// robe's colour.
    /// </summary>
    public Shot Shot => new(Figure, "std", -22, Eyes, Lens, Color.Lerp(Color.Parse("EADFC8"), Color.Parse(Robe), 0.14f));
}
