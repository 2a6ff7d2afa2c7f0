namespace ZoneServerLib;

/// <summary>Who did what in the battle of a map.</summary>
/// <remarks>A player and its heroes share the player's user id and differ by hero id; each monster stands for itself.</remarks>
public class BattleDataManager
{
    readonly Dictionary<int, Dictionary<int, BattleData>> battleDataList = [];

    public FieldMap Map { get; }

    public BattleDataManager(FieldMap map) => Map = map;

    /// <summary>Adds to what the caster dealt and to what the target took.</summary>
    public void AddBattleDataHurt(FieldObject caster, FieldObject target, BattleDataType type, long amount)
    {
        AddBattleData(caster, BattleDataType.Hurt, amount);
        AddBattleData(target, BattleDataType.Damage, amount);
    }

    public void AddBattleDataCure(FieldObject? caster, FieldObject target, BattleDataType type, long amount)
    {
        if (caster != null) AddBattleData(caster, BattleDataType.Cure, amount);
    }

    public void AddBattleData(FieldObject fieldObject, BattleDataType type, long amount)
    {
        var data = GetBattleDataWithNew(GetFieldInstanceId(fieldObject), GetFieldObjectId(fieldObject), fieldObject);
        switch (type)
        {
            case BattleDataType.Hurt:
                data.AddHurt(amount);
                break;
            case BattleDataType.Damage:
                data.AddDamage(amount);
                break;
            case BattleDataType.Cure:
                data.AddCure(amount);
                break;
        }
    }

    public int GetFieldInstanceId(FieldObject fieldObject) => fieldObject switch
    {
        Hero hero => GetHeroUid(hero),
        Monster => fieldObject.InstanceId,
        PlayerChar => fieldObject.Uid,
        _ => 0,
    };

    public int GetFieldObjectId(FieldObject fieldObject) => fieldObject switch
    {
        Hero { IsMonsterHero: true } hero => hero.HeroDataModel.MonsterHeroId,
        Hero hero => hero.HeroId,
        // Its generator goes when it leaves the map; what it did may still count.
        Monster monster => monster.Generator?.Model.MonsterId ?? monster.MonsterModel.Id,
        PlayerChar player => player.HeroId,
        _ => 0,
    };

    public int GetHeroUid(Hero hero) => hero.Owner.Uid;

    public BattleData GetBattleDataWithNew(int instanceId, int id, FieldObject fieldObject)
    {
        if (!battleDataList.TryGetValue(instanceId, out var records)) battleDataList.Add(instanceId, records = []);
        if (!records.TryGetValue(id, out var data)) records.Add(id, data = new(id, fieldObject));
        return data;
    }

    public BattleData? GetBattleDataByInstanceIdAndId(int instanceId, int id) =>
        battleDataList.GetValueOrDefault(instanceId)?.GetValueOrDefault(id);

    /// <summary>The player's side and the other one; without a hero of the player all are others.</summary>
    public MSG_ZGC_DUNGEON_BATTLE_DATA GenerateBattleDataMsg(int uid)
    {
        var msg = new MSG_ZGC_DUNGEON_BATTLE_DATA { IsPvp = Map.PVPType == PvpType.Person };
        var own = FirstHero(uid);
        foreach (var (owner, records) in battleDataList)
            foreach (var data in records.Values)
            {
                var record = data.GenerateMsg();
                if (own != null && data.IsAlly(own))
                {
                    record.IsTeamMember = owner != uid;
                    msg.DataList.Add(record);
                }
                else
                    msg.DefDataList.Add(record);
            }
        return msg;
    }

    Hero? FirstHero(int uid)
    {
        foreach (var hero in Map.HeroList.Values)
            if (GetHeroUid(hero) == uid) return hero;
        return null;
    }
}
