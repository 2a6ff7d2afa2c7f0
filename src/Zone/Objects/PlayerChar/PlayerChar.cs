using System.Diagnostics.CodeAnalysis;

namespace ZoneServerLib;

/// <summary>The player in a zone map: watches its heroes fight, and is the one way out for the player's records.</summary>
public partial class PlayerChar : FieldObject
{
    protected bool isLeavingMap;
    protected bool reEnterDungeon;
    protected readonly Dictionary<int, Region> targetCurRegionList = [], broadcastRegionList = [];

    public SoulRingManager SoulRingManager { get; private set; }
    public HeroManager HeroMng { get; private set; }

    /// <summary>The main hero, from which radius, attributes and skills come; none until the attributes are set.</summary>
    public HeroModel? HeroModel { get; protected set; }
    public bool OnLine { get; set; } = true;
    public string Name { get; set; } = "";
    public int Level { get; set; }
    public int Sex { get; set; }
    public int HeroId { get; set; }
    public JobType Job { get; set; }

    /// <summary>The facing it gets on entering a map.</summary>
    public int NextAngle { get; set; }

    /// <summary>Players in the dungeon when this one came, itself included; chooses its heroes' places.</summary>
    public int PcCountWhenEnter { get; set; }

    /// <summary>An observer is in nobody's list of characters.</summary>
    public bool IsObserver { get; set; }
    public bool IsVisable { get; set; } = true;
    public bool IsMapLoadingDone { get; protected set; } = true;
    public bool IsLeavingMap => isLeavingMap;

    /// <summary>Makes leaving the world do nothing.</summary>
    public bool LeavedWorld { get; set; }
    public DateTime LastLoginTime { get; protected set; }

    public PlayerChar(int uid)
    {
        SetUid(uid);
        LastLoginTime = BaseApi.now;
        InitFSM();
        InitSoulRingManager();
        InitHeroManager();
    }

    public override TYPE FieldObjectType => TYPE.PC;
    public override float DeadDelay => HeroModel?.DeadDelay ?? base.DeadDelay;

    public bool IsOnline() => OnLine;

    public override FieldObject? GetOwner() => this;

    [MemberNotNull(nameof(SoulRingManager))]
    public void InitSoulRingManager() => SoulRingManager = new(this);

    [MemberNotNull(nameof(HeroMng))]
    public void InitHeroManager() => HeroMng = new(this);

    /// <summary>Binds the heroes' records, in their order, and takes the attributes of the main hero.</summary>
    public void InitHero(List<HeroInfo> heroList)
    {
        foreach (var info in heroList)
            HeroMng.BindHeroInfo(info);
        InitNature();
    }
}
