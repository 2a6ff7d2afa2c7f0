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

    // May be the map's own list: let go of it, never empty it, or the map can't restore its colours.
    List<Material> mats = [];
    Color sceneColor = Color.Clear;
    SceneLightState lightState;
    float transitionStartTime;

    /// <summary>Darkened, or about to be.</summary>
    internal bool IsDark { get; private set; }

    public void InitMapMaterials(SceneObject mapRoot)
    {
        (mats, lightState, IsDark) = ([], SceneLightState.NONE, false);
        if (mapRoot.GetInChildren<MapMaterials>(true) is { } map) mats = map.mats;
        else
        {
            foreach (var renderer in mapRoot.AllInChildren<Renderer>(true))
                foreach (var material in renderer.Materials)
                    if (material != null) mats.Add(material);
        }
        if (mats.Count > 0) sceneColor = mats[0].Color;
    }

    // Each begins at its own colour, whatever shows now.
    public void SceneToDark() => Begin(SceneLightState.TO_DARK);
    public void SceneToLight() => Begin(SceneLightState.TO_ORIGINAL);

    public void Clear() => mats = [];

    protected override void OnUpdate()
    {
        if (lightState == SceneLightState.NONE) return;
        var (from, to) = IsDark ? (sceneColor, sceneDarkColor) : (sceneDarkColor, sceneColor);
        var t = (Time.Now - transitionStartTime) / transitionTime;
        var color = Color.Lerp(from, to, Math.Clamp(t, 0, 1));
        foreach (var material in mats)
            if (material != null) material.Color = color;
        if (t >= 1) lightState = SceneLightState.NONE;
    }

    void Begin(SceneLightState state) => (lightState, IsDark, transitionStartTime) = (state, state == SceneLightState.TO_DARK, Time.Now);
}
