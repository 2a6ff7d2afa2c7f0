namespace ZoneServerLib;

/// <summary>Base of the kinds that order monsters from a generator of the map, named by the parameter.</summary>
public abstract class ManualGenTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param) : BaseTriHdl(trigger, type, param)
{
    readonly int genId = Parse.ToInt(param);

    /// <summary>None unless the generator is one that waits for orders.</summary>
    protected BaseMonsterGen? Generator =>
        CurMap?.GetMonsterGen(genId) is { GenType: MonsterGenType.Mannual } generator ? generator : null;
}
