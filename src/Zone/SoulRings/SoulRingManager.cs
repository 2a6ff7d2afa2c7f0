namespace ZoneServerLib;

/// <summary>The soul rings of a player's heroes, by hero and position.</summary>
public class SoulRingManager
{
    public Dictionary<int, Dictionary<int, SoulRingItem>> EquipedSoulRings { get; } = [];

    public SoulRingManager(PlayerChar owner) { }

    public void AddSoulRing(int heroId, long soulRingId, int soulRingLevel, int position, int year) => throw new NotImplementedException();

    public SoulRingItem? GetSoulRing(int heroId, int pos) => throw new NotImplementedException();
}
