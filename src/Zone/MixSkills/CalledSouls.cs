namespace ZoneServerLib;

/// <summary>The souls that the player has called. They light the tree of a combined skill in the order of the calls, whichever strikes first.</summary>
public sealed class CalledSouls
{
    readonly List<Skill> called = [];
    readonly HashSet<Skill> struck = [];

    public void Call(Skill soul) => called.Add(soul);

    public void Strike(Skill soul)
    {
        // A trigger can cast one, too.
        if (!called.Contains(soul)) called.Add(soul);
        struck.Add(soul);
        Update();
    }

    /// <summary>Whoever is kept from his strike holds up nobody.</summary>
    public void Update()
    {
        while (called.Count > 0 && !IsComing(called[0]))
        {
            var soul = called[0];
            called.RemoveAt(0);
            if (struck.Remove(soul)) soul.Owner.CurDungeon?.CheckEnableMixSKill(soul.Owner);
        }
    }

    bool IsComing(Skill soul) => !struck.Contains(soul) && soul.Owner is { IsDead: false } owner
        && (owner.SkillEngine!.InReadyList(soul.Id) && owner.SkillManager!.Check(soul) || owner.FsmManager?.CurFsmState is FsmSkillState cast && cast.Skill == soul);
}
