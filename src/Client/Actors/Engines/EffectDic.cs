/*
 * Answers from two caches, by ID and by name, and turns to DataWrapper with both dictionaries on a
 * miss.
 */
namespace Engine;

/// <summary>The effects of the table, read when first asked for.</summary>
public static class EffectDic
{
    public static readonly Dictionary<int, EffectInfo> Dic = [];
    public static readonly Dictionary<string, int> name2Id = [];

    static EffectDic() => Statics.Reset(typeof(EffectDic));

    public static void Init() { }

    public static EffectInfo? GetEffect(int id) =>
        Dic.TryGetValue(id, out var info) ? info : DataWrapper.LoadEffectData(Dic, name2Id, id);

    /// <summary>
    /// A known name goes through its ID, so both overloads give the same shared record.
    /// </summary>
    public static EffectInfo? GetEffect(string name) =>
        name2Id.TryGetValue(name, out var id) ? GetEffect(id) : DataWrapper.LoadEffectData(Dic, name2Id, name);
}
