/*
 * Answers what buffs, marks and skills do to an actor, and passes changes on to ActorBuffs,
 * ActorBattleMarks and ActorSkills. The rules on which buff forbids what stand here, in two forms:
 * one asks about a buff type, the other about the actor's present state through InBuffState.
 */
using BattleClientLib;

public abstract partial class Actor
{
    /// <summary>What a buff changes in the looks of its bearer.</summary>
    public enum BuffAdditionType { REPLACE_ASTD = 1 }

    /// <summary>
    /// The public property only reads; setting it is left to this assembly and to derived kinds.
    /// </summary>
    protected internal SkillManager? skillManager;

    internal ActorBuffs Buffs => field ??= new(this);
    internal ActorBattleMarks BattleMarks => field ??= new(this);
    internal ActorSkills Skills => field ??= new(this);

    public void AddBuff(int buffId) => Buffs.AddBuff(buffId);
    public void RemoveBuff(int buffId) => Buffs.RemoveBuff(buffId);
    /// <summary>
    /// Unlike AddBuff and RemoveBuff, this one can be replaced by a kind of actor.
    /// </summary>
    public virtual void RemoveSpecEndBuff(int buffId) => Buffs.RemoveSpecEndBuff(buffId);
    public bool InBuffState(BuffType buffType) => Buffs.InBuffState(buffType);
    /// <summary>
    /// These three and the three below state the same rules and must be changed together. Dizzy
    /// stops everything, while Fixed, Disarm and Silent stop one thing each: a silenced actor may
    /// still move and attack, but casts no skill.
    /// </summary>
    public bool IsStopMoveBuff(BuffType buffType) => buffType is BuffType.Dizzy or BuffType.Fixed;
    public bool IsStopAttackBuff(BuffType buffType) => buffType is BuffType.Dizzy or BuffType.Disarm;
    public bool IsStopSkillBuff(BuffType buffType) => buffType is BuffType.Dizzy or BuffType.Silent;
    public bool CanMoveByBuff() => !InBuffState(BuffType.Dizzy) && !InBuffState(BuffType.Fixed);
    public bool CanAttackByBuff() => !InBuffState(BuffType.Dizzy) && !InBuffState(BuffType.Disarm);
    public bool CanSkillByBuff() => !InBuffState(BuffType.Dizzy) && !InBuffState(BuffType.Silent);
    /// <summary>
    /// Asks the buffs alone. Range, cost and cooldown are no part of the answer, and the same goes
    /// for CanCastSkill.
    /// </summary>
    public bool CanCastNormalAttack() => CanAttackByBuff();
    public bool CanCastSkill() => CanSkillByBuff();
    /// <summary>
    /// Being born doesn't count while an Invincible buff is on. Needs the record, so SetActorInfo
    /// must have run.
    /// </summary>
    public bool IsMonsterBorningState() => mInfo.isBorning && !InBuffState(BuffType.Invincible);
    /// <summary>Effects to play at death.</summary>
    public List<string> GetDeadEffectList() => Buffs.effectList;
    /// <summary>Effects that come and go with the life bar.</summary>
    public List<string> GetLifeBarEffectList() => Buffs.hpEffectList;
    public void NotificationUIAddBuff(int buffId) => Buffs.NotificationUIAddBuff(buffId);
    public void NotificationUIRemoveBuff(int buffId) => Buffs.NotificationUIRemoveBuff(buffId);

    public void UpdateBattleMark(int markId, int markType, int count) => BattleMarks.UpdateBattleMark(markId, count);
    public void NotificationUIAddMark(int markId, int count) => BattleMarks.NotificationUIAddMark(markId, count);
    public void NotificationUIRemoveMark(int markId, int count) => BattleMarks.NotificationUIRemoveMark(markId, count);
    /// <summary>"actor|buff,actor|buff,…", the marks after the buffs.</summary>
    public string GetAllBuffAndMark() => BattleMarks.GetAllBuffAndMark();

    /// <summary>None before the fight begins, and for NPCs and goods.</summary>
    public SkillManager? SkillManager => skillManager;
    public void InitSkillManager() => Skills.InitSkillManager();
    /// <summary>
    /// Does nothing here; a kind with skills to bind overrides it.
    /// </summary>
    public virtual void BindSkills() { }
    protected internal void InterruptionSkill() => Skills.InterruptionSkill();
    public bool CastSkill(int skillId, float lookDirX, float lookDirY, float destPosX, float destPosY, int targetId) =>
        Skills.CastSkill(skillId, lookDirX, lookDirY, destPosX, destPosY, targetId);
}
