namespace Resonance;

/// <summary>The stage that shows the heroes of a resonance side by side, with effects.</summary>
public class ResonanceController : SceneStage<ResonanceController>
{
    /// <summary>A stand's position index is its place here.</summary>
    public ResonanceGrid[] positionGrid = [];
    public SceneObject? sceneEffectNode;

    public void OpenResonanceScene() => Object.SetActive(true);
    public void CloseResonanceScene() => Object.SetActive(false);

    /// <param name="heroLineUp">Hero and form of each, in the order of the stands: "1203,0|1011,2".</param>
    public void InitLineupHero(string? heroLineUp)
    {
        foreach (var grid in positionGrid) Clear(grid);
        ReadEntries(heroLineUp, 2, (stand, numbers) => CreateHero(stand, numbers[0], numbers[1]));
    }

    /// <summary>Replaces whoever stands there.</summary>
    public ActorPreview? CreateHero(int index, int heroId, int godId)
    {
        if (index < 0 || index >= positionGrid.Length)
        {
            EngineLog.Error($"{Name} has no stand {index}");
            return null;
        }
        Clear(positionGrid[index]);
        var preview = MakeHero(heroId, godId);
        positionGrid[index].SetHero(preview);
        return preview;
    }

    public void RemoveHero(int heroId)
    {
        var grid = Find(heroId);
        if (grid != null) Clear(grid);
    }

    public Transform? GetHeroTransformByHeroId(int heroId)
    {
        var grid = Find(heroId);
        return grid == null ? null : grid.CurHero!.Transform;
    }

    /// <summary>At a point of the stage. Takes along all others that still live there.</summary>
    public SceneObject? AddEffect(string effectName, Vector3 pos)
    {
        MoveNode(pos);
        return SceneEffects.Find(effectName) is { } row ? SceneEffects.Play(row, sceneEffectNode.OrNull()?.Transform) : null;
    }

    /// <summary>On every stand.</summary>
    public void AddUIEffect(string effectName, Vector3 pos)
    {
        MoveNode(pos);
        if (SceneEffects.Find(effectName) is not { } row) return;
        foreach (var grid in positionGrid) SceneEffects.Play(row, grid.Transform);
    }

    protected override void InitAwake()
    {
        for (var i = 0; i < positionGrid.Length; i++) positionGrid[i].SetPosIndex(i);
        base.InitAwake();
    }

    void MoveNode(Vector3 pos)
    {
        if (sceneEffectNode != null) sceneEffectNode.Transform.LocalPosition = pos;
    }

    ResonanceGrid? Find(int heroId) => Array.Find(positionGrid, grid => !grid.IsEmpty() && grid.CurHero!.GetHeroId() == heroId);

    static void Clear(ResonanceGrid grid)
    {
        if (grid.IsEmpty()) return;
        Discard(grid.CurHero!);
        grid.SetHero(null);
    }
}
