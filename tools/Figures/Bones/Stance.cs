namespace Figures.Bones;

/// <summary>Where every bone is at one moment, in the figure's space.</summary>
sealed class Stance(Skeleton skeleton)
{
    public Vector3[] Places { get; } = [.. skeleton.Bones.Select(b => b.Place)];
    public Quaternion[] Turns { get; } = [.. skeleton.Bones.Select(_ => Quaternion.Identity)];
    public Vector3[] Sizes { get; } = [.. skeleton.Bones.Select(_ => Vector3.One)];

    /// <summary>How much of a bow's string the right hand holds, 0 to 1.</summary>
    public float Draw { get; set; }

    public void Set(int bone, Vector3 place, Quaternion turn) => (Places[bone], Turns[bone]) = (place, turn);

    /// <summary>A point that was fixed to the bone at rest.</summary>
    public Vector3 Carry(int bone, Vector3 rest) =>
        Places[bone] + Rotate(Turns[bone], (rest - skeleton.Bones[bone].Place) * Sizes[bone]);

    /// <summary>The bone goes where its parent takes it.</summary>
    public void Follow(int bone)
    {
        var parent = skeleton.Bones[bone].Parent;
        Set(bone, Carry(parent, skeleton.Bones[bone].Place), Turns[parent]);
    }

    public (Vector3 Place, Quaternion Turn) Local(int bone)
    {
        var parent = skeleton.Bones[bone].Parent;
        if (parent < 0) return (Places[bone], Turns[bone]);
        var back = Quaternion.Inverse(Turns[parent]);
        return (Rotate(back, Places[bone] - Places[parent]) / Sizes[parent], Quaternion.Normalize(back * Turns[bone]));
    }

    public Matrix4x4 Matrix(int bone) =>
        Matrix4x4.CreateTranslation(-skeleton.Bones[bone].Place) * Matrix4x4.CreateScale(Sizes[bone])
        * Matrix4x4.CreateFromQuaternion(Turns[bone]) * Matrix4x4.CreateTranslation(Places[bone]);
}
