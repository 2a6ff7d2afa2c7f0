/*
 * Gives buffs to an object, takes them away and answers questions about them, by way of
 * buffManager. Without a manager changes do nothing and queries answer false or 0, so callers need
 * no check of their own. The broadcast methods only tell players about a buff; they neither add
 * nor remove one.
 */
namespace ZoneServerLib;

public partial class FieldObject
{
    public void AddBuff(FieldObject caster, int buffId, int skillLevel, int pileCount)
    {
        // Only adding asks whether the object is dead; the removing methods work on the dead as
        // well.
        if (!isDead) buffManager?.AddBuff(caster, buffId, skillLevel, pileCount);
    }

    /// <summary>
    /// Adds a single pile. A caster that is no FieldObject makes the cast throw.
    /// </summary>
    public void AddBuff(IFightingObject caster, int buffId, int skillLevel) =>
        AddBuff((FieldObject)caster, buffId, skillLevel, 1);

    /// <param name="delayTime">Seconds.</param>
    public void AddBuffDelay(FieldObject caster, int buffId, int skillLevel, float delayTime)
    {
        // Death is checked here when the buff is ordered, not when the delay has run out.
        if (!isDead) buffManager?.AddBuffDelay(caster, buffId, skillLevel, delayTime);
    }

    /// <summary>The hero gives its owner a buff; this object plays no part.</summary>
    public void HeroOwnerAddBuff(IFightingObject caster, int buffId, int skillLevel)
    {
        var hero = (FieldObject)caster;
        // Goes through the owner's own AddBuff, so a dead owner gets nothing. The hero, not the
        // owner, counts as the caster.
        if (hero.IsHero) hero.GetOwner()?.AddBuff(hero, buffId, skillLevel, 1);
    }

    public bool HasDebuff() => buffManager?.HaveDeBuff() ?? false;

    public void RemoveRandomDebuff() => buffManager?.RemoveRandomDebuff();

    public void RemoveRandomBuff() => buffManager?.RemoveRandomBuff();

    public void CleanAllBuff() => buffManager?.CleanAllBuff();

    public void CleanAllDebuff() => buffManager?.CleanAllDebuff();

    /// <summary>
    /// Any one of the four kinds is enough; a further kind of shield has to be added here to count.
    /// </summary>
    public bool InShieldBuff() => InBuffState(BuffType.Shield) || InBuffState(BuffType.Shield_Spider)
        || InBuffState(BuffType.Shield_WhiteTiger_Self) || InBuffState(BuffType.Shield_WhiteTiger_Ally);

    /// <returns>The attribute that refuses such a control buff, in ten-thousandths.</returns>
    public int GetRefuseControlledNature(BuffType buffType) => buffType switch
    {
        BuffType.Dizzy => (int)GetNatureValue(NatureType.PRO_REFUSE_DIZZY),
        BuffType.Silent => (int)GetNatureValue(NatureType.PRO_REFUSE_SILENT),
        BuffType.Fixed => (int)GetNatureValue(NatureType.PRO_REFUSE_FIXED),
        BuffType.Disarm => (int)GetNatureValue(NatureType.PRO_REFUSE_DISARM),
        _ => 0,
    };

    /// <summary>
    /// Carries just the two ids, no duration or pile count, and goes the way of BroadCast with its
    /// limits on the map.
    /// </summary>
    public void BroadcastAddBuff(BuffModel model) =>
        BroadCast(new MSG_ZGC_ADD_BUFF { InstanceId = instanceId, BuffId = model.Id });

    public void BroadcastRemoveBuff(BuffModel model) =>
        BroadCast(new MSG_ZGC_REMOVE_BUFF { InstanceId = instanceId, BuffId = model.Id });

    public bool InBuffState(BuffType buffType) => buffManager?.InBuffState(buffType) ?? false;

    public int GetBuffTotal_M(BuffType buffType) => buffManager?.GetBuffTotal_M(buffType) ?? 0;
}
