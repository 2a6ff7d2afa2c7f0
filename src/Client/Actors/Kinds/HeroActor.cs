using BattleClientLib;
using Engine;
using ServerModels;

/// <summary>A hero, which fights for a player and in peace may walk beside its owner.</summary>
public class HeroActor : Actor
{
    public BattleClientLib.HeroInfo heroInfo => (BattleClientLib.HeroInfo)mInfo;

    /// <summary>None for a hero without owner, or while the owner isn't in sight.</summary>
    [Unbuilt] public PCActor? Owner => null;

    public HeroModel? HeroModel { get; private set; }

    public override float Radius => HeroModel?.Radius ?? base.Radius;

    public int GetOwnerUid() => heroInfo.ownUid;

    public bool IsMyHero() => heroInfo.ownUid == PLAYER.uid;

    [Unbuilt] public override bool IsAlly(Actor target) => base.IsAlly(target);

    [Unbuilt] public override bool IsEnemy(Actor target) => base.IsEnemy(target);

    [Unbuilt] protected override void InitModelData() => base.InitModelData();

    [Unbuilt] protected override void InitFSM() => base.InitFSM();

    [Unbuilt] public override void FsmAIUpdate() => base.FsmAIUpdate();

    [Unbuilt] public override void StartFighting() => base.StartFighting();

    [Unbuilt] public override void BindSkills() => base.BindSkills();

    [Unbuilt] public override void BuildActor() => base.BuildActor();

    [Unbuilt] protected override void OnBuildActorFinish() => base.OnBuildActorFinish();

    [Unbuilt] public override void SetActorActiveByLimit(bool active) => base.SetActorActiveByLimit(active);

    [Unbuilt] public override void PlayIdleAnim(bool isSyncSoul) => base.PlayIdleAnim(isSyncSoul);

    [Unbuilt]
    public override void PlayAnimDelay(string name, float delay, AnimStart? start, AnimDone? done, AnimDone? breakDone) =>
        base.PlayAnimDelay(name, delay, start, done, breakDone);

    [Unbuilt] public override void Process(float deltaTime) => base.Process(deltaTime);

    [Unbuilt] public override void Dead() => base.Dead();

    [Unbuilt] public override void OnDead() => base.OnDead();

    [Unbuilt] public override void OnDestroyActor() => base.OnDestroyActor();
}
