/*
 * Turns a table row into a working trigger: a listener, up to three conditions, up to three
 * handlers and the waiting times. Subclasses look up their row and call the guarded Init from
 * their constructors, which passes a good row on to the public one. CalcParam lets a subclass
 * scale the row's numbers.
 */
namespace ZoneServerLib;

public partial class BaseTrigger
{
    /// <summary>Builds listener, conditions and handlers. Record the fixed parameters before: their constructors read them.</summary>
    public void Init(TriggerModel model)
    {
        // Set before the parts are made, because overrides of CalcParam look up their formula by
        // the Model's name.
        Model = model;
        listener = TriggerListenerFactory.CreateTriggerListener(this, model.MessageType);
        AddCondition(model.TriggerCondition_1, model.ConditionParam_1);
        AddCondition(model.TriggerCondition_2, model.ConditionParam_2);
        AddCondition(model.TriggerCondition_3, model.ConditionParam_3);
        conditionCombine = model.ConditionCombine;
        handlerFrequence = model.HandleFrequence;
        AddHandler(model.HandlerType_1, model.HandlerParam_1);
        AddHandler(model.HandlerType_2, model.HandlerParam_2);
        AddHandler(model.HandlerType_3, model.HandlerParam_3);
        // With an effective time of 5 and a cooldown of 8, the first firing waits until Update has
        // added up 5. Without an effective time both fields hold the cooldown, so it can fire at
        // once. TryHandle sets the later waits to the cooldown.
        triggerTime = model.EffectiveTime != 0 ? model.EffectiveTime : model.CoolDowns;
        triggerPassTime = model.EffectiveTime != 0 ? 0 : model.CoolDowns;
    }

    /// <summary>A missing or broken row costs this trigger alone: it stays empty.</summary>
    /// <param name="missing">What to log without a row.</param>
    protected void Init(TriggerModel? model, string missing, int triggerId)
    {
        if (model == null)
        {
            Log.Warn(missing, triggerId);
            return;
        }
        try
        {
            Init(model);
        }
        catch (Exception error) when (error is FormatException or OverflowException or IndexOutOfRangeException or ArgumentException)
        {
            Log.Warn("{0} {1}: bad parameter in its row: {2}", GetType().Name, triggerId, error.Message);
            // The listener already hears; an empty trigger must not.
            Reset();
            conditionList.Clear();
            timed = [];
            handlerList.Clear();
            // With the conditions gone CheckCondition would pass, so it is the missing Model that
            // makes ProbabilityHappened refuse.
            Model = null;
        }
    }

    void AddCondition(TriggerCondition condition, string param)
    {
        // An unused slot in the row holds 0 and adds nothing.
        if (condition == 0) return;
        var made = TriggerConditionFactory.CreateTriggerCondition(this, condition, param);
        conditionList.Add(made);
        if (made.IsTimed) timed = [.. timed, made];
    }

    void AddHandler(TriggerHandlerType type, string param)
    {
        if (type != 0) handlerList.Add(TriggerHandlerFactory.CreateTriggerHandler(this, type, param));
    }

    public virtual int CalcParam(TriggerHandlerType handlerType, int param) => param;

    public virtual int CalcParam(TriggerCondition condition, int param) => param;

    /// <returns>Growth times level plus base.</returns>
    public virtual float CalcParam(TriggerHandlerType handlerType, KeyValuePair<float, float> growth, int level) =>
        level * growth.Key + growth.Value;

    /// <summary>
    /// Growth 2, base 10 and level 3 give 16.
    /// </summary>
    public virtual float CalcParam(float growth, float baseValue, float level) => growth * level + baseValue;
}
