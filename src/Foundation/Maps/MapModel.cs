/*
 * Turns one row of the table "Zone" into a map's settings and gives access to the grids and path
 * finders of its file. The settings are read from the row once, at construction, and can be
 * changed afterwards without touching the row. Grids and finders are looked up in the geo model on
 * each access; MapLibrary hands the same geo model to maps with the same file name, so a change to
 * it shows in all of them.
 */
using CommonUtility;
using CommonUtility.Jps;
using DataProperty;
using EnumerateUtility;
using MapType = ServerModels.Map.MapType;

namespace ServerModels;

/// <summary>One map: a row of the table "Zone" with the grids of its file.</summary>
public class MapModel(Data data, GeoMapModel geoModel)
{
    /// <summary>The map's file, which maps may share.</summary>
    public readonly GeoMapModel geoModel = geoModel;

    public int MapId { get; set; } = data.ID;
    public MapType MapType { get; set; } = (MapType)data.GetInt("MapType");
    public PvpType PvpType { get; set; } = (PvpType)data.GetInt("PvpType");
    public int UniformNum { get; set; } = data.GetInt("UniformNum");

    /// <summary>Players that fit in.</summary>
    public int MaxNum { get; set; } = data.GetInt("MaxNum");
    public float BeginPosX { get; set; } = data.GetFloat("BeginPosX");
    public float BeginPosY { get; set; } = data.GetFloat("BeginPosY");
    public float BeginAngle { get; set; } = data.GetFloat("BeginAngle");
    public bool HighPrecision { get; set; } = data.GetBoolean("HighPrecision");
    /// <summary>
    /// Built separately from BeginPosX and BeginPosY, so setting those later does not move this
    /// point.
    /// </summary>
    public Vec2 BeginPos { get; set; } = new(data.GetFloat("BeginPosX"), data.GetFloat("BeginPosY"));
    public AOIType AoiType { get; set; } = (AOIType)data.GetInt("AOIType");
    public Data Data { get; set; } = data;

    // Bounds of the second set of grids, which no file fills.
    public int MinX => geoModel.MinX_Big;
    public int MaxX => geoModel.MaxX_Big;
    public int MinY => geoModel.MinY_Big;
    public int MaxY => geoModel.MaxY_Big;

    public WalkGrid? Grid => geoModel.OldGridSmall;
    public WalkGrid? GridBig => geoModel.OldGridBig;
    public GridPathFinder? JpParam => geoModel.OldJpsFinderSmall;
    public GridPathFinder? JpParamBig => geoModel.OldJpsFinderBig;
    public JpsPathFinder? JpsPathFinder => geoModel.NewJpsFinderSmall;
    public JpsPathFinder? JpsPathFinderBig => geoModel.NewJpsFinderBig;

    public void DebugSetPvP(PvpType type) => PvpType = type;

    /// <summary>
    /// Any value but 1 counts, even one that the enum does not name, such as 8, since the cast from
    /// the row does not check it.
    /// </summary>
    public bool IsDungeon() => MapType != MapType.Map;

    public bool IsTeamDungeon() =>
        MapType is MapType.TeamDungeon or MapType.HuntingTeam or MapType.IntegralBoss or MapType.HuntingTeamDevil;

    public bool CanSkipBattle() => MapType is MapType.Arena or MapType.SecretArea or MapType.CampDefense;
}
