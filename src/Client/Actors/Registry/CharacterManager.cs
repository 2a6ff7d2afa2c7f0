using System.Collections;

/// <summary>Knows every actor of the scene. A door: maps, building, binding, searches and limits have classes of their own.</summary>
public sealed partial class CharacterManager : Singleton<CharacterManager>
{
    /// <summary>Scripts clear it to hold back the building of models while actors go on.</summary>
    public bool isCreateActorEnabled;
    /// <summary>"TotalTask" texts of the zone's task NPCs, by row of "ZoneNPC".</summary>
    public Dictionary<int, string> npcTaskXml = [];
    /// <summary>The same for the task goods of every zone, by row of "ZoneGoods".</summary>
    public Dictionary<int, string> goodsTaskXml = [];

    internal ActorMaps Maps => field ??= new();
    internal ActorQueues Queues => field ??= new(this);
    internal ActorBinder Binder => field ??= new(this);
    internal TargetSearch Search => field ??= new(Maps);
    internal ShownPlayers Shown => field ??= new(this);
    internal TaskActors Tasks => field ??= new(this);

    /// <summary>Above every actor; it outlives the scenes.</summary>
    [Unbuilt] public Transform ActorsNode => Transform;
    /// <summary>Anchor for camera animations, outside the actors.</summary>
    [Unbuilt] public Transform CameraAnimFreeNode => Transform;

    /// <summary>Players, heroes and monsters by instance id.</summary>
    public Dictionary<int, Actor> ActorList => Maps.mActorList;

    public void Init() { }
    [Unbuilt] public void SetWork(bool isWork) => isCreateActorEnabled = isWork;
    [Unbuilt] public void OnEnterZone() { }
    [Unbuilt] public void OnLeaveZone() { }
    public void ClearQueue() => Queues.ClearQueue();
    [Unbuilt] public void OnProcess(float deltaTime) { }
    public void SetActorParent(Transform node) => node.SetParent(ActorsNode, true);

    public Actor? GetActorById(int id) => Maps.mActorList.GetValueOrDefault(id);
    public ActorInfo? GetActorInfo(int id) => Maps.mActorInfoList.GetValueOrDefault(id);
    [Unbuilt] public void AddActorInfo(ActorInfo info) { }
    [Unbuilt] public void UpdateActorList(Actor? actor, ActorInfo actorInfo) { }
    public void Enqueue(Queue<int> queue, ActorInfo info) => Queues.Enqueue(queue, info);
    public IEnumerator CreateBasePrefabAsync(Actor actor) => Queues.CreateBasePrefabAsync(actor);

    /// <summary>At once. From inside an actor's own step use <see cref="RemoveActorAsync"/>.</summary>
    [Unbuilt] public void RemoveActorById(int id) { }
    [Unbuilt] public bool IsRemoveActor(int id) => false;
    /// <summary>At the end of the frame.</summary>
    [Unbuilt] public void RemoveActorAsync(int id) { }
    public void RemoveActorWithIds(IList<int> ids)
    {
        foreach (var id in ids) RemoveActorAsync(id);
    }
    public void RemoveNPCActorWithIds(IList<int> ids)
    {
        foreach (var id in ids) RemoveNPCActorById(id);
    }
    [Unbuilt] public void RemoveNPCActorById(int id) { }
    [Unbuilt] public void RemoveGoodsActorById(int id) { }
}
