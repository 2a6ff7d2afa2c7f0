using System;
using System.Net;
using System.Net.Http;

namespace Platform.Net;

/// <summary>The system's web proxy, but not for servers that the player can reach himself.</summary>
public sealed class ShortWay : IWebProxy
{
    static volatile string host = "";

    /// <summary>Of the server whose address the player has given.</summary>
    public static string Host { get => host; set => host = value; }

    public ICredentials? Credentials { get => HttpClient.DefaultProxy.Credentials; set => HttpClient.DefaultProxy.Credentials = value; }

    public Uri? GetProxy(Uri destination) => IsBypassed(destination) ? null : HttpClient.DefaultProxy.GetProxy(destination);
    public bool IsBypassed(Uri host) => host.IsLoopback || host.IdnHost.Equals(Host, StringComparison.OrdinalIgnoreCase) || HttpClient.DefaultProxy.IsBypassed(host);
}
