/*
 * Shows one reported hit on the actor. OnHit first sorts the hit into a single kind, and that kind
 * decides the glow and the style of the number, while dodge and immunity alone hold back the hit
 * effects. Loudness is asked once for each hit, and its answer is handed on to effects, glow and
 * number so that they agree.
 */
using Engine;
using ServerShared;

/// <summary>Turns a hit that the server reports into effects, a glow and a number.</summary>
sealed class ActorHits(Actor actor) : ActorSide(actor)
{
    public void OnHit(long damage, bool isCritical, bool isDodge, bool isImmune, int casterId, int skillId, int damageType, long extraDamage)
    {
        // Order matters here: a dodge wins over everything, and a negative damage is healing, so
        // -120 on a monster gives ENEMY_ADD_HP. A critical burn counts as critical, not as burn.
        var kind = KindOf(damage, isCritical, isDodge, isImmune, (DamageType)damageType);
        var isBlow = kind is DamageEffectType.ENEMY_CRI or DamageEffectType.ENEMY_HURT or DamageEffectType.PLAYER_CRI or DamageEffectType.PLAYER_HURT;
        // Only critical and plain hits compete for loudness; for misses, healing and damage over
        // time Leads is not even asked.
        var isLoud = isBlow && Loudness.Leads(damage);
        if (!isDodge && !isImmune) PlayHitEffects(casterId, skillId, isLoud);
        // Only monsters glow, and only from critical or plain hits.
        if (kind is DamageEffectType.ENEMY_CRI or DamageEffectType.ENEMY_HURT && actor.sm != null) actor.sm.StartHitGlow(isLoud);
        ShowNumber(kind, damage, isLoud);
        // Extra damage is a second, quiet number of the same kind: 500 with 80 extra shows 500 and
        // then 80. Healing shows none.
        if (extraDamage > 0 && kind is not (DamageEffectType.PLAYER_ADD_HP or DamageEffectType.ENEMY_ADD_HP)) ShowNumber(kind, extraDamage, false);
    }

    // The first that holds.
    DamageEffectType KindOf(long damage, bool isCritical, bool isDodge, bool isImmune, DamageType type) => Info.IsMonster
        ? isDodge ? DamageEffectType.ENEMY_MISS
            : isImmune ? DamageEffectType.ENEMY_IMMUNE
            : damage < 0 ? DamageEffectType.ENEMY_ADD_HP
            : isCritical ? DamageEffectType.ENEMY_CRI
            : type switch
            {
                DamageType.Burn => DamageEffectType.ENEMY_BURN,
                DamageType.Poison => DamageEffectType.ENEMY_POISON,
                DamageType.Bleed => DamageEffectType.ENEMY_BLEED,
                _ => DamageEffectType.ENEMY_HURT,
            }
        : isDodge ? DamageEffectType.PLAYER_MISS
            : isImmune ? DamageEffectType.PLAYER_IMMUNE
            : damage < 0 ? DamageEffectType.PLAYER_ADD_HP
            : isCritical ? DamageEffectType.PLAYER_CRI
            : type switch
            {
                DamageType.Burn => DamageEffectType.PLAYER_BURN,
                DamageType.Poison => DamageEffectType.PLAYER_POISON,
                DamageType.Bleed => DamageEffectType.PLAYER_BLEED,
                _ => DamageEffectType.PLAYER_HURT,
            };

    void PlayHitEffects(int casterId, int skillId, bool isLoud)
    {
        // A darkened screen with effects hidden drops the hit effects, as does a hit without a
        // skill; the number is still shown by OnHit.
        if (SettingConfig.IsDarken && SettingConfig.DarkenEffectHiden || skillId == 0) return;
        var caster = CharacterManager.Inst.GetActorById(casterId);
        // The effects depend on the caster's god form, so a caster who is no longer known leaves
        // the hit without them.
        if (caster == null || SkillLibrary.GetSkillModel(skillId)?.GetSkillClientEff(caster.Info.godId).TargetHitEffect is not { } names) return;
        foreach (var name in names)
        {
            if (name == "") continue;
            var effect = EffectFactory.GetEffect(name, caster);
            effect.SetTarget(actor);
            // Target and loudness are set before Start, so that the effect begins with both.
            Loudness.Take(effect, isLoud);
            effect.Start();
        }
    }

    void ShowNumber(DamageEffectType kind, long damage, bool isLoud)
    {
        var numbers = actor.DamageEffect;
        switch (kind)
        {
            // Damage over time has a display of its own, for players and monsters alike.
            case DamageEffectType.PLAYER_BLEED or DamageEffectType.PLAYER_BURN or DamageEffectType.PLAYER_POISON:
            case DamageEffectType.ENEMY_BLEED or DamageEffectType.ENEMY_BURN or DamageEffectType.ENEMY_POISON:
                numbers.AddDamaageBuffHurtEffect(actor, damage, kind);
                break;
            case DamageEffectType.PLAYER_ADD_HP or DamageEffectType.ENEMY_ADD_HP:
                numbers.AddHpEffect(actor, damage, kind);
                break;
            default:
                // Misses and immunity land here too, along with critical and plain hits; only this
                // display is told of loudness.
                numbers.AddDamaageEffect(actor, damage, kind, isLoud: isLoud);
                break;
        }
    }
}
