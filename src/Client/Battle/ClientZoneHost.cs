using CustomEventSystem;
using Google.Protobuf;
using ZoneServerLib;

namespace Battle;

/// <summary>What the simulation sees of this client.</summary>
public sealed class ClientZoneHost : IZoneHost
{
    bool isRepeated;

    public PlayerChar? Player => BattleClientManager.Inst.Player;

    public bool HasMap => MapManager.Inst != null;

    public bool IsSoloDungeon() => MapManager.Inst.IsSoloDungeon();

    public bool IsBattlePause() => BattleClientManager.Inst.IsBattlePause();

    public void Write(uint id, IMessage record) => LocalServer.Inst.Write(id, record);

    public Vec2[]? GetPath(Vec2 from, Vec2 to) => MapManager.Inst.GetPath(from, to);

    public void CreateDungeon(int mapId)
    {
        isRepeated = BattleClientManager.CurDungeonMap != null;
        BattleClientManager.Inst.CreateDungeon(mapId);
    }

    public void OnStartBattle()
    {
        // The client may report the loaded map twice, and that must not end a pause.
        if (!isRepeated) BattleClientManager.Inst.OnStartBattle();
    }

    public void Dispatch(string name, int value) => EventManager.Dispatch(name, value);

    public float GetNatureGrowthFactor(int year) => SoulRingTool.GetNatureGrowthFactor(year);
}
