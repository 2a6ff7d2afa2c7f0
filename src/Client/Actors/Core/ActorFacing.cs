/// <summary>Turns the actor smoothly toward <see cref="Actor.lookAngle"/>.</summary>
[Unbuilt]
sealed class ActorFacing(Actor actor) : ActorSide(actor)
{
    public void SetForward(Vec2 start, Vec2 end) { }
    public void SetForward(float forwardX, float forwardY) { }
    public void SetForwardImmediate(int angle) { }
    public void InitDungeonForward() { }
    public void ProcessForward() { }
}
