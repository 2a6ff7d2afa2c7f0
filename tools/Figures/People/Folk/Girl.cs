namespace Figures.People.Folk;

/// <summary>Runs after the others in her sister's old coat.</summary>
sealed class Girl : Child
{
    public override PersonLook Look => base.Look with
    {
        Size = .73f, Female = true, Hair = Rgb("4A352A"), Robe = Rgb("DDB25C"), Trim = Rgb("7F9A6A"), Band = Rgb("C4573F"), Hem = Rgb("B5873A"), Sash = Rgb("7F9A6A"), Legs = Rgb("EFE6D2"), Boots = Rgb("8A4B36"), Skirt = .5f, Flare = .22f,
    };
}
