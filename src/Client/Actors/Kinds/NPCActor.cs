/// <summary>A figure of the world without a player: it talks, guards a door to another zone, or follows the player.</summary>
public class NPCActor : Actor
{
    /// <summary>Squared distance within which the player stands in a door.</summary>
    public static float TRANSFERDOOR_TRIGGER_DIS_POWER = 6;

    static NPCActor() => Statics.Reset(typeof(NPCActor));

    /// <summary>The title comes and goes with the figure.</summary>
    public bool IsShowNpcTitle = true;

    /// <summary>For figures that stand in a scene's template.</summary>
    public bool isEditorCreate, isEditorVisible = true;

    Actor? followTarget;

    public NPCInfo? mNPCInfo => (NPCInfo?)mInfo;

    [Unbuilt] public void CheckVisible() { }

    [Unbuilt] public void TransferDoorDetection() { }

    [Unbuilt] public void SetFollowTarget(Actor? target) => followTarget = target;

    public Actor? GetFollowTarget() => followTarget.OrNull();

    [Unbuilt] public void SetNPCTitleActive(bool isShow) { }

    [Unbuilt] public void SetNpcTaskTip(int taskId, TaskTipState state) { }

    [Unbuilt] protected override void InitModelData() => base.InitModelData();

    [Unbuilt] protected override void InitFSM() => base.InitFSM();

    [Unbuilt] public override void FsmAIUpdate() => base.FsmAIUpdate();

    [Unbuilt] public override void BuildActor() => base.BuildActor();

    [Unbuilt] public override void SetActorActive(bool active) => base.SetActorActive(active);

    [Unbuilt] public override void PlayIdleAnim(bool isSyncSoul) => base.PlayIdleAnim(isSyncSoul);

    [Unbuilt] public override void PlayRunAnim() => base.PlayRunAnim();

    [Unbuilt] public override void Process(float deltaTime) => base.Process(deltaTime);

    [Unbuilt] protected override void ProcessCustomComponent() => base.ProcessCustomComponent();
}
