/*
 * Looks up a mark by its id through a cache over the table "Mark".
 */
using ServerModels;

namespace ServerShared;

public static class MarkLibrary
{
    static readonly ModelCache<MarkModel> markList = new("Mark", row => new MarkModel(row));

    public static void Init() { }

    public static MarkModel? GetMarkModel(int id) => markList.Get(id);
}
