/*
 * Decides whether a skill may be cast, starts casts and picks targets. A client's request enters
 * through CastSkill, which checks the skill and its parameters and then moves the state machine to
 * SKILL. For casts the object chooses itself, TryGetCastSkillParam only finds target and position
 * and starts nothing. Both ways branch on the model's PositionType, so a new type needs a case in
 * each.
 */
namespace ZoneServerLib;

public partial class FieldObject
{
    /// <summary>
    /// Dizzy blocks all three kinds of cast; Disarm blocks only the normal attack and Silent only
    /// the manual skill.
    /// </summary>
    public bool CanCastSkill() => !InBuffState(BuffType.Dizzy);

    public bool CanCastNormalAttack() => !InBuffState(BuffType.Dizzy) && !InBuffState(BuffType.Disarm);

    public bool CanCastManualSkill() => !InBuffState(BuffType.Dizzy) && !InBuffState(BuffType.Silent);

    /// <summary>Whether a requested cast makes sense. One map unit beyond the range is allowed; an unknown target, too.</summary>
    public bool CheckSkillParam(SkillModel? model, Vec2? destPos, int targetId)
    {
        // A null model matches no case and ends in the default, so it is refused.
        switch (model?.PositionType)
        {
            case SkillPositionType.Self_NoDirection or SkillPositionType.Self_Direction:
                return true;
            case SkillPositionType.Any:
                // A CastRange of 5 accepts a point up to 6 away.
                return destPos is not null && InReach(destPos, model.CastRange + 1);
            case SkillPositionType.Target:
                // Both bodies count as well: range 5 with radii 1 and 0.5 reaches 7.5 between the
                // centres. The requested destPos is not looked at.
                return currentMap?.GetFieldObject(targetId) is not { } target
                    || InReach(target.Position, model.CastRange + 1 + target.Radius + Radius);
            case SkillPositionType.Self_NeedEnemy:
                return CurrMapHaveEnemy();
            default:
                return false;
        }
    }

    /// <summary>
    /// Compares squares and so needs no root: a reach of 6 is tested as 36. The reach must not be
    /// negative, as squaring would hide the sign.
    /// </summary>
    bool InReach(Vec2 point, float reach) => reach * reach >= Vec2.GetRangePower(Position, point);

    public bool CurrMapHaveEnemy()
    {
        // Outside a dungeon the answer is false, so a Self_NeedEnemy skill is refused there.
        if (CurDungeon is not { } dungeon) return false;
        foreach (var hero in dungeon.GetHeros().Values)
            if (hero.IsEnemy(this) && !hero.IsDead) return true;
        foreach (var monster in dungeon.GetMonsters().Values)
            if (monster.IsEnemy(this) && !monster.IsDead) return true;
        return false;
    }

    /// <summary>Starts a cast that a client asked for.</summary>
    public bool CastSkill(int skillId, Vec2 lookDir, Vec2 destPos, int targetId)
    {
        if (skillManager?.GetSkill(skillId) is not { } skill || !skillManager.Check(skill)
            || !CheckSkillParam(skill.SkillModel, destPos, targetId))
            return false;
        // Reached only after all checks have passed, so a refused request changes neither the
        // running normal skill nor the cast parameters.
        skillManager.CheckBreakNormalSkill(skill);
        // Has to come before the state change, which hands this same skill to the state machine.
        skill.InitCastParam(lookDir, destPos, targetId);
        return fsmManager != null && fsmManager.SetNextFsmStateType(FsmStateType.SKILL, true, skill);
    }

    public virtual void RealReleaseSkill(int skillId) => skillEngine?.AddSkill(skillId, null);

    /// <summary>Where and on whom this object would cast the skill by itself.</summary>
    /// <param name="position">The caller's own to keep.</param>
    public bool TryGetCastSkillParam(SkillModel? model, out FieldObject? target, out Vec2? position)
    {
        target = null;
        position = null;
        switch (model?.PositionType)
        {
            case SkillPositionType.Self_NoDirection or SkillPositionType.Self_NeedEnemy:
                target = this;
                position = Position.Clone();
                return true;
            // Self_Direction needs a target here to aim at, though CheckSkillParam accepts it from
            // a client without one. Any is not handled and yields false.
            case SkillPositionType.Target or SkillPositionType.Self_Direction:
                return TryGetCastSkillParamByTarget(model, out target, out position);
            default:
                return false;
        }
    }

    public bool TryGetCastSkillParamByTarget(SkillModel model, out FieldObject? target, out Vec2? position)
    {
        target = null;
        position = null;
        switch (model.PositionFilterType)
        {
            // Served by the lookup for the nearest enemy.
            case SkillPositionFilterType.HateEnemy:
                this.TryGetNeareastEnemyTarget(currentMap, out target);
                break;
            case SkillPositionFilterType.FarthestEnemy:
                this.TryGetFartheastEnemyTarget(currentMap, out target);
                break;
            case SkillPositionFilterType.AllyMainHero:
                // For anyone but a hero with a living owner the target stays null and the method
                // returns false.
                if (IsHero && GetOwner() is { IsDead: false } master) target = master;
                break;
            default:
                Log.Warn("TryGetCastSkillParamByTarget SkillPositionFilterType {0} not handled", model.PositionFilterType);
                break;
        }
        // Success is judged by the target alone; without one the position is null too.
        position = target?.Position.Clone();
        return target != null;
    }

    /// <summary>Who taunts this object.</summary>
    public void GetSneerTarget(out FieldObject? target) => target = buffManager?.GetBuffByType(BuffType.Sneer)?.Caster;
}
