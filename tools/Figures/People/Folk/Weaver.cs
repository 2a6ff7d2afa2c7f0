/*
 * Recolours Maiden and makes her a little larger. Pose, plaits and basket are inherited, and
 * Maiden.Wear picks up the Look and Goods given here.
 */
namespace Figures.People.Folk;

/// <summary>Blue over cream, with balls of yarn to sell.</summary>
sealed class Weaver : Maiden
{
    public override PersonLook Look => base.Look with
    {
        Size = .99f, Bulk = .98f, Head = 1.07f, Hair = Rgb("27231F"), Robe = Rgb("6E86A0"), Trim = Rgb("E4D3B4"), Hem = Rgb("C9A56A"), Sash = Rgb("7C4A38"), Band = Rgb("C9A56A"), Jewel = Rgb("B5432E"), Skirt = .95f,
    };

    protected override Vector3[] Goods => [Rgb("35575A"), Rgb("EAE1CE"), Rgb("A33B28")];
}
