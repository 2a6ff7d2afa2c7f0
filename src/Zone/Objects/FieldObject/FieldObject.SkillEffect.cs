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
    public void SkillEffect(Skill? skill, int effectedCount, bool afterCasting, bool isFirstEffect) => throw new NotImplementedException();

    public void PassiveSkillEffect() => throw new NotImplementedException();

    public bool CheckEnbaleSkillEffectEnhance(SkillEffect skillEffect) => throw new NotImplementedException();

    public bool CheckDodge() => throw new NotImplementedException();

    public void BroadCastTargetsArea<T>(T msg, List<FieldObject> targets) where T : class, IMessage<T> => throw new NotImplementedException();

    /// <param name="skillMsg">The record of the skill's effect to which the damage belongs, if any.</param>
    public static MSG_ZGC_DAMAGE GenerateDamageMsg(int targetId, DamageType damageType, long damage, bool critical = false,
        bool dodge = false, bool immune = false, long extraDamage = 0, MSG_ZGC_SKILL_EFF? skillMsg = null) => throw new NotImplementedException();
}
