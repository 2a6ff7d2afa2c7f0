using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Linq.Expressions;
using System.Reflection;

namespace Scripting.Binding;

/// <summary>Compiles the public members of one class for scripts, each at its first use.</summary>
sealed class Members(Type type, Type? front, ClassRegistry classes)
{
    public const BindingFlags Visible = BindingFlags.Public | BindingFlags.Instance | BindingFlags.Static | BindingFlags.FlattenHierarchy;
    const BindingFlags OfObject = BindingFlags.Public | BindingFlags.Instance;
    const BindingFlags OfClass = BindingFlags.Public | BindingFlags.Static | BindingFlags.FlattenHierarchy;

    readonly bool isCallback = typeof(Delegate).IsAssignableFrom(type);

    /// <summary>Whether object["text"] may mean something else than a member.</summary>
    public bool TakesTextKeys => type.GetProperties(OfObject).Any(p =>
        p.GetIndexParameters() is [var key] && (key.ParameterType == typeof(char) || key.ParameterType.IsAssignableFrom(typeof(string))));

    /// <summary>Script arguments: name, whether the class itself is asked. Results: method, its parameters
    /// and results, getter, setter; nil for what there is not.</summary>
    public int Find(LuaState state, nint l)
    {
        var name = state.Read<string>(l, 1)!;
        var ofClass = state.Read<bool>(l, 2);
        if (FindMethods(name, ofClass) is { Length: > 0 } methods)
        {
            var call = new Overloads(name, methods);
            state.PushCallback(l, call.Invoke);
            state.Push(l, call.Parameters);
            state.Push(l, call.Results);
            return 3;
        }

        var member = front?.GetProperty(name, OfClass)
            ?? Nearest(Faces.SelectMany(t => t.GetProperties(ofClass ? OfClass : OfObject)).Where(p => p.Name == name && p.GetIndexParameters().Length == 0))
            ?? (MemberInfo?)type.GetField(name, ofClass ? OfClass : OfObject);
        if (member == null || isCallback || classes.IsHidden(member)) return 0;
        for (var i = 0; i < 3; i++) Native.lua_pushnil(l);
        if (Compile.Getter(member) is { } getter) state.PushCallback(l, getter); else Native.lua_pushnil(l);
        if (Compile.Setter(member) is { } setter) state.PushCallback(l, setter); else Native.lua_pushnil(l);
        return 5;
    }

    MethodBase[] FindMethods(string name, bool ofClass)
    {
        if (ofClass && name == "New") return isCallback ? [Delegates.Given.MakeGenericMethod(type)] : type.IsAbstract ? [] : type.GetConstructors();
        if (!ofClass && type.IsArray && name is "get_Item" or "set_Item") name = name == "get_Item" ? "Get" : "Set";
        if (!ofClass && name == "get_Item" && DictionaryLookup() is { } lookup) return [lookup];
        if (front?.GetMethods(OfClass).Where(m => m.Name == name).ToArray() is { Length: > 0 } before) return before;
        var methods = Named(name, ofClass ? OfClass : OfObject);
        // A method of its objects can also be called through the class, with the object first.
        return methods.Length == 0 && ofClass ? Named(name, OfObject) : methods;
    }

    MethodBase[] Named(string name, BindingFlags flags)
    {
        var methods = Faces.SelectMany(t => t.GetMethods(flags));
        if (type.IsInterface) methods = methods.Concat(typeof(object).GetMethods(flags));
        return [.. methods.Where(m => m.Name == name && !m.ContainsGenericParameters && Reachable(m))
            .GroupBy(m => string.Join(',', m.GetParameters().Select(p => p.ParameterType)))
            .Select(same => Nearest(same)!)];
    }

    /// <summary>An interface does not list what it inherits.</summary>
    IEnumerable<Type> Faces => type.IsInterface ? type.GetInterfaces().Prepend(type) : [type];

    // Reflection would lead from any object, and from a callback to its method, to every class of the process.
    bool Reachable(MethodInfo method) => !classes.IsHidden(method) && (isCallback
        ? method.Name is "Invoke" or nameof(ToString) or nameof(Equals)
        : method.Name != nameof(GetType) || method.GetParameters().Length > 0);

    /// <summary>Of members that hide each other, the one declared last.</summary>
    static T? Nearest<T>(IEnumerable<T> members) where T : MemberInfo => members.MaxBy(m => Depth(m.DeclaringType));

    static int Depth(Type? type) => type == null ? 0 : 1 + Depth(type.BaseType);

    MethodInfo? DictionaryLookup()
    {
        var face = type.GetInterfaces().FirstOrDefault(i => i.IsGenericType && i.GetGenericTypeDefinition() == typeof(IDictionary<,>));
        if (face?.GenericTypeArguments is not [var key, var value]) return null;
        return key == typeof(char) ? Own(nameof(LookupLetter)).MakeGenericMethod(value) : Own(nameof(Lookup)).MakeGenericMethod(key, value);

        static MethodInfo Own(string name) => typeof(Members).GetMethod(name, BindingFlags.Static | BindingFlags.NonPublic)!;
    }

    /// <summary>A script gets nil for a key that is not there.</summary>
    static object? Lookup<K, V>(IDictionary<K, V> map, K key) => map.TryGetValue(key, out var value) ? value : null;

    // A longer text is simply no key. Half of a large sign is a number.
    static object? LookupLetter<V>(IDictionary<char, V> map, object key)
    {
        var letter = key switch { string and [var one] => one, int half => (char)half, _ => '\0' };
        return map.TryGetValue(letter, out var value) ? value : null;
    }
}
