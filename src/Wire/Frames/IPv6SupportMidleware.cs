/*
 * Splits an answer of the form address&&family: the given address and IPv4 stand unless the second
 * part is "ipv6". GetIPv6 answers "ipv4" for each host and leaves the port aside.
 */
using System.Net.Sockets;

/// <summary>Decides by which address and address family a server is reached.</summary>
public static class IPv6SupportMidleware
{
    public static void getIPType(string serverIp, string serverPorts, out string newServerIp, out AddressFamily mIPType)
    {
        mIPType = AddressFamily.InterNetwork;
        newServerIp = serverIp;
        var parts = GetIPv6(serverIp, serverPorts).Split("&&");
        if (parts is not [_, "ipv6", ..]) return;
        newServerIp = parts[0];
        mIPType = AddressFamily.InterNetworkV6;
    }

    static string GetIPv6(string mHost, string mPort) => mHost + "&&ipv4";
}
