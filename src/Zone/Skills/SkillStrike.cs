/*
 * Carries out the effects of a skill on the targets they reach. Apply is called once for each
 * effect: it finds the position and targets, lets Prepare set the numbers for this effect, sends
 * each target through Strike, and then tells listeners and broadcasts one message. Strike asks
 * Damage for effects that do damage, and Damage asks Calculate whether and how hard the target is
 * hit. The record of dodges, AllMissed and NoPlayerHit live on from effect to effect, so all
 * effects of one strike must go through the same object.
 */
namespace ZoneServerLib;

/// <summary>One time that a cast takes effect: who is hit, who dodges and what follows.</summary>
/// <remarks>Events run inside the hits: any of them may stop the caster, kill a target or empty the search's list.</remarks>
sealed class SkillStrike(FieldObject caster, Skill skill, int effectedCount, bool isFirstEffect)
{
    /// <summary>
    /// This and the target id are read once, when the strike is made; later changes to the skill do
    /// not alter them.
    /// </summary>
    readonly DamageType damageType = skill.GetDamageType();
    readonly int targetId = skill.CastTargetId;

    // By instance id. Who dodged one effect dodges the later ones, too; who was hit cannot dodge them.
    readonly Dictionary<int, bool> dodged = [];
    readonly List<FieldObject> targets = [];

    int useCount;
    int skillGrowth;
    /// <summary>
    /// Calculate multiplies the damage by damageRatio * Ratio.Unit + 1, so 0 changes nothing, and
    /// then cuts off the fraction.
    /// </summary>
    int damageRatio;
    float multiple;
    long maxDamage;

    /// <summary>Nobody was reached by any effect so far.</summary>
    public bool AllMissed { get; private set; } = true;
    public bool NoPlayerHit { get; private set; } = true;

    public void Apply(SkillEffect effect)
    {
        // These lists belong to the caster and outlast the strike; without clearing, targets of an
        // earlier effect would be reported again.
        caster.targetList.Clear();
        caster.doDamageList.Clear();
        effect.EnbaleEnhance(caster.CheckEnbaleSkillEffectEnhance(effect));
        var model = effect.GetModel();
        // Without a position the effect is dropped whole: it is not counted as a use and nothing
        // is broadcast.
        if (caster.FindSkillPos(skill.CastDestPos, targetId, model, out _) is not { } position) return;
        var handler = SkillEffectHandlerFactory.GetSkillEffectHandler(model.Name);
        var msg = new MSG_ZGC_SKILL_EFF
        {
            CasterId = caster.InstanceId,
            SkillId = skill.Id,
            TargetId = targetId,
            AngleX = skill.CastLookDir.x,
            AngleY = skill.CastLookDir.y,
            SkillPosX = position.x,
            SkillPosY = position.y,
        };
        FindTargets(model, position);
        Prepare(model);

        if (model.DoDamage && targets.Count > 0) caster.DispatchTargetsInSkillRange(caster.targetList, skill.Id);
        foreach (var target in targets)
            Strike(target, effect, model, handler, msg);

        // AllMissed covers the effects before this one, too, while maxDamage is that of this
        // effect alone.
        if (!AllMissed && isFirstEffect)
        {
            caster.DispatchOneSkilDoDamageMsg(skill.Id, maxDamage);
            caster.DispatchSkillHitTargetMsg(skill.SkillModel, targets);
        }
        if (caster.doDamageList.Count > 0) caster.DispatchAnySkilDoDamageTargetListMsg(skill.Id, caster.doDamageList);
        // Must come after the loop, because the hits write their damage records into this message.
        caster.BroadCastTargetsArea(msg, targets);
    }

    void FindTargets(SkillEffectModel model, Vec2 position)
    {
        caster.FindSkillTargets(caster.targetList, skill.CastLookDir, position, skill.Level, targetId, model);
        caster.FilterTargets(caster.targetList, model.TargetFilterType);
        // The loop in Apply runs over this copy, since changing the caster's own list during a
        // foreach would throw.
        targets.Clear();
        targets.AddRange(caster.targetList);
    }

    void Prepare(SkillEffectModel model)
    {
        // Counted before it is read, so the handler sees 1 at the first use.
        caster.SkillManager?.AddSkillUsedCount(skill.Id);
        useCount = caster.SkillManager?.GetSkillUsedCount(skill.Id) ?? 0;
        damageRatio = caster.SkillManager?.GetSkillEnhancedDamageRatio(skill.Id) ?? 0;
        skillGrowth = SkillLibrary.GetSkillGrowth(skill.Level);
        // With multiples 0.5 and 1.5, the counts 0 and 1 pick these, and from 2 on it is 1.
        multiple = effectedCount < model.MultipleT.Count ? model.MultipleT[effectedCount] : 1;
        maxDamage = 0;
    }

    void Strike(FieldObject target, SkillEffect effect, SkillEffectModel model,
        DefaultSkillEffectHandler handler, MSG_ZGC_SKILL_EFF msg)
    {
        var critical = false;
        // An effect without damage rolls no dodge of its own: it misses only those who dodged an
        // earlier effect.
        var missed = model.DoDamage
            ? !Damage(target, effect, model, handler, msg, out critical)
            : dodged.GetValueOrDefault(target.InstanceId);
        if (!missed)
        {
            // The entry itself matters: Calculate takes a known target as a sure hit.
            dodged[target.InstanceId] = false;
            AllMissed = false;
            if (target.IsPlayer || target.IsRobot) NoPlayerHit = false;
            if (isFirstEffect)
                handler.After(caster, target, effect,
                    SkillLibrary.GetSkillGrowth(effect.BasicLevel), SkillLibrary.GetSkillGrowth(effect.EnhanceLevel));
        }
        if (target.IsDead)
            caster.DispatchKillEnemyMsg(caster.InstanceId, skill.Id, target.InstanceId, critical, damageType, null);
    }

    /// <returns>Whether the target was hit.</returns>
    bool Damage(FieldObject target, SkillEffect effect, SkillEffectModel model,
        DefaultSkillEffectHandler handler, MSG_ZGC_SKILL_EFF msg, out bool critical)
    {
        var id = target.InstanceId;
        // Set here because the condition below may be decided before Calculate assigns it.
        critical = false;
        // The certain dodge is used up even by a target that dodges anyway.
        if (target.CheckDodge() || dodged.GetValueOrDefault(id)
            || !Calculate(target, effect, model, handler, out var damage, out critical))
        {
            dodged[id] = true;
            target.DispatchMessage(TriggerMessageType.DodgeSkill, skill);
            FieldObject.GenerateDamageMsg(id, damageType, 0, dodge: true, skillMsg: msg);
            return false;
        }

        if (critical)
        {
            if (caster.SubcribedMessage(TriggerMessageType.Critical))
                caster.DispatchMessage(TriggerMessageType.Critical, new CriticalTriMsg(skill.SkillModel, target, damage));
            target.DispatchMessage(TriggerMessageType.GetCriticalStrike, null);
        }
        // The multiple is applied by way of OnHit, not in Calculate, so listeners to the critical
        // hit above see the damage without it.
        var dealt = target.OnHit(caster, damageType, damage, out var immune, multiple);
        var extra = target.DoExtraDamage(caster);
        // A hit that deals 0 is not listed as damage, yet the method still returns true and the
        // target counts as reached.
        if (dealt > 0)
        {
            caster.doDamageList.Add(target);
            caster.SkillManager?.AddHitBodyEnergy(dealt, targets.Count);
            caster.DispatchAnySkilDoDamageMsg(skill.Id, dealt, target);
        }
        FieldObject.GenerateDamageMsg(id, damageType, dealt, critical, false, immune, extra, msg);
        maxDamage = Math.Max(maxDamage, dealt);
        return true;
    }

    /// <returns>False when the target dodges.</returns>
    bool Calculate(FieldObject target, SkillEffect effect, SkillEffectModel model,
        DefaultSkillEffectHandler handler, out int damage, out bool critical)
    {
        // Whoever dodged before was turned away in Damage, so an entry found here means an earlier
        // hit.
        var sureHit = model.MustHit || dodged.ContainsKey(target.InstanceId);
        caster.DispatchHeroDoDamageBeforeStartFightMsg(skill.Id, target);
        // Read after the event above, which may still change the count. Each calculated target
        // uses up one, even if it dodges.
        var sureCritical = caster.NextCriticalHitCount >= 1;
        var result = handler.CalcDamages(caster, target, effect, useCount, sureCritical, skillGrowth, sureHit);
        if (sureCritical) caster.NextCriticalHitCount--;
        // The handler fills the same record again, so nothing of it may be read after an event.
        damage = (int)((damageRatio * Ratio.Unit + 1) * result.Damage);
        critical = result.Critical && !result.Dodge;
        return !result.Dodge;
    }
}
