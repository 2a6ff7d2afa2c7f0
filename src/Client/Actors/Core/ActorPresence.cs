/*
 * Switches the model root and, separately, the actor's whole object on and off. The flag
 * actor.IsActorHideByLimit ties the methods together: SetActorActiveByLimit sets it, and while it
 * is true SetActorObjectActive and SetActorActive refuse to show but still hide. Death takes two
 * calls: Dead enters the DEAD state with the model in view, and OnDead puts the object away.
 */
using Engine;

/// <summary>Whether the actor and its model are to be seen, from birth to death.</summary>
sealed class ActorPresence(Actor actor) : ActorSide(actor)
{
    /// <summary>
    /// Scratch space shared by the actors; only EndEffects fills it, and empties it again before it
    /// returns.
    /// </summary>
    static readonly List<RecycleObjectComponent> pooled = [];

    static ActorPresence() => Statics.Reset(typeof(ActorPresence));

    public void SetActorObjectActive(bool active)
    {
        var root = actor.GetModelRoot();
        if (root == null || active && actor.IsActorHideByLimit || root.ActiveInHierarchy == active) return;
        SetModelRootVisible(active);
        if (actor.sm != null) actor.sm.SetShadowActive(active);
    }

    public void SetActorActive(bool active)
    {
        // Only showing can be refused. The player's own actor also stays hidden while its record
        // says that it isn't visible.
        if (active && (actor.IsActorHideByLimit || !Info.isVisable && actor.IsMyActor)) return;
        Show(active);
        if (actor.mAudio != null) actor.mAudio.Stop();
    }

    public void SetActorActiveByLimit(bool active)
    {
        actor.IsActorHideByLimit = !active;
        // Goes straight to Show: the flag has just been set to agree with the wish, so there is
        // nothing left to refuse.
        Show(active);
    }

    public void SetModelRootVisible(bool visible)
    {
        var root = actor.GetModelRoot();
        if (root == null) return;
        root.SetActive(visible);
        // The clips hear of hiding only, and also when the root was off already.
        if (!visible) actor.Clips.OnHidden();
    }

    public bool IsModelRootVisible() => actor.GetModelRoot().OrNull() is { ActiveInHierarchy: true };

    public void ActorBornStart()
    {
        actor.SetActorObjectActive(true);
        actor.UpdatePositionY(0);
    }

    public void Dead()
    {
        // Passes over the limit that SetActorObjectActive respects, so that the root is switched
        // on when the DEAD state begins.
        SetModelRootVisible(true);
        actor.FsmManager?.SetNextFsmStateType(FsmStateType.DEAD, false, null);
        actor.mEffEngine?.End(BreakType.Dead);
    }

    public void OnDead()
    {
        actor.Targets.ignoreTargets.Clear();
        actor.mEffEngine?.End(BreakType.Dead);
        actor.SetActorActive(false);
    }

    /// <summary>What came from a pool goes back there before the actor takes it along.</summary>
    public void EndEffects()
    {
        actor.mEffEngine?.OnCasterGone();
        actor.soulActor1.OrNull()?.mEffEngine?.OnCasterGone();
        actor.soulActor2.OrNull()?.mEffEngine?.OnCasterGone();
        actor.Object.AllInChildren(pooled, true);
        foreach (var effect in pooled) effect.Recycle();
        // A static list would otherwise hold on to the recycled components until the next call.
        pooled.Clear();
    }

    void Show(bool active)
    {
        if (actor.Object.ActiveInHierarchy != active) actor.Object.SetActive(active);
    }
}
