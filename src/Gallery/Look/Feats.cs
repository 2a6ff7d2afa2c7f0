namespace Gallery.Look;

/// <summary>What is too large for a place among the others.</summary>
public sealed class Feats : Spells
{
    protected override int Columns => 5;
    protected override string[] Names { get; } =
    [
        "rain", "sweep", "swan", "cleave", "venom", "great_burn", "great_poison", "great_expose", "great_stun", "together",
        "ink_fire", "soul_cut", "soul_break", "howl", "flood",
    ];

    public override string Title => "绝技 · great effects";
}
