namespace Figures.Beasts;

/// <summary>Numbers that make a wolf, a boar or a spirit beast of the same body.</summary>
record BeastLook
{
    public float Size { get; init; } = 1;
    public float Bulk { get; init; } = 1;
    public float Hump { get; init; }
    public float Leg { get; init; } = 1;
    public float Snout { get; init; } = 1;
    public float Waist { get; init; } = .118f;
    public Vector3 Coat { get; init; } = Rgb("4A4744");
    public Vector3 Belly { get; init; } = Rgb("A89D8A");
    public Vector3 Mane { get; init; } = Rgb("2A2725");
    public Vector3 Eye { get; init; } = Rgb("E2452B");
    public bool Tusks { get; init; }
    /// <summary>Antlers, beard and scales.</summary>
    public bool Spirit { get; init; }
    public int Locks { get; init; } = 17;

    /// <summary>Of the back above the ground.</summary>
    public float Height => .66f * Leg;
}
