namespace ZoneServerLib;

/// <summary>Shown and counted, without an effect of its own.</summary>
public sealed class DefaultBuff(FieldObject caster, FieldObject owner, int skillLevel, BuffModel buffModel)
    : BaseBuff(caster, owner, skillLevel, buffModel);
