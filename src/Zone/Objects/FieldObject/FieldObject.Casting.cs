namespace ZoneServerLib;

public partial class FieldObject
{
    public bool CanCastSkill() => throw new NotImplementedException();

    public bool CanCastNormalAttack() => throw new NotImplementedException();

    public bool CanCastManualSkill() => throw new NotImplementedException();

    public bool CheckSkillParam(SkillModel? model, Vec2? destPos, int targetId) => throw new NotImplementedException();

    public bool CurrMapHaveEnemy() => throw new NotImplementedException();

    /// <summary>Starts a cast that a client asked for.</summary>
    public bool CastSkill(int skillId, Vec2 lookDir, Vec2 destPos, int targetId) => throw new NotImplementedException();

    public virtual void RealReleaseSkill(int skillId) => throw new NotImplementedException();

    /// <summary>Where and on whom this object would cast the skill by itself.</summary>
    public bool TryGetCastSkillParam(SkillModel? model, out FieldObject? target, out Vec2? position) => throw new NotImplementedException();

    public void GetSneerTarget(out FieldObject? target) => throw new NotImplementedException();
}
