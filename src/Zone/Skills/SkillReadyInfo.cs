namespace ZoneServerLib;

/// <summary>A skill that waits to be cast.</summary>
public class SkillReadyInfo(Skill skill, BaseTrigger? trigger, DateTime readyTime)
{
    public Skill Skill { get; set; } = skill;
    public int Priority { get; set; } = skill.Priority;

    /// <summary>It made the skill ready and stays silent while the skill waits.</summary>
    public BaseTrigger? Trigger { get; set; } = trigger;
    public DateTime ReadyTime { get; set; } = readyTime;
    public int SkillId { get; set; } = skill.Id;
}
