using System.Collections;

/// <summary>Spreads the building of models over frames: at most one of each kind begins in a frame.</summary>
sealed class ActorQueues(CharacterManager manager)
{
    readonly Seconds createCoroObj = new(0.1f);

    public readonly Queue<int> queuePC = [];
    public readonly Queue<int> queueMon = [];
    public readonly Queue<int> queueHero = [];
    public readonly Queue<int> queueNPC = [];
    public readonly Queue<int> queueGoods = [];

    public void ClearQueue()
    {
        queuePC.Clear();
        queueMon.Clear();
        queueHero.Clear();
        queueNPC.Clear();
        queueGoods.Clear();
    }

    public void Enqueue(Queue<int> queue, ActorInfo info)
    {
        if (!queue.Contains(info.id)) queue.Enqueue(info.id);
        if (!PLAYER.mapTransforming || !info.IsHero) return;
        var hero = manager.GetActorById(info.id);
        if (hero != null) PreloadManager.Inst.AddPreloadActorEffect(hero);
    }

    /// <summary>The frame's step. A hero waits for a frame without a player character.</summary>
    public void Build()
    {
        var maps = manager.Maps;
        if (!Start(queuePC, maps.mActorList)) Start(queueHero, maps.mActorList);
        Start(queueMon, maps.mActorList);
        Start(queueNPC, maps.mNPCActorList);
        Start(queueGoods, maps.mGoodsActorList);
    }

    public IEnumerator CreateBasePrefabAsync(Actor actor)
    {
        yield return actor.Info.uid == PLAYER.uid ? null : createCoroObj;
        // Whoever left meanwhile needs no model, and whoever was bound again may have one.
        if (manager.Maps.Has(actor) && !actor.IsCreatedModel()) actor.BuildActor();
    }

    bool Start(Queue<int> queue, Dictionary<int, Actor> actors)
    {
        if (!queue.TryDequeue(out var id)) return false;
        var actor = actors.GetValueOrDefault(id);
        if (actor == null || actor.IsCreatedModel()) return false;
        manager.Run(CreateBasePrefabAsync(actor));
        return true;
    }
}
