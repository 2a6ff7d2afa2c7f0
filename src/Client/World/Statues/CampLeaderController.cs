using CustomEventSystem;

/// <summary>Sets the statues of one camp on their pedestals after each loading.</summary>
public class CampLeaderController : Script
{
    /// <summary>The first place first.</summary>
    public SceneObject[] leaderNode = [];
    [NotStored] public CampLeaderStatue?[] statues = new CampLeaderStatue?[3];
    /// <summary>The second camp stands on the left.</summary>
    public bool IsLeftCamp;

    protected override void OnStart() => EventManager.AddListener(EventConst.PANEL_LOADING_FINISHED, Build);
    protected override void OnDestroy() => EventManager.RemoveListener(EventConst.PANEL_LOADING_FINISHED, Build);

    void Build(object? _)
    {
        for (var i = 0; i < statues.Length; i++)
        {
            if (statues[i] != null) Objects.Destroy(statues[i]!.Object);
            statues[i] = null;
        }
        foreach (var (rank, leader) in IsLeftCamp ? CampWorshipManager.IldrithCamp : CampWorshipManager.CorvaneCamp)
        {
            // Whoever has no pedestal isn't shown.
            if (rank < 1 || rank > Math.Min(leaderNode.Length, statues.Length)) continue;
            var statue = OBJ.CreateObject("Character/BasePrefab/CampLeaderStatue", leaderNode[rank - 1].Transform, true).OrNull()?.Get<CampLeaderStatue>();
            if (statue == null) return;
            statues[rank - 1] = statue;
            statue.InitHeroActor(leader);
        }
    }
}
