using System;
using System.Reflection;

namespace Platform.Core;

/// <summary>A field or property that templates may set.</summary>
sealed class StoredMember
{
    readonly FieldInfo? variable;
    readonly PropertyInfo? property;

    public StoredMember(FieldInfo variable)
    {
        this.variable = variable;
        CanWrite = !variable.IsInitOnly;
        IsCopied = !variable.IsDefined(typeof(NotStoredAttribute));
    }

    public StoredMember(PropertyInfo property)
    {
        this.property = property;
        CanWrite = property.SetMethod != null;
        IsCopied = !property.IsDefined(typeof(NotStoredAttribute)) && IsData(property);
    }

    public string Name => variable?.Name ?? property!.Name;
    public Type Type => variable?.FieldType ?? property!.PropertyType;
    /// <summary>If not, the list or record behind it is filled in place.</summary>
    public bool CanWrite { get; }
    public bool IsCopied { get; }

    public object? Get(object owner) => variable != null ? variable.GetValue(owner) : Invoke(property!.GetMethod!, owner, null);

    public void Set(object owner, object? value)
    {
        if (variable != null) variable.SetValue(owner, value);
        else Invoke(property!.SetMethod!, owner, [value]);
    }

    static object? Invoke(MethodInfo method, object owner, object?[]? arguments) =>
        method.Invoke(owner, BindingFlags.DoNotWrapExceptions, null, arguments, null);

    // Properties of the game's classes often do work; their automatic ones are plain data.
    static bool IsData(PropertyInfo property) =>
        property.IsDefined(typeof(StoredAttribute))
        || property.DeclaringType!.Assembly == typeof(EngineObject).Assembly
        || property.DeclaringType.GetField($"<{property.Name}>k__BackingField", BindingFlags.Instance | BindingFlags.NonPublic) != null;
}
