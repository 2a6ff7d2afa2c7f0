using Google.Protobuf;

namespace ZoneServerLib;

/// <summary>A host without scene, window and network: open ground, and records only for whoever asks.</summary>
public class HeadlessHost : IZoneHost
{
    public PlayerChar? Player { get; set; }
    public DungeonMap? Dungeon { get; private set; }
    public bool Paused { get; set; }

    /// <summary>Gets each record with its id. It may be filled again afterwards: copy what is kept.</summary>
    public Action<uint, IMessage>? Written { get; set; }
    public Action<string, int>? Dispatched { get; set; }

    public virtual bool HasMap => true;

    public virtual bool IsSoloDungeon() => true;

    public bool IsBattlePause() => Paused;

    public virtual void Write(uint id, IMessage record) => Written?.Invoke(id, record);

    public virtual Vec2[]? GetPath(Vec2 from, Vec2 to) => [from.Clone(), to.Clone()];

    public virtual void CreateDungeon(int mapId)
    {
        Dungeon = Player?.CreateDungeon(mapId);
        Dungeon?.Update(0);
        Dungeon?.NotifyIsFirstStart(Player!);
    }

    public virtual void OnStartBattle() => Paused = false;

    public void Dispatch(string name, int value) => Dispatched?.Invoke(name, value);

    public virtual float GetNatureGrowthFactor(int year) => SoulRingTool.GetNatureGrowthFactor(year);
}
