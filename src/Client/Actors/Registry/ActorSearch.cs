/// <summary>Walks over the actors of the scene. It changes none of the maps but the player's own heroes.</summary>
sealed class ActorSearch(ActorMaps maps)
{
    /// <summary>The next search goes by hate; it clears this.</summary>
    public bool isEnmity { get; set; }

    /// <summary>
    /// Looks only at players, heroes and monsters; NPCs and goods lie in other maps. The first
    /// match in the order of the map is taken.
    /// </summary>
    public Actor? GetActorByUid(int uid)
    {
        foreach (var actor in maps.mActorList.Values)
            if (actor != null && actor.Info.uid == uid) return actor;
        return null;
    }

    public Actor? GetMonsterByMonsterId(int monsterId)
    {
        foreach (var actor in maps.mActorList.Values)
            if (actor != null && actor.Info.IsMonster && actor.Info.baseId == monsterId) return actor;
        return null;
    }

    /// <summary>
    /// Hands out the map itself, keyed by instance id. While the player has no info or no hero is
    /// found it stays empty, and the next call scans again.
    /// </summary>
    public Dictionary<int, Actor> GetMyHeroActors()
    {
        if (maps.mMyHeroActorList.Count > 0 || PLAYER.CurrentActorInfo is not { } player) return maps.mMyHeroActorList;
        foreach (var actor in maps.mActorList.Values)
            if (actor is HeroActor hero && hero && hero.GetOwnerUid() == player.uid) maps.mMyHeroActorList[hero.Info.id] = hero;
        return maps.mMyHeroActorList;
    }

    public Actor? GetNearestEnemy(Actor actor)
    {
        Actor? nearest = null;
        var least = float.MaxValue;
        foreach (var other in maps.mActorList.Values)
        {
            if (other == null || other == actor || !actor.IsEnemy(other)) continue;
            var distance = Vec2.DisPower(actor.Position, other.Position);
            // Both are squared distances, which sort like the real ones. On a tie the earlier one
            // in the map stays.
            if (distance < least) (nearest, least) = (other, distance);
        }
        return nearest;
    }

    public bool IsHaveEnemy(Actor actor)
    {
        foreach (var other in maps.mActorList.Values)
            if (other != null && other.Info.IsMonster && other.IsAlive() && !other.IsMonsterBorningState() && actor.IsEnemy(other)) return true;
        return false;
    }

    public Actor? PlayerSearchTarget(Actor actor, float attackRange, Dictionary<int, bool> ignoreIds)
    {
        if (isEnmity)
        {
            // Cleared before the search, so one request serves one search even if it finds nobody;
            // then null comes back, not the current target.
            isEnmity = false;
            return MostHated(actor, ignoreIds);
        }
        var best = Best(actor, attackRange * attackRange, ignoreIds);
        if (best != null) return best;
        // With nobody ignored a second pass would find the same nothing. IsCandidate leaves out
        // the current target, so it is the last resort here.
        if (ignoreIds.Count == 0) return actor.GetTarget().OrNull();
        // All were visited: the round begins anew.
        ignoreIds.Clear();
        return Best(actor, attackRange * attackRange, ignoreIds) ?? actor.GetTarget().OrNull();
    }

    Actor? MostHated(Actor actor, Dictionary<int, bool> ignoreIds)
    {
        Actor? most = null;
        foreach (var other in maps.mActorList.Values)
            if (IsCandidate(actor, other, ignoreIds) && (most == null || other.HateRatio > most.HateRatio)) most = other;
        return most;
    }

    // Who is in range goes first, then the lower rank, then fewer hit points, then the order of the map.
    Actor? Best(Actor actor, float rangePower, Dictionary<int, bool> ignoreIds)
    {
        Actor? best = null;
        (bool, int, long) bestKey = default;
        foreach (var other in maps.mActorList.Values)
        {
            if (!IsCandidate(actor, other, ignoreIds)) continue;
            var rank = RankOf(other);
            // Tuples compare from left to right and false sorts before true. At range 5
            // (rangePower 25) a common monster 4 units away with 900 hit points, (false, 2, 900),
            // beats a boss 6 units away with 100, (true, 1, 100).
            var key = (Vec2.DisPower(actor.Position, other.Position) > rangePower, rank, rank == Rest ? 0 : other.GetHp());
            // The default key (false, 0, 0) would sort before nearly every real one, so the first
            // candidate is taken without comparing.
            if (best == null || key.CompareTo(bestKey) < 0) (best, bestKey) = (other, key);
        }
        return best;
    }

    const int Rest = 3;

    static int RankOf(Actor actor) => actor.Info.IsPC ? 0 : actor is not MonsterActor monster ? Rest : monster.IsBoss() ? 1 : 2;

    /// <summary>
    /// Leaving out the current target makes a repeated search move on to somebody else.
    /// </summary>
    static bool IsCandidate(Actor actor, Actor other, Dictionary<int, bool> ignoreIds) =>
        other != null && other != actor && actor.IsEnemy(other) && other.IsAlive() && !other.IsMonsterBorningState()
            && other != actor.GetTarget() && !ignoreIds.ContainsKey(other.GetId());
}
