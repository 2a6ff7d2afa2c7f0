/*
 * Tells clients how a hero stands: GetSimpleInfo fills a message it is given, and
 * BroadcastSimpleInfo makes a new one, has it filled and sends it.
 */
namespace ZoneServerLib;

public partial class Hero
{
    public void GetSimpleInfo(MSG_ZGC_HERO_SIMPLE_INFO? info)
    {
        if (info == null) return;
        var position = Position;
        info.InstanceId = instanceId;
        info.HeroId = HeroId;
        info.Level = Level;
        info.PosX = position.x;
        info.PosY = position.y;
        info.HP = GetInt64Type(GetHp());
        info.MaxHP = GetInt64Type(GetMaxHp());
        info.OwnerUid = Owner.Uid;
        info.InRealBody = InRealBody;
        // Item2 is the formation slot. A hero without one yields null here and is sent as -1.
        info.HeroPos = Owner.HeroMng.GetHeroPosInfo(HeroId) is { Item2: >= 0 } place ? place.Item2 : -1;
        info.SoulSkillLevel = HeroInfo.SoulSkillLevel;
        // A standing hero leaves destination and speed at the message's defaults.
        if (IsMoving)
        {
            info.DestX = moveHandler.MoveToPosition.x;
            info.DestY = moveHandler.MoveToPosition.y;
            info.Speed = moveHandler.MoveSpeed;
        }
        info.AwakenLevel = HeroInfo.AwakenLevel;
        info.EquipIndex = EquipIndex;
        info.StepsLevel = HeroInfo.StepsLevel;
        // The years follow the order of the model's skills, not of the ring positions.
        if (currentMap is { AoiType: AOIType.All })
            foreach (var (_, ring) in GetRingSkills())
                info.SoulRingYears.Add(ring.Year);
    }

    public override void BroadcastSimpleInfo()
    {
        var info = new MSG_ZGC_HERO_SIMPLE_INFO();
        GetSimpleInfo(info);
        BroadCast(info);
    }
}
