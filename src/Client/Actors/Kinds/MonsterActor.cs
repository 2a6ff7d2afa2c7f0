/*
 * Runs a monster from its birth to its removal. BuildActor makes the model, weapon and hit points,
 * and OnBuildActorFinish either lifts a newborn out of sight into its birth state or leaves it
 * idle. Before a blow SkillAlarm lays a warning mark on the ground, kept in eff until
 * RemoveSkillAlarm or Dead takes it away. Dying has two steps: Dead starts the death state and its
 * effects, and OnDead hides the monster and has it removed. Hits on a monster model show at points
 * lent by MonsterHitPoints, which come back through RecycleDynamicHit.
 */
using Battle;
using CustomEventSystem;
using Engine;
using Looks;
using ServerModels;
using ServerShared;

public class MonsterActor : Fighter
{
    /// <summary>
    /// Kept in a static field, so that no birth needs a delegate of its own.
    /// </summary>
    static readonly Action onBornCameraEnd = static () => EventManager.Dispatch(EventConst.START_BATTLE_UI_SHOW_ANIM);

    /// <summary>
    /// The warning mark last laid by Warn, or null when none is known.
    /// </summary>
    BaseEffect? eff;
    /// <summary>
    /// While true, Dead returns at once and the monster stays as it is.
    /// </summary>
    bool isDelayDead;

    public MonsterInfo MonInfo => (MonsterInfo)mInfo;

    public MonsterModel? MonsterModel { get; private set; }

    public override float Radius => MonsterModel?.Radius ?? base.Radius;

    MonsterHitPoints HitPoints => field ??= new(this);

    public bool IsBoss() => baseData?.GetInt("IsBoss") == 1;

    /// <summary>Whether its life bar may be seen.</summary>
    public bool IsShowTitle() => baseData == null || baseData.GetInt("IsShowTitle") == 1;

    public bool IsLongHp() => baseData?.GetInt("BloodSizeType") == 1;

    public override int GetMonsterSizeType() => MonsterModel?.ModelSizeType ?? base.GetMonsterSizeType();

    /// <summary>Holds the death back, as long as a story scene needs.</summary>
    public void SetDelayDead(bool isDelay)
    {
        isDelayDead = isDelay;
        // The flag must be cleared before this call, or Dead would return without doing anything.
        // It makes up for a death that came while it was held back.
        if (!isDelay && mInfo.IsDead) Dead();
    }

    public void ChangeIdle() => fsmManager.SetNextFsmStateType(FsmStateType.IDLE, false, null);

    /// <summary>
    /// No target is neither ally nor enemy, so the two methods aren't plain opposites for null.
    /// </summary>
    public override bool IsAlly(Actor? target) => target != null && !IsEnemy(target);

    /// <summary>
    /// All three kinds belong to one pattern, so the null check holds for each of them.
    /// </summary>
    public override bool IsEnemy(Actor? target) => target != null && target.Info.type is ActorType.PC or ActorType.Hero or ActorType.Pet;

    public override void RecycleDynamicHit(SceneObject? obj) => HitPoints.Give(obj);

    public override Transform? GetNearestDummyHit(BaseActor? attacker)
    {
        // Three cases follow: without an attacker there is no place, before the build is done the
        // monster's own transform serves, and after it either a lent point or the fixed dummy.
        // Only a monster model with object and collider lends points, which is what Take relies
        // on.
        if (attacker == null) return null;
        if (!isCreatedActor) return Transform;
        return IsMonsterModel() && mObject != null && actorCollider != null ? HitPoints.Take(attacker) : GetDummyByName("Dummy_Hit");
    }

    public override void SkillAlarm(int CasterId, int SkillId, int TargetId, float SkillPosX, float SkillPosY, float AngleX, float AngleY)
    {
        foreach (var effect in SkillLibrary.GetSkillModel(SkillId)?.SkillEffectModelList ?? [])
        {
            if (!effect.SkillAlarm || effect.StartType is not (StartType.Target or StartType.This)) continue;
            // Stays null for a skill that starts at the caster, and Warn then lays the mark at the
            // monster itself.
            var aim = effect.StartType == StartType.Target ? CharacterManager.Inst.GetActorById(TargetId) : null;
            // A circle has its range as both sides, while a square has its own width.
            if (effect.SplashType == SplashType.Circle) Warn("Eff_GuaiWu_FanWeiYuJing_Yuan", effect.Range, effect.Range, aim);
            else if (effect.SplashType == SplashType.Square) Warn("Eff_GuaiWu_FanWeiYuJing_Fang", effect.Width, effect.Range, aim);
        }
    }

    /// <summary>The blow comes so many seconds later, as after a pause.</summary>
    internal void ProlongSkillAlarm(float seconds)
    {
        // Without a mark on the ground there is nothing to prolong.
        if (eff?.Prefab is not { } mark) return;
        // One without an end of its own lies until the blow is over.
        if (mark.delay > 0) mark.delay += seconds;
        foreach (var flow in mark.Object.AllInChildren<Flow>(true)) flow.Wait(seconds);
    }

    public override void RemoveSkillAlarm()
    {
        eff?.DestroyEffect();
        // Forgotten as well as destroyed, so that ProlongSkillAlarm can't reach a mark that is
        // gone.
        eff = null;
    }

    public override void RemoveSpecEndBuff(int buffId)
    {
        // A buff without a row is left alone: neither broken nor given an effect.
        if (DataListManager.Inst.GetData("BattleBuffEffect", buffId) is not { } row) return;
        Buffs.Break(buffId);
        // The size type is appended to the name, so "Smoke" on a monster of size 2 plays "Smoke2".
        if (row.Get("DisappearMonsterEffect") is { } effect) AddEffectDelay(effect + GetMonsterSizeType(), 0, null);
    }

    protected override void InitModelData()
    {
        MonsterModel = MonsterLibrary.GetMonsterModel(mInfo.baseId);
        baseData = Rows.Need("Monster", mInfo.baseId);
        // Set before the base call, which then finds the row's model in mInfo.
        if (baseData != null) mInfo.modelId = baseData.GetInt("ModelID");
        base.InitModelData();
    }

    protected override void InitFSM()
    {
        fsmManager = new(this);
        fsmManager.Add(FsmStateType.MONSTER_BORN, FsmStateType.IDLE, FsmStateType.RUN_IN_BATTLE, FsmStateType.SKILL, FsmStateType.DEAD);
        ChangeIdle();
    }

    public override void FsmAIUpdate()
    {
        var state = fsmManager.CurFsmState;
        switch (state.FsmStateType)
        {
            case FsmStateType.BASE or FsmStateType.IDLE or FsmStateType.DEAD: break;
            case FsmStateType.RUN or FsmStateType.SKILL or FsmStateType.CHASE or FsmStateType.RUN_IN_BATTLE or FsmStateType.MONSTER_BORN:
                fsmManager.RestAfter(state);
                break;
            default: StateRests.Report(state); break;
        }
    }

    public override void BindSkills()
    {
        // An entry reads id:level, so "1001:3" adds skill 1001 at level 3. Further parts are
        // ignored, and an entry without a colon is skipped.
        foreach (var entry in MonsterModel?.SkillList ?? [])
            if (entry.Split(':') is [var id, var level, ..]) skillManager!.Add(IMCUtil.ToInt(id), IMCUtil.ToInt(level));
    }

    public override void BuildActor()
    {
        base.BuildActor();
        CreateActorModel();
        InitMotion();
        BindWeapon();
        GetHpFromPool();
        InitAudio();
        OnBuildActorFinish();
    }

    public override void UpdateCollider()
    {
        base.UpdateCollider();
        // Follows the base call, since the bounds are fitted to the collider.
        HitPoints.InitBounds();
    }

    protected override void OnBuildActorFinish()
    {
        base.OnBuildActorFinish();
        if (mInfo.isBorning)
        {
            // A newborn with a birth time waits hidden and 1000 up until its birth state brings it
            // in. With no model or a time of 0 there is no such state to enter, so the mark of
            // being born is taken off at once.
            if (MonsterModel?.BornTime > 0)
            {
                SetActorObjectActive(false);
                UpdatePositionY(1000);
                fsmManager.SetNextFsmStateType(FsmStateType.MONSTER_BORN, true, null);
            }
            else mInfo.SetBorning(false);
        }
        // Needs exactly three parts, as in "1,0.5,0"; with any other number, or without a row, the
        // glow keeps its colour.
        if (sm != null && baseData?.GetString("HitGlowColor").Split(',') is [var r, var g, var b])
            sm.SetHitGlowColor(new(IMCUtil.ToFloat(r), IMCUtil.ToFloat(g), IMCUtil.ToFloat(b)));
        if (IsBoss() && CameraController.Inst.OrNull() is { } cameras) cameras.BattleCamera.ChangeFollowBossTarget(Transform);
    }

    public override void ActorBornStart()
    {
        base.ActorBornStart();
        if (MonsterModel?.BornCameraAnimId > 0)
            CameraController.Inst.BattleCamera.StartCameraAnim(Object, MonsterModel.BornCameraAnimId, onBornCameraEnd, true);
    }

    public override void SetActorActive(bool active)
    {
        // The object is touched only on a change, but the life bar is set at each call, because
        // IsShowTitle also has a say in it.
        if (Object.ActiveInHierarchy != active) Object.SetActive(active);
        if (lifeBar != null) lifeBar.SetTitleActive(active && IsShowTitle());
    }

    public override void PlayIdleAnim(bool isSyncSoul) => PlayAnim(mInfo.isBattleMode ? "astd" : "std", false, true);

    /// <summary>
    /// Models of players, heroes and souls run with another clip than those of monsters.
    /// </summary>
    public override void PlayRunAnim() => PlayAnim(IsPlayerModel() || IsHeroModel() || IsSoulModel() ? "arun" : "run", false, true);

    public override void Process(float deltaTime)
    {
        base.Process(deltaTime);
        HeadUp.UpdateLifeBar();
        if (curTarget != null && hateEffDown != null && hateEffDown.Prefab != null) TurnHateArrow(hateEffDown.Prefab, curTarget);
    }

    public override void Dead()
    {
        // Nothing is lost by returning: SetDelayDead(false) calls again if the monster is dead by
        // then.
        if (isDelayDead) return;
        // The blow of which it warns doesn't come any more.
        RemoveSkillAlarm();
        foreach (var effect in GetDeadEffectList()) AddEffectDelay(effect, 0, null);
        fsmManager.SetNextFsmStateType(FsmStateType.DEAD, false, null);
        mEffEngine!.End(BreakType.Dead);
        HideTargetImage();
    }

    public override void OnDead()
    {
        mEffEngine!.End(BreakType.Dead);
        SetActorActive(false);
        // Removal goes by id and comes last, after the effects have ended and the figure is
        // hidden.
        CharacterManager.Inst.RemoveActorAsync(mInfo.id);
    }

    public override void OnDestroyActor()
    {
        hateEffDown?.DestroyEffect();
        base.OnDestroyActor();
    }

    /// <param name="aim">Around whom the skill spreads; none for the monster itself.</param>
    void Warn(string name, float width, float range, Actor? aim)
    {
        // Stored before anything else, so that RemoveSkillAlarm finds the effect even if it has no
        // prefab. GetEffect has already named and created it but not started it.
        eff = EffectFactory.GetEffect(name, this);
        // The monster's own radius is added to both sides: range 5 and radius 1 give a depth of 6.
        eff.SetEffDefaultScale(new(width + Radius, 1, range + Radius));
        eff.Start();
        if (eff.Prefab is not { } mark) return;
        // In the picture he may stand beside the place from which he strikes.
        mark.Transform.SetParent(CharacterManager.Inst.ActorsNode);
        // Set after the change of parent, in world space, so the mark stays put when the monster
        // moves.
        mark.Transform.Position = (aim ?? this).ViewPos;
    }

    // The target of the hero whom the player leads shows whom it hates.
    void TurnHateArrow(RecycleObjectComponent arrow, Actor hated)
    {
        // A dead monster hates nobody, so its arrow goes even while it is still being looked at.
        if (mInfo.IsDead) arrow.SetActive(false);
        else if (BattleManager.Inst.playerFocusActor.OrNull()?.GetTarget() == this)
        {
            arrow.Transform.LookAt(hated.Transform.Position);
            arrow.SetActive(true);
        }
    }
}
