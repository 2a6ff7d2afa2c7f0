using Google.Protobuf;

namespace ZoneServerLib;

/// <summary>All that the simulation needs of the program around it.</summary>
/// <remarks>Clock, timers and chance are not here: BaseApi, TimerManager and RAND can be set and reset themselves.</remarks>
public interface IZoneHost
{
    /// <summary>The player character of the current battle, on whom the client's requests act.</summary>
    PlayerChar? Player { get; }

    /// <summary>Whether the scene's walk grid is there; without it nobody moves.</summary>
    bool HasMap { get; }

    bool IsSoloDungeon();

    bool IsBattlePause();

    /// <summary>Brings a record to the client.</summary>
    /// <remarks>It must be serialised before this returns: some records are filled again at once.</remarks>
    void Write(uint id, IMessage record);

    /// <returns>A way around obstacles from start to goal; the start alone or nothing when there is none.</returns>
    Vec2[]? GetPath(Vec2 from, Vec2 to);

    /// <summary>Builds the dungeon for the player character and steps it once with time 0.</summary>
    void CreateDungeon(int mapId);

    void OnStartBattle();

    /// <summary>Raises an event of the application, such as the end of the battle.</summary>
    void Dispatch(string name, int value);

    /// <summary>How much a soul ring of that many years strengthens its bearer.</summary>
    float GetNatureGrowthFactor(int year);
}
