using Battle;

/// <summary>Shows an arrow of hate only before the target of the hero whom the player leads, and turns it to where the hated one is drawn.</summary>
public sealed class HateArrow : Script
{
    MonsterActor? owner;

    protected override void OnEnable() => owner = Object.GetInParents<MonsterActor>();

    // After all have made room for each other.
    protected override void OnLateUpdate()
    {
        if (owner == null) return;
        var hated = owner.GetTarget();
        Transform.Child(0).Object.SetActive(hated != null && BattleManager.Inst.playerFocusActor.OrNull()?.GetTarget() == owner);
        if (hated != null) Transform.LookAt(hated.Transform.Position);
    }
}
