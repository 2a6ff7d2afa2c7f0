/// <summary>A kept battle, played again.</summary>
public class FrameWork_BattleVideo : IFrameWork
{
    public override string ID => SceneType.SCENE_BATTLE_VIDEO;

    [Unbuilt] public override void BeginScene() { }
    [Unbuilt] public override void Process(float deltaTime) { }
    [Unbuilt] public override void EndScene() { }
}
