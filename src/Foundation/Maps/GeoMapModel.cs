using System;
using System.Collections.Generic;
using System.IO;
using CommonUtility;
using CommonUtility.Jps;
using Logger;

namespace ServerModels;

/// <summary>The grids and path finders of one grid file, shared by all maps that name it. A file that cannot be used gives none.</summary>
public class GeoMapModel
{
    readonly Lazy<JpsPathFinder>? newJpsFinderSmall;

    /// <param name="file">Its content, or none when there is no such file.</param>
    public GeoMapModel(string fileName, byte[]? file)
    {
        FileName = fileName;
        try
        {
            var cells = GridFile.Read(file ?? throw new InvalidDataException("no such file"));
            SetBounds(cells);
            OldGridSmall = new WalkGrid(cells);
            OldJpsFinderSmall = new GridPathFinder(OldGridSmall);
            newJpsFinderSmall = new Lazy<JpsPathFinder>(() => CreateFinder(cells));
        }
        catch (InvalidDataException error)
        {
            PlatformLog.Error($"Grid/{fileName}: {error.Message}");
        }
    }

    public string FileName { get; }

    // Widened by one cell on every side.
    public int MinX_Small { get; private set; }
    public int MaxX_Small { get; private set; }
    public int MinY_Small { get; private set; }
    public int MaxY_Small { get; private set; }
    public WalkGrid? OldGridSmall { get; }
    public GridPathFinder? OldJpsFinderSmall { get; }

    /// <summary>Built when somebody first asks: the maps themselves use <see cref="OldJpsFinderSmall"/>.</summary>
    public JpsPathFinder? NewJpsFinderSmall => newJpsFinderSmall?.Value;

    // The second set of grids, which no file fills.
    public int MinX_Big => 0;
    public int MaxX_Big => 0;
    public int MinY_Big => 0;
    public int MaxY_Big => 0;
    public WalkGrid? OldGridBig => null;
    public GridPathFinder? OldJpsFinderBig => null;
    public JpsPathFinder? NewJpsFinderBig => null;

    void SetBounds(List<GridPos> cells)
    {
        (MinX_Small, MaxX_Small, MinY_Small, MaxY_Small) = (short.MaxValue, short.MinValue, short.MaxValue, short.MinValue);
        foreach (var cell in cells)
        {
            (MinX_Small, MaxX_Small) = (Math.Min(MinX_Small, cell.x - 1), Math.Max(MaxX_Small, cell.x + 1));
            (MinY_Small, MaxY_Small) = (Math.Min(MinY_Small, cell.y - 1), Math.Max(MaxY_Small, cell.y + 1));
        }
    }

    JpsPathFinder CreateFinder(List<GridPos> cells)
    {
        var map = new GridMap(MinX_Small, MaxX_Small, MinY_Small, MaxY_Small);
        map.InitWalkables(cells.ConvertAll(cell => ((int)cell.x, (int)cell.y)));
        return new JpsPathFinder(new JpsExpansionPolicy(map));
    }
}
