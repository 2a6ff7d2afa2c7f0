using Platform.Core;

namespace Gallery.Stages;

/// <summary>A stage that comes with a scene of its own and takes the place of the world.</summary>
public abstract class BuiltStage : StageScene
{
    protected static readonly int[] Heroes = [1001, 1002, 1003, 1004, 1005];

    protected abstract string Scene { get; }

    protected override void Build()
    {
        Build(null);
        SceneLoad load = null!;
        Do("call the stage", () => load = Scenes.Load(Scene, add: true));
        WaitUntil("it is there", () => load.Done);
        Do("hide the world as a full screen does", static () => UIManager.Inst.IsOpenMainCamera(false));
    }
}
