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
}
