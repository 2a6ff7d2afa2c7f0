using System.Linq;
using System.Net;
using System.Net.Sockets;
using System.Threading.Tasks;
using Logger;

/// <summary>Looks up the addresses of servers.</summary>
public static class HostAddress
{
    /// <returns>The first IPv4 address; none, with a line in the log, when there isn't any.</returns>
    public static async Task<string?> FindAsync(string host)
    {
        // An address needs no network, and "no address" must not become this machine.
        if (IPAddress.TryParse(host, out var literal) && literal.AddressFamily == AddressFamily.InterNetwork) return host;
        IPAddress? found = null;
        try
        {
            if (host != "") found = (await Dns.GetHostAddressesAsync(host, AddressFamily.InterNetwork).ConfigureAwait(false)).FirstOrDefault();
        }
        catch (Exception e) when (e is SocketException or ArgumentException)
        {
            // No such name, or no network to ask.
        }
        if (found == null) PlatformLog.Write($"TCP GetHostAddress host:{host} ip is null");
        return found?.ToString();
    }
}
