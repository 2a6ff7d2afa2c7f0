using System.Linq;

namespace ZoneServerLib;

/// <summary>Wastes neither an offer nor a strike on an empty field.</summary>
public sealed class PatientMixSkillManager(DungeonMap dungeon, MixSkillModel model) : MixSkillManager(dungeon, model)
{
    /// <summary>Whoever has just fallen may have been the last foe: his death counts only a moment later, and so long the dice wait.</summary>
    protected override bool MayOffer => !curDungeon.IsDecided && !curDungeon.MonsterList.Values.Any(foe => foe.IsDead);

    protected override void CheckInStartedState(float dt)
    {
        if (LitLeaf is not { } leaf) base.CheckInStartedState(dt);
        else if (heroCompose is { Hero_1.IsDead: true }) Lose(leaf);
        else
            Strike(leaf);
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
