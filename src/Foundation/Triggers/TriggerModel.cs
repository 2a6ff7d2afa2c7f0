using System.Collections.Generic;
using CommonUtility;
using DataProperty;

namespace ServerModels;

/// <summary>A rule of a fighter or a map: on a message, when the conditions hold, run the handlers.</summary>
/// <remarks>All trigger tables have these columns. An unused condition or handler holds 0; an empty cell is not 0.</remarks>
public class TriggerModel
{
    public int Id { get; }

    /// <summary>Some names select a formula of their own.</summary>
    public string Name { get; }
    public TriggerMessageType MessageType { get; }
    public TriggerCondition TriggerCondition_1 { get; }
    public string ConditionParam_1 { get; }
    public TriggerCondition TriggerCondition_2 { get; }
    public string ConditionParam_2 { get; }
    public TriggerCondition TriggerCondition_3 { get; }
    public string ConditionParam_3 { get; }
    public TriggerConditionCombine ConditionCombine { get; }

    /// <summary>Growth and base of the chance, in ten-thousandths.</summary>
    public KeyValuePair<float, float> Probability { get; }
    public TriggerHandleFrequence HandleFrequence { get; }
    public TriggerHandlerType HandlerType_1 { get; }
    public string HandlerParam_1 { get; }
    public TriggerHandlerType HandlerType_2 { get; }
    public string HandlerParam_2 { get; }
    public TriggerHandlerType HandlerType_3 { get; }
    public string HandlerParam_3 { get; }

    /// <summary>Seconds from the creation to the first time it can fire.</summary>
    public float EffectiveTime { get; }

    /// <summary>Seconds between two times the conditions may pass.</summary>
    public float CoolDowns { get; }

    public TriggerModel(Data data)
    {
        Id = data.ID;
        Name = data.Name;
        MessageType = (TriggerMessageType)data.GetInt("MessageType");
        TriggerCondition_1 = (TriggerCondition)data.GetInt("TriggerCondition_1");
        ConditionParam_1 = data.GetString("ConditionParam_1");
        TriggerCondition_2 = (TriggerCondition)data.GetInt("TriggerCondition_2");
        ConditionParam_2 = data.GetString("ConditionParam_2");
        TriggerCondition_3 = (TriggerCondition)data.GetInt("TriggerCondition_3");
        ConditionParam_3 = data.GetString("ConditionParam_3");
        ConditionCombine = (TriggerConditionCombine)data.GetInt("ConditionCombine");
        Probability = StringSplit.ParseToFloatPair(data.GetString("Probability"));
        HandleFrequence = (TriggerHandleFrequence)data.GetInt("HandleFrequence");
        HandlerType_1 = (TriggerHandlerType)data.GetInt("HandlerType_1");
        HandlerParam_1 = data.GetString("HandlerParam_1");
        HandlerType_2 = (TriggerHandlerType)data.GetInt("HandlerType_2");
        HandlerParam_2 = data.GetString("HandlerParam_2");
        HandlerType_3 = (TriggerHandlerType)data.GetInt("HandlerType_3");
        HandlerParam_3 = data.GetString("HandlerParam_3");
        EffectiveTime = data.GetFloat("EffectiveTime");
        CoolDowns = data.GetFloat("CoolDowns");
    }
}
