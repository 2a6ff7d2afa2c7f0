using BattleClientLib;

namespace Battle;

/// <summary>The row of three attacks, which goes on when the next press comes in time.</summary>
static class AttackRow
{
    /// <summary>Seconds after an attack in which the next one of the row may begin.</summary>
    const float Patience = 0.1f;

    /// <summary>Whether the character may attack out of what it does now.</summary>
    public static bool CanGoOn(Actor actor) =>
        actor.FsmManager.CurFsmState is not FsmSkillClientState running
        || (running.IsAttack() ? running.InComboAtkTime() || running.CheckComboAtk() : actor.Info.inRealBody && running.IsBodySkill() && running.LeftTime <= 0);

    /// <param name="first">The other two follow it by number.</param>
    /// <param name="lastEnd">On the game's clock.</param>
    /// <returns>0 when the row has no first attack.</returns>
    public static int Next(Dictionary<int, int> row, SkillType first, float lastEnd, Skill? last)
    {
        var step = last == null || Time.Now - lastEnd > Patience ? 0 : last.SkillModel.Type - first + 1;
        return step is 1 or 2 && row.TryGetValue((int)first + step, out var id) ? id : row.GetValueOrDefault((int)first);
    }
}
