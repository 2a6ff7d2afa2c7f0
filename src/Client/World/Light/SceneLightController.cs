/// <summary>Darkens the materials of a map and brings them back.</summary>
public class SceneLightController : Singleton<SceneLightController>
{
    public enum SceneLightState
    {
        NONE = 0,
        TO_DARK = 1,
        TO_ORIGINAL = 2,
    }

    public Color sceneDarkColor = Color.Black;
    /// <summary>Seconds.</summary>
    public float transitionTime = 1;

    [Unbuilt] public void InitMapMaterials(SceneObject mapRoot) { }
    [Unbuilt] public void SceneToDark() { }
    [Unbuilt] public void SceneToLight() { }
    [Unbuilt] public void Clear() { }
}
