using System;
using System.IO;
using System.Linq;
using Google.Protobuf.Reflection;

namespace Protocol.Tests;

public class SchemaTests
{
    // The servers' own schemas have these sizes; one wrong name, type or label changes them.
    [Theory]
    [InlineData("GateC.proto", 621, 76971)]
    [InlineData("CGate.proto", 366, 19306)]
    [InlineData("CBarrack.proto", 4, 571)]
    [InlineData("BarrackC.proto", 7, 859)]
    public void A_schema_has_the_size_of_the_servers_schema(string name, int types, int bytes)
    {
        var schema = Schemas.All.Single(file => file.Name == name);
        Assert.Equal(types, schema.MessageTypes.Count);
        Assert.Equal(bytes, schema.SerializedData.Length);
    }

    [Fact]
    public void Scripts_get_the_same_schemas_as_files() => Assert.All(Schemas.All, schema =>
    {
        var folder = AppContext.BaseDirectory;
        while (!File.Exists(Path.Combine(folder, "Game.slnx"))) folder = Path.GetDirectoryName(folder)!;
        var path = Path.Combine(folder, "content/Lua/PBLua", Path.ChangeExtension(schema.Name, ".pb"));
        var file = Assert.Single(FileDescriptorSet.Parser.ParseFrom(File.ReadAllBytes(path)).File);
        foreach (var field in file.MessageType.SelectMany(type => type.NestedType.Prepend(type)).SelectMany(type => type.Field))
            field.ClearJsonName();
        Assert.Equal(schema.ToProto(), file);
    });
}
