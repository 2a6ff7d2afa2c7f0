/// <summary>A battle soul of a previewed hero: released into view and recalled together with the hero's own poses.</summary>
public class BattleSoulActorPreview : BaseActor
{
    protected ActorPreview? owner;
    protected string mCurrentAnimID = "NONE";
    protected BattleSoulPreviewType soulType;
    protected int soulIndex;

    /// <summary>A release has finished; a recall leaves it as it is.</summary>
    [NotStored] public bool IsSoulActor { get; set; }
    /// <summary>The soul is released.</summary>
    [NotStored] public bool IsUseSoulActor { get; set; }

    /// <param name="index">0 or 1.</param>
    [Unbuilt]
    public void Init(ActorPreview owner, int index)
    {
        this.owner = owner;
        soulIndex = index;
    }

    /// <param name="soulModel">Row of "Model".</param>
    /// <param name="soundSoulModel">The row whose sounds it uses.</param>
    [Unbuilt] public void CreateSoulModel(string soulModel, string soundSoulModel, ActorPreviewShaderManager? sm, float scale) { }

    [Unbuilt] public void UseBattleSoulState(bool force) { }
    [Unbuilt] public void CancleBattleSoulState(bool force) { }
    /// <summary>Breaks everything off; the hero idles.</summary>
    [Unbuilt] public void ResetBattleSoulState() { }
    public void ResetCurAnim() => mCurrentAnimID = "NONE";

    [Unbuilt] public override float PlayAnim(string animID, bool isForced, bool isFromEngine) => 0;
}
