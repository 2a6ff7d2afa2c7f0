/// <summary>The record behind every character in the world, shared by registry, message handlers and actor.</summary>
public class ActorInfo
{
    /// <summary>Instance id in the current map.</summary>
    public int id;
    /// <summary>Account id of the owning player.</summary>
    public int uid;
    public string name = "";
    public int sex;
    public JobType job;
    /// <summary>Row of "Model".</summary>
    public int modelId = 1;
    /// <summary>Row of the kind's own table: hero card, monster, NPC or goods.</summary>
    public int baseId = -1;
    /// <summary>Whole degrees about the vertical axis.</summary>
    public int lookAngle;
    public ActorType type;
    public int level;
    public int awakeLevel;
    /// <summary>Map units a second.</summary>
    public float speed;
    public long maxHp;
    public long hp;
    public long shieldMaxHp;
    public long shieldHp;
    public bool isBattleMode;
    /// <summary>What the server says; the form shown follows it a frame later.</summary>
    public bool inRealBody;
    public bool isBorning;
    public int equipIndex;
    public bool isVisable = true;
    public int resonanceLevel;
    /// <summary>Row of "HeroGodDetailClient"; none if 0 or less.</summary>
    public int godId;
    public int titleId;

    // Actors hold on to both points, so a new value is copied into the old object.
    public Vec2 cPos { get; set => field.CopyValue(value); } = new();
    public Vec2 dPos { get; set => field.CopyValue(value); } = new();

    public bool IsPC => type == ActorType.PC;
    public bool IsHero => type == ActorType.Hero;
    public bool IsNPC => type == ActorType.NPC;
    public bool IsGoods => type == ActorType.Goods;
    public bool IsMonster => type == ActorType.Monster;
    public bool IsDead => hp <= 0;
    public bool IsAdultSoul => awakeLevel >= SettingConfig.AdultSoulAwakeLevel;

    public virtual bool IsGate() => false;
    public virtual void ResetInfo() { }
    public virtual bool IsOwnActor(ActorInfo? otherInfo) => false;

    public void SetHp(long hp, long maxHp) => (this.hp, this.maxHp) = (Math.Max(hp, 0), Math.Max(maxHp, 1));

    public void SetShieldHp(long hp, long maxHp) => (shieldHp, shieldMaxHp) = (hp, maxHp);

    public void Revive() => hp = maxHp;

    public void UpdateInitialPos(float posX, float posY)
    {
        if (!IsSane(id, posX + posY)) return;
        (cPos.x, cPos.y) = (posX, posY);
        (dPos.x, dPos.y) = (posX, posY);
    }

    public void UpdateMoveValue(float posX, float posY, float desPosX, float desPosY, float speed)
    {
        if (!IsSane(id, posX + posY + desPosX + desPosY + speed)) return;
        UpdateCPos(posX, posY);
        UpdateDestPosValue(desPosX, desPosY, speed);
    }

    public void UpdateDestPosValue(float desPosX, float desPosY, float speed)
    {
        if (!IsSane(id, desPosX + desPosY + speed)) return;
        (dPos.x, dPos.y) = (desPosX, desPosY);
        this.speed = speed;
    }

    public void UpdateCPos(float posX, float posY) => (cPos.x, cPos.y) = (posX, posY);

    public void SetBorning(bool isBorning) => this.isBorning = isBorning;

    /// <summary>A place or speed that is no number would take a figure out of the world.</summary>
    internal static bool IsSane(int id, float numbers)
    {
        if (float.IsFinite(numbers)) return true;
        EngineLog.Error($"Actor {id} was told a place or speed that is no number");
        return false;
    }
}
