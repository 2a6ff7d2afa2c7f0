namespace ZoneServerLib;

public partial class Hero
{
    public override void InitNature() => throw new NotImplementedException();

    public override void InitFSM() => throw new NotImplementedException();

    public override void FsmAIUpdate(float dt) => throw new NotImplementedException();

    public override void StartFighting() => throw new NotImplementedException();

    public override void StopFighting() => throw new NotImplementedException();

    public override long OnHit(FieldObject? caster, DamageType damageType, long damage, ref bool immune, float multipleParam) => throw new NotImplementedException();

    public override void OnDead() => throw new NotImplementedException();

    public override void OnChanged() => throw new NotImplementedException();

    public override void Revive() => throw new NotImplementedException();

    public override void OnRevived() => throw new NotImplementedException();
}
