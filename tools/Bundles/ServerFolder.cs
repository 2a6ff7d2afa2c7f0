/*
 * Publishes files under a numbered version, and raises the number only when the list of their
 * names, hashes and sizes changes or the folder of that version is gone. Files are written first,
 * then the list that names them, then folders older than the previous version are removed. The
 * signed list of channels is written on every run.
 */
using System.Collections.Generic;
using System.Globalization;
using System.IO;
using System.Linq;
using System.Security;
using System.Text;
using System.Text.Json.Nodes;
using System.Text.RegularExpressions;
using HotFix;

namespace Packer;

/// <summary>What the home server hands out: the files of each version, their list, and the signed list of channels.</summary>
sealed class ServerFolder(PackFolder folder)
{
    string List => Path.Combine(folder.Server, AssetsUtil.ResXml);

    /// <returns>The version, which is a new one if any file has changed.</returns>
    public int Publish(IReadOnlyList<(string Id, byte[] Bytes)> files)
    {
        // The order of the files counts too: the same files in another order make a new version.
        var lines = string.Concat(files.Select(static file => $"  <class name=\"{SecurityElement.Escape(file.Id)}\" Md5=\"{AssetsUtil.GetMd5(file.Bytes)}\" Size=\"{file.Bytes.Length}\" />\n"));
        var last = File.Exists(List) ? File.ReadAllText(List) : "";
        // Without a readable list the version is 0, so the first one published is 1.
        int.TryParse(Regex.Match(last, AssetsUtil.ResVersionPattern).Groups[1].Value, CultureInfo.InvariantCulture, out var version);
        if (last != Text(version, lines) || !Directory.Exists(Assets(version)))
        {
            version++;
            foreach (var (id, bytes) in files)
            {
                var file = Path.Combine(Assets(version), id);
                Directory.CreateDirectory(Path.GetDirectoryName(file)!);
                File.WriteAllBytes(file, bytes);
            }
            // Written after the files, so a run that breaks off earlier leaves the old list in
            // place.
            File.WriteAllText(List, Text(version, lines));
            // Somebody may be fetching the last one.
            foreach (var old in Directory.GetDirectories(folder.Server, AssetsUtil.LocalAssetPath + "_*"))
                if (old != Assets(version) && old != Assets(version - 1)) Directory.Delete(old, true);
        }
        JsonObject channels = new() { ["time"] = version.ToString(CultureInfo.InvariantCulture), ["key"] = "" };
        // Signed before the signature is put in, so it does not cover itself.
        channels["key"] = ChannelSignature.Of(channels);
        File.WriteAllText(folder.ChannelList, channels.ToJsonString());
        return version;
    }

    string Assets(int version) => Path.Combine(folder.Server, $"{AssetsUtil.LocalAssetPath}_{version}");
    /// <summary>
    /// Used both to compare and to write, so a change of this form also raises the version.
    /// </summary>
    static string Text(int version, string lines) => $"<idspace id=\"Res\" Version=\"{version}\">\n{lines}</idspace>\n";
}
