using ServerModels;
using ZoneServerLib;
using Position = CShapeCustomExtend.Tuple<int, int, int>;

namespace Battle;

/// <summary>Sets up, steps, pauses and ends the simulated battle of a solo dungeon.</summary>
public class BattleClientManager
{
    static BattleClientManager? mInstance;

    bool isPause;

    public static BattleClientManager Inst => mInstance ??= new();

    public static DungeonMap? CurDungeonMap { get; private set; }

    static BattleClientManager() => Statics.Reset(typeof(BattleClientManager));

    /// <summary>The simulated character.</summary>
    public PlayerChar? Player { get; private set; }

    /// <param name="natureRatio">By number of the nature, in ten-thousandths.</param>
    /// <param name="heroPosList">0, hero and place in the formation.</param>
    [Unbuilt] public void Init(List<HeroInfo> heroInfoList, Dictionary<int, int> natureRatio, List<Position> heroPosList) { }

    [Unbuilt] public void InitPlayer() { }

    [Unbuilt] public void InitHeroList(List<HeroInfo> heroInfoList, Dictionary<int, int>? natureRatio) { }

    /// <summary>Takes the heroes that the tables give to a scripted battle.</summary>
    [Unbuilt] public void InitHeroList(Data guideBattleData) { }

    [Unbuilt] public void CreateDungeon(int dungeonId) { }

    [Unbuilt] public void OnStartBattle() => isPause = false;

    /// <param name="dt">Scaled seconds.</param>
    [Unbuilt] public void Process(float dt) { }

    [Unbuilt] public void BattlePause(bool isPause) => this.isPause = isPause;

    public bool IsBattlePause() => isPause;

    [Unbuilt] public void OnLeaveBattle() => isPause = false;
}
