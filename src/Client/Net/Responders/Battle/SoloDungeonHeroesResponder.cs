/*
 * Turns the server's line-up into the hero and position lists with which BattleClientManager sets
 * up a local battle. Each entry that is kept becomes one HeroInfo through Read, which adds
 * attributes, soul rings and soul bones. Repeated heroes, missing attributes and doubled rings are
 * logged and passed over, so that the rest of the line-up still gets through.
 */
using System.Linq;
using Battle;
using Message.Gate.Protocol.GateC;
using HeroInfo = ServerModels.HeroInfo;
using Position = CShapeCustomExtend.Tuple<int, int, int>;

namespace NetWork;

/// <summary>Brings the line-up of a dungeon that is fought on this machine.</summary>
static class SoloDungeonHeroesResponder
{
    public static void OnSetSoloDungeonHeroInfo(MSG_ZGC_DUNGEON_EQUIPED_HERO msg)
    {
        List<HeroInfo> heroes = [];
        List<Position> positions = [];
        var index = 0;
        foreach (var entry in msg.HeroNature)
        {
            // Counted before the check for repeats, so a skipped entry leaves a gap: of heroes 5,
            // 5 and 8, the two that are kept get EquipIndex 1 and 3.
            index++;
            if (heroes.Any(hero => hero.Id == entry.HeroId))
            {
                EngineLog.Warning($"[OnSetSoloDungeonHeroInfo] hero {entry.HeroId} comes twice");
                continue;
            }
            heroes.Add(Read(entry, index));
            // Added together with the hero, so that both lists have the same length and order.
            positions.Add(new(0, entry.HeroId, entry.Pos));
        }
        BattleClientManager.Inst.Init(heroes, msg.NatureRatio.ToDictionary(), positions);
    }

    static HeroInfo Read(MSG_ZGC_EQUIP_HERO_INFO entry, int index)
    {
        HeroInfo hero = new()
        {
            Id = entry.HeroId,
            // The record has no other, and a combined skill strikes as hard as its hero's level.
            Level = entry.SoulSkillLevel,
            GroVal = entry.GroValue,
            EquipIndex = index,
            Pos = entry.Pos,
            SoulSkillLevel = entry.SoulSkillLevel,
            GodType = entry.GodType,
            IsGod = entry.GodType > 0,
        };
        if (entry.HeroNature is { } nature) AddNatures(hero, nature);
        else EngineLog.Warning($"[OnSetSoloDungeonHeroInfo] hero {entry.HeroId} has no attributes");
        // The first ring at a place stays, and later ones are dropped.
        foreach (var ring in entry.SoulRings)
            if (hero.IsRingPlaceTaken(ring.Id, ring.Position)) EngineLog.Warning($"[OnSetSoloDungeonHeroInfo] hero {entry.HeroId} has two rings at {ring.Position}");
            else hero.AddSoulRingInfo(ring.Id, ring.Level, ring.Position, ring.Year);
        foreach (var bone in entry.SoulBones) hero.AddSoulBoneInfo(bone.Id);
        return hero;
    }

    /// <summary>
    /// Copies field by field: an attribute without a line here doesn't reach the hero.
    /// </summary>
    static void AddNatures(HeroInfo hero, Equip_Hero_Nature nature)
    {
        Add(NatureType.PRO_MAX_HP, nature.MaxHp);
        Add(NatureType.PRO_ATK, nature.Atk);
        Add(NatureType.PRO_DEF, nature.Def);
        Add(NatureType.PRO_HIT, nature.Hit);
        Add(NatureType.PRO_FLEE, nature.Flee);
        Add(NatureType.PRO_CRI, nature.Cri);
        Add(NatureType.PRO_RES, nature.Res);
        Add(NatureType.PRO_IMP, nature.Imp);
        Add(NatureType.PRO_ARM, nature.Arm);
        Add(NatureType.PRO_SPD, nature.Spd);
        Add(NatureType.PRO_RUN_IN_BATTLE, nature.SpdInBattle);
        Add(NatureType.PRO_RUN_OUT_BATTLE, nature.SpdOutBattle);

        void Add(NatureType type, long value) => hero.AddNatureBaseValue((int)type, value);
    }
}
