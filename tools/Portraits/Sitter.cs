namespace Portraits;

/// <param name="Robe">Tints the paper behind.</param>
/// <param name="Eyes">Where the picture's middle lies, in units above the ground.</param>
/// <param name="Lens">Degrees from the upper to the lower edge.</param>
sealed record Sitter(string Name, string Robe, float Eyes, float Lens = 19)
{
    public static readonly Sitter[] All =
    [
        new("Guardian", "7C5A3C", 1.74f, 21), new("BladeDancer", "8E4F58", 1.58f), new("Lancer", "3F5877", 1.70f),
        new("Scribe", "8FA6A3", 1.62f, 21), new("Archer", "67704A", 1.66f, 21),
    ];
}
