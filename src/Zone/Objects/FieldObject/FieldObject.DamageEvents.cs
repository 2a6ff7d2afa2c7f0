namespace ZoneServerLib;

// Each asks for a subscriber first and builds its payload only then.
public partial class FieldObject
{
    public void DispatchDamageMsg(DamageType damageType, long damage, FieldObject? caster) => throw new NotImplementedException();

    public void DispatchAddHpMsg(long hp) => throw new NotImplementedException();

    public void DispatchImmnueDeadMsg() => throw new NotImplementedException();

    public void DispathGetDeadlyHurtMsg() => throw new NotImplementedException();

    public void DispatchWillDeadMsg() => throw new NotImplementedException();

    public void DispatchShieldDamageMsg(FieldObject caster, long damage) => throw new NotImplementedException();

    public void DispatchShieldBreakUpMsg() => throw new NotImplementedException();

    public void DispatchCastCureBuffMsg(FieldObject? caster) => throw new NotImplementedException();

    public void DispatchCuredMsg() => throw new NotImplementedException();

    public void DispatchKillEnemyMsg(int killerId, int skillId, int deadId, bool critical, DamageType damageType, object? param) => throw new NotImplementedException();

    public void DispatchRefuseDebuffMsg() => throw new NotImplementedException();

    public void DispatchSkillAddCureBuffMsg(FieldObject target) => throw new NotImplementedException();

    public void DispatchCastCureSkillMsg(List<FieldObject> targets) => throw new NotImplementedException();
}
