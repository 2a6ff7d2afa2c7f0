namespace ZoneServerLib;

/// <summary>A trigger of a hero's god.</summary>
public class TriggerInGod : BaseTrigger
{
    public TriggerInGod(FieldObject owner, int triggerId) : base(owner, owner) =>
        Init(TriggerCreatedByGodLibrary.GetModel(triggerId), "create trigger in god {0} failed: no such trigger", triggerId);
}
