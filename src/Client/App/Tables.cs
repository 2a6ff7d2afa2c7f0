/*
 * Readies the data of a battle in two steps. Load comes first: it serves the tables of the folder,
 * gives MapLibrary its way to read files and runs both message id generators. InitBattleLibraries
 * then sets up the libraries one by one on top of those tables.
 */
using DataProperty;
using Message.Client.Protocol.CGate;
using Message.Gate.Protocol.GateC;
using ServerShared;

/// <summary>Serves the tables and grids of a content folder to the libraries.</summary>
public static class Tables
{
    public static void Load(string folder)
    {
        var content = new ContentFolder(folder);
        content.ServeTables();
        MapLibrary.LoadFile = content.Bytes;
        GateCIdGenerator.GenerateId();
        CGateIdGenerator.GenerateId();
    }

    /// <summary>What a battle reads. Later libraries may use earlier ones.</summary>
    public static void InitBattleLibraries()
    {
        // An exception in one Init leaves the later libraries without theirs, and a new library
        // belongs below those it reads.
        GameConfig.InitGameCongfig();
        TeamLibrary.Init();
        SkillLibrary.Init();
        SkillEffectLibrary.Init();
        HeroLibrary.Init();
        GodHeroLibrary.Init();
        MonsterLibrary.Init();
        SoulRingbrary.Init();
        SoulBoneLibrary.Init();
        BuffLibrary.Init();
        DungeonLibrary.Init();
        MapLibrary.Init();
        MarkLibrary.Init();
        MixSkillLibrary.Init();
        MonsterGenLibrary.Init();
        TriggerCreatedBySkillLibrary.Init();
        TriggerCreatedBySoulRingLibrary.Init();
        TriggerCreatedBySoulBoneLibrary.Init();
        TriggerInHeroLibrary.Init();
        TriggerInMapLibrary.Init();
        TriggerInMonsterLibrary.Init();
        TriggerCreatedByGodLibrary.Init();
        DomainLibrary.Init();
    }
}
