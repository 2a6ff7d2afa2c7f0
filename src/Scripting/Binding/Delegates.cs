using System;
using System.Collections.Concurrent;
using System.Linq;
using System.Linq.Expressions;
using System.Reflection;

namespace Scripting.Binding;

/// <summary>Makes delegates that call a script function.</summary>
static class Delegates
{
    static readonly ConcurrentDictionary<Type, Func<LuaFunction, Delegate>> makers = [];

    public static Delegate Make(Type type, LuaFunction function) => makers.GetOrAdd(type, Maker)(function);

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
