/// <summary>Connects to the login server and opens its panel.</summary>
public class FrameWork_Login : IFrameWork
{
    public override string ID => SceneType.SCENE_LOGIN;

    [Unbuilt] public override void BeginScene() { }
    [Unbuilt] public override void Process(float deltaTime) { }
    [Unbuilt] public override void EndScene() { }
}
