/// <summary>Who is in the scene. A record and its actor sit under the same id in the maps of their kind.</summary>
sealed class ActorMaps
{
    // Players, heroes and monsters, by instance id.
    public readonly Dictionary<int, Actor> mActorList = [];
    public readonly Dictionary<int, ActorInfo> mActorInfoList = [];
    /// <summary>To be removed at the end of the frame.</summary>
    public readonly List<int> mActorRemoveList = [];
    /// <summary>The local player's own heroes.</summary>
    public readonly Dictionary<int, Actor> mMyHeroActorList = [];
    /// <summary>Targets by owner, told before the owner came.</summary>
    public readonly Dictionary<int, int> mTempTargetList = [];

    // By row of "ZoneNPC" and "ZoneGoods".
    public readonly Dictionary<int, Actor> mNPCActorList = [];
    public readonly Dictionary<int, NPCInfo> mNPCActorInfoList = [];
    public readonly Dictionary<int, Actor> mGoodsActorList = [];
    public readonly Dictionary<int, GoodsInfo> mGoodsActorInfoList = [];

    /// <summary>The actors of its kind.</summary>
    public Dictionary<int, Actor> ActorsOf(ActorInfo info) => info.IsGoods ? mGoodsActorList : info.IsNPC ? mNPCActorList : mActorList;

    /// <summary>The actor is neither gone nor replaced. An object that was destroyed lives on until the end of the frame.</summary>
    public bool Has(Actor actor) => actor != null && ReferenceEquals(ActorsOf(actor.Info).GetValueOrDefault(actor.Info.id), actor);

    /// <returns>The record that counts: the one that was there before, if any.</returns>
    public ActorInfo File(ActorInfo info)
    {
        if (info is GoodsInfo goods) return mGoodsActorInfoList.TryAdd(info.id, goods) ? info : mGoodsActorInfoList[info.id];
        if (info is NPCInfo npc) return mNPCActorInfoList.TryAdd(info.id, npc) ? info : mNPCActorInfoList[info.id];
        return mActorInfoList.TryAdd(info.id, info) ? info : mActorInfoList[info.id];
    }

    public void Clear()
    {
        mActorList.Clear();
        mActorInfoList.Clear();
        mActorRemoveList.Clear();
        mNPCActorInfoList.Clear();
        mNPCActorList.Clear();
        mGoodsActorInfoList.Clear();
        mGoodsActorList.Clear();
        mMyHeroActorList.Clear();
    }
}
