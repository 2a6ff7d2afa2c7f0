using System.Linq;

namespace ZoneServerLib;

/// <summary>Wastes neither an offer nor a strike on an empty field, and offers only what those who stand can light.</summary>
public sealed class PatientMixSkillManager(DungeonMap dungeon, MixSkillModel model) : MixSkillManager(dungeon, model)
{
    /// <summary>Trees among which it looks for one whose every path can be lit.</summary>
    const int Draws = 100;

    /// <summary>Whoever has just fallen may have been the last foe: his death counts only a moment later, and so long the dice wait.</summary>
    protected override bool MayOffer => !curDungeon.IsDecided && !curDungeon.MonsterList.Values.Any(foe => foe.IsDead);

    /// <summary>A soul that was called in time still counts.</summary>
    protected override bool MayEnd => !curDungeon.Souls.AreComing;

    /// <summary>The player's own figure is hidden while the heroes fight: nobody would see it strike or fall.</summary>
    protected override IEnumerable<FieldObject> Party => curDungeon.HeroList.Values;

    protected override void CheckInStartedState(float dt)
    {
        if (LitLeaf is not { } leaf) base.CheckInStartedState(dt);
        else if (heroCompose is { Hero_1.IsDead: true }) Lose(leaf);
        else
            Strike(leaf);
    }

    /// <summary>A soul may rest longer than a tree waits, so each hero counts for one sign.</summary>
    /// <returns>None when no path can be lit.</returns>
    protected override MixSkillTree? Grow(List<int> buffs)
    {
        var jobs = curDungeon.HeroList.Values.Where(hero => !hero.IsDead).Select(hero => (int)hero.GetJobType()).ToList();
        var best = Enumerable.Range(0, Draws).Select(_ => base.Grow(buffs)!).MaxBy(Ways)!;
        return Ways(best) > 0 ? best : null;

        int Ways(MixSkillTree tree) => tree.ToList.Count(node => node.IsLeaf() && PathTo(node).GroupBy(job => job).All(same => same.Count() <= jobs.Count(job => job == same.Key)));
        static IEnumerable<int> PathTo(MixSkillNode? node)
        {
            for (; node != null; node = node.Parent) yield return node.Value;
        }
    }

    /// <summary>Between two waves it would hit nobody: it waits for the next foe, however long that takes.</summary>
    protected override void Strike(MixSkillNode leaf)
    {
        if (heroCompose is { Hero_1: { IsDead: false } caster } && FindTargets(caster).Count == 0) return;
        base.Strike(leaf);
    }

    /// <summary>A whole tree that vanishes has struck, for all that the client knows.</summary>
    void Lose(MixSkillNode leaf)
    {
        leaf.Enabled = false;
        BroadcastTreeInfo();
        GoToStopState();
    }
}
