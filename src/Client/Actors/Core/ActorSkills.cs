/// <summary>Starts and breaks off the skills that the server reports.</summary>
[Unbuilt]
sealed class ActorSkills(Actor actor) : ActorSide(actor)
{
    public void InitSkillManager() { }
    public void InterruptionSkill() { }
    public bool CastSkill(int skillId, float lookDirX, float lookDirY, float destPosX, float destPosY, int targetId) => false;
}
