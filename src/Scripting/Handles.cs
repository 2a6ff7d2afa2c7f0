using System;
using System.Collections.Generic;
using System.Runtime.CompilerServices;

namespace Scripting;

/// <summary>The managed objects that scripts hold. A script sees one handle for one object as long as it keeps it.</summary>
sealed class Handles
{
    readonly List<object?> items = [];
    readonly List<int> holders = [];
    readonly Stack<int> free = [];
    readonly Dictionary<object, int> known = new(ReferenceEqualityComparer.Instance);
    int swept;

    public int Count => items.Count - free.Count;

    /// <summary>None for a handle that was released.</summary>
    public object? this[int index] => (uint)index < (uint)items.Count ? items[index] : null;

    /// <summary>The slot of an object. A value gets a slot of its own each time, as values have no identity.</summary>
    public int Take(object item, bool isValue, out bool isNew)
    {
        if (!isValue && known.TryGetValue(item, out var index))
        {
            isNew = false;
            return index;
        }
        isNew = true;
        if (free.TryPop(out index)) items[index] = item;
        else
        {
            index = items.Count;
            items.Add(item);
            holders.Add(0);
        }
        if (!isValue) known[item] = index;
        return index;
    }

    public void Hold(int index) => holders[index]++;

    /// <summary>A collected handle may be followed by a new one for the same object before its finalizer runs.</summary>
    public void Release(int index)
    {
        if (--holders[index] > 0) return;
        if (known.TryGetValue(items[index]!, out var own) && own == index) known.Remove(items[index]!);
        items[index] = null;
        free.Push(index);
    }

    /// <summary>Looks through the next part of the table and lets go of gone objects, which scripts may hold for good.</summary>
    public void Sweep(Func<object, bool> isGone, object standIn)
    {
        for (var left = Math.Min(items.Count, 500); left > 0; left--)
        {
            if (swept >= items.Count) swept = 0;
            var index = swept++;
            if (items[index] is not { } item || item == standIn || !isGone(item)) continue;
            if (known.TryGetValue(item, out var own) && own == index) known.Remove(item);
            items[index] = standIn;
        }
    }
}
