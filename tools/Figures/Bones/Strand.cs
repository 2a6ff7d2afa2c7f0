namespace Figures.Bones;

/// <summary>Something that hangs on the body and follows it late: hair, a ribbon, a tail.</summary>
/// <param name="Line">The joints of its bones at rest and, last, its tip.</param>
record Strand(int[] Bones, int Anchor, Vector3[] Line)
{
    /// <summary>How fast it returns to its shape, in swings a second.</summary>
    public float Spring { get; init; } = 1.7f;
    /// <summary>0: stands as its anchor turns it; 1: flows in the wind whatever the anchor does.</summary>
    public float Free { get; init; } = .6f;
    /// <summary>Waves that run along it, as a share of its length.</summary>
    public float Flutter { get; init; } = .12f;
    /// <summary>Parts the waves of neighbours.</summary>
    public float Phase { get; init; }
    /// <summary>So short that the body need not push it aside.</summary>
    public bool Through { get; init; }

    /// <summary>Bones for the points of the line, so that it bends softly.</summary>
    public Shapes.Skin[] Skins()
    {
        var skins = new Shapes.Skin[Line.Length];
        skins[0] = Anchor;
        for (var i = 1; i < Bones.Length; i++) skins[i] = Shapes.Skin.Mix(Bones[i - 1], Bones[i], .5f);
        skins[^1] = Bones[^1];
        return skins;
    }
}
