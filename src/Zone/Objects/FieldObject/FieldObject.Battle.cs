namespace ZoneServerLib;

public partial class FieldObject
{
    public BuffManager? BuffManager => buffManager;
    public SkillManager? SkillManager => skillManager;
    public SkillEngine? SkillEngine => skillEngine;
    public TriggerManager? TriggerMng => triggerManager;
    public HolaManager? HolaManager { get; set; }
    public MarkManager? MarkManager => markManager;

    /// <summary>Seconds; only shown, the dead state has a time of its own.</summary>
    public virtual float DeadDelay => 3;

    public bool IsEnemy(FieldObject target) => IsAttacker != target.IsAttacker;

    /// <summary>Everybody is an ally of its own.</summary>
    public bool IsAlly(FieldObject target) => IsAttacker == target.IsAttacker;

    /// <summary>Makes all managers anew.</summary>
    public void InitBaseBattleInfo()
    {
        InitSkillManager();
        InitBuffManager();
        InitMarkManager();
        InitHolaManager();
        skillEngine = new(this);
        InitTrigger();
    }

    public void InitSkillManager()
    {
        skillManager = new(this);
        BindSkills();
    }

    public void InitBuffManager() => buffManager = new(this);

    public void InitMarkManager() => markManager = new(this);

    public void InitHolaManager() => HolaManager = new(this);

    public virtual void BindSkills() { }

    public virtual void BindSoulRingSkills() { }

    public virtual void BindSoulBoneSkills() { }

    public virtual void StartFighting()
    {
        InBattle = true;
        DisableRealBody();
    }

    public virtual void StopFighting()
    {
        InBattle = false;
        targetList.Clear();
        fsmManager?.SetNextFsmStateType(FsmStateType.IDLE, true);
    }

    /// <summary>Ends the battle for good: triggers, buffs, skills and attributes go.</summary>
    public virtual void ClearBasicBattleState()
    {
        triggerManager?.ClearSelfTriggers();
        triggerManager?.StopTriggersFromOther();
        messageDispatcher?.Stop();
        buffManager?.Stop();
        skillManager = new(this);
        // Tells everybody how much life is left.
        DisableRealBody();
        nature.Clear();
        hateManager = null;
        markManager = null;
    }

    public void UpdateInBattle(float dt)
    {
        if (!InBattle) return;
        triggerManager?.Update(dt);
        buffManager?.Update(dt);
        hateManager?.Update(dt);
        markManager?.Update(dt);
    }

    public void EnableRealBody()
    {
        if (InRealBody) return;
        InRealBody = true;
        BroadcastSimpleInfo();
    }

    public void DisableRealBody()
    {
        if (!InRealBody) return;
        InRealBody = false;
        ResetRadius();
        skillEngine?.RemoveBodyAttacks();
        if (fsmManager?.CurFsmState is FsmSkillState cast) cast.LeftTime = 0;
        BroadcastSimpleInfo();
    }

    /// <summary>Hits coming up that are critical for certain.</summary>
    public int NextCriticalHitCount { get; set; }

    /// <summary>Hits coming up that this object dodges for certain.</summary>
    public int FleeNextDamageCount { get; set; }

    public virtual void RealReleaseSkill(int skillId) => skillEngine?.AddSkill(skillId, null);
}
