/// <summary>One side of an actor (its walk, its buffs …): the rules behind the doors of <see cref="Actor"/>.</summary>
abstract class ActorSide<T>(T actor) where T : RecordActor
{
    protected readonly T actor = actor;

    protected ActorInfo Info => actor.mInfo;
}

abstract class ActorSide(Actor actor) : ActorSide<Actor>(actor);
