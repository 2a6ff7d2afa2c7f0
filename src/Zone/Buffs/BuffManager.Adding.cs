/*
 * Decides whether a buff may join and what happens to those already there. AddBuff checks hit
 * points, refusal and stacking in turn, then queues the new buff for the next update. Delayed
 * buffs wait in a list of their own and go through the same AddBuff when their time is up.
 */
namespace ZoneServerLib;

public partial class BuffManager
{
    /// <summary>Adds the buff, strengthens the one that is there, or refuses silently.</summary>
    /// <param name="pileCount">The piles a new piling buff starts with; one that is there gains one.</param>
    public void AddBuff(FieldObject caster, int buffId, int skillLevel, int pileCount)
    {
        // The order counts. The test on hit points has no side effects and comes first; the
        // refusals roll dice and may raise an event; MakeRoom changes piles, times and the removal
        // queue, so it must not run for a buff that was refused. A controlled debuff has to pass
        // both refusals.
        if (BuffLibrary.GetBuffModel(buffId) is not { } model || !HpAllows(model)
            || model.Debuff && CanRefuseDebuff()
            || model.ControlledBuff && CanRefuseControlledBuff(model.BuffType)
            || !MakeRoom(model)
            // Before it is made: a buff listens from its constructor on.
            || addBuffList.Count >= MaxPending)
            return;
        var buff = BuffFactory.CreateBuff(caster, owner, skillLevel, model);
        if (model.OverlayType == BuffOverlayType.PileById) buff.SetPileNum(pileCount);
        addBuffList.Add(buff);
    }

    /// <summary>
    /// Works in ten-thousandths: a rate of 0.5 becomes 5000. The limit itself passes either way, so
    /// SpecParam 5000 admits both conditions at exactly half. Rows with another condition always
    /// pass.
    /// </summary>
    bool HpAllows(BuffModel model)
    {
        var rate = owner.GetHpRate() * 10000;
        return !(model.SpecConType == BuffSpecConType.GreaterHpRate && rate < model.SpecParam
            || model.SpecConType == BuffSpecConType.LessHpRate && rate > model.SpecParam);
    }

    /// <returns>Whether a new buff is to be made.</returns>
    bool MakeRoom(BuffModel model)
    {
        // Replaced buffs are only queued, but an update removes before it starts, so the old one
        // ends before the new one begins. The two guarded cases fall to the default when nothing
        // with that id is running, and a new buff is made.
        switch (model.OverlayType)
        {
            case BuffOverlayType.NoEffect:
                return !InBuffState(model.BuffType);
            case BuffOverlayType.ReplaceByType:
                RemoveBuffsByType(model.BuffType);
                return true;
            case BuffOverlayType.ReplaceById:
                RemoveBuffsById(model.Id);
                // The removal does not reach a buff that is still waiting to start, so a second
                // one with the same id is turned away here.
                return !InAddBuffList(model.Id);
            case BuffOverlayType.NotAddById:
                return !HaveBuff(model.Id);
            case BuffOverlayType.PileById when GetBuff(model.Id) is { } piled:
                piled.AddPileNum(1);
                return false;
            case BuffOverlayType.ResetTimeById when GetBuff(model.Id) is { } running:
                running.ResetTime();
                return false;
            default:
                return true;
        }
    }

    public void AddBuffDelay(FieldObject caster, int buffId, int skillLevel, float delayTime)
    {
        // Beyond the limit the request is dropped. Hit points, refusal and stacking are judged
        // when the delay is over, not now.
        if (delayBuffList.Count < MaxDelayed) delayBuffList.Add(new(caster, buffId, skillLevel, delayTime));
    }

    /// <summary>Rolls dice and raises events: ask once.</summary>
    public bool CanRefuseDebuff()
    {
        if (InBuffState(BuffType.Invincible) || InBuffState(BuffType.IgnoreDebuff)) return true;
        // Being active is not enough: one of the RefuseDebuff buffs must also win its roll, and
        // only then is the event raised.
        if (!InBuffState(BuffType.RefuseDebuff) || !AnyHappens(BuffType.RefuseDebuff)) return false;
        owner.DispatchRefuseDebuffMsg();
        return true;
    }

    /// <inheritdoc cref="CanRefuseDebuff"/>
    public bool CanRefuseControlledBuff(BuffType buffType)
    {
        if (InBuffState(BuffType.IgnoreControl)) return true;
        if (!InBuffState(BuffType.DeControlledBuff)) return false;
        // A dizzy buff on an owner in its real body is refused without a roll.
        if (buffType == BuffType.Dizzy && owner.InRealBody || AnyHappens(BuffType.DeControlledBuff)) return true;
        var chance = owner.GetRefuseControlledNature(buffType);
        // The chance is in ten-thousandths: 2500 refuses on draws from 1 to 2500, 10000 or more
        // refuses without a draw, and zero or less never does.
        return chance > 9999 || chance > 0 && chance >= RAND.Range(1, 10000);
    }

    bool AnyHappens(BuffType buffType)
    {
        // Stops at the first success, so later buffs do not roll. The index loop bears a list that
        // is emptied during a roll, where foreach would throw.
        for (var i = 0; i < buffList.Count; i++)
            if (buffList[i].BuffType == buffType && !buffList[i].IsEnd && buffList[i].ProbabilityHappened())
                return true;
        return false;
    }
}
