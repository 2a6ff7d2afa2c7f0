using System.Globalization;
using System.Linq;
using CustomEventSystem;
using ServerShared;

/// <summary>The servers there are, the one that was chosen, and its clock.</summary>
public class ServerManager
{
    static ServerManager? mInstance;
    static DateTime syncTime, serverTime;

    readonly List<ServerItem> serverItemsList = [];

    static ServerManager() => Statics.Reset(typeof(ServerManager));

    public static ServerManager Instance => mInstance ??= new();

    /// <summary>The login server.</summary>
    public ServerItem? curServerItem;

    /// <summary>The gate that the last login led to.</summary>
    public ServerItem? curGateServerItem;

    /// <summary>Reads the list anew and finds the last choice in it.</summary>
    public void Init()
    {
        serverItemsList.Clear();
        if (DataListManager.Inst.GetDataList("ServerList") is { } table)
            foreach (var row in table.AllData.Values) serverItemsList.Add(Read(row));
        curServerItem = LastChoice() ?? serverItemsList.LastOrDefault();
        EventManager.Dispatch(EventConst.ON_UPDATE_SERVER_LIST_XML);
    }

    public List<ServerItem> GetAllServerList() => serverItemsList;

    public ServerItem? GetServerData(int serverId, string ip, int port) =>
        serverItemsList.Find(item => item.serverId == serverId && item.ip == ip && item.port == port);

    /// <returns>The first of them, if several rows share the id.</returns>
    public ServerItem? GetServerDataByServerId(int serverId) => serverItemsList.Find(item => item.serverId == serverId);

    public string GetServerNameByID(int serverId) => GetServerDataByServerId(serverId)?.name ?? "";

    /// <summary>That of the login server in use, if none is chosen.</summary>
    public int GetCurServerId() => (curServerItem ?? NET.Protocol?.serverInfo)?.serverId ?? 0;

    public void ChangeServer(int serverId, string ip, string port)
    {
        curServerItem = GetServerData(serverId, ip, IMCUtil.ToInt(port));
        if (curServerItem != null) (NET.Protocol!.serverInfo, PlayedServer.Typed) = (new(serverId, ip, curServerItem.port), null);
        NET.Protocol!.Disconnect();
        NET.StartConnectBarrack();
    }

    public bool GetServerState() => NET.Protocol?.IsConnected() ?? false;

    /// <summary>Remembers the choice for the next start.</summary>
    public void SaveCurServerData()
    {
        if (curServerItem == null) return;
        CFG.lastLoginedServerID = curServerItem.serverId.ToString(CultureInfo.InvariantCulture);
        CFG.lastLoginedServerIP = curServerItem.ip;
        CFG.lastLoginedServerPort = curServerItem.port.ToString(CultureInfo.InvariantCulture);
    }

    /// <param name="timeStamp">Seconds since 1970.</param>
    public void SetServerTime(int timeStamp) => (serverTime, syncTime) = (DateTime.UnixEpoch.AddSeconds(timeStamp), LocalClock.Now);

    public DateTime GetServerTime() => DateTime.SpecifyKind(serverTime + (LocalClock.Now - syncTime), DateTimeKind.Unspecified);

    static ServerItem Read(Data row) =>
        new(row.GetInt("ServerId"), row.GetString("IP"), row.GetInt("Port"), row.GetString("ServerName"), row.GetString("openTime"),
            row.GetString("PayNotifyUrl"), row.GetInt("group"), row.GetString("ServerCloseTips"), row.GetBoolean("isTestServer"))
        { id = row.ID };

    ServerItem? LastChoice()
    {
        var (id, ip, port) = (Saved("LastServerID"), Saved("LastServerIP"), Saved("LastServerPort"));
        return id == "" || ip == "" || port == "" ? null : GetServerData(IMCUtil.ToInt(id), ip, IMCUtil.ToInt(port));
    }

    // Older versions wrote one name only.
    static string Saved(string key) => StoredSettings.GetText(key + "_ZW") is { Length: > 0 } text ? text : StoredSettings.GetText(key + "_RZ");
}
