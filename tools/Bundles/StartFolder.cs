using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Security.Cryptography;
using System.Text;
using HotFix;

namespace Packer;

/// <summary>What the small program has itself: all that is seen and heard until the update is over.</summary>
sealed class StartFolder
{
    const int KeyLength = 11;

    readonly Content content;
    readonly HashSet<string> paths;

    public StartFolder(Content content)
    {
        this.content = content;
        paths = content.Closure(content.Paths.Where(static path => path is "Scene/Launch.scene" or "SoundMiddleware.template"
            || path.StartsWith("ABLoading/", StringComparison.Ordinal) || path.StartsWith("XML/Local/", StringComparison.Ordinal) || path.StartsWith("Fonts/", StringComparison.Ordinal)));
    }

    public bool Has(string path) => paths.Contains(path);

    /// <summary>Touches no file that is as it should be.</summary>
    public void Write(PackFolder folder)
    {
        // The program writes the first two at each start.
        HashSet<string> kept = [.. new[] { folder.ChannelTable, folder.RouteTable, folder.SignKey }.Select(Path.GetFullPath)];
        // Without this list the client would take no other.
        Write(folder.Start, "XML/Local/Res.xml", "<idspace id=\"Res\" Version=\"0\">\n</idspace>\n"u8.ToArray());
        foreach (var path in paths)
        {
            if (Shelves.IsFileOfItsOwn(path)) Write(folder.Streaming, AssetsUtil.streamingResPath + path, content.Bytes(path));
            else Write(folder.Start, path, content.Bytes(path));
        }
        foreach (var file in Directory.GetFiles(Path.GetFullPath(folder.Start), "*", SearchOption.AllDirectories))
            if (!kept.Contains(file)) File.Delete(file);
        AssetsUtil.textSignKey = SignKey(folder.SignKey);

        void Write(string root, string path, byte[] bytes)
        {
            var file = Path.GetFullPath(Path.Combine(root, path));
            kept.Add(file);
            if (File.Exists(file) && File.ReadAllBytes(file).AsSpan().SequenceEqual(bytes)) return;
            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            File.WriteAllBytes(file, bytes);
        }
    }

    // Each copy of the project has its own.
    static string SignKey(string file)
    {
        if (!File.Exists(file)) File.WriteAllText(file, RandomNumberGenerator.GetString("ABCDEFGHJKLMNPQRSTUVWXYZabcdefghijkmnpqrstuvwxyz23456789", KeyLength), new UTF8Encoding(false));
        return File.ReadAllText(file);
    }
}
