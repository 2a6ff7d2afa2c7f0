/*
 * Plain values about the player's account, tasks and offline session. Setting one checks nothing
 * and triggers nothing. The two flags CanCatchOffline and NeedSyncEnterWorld start as true, unlike
 * ShowDIYIcon.
 */
namespace ZoneServerLib;

// What a hosting server keeps about its players; the simulation only stores it.
public partial class PlayerChar
{
    public int MainId { get; set; }
    public int GodType { get; set; }
    public int FollowerId { get; set; }
    public int Icon { get; set; }
    public bool ShowDIYIcon { get; set; }
    public int GuideId { get; set; }
    public int MainTaskId { get; set; }
    public int MainLineId { get; set; }
    public int ladderHistoryMaxLevel { get; set; }
    public int BagSpace { get; set; }
    public int PassLevel { get; set; }
    /// <summary>
    /// The list exists from the start and cannot be replaced, only changed in place, so a reference
    /// to it stays valid.
    /// </summary>
    public List<int> BranchTaskIds { get; } = [];
    public DateTime TimeCreated { get; set; }
    public DateTime OfflineTime { get; set; }
    public int OfflineToken { get; set; }
    public int OfflineMapId { get; set; }
    public int OfflineChannel { get; set; }
    public string OfflineIp { get; set; } = "";
    public bool CanCatchOffline { get; set; } = true;
    public bool NeedSyncEnterWorld { get; set; } = true;
    public DateTime LoadingStartTime { get; set; }
}
