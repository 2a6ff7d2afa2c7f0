namespace ZoneServerLib;

/// <summary>The buffs of one fighter. A new one starts at the next update, a removed one ends there.</summary>
/// <remarks>
/// Whatever a buff does can raise events that add, remove or ask for buffs, or stop this manager, while a list is
/// walked: additions and removals only queue, and each walk looks again at what is still there.
/// </remarks>
public partial class BuffManager
{
    const int MaxPending = 100;
    const int MaxDelayed = 100;

    /// <summary>From here on an update starts only one more.</summary>
    const int MaxActive = 100;

    readonly FieldObject owner;
    readonly List<BaseBuff> buffList = [];
    readonly List<BaseBuff> addBuffList = [];
    readonly List<DelayBuff> delayBuffList = [];
    readonly List<DelayBuff> removeDelayBuffList = [];

    /// <summary>How many buffs of each type are active.</summary>
    readonly Dictionary<BuffType, int> overlayList = [];
    List<BaseBuff> removeBuffList = [];

    public BuffManager(FieldObject owner) => this.owner = owner;

    public void Update(float dt)
    {
        UpdateActive(dt);
        RemoveQueued();
        StartPending();
        UpdateDelayed(dt);
    }

    void UpdateActive(float dt)
    {
        for (var i = 0; i < buffList.Count; i++)
        {
            var buff = buffList[i];
            buff.OnUpdate(dt);
            if (buff.IsEnd) removeBuffList.Add(buff);
        }
    }

    void RemoveQueued()
    {
        if (removeBuffList.Count == 0) return;
        var removed = removeBuffList;
        removeBuffList = [];
        foreach (var buff in removed)
        {
            // A buff may stand in the queue twice.
            if (!buffList.Remove(buff)) continue;
            UpdateOvlayerCount(buff.Model, -1);
            buff.OnEnd();
            owner.BroadcastRemoveBuff(buff.Model);
        }
    }

    void StartPending()
    {
        if (addBuffList.Count == 0) return;
        foreach (var buff in addBuffList.ToArray())
        {
            if (!addBuffList.Remove(buff)) continue;
            buffList.Add(buff);
            owner.BroadcastAddBuff(buff.Model);
            UpdateOvlayerCount(buff.Model, 1);
            buff.OnStart();
            if (buffList.Count > MaxActive) return;
        }
    }

    void UpdateDelayed(float dt)
    {
        var count = delayBuffList.Count;
        for (var i = 0; i < Math.Min(count, delayBuffList.Count); i++)
        {
            var delayed = delayBuffList[i];
            if (!delayed.Check(dt)) continue;
            removeDelayBuffList.Add(delayed);
            AddBuff(delayed.Caster, delayed.BuffId, delayed.SkillLevel, 1);
        }
        foreach (var delayed in removeDelayBuffList)
            delayBuffList.Remove(delayed);
        removeDelayBuffList.Clear();
    }

    /// <summary>Ends all buffs at once and forgets those that have not started.</summary>
    public void Stop()
    {
        for (var i = 0; i < buffList.Count; i++)
        {
            var buff = buffList[i];
            buff.OnEnd();
            owner.BroadcastRemoveBuff(buff.Model);
            // Unlike in an update, an ending buff still counts here.
            UpdateOvlayerCount(buff.Model, -1);
        }
        buffList.Clear();
        overlayList.Clear();
        removeBuffList.Clear();
        addBuffList.Clear();
        delayBuffList.Clear();
        removeDelayBuffList.Clear();
    }

    public void DoSpecLogic(BuffType buffType, object? param)
    {
        for (var i = 0; i < buffList.Count; i++)
            if (buffList[i].BuffType == buffType && !buffList[i].IsEnd) buffList[i].SpecLogic(param);
    }

    public void EnhanceDebuffBuffTime(float time)
    {
        foreach (var buff in buffList)
            if (buff.Debuff) buff.AddTime(time);
    }

    public void EnhanceTypefBuffTime(BuffType buffType, float time)
    {
        foreach (var buff in buffList)
            if (buff.BuffType == buffType && !buff.IsEnd) buff.AddTime(time);
    }

    public void UpdateOvlayerCount(BuffModel model, int count)
    {
        count += overlayList.GetValueOrDefault(model.BuffType);
        if (count < 1) overlayList.Remove(model.BuffType);
        else
            overlayList[model.BuffType] = count;
    }
}
