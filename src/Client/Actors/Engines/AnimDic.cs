namespace Engine;

/// <summary>The animations of the table: an index of all by model and name, the records read when first asked for.</summary>
public static class AnimDic
{
    public static readonly Dictionary<int, AnimInfo> Dic = [];
    public static readonly Dictionary<string, Dictionary<string, int>> name2Id = [];

    static AnimDic() => Statics.Reset(typeof(AnimDic));

    public static void Init()
    {
        if (name2Id.Count == 0) DataWrapper.InitAnimation(name2Id);
    }

    public static AnimInfo? GetAnimInfo(int id) =>
        Dic.TryGetValue(id, out var info) ? info : DataWrapper.LoadAnimData(Dic, name2Id, id);

    /// <param name="name">The model.</param>
    /// <param name="key">The animation.</param>
    public static AnimInfo? GetAnimInfo(string name, string key) =>
        name2Id.TryGetValue(name, out var animations) ? GetAnimInfo(animations.GetValueOrDefault(key)) : null;
}
