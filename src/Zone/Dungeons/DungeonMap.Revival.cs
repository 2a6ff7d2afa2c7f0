/*
 * Counts revivals, keeps the clients informed of them and describes the battle to a player who
 * returns. RevivePlayer and ReviveHero raise ReviveCount and call OnReviveFieldObject, which notes
 * the time and takes one from EnergyCanCount through UpdateReviveCanValue. That method broadcasts
 * the new numbers before the fighter itself is revived.
 */
namespace ZoneServerLib;

public partial class DungeonMap
{
    protected int energyNum;

    public bool CanRevive { get; protected set; } = true;
    public DateTime LastReviveTime { get; protected set; }
    public int ReviveCount { get; set; }

    /// <summary>Revivals left; not checked here.</summary>
    public int EnergyCanCount { get; set; }

    public void RevivePlayer(PlayerChar player)
    {
        // Raised before the call below, because that call already broadcasts the count.
        ReviveCount++;
        OnReviveFieldObject();
        player.Revive();
    }

    public void ReviveHero(Hero hero)
    {
        ReviveCount++;
        OnReviveFieldObject();
        hero.Revive();
    }

    /// <summary>Uses up a revival without counting it.</summary>
    public void OnReviveFieldObject()
    {
        LastReviveTime = CurrTime;
        UpdateReviveCanValue(-1);
    }

    /// <summary>
    /// Adds the value, so a negative one uses revivals up: with 3 left, -1 sends out 2.
    /// </summary>
    public void UpdateReviveCanValue(int value)
    {
        EnergyCanCount += value;
        NotifyEnrgyCanInfo();
    }

    public void AddReviveEnergy() { }

    public MSG_ZGC_TEAM_DUNGEON_ENERGY_INFO GenerateReliveMedicineSyncMsg() => new()
    {
        EnergyCanNum = EnergyCanCount,
        EnergyNum = energyNum,
        ReviveCount = ReviveCount,
    };

    public void NotifyEnrgyCanInfo(PlayerChar player) => player.Write(GenerateReliveMedicineSyncMsg());

    public void NotifyEnrgyCanInfo() => BroadCast(GenerateReliveMedicineSyncMsg());

    /// <summary>The whole battle, for a player who comes back into it.</summary>
    public void SyncReEnterDungeonInfo(PlayerChar player)
    {
        var record = new MSG_ZGC_REENTER_DUNGEON { NeedAlarm = CheckNeedAlarm() };
        foreach (var other in PcList.Values)
            record.FieldObjectList.Add(other.GetDungeonFieldObjectMsg());
        foreach (var hero in HeroList.Values)
        {
            record.FieldObjectList.Add(hero.GetDungeonFieldObjectMsg());
            // Others' heroes are listed as fighters, but skill energy goes only to the owner,
            // matched by uid. A hero without a skill manager adds none.
            if (hero.Owner.Uid == player.Uid && hero.SkillManager is { } skills)
                record.SkillList.AddRange(skills.GetSkillEnergyForOwner().List);
        }
        foreach (var monster in MonsterList.Values)
            record.FieldObjectList.Add(monster.GetDungeonFieldObjectMsg());
        player.Write(record);
    }
}
