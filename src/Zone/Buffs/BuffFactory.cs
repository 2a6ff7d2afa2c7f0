/*
 * Tries the lists one after another until one knows the type, and always hands back a buff.
 */
namespace ZoneServerLib;

/// <summary>Makes the kind of buff that a row names. Each group of kinds has a list of its own.</summary>
public static partial class BuffFactory
{
    /// <summary>
    /// The ?? chain stops at the first match, so one call constructs one buff. That matters because
    /// a buff listens from its constructor on, and a surplus one would react to events too.
    /// </summary>
    public static BaseBuff CreateBuff(FieldObject caster, FieldObject owner, int skillLevel, BuffModel buffModel)
    {
        var buff = buffModel.BuffType == BuffType.None
            ? new DefaultBuff(caster, owner, skillLevel, buffModel)
            : CreateReduction(caster, owner, skillLevel, buffModel)
              ?? CreateEnhancement(caster, owner, skillLevel, buffModel)
              ?? CreateProtection(caster, owner, skillLevel, buffModel)
              ?? CreateBonus(caster, owner, skillLevel, buffModel)
              ?? CreateAttribute(caster, owner, skillLevel, buffModel)
              ?? CreateControl(caster, owner, skillLevel, buffModel)
              ?? CreateCure(caster, owner, skillLevel, buffModel);
        if (buff != null) return buff;
        // The fallback still carries the row, so the manager can count, show and remove it.
        Log.Warn("create buff type {0} failed: not supported yet", buffModel.BuffType);
        return new BaseBuff(caster, owner, skillLevel, buffModel);
    }
}
