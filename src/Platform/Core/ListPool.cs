using System.Collections.Generic;

namespace Platform.Core;

/// <summary>Lists for walks that may change what they walk. Main thread only.</summary>
static class ListPool<T>
{
    static readonly Stack<List<T>> free = new();

    public static List<T> Take(IEnumerable<T> content)
    {
        var list = free.Count > 0 ? free.Pop() : [];
        list.AddRange(content);
        return list;
    }

    public static void Give(List<T> list)
    {
        list.Clear();
        free.Push(list);
    }
}
