namespace ZoneServerLib;

/// <summary>The buffs of one fighter. A new one starts at the next update, a removed one ends there.</summary>
public partial class BuffManager
{
    readonly FieldObject owner;

    public BuffManager(FieldObject owner) => this.owner = owner;

    public void AddBuff(FieldObject caster, int buffId, int skillLevel, int pileCount) => throw new NotImplementedException();

    public void AddBuffDelay(FieldObject caster, int buffId, int skillLevel, float delayTime) => throw new NotImplementedException();

    public void Update(float dt) => throw new NotImplementedException();

    public void Stop() => throw new NotImplementedException();

    public void DoSpecLogic(BuffType buffType, object? param) => throw new NotImplementedException();

    public void EnhanceDebuffBuffTime(float time) => throw new NotImplementedException();

    public void EnhanceTypefBuffTime(BuffType buffType, float time) => throw new NotImplementedException();

    /// <summary>Rolls dice and raises events: ask once.</summary>
    public bool CanRefuseDebuff() => throw new NotImplementedException();

    /// <inheritdoc cref="CanRefuseDebuff"/>
    public bool CanRefuseControlledBuff(BuffType buffType) => throw new NotImplementedException();
}
