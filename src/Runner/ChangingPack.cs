using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Text.RegularExpressions;
using System.Threading.Tasks;
using HomeServer;
using HotFix;
using Microsoft.AspNetCore.Http;

namespace Runner;

/// <summary>Hands out a pack with a new version whenever it is told. Changed bundles differ in the bytes before their content, so they go on working.</summary>
sealed class ChangingPack : IDisposable
{
    const string FilesStart = "/Assets_";

    readonly FolderPages others;
    readonly WebServer server;
    // Replaced as a whole: somebody may be reading.
    Dictionary<string, byte[]> files;
    string list = "";
    int version;
    TaskCompletionSource asked = new();

    /// <param name="own">Where the client's own copies of the small files lie.</param>
    public ChangingPack(PackFolder pack, PackFolder own)
    {
        var text = File.ReadAllText(Path.Combine(pack.Server, AssetsUtil.ResXml));
        var folder = Path.Combine(pack.Server, $"{AssetsUtil.LocalAssetPath}_{Regex.Match(text, AssetsUtil.ResVersionPattern).Groups[1].Value}");
        files = Versions.ParserResVersionList(text)!.Keys.ToDictionary(static id => id, id => File.ReadAllBytes(Path.Combine(folder, id)));
        others = new(own.Server);
        server = new WebServer(false, 0, Answer).Start();
        var address = $"http://127.0.0.1:{server.Port}/";
        own.Tell(address, address);
    }

    public IReadOnlyDictionary<string, byte[]> Files => files;

    /// <summary>Ends with the next client's first request.</summary>
    public Task Asked => asked.Task;

    /// <param name="share">Of the bundles that change, 0 to 1.</param>
    public void Change(Random chance, double share)
    {
        version++;
        files = files.ToDictionary(static file => file.Key, file => file.Key.EndsWith(AssetsUtil.AssetBundleSuffix, StringComparison.Ordinal) && chance.NextDouble() < share
            ? [.. BitConverter.GetBytes(version), .. file.Value.AsSpan(sizeof(int))] : file.Value);
        var rows = files.Select(static file => $"  <class name=\"{file.Key}\" Md5=\"{AssetsUtil.GetMd5(file.Value)}\" Size=\"{file.Value.Length}\" />\n");
        list = $"<idspace id=\"Res\" Version=\"{version}\">\n{string.Concat(rows)}</idspace>\n";
        asked = new();
    }

    public void Dispose() => server.Dispose();

    WebReply Answer(HttpRequest request)
    {
        asked.TrySetResult();
        if (request.Path == "/Res.xml") return WebReply.Text(list);
        // Nobody logs in here.
        if (request.Path == "/ServerList.xml") return WebReply.Text("");
        var path = request.Path.Value!;
        return path.StartsWith(FilesStart, StringComparison.Ordinal) && files.TryGetValue(path[(path.IndexOf('/', 1) + 1)..], out var bytes)
            ? new(200, "application/octet-stream", new MemoryStream(bytes)) : others.Answer(request);
    }
}
