/*
 * Readies the player for a fight, revives it, and clears its battle state afterwards.
 * InitBattleState creates the managers first, because binding adds skills to the skill manager and
 * the passive skills are then read from it. Attributes come from the main hero's record in
 * HeroMng, and the private InitNature tells its callers whether there was one.
 */
namespace ZoneServerLib;

public partial class PlayerChar
{
    public override void InitNature()
    {
        // Without a main hero no hit points were set, so none are announced.
        if (InitNature(setHp: true)) BroadCastHp();
    }

    public void InitNatureWithoutHpUpdate() => InitNature(setHp: false);

    /// <summary>Makes the player a fighter of its own, with the skills of its main hero.</summary>
    /// <param name="noUpdateHP">Keeps the hit points.</param>
    public void InitBattleState(bool noUpdateHP)
    {
        InitSkillManager();
        InitBuffManager();
        InitMarkManager();
        InitTrigger();
        if (noUpdateHP) InitNatureWithoutHpUpdate();
        else
            InitNature();
        UpdateProSpd(NatureType.PRO_RUN_IN_BATTLE);
        BindSoulRingSkills();
        BindSoulBoneSkills();
        this.PassiveSkillEffect();
        if (skillManager != null) Write(skillManager.GetSkillEnergyMsg());
    }

    /// <summary>Once in each dungeon, and again after a death.</summary>
    public override void StartFighting()
    {
        if (!InDungeon || CurDungeon is not { } dungeon || dungeon.CheckPlayerStartedFighting(uid)) return;
        dungeon.RecordPlayerStartedFighting(uid);
        base.StartFighting();
        InitHolaEffect();
        this.DispatchAliveCountMessage();
    }

    /// <summary>
    /// Only marks the player as reviving and requests IDLE. OnRevived is a separate call, which
    /// starts the fight again and announces the return.
    /// </summary>
    public override void Revive()
    {
        if (CurDungeon is not { CanRevive: true }) return;
        IsReviving = true;
        fsmManager?.SetNextFsmStateType(FsmStateType.IDLE);
    }

    public override void OnRevived()
    {
        base.OnRevived();
        StartFighting();
        NotifyRevived();
        BroadCastRevived();
    }

    public void ClearAllBattleState()
    {
        InBattle = false;
        isDead = false;
        ClearBasicBattleState();
        messageDispatcher = null;
        triggerManager = null;
        fsmManager?.SetNextFsmStateType(FsmStateType.IDLE);
        InitNatures(HeroMng.GetHeroInfo(HeroId));
    }

    bool InitNature(bool setHp)
    {
        if (HeroMng.GetPlayerHeroInfo() is not { } info)
        {
            Log.Warn("player {0} init main hero {1} nature does not exist", uid, HeroId);
            return false;
        }
        HeroModel = HeroLibrary.GetHeroModel(info.Id);
        // A missing model is no failure: radius and hate ratio keep their earlier values, and the
        // attributes are still set from the record.
        if (HeroModel != null)
        {
            SetRadius(HeroModel.Radius);
            HateRatio = HeroModel.HateRatio;
        }
        InitNature(info, HeroMng.NatureRatio, setHp);
        return true;
    }
}
