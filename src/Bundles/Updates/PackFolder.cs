using System.Security;
using System.Text.Json;

namespace HotFix;

/// <summary>What tools/Bundles makes of the content: the small program's own files, and what the home server hands out.</summary>
public sealed class PackFolder(string root)
{
    /// <summary>Where ./play keeps it: beside the sources, wherever the program was started.</summary>
    public static readonly string Usual = Find(AppContext.BaseDirectory);

    const string Channels = "channels.json", Local = "XML/Local/";

    public string Start { get; } = Path.Combine(root, "start");
    /// <summary>Files that the small program reads as they are.</summary>
    public string Streaming => Path.Combine(Start, "streaming");
    public string Server { get; } = Path.Combine(root, "server");
    public string ChannelList => Path.Combine(Server, Channels);
    public string ChannelTable => Path.Combine(Start, Local + "ChannelAddress.xml");
    public string RouteTable => Path.Combine(Start, Local + "ClientAddress.xml");
    public string SignKey => Path.Combine(Start, Local + "SignKey.txt");
    public bool Exists => File.Exists(ChannelList);

    /// <summary>From now on nothing else of the content is there.</summary>
    public void Use() => (App.ContentFolder, App.StreamingFolder) = (Path.GetFullPath(Start), Path.GetFullPath(Streaming));

    /// <summary>Tells the small program the way, as soon as the ports are known.</summary>
    /// <param name="files">Address at which <see cref="Server"/> is handed out, with a slash at its end.</param>
    /// <param name="home">The same of the home server that is played on.</param>
    public void Tell(string files, string home)
    {
        Table(ChannelTable, "ChannelAddress", "channelAddress", files + Channels);
        Table(RouteTable, "ClientAddress", "routeAddress", files);
        File.WriteAllText(Path.Combine(Server, AssetsUtil.RouteTxt),
            JsonSerializer.Serialize(new { resAddr = files, resAddr2 = "", serverListAddr = home, serverListAddr2 = "", log = "0" }));
    }

    static string Find(string? folder)
    {
        var usual = Path.Combine("out", AssetsUtil.AssetBundles);
        for (; folder != null; folder = Path.GetDirectoryName(folder))
        {
            var found = Path.Combine(folder, usual);
            if (Directory.Exists(found)) return found;
        }
        return usual;
    }

    static void Table(string file, string id, string row, string value) =>
        File.WriteAllText(file, $"<idspace id=\"{id}\">\n  <row id=\"1\" name=\"{row}\" value=\"{SecurityElement.Escape(value)}\"/>\n</idspace>\n");
}
