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
    public void InitBaseBattleInfo() => throw new NotImplementedException();

    public void InitSkillManager() => throw new NotImplementedException();

    public void InitBuffManager() => throw new NotImplementedException();

    public void InitMarkManager() => throw new NotImplementedException();

    public void InitHolaManager() => throw new NotImplementedException();

    public virtual void BindSkills() { }

    public virtual void BindSoulRingSkills() { }

    public virtual void BindSoulBoneSkills() { }

    public virtual void StartFighting() => throw new NotImplementedException();

    public virtual void StopFighting() => throw new NotImplementedException();

    /// <summary>Ends the battle for good: triggers, buffs, skills and attributes go.</summary>
    public virtual void ClearBasicBattleState() => throw new NotImplementedException();

    public void UpdateInBattle(float dt) => throw new NotImplementedException();

    public void EnableRealBody() => throw new NotImplementedException();

    public void DisableRealBody() => throw new NotImplementedException();
}
