namespace Figures.People;

/// <summary>Measures and colours of a person before anything is put on.</summary>
record PersonLook
{
    public float Size { get; init; } = 1;
    public float Bulk { get; init; } = 1;
    /// <summary>Half the width of the shoulders.</summary>
    public float Shoulder { get; init; } = .185f;
    public float Head { get; init; } = 1.08f;
    public bool Female { get; init; }
    public bool WideSleeves { get; init; }

    public Vector3 Skin { get; init; } = Rgb("E9CDB0");
    public Vector3 Hair { get; init; } = Rgb("26231F");
    public Vector3 Robe { get; init; }
    public Vector3 Lining { get; init; }
    public Vector3 Trim { get; init; }
    /// <summary>The band along the skirt's edge.</summary>
    public Vector3 Hem { get; init; }
    public Vector3 Legs { get; init; }
    public Vector3 Boots { get; init; }
    public Vector3 Sash { get; init; }
    /// <summary>Narrow bands on sash, boots and cuffs.</summary>
    public Vector3 Band { get; init; }
    /// <summary>The pendant on the sash.</summary>
    public Vector3 Jewel { get; init; } = Rgb("7FA79A");

    /// <summary>Something over the chest hides the collar.</summary>
    public bool Covered { get; init; }

    /// <summary>From the waist down, in leg lengths.</summary>
    public float Skirt { get; init; } = .5f;
    /// <summary>Open in front, so that a leg that steps out parts the cloth.</summary>
    public bool Split { get; init; }
    public float Flare { get; init; } = .2f;
    public int Folds { get; init; } = 7;
    public float FoldDepth { get; init; } = .1f;
}
