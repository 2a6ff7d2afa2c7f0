namespace ZoneServerLib;

/// <summary>The soul rings of a player's heroes, by hero and position.</summary>
public class SoulRingManager
{
    public Dictionary<int, Dictionary<int, SoulRingItem>> EquipedSoulRings { get; } = [];

    public SoulRingManager(PlayerChar owner) { }

    /// <remarks>One ring for each place: a second one is refused with an exception.</remarks>
    public void AddSoulRing(int heroId, long soulRingId, int soulRingLevel, int position, int year)
    {
        if (!EquipedSoulRings.TryGetValue(heroId, out var rings)) EquipedSoulRings.Add(heroId, rings = []);
        // The upper half tells one ring from another of its kind.
        rings.Add(position, new(SoulRingbrary.GetSoulRingModel((int)soulRingId), soulRingLevel, position, year));
    }

    public SoulRingItem? GetSoulRing(int heroId, int pos) => EquipedSoulRings.GetValueOrDefault(heroId)?.GetValueOrDefault(pos);
}
