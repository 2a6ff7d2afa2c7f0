namespace Engine;

/// <summary>Shows the numbers over one actor, one after the other where many come at once. Its actor drives it.</summary>
public class DamageEffect : Script
{
    [Unbuilt] public void AddDamaageEffect(Actor target, long damage, DamageEffectType damageEffectType, float delay = 0, int damageType = 0) { }

    /// <summary>Damage over time.</summary>
    [Unbuilt] public void AddDamaageBuffHurtEffect(Actor target, long damage, DamageEffectType damageEffectType, float delay = 0, int damageType = 0) { }

    [Unbuilt] public void AddHpEffect(Actor target, long damage, DamageEffectType damageEffectType, float delay = 0, int damageType = 0) { }

    [Unbuilt] public void AddNatureEffect(Actor target, long nature, DamageEffectType damageEffectType, int natureType) { }

    [Unbuilt] public void AddEnergyEffect(Actor target, long energy, DamageEffectType damageEffectType) { }

    [Unbuilt] public void AddBuffEffect(Actor target, int buffId, DamageEffectType damageEffectType, float delay = 0, int damageType = 0) { }

    [Unbuilt] public void RemoveDamaageEffect(DamageEffectInfo info) { }

    [Unbuilt] public void Process(float delta) { }

    [Unbuilt] public void StartDamage(DamageEffectInfo info) { }

    [Unbuilt] public void StartBuffHurt(DamageEffectInfo info) { }

    [Unbuilt] public void StartAddHp(DamageEffectInfo info) { }

    [Unbuilt] public void StartNature(Actor target, long nature, DamageEffectType damageEffectType, int natureType) { }

    [Unbuilt] public void StartEnergyQueue(Actor target, long energy, DamageEffectType damageEffectType) { }

    [Unbuilt] public void StartBuff(Actor target, DamageEffectType damageEffectType, int buffType) { }

    [Unbuilt] public void StartBuffQueue() { }

    [Unbuilt] public void StartNatureQueue() { }

    [Unbuilt] public void StartEnergyQueue() { }

    [Unbuilt] public void StartAddHpQueue() { }
}
