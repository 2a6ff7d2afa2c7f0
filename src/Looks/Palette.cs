using Platform.Maths;

namespace Looks;

/// <summary>The colours of the game's own skin, for the interface, its pictures and whatever is drawn over the world.</summary>
public static class Palette
{
    public static readonly Color Ink = Of("2A2421"), Paper = Of("FBF3E2"), Sheet = Of("F4ECDA"), Mist = Of("E6DDC9"), White = Of("FFF9EA"),
        Silk = Of("6D6350"), PaleSilk = Of("B9A981"), Gold = Of("EDAA22"), Amber = Of("E0A024"), Jade = Of("1D8F78"), Pine = Of("4E7A58"),
        Blue = Of("3F5877"), Violet = Of("7A48B0"), Vermilion = Of("C4361F"), Wound = Of("D8381F"), Foe = Of("7A2A1D"), FoeLife = Of("9A4636");

    static Color Of(string hex) => Color.Parse(hex);
}
