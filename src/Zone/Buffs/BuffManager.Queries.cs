/*
 * Answers questions about the fighter's buffs without changing them. Running buffs are in
 * buffList, those waiting for the next update in addBuffList, and overlayList holds the count per
 * type. The answers differ in whether they include waiting buffs and buffs that are over but not
 * yet removed, so choose a query by that.
 */
namespace ZoneServerLib;

public partial class BuffManager
{
    /// <summary>
    /// One lookup instead of a walk. UpdateOvlayerCount drops a type whose count falls below one,
    /// so the presence of the key is the answer. A waiting buff is not seen, and one that is over
    /// still counts until it is removed.
    /// </summary>
    public bool InBuffState(BuffType buffType) => overlayList.ContainsKey(buffType);

    /// <summary>Sees those that start at the next update, too.</summary>
    public bool HaveBuff(int id)
    {
        // IsEnd is not tested, so an id stays taken until the removal; GetBuff stops finding it as
        // soon as the buff is over.
        foreach (var buff in buffList)
            if (buff.Id == id) return true;
        return InAddBuffList(id);
    }

    public bool InAddBuffList(int buffId)
    {
        foreach (var buff in addBuffList)
            if (buff.Id == buffId) return true;
        return false;
    }

    /// <summary>One that can be cleaned off, running or about to start.</summary>
    public bool HaveDeBuff() => HasCleanable(buffList) || HasCleanable(addBuffList);

    static bool HasCleanable(List<BaseBuff> buffs)
    {
        foreach (var buff in buffs)
            if (buff.Debuff && buff.CleanUp) return true;
        return false;
    }

    /// <summary>
    /// ControlReactionBuff asks this when a control ends, to learn whether another still holds.
    /// </summary>
    public bool InControlledBuff()
    {
        foreach (var buff in buffList)
            if (buff.ControlledBuff && !buff.IsEnd) return true;
        return false;
    }

    /// <summary>Sees running buffs only.</summary>
    public BaseBuff? GetBuff(int buffId)
    {
        foreach (var buff in buffList)
            if (buff.Id == buffId && !buff.IsEnd) return buff;
        return null;
    }

    /// <summary>
    /// Buffs are appended as they start, so with several of a type this returns the one that
    /// started first.
    /// </summary>
    public BaseBuff? GetBuffByType(BuffType type)
    {
        foreach (var buff in buffList)
            if (buff.BuffType == type && !buff.IsEnd) return buff;
        return null;
    }

    /// <summary>
    /// The result is a new list, which a caller may keep or change without touching the manager's
    /// own.
    /// </summary>
    public List<BaseBuff> GetBuffsByType(BuffType buffType) =>
        buffList.FindAll(buff => buff.BuffType == buffType && !buff.IsEnd);

    /// <summary>
    /// Sums M over the running buffs of the type: 300 and 200 give 500, and none gives 0.
    /// </summary>
    public int GetBuffTotal_M(BuffType buffType)
    {
        var total = 0;
        foreach (var buff in buffList)
            if (buff.BuffType == buffType && !buff.IsEnd) total += buff.M;
        return total;
    }

    /// <summary>
    /// An id appears once for each buff that has it, so the list can hold duplicates.
    /// </summary>
    public List<int> GetBuffIds() => buffList.ConvertAll(buff => buff.Id);

    /// <summary>The list itself: it changes at the next update.</summary>
    public List<BaseBuff> GetBuffList() => buffList;

    // The counts include buffs that are over and wait for their removal.
    public int GetDebuffCount() => Count(buff => buff.Debuff);

    /// <summary>
    /// Uses the same test as CleanAllDebuff.
    /// </summary>
    public int GetCanCleanUpDebuffCount() => Count(buff => buff.Debuff && buff.CleanUp);

    public int GetPoisonBuffCount() => Count(buff => buff.BuffType is BuffType.Poison or BuffType.PoisonDGB);

    int Count(Predicate<BaseBuff> counts)
    {
        var count = 0;
        foreach (var buff in buffList)
            if (counts(buff)) count++;
        return count;
    }
}
