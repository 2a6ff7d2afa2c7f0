/*
 * Looks up a buff's appearance by buff id; both methods read the same cache over BattleBuffEffect,
 * and either may return null.
 */
using ServerModels;

namespace ServerShared;

public static class BuffClientEffectLibrary
{
    static readonly ModelCache<BuffClientEffectModel> buffEffectList =
        new("BattleBuffEffect", row => new BuffClientEffectModel(row));

    public static BuffClientEffectModel? GetBuffClientEffectModel(int buffId) => buffEffectList.Get(buffId);

    public static BuffClientEffectModel? CreateBuffEffectMode(int buffId) => buffEffectList.Get(buffId);
}
