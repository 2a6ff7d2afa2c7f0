using MapType = ServerModels.Map.MapType;

/// <summary>Where the client is: the row of the zone, its ground, and the ways over it.</summary>
public class MapManager : Singleton<MapManager>
{
    Data? mZoneData;

    public int ZoneID { get; private set; }
    [NotStored] public PvpType PvpType { get; set; }

    public void LoadMap(int zoneId)
    {
        ZoneID = zoneId;
        mZoneData = DataListManager.Inst.GetData("Zone", zoneId);
        PvpType = (PvpType)(mZoneData?.GetInt("PvpType") ?? 0);
    }

    [Unbuilt] public void LoadMapGrid() { }
    /// <summary>Gathers what the new scene has brought.</summary>
    [Unbuilt] public void OnEnterZone() { }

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
    /// <summary>The first battle of all, which a script leads.</summary>
    public bool IsSoulArenaMap() =>
        mZoneData != null && DataListManager.Inst.GetData("GuideConfig", "NewPlayerFireSceneId")?.GetInt("default") == mZoneData.GetInt("id");

    public string? GetCurSceneName() => mZoneData?.GetString("fileName");
    public string? GetCurZoneName() => mZoneData?.GetString("mapName");
    public string? GetCurZoneCueName() => mZoneData?.GetString("CueName");
    public string? GetCurZoneBGM() => mZoneData?.GetString("BGM");

    /// <summary>False without a grid.</summary>
    public bool IsWalkable(Vector3 position) => IsWalkableAt((int)MathF.Round(position.X), (int)MathF.Round(position.Z));
    [Unbuilt] public bool IsWalkableAt(int x, int y, bool useBig = false) => false;

    /// <summary>From the first point to the last, both as given; the first alone when there is no way; nothing without a grid.</summary>
    [Unbuilt] public Vec2[]? GetPath(Vec2 from, Vec2 to) => null;
    /// <summary>The indices of the cells that can be left out, ascending.</summary>
    [Unbuilt] public List<int> CheckDirect(int startIndex, List<GridPos> path) => [];

    /// <summary>The point of the ground below or above.</summary>
    [Unbuilt] public Vector3 GetViewPosition(Vector3 position) => position;

    [Unbuilt] public Vector2 GetMapStart() => default;
    [Unbuilt] public Vector2 GetMapEnd() => default;

    public void MoveToTarget(float x, float y) => EngineLog.Info($"MoveToTarget x {x} y {y}");
}
