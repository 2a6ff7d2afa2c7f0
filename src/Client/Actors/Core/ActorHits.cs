/// <summary>Turns a hit that the server reports into effects, a glow and a number.</summary>
[Unbuilt]
sealed class ActorHits(Actor actor) : ActorSide(actor)
{
    public void OnHit(long damage, bool isCritical, bool isDodge, bool isImmune, int casterId, int skillId, int damageType, long extraDamage) { }
}
