/*
 * Keeps the leaders of both camps by rank, made from the entries of two server messages. A full
 * list empties and refills both dictionaries, while an update builds a new dictionary for one camp
 * and puts it in place of the old one. Both send their event last, when the new data can already
 * be read here. CampLeaderController doesn't wait for these events: it reads the dictionaries when
 * a loading has finished.
 */
using CustomEventSystem;
using Message.Gate.Protocol.GateC;

/// <summary>The leaders of both camps, by rank.</summary>
public static class CampWorshipManager
{
    /// <summary>
    /// Has to equal the number in WorshipShowData.IsCorvaneCamp, or full lists and updates would
    /// put the same camp in different places.
    /// </summary>
    const int FirstCamp = 1;

    public static Dictionary<int, WorshipShowData> CorvaneCamp { get; private set; } = [];
    public static Dictionary<int, WorshipShowData> IldrithCamp { get; private set; } = [];
    /// <summary>All of the last full list.</summary>
    public static List<WorshipShowData> WorshipShowDataList { get; } = [];

    static CampWorshipManager() => Statics.Reset(typeof(CampWorshipManager));

    public static Dictionary<int, WorshipShowData> GetCorvaneCampData() => CorvaneCamp;
    public static Dictionary<int, WorshipShowData> GetIldrithCampData() => IldrithCamp;

    public static void SetCampWorshipShowData(IReadOnlyList<WORSHIP_SHOW_MODEL> entries)
    {
        CorvaneCamp.Clear();
        IldrithCamp.Clear();
        WorshipShowDataList.Clear();
        foreach (var entry in entries)
        {
            var data = Read(entry);
            // The list keeps every entry. In a dictionary, a second entry with the same camp and
            // rank replaces the first.
            WorshipShowDataList.Add(data);
            (data.IsCorvaneCamp() ? CorvaneCamp : IldrithCamp)[data.Rank] = data;
        }
        // Listeners get the list itself, which the next full list empties.
        EventManager.Dispatch(EventConst.CAMP_LEADER_DATA, WorshipShowDataList);
    }

    /// <summary>
    /// Replaces the whole camp: a rank that the message leaves out is gone afterwards. The
    /// message's Camp decides, not that of its entries, and WorshipShowDataList stays as it was.
    /// </summary>
    public static void UpdateCampWorshipShowData(MSG_ZGC_CAMP_WORSHIP_SHOW_UPDATE message)
    {
        Dictionary<int, WorshipShowData> camp = [];
        List<WorshipShowData> list = [];
        foreach (var entry in message.Worships)
        {
            var data = Read(entry);
            list.Add(data);
            camp[data.Rank] = data;
        }
        // Whoever holds the old set sees nobody in it any more.
        (message.Camp == FirstCamp ? CorvaneCamp : IldrithCamp).Clear();
        if (message.Camp == FirstCamp) CorvaneCamp = camp;
        else IldrithCamp = camp;
        EventManager.Dispatch(EventConst.CAMP_LEADER_DATA_UPDATE, new List<object> { message.Camp, list });
    }

    static WorshipShowData Read(WORSHIP_SHOW_MODEL entry) => new()
    {
        PcUid = entry.PcUid, Name = entry.Name, Rank = entry.Rank, HeroId = entry.HeroId, Camp = entry.Camp,
        Level = entry.Level, ShowValue = entry.BattlePower, Icon = entry.Icon, GodId = entry.GodType,
    };
}
