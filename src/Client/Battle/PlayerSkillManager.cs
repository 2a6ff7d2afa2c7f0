/*
 * Turns attack and skill presses for the current actor into casts. InitPlayerSkillData sorts skill
 * ids by type into three dictionaries, with FindType reading the type and ListOf choosing the
 * dictionary, so it has to run before a press can find anything. DoAttack and DoSkillBasic pick an
 * id from them and either hand it to CastSender or, when the target is out of range, save the
 * skill and start a chase. OnSkillStart notes when a strike ends, and DoAttack passes that time to
 * AttackRow.Next to choose the following strike.
 */
using BattleClientLib;
using Logger;
using ServerShared;

namespace Battle;

/// <summary>Strikes and skills of the player's own figure; those of the heroes are sent by their discs.</summary>
/// <remarks>A skill type is a <see cref="SkillType"/>, which scripts pass as its number.</remarks>
public class PlayerSkillManager : Singleton<PlayerSkillManager>
{
    // Skill ids by type.
    readonly Dictionary<int, int> normalAttackList = [];
    readonly Dictionary<int, int> bodyAttackList = [];
    readonly Dictionary<int, int> skillList = [];
    // On the game's clock, in seconds.
    float lastAtkEndTime, lastBodyAtkEndTime;
    /// <summary>
    /// SaveSkill overwrites it, and it stays until ClearSavedSkill; sending a cast from here does
    /// not empty it.
    /// </summary>
    Skill? savedSkill;

    /// <summary>Takes the skills of the player's hero card.</summary>
    public void InitPlayerSkillData()
    {
        var card = PLAYER.CurrentActorInfo.baseId;
        // A missing card row or a missing text gives an empty list. With "101|x|102", x is logged
        // and the other two are still taken. TryAdd keeps the first skill of a type, so a later
        // one of the same type is dropped.
        foreach (var text in DataListManager.Inst.GetData("HeroCard", card)?.GetString("Skills")?.Split('|') ?? [])
            if (!Parse.TryInt(text, out var id)) PlatformLog.Error($"[PlayerSkillManager InitPlayerSkillData] HeroCard.xml中Id:[{card}]配置技能错误:{id}");
            else if (FindType(id) is { } type) ListOf(type)?.TryAdd(type, id);
    }

    public void InitPlayerSkillData(int skillId)
    {
        // Leaves when the skill has no row or its type is already taken. A type for which ListOf
        // has no list passes, so that skill still reaches the actor below without being kept here.
        if (FindType(skillId) is not { } type || ListOf(type) is { } list && !list.TryAdd(type, skillId)) return;
        if (PLAYER.CurrentActor.OrNull()?.SkillManager is { } skills && skills.GetSkill(skillId) == null) skills.Add(skillId, 1);
    }

    public bool CheckCanAttack()
    {
        var actor = PLAYER.CurrentActor;
        return actor != null && actor.IsAlive() && actor.CanAttackByBuff();
    }

    public bool CheckCanCastSkill()
    {
        var actor = PLAYER.CurrentActor;
        return actor != null && actor.IsAlive() && actor.CanSkillByBuff();
    }

    /// <summary>
    /// Body attacks do not count, so a running one holds back DoSkillBasic as a skill does.
    /// </summary>
    public bool IsNormalAttack(int skillType) => skillType is >= (int)SkillType.Normal_Attack_1 and <= (int)SkillType.Normal_Attack_3;

    /// <summary>
    /// False without a target, which lets DoSkillBasic go on and look for one.
    /// </summary>
    public bool IsMonsterBorningState(Actor? target) => target != null && target.Info.isBorning;

    public void DoAttack()
    {
        if (normalAttackList.Count == 0 || !CheckCanAttack()) return;
        var actor = PLAYER.CurrentActor!;
        if (actor.SkillManager is not { } skills || !AttackRow.CanGoOn(actor)) return;
        // Each form has its own row, end time and last strike, so changing form does not mix the
        // two sequences.
        var id = actor.Info.inRealBody
            ? AttackRow.Next(bodyAttackList, SkillType.Body_Attack_1, lastBodyAtkEndTime, skills.GetLastBodyAtkSkill())
            : AttackRow.Next(normalAttackList, SkillType.Normal_Attack_1, lastAtkEndTime, skills.GetLastNormalSkill());
        if (id == 0) return;
        var target = actor.GetTarget().OrNull();
        // A strike in range, or one that is not of the target kind, skips this block and is sent
        // with the target as it is.
        if (!skills.IsTargetInRange(id, target) && skills.GetSkill(id) is { } skill && skill.IsTargetTypeSkill())
        {
            // With the joystick the player steers, so the strike goes out without a target instead
            // of starting a chase.
            if (PLAYER.IsUsingJoystick) target = null;
            else
            {
                target = SaveSkill(actor, skill, target);
                // SaveSkill may have swapped a dead target for another, so the range is measured
                // again; a new one within reach is struck at once.
                if (target != null && !skills.IsTargetInRange(id, target))
                {
                    // Once the chase has begun nothing is sent, as the strike waits in savedSkill.
                    // If a buff forbids moving, it goes out without a target.
                    if (Chase(actor, target)) return;
                    target = null;
                }
            }
        }
        CastSender.Send(actor, id, target);
    }

    /// <returns>Whether the press is done with; a skill that the player lacks is.</returns>
    public bool DoSkillBasic(int skillType)
    {
        if (!CheckCanCastSkill()) return false;
        var actor = PLAYER.CurrentActor!;
        // A skill may break into a normal attack, but not into another running skill.
        if (actor.FsmManager.CurFsmState is FsmSkillClientState running && !IsNormalAttack((int)running.GetSkillType())) return false;
        if (!skillList.TryGetValue(skillType, out var id)) return true;
        if (actor.SkillManager is not { } skills || !skills.IsEnergyEnough(id)) return false;
        var target = actor.GetTarget().OrNull();
        switch (SkillLibrary.GetSkillModel(id)?.PositionType)
        {
            case SkillPositionType.Self_NoDirection or SkillPositionType.Self_Direction:
            // The condition belongs to this label only: the two kinds above need no enemy. Without
            // an enemy this kind falls to the default and returns false, as does a skill without a
            // model.
            case SkillPositionType.Self_NeedEnemy when CharacterManager.Inst.IsHaveEnemy(actor):
                target = actor;
                break;
            case SkillPositionType.Any:
                target = null;
                break;
            case SkillPositionType.Target when !IsMonsterBorningState(target):
                if (skills.IsTargetInRange(id, target)) break;
                target = SaveSkill(actor, skills.GetSkill(id), target);
                Chase(actor, target);
                // Nothing has been sent yet; the result tells only whether there is somebody to
                // run to.
                return target != null;
            default:
                return false;
        }
        CastSender.Send(actor, id, target);
        return true;
    }

    public void DoSkill(int skillType)
    {
        if (!CheckCanCastSkill()) return;
        if (!IsUseAutoOnlyAttack())
        {
            DoSkillBasic(skillType);
            return;
        }
        // In this mode the automatic attack gets the type as its next skill, and nothing is cast
        // from here.
        PlayerAutoAttack.Inst.SetNextSkillId(skillType);
        var actor = PLAYER.CurrentActor!;
        actor.SetUISkillMask(true, actor.Info.baseId, false);
    }

    public void OnSkillStart(Skill skill)
    {
        // Started at 10 with a DuringTime of 0.5, a strike ends at 10.5. A skill that is no strike
        // sets both times to 0.
        var end = Time.Now + skill.SkillModel.DuringTime;
        if (skill.IsNormalAttack()) lastAtkEndTime = end;
        else if (skill.IsRealBodyAttack()) lastBodyAtkEndTime = end;
        else lastAtkEndTime = lastBodyAtkEndTime = 0;
    }

    public void ResetAttackTime() => lastBodyAtkEndTime = 0;

    /// <summary>
    /// 0 without an actor or a skill manager; a type that the player lacks is asked for as id 0.
    /// </summary>
    public int GetSkillEnergyByType(int skillType) => PLAYER.CurrentActor.OrNull()?.SkillManager?.GetEnergy(GetSkillIdByType(skillType)) ?? 0;

    public int GetSkillEnergyLimitByType(int skillType) => PLAYER.CurrentActor.OrNull()?.SkillManager?.GetEnergyLimit(GetSkillIdByType(skillType)) ?? 0;

    /// <returns>0 when the character has none of that type.</returns>
    public int GetSkillIdByType(int skillType) => skillList.GetValueOrDefault(skillType);

    /// <summary>The skill that waits for the end of a chase.</summary>
    public Skill? GetSavedSkill() => savedSkill;

    public void ClearSavedSkill() => savedSkill = null;

    /// <summary>
    /// Needed before the skills of another card are taken, because TryAdd would keep the old ids.
    /// </summary>
    public void ClearSkillData()
    {
        normalAttackList.Clear();
        bodyAttackList.Clear();
        skillList.Clear();
    }

    public int GetCurAutoMode() => (int)PlayerAutoAttack.Inst.CurAutoMode;

    public bool IsUseAutoOnlyAttack() => PlayerAutoAttack.Inst.IsUseAutoOnlyAttack();

    public void DoAutoAttack()
    {
        if (PLAYER.CurrentActor != null) PlayerAutoAttack.Inst.UseOnlyAttackMode();
    }

    public void DoAutoSkill()
    {
        if (PLAYER.CurrentActor != null) PlayerAutoAttack.Inst.UseAllSkillMode();
    }

    public void StopAutoAttack()
    {
        PlayerAutoAttack.Inst.StopAutoAttack();
        // Goes through all actors, not just the player's, and halts those running in battle; other
        // states are left to finish.
        foreach (var actor in CharacterManager.Inst.ActorList.Values)
            if (actor.FsmManager.CurFsmState.FsmStateType == FsmStateType.RUN_IN_BATTLE)
                actor.FsmManager.SetNextFsmStateType(FsmStateType.IDLE, false, null);
    }

    Dictionary<int, int>? ListOf(int type) => (SkillType)type switch
    {
        >= SkillType.Normal_Attack_1 and <= SkillType.Normal_Attack_3 => normalAttackList,
        >= SkillType.Normal_Skill_1 and <= SkillType.Normal_Skill_4 or SkillType.Body => skillList,
        >= SkillType.Body_Attack_1 and <= SkillType.Body_Attack_3 => bodyAttackList,
        _ => null,
    };

    /// <returns>The target to run to, a new one if the old one is gone.</returns>
    Actor? SaveSkill(Actor actor, Skill? skill, Actor? target)
    {
        // Saved before the target is checked, so it is replaced even when nobody is found.
        savedSkill = skill;
        if (target != null && target.IsAlive()) return target;
        actor.ChangeTarget();
        return actor.GetTarget().OrNull();
    }

    static bool Chase(Actor actor, Actor? target)
    {
        // On false the actor's state is untouched, and the caller decides what becomes of the
        // cast.
        var canMove = actor.CanMoveByBuff();
        if (canMove) actor.FsmManager.SetNextFsmStateType(FsmStateType.CHASE, false, target);
        return canMove;
    }

    static int? FindType(int skillId)
    {
        var row = DataListManager.Inst.GetData("Skill", skillId);
        if (row == null) PlatformLog.Error($"[PlayerSkillManager InitPlayerSkillData] Skill.xml中不包含技能Id:{skillId}");
        return row?.GetInt("Type");
    }
}
