namespace ZoneServerLib;

/// <summary>A rule: on a message, if its conditions hold, run its handlers.</summary>
/// <remarks>
/// Messages come inside the raiser's call, so a handler can set off its own trigger again. What the listener notes
/// stays until the conditions have passed once, whether or not the dice then allow the handlers to run.
/// </remarks>
public partial class BaseTrigger
{
    // Handlers that set each other off without end would take the whole process down.
    const int MaxDepth = 50;
    static int depth;

    protected readonly FieldObject? owner;
    protected readonly FieldObject? caster;

    BaseTriLnr? listener;
    readonly List<BaseTriCon> conditionList = [];
    // Those of the list above that are asked in each step; most triggers have none.
    BaseTriCon[] timed = [];
    readonly List<BaseTriHdl> handlerList = [];
    TriggerConditionCombine conditionCombine;
    TriggerHandleFrequence handlerFrequence;
    float triggerTime = 0.5f;
    float triggerPassTime = 0.5f;
    bool handled;

    /// <summary>None for a trigger of a map.</summary>
    public FieldObject? Owner => owner;

    /// <summary>Whose skill made the trigger; the owner itself for its own triggers.</summary>
    public FieldObject? Caster => caster;

    /// <summary>None when the table has no such row or a broken one: such a trigger never fires.</summary>
    public TriggerModel? Model { get; set; }
    public TriggerState State { get; private set; }

    /// <summary>The map the trigger acts in.</summary>
    public virtual FieldMap? CurMap => owner?.CurrentMap;

    /// <summary>For a trigger of a map, which has no owner.</summary>
    public BaseTrigger() { }

    public BaseTrigger(FieldObject? owner, FieldObject? caster)
    {
        this.owner = owner;
        this.caster = caster;
    }

    /// <summary>Where the listener hears.</summary>
    public virtual MessageDispatcher? GetMessageDispatcher() => owner?.GetDispatcher();

    public void Start() => State = TriggerState.Start;

    public void Stop() => State = TriggerState.Stop;

    public void Update(float dt)
    {
        if (triggerPassTime < triggerTime) triggerPassTime += dt;
        if (State == TriggerState.Stop) return;
        foreach (var condition in timed)
            condition.Update(dt);
    }

    /// <summary>One chance to fire.</summary>
    public void TryHandle()
    {
        if (State == TriggerState.Stop)
        {
            ResetConditons();
            ResetParams();
            return;
        }
        if (handled && handlerFrequence == TriggerHandleFrequence.Once || triggerPassTime < triggerTime || !CheckCondition())
            return;
        if (ProbabilityHappened()) Handle();
        triggerTime = Model?.CoolDowns ?? 0;
        triggerPassTime = 0;
        ResetConditons();
        ResetParams();
        if (handled && handlerFrequence == TriggerHandleFrequence.Once) owner?.TriggerMng?.RemoveTrigger(this);
    }

    public bool CheckCondition()
    {
        if (conditionList.Count == 0) return true;
        if (conditionCombine is not (TriggerConditionCombine.Or or TriggerConditionCombine.And)) return false;
        // The first answer that decides ends the test: a later condition may count its questions.
        var decides = conditionCombine == TriggerConditionCombine.Or;
        foreach (var condition in conditionList)
            if (condition.Check() == decides) return decides;
        return !decides;
    }

    public virtual bool ProbabilityHappened() => Model is { Probability.Value: var chance }
        && (chance >= 10000 || (int)chance >= RAND.Range(1, 10000));

    /// <summary>The chance of a trigger that grows with a level.</summary>
    protected bool ProbabilityHappened(int level)
    {
        if (Model == null) return false;
        var chance = TriggerCreatedBySkillCalculator.CalcProbability(Model.Name, level, Model.Probability);
        return chance > 9999 || chance > 0 && chance >= RAND.Range(1, 10000);
    }

    public virtual void Handle()
    {
        handled = true;
        if (depth >= MaxDepth)
        {
            Log.Alert("{0} {1} {2}: triggers set each other off without end", GetType().Name, Model?.Id, Model?.Name);
            return;
        }
        depth++;
        try
        {
            foreach (var handler in handlerList)
                handler.Handle();
        }
        finally
        {
            depth--;
        }
    }

    /// <summary>Takes the trigger out of service.</summary>
    public void Reset()
    {
        RemoveListener();
        ResetParams();
        ResetConditons();
    }

    public void RemoveListener() => listener?.RemoveListener();

    public void ResetConditons()
    {
        foreach (var condition in conditionList)
            condition.Reset();
    }
}
