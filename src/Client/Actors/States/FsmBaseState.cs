namespace BattleClientLib;

/// <summary>A state of an actor. One object serves every entry, so a state sets its fields anew in <see cref="Start"/>.</summary>
public class FsmBaseState
{
    protected readonly FsmStateType fsmStateType;
    protected readonly Actor owner;

    // The owner by its kind: one of them at most.
    protected readonly MonsterActor? monster;
    protected readonly HeroActor? hero;
    protected readonly PCActor? player;

    protected object? startParam;
    protected bool isEnd;
    protected FsmStateType next;

    /// <summary>Seconds, for states that count them.</summary>
    protected float elapsedTime;

    public FsmBaseState(Actor owner) : this(owner, FsmStateType.BASE) { }

    protected FsmBaseState(Actor owner, FsmStateType type)
    {
        (this.owner, fsmStateType) = (owner, type);
        switch (owner.Info.type)
        {
            case ActorType.Monster: monster = owner as MonsterActor; break;
            case ActorType.Hero: hero = owner as HeroActor; break;
            case ActorType.PC: player = owner as PCActor; break;
        }
    }

    public FsmStateType FsmStateType => fsmStateType;
    public bool IsEnd => isEnd;

    /// <summary>What a finished state proposes to its owner.</summary>
    public FsmStateType Next => next;
    public float ElapsedTime => elapsedTime;

    public virtual void Start(FsmStateType previous) { }

    public virtual void Update(float deltaTime) { }

    public virtual void End(FsmStateType nextType) { }

    public virtual void GoToNextState(FsmStateType type) => (next, isEnd) = (type, true);

    public void OnStart(FsmStateType previous, object? param)
    {
        (isEnd, elapsedTime, startParam) = (false, 0, param);
        Start(previous);
    }

    public void OnUpdate(float deltaTime)
    {
        if (!isEnd) Update(deltaTime);
    }

    public void OnEnd(FsmStateType nextType)
    {
        isEnd = true;
        End(nextType);
    }

    /// <summary>For the end of a clip, which may come after the next state has begun.</summary>
    protected void RestUnlessEnded()
    {
        if (!isEnd) owner.PlayIdleAnim(true);
    }

    /// <summary>The dead stay dead until they have hit points again.</summary>
    public bool CanStart(FsmBaseState current) => current.fsmStateType != FsmStateType.DEAD || owner.GetHp() > 0;

    /// <summary>Whether another state may take the place of this one before its time.</summary>
    public virtual bool GivesWay(FsmStateType nextType) => true;

    public int Compare(FsmStateType other) => GetPriority(fsmStateType) - GetPriority(other);

    public static int GetPriority(FsmStateType type) => type switch
    {
        FsmStateType.BASE => -1,
        FsmStateType.SKILL => 200,
        FsmStateType.REAL_BODY_RESET_CLIENT => 400,
        FsmStateType.DEAD or FsmStateType.MONSTER_BORN or FsmStateType.PC_BORN => 999,
        FsmStateType.RISE or FsmStateType.FALL => 1000,
        _ => 100,
    };
}
