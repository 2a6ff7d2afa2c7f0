/*
 * Runs a buff through its life: OnStart, then OnUpdate once a step, then OnEnd, each calling the
 * hooks that a kind overrides. A condition, the duration or BreakOff only raises isEnd; OnUpdate
 * doesn't call OnEnd, so whoever holds the buff has to look at the flag and do it. The setters
 * change the running values in between.
 */
namespace ZoneServerLib;

public partial class BaseBuff
{
    protected virtual void Start() { }

    protected virtual void Update(float dt) { }

    protected virtual void SendBuffEndMsg()
    {
        if (owner.SubcribedMessage(TriggerMessageType.BuffEnd))
            owner.DispatchMessage(TriggerMessageType.BuffEnd, new BuffEndTriMsg(Id, BuffEndReason.Time));
    }

    /// <param name="addNum">May be 0 or negative.</param>
    protected virtual void Pile(int addNum) { }

    protected virtual void End() { }

    /// <summary>What the damage rules ask of all buffs of a type; the parameter depends on the type.</summary>
    public virtual void SpecLogic(object? param) { }

    protected virtual void UpdateBySpecialCondition()
    {
        if (SpecConType is not (BuffSpecConType.LessHpRate or BuffSpecConType.GreaterHpRate)) return;
        // In ten-thousandths, like SpecParam. With LessHpRate and 3000, a rate of 0.31 gives 3100
        // and ends the buff; exactly 3000 keeps it.
        var rate = owner.GetHpRate() * 10000;
        if (SpecConType == BuffSpecConType.LessHpRate && rate > buffModel.SpecParam
            || SpecConType == BuffSpecConType.GreaterHpRate && rate < buffModel.SpecParam)
            isEnd = true;
    }

    /// <summary>The periodic step of <see cref="Update"/>; what is left over of the time is dropped.</summary>
    protected bool Tick(float dt)
    {
        // With a deltaTime of 1 and steps of 0.4, the sum reaches 1.2 at the third step, so ticks
        // come every 1.2 seconds.
        elapsedTime += dt;
        if (elapsedTime < deltaTime) return false;
        elapsedTime = 0;
        return true;
    }

    /// <summary>Ends the buff before its time and tells the clients so.</summary>
    protected void BreakOff()
    {
        isEnd = true;
        owner.BroadCast(new MSG_ZGC_BUFF_SPEC_END { InstanceId = owner.InstanceId, BuffId = Id });
    }

    public void OnStart()
    {
        // Reset before the messages and Start, so a kind that ends itself in there stays ended.
        isEnd = false;
        happened = false;
        keepTime = 0;
        DispatchBuffStartMessage();
        Start();
    }

    public void OnUpdate(float dt)
    {
        keepTime += dt;
        if (!isEnd)
        {
            UpdateBySpecialCondition();
            Update(dt);
        }
        // Checked after Update, so the step in which the time runs out still has its full effect.
        if (keepTime >= s) isEnd = true;
    }

    public void OnEnd()
    {
        // Goes out before End, so listeners still find the buff's effect in place.
        SendBuffEndMsg();
        End();
        isEnd = true;
        if (ControlledBuff) Tell(owner, TriggerMessageType.ControlledBuffEnd);
    }

    void DispatchBuffStartMessage()
    {
        if (ControlledBuff)
        {
            Tell(caster, TriggerMessageType.CastControlledBuff);
            Tell(owner, TriggerMessageType.ControlledBuffStart);
        }
        if (Debuff) Tell(caster, TriggerMessageType.CastDebuff);
        Tell(caster, TriggerMessageType.CastBuff);
        Tell(caster, TriggerMessageType.CastTypebuff);
        if (owner.SubcribedMessage(TriggerMessageType.BuffStartId))
            owner.DispatchMessage(TriggerMessageType.BuffStartId, new BuffStartTriMsg(Id, BuffType));
        if (owner.SubcribedMessage(TriggerMessageType.BuffStartType))
            owner.DispatchMessage(TriggerMessageType.BuffStartType, new BuffStartTriMsg(Id, BuffType));
        owner.CurDungeon?.DispatchBridgeTriggerMessage(caster, TriggerMessageType.AllyCastTypeBuff, this);
    }

    void Tell(FieldObject fighter, TriggerMessageType type)
    {
        if (fighter.SubcribedMessage(type)) fighter.DispatchMessage(type, this);
    }

    public void SetBuffDuringTime(float time) => s = time;

    public void AddTime(float time) => s += time;

    /// <summary>Starts the row's own duration again: time added since is gone.</summary>
    public void ResetTime()
    {
        keepTime = 0;
        // Growth per level and base: a pair of 0.5 and 2 gives 4 seconds at level 4.
        s = Scale(buffModel.S);
    }

    public void SetDamage(int damage) => m = damage;

    public void SetParamN(int cure) => n = cure;

    public void SetParamC(float value) => c = value;

    public void AddParamC(float value) => c += value;

    public void SetPileNum(int value) => pileNum = value;

    public void AddPileNum(int value)
    {
        // Cut to the room left: at 4 of 5, adding 3 gives 1. At the limit it gives 0, yet the
        // duration still starts again and Pile is called.
        var added = pileNum + value < MaxPileNum ? value : MaxPileNum - pileNum;
        pileNum += added;
        ResetTime();
        Pile(added);
    }
}
