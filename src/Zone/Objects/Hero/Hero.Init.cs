/*
 * Prepares a hero for use, from the tables, a player's or robot's record, or a monster that plays
 * a hero. The constructor has already run InitHeroDataModel and CalcBornPos; one of the three Init
 * methods follows, stores the record, builds the state machine and asks for HERO_IDLE. They differ
 * in where the attributes come from.
 */
namespace ZoneServerLib;

public partial class Hero
{
    public void Init(HeroInfo info)
    {
        HeroInfo = info;
        // The machine must exist before the request for HERO_IDLE below: with a null fsmManager
        // that request is silently dropped.
        InitFSM();
        InitNature();
        fsmManager?.SetNextFsmStateType(FsmStateType.HERO_IDLE);
    }

    public void InitFromRobot(HeroInfo info)
    {
        HeroInfo = info;
        InitFSM();
        InitRobotNature(info);
        fsmManager?.SetNextFsmStateType(FsmStateType.HERO_IDLE);
    }

    /// <summary>The attributes stay as they are: whoever creates such a hero sets them.</summary>
    public void InitMonsterHero(HeroInfo info, MonsterHeroModel monsterModel)
    {
        HeroInfo = info;
        MonsterModel = monsterModel;
        InitFSM();
        fsmManager?.SetNextFsmStateType(FsmStateType.HERO_IDLE);
    }

    /// <summary>
    /// The run speed comes from HeroDataModel, not from the record, so InitHeroDataModel must have
    /// run.
    /// </summary>
    public void InitRobotNature(HeroInfo info)
    {
        InitNatures(info);
        SetNatureBaseValue(NatureType.PRO_RUN_IN_BATTLE, HeroDataModel.PRO_RUN_IN_BATTLE);
        UpdateProSpd(NatureType.PRO_RUN_IN_BATTLE);
    }

    public void InitMonsterHeroNature() { }

    public void InitWuhunManager(HeroInfo hero)
    {
        // WuhunMng reads the record just once, so a later change of level shows only after another
        // call.
        WuhunMng = new();
        WuhunMng.Init(hero);
    }

    public void InitHeroDataModel(int heroId)
    {
        // Set before the lookup, so that an unknown hero ends up with an empty model, which
        // AddHero tests for, and not with that of another hero.
        HeroDataModel = new();
        if (HeroLibrary.GetHeroModel(heroId) is not { } model)
        {
            Log.Warn("player {0} create hero {1} failed: no such hero model", Owner.Uid, heroId);
            return;
        }
        HeroDataModel.InitHeroModel(model);
        SetRadius(model.Radius);
        HateRatio = model.HateRatio;
        HateRange = model.HateRange;
        HateRefreshTime = model.HateRefreshTime;
    }

    /// <summary>Next to the owner; a dungeon moves the hero to its place in the formation.</summary>
    public Vec2 CalcBornPos()
    {
        // The constructor calls this before HeroInfo and the table values are set, so only Owner
        // can be relied on here.
        var owner = Owner.Position;
        return new(owner.x + RAND.Range(-1, 1), owner.y + RAND.Range(-1, 1));
    }

    public override void InitNature() => InitNature(HeroInfo, NatureRatio, true);

    public override void InitFSM()
    {
        // Picks no first state, so each caller has to ask for one.
        fsmManager = new(this);
        fsmManager.AddFsmState(FsmStateType.BASE);
        fsmManager.AddFsmState(FsmStateType.IDLE);
        fsmManager.AddFsmState(FsmStateType.SKILL);
        fsmManager.AddFsmState(FsmStateType.DEAD);
        fsmManager.AddFsmState(FsmStateType.RUN);
        fsmManager.AddFsmState(FsmStateType.HERO_WALK);
        fsmManager.AddFsmState(FsmStateType.HERO_FOLLOW);
        fsmManager.AddFsmState(FsmStateType.HERO_TRANSMIT);
        fsmManager.AddFsmState(FsmStateType.HERO_ATTACK);
        fsmManager.AddFsmState(FsmStateType.HERO_IDLE);
        fsmManager.AddFsmState(FsmStateType.HERO_SURROUND);
        fsmManager.AddFsmState(FsmStateType.HERO_WALK_STRAIGHT);
    }
}
