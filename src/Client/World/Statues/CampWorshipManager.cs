using Message.Gate.Protocol.GateC;

/// <summary>The leaders of both camps, by rank.</summary>
public static class CampWorshipManager
{
    public static Dictionary<int, WorshipShowData> CorvaneCamp { get; private set; } = [];
    public static Dictionary<int, WorshipShowData> IldrithCamp { get; private set; } = [];
    /// <summary>All of the last full list.</summary>
    public static List<WorshipShowData> WorshipShowDataList { get; } = [];

    static CampWorshipManager() => Statics.Reset(typeof(CampWorshipManager));

    public static Dictionary<int, WorshipShowData> GetCorvaneCampData() => CorvaneCamp;
    public static Dictionary<int, WorshipShowData> GetIldrithCampData() => IldrithCamp;

    [Unbuilt] public static void SetCampWorshipShowData(IReadOnlyList<WORSHIP_SHOW_MODEL> entries) { }
    [Unbuilt] public static void UpdateCampWorshipShowData(MSG_ZGC_CAMP_WORSHIP_SHOW_UPDATE message) { }
}
