/*
 * Picks the generator class for a row by its GenType, and falls back to the plain base class with
 * a warning, so a caller gets an object for any type.
 */
using ServerModels.Monster;

namespace ZoneServerLib;

public static class MonsterGenFactory
{
    public static BaseMonsterGen CreateMonsterGen(FieldMap map, MonsterGenModel model) => model.GenType switch
    {
        MonsterGenType.Common => new CommonMonsterGen(map, model),
        MonsterGenType.Mannual => new MannualMonsterGen(map, model),
        MonsterGenType.UntilMonsterLess => new UtilMonsterLessGen(map, model),
        MonsterGenType.GodHeroCount => new GodHeroCountGen(map, model),
        _ => Unsupported(map, model),
    };

    /// <summary>
    /// The base class starts no wave by itself, so this one idles like a MannualMonsterGen until a
    /// wave is ordered.
    /// </summary>
    static BaseMonsterGen Unsupported(FieldMap map, MonsterGenModel model)
    {
        Log.Warn("create monster regen {0} failed: not supported yet", (int)model.GenType);
        return new(map, model);
    }
}
