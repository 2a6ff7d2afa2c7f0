/// <summary>One server of the list, or the address of a gate.</summary>
public class ServerItem
{
    /// <summary>The row of the table.</summary>
    public int id;

    /// <summary>Several rows may share one.</summary>
    public int serverId;
    public string ip = "";
    public int port;
    public string name = "";
    public string openTime = "";
    public string payNotifyUrl = "";
    public string serverCloseTips = "";
    public bool isTestServer;
    public int group;

    public ServerItem() { }

    public ServerItem(int serverId, string ip, int port) => (this.serverId, this.ip, this.port) = (serverId, ip, port);

    public ServerItem(int serverId, string ip, int port, string name, string openTime, string payNotifyUrl, int group, string serverCloseTips, bool isTestServer)
        : this(serverId, ip, port)
    {
        (this.name, this.openTime, this.payNotifyUrl) = (name, openTime, payNotifyUrl);
        (this.group, this.serverCloseTips, this.isTestServer) = (group, serverCloseTips, isTestServer);
    }
}
