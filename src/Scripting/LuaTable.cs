/*
 * Works on a table that stays inside Lua and is found again by its registry id. Each operation has
 * Open push the table onto the state's main stack, reads or writes it there without metamethods,
 * and pops it again. Only Get goes further, asking State.Index for a field that the table itself
 * lacks.
 */
using System;
using System.Collections.Generic;

namespace Scripting;

/// <summary>A script table. Get sees inherited fields, as scripts do; all else takes the table's own.</summary>
public sealed class LuaTable : LuaReference
{
    internal LuaTable(LuaState state, nint l, int index) : base(state, l, index) { }

    /// <summary>The length of the array part.</summary>
    public int Length
    {
        get
        {
            var l = Open();
            try { return LuaState.Length(l, -1); }
            finally { Native.Pop(l, 1); }
        }
    }

    public object? this[object key]
    {
        get => Get<object>(key);
        set => Set(key, value);
    }

    public T? Get<T>(object key)
    {
        var l = Open();
        var top = Native.lua_gettop(l);
        State.Push(l, key);
        try
        {
            // The value takes the key's place at top + 1. A nil is final only without a metatable;
            // otherwise the stack is cleared first and the lookup repeated with inheritance.
            if (Native.lua_rawget(l, top) != (int)Kind.Nil || Native.lua_getmetatable(l, top) == 0) return State.Read<T>(l, top + 1);
        }
        finally
        {
            Native.lua_settop(l, top - 1);
        }
        return State.Index<T>(this, key);
    }

    public void Set<T>(object key, T value)
    {
        // Lua answers nil or NaN as a key with an error of its own, not an exception. The pattern
        // compares by Equals, so it does match NaN.
        if (key is null or double.NaN or float.NaN) throw new ArgumentException("a script table takes no such key", nameof(key));
        var l = Open();
        State.Push(l, key);
        State.Push(l, value);
        Native.lua_rawset(l, -3);
        Native.Pop(l, 1);
    }

    /// <summary>The array part, first element first.</summary>
    public object?[] ToArray()
    {
        // Length opens and pops the table itself, so it is read before Open.
        var items = new object?[Length];
        var l = Open();
        for (var i = 0; i < items.Length; i++)
        {
            Native.lua_rawgeti(l, -1, i + 1);
            items[i] = State.Read<object>(l, Native.lua_gettop(l));
            Native.Pop(l, 1);
        }
        Native.Pop(l, 1);
        return items;
    }

    /// <summary>All pairs, in no order.</summary>
    public List<KeyValuePair<object, object?>> Pairs()
    {
        var pairs = new List<KeyValuePair<object, object?>>();
        var l = Open();
        var table = Native.lua_gettop(l);
        Native.lua_pushnil(l);
        while (Native.lua_next(l, table) != 0)
        {
            // Reading as object leaves a number key unchanged, which lua_next needs to find its
            // place.
            pairs.Add(new(State.Read<object>(l, table + 1)!, State.Read<object>(l, table + 2)));
            // Drops the value only; the key stays for the next step, and the last lua_next removes
            // it.
            Native.Pop(l, 1);
        }
        Native.Pop(l, 1);
        return pairs;
    }

    /// <summary>
    /// Leaves the table on top, and the caller has to pop it.
    /// </summary>
    nint Open()
    {
        MustLive();
        Native.Reserve(State.Pointer, 10);
        Native.lua_rawgeti(State.Pointer, Native.RegistryIndex, Id);
        return State.Pointer;
    }
}
