using Engine;
using ServerModels;

/// <summary>A player's character: the local player's own or somebody else's.</summary>
public class PCActor : Actor
{
    /// <summary>For scripts only.</summary>
    public bool isDownButtonSkill;

    public PlayerInfo playerInfo => (PlayerInfo)mInfo;

    public HeroModel? HeroModel { get; private set; }

    /// <summary>The hero that walks beside the character outside battles.</summary>
    public HeroActor? OwnHeroActor { get; private set; }

    public override float Radius => HeroModel?.Radius ?? base.Radius;

    public void SetOwnHero(HeroActor? actor) => OwnHeroActor = actor;

    [Unbuilt] public void InitSelfPlayerCamera() { }

    [Unbuilt] public void SetRoleLightCfg() { }

    [Unbuilt] public void SetTaskRoleLight() { }

    [Unbuilt] public void SetNormalRoleLight() { }

    [Unbuilt] public void PlayPoseAnim() { }

    /// <summary>Remembers a position that went to the server, so that its echo moves nobody.</summary>
    [Unbuilt] public void SaveSyncPath(float x, float y) { }

    [Unbuilt] public void ClearSyncPath() { }

    /// <summary>Tells the interface that a skill of the player's side starts or ends.</summary>
    [Unbuilt] public void SetUISkillMask(bool isShow, int baseId, bool isHero) { }

    /// <param name="colors">One for each ring.</param>
    [Unbuilt] public void ShowSoulRingEffect(int[]? colors) { }

    [Unbuilt] public void SetPlayerWalkStraight(int genId, float x, float y) { }

    [Unbuilt] public override bool IsAlly(Actor target) => base.IsAlly(target);

    [Unbuilt] public override bool IsEnemy(Actor target) => base.IsEnemy(target);

    [Unbuilt] public override void SetActorInfo(ActorInfo info) => base.SetActorInfo(info);

    [Unbuilt] protected override void InitModelData() => base.InitModelData();

    [Unbuilt] protected override void InitFSM() => base.InitFSM();

    [Unbuilt] public override void FsmAIUpdate() => base.FsmAIUpdate();

    [Unbuilt] public override void StartFighting() => base.StartFighting();

    [Unbuilt] public override void BindSkills() => base.BindSkills();

    [Unbuilt] public override void BuildActor() => base.BuildActor();

    [Unbuilt] protected override void InitDungeonForward() => base.InitDungeonForward();

    [Unbuilt] protected override void OnBuildActorFinish() => base.OnBuildActorFinish();

    [Unbuilt] public override void SetActorActiveByLimit(bool active) => base.SetActorActiveByLimit(active);

    [Unbuilt] public override void SetupMovement(float posX, float posY, float destX, float destY) => base.SetupMovement(posX, posY, destX, destY);

    [Unbuilt] protected override void ForwardToTarget() => base.ForwardToTarget();

    [Unbuilt] protected override void PlayActorCue(string animID) => base.PlayActorCue(animID);

    [Unbuilt] public override void PlayIdleAnim(bool isSyncSoul) => base.PlayIdleAnim(isSyncSoul);

    [Unbuilt]
    public override void PlayAnimDelay(string name, float delay, AnimStart? start, AnimDone? done, AnimDone? breakDone) =>
        base.PlayAnimDelay(name, delay, start, done, breakDone);

    [Unbuilt] public override void Process(float deltaTime) => base.Process(deltaTime);

    [Unbuilt] protected override void ProcessCustomComponent() => base.ProcessCustomComponent();

    // A dead character stays in sight.
    public override void OnDead() { }

    [Unbuilt] public override void OnDestroyActor() => base.OnDestroyActor();
}
