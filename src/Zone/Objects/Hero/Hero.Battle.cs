namespace ZoneServerLib;

public partial class Hero
{
    public override void StartFighting()
    {
        if (!InDungeon || InBattle) return;
        base.StartFighting();
        UpdateProSpd(NatureType.PRO_RUN_IN_BATTLE);
        InitAI();
        IsHeroStopFight = false;
        InitHolaEffect();
        this.DispatchAliveCountMessage();
    }

    public override void StopFighting()
    {
        base.StopFighting();
        ClearBasicBattleState();
    }

    public override void OnDead()
    {
        if (InDungeon) base.OnDead();
    }

    /// <summary>Takes the hero out of a running battle at once, as when another one replaces it.</summary>
    public override void OnChanged()
    {
        if (CurDungeon is not { State: DungeonState.Started } dungeon) return;
        StopFighting();
        dungeon.OnFieldObjectDead(this);
        dungeon.RemoveHero(instanceId);
    }

    public override void Revive()
    {
        if (CurDungeon is not { CanRevive: true }) return;
        IsReviving = true;
        fsmManager?.SetNextFsmStateType(FsmStateType.HERO_IDLE);
    }

    public override void OnRevived()
    {
        // A death that took effect only now has asked for IDLE, which a hero never leaves by itself.
        fsmManager?.SetNextFsmStateType(FsmStateType.HERO_IDLE);
        base.OnRevived();
        // The death took skills, marks and events.
        InitBaseBattleInfo();
        InitNature();
        BroadCastHp();
        BroadCastRevived();
        StartFighting();
        this.DispatchHeroStartFightMsg(HeroId);
    }
}
