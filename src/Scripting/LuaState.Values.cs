/*
 * Carries values between .NET and a Lua stack in both directions, and grades how well a script's
 * argument suits a .NET type. Push and Read settle the common types from T alone; the rest falls
 * through to PushObject, which goes by the value's own type, and to ReadAs, which goes by the
 * wanted one. ReadAs first tries the conversions that depend on the target, then checks what
 * ReadObject makes of the value without one. Fit follows the same kinds but returns only a mark.
 * Wrong words the complaint when a value does not suit.
 */
using System;
using System.Globalization;
using System.Runtime.CompilerServices;
using System.Text;
using Scripting.Binding;

namespace Scripting;

// How values cross. Numbers, texts and enumerations are copied; other objects become handles.
public sealed unsafe partial class LuaState
{
    /// <summary>
    /// Casts without a check, so the numbers of Kind must match Lua's type codes, with -1 for an
    /// index that holds nothing.
    /// </summary>
    internal static Kind TypeAt(nint l, int index) => (Kind)Native.lua_type(l, index);

    // The comparisons of types are settled when the method is compiled for a value type.
    internal void Push<T>(nint l, T value)
    {
        // C# has no direct cast from an open T to int, hence the way through object. A ulong above
        // long.MaxValue keeps its 64 bits and arrives negative: ulong.MaxValue becomes -1, and
        // Read<ulong> turns it back. Strings, nullables and classes match no test here and end in
        // PushObject.
        if (typeof(T) == typeof(int)) Native.lua_pushinteger(l, (int)(object)value!);
        else if (typeof(T) == typeof(long)) Native.lua_pushinteger(l, (long)(object)value!);
        else if (typeof(T) == typeof(uint)) Native.lua_pushinteger(l, (uint)(object)value!);
        else if (typeof(T) == typeof(ulong)) Native.lua_pushinteger(l, (long)(ulong)(object)value!);
        else if (typeof(T) == typeof(short)) Native.lua_pushinteger(l, (short)(object)value!);
        else if (typeof(T) == typeof(ushort)) Native.lua_pushinteger(l, (ushort)(object)value!);
        else if (typeof(T) == typeof(byte)) Native.lua_pushinteger(l, (byte)(object)value!);
        else if (typeof(T) == typeof(sbyte)) Native.lua_pushinteger(l, (sbyte)(object)value!);
        else if (typeof(T) == typeof(char)) PushLetter(l, (char)(object)value!);
        else if (typeof(T) == typeof(float)) Native.lua_pushnumber(l, (float)(object)value!);
        else if (typeof(T) == typeof(double)) Native.lua_pushnumber(l, (double)(object)value!);
        else if (typeof(T) == typeof(bool)) Native.lua_pushboolean(l, (bool)(object)value! ? 1 : 0);
        else if (typeof(T) == typeof(nint)) Native.lua_pushlightuserdata(l, (nint)(object)value!);
        else if (typeof(T) == typeof(LuaByteBuffer)) PushBytes(l, ((LuaByteBuffer)(object)value!).Span);
        else if (typeof(T).IsEnum) Native.lua_pushinteger(l, Enums.ToInteger(value));
        else PushObject(l, value);
    }

    internal void PushObject(nint l, object? value)
    {
        switch (value)
        {
            case null: Native.lua_pushnil(l); break;
            case string text: PushText(l, text); break;
            case int number: Native.lua_pushinteger(l, number); break;
            case bool truth: Native.lua_pushboolean(l, truth ? 1 : 0); break;
            case float or double: Native.lua_pushnumber(l, Convert.ToDouble(value)); break;
            case nint pointer: Native.lua_pushlightuserdata(l, pointer); break;
            // Stands apart from the other integers because Convert.ToInt64 throws for a ulong
            // above long.MaxValue, while the cast keeps the bits.
            case ulong number: Native.lua_pushinteger(l, (long)number); break;
            case Enum or long or uint or short or ushort or byte or sbyte: Native.lua_pushinteger(l, Convert.ToInt64(value)); break;
            case char letter: PushLetter(l, letter); break;
            case byte[] bytes: PushBytes(l, bytes); break;
            case LuaByteBuffer buffer: PushBytes(l, buffer.Span); break;
            // An id means something only in the registry of its own state. In another state it
            // could name any value, so a foreign or released reference goes as nil.
            case LuaReference reference:
                if (reference.IsAlive && reference.State == this) Native.lua_rawgeti(l, Native.RegistryIndex, reference.Id);
                else Native.lua_pushnil(l);
                break;
            default:
                // The constructor sets classes only after the base script has run, so nothing
                // pushed before that may get as far as a handle.
                if (IsGone != null && IsGone(value)) Native.lua_pushnil(l);
                else classes.PushHandle(l, value);
                break;
        }
    }

    internal static void PushBytes(nint l, ReadOnlySpan<byte> bytes)
    {
        // Refused further down, it would end the program and not only the script.
        if (bytes.Length > BlockLimit.Most / 2) throw new ScriptArgumentException("the text would be too long");
        // Lua copies the bytes, so they need to stay pinned only during the call. An empty span
        // gives a null pointer, which Lua accepts with length 0.
        fixed (byte* start = bytes) Native.lua_pushlstring(l, start, (nuint)bytes.Length);
    }

    // Half of a large sign is no text of its own; as a number it comes back whole.
    static void PushLetter(nint l, char letter)
    {
        if (char.IsSurrogate(letter)) Native.lua_pushinteger(l, letter);
        else PushText(l, letter.ToString());
    }

    internal static void PushText(nint l, string text)
    {
        // The bound is three bytes for each char and three more: 340 chars give 1023 and stay on
        // the call stack, 341 give 1026 and take an array. Only the bytes really written are
        // pushed.
        var most = Encoding.UTF8.GetMaxByteCount(text.Length);
        var bytes = most <= 1024 ? stackalloc byte[most] : new byte[most];
        PushBytes(l, bytes[..Encoding.UTF8.GetBytes(text, bytes)]);
    }

    /// <summary>Index counts from the bottom of the stack.</summary>
    internal T? Read<T>(nint l, int index)
    {
        // The casts keep the low bits of a number too large for the type: 300 read as byte is 44.
        // Nil is refused for numbers, whereas ReadAs turns it into null for int?.
        if (typeof(T) == typeof(int)) return (T)(object)(int)ReadInteger(l, index);
        if (typeof(T) == typeof(long)) return (T)(object)ReadInteger(l, index);
        if (typeof(T) == typeof(uint)) return (T)(object)(uint)ReadInteger(l, index);
        if (typeof(T) == typeof(ulong)) return (T)(object)(ulong)ReadInteger(l, index);
        if (typeof(T) == typeof(short)) return (T)(object)(short)ReadInteger(l, index);
        if (typeof(T) == typeof(ushort)) return (T)(object)(ushort)ReadInteger(l, index);
        if (typeof(T) == typeof(byte)) return (T)(object)(byte)ReadInteger(l, index);
        if (typeof(T) == typeof(sbyte)) return (T)(object)(sbyte)ReadInteger(l, index);
        if (typeof(T) == typeof(char)) return (T)(object)ReadLetter(l, index);
        if (typeof(T) == typeof(float)) return (T)(object)(float)ReadNumber(l, index);
        if (typeof(T) == typeof(double)) return (T)(object)ReadNumber(l, index);
        // Goes by truth as Lua sees it: nil, false and a missing argument are false, while 0 and
        // an empty text are true.
        if (typeof(T) == typeof(bool)) return (T)(object)(Native.lua_toboolean(l, index) != 0);
        if (typeof(T).IsEnum) return Enums.FromInteger<T>(ReadInteger(l, index));
        if (typeof(T) == typeof(LuaByteBuffer)) return (T)(object)new LuaByteBuffer(ReadBytes(l, index));
        if (typeof(T) == typeof(object)) return (T?)ReadObject(l, index);
        return (T?)ReadAs(l, index, typeof(T));
    }

    object? ReadAs(nint l, int index, Type type)
    {
        var kind = TypeAt(l, index);
        // A struct that is not nullable comes back zeroed, anything else as null.
        if (kind is Kind.Nil or Kind.Absent) return Default(type);
        // A number is taken as text, too, and Bytes then changes it into text on the stack itself.
        if (type == typeof(string) && kind is Kind.Text or Kind.Number) return Text(l, index);
        if (type == typeof(byte[]) && kind == Kind.Text) return ReadBytes(l, index);
        if (kind == Kind.Function && typeof(Delegate).IsAssignableFrom(type)) return delegates.For(type, this, l, index);
        if (type == typeof(Type) && kind == Kind.Table && classes.TypeOf(l, index) is { } named) return named;
        // LuaTable is left out so that a caller who asks for the table itself gets a reference and
        // not a copied list.
        if (kind == Kind.Table && type != typeof(LuaTable) && Lists.Of(type) is { } list) return list.Read(this, l, index);

        var value = ReadObject(l, index);
        // ReadObject gives a plain int or double even where int? is wanted, so the tests below
        // must see the inner type.
        if (Nullable.GetUnderlyingType(type) is { } inner) type = inner;
        if (type.IsEnum && value is int or long) return Enum.ToObject(type, value);
        // Unlike the casts in Read, this checks the range: 300 for a byte? throws an
        // OverflowException.
        if (type.IsPrimitive && value is int or long or double) return Convert.ChangeType(value, type);
        // Null passes for reference types only. It also comes from a handle whose object is gone.
        if (value == null && !type.IsValueType || type.IsInstanceOfType(value)) return value;
        throw Wrong(l, index, type.Name, value);
    }

    object? ReadObject(nint l, int index)
    {
        switch (TypeAt(l, index))
        {
            case Kind.Boolean: return Native.lua_toboolean(l, index) != 0;
            case Kind.Number when Native.lua_isinteger(l, index) == 0: return Native.lua_tonumberx(l, index, null);
            case Kind.Number:
                var integer = Native.lua_tointegerx(l, index, null);
                // Without the cast to object both branches would become long. So 5 arrives as an
                // int and 2147483648 as a long.
                return integer == (int)integer ? (object)(int)integer : integer;
            case Kind.Text: return Text(l, index);
            // The new table or function holds a registry reference of its own, which its receiver
            // has to release.
            case Kind.Table: return new LuaTable(this, l, index);
            case Kind.Function: return new LuaFunction(this, l, index);
            case Kind.Handle:
                var item = classes.ObjectAt(l, index);
                // A gone object reads as null, matching the nil that PushObject sends for it.
                return item != null && IsGone != null && IsGone(item) ? null : item;
            default: return null;
        }
    }

    /// <summary>The object that a method or property was called on.</summary>
    internal T Target<T>(nint l) where T : class =>
        classes.ObjectAt(l, 1) as T ?? throw new ScriptArgumentException($"{typeof(T).Name} expected before the dot or colon, got {TypeAt(l, 1).ToString().ToLowerInvariant()}");

    /// <summary>
    /// Lua numbers a missing value -1 and nil 0, so one comparison covers both.
    /// </summary>
    internal static bool IsAbsent(nint l, int index) => Native.lua_type(l, index) <= 0;

    /// <summary>The arguments from an index on.</summary>
    internal T?[] ReadRest<T>(nint l, int index)
    {
        // An index beyond the last argument gives an empty array: with two arguments, index 3
        // counts 0 and index 5 counts -2, raised to 0.
        var items = new T?[Math.Max(0, Native.lua_gettop(l) - index + 1)];
        for (var i = 0; i < items.Length; i++) items[i] = Read<T>(l, index + i);
        return items;
    }

    /// <summary>The best mark of <see cref="Fit"/>.</summary>
    internal const int BestFit = 4;

    /// <summary>How well an argument suits a parameter; negative for not at all.</summary>
    internal int Fit(nint l, int index, Type type)
    {
        // A parameter of type object takes whatever comes, but with the lowest mark, so that a
        // closer type scores higher.
        var any = type == typeof(object) ? 0 : -1;
        switch (TypeAt(l, index))
        {
            case Kind.Nil or Kind.Absent: return FitNone(type);
            case Kind.Boolean: return type == typeof(bool) ? 3 : any;
            case Kind.Number:
                if (type == typeof(float) || type == typeof(double)) return 2;
                if (type.IsEnum) return 1;
                if (type == typeof(string) || type == typeof(char)) return 0;
                // The integer 5 gets 3 for int and 2 for double; 2.5 gets 1 for int and 2 for
                // double. An integer that Holds turns down, such as 70000 for short, also drops to
                // 1.
                return !type.IsPrimitive || type == typeof(bool) ? any : Native.lua_isinteger(l, index) != 0 && Holds(type, ReadInteger(l, index)) ? 3 : 1;
            case Kind.Text: return type == typeof(string) ? 3 : type == typeof(byte[]) || type == typeof(LuaByteBuffer) || type == typeof(char) && IsLetter(l, index) ? 2 : any;
            case Kind.Table:
                // A table that stands for a class beats a list here, since FitItems gives 3 at
                // most.
                if (type == typeof(LuaTable) || type == typeof(Type) && classes.TypeOf(l, index) != null) return BestFit;
                return Lists.Of(type) is { } list ? FitItems(l, index, list.Item) : any;
            case Kind.Function: return type == typeof(LuaFunction) ? 3 : typeof(Delegate).IsAssignableFrom(type) ? 2 : any;
            case Kind.Handle:
                // A handle without a living object is graded like nil.
                if (ReadObject(l, index) is not { } value) return FitNone(type);
                return value.GetType() == type ? 3 : any == 0 ? 0 : type.IsInstanceOfType(value) ? 2 : -1;
            default: return any;
        }
    }

    /// <summary>
    /// Nil suits string and int? with 0, but int not at all.
    /// </summary>
    static int FitNone(Type type) => type.IsValueType && Nullable.GetUnderlyingType(type) == null ? -1 : 0;

    /// <summary>The item that suits worst speaks for all.</summary>
    int FitItems(nint l, int index, Type item)
    {
        // An empty table therefore suits a list of any item type with 3. The walk ends early once
        // an item does not fit.
        var worst = BestFit - 1;
        for (var i = Length(l, index); i > 0 && worst >= 0; i--)
        {
            // Holes are skipped. For a list of int, { 1, 2.5 } has the marks 3 and 1, so the whole
            // table gets 1.
            if (Native.lua_rawgeti(l, index, i) != (int)Kind.Nil) worst = Math.Min(worst, Fit(l, Native.lua_gettop(l), item));
            Native.Pop(l, 1);
        }
        return worst;
    }

    /// <summary>
    /// One char takes at most three bytes in UTF-8, so a long text is turned down before it is
    /// decoded. An empty text passes, as ReadLetter accepts it.
    /// </summary>
    static bool IsLetter(nint l, int index) => TypeAt(l, index) == Kind.Text && Bytes(l, index).Length < 4 && Text(l, index).Length < 2;

    /// <summary>Of the list in a table. Few fields in the right places pass for more items than anybody could walk.</summary>
    internal static int Length(nint l, int index) =>
        Native.lua_rawlen(l, index) is <= 10_000_000 and var length ? (int)length : throw new ScriptArgumentException("too many items");

    /// <summary>
    /// Casts there and back and compares: 70000 as a short is 4464, so it does not hold. For long
    /// and ulong every value holds.
    /// </summary>
    static bool Holds(Type type, long value) =>
        type == typeof(int) ? value == (int)value : type == typeof(uint) ? value == (uint)value : type == typeof(long) || type == typeof(ulong) || value == (short)value;

    internal static long ReadInteger(nint l, int index) => TryInteger(l, index, out var value) ? value : throw Wrong(l, index, "number", null);

    /// <summary>Takes decimal text, too: whole over all 64 bits, signed or not.</summary>
    internal static bool TryInteger(nint l, int index, out long value)
    {
        int isNumber;
        // Takes integers, floats without a fraction such as 3.0, and text that Lua reads as one of
        // these.
        value = Native.lua_tointegerx(l, index, &isNumber);
        if (isNumber != 0) return true;
        // Reached by text above long.MaxValue: "18446744073709551615" comes out as -1, the same 64
        // bits. The kind is tested first because Bytes would turn a number into text in place.
        if (TypeAt(l, index) == Kind.Text && ulong.TryParse(Bytes(l, index), CultureInfo.InvariantCulture, out var large))
        {
            value = (long)large;
            return true;
        }
        // What is left is a number with a fraction, which is cut towards zero: 2.7 gives 2 and
        // -2.7 gives -2. Other kinds fail here.
        value = (long)Native.lua_tonumberx(l, index, &isNumber);
        return isNumber != 0;
    }

    // An empty text is the letter that stands for none.
    static char ReadLetter(nint l, int index) => TypeAt(l, index) != Kind.Text ? (char)ReadInteger(l, index) : Text(l, index) switch
    {
        "" => '\0',
        [var letter] => letter,
        _ => throw Wrong(l, index, "letter", null),
    };

    /// <summary>
    /// Copies, because the span from Bytes points into Lua's own memory.
    /// </summary>
    static byte[] ReadBytes(nint l, int index) =>
        TypeAt(l, index) is Kind.Text or Kind.Number ? Bytes(l, index).ToArray() : throw Wrong(l, index, "byte string", null);

    /// <summary>
    /// Lua converts numeric text as well, so "0x10" reads as 16.
    /// </summary>
    internal static double ReadNumber(nint l, int index)
    {
        int isNumber;
        var value = Native.lua_tonumberx(l, index, &isNumber);
        return isNumber != 0 ? value : throw Wrong(l, index, "number", null);
    }

    /// <summary>
    /// The span is valid only while the value stays on the stack. Lua turns a number into text in
    /// place, which would upset a running lua_next if done to its key. Kinds other than text and
    /// number give an empty span.
    /// </summary>
    internal static ReadOnlySpan<byte> Bytes(nint l, int index)
    {
        nuint length;
        var start = Native.lua_tolstring(l, index, &length);
        return new ReadOnlySpan<byte>(start, (int)length);
    }

    /// <summary>
    /// Bytes that are not valid UTF-8 become replacement characters, so binary data has to go
    /// through ReadBytes.
    /// </summary>
    internal static string Text(nint l, int index) => Encoding.UTF8.GetString(Bytes(l, index));

    /// <summary>
    /// The struct is zeroed without running a constructor.
    /// </summary>
    static object? Default(Type type) => type.IsValueType && Nullable.GetUnderlyingType(type) == null ? RuntimeHelpers.GetUninitializedObject(type) : null;

    /// <summary>
    /// Names the Lua kind when there is no value or only a reference, else the .NET class: "bad
    /// argument 2: number expected, got table".
    /// </summary>
    static ScriptArgumentException Wrong(nint l, int index, string wanted, object? value) =>
        new($"bad argument {index}: {wanted} expected, got {(value is null or LuaReference ? TypeAt(l, index).ToString().ToLowerInvariant() : value.GetType().Name)}");
}
