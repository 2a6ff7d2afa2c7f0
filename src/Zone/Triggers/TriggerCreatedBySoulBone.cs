namespace ZoneServerLib;

/// <summary>A trigger that a soul bone brings.</summary>
public class TriggerCreatedBySoulBone : BaseTrigger
{
    public TriggerCreatedBySoulBone(FieldObject owner, int triggerId) : base(owner, owner) =>
        Init(TriggerCreatedBySoulBoneLibrary.GetModel(triggerId), "create trigger created by soul bone {0} failed: no such trigger", triggerId);
}
