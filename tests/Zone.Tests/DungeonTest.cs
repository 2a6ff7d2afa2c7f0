using DataProperty;
using Helpers;

namespace Zone.Tests;

/// <summary>Brings the tables of a fresh copy and the party of a guided battle.</summary>
public abstract class DungeonTest : ZoneTest
{
    protected const int Sample = 9001;

    protected DungeonTest()
    {
        var content = new ContentFolder(Repository.Content);
        content.ServeTables();
        MapLibrary.LoadFile = content.Bytes;
        InitLibraries();
    }

    protected static void InitLibraries()
    {
        GameConfig.InitGameCongfig();
        DungeonLibrary.Init();
        HeroLibrary.Init();
        MixSkillLibrary.Init();
        TeamLibrary.Init();
    }

    public override void Dispose()
    {
        base.Dispose();
        DataListManager.CustomParseXml = null;
        MapLibrary.LoadFile = _ => null;
    }

    /// <summary>A player with the heroes that the tables give to the dungeon.</summary>
    /// <param name="strength">Factor on their attributes.</param>
    protected static PlayerChar Party(float strength = 1, int dungeonId = Sample)
    {
        var player = new PlayerChar(1) { Name = "Ann", Level = 1 };
        GuideParty.Join(player, dungeonId, strength);
        return player;
    }

    /// <summary>Registers a player who brings no heroes.</summary>
    protected static PlayerChar Join(FieldMap map, int uid)
    {
        var player = new PlayerChar(uid);
        player.SetCurrentMap(map);
        map.AddPlayer(player, false);
        return player;
    }
}
