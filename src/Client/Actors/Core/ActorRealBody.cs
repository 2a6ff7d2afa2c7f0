/// <summary>Takes a hero into its real-body form and back.</summary>
[Unbuilt]
sealed class ActorRealBody(Actor actor) : ActorSide(actor)
{
    public void SetRealBodyResetTime(float resetTime, float during) { }
    public void CheckRealBody(float deltaTime) { }
    public void SetRealBodyOnBodyAttackStart() { }
    public void PlayRealBodyHideEffect() { }
}
