/*
 * Turns a serialized descriptor set into the record types that drive encoding and decoding.
 * Schema.Read goes through files, records and fields, and enters nested records into the same flat
 * dictionary under their full names. ReadRecord calls Close once the fields are in, which sorts
 * them and builds the lookup by number; Find and IsSoundEntry depend on that. Links between types,
 * map flags and registry references are not set here but by Records.Load, which sees all types
 * together.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Text;

namespace Scripting.Modules;

/// <summary>
/// ReadField casts the descriptor's type number straight to this, so order and starting value are
/// part of the format: String must stay 9, Record 11 and SInt64 18.
/// </summary>
enum FieldType { Double = 1, Float, Int64, UInt64, Int32, Fixed64, Fixed32, Bool, String, Group, Record, Bytes, UInt32, Enum, SFixed32, SFixed64, SInt32, SInt64 }

sealed class Field
{
    public string Name = "", TypeName = "";
    public int Number;
    public bool IsRepeated, IsMap;
    public FieldType Type;
    /// <summary>
    /// Set by Records.Load, and null for other types or while the named record is not loaded.
    /// </summary>
    public RecordType? Record;

    /// <summary>The interpreter's own copy of the name, so that decoding creates no text.</summary>
    public int Key;

    /// <summary>
    /// Decided by type alone, whatever the schema declares. Such lists are written as one block and
    /// read in either form.
    /// </summary>
    public bool IsPacked => IsRepeated && Type is not (FieldType.String or FieldType.Bytes or FieldType.Record);

    /// <summary>
    /// The wire type of a single value: 1 is eight bytes, 5 is four, 2 is a length and its bytes, 0
    /// a varint. A packed list as a whole uses 2, which its reader and writer handle themselves.
    /// </summary>
    public int WireType => Type switch
    {
        FieldType.Double or FieldType.Fixed64 or FieldType.SFixed64 => 1,
        FieldType.Float or FieldType.Fixed32 or FieldType.SFixed32 => 5,
        FieldType.String or FieldType.Bytes or FieldType.Record => 2,
        _ => 0,
    };
}

sealed class RecordType(string name)
{
    public readonly string Name = name;
    public readonly List<Field> Fields = [];
    public bool IsMapEntry;
    /// <summary>
    /// Empty until Close has run; a null slot means no field has that number.
    /// </summary>
    public Field?[] ByNumber = [];
    public int Lists;

    /// <summary>Metatable that gives an absent number, text or truth its empty value.</summary>
    public int Defaults;

    /// <summary>Number 1 is the key, a whole number, a truth or a text; number 2 is the value.</summary>
    public bool IsSoundEntry => IsMapEntry && Fields is [{ Number: 1, IsRepeated: false } key, { Number: 2, IsRepeated: false }]
        && key.Type is not (FieldType.Double or FieldType.Float or FieldType.Record or FieldType.Bytes);

    /// <summary>Throws where scripts could not tell two fields apart.</summary>
    public void Close()
    {
        if (Fields.DistinctBy(f => f.Name).Count() < Fields.Count) throw new ScriptArgumentException($"{Name} has two fields of the same name");
        // The order matters to others: the last field now has the highest number, which sizes the
        // array below, and a map entry has its key first.
        Fields.Sort((a, b) => a.Number.CompareTo(b.Number));
        Lists = Fields.Count(f => f.IsRepeated);
        // Numbers are small and dense in practice; a search serves the rest.
        ByNumber = new Field?[Math.Min(1024, Fields.Count == 0 ? 0 : Fields[^1].Number + 1)];
        // With a highest number of 5 the array has 6 slots, slot 0 included. With 5000 it stops at
        // 1024, and fields from 1024 on are found by search.
        foreach (var field in Fields.Where(f => f.Number < ByNumber.Length)) ByNumber[field.Number] = field;
    }

    /// <summary>How many fields the last record of this type had: the next one is likely to have as many.</summary>
    public int Usual;

    /// <summary>
    /// The unsigned comparison turns a negative number into a huge one, so a malformed tag falls
    /// through to the search instead of indexing outside the array.
    /// </summary>
    public Field? Find(int number)
    {
        if ((uint)number < (uint)ByNumber.Length) return ByNumber[number];
        foreach (var field in Fields)
            if (field.Number == number) return field;
        return null;
    }
}

/// <summary>Reads a serialized descriptor set.</summary>
static class Schema
{
    /// <summary>The record types by full name.</summary>
    public static Dictionary<string, RecordType> Read(ReadOnlySpan<byte> descriptorSet)
    {
        var types = new Dictionary<string, RecordType>();
        var set = new WireReader(descriptorSet);
        while (!set.AtEnd)
        {
            var tag = (int)set.Varint();
            if (tag >> 3 == 1) ReadFile(set.Block(), types); else set.Skip(tag & 7);
        }
        return types;
    }

    /// <summary>
    /// Goes over the file twice because the package may stand after the records in the bytes, yet
    /// their full names need it. The first pass just picks up the package, the second reads the
    /// records.
    /// </summary>
    static void ReadFile(ReadOnlySpan<byte> bytes, Dictionary<string, RecordType> types)
    {
        var package = "";
        for (var pass = 0; pass < 2; pass++)
        {
            var file = new WireReader(bytes);
            while (!file.AtEnd)
            {
                var tag = (int)file.Varint();
                if (tag >> 3 == 2) package = Encoding.UTF8.GetString(file.Block()) + ".";
                else if (tag >> 3 == 4 && pass == 1) ReadRecord(file.Block(), package, types);
                else file.Skip(tag & 7);
            }
        }
    }

    /// <summary>
    /// Finds the name in a first pass, since nested records need it as their prefix and fields may
    /// precede it.
    /// </summary>
    static void ReadRecord(ReadOnlySpan<byte> bytes, string prefix, Dictionary<string, RecordType> types)
    {
        var name = "";
        var first = new WireReader(bytes);
        while (!first.AtEnd)
        {
            var tag = (int)first.Varint();
            if (tag >> 3 == 1) name = Encoding.UTF8.GetString(first.Block()); else first.Skip(tag & 7);
        }

        var type = new RecordType(prefix + name);
        var record = new WireReader(bytes);
        while (!record.AtEnd)
        {
            var tag = (int)record.Varint();
            switch (tag >> 3)
            {
                case 2: type.Fields.Add(ReadField(record.Block())); break;
                // Inside "a.Item" a nested "Part" is stored as "a.Item.Part". The entry types of
                // maps come in this way, too.
                case 3: ReadRecord(record.Block(), type.Name + ".", types); break;
                case 7: type.IsMapEntry = IsMapEntry(record.Block()); break;
                default: record.Skip(tag & 7); break;
            }
        }
        type.Close();
        types[type.Name] = type;
    }

    static Field ReadField(ReadOnlySpan<byte> bytes)
    {
        var field = new Field();
        var reader = new WireReader(bytes);
        while (!reader.AtEnd)
        {
            var tag = (int)reader.Varint();
            switch (tag >> 3)
            {
                case 1: field.Name = Encoding.UTF8.GetString(reader.Block()); break;
                case 3: field.Number = (int)reader.Varint(); break;
                // Label 3 marks a repeated field; the other labels are treated alike.
                case 4: field.IsRepeated = reader.Varint() == 3; break;
                case 5: field.Type = (FieldType)reader.Varint(); break;
                // Descriptors write full names as ".a.Item"; without the dot the name matches the
                // dictionary's keys.
                case 6: field.TypeName = Encoding.UTF8.GetString(reader.Block()).TrimStart('.'); break;
                default: reader.Skip(tag & 7); break;
            }
        }
        return field;
    }

    /// <summary>
    /// Returns at the first map entry option; a record without one is an ordinary record.
    /// </summary>
    static bool IsMapEntry(ReadOnlySpan<byte> options)
    {
        var reader = new WireReader(options);
        while (!reader.AtEnd)
        {
            var tag = (int)reader.Varint();
            if (tag >> 3 == 7) return reader.Varint() != 0;
            reader.Skip(tag & 7);
        }
        return false;
    }
}
