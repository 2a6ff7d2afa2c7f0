namespace ZoneServerLib;

/// <summary>Applies what soul bones bring, once and for the whole battle.</summary>
public static class SoulBoneSpecUtil
{
    public static void DoEffect(List<SoulBoneSpecModel> specs, FieldObject obj)
    {
        foreach (var spec in specs)
            DoEffect(spec, obj);
    }

    public static void DoEffect(SoulBoneSpecModel model, FieldObject? owner)
    {
        if (owner == null) return;
        if (model.Type == SoulBoneSpecType.AddTrigger) AddTrigger(model, owner);
        else
            // Both families number the effects they share alike.
            SpecEffect.Apply(owner, (SoulRingSpecType)model.Type, model.Param1,
                (int)(model.Param2.Key * model.growth + model.Param2.Value), (int)model.growth);
    }

    static void AddTrigger(SoulBoneSpecModel model, FieldObject owner)
    {
        var trigger = new TriggerCreatedBySoulBone(owner, model.Param1);
        // With its fraction: whoever reads it as a level takes such a growth for 0.
        trigger.RecordFixedParam(TriggerParamKey.CreatedBySkillLevel, model.growth);
        trigger.RecordFixedParam(TriggerParamKey.CreatedBySkillLevelGrowth, model.growth);
        owner.AddTrigger(trigger);
    }
}
