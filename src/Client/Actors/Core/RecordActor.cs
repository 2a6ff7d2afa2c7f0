/// <summary>An actor that stands for a record: who it is, as the record and its rows tell.</summary>
public abstract class RecordActor : BaseActor
{
    /// <summary>Family of the model.</summary>
    public enum ActorModelType { NONE, PLAYER, HERO, MONSTER, NPC, GOODS, SOUL }

    protected internal ActorInfo mInfo = null!;
    /// <summary>Row of the kind's own table: "HeroCard", "Monster", "NPC" or "Goods".</summary>
    protected internal Data? baseData;
    /// <summary>Row of "HeroCardClient" of a player character or hero, or of its god form.</summary>
    protected internal Data? baseClientData;
    protected internal ActorModelType actorModelType;
    /// <summary>The model stands.</summary>
    protected internal bool isCreatedActor;

    public ActorInfo Info { get => mInfo; set => mInfo = value; }
    /// <summary>By it the target search weighs player characters and heroes; 0 for all others.</summary>
    public int HateRatio => mInfo.IsPC || mInfo.IsHero ? baseData?.GetInt("HateRatio") ?? 0 : 0;
    public virtual float Radius => 0.5f;
    /// <summary>Such a body fills the picture: nobody moves it aside, and its name stands at the edge of the screen.</summary>
    internal bool IsHuge => Radius >= 2;

    public override int GetId() => mInfo.id;
    public override bool IsGodActor() => mInfo.godId > 0;
    public long GetHp() => mInfo.hp;
    public long GetMaxHp() => mInfo.maxHp;
    public Data? GetBaseData() => baseData;
    public Data? GetBaseClientData() => baseClientData;
    public bool IsCreatedModel() => isCreatedActor;
    public virtual int GetMonsterSizeType() => -1;

    public bool IsPlayerModel() => actorModelType == ActorModelType.PLAYER;
    public bool IsHeroModel() => actorModelType == ActorModelType.HERO;
    public bool IsMonsterModel() => actorModelType == ActorModelType.MONSTER;
    public bool IsNPCModel() => actorModelType == ActorModelType.NPC;
    public bool IsGoodsModel() => actorModelType == ActorModelType.GOODS;
    public bool IsSoulModel() => actorModelType == ActorModelType.SOUL;
}
