namespace ZoneServerLib;

/// <summary>A buff that is added later. Times are seconds.</summary>
public class DelayBuff(FieldObject caster, int buffId, int skillLevel, float delayTime)
{
    float elapsedTime;

    public FieldObject Caster { get; } = caster;
    public int BuffId { get; } = buffId;
    public int SkillLevel { get; } = skillLevel;
    public float DelayTime { get; } = delayTime;

    /// <summary>Lets the time pass and tells whether the buff is due.</summary>
    public bool Check(float dt)
    {
        elapsedTime += dt;
        return elapsedTime >= DelayTime;
    }
}
