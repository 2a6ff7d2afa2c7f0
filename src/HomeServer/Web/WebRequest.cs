/*
 * Splits the request target once, at construction, into a decoded path and a lookup of query
 * values, and carries the rest as given.
 */
using System.Net;

namespace HomeServer;

/// <summary>What somebody asks of a <see cref="WebServer"/>.</summary>
public sealed class WebRequest
{
    readonly Dictionary<string, string> query = [];

    internal WebRequest(string method, string target, string address, IReadOnlyDictionary<string, string> headers, byte[] body)
    {
        (Method, Address, Headers, Body) = (method, address, headers, body);
        var parts = target.Split('?', 2);
        // Decoded only after the split, so an escaped %3F stays part of the path.
        Path = Uri.UnescapeDataString(parts[0]);
        if (parts.Length < 2) return;
        // Names stay undecoded; a repeated one keeps its last value, and a=b=c gives b=c under a.
        foreach (var pair in parts[1].Split('&').Select(pair => pair.Split('=', 2)))
            query[pair[0]] = pair.Length > 1 ? WebUtility.UrlDecode(pair[1]) : "";
    }

    public string Method { get; }
    public string Path { get; }

    /// <summary>Under which the client found this machine.</summary>
    public string Address { get; }

    /// <summary>By names in lower case.</summary>
    public IReadOnlyDictionary<string, string> Headers { get; }
    public byte[] Body { get; }

    public string Query(string name) => query.GetValueOrDefault(name, "");
}
