/// <summary>The box by which a finger picks the actor.</summary>
[Unbuilt]
sealed class ActorPick(Actor actor) : ActorSide(actor)
{
    public void UpdateCollider() { }
    /// <summary>Outside battle the box is a thin plate that faces the camera.</summary>
    public void UpdateColliderForward() { }
    public Vector3 GetActorCenterWorldPos() => actor.Transform.Position;
}
