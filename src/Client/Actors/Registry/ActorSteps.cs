/// <summary>Lets everybody act once a frame, then sees off who left meanwhile.</summary>
sealed class ActorSteps(CharacterManager manager)
{
    readonly ActorMaps maps = manager.Maps;
    // Events and scripts bring new actors while the others act.
    readonly List<Actor> acting = [];

    public void ProcessActorList(float deltaTime)
    {
        Process(maps.mActorList, deltaTime);
        Process(maps.mNPCActorList, deltaTime);
        Process(maps.mGoodsActorList, deltaTime);
        for (var i = 0; i < maps.mActorRemoveList.Count; i++) Remove(maps.mActorRemoveList[i]);
        maps.mActorRemoveList.Clear();
    }

    void Process(Dictionary<int, Actor> actors, float deltaTime)
    {
        acting.Clear();
        acting.AddRange(actors.Values);
        foreach (var actor in acting)
        {
            if (!maps.Has(actor)) continue;
            try
            {
                actor.Process(deltaTime);
            }
            catch (Exception error)
            {
                // One who fails must not hold up the others.
                EngineLog.Error($"Actor {actor.GetId()} can't go on: {error}");
            }
        }
    }

    void Remove(int id)
    {
        if (manager.GetActorById(id) == null) return;
        manager.RemoveActorById(id);
        manager.Shown.mActorShowList.Remove(id);
    }
}
