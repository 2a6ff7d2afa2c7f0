namespace ZoneServerLib;

/// <summary>A trigger of a dungeon itself, such as those that end the battle.</summary>
public class TriggerInMap : BaseTrigger
{
    readonly FieldMap curMap;

    public override FieldMap? CurMap => curMap;

    public TriggerInMap(FieldMap map, int triggerId)
    {
        curMap = map;
        Init(TriggerInMapLibrary.GetModel(triggerId), "create trigger in map {0} failed: no such trigger", triggerId);
    }

    public override MessageDispatcher? GetMessageDispatcher() => curMap.GetMessageDispatcher();
}
