using System;
using System.Collections.Concurrent;
using System.Collections.Generic;
using System.Reflection;

namespace Scripting.Binding;

/// <summary>Arrays and lists that a script hands over as a table. Each item is read like an argument of its own.</summary>
static class Lists
{
    static readonly ConcurrentDictionary<Type, (Type Item, Reader Read)?> known = [];

    public delegate object Reader(LuaState state, nint l, int index);

    /// <summary>What such a list holds, and how it is read; none for a type that no table can fill.</summary>
    public static (Type Item, Reader Read)? Of(Type type) => known.GetOrAdd(type, Find);

    static (Type Item, Reader Read)? Find(Type type)
    {
        if (type.IsSZArray) return Make(type.GetElementType()!, nameof(ReadArray));
        return type is { IsGenericType: true, GenericTypeArguments: [var item] } && type.IsAssignableFrom(typeof(List<>).MakeGenericType(item))
            ? Make(item, nameof(ReadList)) : null;
    }

    static (Type, Reader) Make(Type item, string reader) =>
        (item, typeof(Lists).GetMethod(reader, BindingFlags.Static | BindingFlags.NonPublic)!.MakeGenericMethod(item).CreateDelegate<Reader>());

    static object ReadList<T>(LuaState state, nint l, int index) => new List<T?>((T?[])ReadArray<T>(state, l, index));

    static object ReadArray<T>(LuaState state, nint l, int index)
    {
        var items = new T?[LuaState.Length(l, index)];
        for (var i = 0; i < items.Length; i++)
        {
            if (Native.lua_rawgeti(l, index, i + 1) != (int)Kind.Nil) items[i] = state.Read<T>(l, Native.lua_gettop(l));
            Native.Pop(l, 1);
        }
        return items;
    }
}
