/*
 * Builds the login and the line-up of a serverless battle from what GuideParty.Heroes returns.
 * EnterPlayer has to run before LineUp, because it sets the baseId by which LineUp asks for the
 * heroes and Write marks the player's own. The two Write methods then copy each hero into protocol
 * messages.
 */
using System.Linq;
using Message.Gate.Protocol.GateC;
using ServerModels;
using ZoneServerLib;

namespace Battle;

/// <summary>What a gate would say of the player and the heroes, for battles without a server. The heroes come from "GuideBattleHero".</summary>
public static class TableParty
{
    const int Uid = 1, OwnHero = 1001;

    /// <summary>Logs somebody in whose own hero is the first of that dungeon.</summary>
    public static void EnterPlayer(int dungeonId)
    {
        PLAYER.InitPlayer(new ActorInfo { id = Uid, uid = Uid, name = "墨", level = 1 });
        // The pattern fits a list of exactly one hero, whose Id becomes the player's card; an
        // empty list leaves 1001.
        PLAYER.CurrentActorInfo.baseId = GuideParty.Heroes(dungeonId, OwnHero, 1) is [var first] ? first.Id : OwnHero;
    }

    public static MSG_ZGC_DUNGEON_EQUIPED_HERO LineUp(int dungeonId) =>
        new() { HeroNature = { GuideParty.Heroes(dungeonId, PLAYER.CurrentActorInfo.baseId, int.MaxValue).Select(Write) } };

    /// <summary>
    /// Soul rings arrive as a key with a tuple, whose items are level, position and year in that
    /// order.
    /// </summary>
    static MSG_ZGC_EQUIP_HERO_INFO Write(HeroInfo hero) => new()
    {
        HeroId = hero.Id,
        GroValue = hero.GroVal,
        Pos = hero.Pos,
        SoulSkillLevel = hero.SoulSkillLevel,
        IsPlayer = hero.Id == PLAYER.CurrentActorInfo.baseId,
        HeroNature = Write(hero.Nature.GetNatureValue),
        SoulRings =
        {
            hero.GetSoulRingInfo().Select(static ring => new MSG_ZGC_EQUIP_HERO_SOULRING
            {
                Id = ring.Key, Level = ring.Value.Item1, Position = ring.Value.Item2, Year = ring.Value.Item3,
            }),
        },
        SoulBones = { hero.GetSoulBoneInfo().Select(static bone => new MSG_ZGC_SOUL_BONE_ITEM { Id = bone }) },
    };

    /// <summary>
    /// Takes the hero's lookup as a function, so each field is one call by nature type.
    /// </summary>
    static Equip_Hero_Nature Write(Func<NatureType, long> value) => new()
    {
        MaxHp = value(NatureType.PRO_MAX_HP),
        Atk = value(NatureType.PRO_ATK),
        Def = value(NatureType.PRO_DEF),
        Hit = value(NatureType.PRO_HIT),
        Flee = value(NatureType.PRO_FLEE),
        Cri = value(NatureType.PRO_CRI),
        Res = value(NatureType.PRO_RES),
        Imp = value(NatureType.PRO_IMP),
        Arm = value(NatureType.PRO_ARM),
        Spd = value(NatureType.PRO_SPD),
        SpdInBattle = value(NatureType.PRO_RUN_IN_BATTLE),
        SpdOutBattle = value(NatureType.PRO_RUN_OUT_BATTLE),
    };
}
