using System.Security;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using Microsoft.AspNetCore.Http;

namespace HomeServer;

/// <summary>What the server gives out and takes over the web: the way to the game, pictures, kept battles.</summary>
sealed class HomePages(Turns turns, KeyRing keys, Roster roster, DiskShare disk, FileStore files, string pictureToken,
    Func<(int Web, int Login)> ports, FolderPages? pack, bool isShared)
{
    /// <summary>By it others know a home server.</summary>
    public const string Mark = "home server 1";
    /// <summary>A page that only those have whom all games on this machine may join.</summary>
    public const string Shared = "/Shared";
    /// <summary>Followed by a question that only the server's own player can check.</summary>
    public const string Proof = "/Proof/";
    /// <summary>Followed by a question; whoever noted the public key can check the answer.</summary>
    public const string Signature = "/Signature/";

    public WebReply Answer(HttpRequest request)
    {
        var address = Name(request);
        var own = $"http://{address}:{ports().Web}/";
        return (request.Method, request.Path.Value ?? "") switch
        {
            ("GET", "/") => WebReply.Text(Mark),
            ("GET", Shared) when isShared => WebReply.Text(""),
            ("GET", var path) when path.StartsWith(Proof, StringComparison.Ordinal) => WebReply.Text(keys.Prove(path[Proof.Length..], ports().Web)),
            ("GET", var path) when path.StartsWith(Signature, StringComparison.Ordinal) => WebReply.Text(keys.Sign(path[Signature.Length..])),
            ("GET", "/PublicKey") => WebReply.Text(keys.PublicKey),
            ("GET", "/ServerList.xml") => Table("ServerList",
                ("ServerId", address == OwnAddress(request) ? UserLogin.ByAddress : UserLogin.ByName), ("ServerName", Environment.MachineName),
                ("IP", address), ("Port", ports().Login), ("isTestServer", false), ("group", 1)),
            ("GET", "/UrlConfig.xml") => Table("UrlConfig", ("downGameVideoUrl", own + "battles"), ("upGameVideoUrl", own + "battles"),
                ("downPhotoUrl", own + "pictures/"), ("upPhotoUrl", own + "pictures"),
                ("downFaceUrl", own + "faces/"), ("upFaceUrl", own + "faces")),
            ("GET", "/SpaceConfig.xml") => Table("SpaceConfig", ("token", pictureToken), ("faceMaxSize", 256), ("photoMaxSize", 1024)),
            ("GET", "/battles") => Find(FileKind.Battle, request, request.Query["filePath"].ToString()),
            ("GET", var path) when path.StartsWith("/pictures/", StringComparison.Ordinal) => Find(FileKind.Picture, request, path["/pictures/".Length..].TrimEnd('/')),
            ("GET", var path) when path.StartsWith("/faces/", StringComparison.Ordinal) => Face(request, Parse.ToInt(path["/faces/".Length..].TrimEnd('/'))),
            ("POST", "/battles") => Take(FileKind.Battle, request),
            ("POST", "/pictures") => Take(FileKind.Picture, request),
            ("POST", "/faces") => Take(FileKind.Face, request),
            _ => pack?.Answer(request) ?? WebReply.NotFound,
        };
    }

    /// <summary>Games try again later.</summary>
    static WebReply NotKept => WebReply.Text("not kept", status: 507);

    /// <summary>That the guest has reached; behind a router it leads friends outside nowhere.</summary>
    static string OwnAddress(HttpRequest request) => request.HttpContext.Connection.LocalIpAddress!.ToString();

    /// <summary>What the guest calls this machine.</summary>
    static string Name(HttpRequest request)
    {
        // As it was sent: the request's own property spells foreign letters out, which no game looks up.
        var name = new HostString(request.Headers.Host.ToString()).Host;
        // A game at home trusts this machine by its address alone.
        var isName = name != "localhost" && name.All(char.IsAscii) && Uri.CheckHostName(name) is UriHostNameType.Dns or UriHostNameType.IPv4;
        return isName ? name : OwnAddress(request);
    }

    Turns.Turn Turn(HttpRequest request) => turns.Take(request.HttpContext.Connection.RemoteIpAddress!).Result;

    static WebReply Table(string name, params ReadOnlySpan<(string Column, object Value)> cells)
    {
        var text = new StringBuilder($"<idspace id=\"{name}\">\n  <row id=\"1\"");
        foreach (var (column, value) in cells) text.Append($" {column}=\"{SecurityElement.Escape(value.ToString())}\"");
        return WebReply.Text(text.Append("/>\n</idspace>\n").ToString(), "application/xml");
    }

    WebReply Find(FileKind kind, HttpRequest request, string name)
    {
        using (Turn(request)) name = files.Find(kind, name) ?? "";
        return WebReply.File(name);
    }

    WebReply Face(HttpRequest request, int uid)
    {
        using (Turn(request)) return WebReply.File(files.Find(FileKind.Face, files.Face(uid)) ?? "");
    }

    WebReply Take(FileKind kind, HttpRequest request)
    {
        if (!request.HasFormContentType || request.Form.Files["file"] is not { Length: > 0 } file) return WebReply.Bad;
        var (player, token) = (request.Form["uid"].ToString(), request.Form["token"].ToString());
        var uid = Parse.ToInt(player);
        var expected = Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(player + pictureToken)));
        if (!CryptographicOperations.FixedTimeEquals(Encoding.UTF8.GetBytes(expected), Encoding.UTF8.GetBytes(token))) return WebReply.Refused;
        // Anybody can make the token: it only shows that a game asks.
        using (Turn(request))
        {
            if (roster.Find(uid)?.Link is not { } link || !link.Guest.Equals(request.HttpContext.Connection.RemoteIpAddress)) return WebReply.Refused;
            if (!disk.Take(link.Guest, file.Length)) return NotKept;
        }
        using var content = file.OpenReadStream();
        var name = files.Write(uid, content);
        using (Turn(request))
            if (!files.Keep(kind, uid, name)) return NotKept;
        return WebReply.Text(JsonSerializer.Serialize(new { code = (int)ErrorCode.Success, message = name }), "application/json");
    }
}
