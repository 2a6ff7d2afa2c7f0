/// <summary>Deals out instance ids by range, so that a hero or a monster is known by its id alone.</summary>
public static class ActorInstanceId
{
    // Both ends belong to the range.
    public static readonly int[] ZoneInstanceIdRange = [1, 200];
    public static readonly int[] AllyInstanceIdRange = [1000, 9999];
    public static readonly int[] EnemyInstanceIdRange = [10000, 100000];

    public static int CurZoneInstanceId = 1;
    public static int CurAllyInstanceId = 1000;
    public static int CurEnemyInstanceId = 10000;

    static ActorInstanceId() => Statics.Reset(typeof(ActorInstanceId));

    public static int SelfPlayerId => -1;
    public static int EnemyPlayerId => -2;

    public static int GetZoneInstanceId() => Next(ref CurZoneInstanceId, ZoneInstanceIdRange);
    public static int GetAllyInstanceId() => Next(ref CurAllyInstanceId, AllyInstanceIdRange);
    public static int GetEnemyInstanceId() => Next(ref CurEnemyInstanceId, EnemyInstanceIdRange);

    public static bool IsHeroId(int id) => Contains(AllyInstanceIdRange, id);
    public static bool IsMonsterId(int id) => Contains(EnemyInstanceIdRange, id);

    static bool Contains(int[] range, int id) => id >= range[0] && id <= range[1];

    // Begins anew after the last one, whether or not the first is free again.
    static int Next(ref int current, int[] range)
    {
        var id = current;
        current = id < range[1] ? id + 1 : range[0];
        return id;
    }
}
