public sealed partial class CharacterManager
{
    /// <summary>The next target search goes by hate and not by range.</summary>
    public bool IsEnmity { set => Search.isEnmity = value; }

    /// <summary>NPCs and goods go by the ids of their rows in "ZoneNPC" and "ZoneGoods".</summary>
    public NPCInfo? GetNPCActorInfo(int id) => Maps.mNPCActorInfoList.GetValueOrDefault(id);
    public NPCActor? GetNPCActor(int id) => Maps.mNPCActorList.GetValueOrDefault(id) as NPCActor;
    public Dictionary<int, Actor> GetShowNPCActor() => Maps.mNPCActorList;
    public GoodsInfo? GetGoodsActorInfo(int id) => Maps.mGoodsActorInfoList.GetValueOrDefault(id);
    public Actor? GetGoodsActor(int id) => Maps.mGoodsActorList.GetValueOrDefault(id);
    public Dictionary<int, Actor> GetGoodsList() => Maps.mGoodsActorList;

    public Actor? GetActorByUid(int uid) => Search.GetActorByUid(uid);
    public Actor? GetMonsterByMonsterId(int monsterId) => Search.GetMonsterByMonsterId(monsterId);
    /// <summary>Filled by the first call that finds any, then kept until the zone is left.</summary>
    public Dictionary<int, Actor> GetMyHeroActors() => Search.GetMyHeroActors();
    public bool GetIsMyHeroByHeroId(int id) => GetMyHeroActors().ContainsKey(id);
    public string? GetActorBuffAndMarkById(int actorId) => GetActorById(actorId).OrNull()?.GetAllBuffAndMark();

    public Actor? GetNearestEnemy(Actor actor) => Search.GetNearestEnemy(actor);
    public bool IsHaveEnemy(Actor actor) => Search.IsHaveEnemy(actor);
    /// <param name="ignoreIds">Targets already visited; emptied when none is left.</param>
    public Actor? PlayerSearchTarget(Actor actor, float attackRange, Dictionary<int, bool> ignoreIds) =>
        Search.PlayerSearchTarget(actor, attackRange, ignoreIds);

    /// <summary>Keeps a target for an owner that has no actor yet.</summary>
    public void AddTempTarget(int id, int targetId) => Maps.mTempTargetList.TryAdd(id, targetId);

    /// <summary>Hands out each kept target once; 0 if there is none.</summary>
    public int GetTempTarget(int id)
    {
        var target = Maps.mTempTargetList.GetValueOrDefault(id);
        if (target != 0) Maps.mTempTargetList.Remove(id);
        return target;
    }
}
