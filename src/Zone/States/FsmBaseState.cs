namespace ZoneServerLib;

/// <summary>One state of a fighter. The same object serves every visit: start each from a clean slate.</summary>
/// <remarks>A finished state stays current, without updates, until another one replaces it.</remarks>
public class FsmBaseState
{
    protected readonly FieldObject owner;

    /// <summary>The owner by its kind; the other two are none.</summary>
    protected readonly Monster? monster;
    protected readonly Hero? hero;
    protected readonly PlayerChar? player;

    protected object? startParam;
    protected bool isEnd;

    /// <summary>What the state asks for when it ends by <see cref="GoToNextState"/>.</summary>
    protected FsmStateType next;

    /// <summary>Seconds; states also use it as their own tick.</summary>
    protected float elapsedTime;

    public FsmStateType FsmStateType { get; }
    public bool IsEnd => isEnd;
    public FsmStateType Next => next;
    public float ElapsedTime => elapsedTime;

    public FsmBaseState(FieldObject owner, FsmStateType fsmStateType = FsmStateType.BASE)
    {
        this.owner = owner;
        FsmStateType = fsmStateType;
        switch (owner.FieldObjectType)
        {
            case TYPE.MONSTER: monster = (Monster)owner; break;
            case TYPE.HERO: hero = (Hero)owner; break;
            case TYPE.PC: player = (PlayerChar)owner; break;
        }
    }

    public void OnStart(FsmStateType prevState, object? param)
    {
        isEnd = false;
        elapsedTime = 0;
        startParam = param;
        Start(prevState);
    }

    public void OnUpdate(float dt)
    {
        if (!isEnd) Update(dt);
    }

    public void OnEnd(FsmStateType nextState)
    {
        isEnd = true;
        startParam = null;
        End(nextState);
    }

    protected virtual void Start(FsmStateType prevState) { }

    protected virtual void Update(float dt) { }

    protected virtual void End(FsmStateType nextState) => startParam = null;

    /// <returns>Whether the period is over; the next one begins.</returns>
    protected bool Tick(float dt, float period)
    {
        elapsedTime += dt;
        if (elapsedTime < period) return false;
        elapsedTime = 0;
        return true;
    }

    protected virtual void GoToNextState(FsmStateType state)
    {
        next = state;
        isEnd = true;
    }

    /// <summary>The dead stay dead in a dungeon, unless they are being revived.</summary>
    public bool CanStart(FsmBaseState current) =>
        current.FsmStateType != FsmStateType.DEAD || !owner.InDungeon || owner.IsReviving;

    public int Compare(FsmStateType other) => GetPriority(FsmStateType) - GetPriority(other);

    public int GetPriority(FsmStateType type) => type switch
    {
        FsmStateType.BASE => -1,
        FsmStateType.DEAD => 999,
        _ => 100,
    };
}
