namespace ZoneServerLib;

/// <summary>Whatever stands in a map and fights: the base of player character, hero and monster.</summary>
/// <remarks>
/// Managers may be missing: before the battle is set up, and again after it was cleared, when the attributes
/// are gone, too (a maximum of 0 hit points). Whoever looks at another fighter must stand that.
/// </remarks>
public partial class FieldObject : IFightingObject
{
    public const float DefaultRadius = 0.5f;

    protected int uid;
    protected int instanceId;
    protected FieldMap? currentMap;
    protected bool autoAI;
    protected SkillEngine? skillEngine;
    protected HateManager? hateManager;
    protected Region? curRegion;
    protected bool isDead;
    protected BuffManager? buffManager;
    protected FsmManager? fsmManager;
    protected MarkManager? markManager;
    protected readonly MoveHandler moveHandler;
    protected readonly Natures nature = new();
    protected SkillManager? skillManager;
    protected MessageDispatcher? messageDispatcher;
    protected TriggerManager? triggerManager;

    /// <summary>Scratch lists, shared by all searches and hits of this object: use one before the next search.</summary>
    public readonly List<FieldObject> targetList = [];
    public readonly List<FieldObject> doDamageList = [];

    public float Radius { get; private set; } = DefaultRadius;

    /// <summary>Factor on the hate this object causes.</summary>
    public float HateRatio { get; protected set; }

    /// <summary>A monster that is still being born: nobody aims at it.</summary>
    public bool Borning { get; set; }
    public bool InBattle { get; set; }
    public bool IsReviving { get; set; }
    public bool InRealBody { get; set; }

    /// <summary>The side: equal flags are allies.</summary>
    public bool IsAttacker { get; set; }
    public int KillerId { get; set; }

    /// <summary>The skill to cast before dying; from 1 on nobody can heal this object. -1: none.</summary>
    public int CastSkillThenDeadSkillId { get; set; } = -1;

    /// <summary>The next deadly hit leaves 1 hit point, once.</summary>
    public bool GetDeadlyHurt { get; set; }

    public FieldObject() => moveHandler = new(this);

    public int Uid => uid;
    public int InstanceId => instanceId;
    public FieldMap? CurrentMap => currentMap;
    public DungeonMap? CurDungeon => currentMap as DungeonMap;
    public bool InDungeon => currentMap is { IsDungeon: true };
    public bool IsDead => isDead;
    public bool AutoAI => autoAI;
    public Region? CurRegion => curRegion;
    public HateManager? HateManager => hateManager;
    public FsmManager? FsmManager => fsmManager;
    public MoveHandler MoveHandler => moveHandler;
    public Natures Nature => nature;

    public virtual TYPE FieldObjectType => TYPE.NONE;
    public bool IsPlayer => FieldObjectType == TYPE.PC;
    public bool IsMonster => FieldObjectType == TYPE.MONSTER;
    public bool IsRobot => FieldObjectType == TYPE.ROBOT;
    public bool IsHero => FieldObjectType == TYPE.HERO;

    public int GetInstanceId() => instanceId;

    public Natures GetNature() => nature;

    /// <summary>Each call uses up one id of the map, also with 0.</summary>
    public void SetInstanceId(int id)
    {
        instanceId = id;
        if (currentMap != null) currentMap.TokenId++;
    }

    public void SetUid(int value) => uid = value;

    /// <summary>The hero this object is, or the main hero of a player; 0 for others.</summary>
    public int GetHeroId() => this switch
    {
        Hero hero => hero.HeroId,
        PlayerChar player => player.HeroId,
        _ => 0,
    };

    public virtual FieldObject? GetOwner() => null;

    public void SetCurrentMap(FieldMap? map) => currentMap = map;

    public void SetCurrMap(FieldMap? map) => SetCurrentMap(map);

    public void SetCurRegion(Region? region) => curRegion = region;

    public void SetRadius(float value) => Radius = value;

    public virtual void ResetRadius() => Radius = DefaultRadius;

    public virtual void OnUpdate(float dt) { }

    public virtual void BroadcastSimpleInfo() { }

    public virtual void InitAI() { }

    public virtual void OnChanged() { }
}
