namespace ZoneServerLib;

/// <summary>Who did what in the battle of a map.</summary>
public class BattleDataManager
{
    public FieldMap Map { get; }

    public BattleDataManager(FieldMap map) => Map = map;

    /// <summary>Adds to what the caster dealt and to what the target took.</summary>
    public void AddBattleDataHurt(FieldObject? caster, FieldObject target, BattleDataType type, long amount) => throw new NotImplementedException();

    public void AddBattleDataCure(FieldObject? caster, FieldObject target, BattleDataType type, long amount) => throw new NotImplementedException();

    public void AddBattleData(FieldObject fieldObject, BattleDataType type, long amount) => throw new NotImplementedException();

    public int GetFieldInstanceId(FieldObject fieldObject) => throw new NotImplementedException();

    public int GetFieldObjectId(FieldObject fieldObject) => throw new NotImplementedException();

    public int GetHeroUid(Hero hero) => throw new NotImplementedException();

    public BattleData GetBattleDataWithNew(int instanceId, int id, FieldObject fieldObject) => throw new NotImplementedException();

    public BattleData? GetBattleDataByInstanceIdAndId(int instanceId, int id) => throw new NotImplementedException();

    public MSG_ZGC_DUNGEON_BATTLE_DATA GenerateBattleDataMsg(int uid) => throw new NotImplementedException();
}
