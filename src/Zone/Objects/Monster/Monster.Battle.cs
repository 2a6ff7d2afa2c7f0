/*
 * Sets up a monster's attributes and takes it into and out of battle. StartFighting runs InitAI,
 * which builds a new state machine and hate list and binds the triggers. There are two ways to
 * stop: StopFighting cleans up through the base class and loses the attributes, while
 * StopFighttingByReplease uses this class's ClearBasicBattleState and keeps them. OnChanged takes
 * the second way, then reports to the dungeon.
 */
namespace ZoneServerLib;

public partial class Monster
{
    /// <summary>The map's growth raises everything but the speed.</summary>
    public override void InitNature()
    {
        // Without a map the growth is 1. Fractions are cut off: a growth of 1.5 turns 101 into
        // 151.
        var growth = currentMap?.MonsterGrowth ?? 1;
        foreach (var (type, value) in MonsterModel.NatureList)
            SetNatureBaseValue(type, (long)(growth * value));
        // Has to follow the loop, so that the monster starts with the raised maximum.
        SetNatureBaseValue(NatureType.PRO_HP, GetMaxHp());
        var speed = MonsterModel.GetNature(NatureType.PRO_SPD);
        // Overwrites any raised speed from the loop with the model's own value.
        SetNatureBaseValue(NatureType.PRO_SPD, speed);
        SetNatureBaseValue(NatureType.PRO_RUN_IN_BATTLE, speed);
        SetNatureBaseValue(NatureType.PRO_RUN_OUT_BATTLE, speed);
    }

    public override void BindSkills()
    {
        // An entry "12:3" adds skill 12 at level 3. Entries without exactly two parts are skipped.
        foreach (var entry in MonsterModel.SkillList)
            if (entry.Split(':') is [var id, var level]) skillManager?.Add(Parse.ToInt(id), Parse.ToInt(level));
    }

    public override void InitAI()
    {
        // Replaces the machine of an earlier fight, so each fight starts again from MONSTER_BORN.
        InitFSM();
        hateManager = new(this, MonsterModel.HateRange, MonsterModel.HateRefreshTime, MonsterModel.ForgiveTime);
        BindTriggers();
        // A new one has them cast when the map registers it: before, nobody would be found.
        if (currentMap?.GetMonster(instanceId) == this) this.PassiveSkillEffect();
    }

    public void BindTriggers()
    {
        foreach (var id in MonsterModel.TriggerList)
            AddTrigger(new TriggerInMonster(this, id));
    }

    public override void InitFSM()
    {
        fsmManager = new(this);
        fsmManager.AddFsmState(FsmStateType.IDLE);
        fsmManager.AddFsmState(FsmStateType.MONSTER_BORN);
        fsmManager.AddFsmState(FsmStateType.SKILL);
        fsmManager.AddFsmState(FsmStateType.MONSTER_SEARCH);
        fsmManager.AddFsmState(FsmStateType.MONSTER_ATTACK);
        fsmManager.AddFsmState(FsmStateType.MONSTER_RETURN);
        fsmManager.AddFsmState(FsmStateType.MONSTER_FOLLOW);
        fsmManager.AddFsmState(FsmStateType.MONSTER_SURROUND);
        fsmManager.AddFsmState(FsmStateType.DEAD);
        // Asked for here, unlike in Hero, where the callers of InitFSM choose the first state.
        fsmManager.SetNextFsmStateType(FsmStateType.MONSTER_BORN);
    }

    public override void StartFighting()
    {
        base.StartFighting();
        InitAI();
        InitHolaEffect();
        this.DispatchAliveCountMessage();
    }

    public override void StopFighting()
    {
        base.StopFighting();
        // Not this class's own: the attributes go, too.
        base.ClearBasicBattleState();
    }

    /// <summary>Stops it and keeps its attributes.</summary>
    public void StopFighttingByReplease()
    {
        base.StopFighting();
        ClearBasicBattleState();
    }

    /// <summary>Keeps the attributes and the real body.</summary>
    public override void ClearBasicBattleState()
    {
        triggerManager?.ClearSelfTriggers();
        triggerManager?.StopTriggersFromOther();
        messageDispatcher?.Stop();
        buffManager?.Stop();
        // A new manager holds no skills, so BindSkills has to run again before the monster can use
        // any.
        skillManager = new(this);
        hateManager = null;
        markManager = null;
    }

    public override void OnDead()
    {
        base.OnDead();
        // Comes after the base class's work, because Dispose, by which the map lets go of the
        // monster, clears currentMap and fsmManager.
        currentMap?.RemoveMonster(instanceId);
    }

    /// <summary>Takes the monster out of a running battle at once, as when another one replaces it.</summary>
    public override void OnChanged()
    {
        if (CurDungeon is not { State: DungeonState.Started } dungeon) return;
        StopFighttingByReplease();
        // The dungeon hears of a death while the monster is still listed; the monster's own OnDead
        // is not called here.
        dungeon.OnFieldObjectDead(this);
        dungeon.RemoveMonster(instanceId);
    }
}
