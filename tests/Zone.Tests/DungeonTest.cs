using System.IO;
using System.Linq;
using DataProperty;

namespace Zone.Tests;

/// <summary>Brings the tables of a fresh copy and the party of a guided battle.</summary>
public abstract class DungeonTest : ZoneTest
{
    protected const int Sample = 9001;

    protected DungeonTest()
    {
        var folder = AppContext.BaseDirectory;
        while (!File.Exists(Path.Combine(folder, "Game.slnx")))
            folder = Path.GetDirectoryName(folder) ?? throw new DirectoryNotFoundException("Game.slnx");
        var content = new ContentFolder(Path.Combine(folder, "content"));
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
        var rows = DataListManager.Inst.GetDataList("GuideBattleHero")!.AllData.Values
            .Where(row => row.GetInt("DungeonId") == dungeonId).ToList();
        var heroes = rows.Select((row, index) => Hero(row, index + 1, strength)).ToList();
        var player = new PlayerChar(1) { Name = "Ann", Level = 1, HeroId = heroes[0].Id };
        player.InitHero(heroes);
        player.HeroMng.InitHeroPos(heroes.ConvertAll(hero => CShapeCustomExtend.Tuple.Create(0, hero.Id, hero.Pos)));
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

    static HeroInfo Hero(Data row, int equipIndex, float strength)
    {
        var hero = new HeroInfo
        {
            Id = row.GetInt("HeroId"), Pos = row.GetInt("FormationPos"), EquipIndex = equipIndex,
            SoulSkillLevel = row.GetInt("SoulSkillLevel"), GroVal = 1,
        };
        var card = DataListManager.Inst.GetData("HeroCard", hero.Id)!;
        foreach (var column in new[] { "PRO_MAX_HP", "PRO_ATK", "PRO_DEF", "PRO_HIT", "PRO_FLEE", "PRO_CRI", "PRO_RES", "PRO_IMP", "PRO_ARM" })
            hero.Nature.SetNatureBaseValue(Enum.Parse<NatureType>(column), (int)(row.GetInt(column) * strength));
        hero.Nature.SetNatureBaseValue(NatureType.PRO_SPD, card.GetInt("PRO_RUN_OUT_BATTLE"));
        hero.Nature.SetNatureBaseValue(NatureType.PRO_RUN_IN_BATTLE, card.GetInt("PRO_RUN_IN_BATTLE"));
        hero.Nature.SetNatureBaseValue(NatureType.PRO_RUN_OUT_BATTLE, card.GetInt("PRO_RUN_OUT_BATTLE"));
        return hero;
    }
}
