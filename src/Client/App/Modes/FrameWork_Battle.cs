/// <summary>A dungeon, played online or on this machine.</summary>
public class FrameWork_Battle : IFrameWork
{
    public override string ID => SceneType.SCENE_BATTLE;

    [Unbuilt] public override void BeginScene() { }
    [Unbuilt] public override void Process(float deltaTime) { }
    [Unbuilt] public override void EndScene() { }
}
