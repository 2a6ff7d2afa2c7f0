using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Scripting.Binding;

/// <summary>Knows which classes scripts may reach, and turns their objects into handles and back.</summary>
sealed unsafe class ClassRegistry
{
    readonly LuaState state;
    readonly LuaFunction newClass, release;
    readonly LuaTable handles;
    readonly Dictionary<Type, string> names = [];
    readonly Dictionary<string, Type> types = [];
    readonly Dictionary<Type, LuaTable> metatables = [];
    readonly Dictionary<Type, Type> fronts = [];
    readonly HashSet<(Type, string)> hidden = [];

    public ClassRegistry(LuaState state, LuaTable host)
    {
        this.state = state;
        newClass = host.Get<LuaFunction>("newClass")!;
        handles = host.Get<LuaTable>("handles")!;
        state.PushCallback(state.Pointer, Release);
        release = new LuaFunction(state, state.Pointer, -1);
        Native.Pop(state.Pointer, 1);
        foreach (var type in new[] { typeof(IList), typeof(IEnumerable), typeof(IEnumerator) }) names[type] = type.Name;
    }

    public bool Any => types.Count > 0;

    public Type? TypeNamed(string name) => types.GetValueOrDefault(name);

    public void Hide(Type type, ReadOnlySpan<string> members)
    {
        foreach (var member in members) hidden.Add((type, member));
    }

    public bool IsHidden(MemberInfo member) => member.DeclaringType is { } type && hidden.Contains((type, member.Name));

    /// <summary>Follows a path of names from a class on, as far as the members are surely known: through the
    /// property or field by which a class hands out its one object.</summary>
    public string? FaultOf(string[] path)
    {
        for (var start = path.Length - 1; start > 0; start--)
        {
            if (!types.TryGetValue(string.Join('.', path[..start]), out var type)) continue;
            foreach (var name in path[start..])
            {
                var members = type.GetMember(name, Members.Visible).Where(m => !IsHidden(m)).ToArray();
                if (members.Length == 0 && name != "New") return $"{names[type]} has no member '{name}'";
                if (!members.Any(m => (m as PropertyInfo)?.PropertyType == type || (m as FieldInfo)?.FieldType == type) || type.IsEnum) return null;
            }
            return null;
        }
        return null;
    }

    /// <summary>A second name leads to the same table.</summary>
    public void Register(Type type, string name, Type? front)
    {
        if (front != null) fronts[type] = front;
        using var table = names.TryGetValue(type, out var known) && types.ContainsKey(known) ? state.Get<LuaTable>(known)!
            : type.IsEnum ? Values(type) : Create(type, name);
        names.TryAdd(type, name);
        types[name] = type;
        var path = name.Split('.');
        var owner = state.Get<LuaTable>("_G")!;
        foreach (var part in path[..^1])
        {
            var inner = owner.Get<LuaTable>(part);
            if (inner == null) owner.Set(part, inner = state.NewTable());
            owner.Dispose();
            owner = inner;
        }
        owner.Set(path[^1], table);
        owner.Dispose();
    }

    /// <summary>Pushes the one handle that stands for this object.</summary>
    public void PushHandle(nint l, object value)
    {
        var index = state.Handles.Take(value, value is ValueType, out var isNew);
        Native.lua_rawgeti(l, Native.RegistryIndex, handles.Id);
        if (!isNew)
        {
            if (Native.lua_rawgeti(l, -1, index) == (int)Kind.Handle)
            {
                Native.lua_rotate(l, -2, 1);
                Native.Pop(l, 1);
                return;
            }
            Native.Pop(l, 1);
        }
        // First: making the new handle may collect the old one of the same object, and release its slot.
        state.Handles.Hold(index);
        *(int*)Native.lua_newuserdatauv(l, sizeof(int), 0) = index;
        Native.lua_rawgeti(l, Native.RegistryIndex, MetatableOf(value.GetType()).Id);
        Native.lua_setmetatable(l, -2);
        Native.lua_pushvalue(l, -1);
        Native.lua_rawseti(l, -3, index);
        Native.lua_rotate(l, -2, 1);
        Native.Pop(l, 1);
    }

    public object? ObjectAt(nint l, int index) =>
        Native.lua_type(l, index) == (int)Kind.Handle ? state.Handles[*(int*)Native.lua_touserdata(l, index)] : null;

    /// <summary>The class that a class table stands for.</summary>
    public Type? TypeOf(nint l, int index)
    {
        LuaState.PushText(l, "__type");
        Native.lua_rawget(l, index);
        var type = ObjectAt(l, Native.lua_gettop(l)) as Type;
        Native.Pop(l, 1);
        return type;
    }

    int Release(LuaState _, nint l)
    {
        var index = (int*)Native.lua_touserdata(l, 1);
        state.Handles.Release(*index);
        // A weak table may still show the handle to a script after this.
        *index = -1;
        return 0;
    }

    LuaTable MetatableOf(Type type)
    {
        if (metatables.TryGetValue(type, out var known)) return known;
        var visible = Visible(type);
        if (visible != null && metatables.TryGetValue(visible, out known)) return metatables[type] = known;
        using (Create(visible ?? typeof(Opaque), type.Name)) { }
        return metatables[type] = metatables[visible ?? typeof(Opaque)];
    }

    /// <summary>The nearest class above the type that scripts may see. Collections and callbacks are always seen.</summary>
    Type? Visible(Type type)
    {
        if (type.IsArray || typeof(Delegate).IsAssignableFrom(type) || type.IsVisible && type.Namespace?.StartsWith("System.Collections") == true) return type;
        for (var at = type; at != null; at = at.BaseType)
            if (names.ContainsKey(at) || at.IsGenericType && names.ContainsKey(at.GetGenericTypeDefinition())) return at;
        return type.GetInterfaces().Where(names.ContainsKey).MaxBy(i => i.GetInterfaces().Length);
    }

    LuaTable Create(Type type, string name)
    {
        var l = state.Pointer;
        var top = Native.lua_gettop(l);
        state.PushErrorHandler(l);
        state.Push(l, newClass);
        state.Push(l, name);
        var members = new Members(type, fronts.GetValueOrDefault(type), this);
        state.PushCallback(l, members.Find);
        state.Push(l, release);
        PushType(l, type);
        state.Push(l, members.TakesTextKeys);
        state.Run(l, top, 5, 2);
        metatables[type] = new LuaTable(state, l, top + 2);
        var statics = new LuaTable(state, l, top + 3);
        Native.lua_settop(l, top);
        return statics;
    }

    // Type objects are opaque to scripts, but their own metatable must exist before the first class does.
    void PushType(nint l, Type type)
    {
        if (metatables.ContainsKey(type.GetType())) state.Push<object>(l, type);
        else if (type == typeof(Opaque)) Native.lua_pushnil(l);
        else
        {
            using (Create(typeof(Opaque), "Type")) { }
            metatables[type.GetType()] = metatables[typeof(Opaque)];
            state.Push<object>(l, type);
        }
    }

    LuaTable Values(Type type)
    {
        var table = state.NewTable();
        foreach (var name in Enum.GetNames(type)) table.Set(name, Enum.Parse(type, name));
        return table;
    }

    /// <summary>Stands for all classes that nobody registered: scripts can hand their objects on, no more.</summary>
    sealed class Opaque;
}
