using System.Linq;

namespace ZoneServerLib;

/// <summary>The souls that the player has called. Each lights the tree of a combined skill as it strikes.</summary>
/// <remarks>Those called soon after each other, as in a pause, do so in the order of the calls.</remarks>
public sealed class CalledSouls
{
    /// <summary>Whoever calls another one later no longer waits for the first.</summary>
    static readonly TimeSpan Together = TimeSpan.FromSeconds(3);

    readonly List<(Skill Soul, DateTime At)> called = [];
    readonly HashSet<Skill> struck = [];

    /// <summary>Somebody is about to let his soul out.</summary>
    public bool AreComing => called.Exists(one => IsComing(one.Soul));

    public void Call(Skill soul) => called.Add((soul, soul.Owner.CurDungeon!.CurrTime));

    public void Strike(Skill soul)
    {
        // A trigger can cast one, too.
        if (!called.Exists(one => one.Soul == soul)) called.Add((soul, DateTime.MaxValue));
        struck.Add(soul);
        Update();
    }

    /// <summary>Whoever is kept from his strike holds up nobody.</summary>
    public void Update()
    {
        for (var i = 0; i < called.Count;)
        {
            var (soul, at) = called[i];
            if (IsComing(soul) || called.Take(i).Any(earlier => at - earlier.At < Together))
            {
                i++;
                continue;
            }
            called.RemoveAt(i);
            if (struck.Remove(soul)) soul.Owner.CurDungeon?.CheckEnableMixSKill(soul.Owner);
        }
    }

    bool IsComing(Skill soul) => !struck.Contains(soul) && soul.Owner is { IsDead: false } owner
        && (owner.SkillEngine!.InReadyList(soul.Id) && owner.SkillManager!.Check(soul) || owner.FsmManager?.CurFsmState is FsmSkillState cast && cast.Skill == soul);
}
