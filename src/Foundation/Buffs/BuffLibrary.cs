/*
 * Finds a buff's rules by id in one cache over the Buff table, or null.
 */
using ServerModels;

namespace ServerShared;

public static class BuffLibrary
{
    static readonly ModelCache<BuffModel> buffList = new("Buff", row => new BuffModel(row));

    public static void Init() { }

    public static BuffModel? GetBuffModel(int id) => buffList.Get(id);
}
