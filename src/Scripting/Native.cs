/*
 * Declares the Lua C functions the scripting code calls, with a few helpers for stack, upvalues
 * and exports. Most work on the Lua stack, where positive indexes count from the current
 * function's base and negative ones from the top. Functions marked SuppressGCTransition run
 * without the usual switch out of managed mode, so they must be short and must not call back into
 * managed code. Kind gives names to the type numbers these functions return.
 */
using System;
using System.Runtime.InteropServices;

namespace Scripting;

/// <summary>The interpreter's own functions. Only those that cannot raise a script error may be called
/// while a managed frame lies between the caller and the nearest protected call.</summary>
static unsafe partial class Native
{
    const string Lib = "lua54";
    /// <summary>
    /// These repeat constants of Lua's C headers and must match the library as built: the registry
    /// index is -(1,000,000 + 1,000), from the default stack limit.
    /// </summary>
    public const int MultipleResults = -1, RegistryIndex = -1_001_000, Globals = 2, MaskCount = 8;

    [LibraryImport(Lib)] public static partial nint luaL_newstate();
    [LibraryImport(Lib)] public static partial void luaL_openlibs(nint l);
    [LibraryImport(Lib)] public static partial void lua_close(nint l);
    [LibraryImport(Lib)] public static partial int luaL_loadbufferx(nint l, byte* text, nuint length,
        [MarshalAs(UnmanagedType.LPUTF8Str)] string name, [MarshalAs(UnmanagedType.LPUTF8Str)] string mode);
    /// <summary>
    /// Takes the function and its arguments off the stack and leaves the results, or a single error
    /// value when the returned status is not 0.
    /// </summary>
    [LibraryImport(Lib)] public static partial int lua_pcallk(nint l, int arguments, int results, int handler, nint context, nint continuation);
    /// <summary>
    /// Pops the top value, stores it in the table and returns the integer key under which
    /// lua_rawgeti finds it again.
    /// </summary>
    [LibraryImport(Lib)] public static partial int luaL_ref(nint l, int table);
    /// <summary>
    /// Frees the key for reuse by a later luaL_ref, so a reference must not be used after this.
    /// </summary>
    [LibraryImport(Lib), SuppressGCTransition] public static partial void luaL_unref(nint l, int table, int reference);
    [LibraryImport(Lib)] public static partial nint lua_getallocf(nint l, void** data);
    [LibraryImport(Lib)] public static partial void lua_setallocf(nint l, nint allocate, void* data);
    [LibraryImport(Lib)] public static partial void lua_sethook(nint l, nint hook, int mask, int count);
    /// <summary>
    /// Private, so that callers go through Reserve, which turns a refusal into an exception.
    /// </summary>
    [LibraryImport(Lib)] private static partial int lua_checkstack(nint l, int slots);

    [LibraryImport(Lib), SuppressGCTransition] public static partial int lua_gettop(nint l);
    [LibraryImport(Lib), SuppressGCTransition] public static partial int lua_type(nint l, int index);
    [LibraryImport(Lib), SuppressGCTransition] public static partial int lua_isinteger(nint l, int index);
    [LibraryImport(Lib), SuppressGCTransition] public static partial int lua_toboolean(nint l, int index);
    /// <summary>
    /// A numeric string counts as a number, too. The flag is 0 when conversion fails, which a
    /// result of 0 alone could not tell; it may be null.
    /// </summary>
    [LibraryImport(Lib), SuppressGCTransition] public static partial double lua_tonumberx(nint l, int index, int* isNumber);
    [LibraryImport(Lib), SuppressGCTransition] public static partial long lua_tointegerx(nint l, int index, int* isInteger);
    [LibraryImport(Lib), SuppressGCTransition] public static partial void* lua_touserdata(nint l, int index);
    [LibraryImport(Lib), SuppressGCTransition] public static partial nint lua_topointer(nint l, int index);
    [LibraryImport(Lib), SuppressGCTransition] public static partial nint lua_tothread(nint l, int index);
    [LibraryImport(Lib), SuppressGCTransition] public static partial void lua_pushnil(nint l);
    [LibraryImport(Lib), SuppressGCTransition] public static partial void lua_pushboolean(nint l, int value);
    [LibraryImport(Lib), SuppressGCTransition] public static partial void lua_pushnumber(nint l, double value);
    [LibraryImport(Lib), SuppressGCTransition] public static partial void lua_pushinteger(nint l, long value);
    [LibraryImport(Lib), SuppressGCTransition] public static partial void lua_pushlightuserdata(nint l, nint value);
    [LibraryImport(Lib), SuppressGCTransition] public static partial void lua_pushvalue(nint l, int index);
    [LibraryImport(Lib), SuppressGCTransition] public static partial int lua_rawgeti(nint l, int index, long key);
    /// <summary>
    /// Replaces the key on top with the value found, without metamethods, and returns the value's
    /// type. Callers that still need the key must push it again.
    /// </summary>
    [LibraryImport(Lib), SuppressGCTransition] public static partial int lua_rawget(nint l, int index);
    /// <summary>
    /// For a table with gaps this may be any border, not necessarily the last element; for a text
    /// it is the number of bytes.
    /// </summary>
    [LibraryImport(Lib), SuppressGCTransition] public static partial nuint lua_rawlen(nint l, int index);
    [LibraryImport(Lib), SuppressGCTransition] public static partial int lua_getmetatable(nint l, int index);
    [LibraryImport(Lib), SuppressGCTransition] public static partial void lua_rotate(nint l, int index, int count);
    /// <summary>
    /// Drops what lies above the index, or fills up with nil when the stack is shorter.
    /// </summary>
    [LibraryImport(Lib), SuppressGCTransition] public static partial void lua_settop(nint l, int index);
    /// <summary>
    /// Pops a key and pushes the next key and value, or pushes nothing and returns 0 at the end.
    /// The key must be unchanged since the previous step.
    /// </summary>
    [LibraryImport(Lib), SuppressGCTransition] public static partial int lua_next(nint l, int index);

    // These may collect, or take or free memory, and all that calls back into managed code.
    [LibraryImport(Lib)] public static partial int lua_setmetatable(nint l, int index);
    /// <summary>
    /// Pops the key and the value, so a negative table index counts both: -3 is the table right
    /// below them.
    /// </summary>
    [LibraryImport(Lib)] public static partial void lua_rawset(nint l, int index);
    [LibraryImport(Lib)] public static partial void lua_rawseti(nint l, int index, long key);
    /// <summary>
    /// Converts a number on the stack to text in place. The pointer holds as long as the text stays
    /// reachable for Lua.
    /// </summary>
    [LibraryImport(Lib)] public static partial byte* lua_tolstring(nint l, int index, nuint* length);
    [LibraryImport(Lib)] public static partial byte* lua_pushlstring(nint l, byte* text, nuint length);
    [LibraryImport(Lib)] public static partial void lua_pushcclosure(nint l, nint function, int upvalues);
    /// <summary>
    /// Both sizes are hints for allocation; the table can still grow.
    /// </summary>
    [LibraryImport(Lib)] public static partial void lua_createtable(nint l, int array, int hash);
    [LibraryImport(Lib)] public static partial void* lua_newuserdatauv(nint l, nuint size, int values);

    // A C function with a variable number of arguments: the one behind "what" is read from a register, on Apple's processors from the stack.
    [LibraryImport(Lib)] private static partial int lua_gc(nint l, int what, nint data, nint a, nint b, nint c, nint d, nint e, nint dataOnStack);
    /// <summary>
    /// For requests that take no further argument, hence the zeros. In the full form, l, what and
    /// six more values fill the eight argument registers of ARM64, which puts the last one on the
    /// stack.
    /// </summary>
    public static int lua_gc(nint l, int what) => lua_gc(l, what, 0, 0, 0, 0, 0, 0, 0);

    /// <summary>Must come before more than a few pushes: the interpreter itself does not look where it writes.</summary>
    public static void Reserve(nint l, int slots)
    {
        if (lua_checkstack(l, slots) == 0) throw new ScriptArgumentException("the script stack is full");
    }

    /// <summary>
    /// Popping 1 sets the top to -2, the element below the present top.
    /// </summary>
    public static void Pop(nint l, int count) => lua_settop(l, -count - 1);
    /// <summary>
    /// Upvalues lie just below the registry index: the first is -1,001,001.
    /// </summary>
    public static int Upvalue(int index) => RegistryIndex - index;

    /// <summary>The address of an exported function, for the places where the interpreter itself calls it.</summary>
    public static nint Address(string function) =>
        NativeLibrary.GetExport(NativeLibrary.Load(Lib, typeof(Native).Assembly, null), function);
}

/// <summary>
/// The order follows lua_type's numbers, as results are cast and compared directly: Nil is 0, Text
/// 4, Table 5. Absent is what an index beyond the top gives.
/// </summary>
enum Kind { Absent = -1, Nil, Boolean, LightHandle, Number, Text, Table, Function, Handle, Thread }
