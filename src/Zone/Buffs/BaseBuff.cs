namespace ZoneServerLib;

/// <summary>A timed effect of one fighter on another.</summary>
/// <remarks>
/// A kind listens to events from its constructor on and must stop in <see cref="End"/>, where it also takes back
/// what it gave. In the step in which a condition ends the buff, <see cref="Update"/> still runs.
/// </remarks>
public partial class BaseBuff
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

    /// <summary>An empty cell reads as the smallest integer.</summary>
    public int MaxPileNum => Math.Max(buffModel.MaxPileNum, 0);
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

    public BaseBuff(FieldObject caster, FieldObject owner, int skillLevel, BuffModel buffModel)
    {
        this.caster = caster;
        this.owner = owner;
        this.skillLevel = skillLevel;
        this.buffModel = buffModel;
        InitParams();
        elapsedTime = deltaTime;
        if (!buffModel.DispatchCureSKillMsg) return;
        caster.DispatchCastCureSkillMsg([owner]);
        caster.DispatchSkillAddCureBuffMsg(owner);
    }

    void InitParams()
    {
        var bonus = (int)(caster.GetNatureValue(buffModel.NatureType) * (buffModel.NatureRatio * 0.0001f));
        m = (int)Scale(buffModel.M) + bonus;
        r = buffModel.R;
        s = Scale(buffModel.S);
        x = (int)Scale(buffModel.X);
        d = buffModel.D;
        n = (int)Scale(buffModel.N) + bonus;
        deltaTime = buffModel.DeltaTime;
        c = Scale(buffModel.C) + bonus;
    }

    float Scale(KeyValuePair<float, float> growth) => growth.Key * skillLevel + growth.Value;

    /// <summary>Rolls the chance; each call is a draw and may raise an event.</summary>
    public bool ProbabilityHappened()
    {
        if (x < 1 || x <= 9999 && x < RAND.Range(1, 10000)) return false;
        if (owner.SubcribedMessage(TriggerMessageType.BuffHappend))
            owner.DispatchMessage(TriggerMessageType.BuffHappend, null);
        return true;
    }

    protected void AddListener(TriggerMessageType messageType, Action<object?> callback)
    {
        if (messageType != TriggerMessageType.None) owner.GetDispatcher()?.AddListener(messageType, callback);
    }

    protected void RemoveListener(TriggerMessageType messageType, Action<object?> callback)
    {
        if (messageType != TriggerMessageType.None) owner.GetDispatcher()?.RemoveListener(messageType, callback);
    }
}
