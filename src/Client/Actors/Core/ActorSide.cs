/// <summary>One side of an actor (its walk, its buffs …): the rules behind the doors of <see cref="Actor"/>.</summary>
abstract class ActorSide(Actor actor)
{
    protected readonly Actor actor = actor;

    protected ActorInfo Info => actor.mInfo;
}
