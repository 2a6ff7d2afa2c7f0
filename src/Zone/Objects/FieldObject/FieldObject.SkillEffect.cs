using Google.Protobuf;

namespace ZoneServerLib;

public partial class FieldObject
{
    /// <summary>Hits coming up that are critical for certain.</summary>
    public int NextCriticalHitCount { get; set; }

    /// <summary>Hits coming up that this object dodges for certain.</summary>
    public int FleeNextDamageCount { get; set; }

    /// <summary>Applies all effects of the skill once.</summary>
    /// <param name="effectedCount">How often this cast has applied them before.</param>
    /// <param name="afterCasting">Whether this is the last time.</param>
    public void SkillEffect(Skill? skill, int effectedCount, bool afterCasting, bool isFirstEffect)
    {
        if (skill == null || !InBattle) return;
        this.DispathCastSkillMsg();
        if (effectedCount == 0 && skill.IsBodyAttack()) this.DispathCastLastBodyAttackMsg();

        var strike = new SkillStrike(this, skill, effectedCount, isFirstEffect);
        // What an event adds to the skill counts from the next time on.
        var effects = skill.SkillEffectList;
        for (int i = 0, count = effects.Count; i < count; i++)
            strike.Apply(effects[i]);

        if (strike.NoPlayerHit) this.DispatchNumber(TriggerMessageType.SkillMissedPlayer, skill.Id);
        if (afterCasting) skillManager?.AfterCasting(skill, strike.AllMissed);
    }

    public void PassiveSkillEffect()
    {
        if (skillManager == null) return;
        foreach (var skill in new List<Skill>(skillManager.SkillList.Values))
        {
            if (!skill.SkillModel.IsPassive()
                || !TryGetCastSkillParam(skill.SkillModel, out var target, out var position) || position == null)
                continue;
            skill.InitCastParam(position - Position, position.Clone(), target?.InstanceId ?? 0);
            SkillEffect(skill, 0, true, true);
        }
    }

    /// <summary>Whether the enhanced form of the effect applies now.</summary>
    public bool CheckEnbaleSkillEffectEnhance(SkillEffect skillEffect) =>
        skillEffect is { EnhanceModel: not null, EnhancePolicy: { } policy } && policy.Condition switch
        {
            SkillEffectEnhanceCondition.None => true,
            SkillEffectEnhanceCondition.HpRateGreater => HpEqualOrGreaterThanRate(policy.EnhanceParam),
            SkillEffectEnhanceCondition.HpRateLess => HpLessThanRate(policy.EnhanceParam),
            _ => false,
        };

    /// <summary>Uses up one of the certain dodges.</summary>
    public bool CheckDodge()
    {
        if (FleeNextDamageCount < 1) return false;
        FleeNextDamageCount--;
        return true;
    }

    /// <summary>Everybody in the map hears of it, whoever the targets are.</summary>
    public void BroadCastTargetsArea<T>(T msg, List<FieldObject> targets) where T : class, IMessage<T>
    {
        if (currentMap is { AoiType: AOIType.All }) BroadCastAll(msg);
    }
}
