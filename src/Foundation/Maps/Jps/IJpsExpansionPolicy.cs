namespace CommonUtility.Jps;

/// <summary>What the path finder needs of a grid: the jumps, the open and the closed cells.</summary>
public interface IJpsExpansionPolicy
{
    void Expand(SearchNode current, int goalId);
    SearchNode Generate(int nodeId);

    /// <summary>The first successor found by <see cref="Expand"/>; <see cref="Constants.INF"/> ends the list.</summary>
    (int nodeId, int cost) First();
    (int nodeId, int cost) Next();
    int GeoToPaddedId(int geoX, int geoY);
    (int x, int y) PaddedIdToGeo(int paddedId);
    SearchNode? TryFetchNextOpenNode();
    (bool isOpen, SearchNode? node) InOpenSet(int nodeId);
    bool InCloseSet(int nodeId);
    void AddOpenNode(SearchNode? node);
    void AddCloseNode(SearchNode node);
    bool OpenSetEmpty();
    GridMap GetGridMap();

    /// <summary>Blocks further cells, until it is called again with none.</summary>
    void SetDynamicGrid(GridMap? dynamicMap, GridMap? rDynamicMap);
    void Clear();
    bool CheckDirectionWalkable(uint curTiles, Direction dir);

    /// <summary>Whether a walk in straight steps along the line between the two cells meets only free ones.</summary>
    bool JumpPointVisibleFromTo(int paddedIdStart, int paddedIdEnd);
}
