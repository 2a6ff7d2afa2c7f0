using System.Linq;
using System.Net;
using System.Net.NetworkInformation;
using System.Net.Sockets;

namespace HomeServer;

/// <summary>Where other machines find this one.</summary>
static class OwnAddress
{
    /// <summary>Nobody's. No packet goes there: the system only says which way it would take.</summary>
    static readonly IPEndPoint outside = new(IPAddress.Parse("203.0.113.1"), 9);

    /// <returns>That in the network that leads out, else in any; none without a network.</returns>
    public static IPAddress? Find()
    {
        using var socket = new Socket(AddressFamily.InterNetwork, SocketType.Dgram, ProtocolType.Udp);
        try
        {
            socket.Connect(outside);
            return ((IPEndPoint)socket.LocalEndPoint!).Address;
        }
        catch (SocketException)
        {
            return NetworkInterface.GetAllNetworkInterfaces()
                .Where(one => one.OperationalStatus == OperationalStatus.Up && one.NetworkInterfaceType != NetworkInterfaceType.Loopback)
                .SelectMany(one => one.GetIPProperties().UnicastAddresses).Select(one => one.Address).FirstOrDefault(one => one.AddressFamily == AddressFamily.InterNetwork);
        }
    }
}
