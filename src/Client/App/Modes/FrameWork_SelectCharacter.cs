/// <summary>The stage on which a character is made.</summary>
public class FrameWork_SelectCharacter : IFrameWork
{
    public override string ID => SceneType.SCENE_SELECT_CHARACTER;

    [Unbuilt] public override void BeginScene() { }
    [Unbuilt] public override void Process(float deltaTime) { }
    [Unbuilt] public override void EndScene() { }
}
