using System.Collections.Generic;
using CommonUtility;
using DataProperty;

namespace ServerModels;

/// <summary>The rules of one buff. Its float pairs hold the growth per skill level and the base.</summary>
public class BuffModel
{
    public int Id { get; }

    /// <summary>Some names select a formula of their own.</summary>
    public string Name { get; }
    public BuffOverlayType OverlayType { get; }
    public BuffType BuffType { get; }
    public BuffRefuseReplace RefuseReplaceType { get; }
    public BuffSpecConType SpecConType { get; }
    public bool Debuff { get; }
    public bool CleanUp { get; }
    public bool Dispel { get; }
    public TriggerMessageType MessageType { get; }
    public KeyValuePair<float, float> M { get; }
    public float R { get; }

    /// <summary>Duration in seconds.</summary>
    public KeyValuePair<float, float> S { get; }
    public KeyValuePair<float, float> X { get; }
    public float D { get; }
    public KeyValuePair<float, float> N { get; }

    /// <summary>Seconds between two periodic effects.</summary>
    public float DeltaTime { get; }
    public KeyValuePair<float, float> C { get; }

    /// <summary>Share of the owner's hit points, in ten-thousandths, that <see cref="SpecConType"/> tests.</summary>
    public float SpecParam { get; }

    /// <summary>Takes control from the owner, who may be protected against that.</summary>
    public bool ControlledBuff { get; }

    /// <summary>The caster's attribute that strengthens the buff.</summary>
    public NatureType NatureType { get; }

    /// <summary>Share of that attribute, in ten-thousandths.</summary>
    public int NatureRatio { get; }
    public bool Notify { get; }
    public bool DispatchCureSKillMsg { get; }
    public int MaxPileNum { get; }

    public BuffModel(Data data)
    {
        Id = data.ID;
        Name = data.Name;
        OverlayType = (BuffOverlayType)data.GetInt("OverlayType");
        BuffType = (BuffType)data.GetInt("BuffType");
        RefuseReplaceType = (BuffRefuseReplace)data.GetInt("RefuseReplaceType");
        SpecConType = (BuffSpecConType)data.GetInt("SpecConType");
        Debuff = data.GetBoolean("Debuff");
        CleanUp = data.GetBoolean("CleanUp");
        Dispel = data.GetBoolean("Dispel");
        MessageType = (TriggerMessageType)data.GetInt("MessageType");
        M = StringSplit.ParseToFloatPair(data.GetString("m"));
        R = data.GetFloat("r");
        S = StringSplit.ParseToFloatPair(data.GetString("s"));
        X = StringSplit.ParseToFloatPair(data.GetString("x"));
        D = data.GetFloat("d");
        N = StringSplit.ParseToFloatPair(data.GetString("n"));
        DeltaTime = data.GetFloat("DeltaTime");
        C = StringSplit.ParseToFloatPair(data.GetString("c"));
        SpecParam = data.GetFloat("SpecParam");
        var nature = data.GetString("NatureRatio").Split(':');
        if (nature.Length == 2 && Parse.TryInt(nature[0], out var type) && Parse.TryInt(nature[1], out var ratio))
        {
            NatureType = (NatureType)type;
            NatureRatio = ratio;
        }
        Notify = data.GetBoolean("Notify");
        DispatchCureSKillMsg = data.GetBoolean("DispatchCureSKillMsg");
        MaxPileNum = data.GetInt("MaxPileNum");
        ControlledBuff = BuffType is BuffType.Dizzy or BuffType.Silent or BuffType.Fixed or BuffType.Disarm;
    }
}
