namespace ZoneServerLib;

/// <summary>The skills that a fighter is ready to cast, the most important first.</summary>
public class SkillEngine
{
    readonly FieldObject owner;

    public SkillEngine(FieldObject owner) => this.owner = owner;

    public void AddSkill(int skillId, BaseTrigger? trigger) => throw new NotImplementedException();

    public bool InReadyList(int skillId) => throw new NotImplementedException();

    /// <summary>The skill stays in the queue until its cast starts.</summary>
    public bool TryFetchOneSkill(out Skill? skill, out FieldObject? target, out Vec2? targetPos) => throw new NotImplementedException();

    public void SkillStarted(int skillId) => throw new NotImplementedException();

    public void RemoveSkill(int skillId) => throw new NotImplementedException();

    public void RemoveBodyAttacks() => throw new NotImplementedException();

    public void ClearReadyList() => throw new NotImplementedException();
}
