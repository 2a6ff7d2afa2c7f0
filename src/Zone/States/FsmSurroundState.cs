namespace ZoneServerLib;

/// <summary>Steps aside for a bigger fighter before the cast.</summary>
/// <param name="lost">Where it goes without a living target.</param>
public abstract class FsmSurroundState(FieldObject owner, FsmStateType type, FsmStateType lost) : FsmBaseState(owner, type)
{
    /// <summary>How far it stands inside the range of its skill.</summary>
    protected const float DeltaLength = 0.1f;

    // Where the cast happens.
    Vec2 dest = Vec2.zero;
    FieldObject? target;

    public Skill? Skill { get; private set; }

    /// <summary>Goes on to the cast, unless the target has died meanwhile.</summary>
    public void Leave(FsmManager machine, FsmStateType search)
    {
        if (target is { IsDead: true }) machine.SetNextFsmStateType(search);
        else machine.SetNextFsmStateType(FsmStateType.SKILL, true, Skill);
    }

    protected override void Start(FsmStateType prevState)
    {
        if (startParam is not CShapeCustomExtend.Tuple<Vec2, FieldObject, Skill> param)
        {
            GoToNextState(lost);
            return;
        }
        (dest, target, Skill) = (param.Item1, param.Item2, param.Item3);
        if (Collides(target, dest))
        {
            StepAside(target, Skill);
            return;
        }
        Cast(target, Skill);
        StartWalking();
    }

    protected override void Update(float dt)
    {
        var arrived = owner.OnMove(dt);
        if (target == null || Skill == null || target.IsDead) GoToNextState(lost);
        else if (arrived && Collides(target, dest)) StepAside(target, Skill);
        else if (arrived) Cast(target, Skill);
    }

    protected override void GoToNextState(FsmStateType state)
    {
        if (!owner.IsMoving || owner.InBattle)
        {
            owner.OnMoveStop();
            owner.BroadCastStop();
        }
        base.GoToNextState(state);
    }

    protected override void End(FsmStateType nextState)
    {
        target = null;
        Skill = null;
        base.End(nextState);
    }

    protected abstract bool Collides(FieldObject target, Vec2 dest);

    /// <returns>A place around the target; the own position when all are taken.</returns>
    protected abstract Vec2 FindSpot(FieldObject target, Vec2 dest, Skill skill);

    void StepAside(FieldObject target, Skill skill)
    {
        var spot = FindSpot(target, dest, skill);
        if (spot == dest)
        {
            Cast(target, skill);
            return;
        }
        dest = spot;
        StartWalking();
    }

    void Cast(FieldObject target, Skill skill)
    {
        var aim = target.Position.Clone();
        skill.InitCastParam(aim - owner.Position, aim, target.InstanceId);
        GoToNextState(FsmStateType.SKILL);
    }

    void StartWalking()
    {
        // Whoever is held takes no new destination, and would seem to be on his way to the last one.
        if (!owner.CanMove()) owner.MoveHandler.InitPath(owner.Position, owner.Position, false);
        owner.SetDestination(dest, MoveType.COMMON);
        owner.OnMoveStart(1);
        if (!Vec2.VeryClose(owner.Position, dest)) owner.BroadCastMove();
    }
}
