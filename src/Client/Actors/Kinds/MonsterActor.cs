using Engine;
using ServerModels;

public class MonsterActor : Actor
{
    public MonsterInfo MonInfo => (MonsterInfo)mInfo;

    public MonsterModel? MonsterModel { get; private set; }

    public override float Radius => MonsterModel?.Radius ?? base.Radius;

    public bool IsBoss() => baseData?.GetInt("IsBoss") == 1;

    /// <summary>Whether its life bar may be seen.</summary>
    public bool IsShowTitle() => baseData == null || baseData.GetInt("IsShowTitle") == 1;

    public bool IsLongHp() => baseData?.GetInt("BloodSizeType") == 1;

    public override int GetMonsterSizeType() => MonsterModel?.ModelSizeType ?? base.GetMonsterSizeType();

    /// <summary>Holds the death back, as long as a story scene needs.</summary>
    [Unbuilt] public void SetDelayDead(bool isDelay) { }

    [Unbuilt] public void ChangeIdle() { }

    [Unbuilt] public override bool IsAlly(Actor target) => base.IsAlly(target);

    [Unbuilt] public override bool IsEnemy(Actor target) => base.IsEnemy(target);

    [Unbuilt] public override void RecycleDynamicHit(SceneObject? obj) => base.RecycleDynamicHit(obj);

    [Unbuilt] public override Transform? GetNearestDummyHit(BaseActor? attacker) => base.GetNearestDummyHit(attacker);

    [Unbuilt]
    public override void SkillAlarm(int CasterId, int SkillId, int TargetId, float SkillPosX, float SkillPosY, float AngleX, float AngleY) =>
        base.SkillAlarm(CasterId, SkillId, TargetId, SkillPosX, SkillPosY, AngleX, AngleY);

    [Unbuilt] public override void RemoveSkillAlarm() => base.RemoveSkillAlarm();

    [Unbuilt] public override void RemoveSpecEndBuff(int buffId) => base.RemoveSpecEndBuff(buffId);

    [Unbuilt] protected override void InitModelData() => base.InitModelData();

    [Unbuilt] protected override void InitFSM() => base.InitFSM();

    [Unbuilt] public override void FsmAIUpdate() => base.FsmAIUpdate();

    [Unbuilt] public override void StartFighting() => base.StartFighting();

    [Unbuilt] public override void BindSkills() => base.BindSkills();

    [Unbuilt] public override void BuildActor() => base.BuildActor();

    [Unbuilt] public override void UpdateCollider() => base.UpdateCollider();

    [Unbuilt] protected override void OnBuildActorFinish() => base.OnBuildActorFinish();

    [Unbuilt] public override void ActorBornStart() => base.ActorBornStart();

    [Unbuilt] public override void SetActorActive(bool active) => base.SetActorActive(active);

    [Unbuilt] public override void PlayIdleAnim(bool isSyncSoul) => base.PlayIdleAnim(isSyncSoul);

    [Unbuilt] public override void PlayRunAnim() => base.PlayRunAnim();

    [Unbuilt] public override void Process(float deltaTime) => base.Process(deltaTime);

    [Unbuilt] public override void Dead() => base.Dead();

    [Unbuilt] public override void OnDead() => base.OnDead();

    [Unbuilt] public override void OnDestroyActor() => base.OnDestroyActor();
}
