using Platform.Maths;

namespace Looks;

/// <summary>The colours of the game's own skin.</summary>
public static class Palette
{
    public static readonly Color Ink = Color.Parse("2A2421"), Paper = Color.Parse("FBF3E2"), Mist = Color.Parse("E6DDC9"), White = Color.Parse("FFF9EA"), Gold = Color.Parse("EDAA22"), Jade = Color.Parse("1D8F78"),
        Vermilion = Color.Parse("C4361F"), Wound = Color.Parse("D8381F"), Foe = Color.Parse("7A2A1D"), FoeLife = Color.Parse("9A4636");
}
