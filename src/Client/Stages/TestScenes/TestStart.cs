/// <summary>Opens a place without login and loading, and steps its actors: never beside the modes of the game.</summary>
[RunOrder(PictureOrder.TestScene)]
public abstract class TestStart<T> : Singleton<T> where T : TestStart<T>
{
    /// <summary>Activated in this order.</summary>
    public List<SceneObject> objs = [];
    public CameraController? myCC;

    protected override void InitAwake()
    {
        ResManager.Inst.InitResData();
        foreach (var place in objs) place.SetActive(true);
        myCC = Transform.Find("Managers").OrNull()?.Object.Get<CameraController>();
    }

    protected override void OnUpdate() => CharacterManager.Inst.OrNull()?.OnProcess(Time.Delta);
}
