namespace ZoneServerLib;

/// <summary>A timed effect of one fighter on another.</summary>
/// <remarks>
/// A kind listens to events from its constructor on and must stop in <see cref="End"/>, where it also takes back
/// what it gave. In the step in which a condition ends the buff, <see cref="Update"/> still runs.
/// </remarks>
public class BaseBuff
{
    protected readonly FieldObject owner;
    protected readonly FieldObject caster;
    protected readonly BuffModel buffModel;

    /// <summary>An integer, kept as a float for the arithmetic.</summary>
    protected readonly float skillLevel;

    /// <summary>Seconds since the last tick. It starts at <see cref="deltaTime"/>, so the first update ticks.</summary>
    protected float elapsedTime;
    protected float keepTime;
    protected bool isEnd;

    /// <summary>For kinds that act only once.</summary>
    protected bool happened;
    protected int m;
    protected float r;

    /// <summary>Duration in seconds.</summary>
    protected float s;

    /// <summary>A chance in ten-thousandths, unless the kind says otherwise.</summary>
    protected int x;
    protected float d;
    protected int n;
    protected float deltaTime;
    protected float c;
    protected int pileNum = 1;

    public BuffModel Model => buffModel;
    public FieldObject Caster => caster;
    public FieldObject Owner => owner;
    public int Id => buffModel.Id;
    public string Name => buffModel.Name;
    public BuffType BuffType => buffModel.BuffType;
    public BuffRefuseReplace RefuseRepalceType => buffModel.RefuseReplaceType;
    public BuffSpecConType SpecConType => buffModel.SpecConType;
    public bool Debuff => buffModel.Debuff;
    public bool CleanUp => buffModel.CleanUp;
    public bool Dispel => buffModel.Dispel;
    public bool ControlledBuff => buffModel.ControlledBuff;
    public int MaxPileNum => buffModel.MaxPileNum;
    public float KeepTime => keepTime;
    public float LeftTime => s - keepTime;
    public bool IsEnd => isEnd;
    public int M => m;
    public float R => r;
    public float S => s;
    public int X => x;
    public float D => d;
    public int N => n;
    public float DeltaTime => deltaTime;
    public float C => c;
    public int PileNum => pileNum;

    public BaseBuff(FieldObject caster, FieldObject owner, int skillLevel, BuffModel buffModel) => throw new NotImplementedException();

    protected virtual void Start() { }

    protected virtual void Update(float dt) { }

    protected virtual void SendBuffEndMsg() => throw new NotImplementedException();

    /// <param name="addNum">May be 0 or negative.</param>
    protected virtual void Pile(int addNum) { }

    protected virtual void End() { }

    public virtual void SpecLogic(object? param) { }

    protected virtual void UpdateBySpecialCondition() => throw new NotImplementedException();

    public void OnStart() => throw new NotImplementedException();

    public void OnUpdate(float dt) => throw new NotImplementedException();

    public void OnEnd() => throw new NotImplementedException();

    /// <summary>Rolls the chance; each call is a draw and may raise an event.</summary>
    public bool ProbabilityHappened() => throw new NotImplementedException();

    protected void AddListener(TriggerMessageType messageType, Action<object?> callback) => throw new NotImplementedException();

    protected void RemoveListener(TriggerMessageType messageType, Action<object?> callback) => throw new NotImplementedException();

    public void SetBuffDuringTime(float time) => s = time;

    public void AddTime(float time) => s += time;

    public void ResetTime() => throw new NotImplementedException();

    public void SetDamage(int damage) => m = damage;

    public void SetParamN(int cure) => n = cure;

    public void SetParamC(float value) => c = value;

    public void AddParamC(float value) => c += value;

    public void SetPileNum(int value) => pileNum = value;

    public void AddPileNum(int value) => throw new NotImplementedException();
}
