namespace ZoneServerLib;

/// <summary>Offers two heroes a combined skill from time to time, which others light up with theirs.</summary>
public class MixSkillManager
{
    public MixSkillManager(DungeonMap dungeon, MixSkillModel model) => throw new NotImplementedException();

    public void Update(float dt) => throw new NotImplementedException();

    /// <summary>A party member of that job cast the skill of its real body.</summary>
    public void CheckEnableMixSkill(int jobValue) => throw new NotImplementedException();
}
