/*
 * Finds jump points by testing whole rows of bits instead of stepping from cell to cell. East and
 * west jumps scan windows of 32 columns; north and south jumps translate the ids to the turned
 * copy, run the same scans there and translate the result back. Diagonal jumps go cell by cell and
 * probe both straight parts at each. Where a dynamic grid is set, a cell must be free in both
 * grids.
 */
namespace CommonUtility.Jps;

/// <summary>Jumps from a cell to the next one where a way can turn. Jumps north and south run east and west on the turned grid.</summary>
public class OnlineJumpPointLocator
{
    readonly GridMap map;
    readonly GridMap rMap;
    GridMap? dynamicMap;
    GridMap? rDynamicMap;

    public OnlineJumpPointLocator(GridMap map)
    {
        this.map = map;
        rMap = GridMap.CreateRMap(map);
        int width = map.NativeMapWidth(), height = map.NativeMapHeight();
        // Columns become rows, and rows count backwards as columns: with height 10, cell (3, 2)
        // goes to (7, 3) and its northern neighbour (3, 1) to (8, 3), one step east.
        for (var y = 0; y < height; y++)
            for (var x = 0; x < width; x++)
                if (map.GetLabel(map.ToPaddedId(x, y))) rMap.SetLabel(rMap.ToPaddedId(height - y - 1, x), 1);
    }

    /// <summary>
    /// The two belong together: the second must hold the same cells turned, or jumps north and
    /// south meet other obstacles than the rest.
    /// </summary>
    public void SetDynamicGrid(GridMap? dynamicMap, GridMap? rDynamicMap)
    {
        this.dynamicMap = dynamicMap;
        this.rDynamicMap = rDynamicMap;
    }

    public int MapToRMapPaddedId(int paddedId) => map.MapToRMapPaddedId(paddedId, rMap);

    /// <summary>
    /// INF passes through unchanged, so a failed jump is still recognised after the way back.
    /// </summary>
    public int RMapToMapPaddedId(int paddedId) => map.RMapToMapPaddedId(paddedId, rMap);

    /// <summary>The jump point and its cost; without one the id is <see cref="Constants.INF"/>.</summary>
    public (int jumpNodeId, int jumpCost) Jump(Direction d, int curNodeId, int goalId) => d switch
    {
        Direction.NORTH => JumpNorth(curNodeId, goalId),
        Direction.SOUTH => JumpSouth(curNodeId, goalId),
        Direction.EAST => JumpEast(curNodeId, goalId),
        Direction.WEST => JumpWest(curNodeId, goalId),
        Direction.NORTHEAST => JumpNorthEast(curNodeId, goalId),
        Direction.NORTHWEST => JumpNorthWest(curNodeId, goalId),
        Direction.SOUTHEAST => JumpSouthEast(curNodeId, goalId),
        Direction.SOUTHWEST => JumpSouthWest(curNodeId, goalId),
        _ => (Constants.INF, Constants.INF),
    };

    public (int, int) JumpNorth(int nodeId, int goalId) => Back(__JumpNorth(MapToRMapPaddedId(nodeId), MapToRMapPaddedId(goalId)));
    public (int, int) JumpSouth(int nodeId, int goalId) => Back(__JumpSouth(MapToRMapPaddedId(nodeId), MapToRMapPaddedId(goalId)));
    public (int, int) JumpEast(int nodeId, int goalId) => __JumpEast(nodeId, goalId, map, dynamicMap);
    public (int, int) JumpWest(int nodeId, int goalId) => __JumpWest(nodeId, goalId, map, dynamicMap);
    /// <summary>
    /// Each mask covers the cell itself, the diagonal one and the two beside it, in the layout of
    /// GetNeighbours: 0x606 is bits 1, 2, 9 and 10, that is N, NE, the cell and E.
    /// </summary>
    public (int, int) JumpNorthEast(int nodeId, int goalId) => JumpDiagonal(nodeId, goalId, 0x606, true, true);
    public (int, int) JumpNorthWest(int nodeId, int goalId) => JumpDiagonal(nodeId, goalId, 0x303, true, false);
    public (int, int) JumpSouthEast(int nodeId, int goalId) => JumpDiagonal(nodeId, goalId, 0x60600, false, true);
    public (int, int) JumpSouthWest(int nodeId, int goalId) => JumpDiagonal(nodeId, goalId, 0x30300, false, false);

    (int id, int cost) __JumpNorth(int rNodeId, int rGoalId) => __JumpEast(rNodeId, rGoalId, rMap, rDynamicMap);

    (int id, int cost) __JumpSouth(int rNodeId, int rGoalId) => __JumpWest(rNodeId, rGoalId, rMap, rDynamicMap);

    (int, int) Back((int id, int cost) jump) => (RMapToMapPaddedId(jump.id), jump.cost);

    public (int id, int cost) __JumpEast(int nodeId, int goalId, GridMap myMap, GridMap? myDynamicMap)
    {
        for (var p = nodeId; ; p += 31)
        {
            var (above, own, below) = myMap.GetNeighbours_32Bit(p);
            if (myDynamicMap != null)
            {
                var dynamic = myDynamicMap.GetNeighbours_32Bit(p);
                above &= dynamic.above;
                own &= dynamic.own;
                below &= dynamic.below;
            }
            // Bit k is set where the own row is blocked, or where a side row is free at k but
            // blocked at k - 1. With the row above blocked at bits 0 to 2 and all else free, bit 3
            // is the lowest: a jump point three cells on, at cost 300.
            var stop = ~above << 1 & above | ~below << 1 & below | ~own;
            // On by 31, not 32: the last cell is looked at again, for it may be the blocked one before a way that opens.
            if (stop == 0) continue;
            var k = JPSExt.ffs(stop) - 1;
            return Land(p + k, p + k - nodeId, goalId, goalId - nodeId, (own >> k & 1) != 0);
        }
    }

    public (int id, int cost) __JumpWest(int nodeId, int goalId, GridMap myMap, GridMap? myDynamicMap)
    {
        for (var p = nodeId; ; p -= 31)
        {
            var (above, own, below) = myMap.GetNeighbours_Upper32Bit(p);
            if (myDynamicMap != null)
            {
                var dynamic = myDynamicMap.GetNeighbours_Upper32Bit(p);
                above &= dynamic.above;
                own &= dynamic.own;
                below &= dynamic.below;
            }
            // Mirrors the east scan: west lies towards the low bits, so the blocked cell before an
            // opening is one bit higher, and the nearest stop is the highest bit.
            var stop = ~above >> 1 & above | ~below >> 1 & below | ~own;
            if (stop == 0) continue;
            var k = JPSExt.clz(stop);
            return Land(p - k, nodeId - p + k, goalId, nodeId - goalId, (own >> 31 - k & 1) != 0);
        }
    }

    static (int, int) Land(int id, int steps, int goalId, int goalDist, bool isFree)
    {
        // A goal short of the stop wins, and a negative distance means it lies behind. The
        // distance is a plain difference of ids, which relies on a run ending within its row, so
        // that a goal in another row is not taken for a near one.
        if (goalDist >= 0 && goalDist < steps) return (goalId, goalDist * Constants.ONE);
        // At a blocked stop the cost counts the free cells passed before it. It is 0 if the start
        // or the very next cell is blocked, which JumpDiagonal uses to end its walk.
        return isFree ? (id, steps * Constants.ONE) : (Constants.INF, steps == 0 ? 0 : (steps - 1) * Constants.ONE);
    }

    // The first cell on the diagonal from which a straight jump, vertical before horizontal, finds something.
    (int, int) JumpDiagonal(int nodeId, int goalId, uint mask, bool north, bool east)
    {
        var tiles = map.GetNeighbours(nodeId);
        if (dynamicMap != null) tiles &= dynamicMap.GetNeighbours(nodeId);
        // Covers the first step only; the later ones are judged by the straight probes in the
        // loop.
        if ((tiles & mask) != mask) return (Constants.INF, 0);
        var step = (north ? -1 : 1) * map.PaddedMapWidth() + (east ? 1 : -1);
        // On the turned grid north is one column on and east one row down, so both ids keep naming
        // the same cell.
        var rStep = (east ? 1 : -1) * rMap.PaddedMapWidth() + (north ? 1 : -1);
        int rNodeId = MapToRMapPaddedId(nodeId), rGoalId = MapToRMapPaddedId(goalId);
        for (var cost = Constants.ROOT_TWO; ; cost += Constants.ROOT_TWO)
        {
            nodeId += step;
            rNodeId += rStep;
            var vertical = north ? __JumpNorth(rNodeId, rGoalId) : __JumpSouth(rNodeId, rGoalId);
            // A free goal on the diagonal itself is caught here too: the probe reports it at
            // distance 0 with a valid id.
            if (vertical.id != Constants.INF) return (nodeId, cost);
            var horizontal = east ? JumpEast(nodeId, goalId) : JumpWest(nodeId, goalId);
            if (horizontal.Item1 != Constants.INF) return (nodeId, cost);
            // Cost 0 without a jump point means that this cell or the one next to it on that side
            // is blocked, so another diagonal step would cut a corner.
            if (vertical.cost == 0 || horizontal.Item2 == 0) return (Constants.INF, cost);
        }
    }
}
