/*
 * Names trigger parameters by string and derives numbered variants of those names for one skill,
 * buff, mark, type or trigger. Each builder method pairs one constant with the caller's number and
 * hands both to Build, which joins them with an underscore, so skill 12 under EffSkillId becomes
 * "EffSkillId_12". Finished strings are kept in a shared static cache, so a repeated request
 * returns the stored string instead of formatting again. The side that writes a value and the side
 * that reads it must use the same constant and the same number, or the lookup finds nothing.
 */
using System.Collections.Concurrent;
using System.Globalization;

namespace CommonUtility;

/// <summary>The keys under which a trigger's listener leaves what it heard for the conditions and handlers.</summary>
public static class TriggerParamKey
{
    public const string EffSkillId = "EffSkillId";
    public const string StartedSkillId = "StartedSkillId";
    public const string EndedSkillId = "EndedSkillId";
    /// <summary>
    /// The text is shorter than the constant's name, so a literal "PlayerMissedSkillid" would not
    /// match; go through the constant or its builder.
    /// </summary>
    public const string PlayerMissedSkillid = "PMSkillId";
    public const string StartBuffId = "StartBuffId";
    public const string StartBuffType = "StartBuffType";
    public const string EndedBuffId = "EndedBuffId";
    public const string CastBuffId = "CastBuffId";
    public const string CastBuffType = "CastBuffType";
    public const string CreatedBySkillLevel = "CreatedBySkillLevel";
    public const string CreatedBySkillLevelGrowth = "CreatedBySkillLevelGrowth";
    public const string Dead = "Dead";
    /// <summary>
    /// This text and the one below are abbreviated, so code must compare with the constants and not
    /// with their names.
    /// </summary>
    public const string PlayerDeadCount = "PlyDCount";
    public const string HeroDeadCount = "HDCount";
    public const string TotalDamage = "TotalDamage";
    public const string OnceDamage = "OnceDamage";
    public const string SkillTypeHit = "SkillTypeHit";
    public const string SkillTypeHitCount = "SkillTypeHitCount";
    public const string SkillTypeStart = "SkillTypeStart";
    public const string SkillTypeEnd = "SkillTypeEnd";
    public const string NormalSkillStart = "NormalSkillStart";
    public const string KillEnemy = "KillEnemy";
    public const string HeroId = "HeroId";
    public const string NormalSkillHit = "NormalSkillHit";
    public const string NormalAtkHit = "NormalAtkHit";
    /// <summary>
    /// The stored text is "CastCtlBuff", which differs from the constant's name.
    /// </summary>
    public const string CastControlledBuff = "CastCtlBuff";
    public const string OneSkillDamage = "OneSkillDamage";
    public const string MarkEnough = "MarkEnough";
    public const string BodyDamage = "BodyDamage";
    public const string SkillDamage = "SkillDamage";
    public const string NormalAttackDamage = "NormalAttackDamage";
    public const string AnySkillHit = "AnySkillHit";
    public const string DodgeSkill = "DodgeSkill";
    public const string StartFight = "StartFight";
    public const string Critical = "Critical";
    public const string MonsterTotalDamage = "MonsterTotalDamage";
    /// <summary>
    /// The text's spelling differs from the constant's; anything holding the key as plain text has
    /// to match the text exactly.
    /// </summary>
    public const string ImmuneDead = "ImmnueDead";
    public const string AnySkillDamage = "AnySkillDamage";
    public const string AnySkillDoDamage = "AnySkillDoDamage";
    public const string AnySkillDoDamageBefore = "AnySkillDoDamageBefore";
    public const string AddMark = "AddMark";
    public const string FieldObjectDead = "FieldObjectDead";
    public const string TriggerTriggerd = "TriggerTriggerd";
    public const string SkillDamageBefore = "SkillDamageBefore";
    public const string WillDead = "WillDead";
    public const string SkillCastCount = "SkillCastCount";
    public const string SkillTypeCastCount = "SkillTypeCastCount";
    public const string SkillAddCureBuff = "SkillAddCureBuff";
    public const string EnemyCount = "EnemyCount";
    public const string CastDeBuff = "CastDeBuff";
    public const string CastCureBuff = "CastCureBuff";
    public const string GetDeadlyHurt = "GetDeadlyHurt";
    public const string CureSkill = "CureSkill";
    public const string TargetInSkillRange = "TargetInSkillRange";
    public const string BeenAddedTypeBuffCount = "BeenAddedTypeBuffCount";
    public const string NormalAttackStart = "NormalAttackStart";
    public const string BodyHit = "BodyHit";
    public const string AnySkillDoDamageTargetList = "AnySkillDoDamageTargetList";
    public const string AllySkillTypeStart = "AllySkillTypeStart";
    public const string AllyCastTypeBuff = "AllyCastTypeBuff";

    /// <summary>
    /// Keyed by prefix and number together, so the same number under two prefixes gives two
    /// entries. Entries are never removed, so the cache grows with the number of distinct pairs
    /// asked for. Concurrent callers may both format a new pair, but GetOrAdd stores one string and
    /// returns it to both.
    /// </summary>
    static readonly ConcurrentDictionary<(string Prefix, int Number), string> built = [];

    /// <summary>
    /// Skill 12 gives "SkillDamageBefore_12". The number is not checked here or in Build, so 0 and
    /// negative numbers also yield keys, such as "SkillDamageBefore_-1".
    /// </summary>
    public static string SkillDamageBeforeKey(int skillId) => Build(SkillDamageBefore, skillId);

    public static string BuildEffSkillKey(int skillId) => Build(EffSkillId, skillId);

    public static string BuildStartedSkillKey(int skillId) => Build(StartedSkillId, skillId);

    public static string BuildEndedSkillKey(int skillId) => Build(EndedSkillId, skillId);

    public static string BuildPlayerMissedSkillKey(int skillId) => Build(PlayerMissedSkillid, skillId);

    public static string BuildEndedBuffKey(int buffId) => Build(EndedBuffId, buffId);

    /// <summary>
    /// Buff ids and buff types are separate number spaces: id 3 gives "StartBuffId_3" while type 3
    /// gives "StartBuffType_3", so the two cannot overwrite each other.
    /// </summary>
    public static string BuildStartBuffIdKey(int buffId) => Build(StartBuffId, buffId);

    public static string BuildStartBuffTypeKey(int buffType) => Build(StartBuffType, buffType);

    public static string BuildCastBuffKey(int buffId) => Build(CastBuffId, buffId);

    public static string BuildCastBuffTypeKey(int buffType) => Build(CastBuffType, buffType);

    public static string BuildSkillTypeHitKey(int skillType) => Build(SkillTypeHit, skillType);

    /// <summary>
    /// The prefix extends SkillTypeHit, yet the keys stay apart because the underscore follows the
    /// whole prefix: type 101 gives "SkillTypeHitCount_101" here and "SkillTypeHit_101" above.
    /// </summary>
    public static string BuildSkillTypeHitCountKey(int skillType) => Build(SkillTypeHitCount, skillType);

    public static string BuildSkillTypeStartKey(int skillType) => Build(SkillTypeStart, skillType);

    public static string BuildSkillTypeEndKey(int skillType) => Build(SkillTypeEnd, skillType);

    public static string BuildNormalSkillStartKey(int skillId) => Build(NormalSkillStart, skillId);

    public static string BuildOneSkillDamageKey(int skillId) => Build(OneSkillDamage, skillId);

    public static string BuildMarkEnoughKey(int markId) => Build(MarkEnough, markId);

    public static string BuildAddMarkKey(int markId) => Build(AddMark, markId);

    public static string BuildTriggerTriggerdKey(int triggerId) => Build(TriggerTriggerd, triggerId);

    /// <summary>
    /// Takes a skill id, whereas the next builder takes a skill type; both are plain ints, so the
    /// compiler will not catch a mix-up.
    /// </summary>
    public static string BuildSkillCastCount(int skillId) => Build(SkillCastCount, skillId);

    public static string BuildSkillTypeCastCount(int skillType) => Build(SkillTypeCastCount, skillType);

    public static string BuildBeenAddedTypeBuffCount(int buffType) => Build(BeenAddedTypeBuffCount, buffType);

    /// <summary>
    /// Has its own prefix, so a start recorded for an ally does not replace the "SkillTypeStart"
    /// entry of the same type.
    /// </summary>
    public static string BuildAllySkillTypeStartKey(int skillType) => Build(AllySkillTypeStart, skillType);

    public static string BuildAllyCastTypeBuffKey(int buffType) => Build(AllyCastTypeBuff, buffType);

    // Events build the same few keys all through a battle.
    static string Build(string prefix, int number) => built.GetOrAdd((prefix, number),
        static key => string.Create(CultureInfo.InvariantCulture, $"{key.Prefix}_{key.Number}"));
}
