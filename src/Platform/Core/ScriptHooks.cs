/*
 * Reads by reflection which steps a script class overrides and its run order, and caches both by
 * type for its instances.
 */
using System;
using System.Collections.Concurrent;
using System.Reflection;

namespace Platform.Core;

[Flags]
enum ScriptHooks { None = 0, Start = 1, Update = 2, LateUpdate = 4, FixedStep = 8, Tool = 16 }

/// <summary>What is read once of each class of scripts.</summary>
sealed record ScriptKind(ScriptHooks Hooks, int Order)
{
    static readonly ConcurrentDictionary<Type, ScriptKind> table = new();

    /// <summary>
    /// A subclass without its own mark takes the number of its base class.
    /// </summary>
    public static ScriptKind Of(Type type) =>
        table.GetOrAdd(type, static t => new(HooksOf(t), t.GetCustomAttribute<RunOrderAttribute>()?.Number ?? 0));

    static ScriptHooks HooksOf(Type t) =>
        Find(t, nameof(Script.OnStart), ScriptHooks.Start) | Find(t, nameof(Script.OnUpdate), ScriptHooks.Update)
        | Find(t, nameof(Script.OnLateUpdate), ScriptHooks.LateUpdate) | Find(t, nameof(Script.OnFixedStep), ScriptHooks.FixedStep)
        | Find(t, nameof(Script.OnTool), ScriptHooks.Tool, typeof(ToolPanel));

    static ScriptHooks Find(Type type, string name, ScriptHooks hook, params Type[] parameters)
    {
        var method = type.GetMethod(name, BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic, parameters)!;
        // An override in a class between counts too: if A overrides OnUpdate and B derives from A,
        // B gets Update. A method that merely hides the hook is its own base definition and gives
        // None.
        return method.GetBaseDefinition().DeclaringType == typeof(Script) && method.DeclaringType != typeof(Script) ? hook : ScriptHooks.None;
    }
}
