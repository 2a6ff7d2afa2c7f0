/*
 * Converts between serialized protocol records and Lua tables, and offers scripts three functions
 * for it. pbLoad comes first: it reads schemas into the type table, builds a metatable of defaults
 * per type and links fields to the record types they name. pbDecode goes from Push to Fill, which
 * walks the bytes and calls back into Push for nested records. pbEncode goes from Write through
 * the list, map and value writers into one shared buffer. Both directions address values by Lua
 * stack index, so each step must leave the stack at the height its caller expects.
 */
using System;
using System.Buffers.Binary;
using System.Collections.Generic;
using System.Linq;

namespace Scripting.Modules;

/// <summary>Protocol records as script tables: fields by name, lists as arrays, maps as tables, 64-bit numbers whole.</summary>
sealed unsafe class Records
{
    /// <summary>
    /// Levels of nesting accepted in either direction. It also sizes the stack reservation, so the
    /// recursion and the reserved slots grow together.
    /// </summary>
    const int Deepest = 100;
    readonly Dictionary<string, RecordType> types = [];

    /// <summary>Full names by the last part: scripts name a record without its package.</summary>
    readonly Dictionary<string, string> fullNames = [];

    /// <summary>The interpreter's copies of field names.</summary>
    readonly Dictionary<string, int> keys = [];
    /// <summary>
    /// Shared by the encode calls; Encode clears it first, which also drops what a failed call left
    /// behind.
    /// </summary>
    readonly WireWriter writer = new();

    public void Provide(LuaState state, LuaTable host)
    {
        state.Provide(host, "pbLoad", Load);
        state.Provide(host, "pbEncode", Encode);
        state.Provide(host, "pbDecode", Decode);
    }

    /// <summary>
    /// Replaces types of the same full name and then links all types again, not just the new ones,
    /// because older fields may still point to a RecordType that was replaced.
    /// </summary>
    int Load(LuaState state, nint l)
    {
        foreach (var (name, type) in Schema.Read(state.Read<byte[]>(l, 1)))
        {
            // Releases the old metatable's registry slot, which would otherwise stay taken after
            // each reload. Records decoded earlier keep their metatable, since the tables
            // themselves refer to it.
            if (types.TryGetValue(name, out var old)) Native.luaL_unref(l, Native.RegistryIndex, old.Defaults);
            Prepare(l, type);
            types[name] = type;
            // For "a.b.Item" the last dot is at 3, so the short name starts at 4 and is "Item";
            // without a dot, -1 + 1 takes the whole name. When two packages share a short name,
            // the first one loaded keeps it.
            fullNames.TryAdd(name[(name.LastIndexOf('.') + 1)..], name);
        }
        // Files may name each other's records and come in any order, or once more after an update.
        foreach (var type in types.Values)
            foreach (var field in type.Fields.Where(f => f.Type == FieldType.Record))
            {
                // Null when no loaded schema has the type. That is no error yet: RecordOf throws
                // once such a field is used, and a later load can still supply it.
                field.Record = types.GetValueOrDefault(field.TypeName);
                field.IsMap = field.IsRepeated && field.Record is { IsSoundEntry: true };
            }
        return 0;
    }

    /// <summary>
    /// Builds { __index = { name = default } } and keeps it in the registry under type.Defaults.
    /// Reading an absent field from a decoded record thus yields its empty value, while raw access
    /// still sees nil.
    /// </summary>
    void Prepare(nint l, RecordType type)
    {
        Native.lua_createtable(l, 0, 1);
        LuaState.PushText(l, "__index");
        Native.lua_createtable(l, 0, type.Fields.Count);
        foreach (var field in type.Fields)
        {
            LuaState.PushText(l, field.Name);
            // Types share one registry reference per distinct field name. The copy is needed
            // because luaL_ref pops what it stores, and the name itself is still to serve as the
            // key below.
            if (!keys.TryGetValue(field.Name, out field.Key))
            {
                Native.lua_pushvalue(l, -1);
                keys[field.Name] = field.Key = Native.luaL_ref(l, Native.RegistryIndex);
            }
            // Setting nil leaves no default, so an absent record reads as nil. Lists get a fresh
            // table per record in Push; one shared through the metatable would collect the changes
            // of all records.
            if (field.IsRepeated || field.Type == FieldType.Record) Native.lua_pushnil(l);
            else if (field.Type is FieldType.String or FieldType.Bytes) LuaState.PushText(l, "");
            else if (field.Type is FieldType.Double or FieldType.Float) Native.lua_pushnumber(l, 0);
            else if (field.Type == FieldType.Bool) Native.lua_pushboolean(l, 0);
            else Native.lua_pushinteger(l, 0);
            Native.lua_rawset(l, -3);
        }
        Native.lua_rawset(l, -3);
        // luaL_ref pops the metatable, so the stack is back at its starting height.
        type.Defaults = Native.luaL_ref(l, Native.RegistryIndex);
    }

    /// <summary>
    /// Tries the name as a full name, then as a short one. A missing argument is looked up as an
    /// empty name and ends in the same error as an unknown one.
    /// </summary>
    RecordType Find(LuaState state, nint l)
    {
        var name = state.Read<string>(l, 1) ?? "";
        return types.GetValueOrDefault(name) ?? types.GetValueOrDefault(fullNames.GetValueOrDefault(name, name))
            ?? throw new ScriptArgumentException($"no schema has the record {name}");
    }

    int Decode(LuaState state, nint l)
    {
        var type = Find(state, l);
        if (LuaState.TypeAt(l, 2) != Kind.Text) throw new ScriptArgumentException($"{type.Name}: a byte string expected");
        // Room for the whole recursion at once, 100 * 5 + 10 = 510 slots, as the pushes below do
        // not check for space.
        Native.Reserve(l, Deepest * 5 + 10);
        // The text stays on the stack, so its bytes stay where they are.
        Push(l, type, LuaState.Bytes(l, 2), Deepest);
        return 1;
    }

    /// <summary>
    /// Leaves exactly one new table on the stack. The size hint comes from the previous record of
    /// this type and affects allocation, not the result.
    /// </summary>
    static void Push(nint l, RecordType type, ReadOnlySpan<byte> bytes, int depth)
    {
        Native.lua_createtable(l, 0, type.Usual);
        Native.lua_rawgeti(l, Native.RegistryIndex, type.Defaults);
        Native.lua_setmetatable(l, -2);
        var table = Native.lua_gettop(l);
        foreach (var field in type.Fields)
        {
            // Repeated fields get an empty table even when the bytes hold none, and Fill relies on
            // finding it there.
            if (!field.IsRepeated) continue;
            Native.lua_rawgeti(l, Native.RegistryIndex, field.Key);
            Native.lua_createtable(l, 0, 0);
            Native.lua_rawset(l, table);
        }
        Fill(l, type, bytes, depth);
    }

    /// <summary>Adds what the bytes hold to the record on top of the stack.</summary>
    static void Fill(nint l, RecordType type, ReadOnlySpan<byte> bytes, int depth)
    {
        // The outermost record arrives with 100, so the hundredth level still has 1 and the next
        // one fails.
        if (depth == 0) throw new ScriptArgumentException($"{type.Name} is nested too deep");
        var table = Native.lua_gettop(l);
        // Starts at the number of lists, because Push has already put that many tables into the
        // record.
        var count = type.Lists;
        var reader = new WireReader(bytes);
        while (!reader.AtEnd)
        {
            // The low three bits are the wire type, the rest is the field number: 26 is field 3
            // (26 >> 3) with type 2 (26 & 7).
            var tag = (int)reader.Varint();
            var field = type.Find(tag >> 3);
            // Unknown fields and unexpected wire types are skipped, so data from a newer schema
            // still decodes. A packable list is accepted both as one block and as single values.
            if (field == null || (tag & 7) != field.WireType && !(field.IsPacked && (tag & 7) == 2))
            {
                reader.Skip(tag & 7);
                continue;
            }
            Native.lua_rawgeti(l, Native.RegistryIndex, field.Key);
            if (field.Type == FieldType.Record && !field.IsRepeated)
            {
                // The same one once more is merged into the first.
                if (Native.lua_rawget(l, table) == (int)Kind.Table)
                {
                    Fill(l, RecordOf(field), reader.Block(), depth - 1);
                    Native.lua_settop(l, table);
                    continue;
                }
                // The lookup consumed the key and left a value that is no table, so that is
                // dropped and the key pushed again for the rawset below.
                Native.Pop(l, 1);
                Native.lua_rawgeti(l, Native.RegistryIndex, field.Key);
            }
            // A repeated occurrence of a single value overwrites the earlier one, so the last one
            // wins.
            if (!field.IsRepeated)
            {
                PushValue(l, field, ref reader, depth);
                Native.lua_rawset(l, table);
                count++;
                continue;
            }
            Native.lua_rawget(l, table);
            if (field.IsMap) PushEntry(l, field.Record!, reader.Block(), depth);
            else if (field.IsPacked && (tag & 7) == 2)
            {
                var packed = new WireReader(reader.Block());
                // Continues after the present last element, so a list split over several blocks is
                // joined in order.
                for (var i = (long)Native.lua_rawlen(l, -1) + 1; !packed.AtEnd; i++)
                {
                    PushValue(l, field, ref packed, depth);
                    Native.lua_rawseti(l, -2, i);
                }
            }
            else
            {
                var next = (long)Native.lua_rawlen(l, -1) + 1;
                PushValue(l, field, ref reader, depth);
                Native.lua_rawseti(l, -2, next);
            }
            Native.lua_settop(l, table);
        }
        // Repeated occurrences are counted again, hence the limit: one field sent five times in a
        // type of three fields gives 3, not 5.
        type.Usual = Math.Min(count, type.Fields.Count);
    }

    /// <summary>
    /// Expects the map on top of the stack. The entry is decoded as a temporary record, and its key
    /// and value are then pushed in field order and stored in the map; a later entry with the same
    /// key replaces the earlier. Fill removes the temporary record.
    /// </summary>
    static void PushEntry(nint l, RecordType entry, ReadOnlySpan<byte> bytes, int depth)
    {
        Push(l, entry, bytes, depth - 1);
        var pair = Native.lua_gettop(l);
        foreach (var part in entry.Fields)
        {
            Native.lua_rawgeti(l, Native.RegistryIndex, part.Key);
            if (Native.lua_rawget(l, pair) != (int)Kind.Nil) continue;
            Native.Pop(l, 1);
            // Zero bytes read as the empty value of whichever type is asked for: number 0, false,
            // a block of length 0 or an empty record. This also keeps the key from being nil,
            // which a Lua table rejects.
            var empty = new WireReader([0, 0, 0, 0, 0, 0, 0, 0]);
            PushValue(l, part, ref empty, depth - 1);
        }
        Native.lua_rawset(l, pair - 1);
    }

    /// <summary>
    /// Pushes exactly one value and moves the caller's reader past it. The reader is passed by
    /// reference, as a copy would leave the caller's position unchanged.
    /// </summary>
    static void PushValue(nint l, Field field, ref WireReader reader, int depth)
    {
        switch (field.Type)
        {
            case FieldType.Record: Push(l, RecordOf(field), reader.Block(), depth - 1); break;
            case FieldType.String or FieldType.Bytes: LuaState.PushBytes(l, reader.Block()); break;
            case FieldType.Double: Native.lua_pushnumber(l, BinaryPrimitives.ReadDoubleLittleEndian(reader.Take(8))); break;
            case FieldType.Float: Native.lua_pushnumber(l, BinaryPrimitives.ReadSingleLittleEndian(reader.Take(4))); break;
            case FieldType.Fixed64 or FieldType.SFixed64: Native.lua_pushinteger(l, BinaryPrimitives.ReadInt64LittleEndian(reader.Take(8))); break;
            case FieldType.SFixed32: Native.lua_pushinteger(l, BinaryPrimitives.ReadInt32LittleEndian(reader.Take(4))); break;
            // Read unsigned, so four FF bytes become 4294967295; the signed case above gives -1.
            case FieldType.Fixed32: Native.lua_pushinteger(l, BinaryPrimitives.ReadUInt32LittleEndian(reader.Take(4))); break;
            case FieldType.Bool: Native.lua_pushboolean(l, reader.Varint() != 0 ? 1 : 0); break;
            // Negative values arrive sign-extended to 64 bits; the cast keeps the low 32, which
            // restores them.
            case FieldType.Int32 or FieldType.Enum: Native.lua_pushinteger(l, (int)reader.Varint()); break;
            case FieldType.UInt32: Native.lua_pushinteger(l, (uint)reader.Varint()); break;
            case FieldType.SInt32 or FieldType.SInt64:
                var folded = reader.Varint();
                // Undoes zigzag: 3 gives 1 ^ -1 = -2, and 4 gives 2 ^ 0 = 2.
                Native.lua_pushinteger(l, (long)(folded >> 1) ^ -(long)(folded & 1));
                break;
            // Keeps all 64 bits. An unsigned value of 2^63 or more therefore appears to the script
            // as a negative integer.
            default: Native.lua_pushinteger(l, (long)reader.Varint()); break;
        }
    }

    int Encode(LuaState state, nint l)
    {
        var type = Find(state, l);
        writer.Clear();
        Native.Reserve(l, Deepest * 5 + 10);
        Write(l, type, 2, Deepest);
        LuaState.PushBytes(l, writer.Written);
        return 1;
    }

    /// <summary>
    /// Looks up the schema's fields in number order with raw access, so table entries the schema
    /// does not know are ignored and metatable defaults are not written.
    /// </summary>
    void Write(nint l, RecordType type, int table, int depth)
    {
        if (LuaState.TypeAt(l, table) != Kind.Table)
            throw new ScriptArgumentException($"{type.Name}: table expected, got {LuaState.TypeAt(l, table).ToString().ToLowerInvariant()}");
        if (depth == 0) throw new ScriptArgumentException($"{type.Name} is nested too deep");
        // The slot where each field's value lands. Resetting to value - 1 after each field keeps
        // that position the same throughout the loop.
        var value = Native.lua_gettop(l) + 1;
        foreach (var field in type.Fields)
        {
            Native.lua_rawgeti(l, Native.RegistryIndex, field.Key);
            if (Native.lua_rawget(l, table) != (int)Kind.Nil)
            {
                if (field.IsRepeated && LuaState.TypeAt(l, value) != Kind.Table) throw Wrong(type, field, "table");
                if (field.IsMap) WriteMap(l, type, field, value, depth);
                else if (field.IsRepeated) WriteList(l, type, field, value, depth);
                else if (!IsEmpty(l, field, value)) WriteValue(l, type, field, value, depth);
            }
            Native.lua_settop(l, value - 1);
        }
    }

    /// <summary>
    /// Elements are written even when zero, since leaving one out would shift those after it. A
    /// packed list has one tag and one length for all its elements; otherwise each element carries
    /// its own tag.
    /// </summary>
    void WriteList(nint l, RecordType type, Field field, int list, int depth)
    {
        var count = LuaState.Length(l, list);
        if (count == 0) return;
        var start = 0;
        if (field.IsPacked)
        {
            writer.Varint((ulong)field.Number << 3 | 2);
            start = writer.Length;
        }
        for (var i = 1; i <= count; i++)
        {
            Native.lua_rawgeti(l, list, i);
            if (field.IsPacked) WriteBare(l, type, field, list + 1); else WriteValue(l, type, field, list + 1, depth);
            Native.lua_settop(l, list);
        }
        if (field.IsPacked) writer.CloseBlock(start);
    }

    void WriteMap(nint l, RecordType type, Field field, int map, int depth)
    {
        // A nil key starts the walk. Each step then has the key at map + 1, the value at map + 2
        // and the key's copy at map + 3.
        Native.lua_pushnil(l);
        while (Native.lua_next(l, map) != 0)
        {
            writer.Varint((ulong)field.Number << 3 | 2);
            var start = writer.Length;
            // A copy of the key: reading it as text would change the key itself and stop the walk.
            Native.lua_pushvalue(l, map + 1);
            // Close sorts fields by number and IsSoundEntry requires 1 and 2, so these are the key
            // and the value.
            var (key, value) = (field.Record!.Fields[0], field.Record.Fields[1]);
            if (!IsEmpty(l, key, map + 3)) WriteValue(l, type, key, map + 3, depth);
            if (!IsEmpty(l, value, map + 2)) WriteValue(l, type, value, map + 2, depth);
            writer.CloseBlock(start);
            // Leaves the original key on top, which lua_next needs to find the following pair.
            Native.lua_settop(l, map + 1);
        }
    }

    void WriteValue(nint l, RecordType type, Field field, int index, int depth)
    {
        writer.Varint((ulong)field.Number << 3 | (uint)field.WireType);
        if (field.Type == FieldType.Record)
        {
            // The nested length is unknown until the record is written, so CloseBlock inserts it
            // afterwards.
            var start = writer.Length;
            Write(l, RecordOf(field), index, depth - 1);
            writer.CloseBlock(start);
        }
        else if (field.WireType == 2)
        {
            if (LuaState.TypeAt(l, index) is not (Kind.Text or Kind.Number)) throw Wrong(type, field, "text");
            var text = LuaState.Bytes(l, index);
            writer.Varint((ulong)text.Length);
            writer.Raw(text);
        }
        else WriteBare(l, type, field, index);
    }

    /// <summary>
    /// Writes a value without its tag, as packed lists need it; WriteValue puts the tag in front
    /// for the others.
    /// </summary>
    void WriteBare(nint l, RecordType type, Field field, int index)
    {
        Span<byte> fixedBytes = stackalloc byte[8];
        int isNumber;
        if (field.Type is FieldType.Double or FieldType.Float)
        {
            var number = Native.lua_tonumberx(l, index, &isNumber);
            if (isNumber == 0) throw Wrong(type, field, "number");
            if (field.Type == FieldType.Double) BinaryPrimitives.WriteDoubleLittleEndian(fixedBytes, number);
            else BinaryPrimitives.WriteSingleLittleEndian(fixedBytes, (float)number);
            writer.Raw(fixedBytes[..(field.Type == FieldType.Double ? 8 : 4)]);
            return;
        }
        if (field.Type == FieldType.Bool)
        {
            // Follows Lua's notion of truth: nil and false write 0, anything else, even the number
            // 0, writes 1.
            writer.Varint(Native.lua_toboolean(l, index) != 0 ? 1ul : 0);
            return;
        }
        if (!LuaState.TryInteger(l, index, out var value)) throw Wrong(type, field, "number");
        switch (field.Type)
        {
            case FieldType.Fixed64 or FieldType.SFixed64:
                BinaryPrimitives.WriteInt64LittleEndian(fixedBytes, value);
                writer.Raw(fixedBytes);
                break;
            case FieldType.Fixed32 or FieldType.SFixed32:
                // Keeps the low 32 bits, so 4294967295 and -1 produce the same four bytes.
                BinaryPrimitives.WriteInt32LittleEndian(fixedBytes, (int)value);
                writer.Raw(fixedBytes[..4]);
                break;
            // Zigzag keeps small negative numbers short: -2 becomes -4 ^ -1 = 3, and 2 becomes 4.
            case FieldType.SInt32 or FieldType.SInt64: writer.Varint((ulong)(value << 1 ^ value >> 63)); break;
            // Cut to 32 bits, then sign-extended to 64, so -1 takes ten bytes.
            case FieldType.Int32 or FieldType.Enum: writer.Varint((ulong)(long)(int)value); break;
            case FieldType.UInt32: writer.Varint((uint)value); break;
            default: writer.Varint((ulong)value); break;
        }
    }

    /// <summary>Empty values are not written.</summary>
    static bool IsEmpty(nint l, Field field, int index) => field.Type switch
    {
        FieldType.Record => false,
        FieldType.String or FieldType.Bytes => LuaState.TypeAt(l, index) == Kind.Text && Native.lua_rawlen(l, index) == 0,
        FieldType.Bool => Native.lua_toboolean(l, index) == 0,
        _ => LuaState.TypeAt(l, index) == Kind.Number && IsZero(field, Native.lua_tonumberx(l, index, null)),
    };

    // -0.0 is empty, too, and so is what a short number rounds to 0.
    static bool IsZero(Field field, double value) => field.Type == FieldType.Float ? (float)value == 0 : value == 0;

    static RecordType RecordOf(Field field) =>
        field.Record ?? throw new ScriptArgumentException($"no schema has the record {field.TypeName}");

    static ScriptArgumentException Wrong(RecordType type, Field field, string wanted) => new($"{type.Name}.{field.Name}: {wanted} expected");
}
