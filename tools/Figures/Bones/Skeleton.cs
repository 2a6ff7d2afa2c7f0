namespace Figures.Bones;

/// <summary>Bones by number and name; parents stand before their children.</summary>
sealed class Skeleton
{
    readonly Dictionary<string, int> numbers = [];

    public List<Bone> Bones { get; } = [];
    /// <summary>Named points that carry things but no skin.</summary>
    public List<Bone> Dummies { get; } = [];
    public int this[string name] => numbers[name];
    public int Count => Bones.Count;

    public int Add(string name, int parent, Vector3 place)
    {
        numbers[name] = Bones.Count;
        Bones.Add(new(name, parent, place));
        return Bones.Count - 1;
    }

    public int[] AddRow(string name, int parent, ReadOnlySpan<Vector3> places)
    {
        var row = new int[places.Length];
        for (var i = 0; i < row.Length; i++) row[i] = parent = Add($"{name}{i + 1}", parent, places[i]);
        return row;
    }

    public void AddDummy(string name, int parent, Vector3 place) => Dummies.Add(new(name, parent, place));
}
