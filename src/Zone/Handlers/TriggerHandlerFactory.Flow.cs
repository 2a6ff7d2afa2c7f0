/*
 * Makes the handlers that steer a battle rather than a fighter's values, such as its success or
 * failure, its end time and the monsters that appear. The handler type picks the class, and each
 * call makes a new one. A type from another group gives null.
 */
namespace ZoneServerLib;

public static partial class TriggerHandlerFactory
{
    /// <summary>
    /// Some types and classes differ in name: MonsterGenWithOtherPosition makes the class for the
    /// owner's position, and EndKillFSM makes EndSkillFSM. Search by the type to find the class.
    /// </summary>
    static BaseTriHdl? CreateFlow(BaseTrigger trigger, TriggerHandlerType type, string param) => type switch
    {
        TriggerHandlerType.DungeonSuccess => new DungeonSuccessTriHdl(trigger, type, param),
        TriggerHandlerType.DungeonFailed => new DungeonFailedTriHdl(trigger, type, param),
        TriggerHandlerType.MonsterGen => new MonsterGenTriHdl(trigger, type, param),
        TriggerHandlerType.EndKillFSM => new EndSkillFSM(trigger, type, param),
        TriggerHandlerType.NotifyBattleEndTime => new NotifyBattleEndTimeTriHdl(trigger, type, param),
        TriggerHandlerType.MonsterGenCountEqualPlayerCount => new MonsterGenCountEqPlayerCountTriHdl(trigger, type, param),
        TriggerHandlerType.TriggerOwnerDie => new TriggerOwnerDieTriHdl(trigger, type, param),
        TriggerHandlerType.MonsterGenWithOtherPosition => new MonsterGenWithOwnerPositionTriHdl(trigger, type, param),
        TriggerHandlerType.ReplaceMonster => new RepleaseMonsterTriHdl(trigger, type, param),
        TriggerHandlerType.MonsterGenWithKillPosition => new MonsterGenWithKillPositionTriHdl(trigger, type, param),
        _ => null,
    };
}
