/*
 * Keeps whom the actor aims at and shows what follows from it: target panel, life bar, marks and
 * hits. The choice of a target goes to ActorTargets, pictures over the head to ActorHeadUp, and
 * hits to ActorHits. They share curTarget, which Process also clears.
 */
using Engine;

public abstract partial class Actor
{
    /// <summary>
    /// Null without a target. In battle mode Process clears it in the frame in which the target is
    /// found dead.
    /// </summary>
    protected internal Actor? curTarget;
    /// <summary>The panel for this actor is on the screen.</summary>
    public bool targetHudVisible;
    /// <summary>Set on the actor that the player leads in battle.</summary>
    public bool needAutoSearchTarget;
    protected internal HubTargetController? hubController;
    protected internal LifeBar? lifeBar;
    protected internal TargetMark? targetMark;
    /// <summary>Arrow from an enemy to whom it hates most.</summary>
    protected internal BaseEffect? hateEffDown;

    internal ActorTargets Targets => field ??= new(this);
    ActorHits Hits => field ??= new(this);

    public Actor? GetTarget() => curTarget;
    /// <summary>
    /// 0 stands for no target.
    /// </summary>
    public override int GetTargetId() => curTarget == null ? 0 : curTarget.GetId();
    public override BaseActor? GetBaseTarget() => curTarget;
    public void SetTarget(int id) => Targets.SetTarget(id);
    public void SetTarget(Actor? target, bool isForward) => Targets.SetTarget(target, isForward);
    protected virtual void ForwardToTarget()
    {
        // Without a target the actor keeps its direction.
        if (curTarget != null) SetForward(curTarget);
    }
    /// <summary>
    /// Lets the helper classes call the protected method, with a kind's own version of it.
    /// </summary>
    internal void FaceTarget() => ForwardToTarget();
    public void ChangeTarget() => Targets.ChangeTarget();
    public void UpdateHpUI(Actor target) => Targets.UpdateHpUI(target);
    public virtual void SetHateTarget(int oldTargetInstanceId, int newTargetInstanceId) =>
        Targets.SetHateTarget(oldTargetInstanceId, newTargetInstanceId);
    /// <summary>
    /// Process calls this in battle mode, and just for the actor with needAutoSearchTarget set.
    /// </summary>
    public void CheckTargetDistance(float deltaTime) => Targets.CheckTargetDistance(deltaTime);
    public void CheckTargetDis(string eventType, List<string> args) => Targets.CheckTargetDis(eventType, args);
    public void SetMainCameraFollow(bool isInitCamera) => Targets.SetMainCameraFollow(isInitCamera);

    public virtual void GetHpFromPool() => HeadUp.GetHpFromPool();
    public virtual void ShowTargetImage() => HeadUp.ShowTargetImage();
    public virtual void HideTargetImage() => HeadUp.HideTargetImage();
    public virtual void ShowCanAttackImage(bool canAttack) => HeadUp.ShowCanAttackImage(canAttack);

    /// <summary>
    /// The attacker makes no difference here: the point is the same from all sides. A kind with
    /// several points can override it.
    /// </summary>
    public override Transform? GetNearestDummyHit(BaseActor? attacker) => GetDummyByName("Dummy_Hit");
    /// <summary>
    /// Empty here, like RemoveSkillAlarm; kinds that show a warning override both.
    /// </summary>
    public virtual void SkillAlarm(int casterId, int skillId, int targetId, float skillPosX, float skillPosY, float angleX, float angleY) { }
    public virtual void RemoveSkillAlarm() { }
    /// <summary>Shows a hit; damage below 0 heals.</summary>
    public void OnHit(long damage, bool isCritical, bool isDodge, bool isImmune, int casterId, int skillId, int damageType, long extraDamage)
    {
        Hits.OnHit(damage, isCritical, isDodge, isImmune, casterId, skillId, damageType, extraDamage);
        // Dodged and immune hits, and damage without a skill (id 0), are shown but cause no
        // impact. Healing isn't left out: -50 from skill 7 reaches Strike as -50.
        if (!isDodge && !isImmune && skillId != 0) Impact.Strike(this, CharacterManager.Inst.GetActorById(casterId), damage);
    }
}
