namespace ZoneServerLib;

public partial class FieldObject
{
    public void DispathCastSkillMsg() => throw new NotImplementedException();

    public void DispathCastLastBodyAttackMsg() => throw new NotImplementedException();

    public void DispatchTargetsInSkillRange(List<FieldObject> targets, int skillId) => throw new NotImplementedException();

    public void DispatchHeroDoDamageBeforeStartFightMsg(int skillId, FieldObject target) => throw new NotImplementedException();

    public void DispatchAnySkilDoDamageMsg(int skillId, long damage, FieldObject target) => throw new NotImplementedException();

    public void DispatchOneSkilDoDamageMsg(int skillId, long damage) => throw new NotImplementedException();

    public void DispatchSkillHitTargetMsg(SkillModel model, List<FieldObject> targets) => throw new NotImplementedException();

    public void DispatchAnySkilDoDamageTargetListMsg(int skillId, List<FieldObject> targets) => throw new NotImplementedException();

    public void DispatchSkillEffMsg(int skillId) => throw new NotImplementedException();

    public void DisPatchSkillCastCountMsg(Skill skill) => throw new NotImplementedException();

    public void DispatchSkillStartMsg(SkillModel model, int targetId) => throw new NotImplementedException();

    public void DispatchAllySkillTypeStartMessage(SkillModel model) => throw new NotImplementedException();
}
