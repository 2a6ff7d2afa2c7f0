/// <summary>Logs the material of every mesh in the scene when A is pressed. For test scenes.</summary>
public class CheckMaterial : Script
{
    public void GetObjMaterial()
    {
        foreach (var renderer in Objects.FindComponents<MeshRenderer>())
            EngineLog.Info($"==== ObjName: ==== {renderer.Name}\n== material: == {renderer.SharedMaterial.OrNull()?.Name}");
    }

    protected override void OnStart() => Objects.KeepOverScenes(Object);

    protected override void OnUpdate()
    {
        if (Screen.Input.WentDown(Key.A)) GetObjMaterial();
    }
}
