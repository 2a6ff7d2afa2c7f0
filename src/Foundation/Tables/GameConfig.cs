using DataProperty;

namespace ServerShared;

/// <summary>Sizes, limits and costs of the whole game, from the table "ConstConfig".</summary>
/// <remarks>A column that the table lacks leaves -2147483648, also where a field starts with another value.</remarks>
public static class GameConfig
{
    public static int RegionSize;

    /// <summary>Most broadcast messages in one packet.</summary>
    public static int BroadcastLimit;
    public static int WaitStreamCountHalf;
    public static int WaitStreamCountQuarter;
    public static int WaitStreamCounDisconnect;
    public static bool CatchOfflinePlayer;
    public static int CatchOfflinePeriod;
    public static int InitialBagLimit;
    public static int SpeakerCost;
    public static int EmailItemTimeOut;

    /// <summary>A secret: never log or show it.</summary>
    public static string? LogServerKey;
    public static int CreateFamilyCost;
    public static int CreateFamilyLevel;
    public static int JoinFamilyLevel;
    public static int FamilyNameLength;
    public static int FamilyDeclarationLength;
    public static int FamilyNoticeLength;
    public static string? FamilyDefaultDeclartation;
    public static int OfflineRewardMaxMinutes;
    public static int OfflineRewardMinMinutes;
    public static int OfflineMaxRewardCount;
    public static int OfflineRewardDiamond;
    public static int OfflineRewardMinLevel;
    public static bool TrackingLogSwitch;
    public static int UnlockItemTimeCost;
    public static int FamilyChatSeconds;
    public static int MapChatSeconds;
    public static int ItemUnravelEmailId;
    public static int ACCEPT_DUNGEON_FRAME = 20;
    public static int ADJUST_CHANNEL_FRAME = 25;

    /// <summary>Reads every row, so the last one decides.</summary>
    public static void InitGameCongfig()
    {
        if (DataListManager.Inst.GetDataList("ConstConfig") is not { } table) return;
        foreach (var (_, row) in table)
            Read(row);
    }

    static void Read(Data row)
    {
        TrackingLogSwitch = row.GetBoolean("TrackingLogSwitch");
        RegionSize = row.GetInt("RegionSize");
        BroadcastLimit = row.GetInt("BroadcastLimit");
        WaitStreamCountHalf = row.GetInt("WaitStreamCountHalf");
        WaitStreamCountQuarter = row.GetInt("WaitStreamCountQuarter");
        WaitStreamCounDisconnect = row.GetInt("WaitStreamCounDisconnect");
        CatchOfflinePlayer = row.GetInt("CatchOfflinePlayer") == 1;
        CatchOfflinePeriod = row.GetInt("CatchOfflinePeriod");
        InitialBagLimit = row.GetInt("InitialBagLimit");
        SpeakerCost = row.GetInt("SpeakerCost");
        EmailItemTimeOut = row.GetInt("EmailItemTimeOut");
        LogServerKey = row.GetString("LogServerKey");
        CreateFamilyCost = row.GetInt("CreateFamilyCost");
        CreateFamilyLevel = row.GetInt("CreateFamilyLevel");
        JoinFamilyLevel = row.GetInt("JoinFamilyLevel");
        FamilyNameLength = row.GetInt("FamilyNameLength");
        FamilyDeclarationLength = row.GetInt("FamilyDeclarationLength");
        FamilyNoticeLength = row.GetInt("FamilyNoticeLength");
        FamilyDefaultDeclartation = row.GetString("FamilyDefaultDeclartation");
        UnlockItemTimeCost = row.GetInt("UnlockItemTimeCost");
        FamilyChatSeconds = row.GetInt("FamilyChatSeconds");
        MapChatSeconds = row.GetInt("MapChatSeconds");
        ItemUnravelEmailId = row.GetInt("ItemUnravelEmailId");
        ACCEPT_DUNGEON_FRAME = row.GetInt("AcceptDungeonFrame");
        ADJUST_CHANNEL_FRAME = row.GetInt("AdJustChannelFrame");
    }
}
