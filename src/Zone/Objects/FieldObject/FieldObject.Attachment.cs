namespace ZoneServerLib;

public partial class FieldObject
{
    public void AddMark(FieldObject caster, int markId, int count) => throw new NotImplementedException();

    public void RemoveMark(int markId) => throw new NotImplementedException();

    public void AddtionalHalo(IFightingObject caster, int holaId, int skillLevel) => throw new NotImplementedException();

    /// <summary>Lets the halos that are already on the map reach this object.</summary>
    public void InitHolaEffect() => throw new NotImplementedException();

    public void ReplaceSkill(int newSkillId, int oldSkillId) => throw new NotImplementedException();

    public void EnhanceSkillEffect(int enhancePolicy, int enhanceSkillLevel) { }

    public void InitTrigger() => throw new NotImplementedException();

    public void AddTriggerCreatedBySkill(int triggerId, int skillLevel, IFightingObject caster) => throw new NotImplementedException();

    public void AddTrigger(BaseTrigger? trigger) => throw new NotImplementedException();

    public void RemoveTrigger(BaseTrigger? trigger) => throw new NotImplementedException();

    public bool RemoveTrigger(int triggerId) => throw new NotImplementedException();

    public void HeroOwnerAddTrigger(IFightingObject caster, int triggerId, int skillLevel) => throw new NotImplementedException();
}
