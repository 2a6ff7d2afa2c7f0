/// <summary>Walks over the actors of the scene. It changes none of the maps but the player's own heroes.</summary>
[Unbuilt]
sealed class TargetSearch(ActorMaps maps)
{
    public readonly ActorMaps maps = maps;
    /// <summary>The next search goes by hate; it clears this.</summary>
    public bool isEnmity { get; set; }

    public Actor? GetActorByUid(int uid) => null;
    public Actor? GetMonsterByMonsterId(int monsterId) => null;
    public Dictionary<int, Actor> GetMyHeroActors() => maps.mMyHeroActorList;
    public Actor? GetNearestEnemy(Actor actor) => null;
    public bool IsHaveEnemy(Actor actor) => false;
    public Actor? PlayerSearchTarget(Actor actor, float attackRange, Dictionary<int, bool> ignoreIds) => null;
}
