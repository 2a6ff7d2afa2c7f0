using Platform.Maths;

namespace Portraits;

/// <param name="Robe">Tints the paper behind.</param>
sealed record Sitter(string Name, string Robe, float Eyes, float Lens = 19)
{
    public static readonly Sitter[] All =
    [
        new("Guardian", "7C5A3C", 1.74f, 21), new("BladeDancer", "8E4F58", 1.58f), new("Lancer", "3F5877", 1.70f),
        new("Scribe", "8FA6A3", 1.62f, 21), new("Archer", "67704A", 1.66f, 21),
    ];

    public Shot Shot => new(Name, "std", -22, Eyes, Lens, Color.Lerp(Color.Parse("EADFC8"), Color.Parse(Robe), 0.14f));
}
