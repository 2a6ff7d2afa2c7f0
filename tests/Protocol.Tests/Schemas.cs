/*
 * Gives the tests one view of the four protocol files: their records, the id of each record, and a
 * text form of each schema.
 */
using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using Google.Protobuf.Reflection;
using Message.Barrack.Protocol.BarrackC;
using Message.Client.Protocol.CBarrack;
using Message.Client.Protocol.CGate;
using Message.Gate.Protocol.GateC;
using Message.IdGenerator;

namespace Protocol.Tests;

static class Schemas
{
    public static readonly FileDescriptor[] All =
        [GateCReflection.Descriptor, CGateReflection.Descriptor, CBarrackReflection.Descriptor, BarrackCReflection.Descriptor];

    // The entries of map fields are nested types too, but have no class.
    public static IEnumerable<MessageDescriptor> Records =>
        All.SelectMany(file => file.MessageTypes).SelectMany(type => type.NestedTypes.Prepend(type)).Where(type => type.ClrType != null);

    /// <summary>
    /// Static initialisers run in the order they are written, and Generate reads All through
    /// Records, so this has to stand below All.
    /// </summary>
    public static Dictionary<string, uint> Ids { get; } = Generate();

    /// <summary>
    /// Yields a head line with the id in hexadecimal, then the fields, then the enum values.
    /// SchemaTests matches these lines as exact text, so a change of format breaks its stored list.
    /// </summary>
    public static IEnumerable<string> Describe(MessageDescriptor record) => record.Fields.InDeclarationOrder()
        .Select(field => string.Create(CultureInfo.InvariantCulture, $"{record.FullName} {field.FieldNumber} {field.Name} {field.FieldType}{(field.IsRepeated ? "s" : "")} {(field.FieldType == FieldType.Message ? field.MessageType.FullName : "")}"))
        .Concat(record.EnumTypes.SelectMany(kind => kind.Values).Select(value => string.Create(CultureInfo.InvariantCulture, $"{value.FullName} = {value.Number}")))
        .Prepend($"{record.File.Name} {record.FullName} {Ids[record.Name]:X}");

    /// <summary>
    /// The generators must run before the Value fields of Id&lt;&gt; are read. Records are keyed by
    /// short name, so the same name in two files would throw.
    /// </summary>
    static Dictionary<string, uint> Generate()
    {
        BarrackCIdGenerator.GenerateId();
        CBarrackIdGenerator.GenerateId();
        CGateIdGenerator.GenerateId();
        GateCIdGenerator.GenerateId();
        return Records.ToDictionary(record => record.Name, record => (uint)typeof(Id<>).MakeGenericType(record.ClrType).GetField("Value")!.GetValue(null)!);
    }
}
