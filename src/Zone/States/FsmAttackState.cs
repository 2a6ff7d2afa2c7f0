namespace ZoneServerLib;

/// <summary>Closes in until a ready skill reaches its target.</summary>
/// <param name="surround">Where a skill with a target goes before the cast.</param>
/// <param name="idle">Where it goes when no ready skill has a target.</param>
public abstract class FsmAttackState(FieldObject owner, FsmStateType type, FsmStateType surround, FsmStateType idle)
    : FsmBaseState(owner, type)
{
    // Seconds between two looks at the aim.
    const float AimTick = 0.1f;

    FieldObject? target;
    Vec2 targetPos = Vec2.zero;
    bool chasing;

    public Skill? Skill { get; private set; }

    /// <summary>For the surround state: the own position, target and skill.</summary>
    public CShapeCustomExtend.Tuple<Vec2, FieldObject, Skill>? NextParam { get; private set; }

    protected override void Start(FsmStateType prevState)
    {
        chasing = false;
        if (FetchSkill() is not { } skill) GoToNextState(idle);
        else if (InSkillRange(skill)) ToSurroundOrSkill(skill);
        else
            StartChasing(skill);
    }

    protected override void Update(float dt)
    {
        if (chasing) owner.OnMove(dt);
        if (!Tick(dt, AimTick)) return;
        if (Skill != null && InSkillRange(Skill)) ToSurroundOrSkill(Skill);
        else if (CheckReturn()) GoToNextState(FsmStateType.MONSTER_RETURN);
        else if (FetchSkill() is { } skill) StartChasing(skill);
        else
            GoToNextState(idle);
    }

    protected override void GoToNextState(FsmStateType state)
    {
        base.GoToNextState(state);
        if (chasing) StopChasing();
    }

    protected override void End(FsmStateType nextState)
    {
        Skill = null;
        target = null;
        NextParam = null;
        base.End(nextState);
    }

    /// <summary>Monsters go home when they are drawn too far away.</summary>
    protected virtual bool CheckReturn() => false;

    Skill? FetchSkill()
    {
        if (owner.SkillEngine is not { } engine || !engine.TryFetchOneSkill(out var skill, out target, out var aim))
            return Skill = null;
        targetPos = aim ?? Vec2.zero;
        return Skill = skill;
    }

    float Reach(Skill skill) => (target?.Radius ?? 0) + owner.Radius + skill.SkillModel.CastRange;

    bool InSkillRange(Skill skill) => Vec2.InRange(owner.Position, targetPos, Reach(skill));

    void ToSurroundOrSkill(Skill skill)
    {
        skill.InitCastParam(targetPos - owner.Position, targetPos, target?.InstanceId ?? 0);
        if (target == null)
        {
            GoToNextState(FsmStateType.SKILL);
            return;
        }
        NextParam = CShapeCustomExtend.Tuple.Create(owner.Position.Clone(), target, skill);
        GoToNextState(surround);
    }

    void StartChasing(Skill skill)
    {
        chasing = true;
        var way = targetPos - owner.Position;
        var distance = way.magnitude;
        var spare = Reach(skill) - distance;
        // A newly chosen skill may reach already; a vector divided by 0 stays what it is.
        owner.SetDestination(
            spare > 0 ? owner.Position + way * (spare + 0.1f) / distance : targetPos, MoveType.COMMON);
        owner.OnMoveStart(1);
        owner.BroadCastMove();
    }

    void StopChasing()
    {
        chasing = false;
        owner.OnMoveStop();
        owner.BroadCastStop();
    }
}
