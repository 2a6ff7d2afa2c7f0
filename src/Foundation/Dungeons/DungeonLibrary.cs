using System.IO;
using DataProperty;
using ServerModels;

namespace ServerShared;

public static class DungeonLibrary
{
    static readonly ModelCache<DungeonModel> dungeonList = new("Dungeon", row => new DungeonModel(row));

    /// <summary>Simulation steps in each frame while a battle is skipped.</summary>
    public static int SkipBattleSpeedUp { get; set; }

    /// <summary>Simulated seconds of each of these steps.</summary>
    public static float SpeedUpPerFpsAddTime { get; set; }

    public static void Init()
    {
        var row = DataListManager.Inst.GetData("DungeonConfig", 1)
            ?? throw new InvalidDataException("Table DungeonConfig has no row 1");
        SkipBattleSpeedUp = row.GetInt("SkipBattleSpeedUp");
        SpeedUpPerFpsAddTime = row.GetFloat("SpeedUpPerFpsAddTime") * 0.001f;
    }

    public static DungeonModel? GetDungeon(int id) => dungeonList.Get(id);
}
