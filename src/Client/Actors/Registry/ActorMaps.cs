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
}
