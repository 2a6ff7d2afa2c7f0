/*
 * Holds the record classes to their contract: size, equality, hash, cloning, parsing, clearing and
 * unknown fields. One test runs Check by reflection for every record in Schemas; Fill and Value
 * give a record content, while Emptied and Containers describe what must be left after Clear. The
 * remaining tests cover single points: pooled records, unknown fields in sub-records, clipped text
 * and the splitting of long numbers.
 */
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Reflection;
using Google.Protobuf;
using Google.Protobuf.Reflection;
using Message;
using Message.Gate.Protocol.GateC;

namespace Protocol.Tests;

public class RecordTests
{
    // Field 2000, which no record has.
    static readonly byte[] Unknown = [0x80, 0x7D, 0x07];

    [Fact]
    public void Every_record_keeps_the_contract()
    {
        // Check is generic because it reaches the static T.Parser, so a type known only at run
        // time has to be bound through reflection.
        var check = typeof(RecordTests).GetMethod(nameof(Check), BindingFlags.Static | BindingFlags.NonPublic)!;
        Assert.All(Schemas.Records, record => check.MakeGenericMethod(record.ClrType).Invoke(null, null));
    }

    static void Check<T>() where T : class, IRecord<T>, new()
    {
        Assert.Equal(0, new T().CalculateSize());
        Assert.Equal(1, new T().GetHashCode());

        var record = new T();
        Fill(record);
        // Fill sets known fields only; this adds an unknown one, which the size, the copies and
        // the bytes below must all carry.
        record.MergeFrom(Unknown);
        var bytes = record.ToByteArray();
        Assert.Equal(bytes.Length, record.CalculateSize());
        foreach (var copy in new[] { record.Clone(), T.Parser.ParseFrom(bytes) })
        {
            Assert.NotSame(record, copy);
            Assert.Equal(record, copy);
            Assert.Equal(record.GetHashCode(), copy.GetHashCode());
            Assert.Equal(bytes, copy.ToByteArray());
        }

        // The list is made now because Containers is lazy; read after Clear, it would compare the
        // record with itself.
        var containers = Containers(record).ToList();
        var cleared = Emptied(record);
        record.Clear();
        // Clear must keep the same list, map and sub-record objects, not equal new ones.
        Assert.Equal(containers, Containers(record), ReferenceEqualityComparer.Instance);
        // Clear also keeps the unknown field: the record differs from the emptied one until that
        // has merged the same bytes.
        Assert.NotEqual(cleared, record);
        cleared.MergeFrom(Unknown);
        Assert.Equal(cleared, record);

        record.ForgetUnknownFields();
        Assert.Equal(Emptied(record), record);
    }

    /// <summary>
    /// Recursion through Value fills sub-records to their full depth, so a record type that
    /// contained itself would never end.
    /// </summary>
    static void Fill(IMessage record)
    {
        foreach (var field in record.Descriptor.Fields.InDeclarationOrder())
        {
            // A map field counts as repeated too, so it has to be tested first. Its entry type has
            // the key as field 1 and the value as field 2.
            if (field.IsMap)
                ((IDictionary)field.Accessor.GetValue(record)).Add(Value(field.MessageType.FindFieldByNumber(1)), Value(field.MessageType.FindFieldByNumber(2)));
            else if (field.IsRepeated)
                for (var i = 0; i < 2; i++)
                    ((IList)field.Accessor.GetValue(record)).Add(Value(field));
            else
                field.Accessor.SetValue(record, Value(field));
        }
    }

    /// <summary>
    /// Values depend on the field's number or name, so that fields mixed up with each other show,
    /// and none is a default, which would not be written. UInt32 field 3 gets 4294967292, and an
    /// int field 4 gets -4.
    /// </summary>
    static object Value(FieldDescriptor field)
    {
        switch (field.FieldType)
        {
            case FieldType.Message:
                var record = New(field.MessageType);
                Fill(record);
                return record;
            // The accented letter takes two bytes in UTF-8, so a size counted in characters comes
            // out wrong.
            case FieldType.String: return field.Name + "é";
            case FieldType.Bool: return true;
            case FieldType.Float: return -1.5f * field.FieldNumber;
            case FieldType.Double: return -2.5 * field.FieldNumber;
            case FieldType.UInt32: return uint.MaxValue - (uint)field.FieldNumber;
            case FieldType.UInt64: return ulong.MaxValue - (ulong)field.FieldNumber;
            case FieldType.Int64: return long.MinValue + field.FieldNumber;
            case FieldType.Enum: return 1;
            default: return -field.FieldNumber;
        }
    }

    static IMessage New(MessageDescriptor type) => (IMessage)System.Activator.CreateInstance(type.ClrType)!;

    static IEnumerable<object> Containers(IMessage record) =>
        record.Descriptor.Fields.InDeclarationOrder().Where(f => f.IsRepeated || f.FieldType == FieldType.Message).Select(f => f.Accessor.GetValue(record));

    // A fresh record with the same sub-records present.
    static IMessage Emptied(IMessage record)
    {
        var empty = New(record.Descriptor);
        // Lists and maps stay empty and an absent sub-record stays absent; only present ones are
        // rebuilt, level by level.
        foreach (var field in record.Descriptor.Fields.InDeclarationOrder())
            if (field is { IsRepeated: false, FieldType: FieldType.Message } && field.Accessor.GetValue(record) is IMessage part)
                field.Accessor.SetValue(empty, Emptied(part));
        return empty;
    }

    [Fact]
    public void A_parser_takes_records_from_its_source_also_inside_lists()
    {
        var pool = new Stack<ZGC_COUNTER>([new(), new()]);
        // ToArray lists a stack in the order of popping, so pooled[0] is the record that the
        // parser receives first.
        var pooled = pool.ToArray();
        var bytes = new MSG_ZGC_COUNTER_INFO { Counters = { new ZGC_COUNTER { CounterType = 1 }, new ZGC_COUNTER() } }.ToByteArray();
        RecordSource<ZGC_COUNTER>.Set(pool.Pop);
        try
        {
            Assert.Equal(pooled, MSG_ZGC_COUNTER_INFO.Parser.ParseFrom(bytes).Counters, ReferenceEqualityComparer.Instance);
            Assert.Equal(1, pooled[0].CounterType);
        }
        finally
        {
            // The source is static; left in place, the drained stack would throw at the next
            // ZGC_COUNTER parsed.
            RecordSource<ZGC_COUNTER>.Set(() => new());
        }
    }

    [Fact]
    public void Unknown_fields_of_sub_records_are_forgotten_too()
    {
        var record = new MSG_ZGC_SHOW_PLAYER { PlayerInfo = new() };
        // Only the sub-record holds the unknown field, so the outer record has to pass the call
        // on.
        record.PlayerInfo.MergeFrom(Unknown);
        record.ForgetUnknownFields();
        Assert.Equal(new MSG_ZGC_SHOW_PLAYER { PlayerInfo = new() }, record);
    }

    [Fact]
    public void A_clipped_character_does_not_cost_the_message()
    {
        // Field 1 is three bytes long: an a and the first two bytes of a three-byte character. The
        // parser must put U+FFFD there instead of throwing.
        var record = MSG_GC_BLOWFISHKEY.Parser.ParseFrom([0x0A, 0x03, 0x61, 0xE4, 0xB8]);
        Assert.StartsWith("a\uFFFD", record.BlowfishKey);
    }

    /// <summary>
    /// The low half is the lower 32 bits read as signed: 3000000000 - 4294967296 = -1294967296,
    /// with a high half of 0. Join must not let that sign spill into the high half.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 0)]
    [InlineData(3_000_000_000, 0, -1294967296)]
    [InlineData((1L << 32) + 5, 1, 5)]
    [InlineData(-1, -1, -1)]
    [InlineData(-(1L << 32), -1, 0)]
    [InlineData(long.MinValue, int.MinValue, 0)]
    public void A_long_number_survives_its_two_halves(long number, int high, int low)
    {
        var halves = Int64Type.Split(number);
        Assert.Equal((high, low, number), (halves.High, halves.Low, halves.Join()));
    }
}
