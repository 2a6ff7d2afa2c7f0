/// <summary>Whether the actor and its model are to be seen, from birth to death.</summary>
[Unbuilt]
sealed class ActorPresence(Actor actor) : ActorSide(actor)
{
    public void SetActorObjectActive(bool active) { }
    public void SetActorActive(bool active) { }
    public void SetActorActiveByLimit(bool active) { }
    public void SetModelRootVisible(bool visible) { }
    public bool IsModelRootVisible() => false;
    public void ActorBornStart() { }
    public void Dead() { }
    public void OnDead() { }
}
