using System;
using System.Collections.Generic;
using CommonUtility;
using EnumerateUtility;
using Logger;
using ServerModels;

namespace ServerShared.Map;

/// <summary>One instance of a map, with its answers about cells and paths. Without a model every answer is 0, false or none.</summary>
/// <remarks>The "big" grids that some calls can ask for do not exist: nothing is walkable there.</remarks>
public class BaseMap
{
    /// <summary>The next instance id for an object of this map; whoever takes it counts it up.</summary>
    public int TokenId = 1;

    protected int mapUid;
    protected int channel;
    protected MapModel? model;
    protected WalkGrid? grid;
    protected WalkGrid? gridBig;
    protected GridPathFinder? jpParam;
    protected GridPathFinder? jpParamBig;

    readonly List<GridPos> resultPath = [];

    public BaseMap(int mapId, int channel)
    {
        model = MapLibrary.GetMap(mapId);
        if (model == null)
        {
            Log.Warn("create map {0} channel {1} failed: no such map model", mapId, channel);
            return;
        }
        this.channel = channel;
        grid = model.Grid;
        gridBig = model.GridBig;
        jpParam = model.JpParam;
        jpParamBig = model.JpParamBig;
    }

    public int MapUid { get => mapUid; set => mapUid = value; }
    public int Channel => channel;
    public MapModel? Model => model;
    public int MapId => model?.MapId ?? 0;
    public int MaxNum => model?.MaxNum ?? 0;
    public Vec2? BeginPosition => model?.BeginPos;
    public int MinX => model?.MinX ?? 0;
    public int MaxX => model?.MaxX ?? 0;
    public int MinY => model?.MinY ?? 0;
    public int MaxY => model?.MaxY ?? 0;
    public bool HighPrecision => model?.HighPrecision ?? false;
    public PvpType PVPType => model?.PvpType ?? default;
    public AOIType AoiType => model?.AoiType ?? default;

    public bool IsWalkableAt(int x, int y, bool useBig = false) => (useBig ? gridBig : grid)?.IsWalkableAt(x, y) ?? false;

    /// <summary>Halves go to the even neighbour.</summary>
    public static GridPos VectorToGridPos(Vec2 source) => new((int)MathF.Round(source.x), (int)MathF.Round(source.y));

    public bool CheckPath(Vec2 from, Vec2 to, bool useBig = false) =>
        (useBig ? jpParamBig : jpParam)?.FindPath(VectorToGridPos(from), VectorToGridPos(to), resultPath) ?? false;

    /// <summary>The way from one point to the other, both given back as they are; twice the first when there is no way.</summary>
    public Vec2[]? GetPath(Vec2 from, Vec2 to, bool useBig = false)
    {
        if ((useBig ? jpParamBig : jpParam) == null) return null;
        return CheckPath(from, to, useBig) ? PathStraightener.Straighten(grid!, from, to, resultPath) : [from, from];
    }

    public List<int> CheckDirect(int startIndex, List<GridPos> resultPath) =>
        grid == null ? [] : PathStraightener.CheckDirect(grid, startIndex, resultPath);

    public bool IsDirect(GridPos startPos, GridPos endPos, bool useBig = false) =>
        (useBig ? gridBig : grid) is { } cells && PathStraightener.IsDirect(cells, startPos, endPos);

    /// <summary>Whether a cell, counted from the line's start, lies so near to the line that it must be walkable.</summary>
    public bool IntersectionGrid(Vec2 line, int x, int y) => PathStraightener.IntersectionGrid(line.x, line.y, x, y);
}
