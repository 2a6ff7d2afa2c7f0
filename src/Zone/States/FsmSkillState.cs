namespace ZoneServerLib;

/// <summary>The timeline of one cast.</summary>
/// <remarks>Everything it sets off can end the cast, or the fight, before it returns.</remarks>
public partial class FsmSkillState(FieldObject owner) : FsmBaseState(owner, FsmStateType.SKILL)
{
    // Seconds.
    float skillDelayTime;
    float skillEffectTime;

    // Still to come.
    int skillEffectCount;
    bool isFirstEffect = true;
    bool started;

    public Skill? Skill { get; protected set; }
    public int SkillId { get; protected set; }

    /// <summary>Seconds left; 0 ends the cast at the next update.</summary>
    public float LeftTime { get; set; }

    protected override void Start(FsmStateType prevState)
    {
        Skill = startParam as Skill;
        if (Skill is not { } skill)
        {
            isEnd = true;
            return;
        }
        SkillId = skill.Id;
        if (owner.AutoAI) owner.SkillEngine?.SkillStarted(skill.Id);
        var model = skill.SkillModel;
        skillDelayTime = model.DelayTime;
        LeftTime = model.DuringTime;
        skillEffectTime = model.EffectTime;
        skillEffectCount = model.EffectCount;
        started = false;
        isFirstEffect = true;
        CheckStart(skill);
        if (model.Alarm) BroadCastAlarm(skill);
        AdjustEffectTime(model);
        owner.SkillManager?.StartCasting(skill);
    }

    protected override void Update(float dt)
    {
        if (Skill is not { } skill)
        {
            isEnd = true;
            return;
        }
        skillDelayTime -= dt;
        LeftTime -= dt;
        skillEffectTime -= dt;
        CheckStart(skill);
        if (skillEffectCount > 0 && skillEffectTime <= 0) DoEffect(skill);
        if (LeftTime <= 0) isEnd = true;
    }

    protected override void End(FsmStateType nextState)
    {
        // Emptied first: what the news sets off may come back here.
        var skill = Skill;
        var isInVain = started && isFirstEffect && skillEffectCount > 0;
        Skill = null;
        skillEffectCount = 0;
        LeftTime = 0;
        isFirstEffect = true;
        if (skill != null)
        {
            Tell(TriggerMessageType.SkillEnd, skill.Id);
            Tell(TriggerMessageType.SkillTypeEnd, (int)skill.SkillModel.Type);
            // The buff that ends the real body would have come with the first effect.
            if (isInVain && skill.IsBodySkill()) owner.DisableRealBody();
        }
        base.End(nextState);
    }

    void CheckStart(Skill skill)
    {
        if (started || skillDelayTime > 0) return;
        started = true;
        if (skill.IsBodySkill()) owner.EnableRealBody();
        BroadCastStart(skill);
        owner.DispatchSkillStartMsg(skill.SkillModel, skill.CastTargetId);
        Log.Debug("instance {0} skill {1} start in fsm skill state", owner.InstanceId, skill.Id);
    }

    void DoEffect(Skill skill)
    {
        var model = skill.SkillModel;
        if (isFirstEffect)
        {
            owner.DispatchSkillEffMsg(skill.Id);
            owner.DisPatchSkillCastCountMsg(skill);
        }
        owner.SkillEffect(skill, model.EffectCount - skillEffectCount, skillEffectCount < 2, isFirstEffect);
        if (Skill != skill) return;
        skillEffectCount--;
        skillEffectTime = model.EffectTime;
        isFirstEffect = false;
        AdjustEffectTime(model);
    }

    /// <summary>Several effects can each have a time of their own; the others keep the common one.</summary>
    void AdjustEffectTime(SkillModel model)
    {
        var index = model.EffectCount - skillEffectCount;
        if (model.EffectCount > 1 && index < model.MultipleTime.Count) skillEffectTime = model.MultipleTime[index];
    }

    void Tell(TriggerMessageType type, int value)
    {
        if (owner.SubcribedMessage(type)) owner.DispatchMessage(type, value);
    }
}
