namespace ZoneServerLib;

public partial class SkillManager
{
    /// <summary>Whether the skill may be cast now.</summary>
    public bool Check(Skill? skill) => throw new NotImplementedException();

    public bool CanBreakUpNormalSkill(FsmSkillState? skillState, Skill? skill) => throw new NotImplementedException();

    /// <summary>Cuts the running skill short for one that goes first.</summary>
    public void CheckBreakNormalSkill(Skill skill) => throw new NotImplementedException();

    public void StartCasting(Skill skill) => throw new NotImplementedException();

    public void AfterCasting(Skill skill, bool allMissed) => throw new NotImplementedException();
}
