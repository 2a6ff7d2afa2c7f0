using System.IO;
using ServerModels;
using MapType = ServerModels.Map.MapType;

/// <summary>Where the client is: the row of the zone, its ground, and the ways over it.</summary>
public class MapManager : Singleton<MapManager>
{
    /// <summary>How far above a point the ray to the ground begins, and how long it is.</summary>
    const float ViewHeight = 20, ViewReach = 40;

    readonly List<GridPos> path = [];
    Data? mZoneData;
    WalkGrid? grid;
    GridPathFinder? jpParam;
    SceneObject? zone;
    SetTopCamera? setTopCamera;
    MeshCollider? meshCollider;

    public int ZoneID { get; private set; }
    [NotStored] public PvpType PvpType { get; set; }

    public void LoadMap(int zoneId)
    {
        ZoneID = zoneId;
        mZoneData = DataListManager.Inst.GetData("Zone", zoneId);
        PvpType = (PvpType)(mZoneData?.GetInt("PvpType") ?? 0);
        if (mZoneData == null) EngineLog.Error($"MapManager: table Zone has no row {zoneId}");
    }

    /// <summary>Nobody is in a zone any more.</summary>
    public void Leave()
    {
        (ZoneID, PvpType) = (0, 0);
        (mZoneData, grid, jpParam) = (null, null, null);
    }

    /// <summary>Without a good file nothing is walkable.</summary>
    public void LoadMapGrid()
    {
        grid = new(ReadCells("Grid/" + GetCurSceneName()));
        jpParam = new(grid);
    }

    /// <summary>Gathers what the new scene has brought.</summary>
    public void OnEnterZone()
    {
        // It goes with its scene, or old towns would pile up in new ones.
        if (zone == null)
        {
            zone = new("mapPrefab");
            setTopCamera = zone.Add<SetTopCamera>();
        }
        foreach (var field in Objects.FindWithTag("Field"))
        {
            if (field.Transform.Parent == null) field.Transform.SetParent(zone.Transform, true);
            if (field.Layer == CameraLayer.TOK_LAYER) meshCollider = field.Get<MeshCollider>();
        }
        setTopCamera!.OnEnterZone();
        SceneLightController.Inst.InitMapMaterials(zone);
    }

    public bool IsTown() => mZoneData?.GetInt("isTown") == 1;
    public bool IsTown(int zoneId) => DataListManager.Inst.GetData("Zone", zoneId)?.GetBoolean("isTown") ?? false;

    public bool IsMapType(MapType mapType) => mZoneData != null && GetMapType() == (int)mapType;
    /// <summary>0 without a zone.</summary>
    public int GetMapType() => mZoneData?.GetInt("MapType") ?? 0;
    public bool IsDungeonMap() => mZoneData != null && !IsMapType(MapType.Map);
    public bool IsTeamDungeon() =>
        (MapType)GetMapType() is MapType.TeamDungeon or MapType.HuntingTeam or MapType.IntegralBoss or MapType.HuntingTeamDevil;
    public bool IsSoloDungeon() => IsMapType(MapType.NoCheckSingleDungeon);
    public bool IsArenaBattle() => (MapType)GetMapType() is MapType.Arena or MapType.CrossServer or MapType.Fight;
    public bool IsPlayVideoMap() => IsMapType(MapType.VideoPlay);
    public bool IsCrossServerMap() => IsMapType(MapType.CrossServer);
    public bool IsCrossBossMap() => (MapType)GetMapType() is MapType.CrossBoss or MapType.CrossBossChallengeCommander;
    /// <summary>The dungeon of that place, or of the kept battle that plays there: it looks the same, but has a zone of its own.</summary>
    public int DungeonOf(int zoneId) =>
        KeptDungeonId > 0 && DataListManager.Inst.GetData("Zone", zoneId)?.GetInt("MapType") == (int)MapType.VideoPlay ? KeptDungeonId : zoneId;
    internal int KeptDungeonId { private get; set; }
    /// <summary>The first battle of all, which a script leads.</summary>
    public bool IsSoulArenaMap() =>
        mZoneData != null && DataListManager.Inst.GetData("GuideConfig", "NewPlayerFireSceneId")?.GetInt("default") == mZoneData.GetInt("id");

    public string? GetCurSceneName() => mZoneData?.GetString("fileName");
    public string? GetCurZoneName() => mZoneData?.GetString("mapName");
    public string? GetCurZoneCueName() => mZoneData?.GetString("CueName");
    public string? GetCurZoneBGM() => mZoneData?.GetString("BGM");

    /// <summary>False without a grid.</summary>
    public bool IsWalkable(Vector3 position) => IsWalkableAt((int)MathF.Round(position.X), (int)MathF.Round(position.Z));
    /// <param name="useBig">Has no effect.</param>
    public bool IsWalkableAt(int x, int y, bool useBig = false) => grid?.IsWalkableAt(x, y) ?? false;

    /// <summary>From the first point to the last, both as given; the first alone when there is no way; nothing without a grid.</summary>
    public Vec2[]? GetPath(Vec2 from, Vec2 to)
    {
        if (jpParam == null) return null;
        return jpParam.FindPath(ServerShared.Map.BaseMap.VectorToGridPos(from), ServerShared.Map.BaseMap.VectorToGridPos(to), path)
            ? PathStraightener.Straighten(grid!, from, to, path) : [from];
    }

    /// <summary>The indices of the cells that can be left out, ascending.</summary>
    public List<int> CheckDirect(int startIndex, List<GridPos> path) => grid == null ? [] : PathStraightener.CheckDirect(grid, startIndex, path);

    /// <summary>The point of the ground below or above.</summary>
    public Vector3 GetViewPosition(Vector3 position)
    {
        Ray viewRay = new(position + Vector3.UnitY * ViewHeight, -Vector3.UnitY);
        return meshCollider != null && meshCollider.Raycast(viewRay, ViewReach, out var hit) ? hit.Point : position;
    }

    public Vector2 GetMapStart() => setTopCamera == null ? default : setTopCamera.mapstart;
    public Vector2 GetMapEnd() => setTopCamera == null ? default : setTopCamera.mapend;

    public void MoveToTarget(float x, float y) => EngineLog.Info($"MoveToTarget x {x} y {y}");

    protected override void InitAwake() => Transform.Position = default;

    static List<GridPos> ReadCells(string path)
    {
        try
        {
            var file = ResManager.Inst.ResLoad<TextAsset>(path);
            if (file != null) return GridFile.Read(file.Bytes, isStrict: false);
            EngineLog.Error($"MapManager: there is no {path}");
        }
        catch (InvalidDataException e) { EngineLog.Error($"MapManager: {path}: {e.Message}"); }
        return [];
    }
}
