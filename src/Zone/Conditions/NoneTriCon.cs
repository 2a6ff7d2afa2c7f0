namespace ZoneServerLib;

/// <summary>Never holds.</summary>
public sealed class NoneTriCon(BaseTrigger trigger, TriggerCondition type, string param) : BaseTriCon(trigger, type, param);
