/*
 * Keeps the scene's actors from entering a zone to leaving it, and drives them frame by frame.
 * OnEnterZone switches the work on and registers the listeners; OnProcess then starts queued
 * models and lets the actors act; OnLeaveZone empties the maps, destroys the actors' objects and
 * switches the work off. The helpers share one ActorMaps. Players, heroes and monsters can be
 * removed at once, or listed and removed when ActorSteps has finished its pass.
 */
using System.Collections;
using CustomEventSystem;

/// <summary>Knows every actor of the scene. A door: maps, building, binding, searches and limits have classes of their own.</summary>
public sealed partial class CharacterManager : Singleton<CharacterManager>
{
    /// <summary>Scripts clear it to hold back the building of models while actors go on.</summary>
    public bool isCreateActorEnabled;
    /// <summary>"TotalTask" texts of the zone's task NPCs, by row of "ZoneNPC".</summary>
    public Dictionary<int, string> npcTaskXml = [];
    /// <summary>The same for the task goods of every zone, by row of "ZoneGoods".</summary>
    public Dictionary<int, string> goodsTaskXml = [];

    bool isWork;
    Transform? mActorsNode, cameraAnimFreeNode;

    /// <summary>
    /// Each helper is made when first asked for, so they can reach one another through the manager
    /// without a fixed order of creation.
    /// </summary>
    internal ActorMaps Maps => field ??= new();
    internal ActorQueues Queues => field ??= new(this);
    internal ActorSearch Search => field ??= new(Maps);
    internal ShownPlayers Shown => field ??= new(this);
    ActorBinder Binder => field ??= new(this);
    ZoneBinder ZoneBinder => field ??= new(this);
    ActorFactory Factory => field ??= new(this);
    TaskActors Tasks => field ??= new(this);
    ActorSteps Steps => field ??= new(this);

    /// <summary>Above every actor; it outlives the scenes.</summary>
    public Transform ActorsNode
    {
        get
        {
            if (mActorsNode == null) CreateNodes();
            return mActorsNode!;
        }
    }

    /// <summary>Anchor for camera animations, outside the actors.</summary>
    public Transform CameraAnimFreeNode => cameraAnimFreeNode!;

    /// <summary>Players, heroes and monsters by instance id.</summary>
    public Dictionary<int, Actor> ActorList => Maps.mActorList;

    public void Init() { }
    /// <summary>
    /// Sets both switches, so a script's hold on building ends when the next zone is entered.
    /// </summary>
    public void SetWork(bool isWork) => this.isWork = isCreateActorEnabled = isWork;

    public void OnEnterZone()
    {
        SetWork(true);
        // The list counts as full only above PlayerShownLimit, which leaves room for the player
        // himself: with a limit of 10 it holds him and 10 others.
        if (PLAYER.CurrentActorInfo is { } player && !Shown.mActorShowList.Contains(player.id)) Shown.mActorShowList.Add(player.id);
        // Entering twice without leaving would otherwise register each listener twice.
        StopListening();
        EventManager.AddListener(EventConst.CHECK_SHOW_PC_LIMIT, UpdateShowPCLimit);
        EventManager.AddListener(EventConst.CHECK_SHOWN_OTHER_PARTNER, CheckShownOtherPartner);
    }

    /// <summary>The queues stay: whoever changes the zone empties them.</summary>
    public void OnLeaveZone()
    {
        PLAYER.ClearCurActor();
        Maps.Clear();
        Shown.mActorShowList.Clear();
        // Backwards, so that the indices still to come hold even if a destroyed child drops out at
        // once.
        for (var i = ActorsNode.ChildCount - 1; i >= 0; i--) Objects.Destroy(ActorsNode.Child(i).Object);
        EventManager.Dispatch(EventConst.HIDE_TARGET_HUD);
        SetWork(false);
        StopListening();
    }

    public void ClearQueue() => Queues.ClearQueue();

    public void OnProcess(float deltaTime)
    {
        if (!isWork) return;
        // Comes before the actors act, so an id queued during their step waits for the next frame.
        if (isCreateActorEnabled) Queues.Build();
        Steps.ProcessActorList(deltaTime);
    }

    public void SetActorParent(Transform node) => node.SetParent(ActorsNode, true);

    public Actor? GetActorById(int id) => Maps.mActorList.GetValueOrDefault(id);
    public ActorInfo? GetActorInfo(int id) => Maps.mActorInfoList.GetValueOrDefault(id);

    public void AddActorInfo(ActorInfo info)
    {
        // What File hands back counts from here on, not the argument. An info whose actor exists
        // already gets no second one.
        var filed = Maps.File(info);
        if (Maps.ActorsOf(filed).GetValueOrDefault(filed.id) == null) Factory.CreateActor(filed);
    }

    public void UpdateActorList(Actor? actor, ActorInfo actorInfo) => Factory.UpdateActorList(actor, actorInfo);
    public void Enqueue(Queue<int> queue, ActorInfo info) => Queues.Enqueue(queue, info);
    public IEnumerator CreateBasePrefabAsync(Actor actor) => Queues.CreateBasePrefabAsync(actor);

    /// <summary>At once. From inside an actor's own step use <see cref="RemoveActorAsync"/>.</summary>
    public void RemoveActorById(int id) => Remove(id, Maps.mActorList, Maps.mActorInfoList);
    /// <summary>
    /// ShownPlayers asks this to pass over those about to leave when it gives away a place.
    /// </summary>
    public bool IsRemoveActor(int id) => GetActorById(id) != null && Maps.mActorRemoveList.Contains(id);

    /// <summary>At the end of the frame.</summary>
    public void RemoveActorAsync(int id)
    {
        var actor = GetActorById(id);
        if (actor == null) return;
        // An id may be listed twice: ActorSteps finds no actor the second time and goes on.
        Maps.mActorRemoveList.Add(id);
        if (actor.Info.IsPC && Shown.mActorShowList.Contains(id)) RemoveShowPC(id);
    }

    public void RemoveActorWithIds(IList<int> ids)
    {
        foreach (var id in ids) RemoveActorAsync(id);
    }

    public void RemoveNPCActorWithIds(IList<int> ids)
    {
        foreach (var id in ids) RemoveNPCActorById(id);
    }

    public void RemoveNPCActorById(int id)
    {
        // Fetched first, because after Remove the map no longer has it.
        var actor = GetNPCActor(id);
        Remove(id, Maps.mNPCActorList, Maps.mNPCActorInfoList);
        if (actor != null) actor.SetActorActive(false);
    }

    public void RemoveGoodsActorById(int id) => Remove(id, Maps.mGoodsActorList, Maps.mGoodsActorInfoList);

    protected override void InitAwake()
    {
        base.InitAwake();
        CreateNodes();
    }

    static void Remove<T>(int id, Dictionary<int, Actor> actors, Dictionary<int, T> infos)
    {
        var actor = actors.GetValueOrDefault(id);
        // Without an actor nothing is removed, so an info that still waits for its actor stays
        // filed.
        if (actor == null) return;
        actors.Remove(id);
        infos.Remove(id);
        // Comes last, so that a lookup by this id during the call no longer finds the actor.
        actor.OnDestroyActor();
    }

    void StopListening()
    {
        EventManager.RemoveListener(EventConst.CHECK_SHOW_PC_LIMIT, UpdateShowPCLimit);
        EventManager.RemoveListener(EventConst.CHECK_SHOWN_OTHER_PARTNER, CheckShownOtherPartner);
    }

    void CreateNodes()
    {
        mActorsNode = new SceneObject("Actors").Transform;
        mActorsNode.Object.Add<Crowd>();
        mActorsNode.Object.Add<SoulPlaces>();
        // Stands beside the actors' node and not under it, because OnLeaveZone destroys all
        // children there.
        cameraAnimFreeNode = new SceneObject("CameraAnimFreeNode").Transform;
        Objects.KeepOverScenes(mActorsNode.Object);
        Objects.KeepOverScenes(cameraAnimFreeNode.Object);
    }
}
