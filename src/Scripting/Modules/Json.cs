/*
 * Translates between script values and JSON text directly on the Lua stack, with no tree of
 * objects in between. Encode and Decode are callbacks: they take their argument from slot 1, leave
 * the result on top and return 1 as the number of results. Write and WriteTable call each other
 * once per nesting level, while Push calls itself with one shared reader. The same depth limit
 * holds for both directions.
 */
using System;
using System.Buffers;
using System.Text.Json;

namespace Scripting.Modules;

/// <summary>JSON for scripts. An empty table becomes an object; null crosses as a mark of its own, so that it can be kept in a table.</summary>
static class Json
{
    /// <summary>
    /// Also ends the writing of a table that contains itself: the writer throws at this depth,
    /// before the recursion can exhaust the call stack.
    /// </summary>
    const int Deepest = 200;
    public const nint Null = 0;

    public static int Encode(LuaState state, nint l)
    {
        var text = new ArrayBufferWriter<byte>();
        // Disposing the writer flushes what it still buffers, so the text is complete only after
        // this block.
        using (var writer = new Utf8JsonWriter(text, new() { MaxDepth = Deepest, Encoder = System.Text.Encodings.Web.JavaScriptEncoder.UnsafeRelaxedJsonEscaping }))
            Write(writer, l, 1);
        LuaState.PushBytes(l, text.WrittenSpan);
        return 1;
    }

    public static int Decode(LuaState state, nint l)
    {
        // A nil argument reads as null and so as empty input, for which the reader throws.
        var reader = new Utf8JsonReader(state.Read<byte[]>(l, 1), new JsonReaderOptions { MaxDepth = Deepest });
        // Push reserves nothing itself. An open object holds two slots, table and key, while its
        // value is built, so 600 slots cover 200 levels.
        Native.Reserve(l, Deepest * 3);
        reader.Read();
        Push(ref reader, l);
        if (reader.Read()) throw new JsonException("more than one value");
        return 1;
    }

    /// <summary>
    /// The index must count from the bottom, because nested tables push more values above it.
    /// </summary>
    static void Write(Utf8JsonWriter writer, nint l, int index)
    {
        switch (LuaState.TypeAt(l, index))
        {
            case Kind.Boolean: writer.WriteBooleanValue(Native.lua_toboolean(l, index) != 0); break;
            case Kind.Text: writer.WriteStringValue(LuaState.Bytes(l, index)); break;
            case Kind.Table: WriteTable(writer, l, index); break;
            case Kind.Nil or Kind.LightHandle: writer.WriteNullValue(); break;
            // Integers go apart from floats to keep all 64 bits: 9007199254740993 would lose its
            // last digit as a double.
            case Kind.Number when Native.lua_isinteger(l, index) != 0: writer.WriteNumberValue(Integer(l, index)); break;
            // The writer throws for NaN and infinity, which JSON cannot express.
            case Kind.Number: writer.WriteNumberValue(Number(l, index)); break;
            case var kind: throw new ScriptArgumentException($"JSON has no {kind.ToString().ToLowerInvariant()}");
        }
    }

    static void WriteTable(Utf8JsonWriter writer, nint l, int table)
    {
        Native.Reserve(l, 10);
        var length = ListLength(l, table);
        if (length > 0)
        {
            writer.WriteStartArray();
            for (var i = 1L; i <= length; i++)
            {
                // A hole gives nil and is written as null, so later items keep their places: { 1,
                // nil, 3 } becomes [1,null,3].
                Native.lua_rawgeti(l, table, i);
                Write(writer, l, Native.lua_gettop(l));
                Native.Pop(l, 1);
            }
            writer.WriteEndArray();
            return;
        }
        writer.WriteStartObject();
        Native.lua_pushnil(l);
        while (Native.lua_next(l, table) != 0)
        {
            var value = Native.lua_gettop(l);
            // Turning the key itself into text would confuse the walk, so a copy is turned.
            Native.lua_pushvalue(l, value - 1);
            // The key lies at value - 1 and its copy at value + 1. A number key such as 5 becomes
            // the name "5".
            if (LuaState.TypeAt(l, value + 1) is not (Kind.Text or Kind.Number)) throw new ScriptArgumentException("a JSON key is a text or a number");
            writer.WritePropertyName(LuaState.Bytes(l, value + 1));
            Native.Pop(l, 1);
            Write(writer, l, value);
            // Removes the value and leaves the key, from which lua_next goes on.
            Native.Pop(l, 1);
        }
        writer.WriteEndObject();
    }

    /// <summary>The highest index of a table that holds nothing but a list, small holes allowed; else 0.</summary>
    static long ListLength(nint l, int table)
    {
        // Settles empty tables and those with only text keys without a walk.
        if (Native.lua_rawlen(l, table) == 0) return 0;
        long count = 0, highest = 0;
        Native.lua_pushnil(l);
        while (Native.lua_next(l, table) != 0)
        {
            Native.Pop(l, 1);
            // Text, fractions and integers below 1 all end up as 0 or less, and one such key makes
            // the whole table an object.
            var key = Native.lua_isinteger(l, -1) != 0 ? Integer(l, -1) : 0;
            if (key <= 0)
            {
                Native.Pop(l, 1);
                return 0;
            }
            (count, highest) = (count + 1, Math.Max(highest, key));
        }
        // Six entries may reach up to index 12; with the highest at 13 the table becomes an
        // object. The floor of 10 lets short lists have wider holes.
        return highest <= Math.Max(10, count * 2) ? highest : 0;
    }

    static unsafe long Integer(nint l, int index) => Native.lua_tointegerx(l, index, null);
    static unsafe double Number(nint l, int index) => Native.lua_tonumberx(l, index, null);

    /// <summary>
    /// Expects the reader on the first token of a value, leaves it on the last one and adds one
    /// value to the stack. The reader is a struct, so without ref a nested call would not move the
    /// caller's position.
    /// </summary>
    static void Push(ref Utf8JsonReader reader, nint l)
    {
        switch (reader.TokenType)
        {
            case JsonTokenType.True: Native.lua_pushboolean(l, 1); break;
            case JsonTokenType.False: Native.lua_pushboolean(l, 0); break;
            case JsonTokenType.Null: Native.lua_pushlightuserdata(l, Null); break;
            case JsonTokenType.String: LuaState.PushText(l, reader.GetString()!); break;
            // Numbers such as 1.5, or those beyond 64 bits, fail this test and become floats.
            case JsonTokenType.Number when reader.TryGetInt64(out var integer): Native.lua_pushinteger(l, integer); break;
            case JsonTokenType.Number: Native.lua_pushnumber(l, reader.GetDouble()); break;
            case JsonTokenType.StartArray:
                Native.lua_createtable(l, 0, 0);
                for (var i = 1; reader.Read() && reader.TokenType != JsonTokenType.EndArray; i++)
                {
                    Push(ref reader, l);
                    // Takes the item off again, so the array is back on top. A null item is a
                    // light pointer, not nil, and leaves no hole.
                    Native.lua_rawseti(l, -2, i);
                }
                break;
            case JsonTokenType.StartObject:
                Native.lua_createtable(l, 0, 0);
                while (reader.Read() && reader.TokenType != JsonTokenType.EndObject)
                {
                    LuaState.PushText(l, reader.GetString()!);
                    // Steps from the name to its value, where the nested call has to start.
                    reader.Read();
                    Push(ref reader, l);
                    // When a name comes twice, the later value replaces the earlier one.
                    Native.lua_rawset(l, -3);
                }
                break;
        }
    }
}
