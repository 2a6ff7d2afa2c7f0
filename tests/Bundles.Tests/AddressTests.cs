/*
 * Tests how AssetsUtil works out server addresses, mixes bytes and replaces local files. xUnit
 * makes a new instance for each test, so each has its own Pack, disposed afterwards. The addresses
 * live in static members, so a test loads its data before it asks for them.
 */
using System.Linq;
using System.Text.Json.Nodes;
using HotFix;

namespace Bundles.Tests;

public sealed class AddressTests : IDisposable
{
    readonly Pack pack = new();

    public void Dispose() => pack.Dispose();

    [Fact]
    public void A_second_address_that_is_missing_is_the_first()
    {
        // One second address is absent and the other empty; both count as missing.
        AssetsUtil.InitRouteData((JsonObject)JsonNode.Parse("""{"resAddr":"r/","serverListAddr":"s/","serverListAddr2":""}""")!);
        Assert.Equal(("r/", "r/Res.xml", "s/ServerList.xml", "s/ServerList.xml"), (AssetsUtil.ResBackUpUrl, AssetsUtil.ResXMLBackUpUrl, AssetsUtil.ServerListUrl, AssetsUtil.ServerListBackUpUrl));
        AssetsUtil.InitRouteData((JsonObject)JsonNode.Parse("""{"resAddr":"r/","resAddr2":"q/","serverListAddr":"s/","serverListAddr2":"t/"}""")!);
        Assert.Equal(("q/Res.xml", "t/ServerList.xml"), (AssetsUtil.ResXMLBackUpUrl, AssetsUtil.ServerListBackUpUrl));
        // A number is no string, so the answer is empty text and not an exception.
        Assert.Equal("", AssetsUtil.GetStringValue((JsonObject)JsonNode.Parse("""{"log":1}""")!, "log"));
    }

    [Fact]
    public void Tables_name_the_first_servers_by_channel()
    {
        Table("ChannelAddress", "ChannelAddress", ("channelAddress", "c"), ("channelAddress2", "d"));
        Table("ClientAddress", "ClientAddress", ("routeAddress", "plain"));
        Table("ClientAddress_web", "ClientAddress", ("routeAddress", "web/"), ("routeAddress2", "other"));
        Assert.Equal(("c", "d"), (AssetsUtil.GetChannelURL(false), AssetsUtil.GetChannelURL(true)));
        AssetsUtil.InitClientAddress();
        // This table has no second address, so the backup is the first. The slash is added where
        // the table leaves it out.
        Assert.Equal("plain/route.txt", AssetsUtil.GetRouteURL("route.txt", true).Replace('\\', '/'));
        AssetsUtil.ChannelCategoryAbbr = static () => "web";
        // The channel is only taken up by loading again, which now reads the table with the web
        // suffix.
        AssetsUtil.InitClientAddress();
        Assert.Equal(("web/route.txt", "other/route.txt"), (AssetsUtil.GetRouteURL("route.txt", false), AssetsUtil.GetRouteURL("route.txt", true).Replace('\\', '/')));
    }

    [Fact]
    public void Mixing_twice_gives_the_same_and_the_last_block_is_turned_over_whole()
    {
        foreach (var length in (int[])[0, 1, 8, 9, 16, 17])
        {
            var bytes = Enumerable.Range(0, length).Select(static i => (byte)i).ToArray();
            var mixed = AssetsUtil.MixBytes(bytes)!;
            Assert.Equal(bytes, AssetsUtil.MixBytes(mixed));
            // The start of the last block of eight: 9 bytes give 8, leaving one byte, while 16
            // also give 8, leaving a full block.
            var rest = length == 0 ? 0 : (length - 1) / 8 * 8;
            // Holds only if MixBytes leaves its argument unchanged, since mixed was passed in
            // again above.
            Assert.Equal(bytes[rest..].Select(static b => (byte)~b), mixed[rest..]);
        }
    }

    [Fact]
    public void A_file_is_replaced_whole_or_not_at_all()
    {
        var file = AssetsUtil.GetLocalResPath() + "Assets/ui/a";
        Assert.True(AssetsUtil.WriteLocalAsset(file, [1, 2, 3]) && AssetsUtil.WriteLocalAsset(file, [4]));
        // The second content is shorter, so a leftover tail of the first would show here.
        Assert.Equal([4], File.ReadAllBytes(file));
        // No temporary file may stay beside the asset.
        Assert.Single(Directory.GetFiles(Path.GetDirectoryName(file)!));
        // A plain file stands where the folder would have to be, so the write fails.
        Assert.False(AssetsUtil.WriteLocalAsset(file + "/below", [1]));
        Assert.Equal((true, false), (AssetsUtil.DeleteAsset(file), AssetsUtil.DeleteAsset(file)));
        // A write and a delete both returned false, yet only one fault is logged.
        Assert.Single(pack.Log.Faults);
    }

    /// <summary>
    /// Row ids count from 1. Values go into the XML unescaped, so they must hold no markup
    /// characters.
    /// </summary>
    void Table(string file, string id, params (string Name, string Value)[] rows) => pack.Folder.Write($"content/XML/Local/{file}.xml",
        $"<idspace id=\"{id}\">{string.Concat(rows.Select(static (row, i) => $"<row id=\"{i + 1}\" name=\"{row.Name}\" value=\"{row.Value}\"/>"))}</idspace>");
}
