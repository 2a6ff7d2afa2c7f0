namespace ZoneServerLib;

/// <summary>Base of the kinds that order monsters from a generator of the map, named by the parameter.</summary>
public abstract class ManualGenTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param) : BaseTriHdl(trigger, type, param)
{
    readonly int genId = Parse.ToInt(param);

    /// <summary>None unless the generator is one that waits for orders.</summary>
    protected BaseMonsterGen? Generator
    {
        get
        {
            if (CurMap?.GetMonsterGen(genId) is { GenType: MonsterGenType.Mannual } generator) return generator;
            if (CurMap != null) Log.Warn("trigger handler type {0} calls nobody: generator {1} of map {2} does not wait for it", handlerType, genId, CurMap.MapId);
            return null;
        }
    }
}
