/*
 * Sets, table by table and column by column, the checks for the data behind battles and for
 * settings that the client reads. A check is a Cell: it gets the row and the cell's text and
 * returns null when the text will do, or else words that say what is wrong, such as "is no
 * integer". Tables joins imported checks with Party, Ring, Cue and Movement below, while Natures
 * and Special supply sets of columns. Party, Cue and Movement look into other tables through
 * DataListManager when they run, so those tables must be loaded before the checking starts, not
 * before this object is made.
 */
using System;
using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using System.Text;
using CommonUtility;
using DataProperty;
using EnumerateUtility;
using ServerShared;
using static Checks.Cells;
using static Checks.EffectCells;
using static Checks.SkillCells;
using static Checks.TriggerCells;
using Table = System.Collections.Generic.Dictionary<string, Checks.Cell>;

namespace Checks;

/// <summary>The columns of the tables that battles are made from, and of those that both battle and client read.</summary>
public sealed class BattleTables : TableRules
{
    /// <summary>
    /// One dictionary stands under seven names in Tables, from TriggerInMap to TriggerCreatedByGod,
    /// so a column added or changed here counts for all seven; a trigger table that needs a column
    /// of its own needs a dictionary of its own. The numbers passed to Condition and Handler repeat
    /// the suffix of their column: ConditionParam_2 gets Condition(2) and stands beside
    /// TriggerCondition_2, just as HandlerParam_2 gets Handler(2) beside HandlerType_2. Whoever
    /// adds a fourth slot must raise the number along with both column names to keep that pairing.
    /// None of these columns is wrapped in Optional, not even those of the second and third slots.
    /// </summary>
    static readonly Table trigger = new()
    {
        ["MessageType"] = Enum<TriggerMessageType>(),
        ["TriggerCondition_1"] = Enum<TriggerCondition>(), ["ConditionParam_1"] = Condition(1),
        ["TriggerCondition_2"] = Enum<TriggerCondition>(), ["ConditionParam_2"] = Condition(2),
        ["TriggerCondition_3"] = Enum<TriggerCondition>(), ["ConditionParam_3"] = Condition(3),
        ["ConditionCombine"] = Enum<TriggerConditionCombine>(), ["Probability"] = Pair,
        ["HandleFrequence"] = Enum<TriggerHandleFrequence>(),
        ["HandlerType_1"] = Enum<TriggerHandlerType>(), ["HandlerParam_1"] = Handler(1),
        ["HandlerType_2"] = Enum<TriggerHandlerType>(), ["HandlerParam_2"] = Handler(2),
        ["HandlerType_3"] = Enum<TriggerHandlerType>(), ["HandlerParam_3"] = Handler(3),
        ["EffectiveTime"] = Float, ["CoolDowns"] = Float,
    };

    /// <summary>
    /// Shared by the four String_ tables, so a column added here is added to all four. Static
    /// fields such as this one, trigger, Party and Cue have their values before the instance
    /// property Tables is filled, wherever they stand in the class. Were Tables made static too,
    /// the initialisers would run in the order in which they are written, and the entries for
    /// Dungeon and Sound would take up null, because Party and Cue are declared after it.
    /// </summary>
    static readonly Table text = new() { ["text"] = Text };

    /// <summary>
    /// Maps a table's name to its columns and a column's name to its check; the outer dictionary is
    /// built anew for each instance. A name written twice raises no error: the later entry replaces
    /// the earlier. Where a cell's meaning hangs on another column, By picks the check from the
    /// row: in SkillEffect, AfterEventParam must name buffs if AfterEventType is TargetAddBuff,
    /// skills if it is ReplaceSkill, and integers if no case fits. A new event type that refers to
    /// a table therefore needs its own case. Column names must keep the spelling that readers use,
    /// like DispatchCureSKillMsg in BuffModel.
    /// </summary>
    public override Dictionary<string, Table> Tables { get; } = new()
    {
        ["ConstConfig"] = new()
        {
            ["RegionSize"] = Int, ["BroadcastLimit"] = Int, ["WaitStreamCountHalf"] = Int, ["WaitStreamCountQuarter"] = Int,
            ["WaitStreamCounDisconnect"] = Int, ["CatchOfflinePlayer"] = Int, ["CatchOfflinePeriod"] = Int,
            ["InitialBagLimit"] = Int, ["SpeakerCost"] = Int, ["EmailItemTimeOut"] = Int, ["CreateFamilyCost"] = Int,
            ["CreateFamilyLevel"] = Int, ["JoinFamilyLevel"] = Int, ["FamilyNameLength"] = Int,
            ["FamilyDeclarationLength"] = Int, ["FamilyNoticeLength"] = Int, ["FamilyDefaultDeclartation"] = Text,
            ["TrackingLogSwitch"] = Bool, ["UnlockItemTimeCost"] = Int, ["FamilyChatSeconds"] = Int, ["MapChatSeconds"] = Int,
            ["ItemUnravelEmailId"] = Int, ["AcceptDungeonFrame"] = Int, ["AdJustChannelFrame"] = Int,
            ["BlowFishEncrypt"] = Bool,
        },
        ["TeamConfig"] = new()
        {
            ["EnergyCanMaxNum"] = Int, ["EnergyMaxNum"] = Int, ["EnergyAddNum"] = Int, ["HelpLevelRange"] = Int,
            ["HelpCount"] = Int, ["RepeatLevelRange"] = Int, ["RepeatSendTime"] = Int, ["RobortTime"] = Int,
            ["HelpCDTime"] = Int, ["ReviveTime"] = List(Parts(Int, Int)),
        },
        ["BattleConfig"] = new()
        {
            ["EnergyMaxAdd"] = Float, ["EnergyCureRatio"] = Float, ["EnergyHitRatio"] = Float, ["EnergyOnHitRatio"] = Float,
        },
        ["DungeonConfig"] = new() { ["SkipBattleSpeedUp"] = Int, ["SpeedUpPerFpsAddTime"] = Float },
        ["HeroConfig"] = new()
        {
            ["ResetTalentItem"] = Int, ["ResetTalentDiamond"] = Int, ["HeroPosCount"] = Int,
            ["HeroCollisionRadius"] = Float, ["HeroPosCollision"] = List(Parts(Id("HeroPos"), Int)),
            ["CardPrice"] = Int, ["ResonanceCount"] = Int,
        },
        ["UIMapping"] = new() { ["path"] = Text },
        ["UIDepth"] = new() { ["depth"] = Int },
        ["ZoneMainCameraState"] = new()
        {
            ["PosX"] = Optional(Float), ["PosY"] = Optional(Float), ["PosZ"] = Float, ["AngleX"] = Optional(Float), ["AngleY"] = Optional(Float),
            ["AngleZ"] = Optional(Float), ["TransitionTime"] = Optional(Float), ["EndChangeNormal"] = Optional(Bool),
        },
        ["Title_Client"] = new() { ["effect"] = Text, ["size"] = Float, ["positonY"] = Float },
        ["UIAnimator"] = new() { ["controller_path"] = Text, ["type"] = Int, ["start_ani"] = Text, ["loop_ani"] = Text },
        ["HeroPos"] = new() { ["Pos"] = Int, ["PosX"] = Float, ["PosY"] = Float },
        ["Zone"] = new()
        {
            ["fileName"] = File("Grid/{0}"), ["MapType"] = Enum<MapType>(), ["PvpType"] = Enum<PvpType>(), ["AOIType"] = Enum<AOIType>(),
            ["UniformNum"] = Int, ["MaxNum"] = Int, ["BeginPosX"] = Float, ["BeginPosY"] = Float, ["BeginAngle"] = Float,
            ["HighPrecision"] = Bool, ["BGM"] = Name("Sound"), ["isTown"] = Optional(Int), ["mapName"] = Text,
        },
        ["GameConfig"] = new() { ["default"] = Text, ["time"] = Optional(Float) },
        ["InitXml"] = new() { ["time_type"] = Int },
        ["DontDestroyPanel"] = [],
        ["ServerList"] = new() { ["ServerId"] = Int, ["ServerName"] = Text, ["IP"] = Text, ["Port"] = Int, ["isTestServer"] = Bool, ["group"] = Int },
        ["UrlConfig"] = new()
        {
            ["downGameVideoUrl"] = Text, ["upGameVideoUrl"] = Text, ["downPhotoUrl"] = Text, ["upPhotoUrl"] = Text, ["downFaceUrl"] = Text, ["upFaceUrl"] = Text,
        },
        ["SpaceConfig"] = new() { ["token"] = Text, ["faceMaxSize"] = Int, ["photoMaxSize"] = Int },
        ["GuideConfig"] = new() { ["default"] = Text },
        ["SettingConfig"] = new() { ["param"] = Text },
        ["DisplayQuality"] = new() { ["value"] = Int },
        ["EffectPreload"] = new() { ["Effect"] = Name("BattleEffect"), ["Count"] = Int },
        ["PreloadConfig"] = new() { ["Type"] = Int, ["Path"] = Text },
        ["String_UI"] = text, ["String_Message"] = text, ["String_Floating"] = text, ["String_SystemChat"] = text,
        ["CueSheet"] = new() { ["Type"] = Int },
        ["Sound"] = new() { ["path"] = Cue, ["CueSheetID"] = Id("CueSheet") },
        ["Dungeon"] = new()
        {
            ["id"] = All(Id("Zone"), Party), ["MinLevel"] = Int, ["MaxLevel"] = Int, ["Type"] = Enum<MapType>(), ["SonType"] = Int,
            ["Difficulty"] = Enum<DungeonDifficulty>(), ["CampLimit"] = Bool, ["TeamLimit"] = Bool,
            ["TeamMemberLimitMin"] = Int, ["TeamMemberLimitMax"] = Int, ["ReadyTime"] = Int, ["CloseTime"] = Int,
            ["ClientCloseTime"] = Int, ["AlarmTime"] = Int, ["Power"] = Int, ["HeroExp"] = Int, ["CenterPoint"] = Point,
            ["FirstPoint"] = Point, ["DefaultForwardPos"] = Point, ["BeginPos"] = List(Point),
            ["DesAngle"] = Optional(Float), ["MixSkillPolicy"] = Id("MixSkillPolicy"), ["Triggers"] = All(List(Id("TriggerInMap")), Calls.OfMap),
            ["SceneCameraConfig"] = Optional(Parts(Id("SceneCameraConfig"), Int)), ["PartyOf"] = Optional(Id("Dungeon")),
        },
        ["Skill"] = new()
        {
            ["Type"] = Enum<SkillType>(), ["SoulRingPos"] = RingPlace, ["Priority"] = Int, ["CastedByOwner"] = Bool,
            ["DuringTime"] = Float, ["DelayTime"] = Float, ["EffectTime"] = Float, ["EffectCount"] = Int,
            ["EndAnimTime"] = Float, ["MultipleTime"] = Optional(List(Float)), ["Energy"] = Int, ["InitEnergy"] = Int,
            ["AddEnergy"] = Int, ["CastRange"] = Float, ["SkillPosRange"] = Float, ["PositionType"] = Enum<SkillPositionType>(),
            ["PositionFilterType"] = Enum<SkillPositionFilterType>(), ["EffectList"] = List(Id("SkillEffect")), ["Alarm"] = Bool,
        },
        ["SkillEffect"] = new()
        {
            ["StartType"] = Enum<StartType>(), ["SplashType"] = Enum<SplashType>(), ["TargetType"] = Enum<TargetType>(),
            ["TargetFilterType"] = Enum<TargetFilterType>(), ["ContainTarget"] = Bool, ["Alive"] = Bool, ["Range"] = Float,
            ["SplashRange"] = Optional(Float), ["Width"] = Float, ["Pan"] = Int, ["TargetMaxCount"] = Int,
            ["FixedPos"] = Optional(Point), ["DoDamage"] = Bool, ["MustHit"] = Bool, ["K"] = Float, ["B"] = Float,
            ["T"] = Float, ["C"] = Float, ["MultipleT"] = Optional(List(Float)), ["AfterProbability"] = Pair,
            ["AfterEventType"] = Enum<SkillAfterEventType>(), ["AfterEventParam"] = List(By(row =>
                (SkillAfterEventType)row.GetInt("AfterEventType") switch
                {
                    SkillAfterEventType.TargetAddBuff or SkillAfterEventType.CasterAddBuff or SkillAfterEventType.HeroOwnerAddBuff => Id("Buff"),
                    SkillAfterEventType.TargetAddTrigger or SkillAfterEventType.CasterAddTrigger or SkillAfterEventType.HeroOwnerAddTrigger => Id("TriggerCreatedBySkill"),
                    SkillAfterEventType.ReplaceSkill => Id("Skill"),
                    SkillAfterEventType.TargetInMarkAddtionalDamage => Id("Mark"),
                    _ => Int,
                })),
            ["AfterEventParam_2"] = Int, ["Alarm"] = Int,
        },
        ["SkillGrowth"] = new() { ["Growth"] = Int },
        ["SkillClientEffect"] = new()
        {
            ["id"] = Id("Skill"), ["Anim"] = List(Movement, "||"), ["Effect"] = Passing, ["SkillLoopEffect"] = Passing, ["SkillEndEffect"] = Passing,
            ["TargetEffect"] = Passing, ["TargetHitEffect"] = Passing, ["SoulEffect"] = Passing,
        },
        ["UIEffect"] = new() { ["path"] = File("Effect/{0}"), ["life"] = Float },
        ["BattleEffect"] = new()
        {
            ["path"] = File("Effect/{0}"), ["dummy"] = Text, ["target_dummy"] = Text, ["life"] = Lasting, ["attach"] = Enum<Engine.EffectAtachType>(),
            ["forward_caster"] = Bool, ["delay"] = Float, ["force"] = Int, ["goto_target"] = Int, ["dead_exist"] = Int,
            ["dissy_exist"] = Int, ["PlayAudio"] = Optional(Bool), ["param"] = Text,
        },
        ["HeroCard"] = new()
        {
            ["id"] = All(In("HeroCardClient"), In("Text_Thing", "7:{0}")),
            ["Job"] = Enum<JobType>(), ["Quality"] = Int, ["Radius"] = Float, ["WalkRange"] = Float, ["TransmitDistance"] = Float,
            ["FollowDistance"] = Float, ["AttaclRange"] = Float, ["HateRange"] = Float, ["HateRatio"] = Float,
            ["HateRefreshTime"] = Float, ["ForgiveTime"] = Float, ["Skills"] = All(List(All(Id("Skill"), Told)), Discs),
            ["Triggers"] = Optional(List(Id("TriggerInHero"))), ["PRO_RUN_IN_BATTLE"] = Int, ["PRO_RUN_OUT_BATTLE"] = Int,
            ["CollisionPriority"] = Int, ["DefaultSoulRing"] = Text, ["DeadDelay"] = Float, ["HeroFragment"] = Int,
            ["ResolveNum"] = Int, ["InitLevel"] = Int, ["InitAwakenLevel"] = Int, ["UpSteps"] = Optional(List(Int)),
            ["StepSpecial"] = List(Id("HeroStepSpecial")), ["ModelId"] = Id("Model"), ["BattleModelId"] = Id("Model"), ["AttackRange"] = Float,
            ["Places"] = List(Id("HeroPos")),
        },
        ["HeroCardClient"] = new()
        {
            ["Weapon_L"] = Id("Model"), ["Weapon_R"] = Id("Model"), ["SoulModel"] = List(Id("Model")),
            ["SoulType_1"] = Int, ["PreivewSoulType_1"] = Int, ["SoulModelScale_1"] = Float, ["HeroName"] = Text, ["RealBodyCameraId"] = Optional(Id("CameraAnimation")),
            ["ReplaceWHAnim_Preview"] = Optional(Bool), ["PreivewSoulDelayShow"] = Optional(Float), ["PreivewSoulDelayHide"] = Optional(Float),
            ["Preview_Weapon_L_Show"] = Optional(Float), ["Preview_Weapon_L_Hide"] = Optional(Float),
            ["Preview_Weapon_R_Show"] = Optional(Float), ["Preview_Weapon_R_Hide"] = Optional(Float),
        },
        ["SoulRingColor"] = new() { ["Color"] = Int, ["MinYear"] = Int, ["MaxYear"] = Int },
        ["Model"] = new()
        {
            ["model_path"] = Text, ["base_model"] = By(row => File($"Character/{row.GetString("model_path")}/{{0}}/{{0}}")), ["scale"] = Float,
            ["dummy"] = Text, ["title_offset_y"] = Optional(Float), ["col_size"] = Text, ["outlineSize"] = Optional(Float), ["outlineColor"] = Text,
            ["tint"] = Text, ["pigment"] = Optional(Float), ["RimColor"] = Text, ["Opacity"] = Optional(Float),
            ["model_loop_effect"] = Effects, ["soul_loop_effect"] = Effects,
        },
        ["Monster"] = Natures(new()
        {
            ["id"] = In("Monster_Text"), ["Level"] = Int, ["Radius"] = Float, ["ModelSizeType"] = Int, ["SearchRange"] = Float, ["FollowRange"] = Int,
            ["HateRange"] = Float, ["HateRatio"] = Float, ["HateRefreshTime"] = Float, ["ForgiveTime"] = Float,
            ["BornTime"] = Float, ["BornCameraAnimId"] = Int, ["DeadCameraAnimId"] = Int, ["SlowMotionId"] = Optional(Id("CameraSlowMotion")), ["DeadDelay"] = Float,
            ["ModelID"] = Id("Model"), ["Skills"] = List(Parts(Id("Skill"), Id("SkillGrowth"))), ["Triggers"] = Optional(List(Id("TriggerInMonster"))),
            ["IsBoss"] = Int, ["IsShowTitle"] = Int, ["HitGlowColor"] = Text,
        }),
        ["ZoneMonster"] = new()
        {
            ["MapId"] = Id("Zone"), ["MonsterId"] = All(Id("Monster"), Calls.OfMonster), ["MonsterType"] = Enum<MonsterModelType>(),
            ["GenType"] = Enum<MonsterGenType>(), ["GenParam"] = Optional(List(Parts(Id("ZoneMonster"), Int))), ["GenCount"] = Int,
            ["GenRange"] = Int, ["GenAngle"] = Int, ["GenPosX"] = Float, ["GenPosY"] = Float, ["GenPosType"] = Enum<MonsterGenPosType>(),
            ["GenPosParam"] = Optional(List(Point)), ["GenDelay"] = Float, ["RegenType"] = Enum<MonsterRegenType>(),
            ["RegenParam"] = Optional(Int), ["BattleStage"] = Int, ["WalkStraightPosX"] = Float, ["WalkStraightPosY"] = Float,
        },
        ["TriggerInMap"] = trigger,
        ["TriggerInHero"] = trigger,
        ["TriggerInMonster"] = trigger,
        ["TriggerCreatedBySkill"] = trigger,
        ["TriggerCreatedBySoulRing"] = trigger,
        ["TriggerCreatedBySoulBone"] = trigger,
        ["TriggerCreatedByGod"] = trigger,
        ["Buff"] = new()
        {
            ["OverlayType"] = Enum<BuffOverlayType>(), ["BuffType"] = Enum<BuffType>(), ["RefuseReplaceType"] = Enum<BuffRefuseReplace>(),
            ["SpecConType"] = Enum<BuffSpecConType>(), ["SpecParam"] = Float, ["Debuff"] = Bool, ["CleanUp"] = Bool, ["Dispel"] = Bool,
            ["MessageType"] = Enum<TriggerMessageType>(), ["m"] = Pair, ["r"] = Float, ["s"] = Pair, ["x"] = Pair, ["d"] = Float,
            ["n"] = Pair, ["c"] = Pair, ["DeltaTime"] = Float, ["NatureRatio"] = Optional(Parts(Enum<NatureType>(), Int)),
            ["Notify"] = Bool, ["DispatchCureSKillMsg"] = Bool, ["MaxPileNum"] = Int,
        },
        ["BattleBuffEffect"] = new()
        {
            ["id"] = Id("Buff"), ["ShowLifeBar"] = Bool, ["isDead"] = Bool, ["DeadEffect"] = Passing, ["Addition"] = Text,
            ["MonsterEffect"] = Text, ["RemoveEffect"] = Passing, ["RemoveMonsterEffect"] = Ends("1", "2", "3"), ["Effect"] = Effects,
            ["HitEffect"] = Passing, ["DisappearEffect"] = Passing,
        },
        ["Mark"] = new() { ["Type"] = Enum<MarkType>(), ["MaxCount"] = Int, ["TimeToLive"] = Float, ["DivMark"] = Bool, ["Effect"] = Optional(Counted) },
        ["Domain"] = new()
        {
            ["TargetType"] = Enum<DomainTargetType>(), ["EventType"] = Enum<DomainEventType>(),
            ["EventParam"] = By(row => (DomainEventType)row.GetInt("EventType") switch
            {
                DomainEventType.TargetAddBuff or DomainEventType.CasterAddBuff => Id("Buff"),
                DomainEventType.TargetAddTrigger or DomainEventType.CasterAddTrigger => Id("TriggerCreatedBySkill"),
                DomainEventType.EnhanceSkillEffect => Id("SkillEffect"),
                _ => Int,
            }),
        },
        ["MixSkillPolicy"] = new()
        {
            ["Buffs"] = List(Id("Buff")), ["S"] = Float, ["K"] = Float, ["F"] = Float, ["L"] = Int, ["EnableLeftTime"] = Float, ["Patient"] = Bool,
        },
        ["MixSkillHero"] = new() { ["Hero_1"] = Id("HeroCard"), ["Hero_2"] = Id("HeroCard"), ["MixSkillEffect"] = PassingOne },
        ["HeroGodDetail"] = new()
        {
            ["LevelLimit"] = Int, ["GodLimit"] = Int, ["IsPrimaryGod"] = Bool, ["NatureRatio"] = Int,
            ["Trigger"] = Optional(List(Id("TriggerCreatedByGod"))),
        },
        ["SoulRing"] = new()
        {
            ["SubType"] = Int, ["MaxYear"] = Int, ["SPAttrType"] = Id("SoulRingSpec"), ["IniLevel"] = Int, ["AbTime"] = Int,
            ["MainAttrType"] = Optional(List(Enum<NatureType>())), ["UltAttrType"] = Optional(List(Enum<NatureType>())),
        },
        ["HeroStepSpecial"] = Special("TriggerCreatedBySoulRing"),
        ["SoulRingSpec"] = Special("TriggerCreatedBySoulRing"),
        ["SoulBoneSpec"] = Special("TriggerCreatedBySoulBone"),
        ["SoulBoneItems"] = new()
        {
            ["animalType"] = Int, ["position"] = Int, ["Color"] = Int, ["mainProperty"] = Enum<NatureType>(),
            ["mainPropertyRange"] = Parts(Int, Int), ["addiProperty1"] = Int, ["addiProperty2"] = Int, ["addiProperty3"] = Int,
            ["titleLimit"] = Int, ["jobLimit"] = Int, ["SpecSkill"] = Optional(List(Parts(Id("SoulBoneSpec"), Float))),
        },
        ["GuideBattleConfig"] = new() { ["id"] = Id("Dungeon"), ["UseConfigHero"] = Bool, ["Triggers"] = Optional(List(Id("PlotTrigger"), "||")) },
        ["GuideBattleHero"] = Natures(new()
        {
            ["DungeonId"] = Id("Dungeon"), ["HeroId"] = Id("HeroCard"), ["SoulSkillLevel"] = Int,
            ["SoulRing"] = Optional(List(Parts(Ring, Int, WornPlace, Int), "||")),
            ["SoulBone"] = Optional(List(Id("SoulBoneItems"), "||")), ["FormationPos"] = Id("HeroPos"),
        }),
    };

    // Whoever plays a dungeon alone, to measure it for instance, does so with the heroes of this table.
    static readonly Cell Party = (row, _) =>
        row.GetInt("PartyOf") > 0 || DataListManager.Inst.GetDataList("GuideBattleHero")?.AllData.Values.Any(hero => hero.GetInt("DungeonId") == row.ID) == true
            ? null : "has no heroes in GuideBattleHero";

    // The upper half of the id tells one ring from another of its kind.
    static Cell Ring => (row, text) =>
        Parse.TryLong(text, out var ring) ? Id("SoulRing")(row, ((int)ring).ToString(CultureInfo.InvariantCulture)) : "is no integer";

    /// <summary>
    /// Adds one column for each name in NatureType, so Monster and GuideBattleHero need not list
    /// the attributes themselves, and a new member of the enum gets its check in both without a
    /// change here. The column is called exactly what the enum calls the member, so renaming a
    /// member also renames the column that is checked. Both callers pass a dictionary made on the
    /// spot. A shared one, such as trigger, would show the added columns under every table name it
    /// stands for.
    /// </summary>
    static Table Natures(Table table)
    {
        // TryAdd does nothing when the column is there already, so a check that the caller wrote
        // out wins over Optional(Int). If Monster listed an attribute with Float, say, Float would
        // stay; Add would throw on the second entry, and the indexer would replace the caller's
        // check without a word. Members that share one value still have a name each, and each name
        // gets its column. System is written out because plain Enum is also the name of the
        // generic check that the tables use for their enum columns.
        foreach (var nature in System.Enum.GetNames<NatureType>())
            table.TryAdd(nature, Optional(Int));
        // The caller's own dictionary, changed in place, not a copy. Returning it lets the call
        // stand directly as the value of an entry in Tables, wrapped around the columns written
        // there; without a result the table would have to be put into a variable first.
        return table;
    }

    /// <summary>
    /// Builds the columns of HeroStepSpecial, SoulRingSpec and SoulBoneSpec, which differ only in
    /// the trigger table that Param_1 may point to. That name is kept by the check, so each call
    /// makes a dictionary of its own. SpecType decides what Param_1 has to be: with AddTrigger, a
    /// row of SoulBoneSpec needs an id from TriggerCreatedBySoulBone, a row of SoulRingSpec one
    /// from TriggerCreatedBySoulRing; with AddBuff all three need an id from Buff. A type without a
    /// case gets the plain Int check, so a new type whose parameter refers to a table or an enum
    /// must be added to the switch.
    /// </summary>
    static Table Special(string triggers) => new()
    {
        ["SpecType"] = Enum<SoulRingSpecType>(), ["Param_2"] = Pair,
        ["Param_1"] = By(row => (SoulRingSpecType)row.GetInt("SpecType") switch
        {
            SoulRingSpecType.AddNatureRatio or SoulRingSpecType.AddNatureValue => Enum<NatureType>(),
            SoulRingSpecType.SkillEnergyLimit or SoulRingSpecType.EnoughSkillEnergy => Enum<SkillType>(),
            SoulRingSpecType.AddBuff => Id("Buff"),
            SoulRingSpecType.AddTrigger => Id(triggers),
            _ => Int,
        }),
    };

    // The sheet lists its cues, one a line.
    static readonly Cell Cue = (row, text) =>
        DataListManager.Inst.GetData("CueSheet", row.GetInt("CueSheetID")) is { } sheet && MapLibrary.LoadFile($"Sound/{sheet.Name}") is { } cues
            && Encoding.UTF8.GetString(cues).Split('\n').Any(line => line.StartsWith(text + ":", StringComparison.Ordinal)) ? null : "is no cue of its sheet";

    /// <summary>
    /// Accepts a text that equals the anim column of some row in Animation, letter for letter and
    /// in the same case. An empty text passes without a search. The comparison with false has three
    /// outcomes: a match gives true and passes, no match gives false and fails, and a missing
    /// Animation table gives null, which is not false and passes too. Party compares with true
    /// instead, so there a missing table counts as no match. Anim in SkillClientEffect applies this
    /// check to the pieces of a list parted by "||", and each piece that isn't empty goes through
    /// the rows until one fits.
    /// </summary>
    static Cell Movement => (_, text) =>
        text == "" || DataListManager.Inst.GetDataList("Animation")?.AllData.Values.Any(row => row.GetString("anim") == text) != false ? null : "is no movement";
}
