/// <summary>Who fights whom, as seen by a player and by the heroes of a player.</summary>
static class Relations
{
    /// <param name="self">The player's character, where it is in sight.</param>
    public static bool IsEnemy(PCActor? self, int uid, Actor target) => target.Info.type switch
    {
        ActorType.Monster => true,
        ActorType.PC => MapManager.Inst.PvpType == PvpType.Person && (self == null ? target.Info.uid != uid : target != self),
        ActorType.Hero => MapManager.Inst.PvpType == PvpType.Person && ((HeroActor)target).GetOwnerUid() != uid,
        _ => false,
    };

    /// <summary>The local player's character and its heroes.</summary>
    public static bool IsMine(Actor actor) => actor is HeroActor hero ? hero.IsMyHero() : actor.IsMyActor;
}
