using CustomEventSystem;
using ServerShared;

/// <summary>The servers there are, the one that was chosen, and its clock.</summary>
public class ServerManager
{
    static ServerManager? mInstance;

    readonly List<ServerItem> serverItemsList = [];

    public static ServerManager Instance => mInstance ??= new();

    /// <summary>The login server.</summary>
    public ServerItem? curServerItem;

    /// <summary>The gate that the last login led to.</summary>
    public ServerItem? curGateServerItem;

    /// <summary>Reads the list anew and finds the last choice in it.</summary>
    [Unbuilt] public void Init() => EventManager.Dispatch(EventConst.ON_UPDATE_SERVER_LIST_XML);

    public List<ServerItem> GetAllServerList() => serverItemsList;

    [Unbuilt] public ServerItem? GetServerData(int serverId, string ip, int port) => null;

    [Unbuilt] public ServerItem? GetServerDataByServerId(int serverId) => null;

    public string GetServerNameByID(int serverId) => GetServerDataByServerId(serverId)?.name ?? "";

    public int GetCurServerId() => curServerItem?.serverId ?? 0;

    [Unbuilt] public void ChangeServer(int serverId, string ip, string port) { }

    public bool GetServerState() => NET.Protocol?.IsConnected() ?? false;

    /// <summary>Remembers the choice for the next start.</summary>
    [Unbuilt] public void SaveCurServerData() { }

    /// <param name="timeStamp">Seconds since 1970.</param>
    [Unbuilt] public void SetServerTime(int timeStamp) { }

    [Unbuilt] public DateTime GetServerTime() => LocalClock.Now;
}
