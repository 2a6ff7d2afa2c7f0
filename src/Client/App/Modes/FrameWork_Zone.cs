/// <summary>The open world.</summary>
public class FrameWork_Zone : IFrameWork
{
    public override string ID => SceneType.SCENE_ZONE;

    [Unbuilt] public override void BeginScene() { }
    [Unbuilt] public override void Process(float deltaTime) { }
    [Unbuilt] public override void EndScene() { }
}
