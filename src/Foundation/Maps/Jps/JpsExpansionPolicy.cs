/*
 * Expands cells for a jump point search and holds the state of the running query. Expand reads the
 * eight neighbours, has JumpPointSearch choose the directions worth trying, lets the locator jump
 * along each and stores what it finds in two parallel arrays. First and Next walk those arrays, so
 * a caller must finish reading before another Expand or Clear overwrites them. The open and closed
 * cells last until Clear, whereas the grid given to SetDynamicGrid outlasts it.
 */
using System;

namespace CommonUtility.Jps;

public class JpsExpansionPolicy : IJpsExpansionPolicy
{
    const int Directions = 8;

    readonly GridMap map;
    readonly BasicNodePool nodepool = new();
    readonly OnlineJumpPointLocator jpl;
    // One more than there are directions: the entry behind the last successor ends the list.
    readonly int[] neiNodeIds = new int[Directions + 1];
    /// <summary>
    /// Parallel to the ids, in hundredths of a cell.
    /// </summary>
    readonly int[] costs = new int[Directions + 1];
    GridMap? dynamicMap;
    /// <summary>
    /// Read position of Next, from 0 up to numNeighbours.
    /// </summary>
    int which;
    int numNeighbours;

    /// <summary>
    /// The map must have its cells by now: the locator copies them into a turned grid here, and
    /// later changes to the map do not reach that copy.
    /// </summary>
    public JpsExpansionPolicy(GridMap map)
    {
        this.map = map;
        jpl = new OnlineJumpPointLocator(map);
        Reset();
    }

    public GridMap GetGridMap() => map;
    public int GeoToPaddedId(int geoX, int geoY) => map.GeoToPaddedId(geoX, geoY);
    public (int x, int y) PaddedIdToGeo(int paddedId) => map.PaddedIdToGeo(paddedId);

    public SearchNode Generate(int nodeId) => new(nodeId);
    public SearchNode? TryFetchNextOpenNode() => nodepool.TakeNext();
    public (bool isOpen, SearchNode? node) InOpenSet(int nodeId) => nodepool.FindOpen(nodeId);
    public bool InCloseSet(int nodeId) => nodepool.IsClosed(nodeId);
    public void AddOpenNode(SearchNode? node) => nodepool.AddOpen(node);
    public void AddCloseNode(SearchNode node) => nodepool.Close(node);
    public bool OpenSetEmpty() => nodepool.IsEmpty;

    /// <summary>
    /// The same ids are looked up in these grids, so they must have the padded layout of the map
    /// and of its turned copy. The second serves only the jumps north and south.
    /// </summary>
    public void SetDynamicGrid(GridMap? dynamicMap, GridMap? rDynamicMap)
    {
        this.dynamicMap = dynamicMap;
        jpl.SetDynamicGrid(dynamicMap, rDynamicMap);
    }

    public void Clear()
    {
        Reset();
        nodepool.Clear();
    }

    public void Expand(SearchNode current, int goalId)
    {
        Reset();
        // Without a parent the direction is NONE, which makes each passable way a successor.
        var successors = JumpPointSearch.ComputeSuccessors(ComputeDirection(current), Neighbours(current.Id));
        for (var i = 0; i < Directions; i++)
        {
            var direction = (Direction)(1 << i);
            if ((successors & direction) == 0) continue;
            var (id, cost) = jpl.Jump(direction, current.Id, goalId);
            // A dead end takes no slot, so the entries stay packed and the first INF ends the
            // list.
            if (id == Constants.INF) continue;
            neiNodeIds[numNeighbours] = id;
            costs[numNeighbours++] = cost;
        }
    }

    public (int nodeId, int cost) First()
    {
        which = 0;
        return (neiNodeIds[0], costs[0]);
    }

    public (int nodeId, int cost) Next()
    {
        // At the end it stays on the INF entry, however often it is called.
        if (which != numNeighbours) which++;
        return (neiNodeIds[which], costs[which]);
    }

    /// <summary>
    /// The cell one step away has bit (y + 1) * 8 + x + 1 of the neighbourhood word: NORTHEAST is
    /// (1, -1), hence bit 2. NONE counts as walkable.
    /// </summary>
    public bool CheckDirectionWalkable(uint curTiles, Direction dir)
    {
        var (x, y) = Step(dir);
        return (x, y) == (0, 0) || (curTiles >> (y + 1) * 8 + x + 1 & 1) != 0;
    }

    public int GetNeighbourPaddedId(int paddedId, Direction dir)
    {
        var (x, y) = map.ToUnpadded_X_Y(paddedId);
        var (stepX, stepY) = Step(dir);
        return map.ToPaddedId(x + stepX, y + stepY);
    }

    public bool JumpPointVisibleFromTo(int paddedIdStart, int paddedIdEnd)
    {
        var (endX, endY) = map.ToUnpadded_X_Y(paddedIdEnd);
        var (startX, startY) = map.ToUnpadded_X_Y(paddedIdStart);
        int lineX = endX - startX, lineY = endY - startY, restX = lineX, restY = lineY;
        var horizontal = lineX >= 0 ? Direction.EAST : Direction.WEST;
        var vertical = lineY >= 0 ? Direction.SOUTH : Direction.NORTH;
        var isHorizontal = Math.Abs(lineX) > Math.Abs(lineY);
        for (var p = paddedIdStart; ;)
        {
            var direction = isHorizontal ? horizontal : vertical;
            var next = GetNeighbourPaddedId(p, direction);
            var (x, y) = map.ToUnpadded_X_Y(next);
            int nextX = endX - x, nextY = endY - y;
            if (lineX != 0 && lineY != 0 && nextX != 0 && nextY != 0)
            {
                // Which side of the line we are on: turn when we stand on it or have just crossed it.
                long a = Math.Abs((long)lineY * restX), b = Math.Abs((long)lineX * restY);
                var crossed = Math.Abs((long)lineY * nextX) < Math.Abs((long)lineX * nextY) != a < b;
                if (a == b || crossed) isHorizontal = !isHorizontal;
            }
            // Once level with the goal on one axis, only steps along the other are left.
            if (nextX == 0) isHorizontal = false;
            else if (nextY == 0) isHorizontal = true;
            // The first step is tested even when it ends at the goal.
            var isFree = CheckDirectionWalkable(Neighbours(p), direction);
            if (!isFree && p == paddedIdStart) return false;
            if (nextX == 0 && nextY == 0) return true;
            if (!isFree) return false;
            (p, restX, restY) = (next, nextX, nextY);
        }
    }

    void Reset()
    {
        which = 0;
        numNeighbours = 0;
        Array.Fill(neiNodeIds, Constants.INF);
        Array.Clear(costs);
    }

    /// <summary>
    /// A cell is free only if both grids have it free; without a dynamic grid the mask changes
    /// nothing.
    /// </summary>
    uint Neighbours(int id) => map.GetNeighbours(id) & (dynamicMap?.GetNeighbours(id) ?? uint.MaxValue);

    /// <summary>
    /// Signs are enough, because a jump from the parent is purely straight or purely diagonal. A
    /// smaller padded y lies further north.
    /// </summary>
    Direction ComputeDirection(SearchNode node)
    {
        if (node.Parent == null) return Direction.NONE;
        var (fromX, fromY) = map.ToPadded_X_Y(node.Parent.Id);
        var (x, y) = map.ToPadded_X_Y(node.Id);
        if (y == fromY) return x > fromX ? Direction.EAST : Direction.WEST;
        if (y < fromY) return x == fromX ? Direction.NORTH : x < fromX ? Direction.NORTHWEST : Direction.NORTHEAST;
        return x == fromX ? Direction.SOUTH : x < fromX ? Direction.SOUTHWEST : Direction.SOUTHEAST;
    }

    static (int x, int y) Step(Direction dir) => dir switch
    {
        Direction.NORTH => (0, -1),
        Direction.SOUTH => (0, 1),
        Direction.EAST => (1, 0),
        Direction.WEST => (-1, 0),
        Direction.NORTHEAST => (1, -1),
        Direction.NORTHWEST => (-1, -1),
        Direction.SOUTHEAST => (1, 1),
        Direction.SOUTHWEST => (-1, 1),
        _ => (0, 0),
    };
}
