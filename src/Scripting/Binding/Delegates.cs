using System;
using System.Collections.Concurrent;
using System.Collections.Generic;
using System.Linq;
using System.Linq.Expressions;
using System.Reflection;

namespace Scripting.Binding;

/// <summary>Makes delegates that call a script function. The same function gives the same delegate as long as
/// someone holds it, so a script can take back a listener that it added.</summary>
sealed class Delegates
{
    static readonly ConcurrentDictionary<Type, Func<LuaFunction, Delegate>> makers = [];

    /// <summary>Makes a callback by its type: reading the argument has turned the function into one.</summary>
    public static readonly MethodInfo Given = typeof(Delegates).GetMethod(nameof(Give), BindingFlags.Static | BindingFlags.NonPublic)!;

    /// <summary>By the address of the function, which a living delegate keeps from being used again.</summary>
    readonly Dictionary<(nint Function, Type Type), WeakReference<Delegate>> living = [];
    int limit = 100;

    public Delegate For(Type type, LuaState state, nint l, int index)
    {
        var key = (Native.lua_topointer(l, index), type);
        if (living.TryGetValue(key, out var known) && known.TryGetTarget(out var made)) return made;
        if (living.Count >= limit)
        {
            foreach (var (old, item) in living)
                if (!item.TryGetTarget(out _)) living.Remove(old);
            limit = Math.Max(100, living.Count * 2);
        }
        made = makers.GetOrAdd(type, Maker)(new LuaFunction(state, l, index));
        living[key] = new(made);
        return made;
    }

    static T Give<T>(T callback) where T : Delegate => callback;

    static Func<LuaFunction, Delegate> Maker(Type type)
    {
        var invoke = type.GetMethod("Invoke")!;
        var function = Expression.Parameter(typeof(LuaFunction));
        var parameters = invoke.GetParameters().Select(p => Expression.Parameter(p.ParameterType)).ToArray();
        var types = parameters.Select(p => p.Type).ToList();
        var returns = invoke.ReturnType != typeof(void);
        if (returns) types.Add(invoke.ReturnType);

        var method = typeof(LuaFunction).GetMethods(BindingFlags.Instance | BindingFlags.Public).FirstOrDefault(m =>
                m.Name == (returns ? nameof(LuaFunction.Invoke) : nameof(LuaFunction.Call)) && m.GetParameters().Length == parameters.Length)
            ?? throw new ScriptArgumentException($"a script function cannot stand for {type.Name}: too many parameters");
        if (method.IsGenericMethodDefinition) method = method.MakeGenericMethod([.. types]);
        var call = Expression.Lambda(type, Expression.Call(function, method, parameters), parameters);
        return Expression.Lambda<Func<LuaFunction, Delegate>>(Expression.Convert(call, typeof(Delegate)), function).Compile();
    }
}
