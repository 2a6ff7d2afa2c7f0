/*
 * Picks running buffs by object, type, id or flag and puts them in removeBuffList, which the next
 * update empties. The walks may use foreach because queuing leaves buffList untouched. Buffs still
 * waiting to start are not picked by the bulk methods.
 */
namespace ZoneServerLib;

// All of these only queue: the buffs end at the next update.
public partial class BuffManager
{
    public void RemoveBuff(BaseBuff buff)
    {
        if (!removeBuffList.Contains(buff)) removeBuffList.Add(buff);
    }

    public void RemoveBuffsByType(BuffType buffType)
    {
        // The refusal levels are compared by order, so the order of BuffRefuseReplace is part of
        // the rule. RemoveBuffsById allows levels up to RefuseByType, so protection against
        // replacement by type does not stop removal by id.
        foreach (var buff in buffList)
            if (buff.BuffType == buffType && !buff.IsEnd && buff.RefuseRepalceType <= BuffRefuseReplace.None)
                RemoveBuff(buff);
    }

    public void RemoveBuffsById(int id)
    {
        foreach (var buff in buffList)
            if (buff.Id == id && !buff.IsEnd && buff.RefuseRepalceType <= BuffRefuseReplace.RefuseByType)
                RemoveBuff(buff);
    }

    public void CleanAllBuff()
    {
        foreach (var buff in buffList)
            if (!buff.Debuff && buff.CleanUp) RemoveBuff(buff);
    }

    public void CleanAllDebuff()
    {
        foreach (var buff in buffList)
            if (buff.Debuff && buff.CleanUp) RemoveBuff(buff);
    }

    public void CleanAllDispelBuff()
    {
        // Goes by the Dispel flag alone, for debuffs and other buffs alike.
        foreach (var buff in buffList)
            if (buff.Dispel) RemoveBuff(buff);
    }

    public void RemoveRandomDebuff() => RemoveRandom(buffList.FindAll(buff => buff.Debuff && !buff.IsEnd && buff.CleanUp));

    public void RemoveRandomBuff() => RemoveRandom(buffList.FindAll(buff => !buff.Debuff && !buff.IsEnd && buff.Dispel));

    void RemoveRandom(List<BaseBuff> candidates)
    {
        // Three candidates ask for an index from 0 to 2. The check keeps an empty list from asking
        // for 0 to -1.
        if (candidates.Count > 0) RemoveBuff(candidates[RAND.Range(0, candidates.Count - 1)]);
    }
}
