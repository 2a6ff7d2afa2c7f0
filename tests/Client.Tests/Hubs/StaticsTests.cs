/*
 * Searches the client's assembly by reflection for classes whose static state would survive a
 * reset, and fails with their names. A field counts as changing if it can be assigned again, or if
 * it is readonly but holds a collection that is empty now and may fill later. Such a class passes
 * only if Statics knows it.
 */
using System.Collections;
using System.Linq;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Client.Tests;

public sealed class StaticsTests
{
    // They care for themselves, or belong to the process. The list only shrinks.
    static readonly string[] exceptions = ["CrashFile", "GAME_REQ", "LuaConst", "LuaUIDelayComponent"];

    [Fact]
    public void What_changes_in_a_class_begins_anew_with_a_reset()
    {
        using EmptyWorld world = new();
        List<string> lasting = [];
        foreach (var type in typeof(CFG).Assembly.GetTypes())
        {
            // Static fields of an open generic type can't be read without type arguments, so
            // GetValue would throw.
            if (type.ContainsGenericParameters || type.IsDefined(typeof(CompilerGeneratedAttribute)) || exceptions.Contains(type.Name)) continue;
            var fields = type.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly);
            // A lost object reads as none by itself.
            var changing = Array.Find(fields, field => !field.IsLiteral && !field.FieldType.IsAssignableTo(typeof(EngineObject)) && (!field.IsInitOnly || field.GetValue(null) is ICollection { Count: 0 } and not Array));
            // A class is listed with its first changing field only; it may have more.
            if (changing != null && !Statics.Knows(type)) lasting.Add($"{type.Name}.{changing.Name}");
        }
        Assert.True(lasting.Count == 0, $"Their static constructors must call Statics.Reset: {string.Join(", ", lasting)}");
    }
}
