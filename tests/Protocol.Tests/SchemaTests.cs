/*
 * Compares the compiled schemas with two records of them: the list of what the servers speak,
 * stored beside the test binaries, and the .pb files that the Lua scripts load.
 */
using System;
using System.IO;
using System.IO.Compression;
using System.Linq;
using Google.Protobuf.Reflection;

namespace Protocol.Tests;

public class SchemaTests
{
    // One line for each field that the servers' own schemas had when they were written down, and one for each record with its id.
    [Fact]
    public void Nothing_that_the_servers_speak_is_lost_or_changed()
    {
        using GZipStream file = new(File.OpenRead(Path.Combine(AppContext.BaseDirectory, "servers.txt.gz")), CompressionMode.Decompress);
        using StreamReader lines = new(file);
        var spoken = lines.ReadToEnd().Split('\n', StringSplitOptions.RemoveEmptyEntries);
        // An empty or shortened list would pass the next check unnoticed, so its length is pinned.
        // That check runs one way: lines which only our schemas have are allowed.
        Assert.Equal(3839, spoken.Length);
        Assert.Empty(spoken.Except(Schemas.Records.SelectMany(Schemas.Describe)));
    }

    [Fact]
    public void Scripts_get_the_same_schemas_as_files() => Assert.All(Schemas.All, schema =>
    {
        // Climbs from the output folder to the one that holds Game.slnx; if none does, the path
        // becomes null and Path.Combine throws.
        var folder = AppContext.BaseDirectory;
        while (!File.Exists(Path.Combine(folder, "Game.slnx"))) folder = Path.GetDirectoryName(folder)!;
        var path = Path.Combine(folder, "content/Lua/PBLua", Path.ChangeExtension(schema.Name, ".pb"));
        var file = Assert.Single(FileDescriptorSet.Parser.ParseFrom(File.ReadAllBytes(path)).File);
        // JSON names are taken out of the file's fields, for types and those nested directly in
        // them, so that they play no part in the comparison.
        foreach (var field in file.MessageType.SelectMany(type => type.NestedType.Prepend(type)).SelectMany(type => type.Field))
            field.ClearJsonName();
        Assert.Equal(schema.ToProto(), file);
    });
}
