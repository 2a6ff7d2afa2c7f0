namespace ZoneServerLib;

/// <summary>Base of the kinds that hand out a trigger.</summary>
public abstract class GiveTriggerTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
    : BaseTriHdl(trigger, type, param)
{
    readonly int triggerId = ReadInt(param, "init add trigger tri hdl failed, invalid handler param {0}");

    protected void Give(FieldObject target, FieldObject owner) => target.AddTriggerCreatedBySkill(triggerId, 1, owner);
}
