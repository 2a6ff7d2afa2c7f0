namespace Figures.People;

/// <summary>A line of cloth or hair: its joints, then its tip. The rest as in <see cref="Bones.Strand"/>.</summary>
record Line(params Vector3[] Points)
{
    public float Spring { get; init; } = 1.7f;
    public float Free { get; init; } = .6f;
    public float Flutter { get; init; } = .12f;
    public float Phase { get; init; }
    public bool Through { get; init; }
}

/// <summary>Which loose things a person wears, and where; what is none stays still.</summary>
record Dress
{
    public Line? Hair { get; init; }
    public Line? RibbonR { get; init; }
    public Line? RibbonL { get; init; }
    public Line? TailR { get; init; }
    public Line? TailL { get; init; }
    /// <summary>How far the weapons reach from the hand to either end.</summary>
    public (float Front, float Back) WeaponR { get; set; }
    public (float Front, float Back) WeaponL { get; set; }
    /// <summary>Else on the head.</summary>
    public bool RibbonsOnChest { get; init; }
}
