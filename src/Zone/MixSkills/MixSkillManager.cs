namespace ZoneServerLib;

/// <summary>Offers two heroes a combined skill from time to time, which others light up with theirs.</summary>
public class MixSkillManager
{
    readonly DungeonMap curDungeon;
    readonly MixSkillModel model;

    public MixSkillManager(DungeonMap dungeon, MixSkillModel model)
    {
        curDungeon = dungeon;
        this.model = model;
    }

    public void Update(float dt) => throw new NotImplementedException();

    /// <summary>A party member of that job cast the skill of its real body.</summary>
    public void CheckEnableMixSkill(int jobValue) => throw new NotImplementedException();
}
