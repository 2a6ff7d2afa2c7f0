namespace ZoneServerLib;

/// <summary>A companion of the player: fights by itself and keeps near its owner.</summary>
public partial class Hero : FieldObject
{
    public PlayerChar Owner { get; }
    public HeroInfo HeroInfo { get; protected set; }

    /// <summary>Always there, but empty when the tables do not know the hero.</summary>
    public HeroDataModel HeroDataModel { get; protected set; } = new();

    /// <summary>Set only for a monster that plays a hero.</summary>
    public MonsterHeroModel? MonsterModel { get; protected set; }
    public bool IsMonsterHero { get; set; }

    /// <summary>The highest soul ring position whose skills a monster hero has.</summary>
    public int MonsterHeroSoulRingCount { get; set; }
    public int MonsterHeroSkillLevel { get; set; }
    public bool OwnByRobot { get; protected set; }
    public Dictionary<int, int> NatureRatio { get; } = [];

    /// <summary>Who stands where the higher one wants to stand gives way.</summary>
    public int CollisionPriority { get; set; }
    public float HateRange { get; set; }
    public float HateRefreshTime { get; set; }
    public bool Hiding { get; set; }

    /// <summary>Told to stand still until the next fight.</summary>
    public bool IsHeroStopFight { get; set; }
    public WuhunManager? WuhunMng { get; set; }

    public int HeroId => HeroInfo.Id;
    public int Level => HeroInfo.Level;
    public int EquipIndex => HeroInfo.EquipIndex;
    public float WalkRange => HeroDataModel.WalkRange;
    public float TransmitDistance => HeroDataModel.TransmitDistance;
    public float FollowDistance => HeroDataModel.FollowDistance;
    public override float DeadDelay => HeroDataModel.DeadDelay;
    public override TYPE FieldObjectType => TYPE.HERO;

    public Hero(PlayerChar owner, HeroInfo info)
    {
        autoAI = true;
        Owner = owner;
        IsAttacker = owner.IsAttacker;
        SetCurrentMap(owner.CurrentMap);
        SetPosition(CalcBornPos());
        HeroInfo = info;
        InitHeroDataModel(info.Id);
    }

    public override FieldObject? GetOwner() => Owner;

    public override void ResetRadius() => SetRadius(HeroDataModel.Radius);

    public JobType GetJobType() =>
        (HeroDataModel.hero ?? (MonsterModel == null ? null : HeroLibrary.GetHeroModel(MonsterModel.HeroId))) is { } model
            ? (JobType)model.Job
            : JobType.None;

    public bool IsChanllenger(int heroId) => false;

    /// <summary>Leaves the map when the owner is in another one.</summary>
    public override void OnUpdate(float dt)
    {
        if (currentMap != null && Owner.CurrentMap is { } map
            && (map.MapId != currentMap.MapId || map.Channel != currentMap.Channel))
            currentMap.RemoveHero(instanceId);
    }
}
