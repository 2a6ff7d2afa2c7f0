namespace ZoneServerLib;

/// <summary>The skills that a fighter is ready to cast, the most important first.</summary>
public class SkillEngine
{
    readonly FieldObject owner;

    // The next one stands last: the highest priority and, within one, who came first.
    readonly List<SkillReadyInfo> readyList = [];

    public SkillEngine(FieldObject owner) => this.owner = owner;

    /// <summary>Silences the trigger, if there is one, until the skill has left the queue.</summary>
    public void AddSkill(int skillId, BaseTrigger? trigger)
    {
        if (InReadyList(skillId) || owner.SkillManager?.GetSkill(skillId) is not { } skill
            || skill.IsBodyAttack() && !owner.InRealBody)
            return;
        trigger?.Stop();
        var info = new SkillReadyInfo(skill, trigger, owner.CurDungeon?.CurrTime ?? BaseApi.now);
        var place = readyList.Count;
        while (place > 0 && GoesFirst(readyList[place - 1], info))
            place--;
        readyList.Insert(place, info);
    }

    static bool GoesFirst(SkillReadyInfo waiting, SkillReadyInfo newcomer) =>
        waiting.Priority > newcomer.Priority
        || waiting.Priority == newcomer.Priority && waiting.ReadyTime <= newcomer.ReadyTime;

    public bool InReadyList(int skillId) => IndexOf(skillId) >= 0;

    /// <summary>The skill stays in the queue until its cast starts.</summary>
    public bool TryFetchOneSkill(out Skill? skill, out FieldObject? target, out Vec2? targetPos)
    {
        for (var i = readyList.Count - 1; i >= 0; i--)
        {
            skill = readyList[i].Skill;
            if (owner.SkillManager is { } manager && manager.Check(skill)
                && owner.TryGetCastSkillParam(skill.SkillModel, out target, out targetPos))
                return true;
        }
        skill = null;
        target = null;
        targetPos = null;
        return false;
    }

    public void SkillStarted(int skillId)
    {
        var index = IndexOf(skillId);
        if (index < 0) return;
        var skill = readyList[index].Skill;
        TakeOut(index);
        skill.ResetEnergy();
    }

    public void RemoveSkill(int skillId)
    {
        var index = IndexOf(skillId);
        if (index >= 0) TakeOut(index);
    }

    public void RemoveBodyAttacks()
    {
        for (var i = readyList.Count - 1; i >= 0; i--)
            if (readyList[i].Skill.IsBodyAttack()) TakeOut(i);
    }

    /// <summary>The triggers of the skills stay silent.</summary>
    public void ClearReadyList() => readyList.Clear();

    void TakeOut(int index)
    {
        readyList[index].Trigger?.Start();
        readyList.RemoveAt(index);
    }

    int IndexOf(int skillId)
    {
        for (var i = 0; i < readyList.Count; i++)
            if (readyList[i].SkillId == skillId) return i;
        return -1;
    }
}
