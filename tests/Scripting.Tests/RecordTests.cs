/*
 * Checks the pb functions that scripts use to read and write protobuf records, with
 * Google.Protobuf as the measure. The constructor loads the schema of GateC into a fresh state, so
 * tests can name its records at once. RoundTrip sends a record's bytes through a Lua table and
 * back. Set and Field build small schemas by hand for the tests of loading.
 */
using System;
using Google.Protobuf;
using Google.Protobuf.Reflection;
using Message.Gate.Protocol.GateC;
using Scripting;

public class RecordTests : IDisposable
{
    readonly LuaState lua = new(new ScriptLoader());

    public RecordTests() => lua.GetFunction("pb.load")!.Call(DescriptorSet());

    public void Dispose() => lua.Dispose();

    /// <summary>
    /// Turns the generated descriptor back into its proto form, because pb.load takes the bytes of
    /// a FileDescriptorSet.
    /// </summary>
    static byte[] DescriptorSet()
    {
        var set = new FileDescriptorSet();
        set.File.Add(GateCReflection.Descriptor.ToProto());
        return set.ToByteArray();
    }

    /// <summary>
    /// Descriptor.Name is the name without its package, and the pb functions find the record by
    /// that.
    /// </summary>
    byte[] RoundTrip(IMessage record) =>
        lua.GetFunction("pb.encode")!.Invoke<string, object, byte[]>(record.Descriptor.Name,
            lua.GetFunction("pb.decode")!.Invoke<string, byte[], LuaTable>(record.Descriptor.Name, record.ToByteArray())!)!;

    [Fact]
    public void RecordsSurviveTheWayThroughAScriptTable()
    {
        // The values are those that easily get lost: negative numbers, a zero inside a list, empty
        // records in a list, and a map entry whose key and value are both defaults. Each map has a
        // single entry, so the order of entries can't disturb the comparison of bytes.
        IMessage[] records =
        [
            new MSG_GC_CHARACTER_INFO { Uid = -5, Name = "墨", PosX = 1.5f, ShowFaceJpg = true, HP = new() { High = 1, Low = -1 }, BranchTaskIds = { 0, 1, -2 }, Model = new() { FashionIds = { 3 } } },
            new MSG_GC_CHARACTER_LIST { List = { new MSG_GC_ENTER_CHARACTER_INFO(), new MSG_GC_ENTER_CHARACTER_INFO() } },
            new MSG_ZGC_MONSTER_LEAVE { InstanceIdList = { [7] = true } },
            new MSG_GC_BROADCAST_LIST { List = { new MSG_GC_BROADCAST_INFO { MonsterLeave = new() { InstanceIdList = { [0] = false } } } } },
        ];
        foreach (var record in records) Assert.Equal(record.ToByteArray(), RoundTrip(record));
    }

    /// <summary>
    /// An absent number reads as 0 and an absent list as an empty table, so scripts can use them
    /// without a check. An absent record stays nil.
    /// </summary>
    [Theory]
    [InlineData("pb.decode('MSG_GC_CHARACTER_INFO', '').Name", "")]
    [InlineData("pb.decode('MSG_GC_CHARACTER_INFO', '').Uid", 0)]
    [InlineData("#pb.decode('MSG_GC_CHARACTER_INFO', '').BranchTaskIds", 0)]
    [InlineData("pb.decode('MSG_GC_CHARACTER_INFO', '').HP", null)]
    [InlineData("pb.encode('MSG_GC_CHARACTER_INFO', {})", "")]
    public void AbsentFieldsHaveTheirEmptyValue(string expression, object? expected) =>
        Assert.Equal(expected, lua.DoText("return " + expression)[0]);

    /// <summary>
    /// Joining two encodings gives one valid record in which parts merge and lists append: High 1
    /// and Low 2 make 1 * 10 + 2 = 12, and two lists of one id have the length 2.
    /// </summary>
    [Theory]
    // The same part twice, each with half of it: both count.
    [InlineData("(function() local r = pb.decode('MSG_GC_CHARACTER_INFO', pb.encode('MSG_GC_CHARACTER_INFO', { HP = { High = 1 } }) .. pb.encode('MSG_GC_CHARACTER_INFO', { HP = { Low = 2 } })); return r.HP.High * 10 + r.HP.Low end)()", 12)]
    [InlineData("(function() local r = pb.decode('MSG_GC_CHARACTER_INFO', pb.encode('MSG_GC_CHARACTER_INFO', { Model = { FashionIds = { 1 } } }) .. pb.encode('MSG_GC_CHARACTER_INFO', { Model = { FashionIds = { 2 } } })); return #r.Model.FashionIds end)()", 2)]
    [InlineData("pb.encode('MSG_GC_CHARACTER_INFO', { PosX = -0.0 })", "")]
    [InlineData("#pb.encode('MSG_GC_CHARACTER_INFO', { PosX = 0.5 }) > 0", true)]
    public void RecordsAreReadAndWrittenAsTheServerDoes(string expression, object expected) =>
        Assert.Equal(expected, lua.DoText("return " + expression)[0]);

    /// <summary>
    /// The package is a, so a record named Inner is a.Inner in full, and other schemas refer to it
    /// as ".a.Inner".
    /// </summary>
    static byte[] Set(string name, params FieldDescriptorProto[] fields) => new FileDescriptorSet
    {
        File = { new FileDescriptorProto { Package = "a", MessageType = { new DescriptorProto { Name = name, Field = { fields } } } } },
    }.ToByteArray();

    static FieldDescriptorProto Field(string name, int number, FieldDescriptorProto.Types.Type type, string typeName = "", bool many = false) => new()
    {
        Name = name, Number = number, Type = type, TypeName = typeName,
        Label = many ? FieldDescriptorProto.Types.Label.Repeated : FieldDescriptorProto.Types.Label.Optional,
    };

    [Fact]
    public void SchemasComeInAnyOrderAndAgain()
    {
        var load = lua.GetFunction("pb.load")!;
        // Outer names a record that no schema has yet. Loading must accept that and leave the link
        // to be found later.
        load.Call(Set("Outer", Field("inner", 1, FieldDescriptorProto.Types.Type.Message, ".a.Inner")));
        load.Call(Set("Inner", Field("x", 1, FieldDescriptorProto.Types.Type.Int32)));
        Assert.Equal(5, lua.DoText("return pb.decode('Outer', pb.encode('Outer', { inner = { x = 5 } })).inner.x")[0]);
        // Replaces Inner: field 1 is now called y, and Outer, loaded before, must follow the new
        // form. The record is found by its short and its full name.
        load.Call(Set("Inner", Field("y", 1, FieldDescriptorProto.Types.Type.Int32)));
        Assert.Equal(6, lua.DoText("return pb.decode('a.Outer', pb.encode('Outer', { inner = { y = 6 } })).inner.y")[0]);
        var memory = lua.MemoryUsed;
        // Loading the same schema again has to replace the old one; if the copies piled up, memory
        // would leave the range.
        for (var i = 0; i < 20; i++) load.Call(DescriptorSet());
        lua.Collect();
        Assert.InRange(lua.MemoryUsed, 0, memory + 50);
    }

    // Schemas are downloaded, too: a list and a number under one name would be written into each other.
    [Fact]
    public void ASchemaWithTwoFieldsOfOneNameIsRefused() => Assert.Contains("a.Bad has two fields of the same name",
        Assert.Throws<ScriptException>(() => lua.GetFunction("pb.load")!.Call(
            Set("Bad", Field("x", 1, FieldDescriptorProto.Types.Type.Int32), Field("x", 2, FieldDescriptorProto.Types.Type.Int32, many: true)))).Message);

    /// <summary>
    /// In the first case the second byte announces five bytes but only two, 'ab', follow. Errors in
    /// a field name both record and field, so a script's author can find the wrong value.
    /// </summary>
    [Theory]
    [InlineData("pb.decode('MSG_GC_CHARACTER_INFO', '\\x1a\\x05ab')", "the record is cut short")]
    [InlineData("pb.encode('MSG_GC_CHARACTER_INFO', { Uid = 'x' })", "MSG_GC_CHARACTER_INFO.Uid: number expected")]
    [InlineData("pb.encode('MSG_GC_CHARACTER_INFO', { BranchTaskIds = 1 })", "MSG_GC_CHARACTER_INFO.BranchTaskIds: table expected")]
    [InlineData("pb.encode('NOTHING', {})", "no schema has the record NOTHING")]
    public void BadRecordsAreNamed(string script, string message) =>
        Assert.Contains(message, Assert.Throws<ScriptException>(() => lua.DoText(script)).Message);
}
