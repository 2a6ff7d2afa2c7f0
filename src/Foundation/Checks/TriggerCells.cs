/*
 * Picks the rule for a trigger's parameter cell from another cell of the same row, the one that
 * holds the condition or handler type of that slot. Condition and Handler return a cell that reads
 * this type anew for each row, then passes the text to the chosen rule. Types without an arm fall
 * to Text, which accepts anything.
 */
using System.Linq;
using CommonUtility;
using EnumerateUtility;
using static Checks.Cells;

namespace Checks;

/// <summary>Parameters of conditions and handlers, where they name a row of another table. What the rest can't read, it says when a trigger is made.</summary>
static class TriggerCells
{
    /// <summary>
    /// Takes an integer that is 0 or the id of a row in Buff. An empty text fails as no integer,
    /// and At relies on that.
    /// </summary>
    static readonly Cell buff = Id("Buff");

    /// <summary>
    /// The separators differ by type: BuffStartId splits its ids at ":", HaveBuffList at "|". For
    /// MonsterAllDead, "501:3|502:1" makes two pieces of exactly two parts, where 501 and 502 must
    /// be in ZoneMonster and 3 and 1 need only be integers.
    /// </summary>
    public static Cell Condition(int slot) => By(row => (TriggerCondition)row.GetInt("TriggerCondition_" + slot) switch
    {
        TriggerCondition.Time or TriggerCondition.NotifyBattleEndTime => Float,
        TriggerCondition.MonsterAllDead => List(Parts(Id("ZoneMonster"), Int)),
        TriggerCondition.BuffEnd_Time or TriggerCondition.BuffEnd_Damage or TriggerCondition.CastBuff or TriggerCondition.KillEnemyWithBuffDamage
            or TriggerCondition.HaveBuff or TriggerCondition.HitTargetHaveBuff or TriggerCondition.NormalAttHitTargetHaveIdBuff
            or TriggerCondition.DoDamageTargetHaveIdBuff or TriggerCondition.TargetHaveBuffId or TriggerCondition.DeadFieldObjectInIdBuff => buff,
        TriggerCondition.BuffStartId => List(buff, ":"),
        TriggerCondition.HaveBuffList => List(buff),
        _ => Text,
    });

    /// <summary>
    /// At(n) checks only the part at index n, counted from 0, and ignores the others. With At(1),
    /// "5:1203" looks up 1203, while "5" has no such part, becomes empty and is reported as no
    /// integer.
    /// </summary>
    public static Cell Handler(int slot) => By(row => (TriggerHandlerType)row.GetInt("HandlerType_" + slot) switch
    {
        TriggerHandlerType.SkillReady => Id("Skill"),
        TriggerHandlerType.DomainEffect => Id("Domain"),
        TriggerHandlerType.OwnerAddBuff or TriggerHandlerType.OwnerRemoveBuff or TriggerHandlerType.CasterOwnerAddBuff or TriggerHandlerType.AllAllyAddBuff
            or TriggerHandlerType.SkillTypeHitCasterAddBuff or TriggerHandlerType.NormalAtkHitTargetAddBuff or TriggerHandlerType.CriticalTargetAddBuff
            or TriggerHandlerType.CureTargetAddBuff or TriggerHandlerType.ControlTargetAddBuff or TriggerHandlerType.TargetInSkillRangeAddBuff
            or TriggerHandlerType.AnySkilDamageCasterAddBuff or TriggerHandlerType.AnySkilDamageTargetAddBuff
            or TriggerHandlerType.GetDeadlyHurtAddBuff or TriggerHandlerType.AddBuffWithCasterIsKilledEmemy => buff,
        TriggerHandlerType.CriticalTargetAddBuffOverlay => List(buff, ":"),
        TriggerHandlerType.RandomGetBuff => List(Parts(Int, buff)),
        TriggerHandlerType.OwnerAddDelayBuff or TriggerHandlerType.EnhanceBuffBuffTime => At(0, '|'),
        TriggerHandlerType.AddBuffPileCount or TriggerHandlerType.DamageCasterAddBuff or TriggerHandlerType.EnhanceCastedBuffTime
            or TriggerHandlerType.EnhanceCastedBuffDamage or TriggerHandlerType.EnhanceCastedBuffCure or TriggerHandlerType.EnhanceCastedBuffParamC => At(0),
        TriggerHandlerType.HeroAddBuff or TriggerHandlerType.SkillTypeHitTargetAddBuff or TriggerHandlerType.CastTypeBuffOwnerAddBuff
            or TriggerHandlerType.RangeEnemyAddBuff or TriggerHandlerType.AllyInRangeAddBuff or TriggerHandlerType.DeadFieldObjectRangeEnemyAddBuff => At(1),
        TriggerHandlerType.SkillTypeHitTargetLessHpAddBuff => At(2),
        _ => Text,
    });

    // The buff is one of several values.
    static Cell At(int place, char separator = ':') => (row, text) => buff(row, text.Split(separator).ElementAtOrDefault(place) ?? "");
}
