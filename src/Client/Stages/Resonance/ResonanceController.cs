namespace Resonance;

/// <summary>The stage that shows the heroes of a resonance side by side, with effects.</summary>
public class ResonanceController : Singleton<ResonanceController>
{
    public Camera? curCamera;
    /// <summary>A stand's position index is its place here.</summary>
    public ResonanceGrid[] positionGrid = [];
    public SceneObject? sceneEffectNode;
    public SceneObject? heroPoolNode;

    [Unbuilt] protected override void InitAwake() { }

    public void OpenResonanceScene() => Object.SetActive(true);
    public void CloseResonanceScene() => Object.SetActive(false);

    /// <param name="heroLineUp">Hero and form of each, in the order of the stands: "1203,0|1011,2".</param>
    [Unbuilt] public void InitLineupHero(string? heroLineUp) { }
    [Unbuilt] public ActorPreview? CreateHero(int index, int heroId, int godId) => null;
    [Unbuilt] public void RemoveHero(int heroId) { }
    [Unbuilt] public Transform? GetHeroTransformByHeroId(int heroId) => null;

    /// <summary>Fits the backdrop to the screen.</summary>
    [Unbuilt] public void UpdateOpaSize() { }
    [Unbuilt] public SceneObject? AddEffect(string effectName, Vector3 pos) => null;
    /// <summary>On every stand.</summary>
    [Unbuilt] public void AddUIEffect(string effectName, Vector3 pos) { }
}
