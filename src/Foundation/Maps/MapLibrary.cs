using System;
using System.Collections.Generic;
using ServerModels;

namespace ServerShared;

public static class MapLibrary
{
    static readonly ModelCache<MapModel> mapList = new("Zone", row => new MapModel(row, GetMapGeoModel(row.GetString("fileName"))));
    static readonly Dictionary<string, GeoMapModel> geoList = LibraryCaches.Track(new Dictionary<string, GeoMapModel>());

    /// <summary>The bytes of a resource such as "Grid/town", or none. Set at start by whoever owns the resources.</summary>
    public static Func<string, byte[]?> LoadFile { get; set; } = _ => null;

    public static void Init() { }

    public static MapModel? GetMap(int mapId) => mapList.Get(mapId);

    public static GeoMapModel GetMapGeoModel(string geoName)
    {
        if (!geoList.TryGetValue(geoName, out var model))
            geoList.Add(geoName, model = new GeoMapModel(geoName, LoadFile("Grid/" + geoName)));
        return model;
    }
}
