using System;
using System.Collections.Generic;
using System.Linq;

namespace ServerShared;

/// <summary>Lists under sorted keys, smallest first; a key without values disappears.</summary>
/// <remarks>
/// A removed list is emptied and used again under another key, so copy the values
/// (<see cref="GetAll"/>) before you remove their key.
/// </remarks>
public class MultiMap<T, K> where T : notnull
{
    const int PoolLimit = 100;

    // Sorted arrays rather than a tree: reading the first key, done in every frame, costs no memory.
    readonly SortedList<T, List<K>> dictionary = [];
    readonly Queue<List<K>> queue = new();

    public int Count => dictionary.Count;

    public List<K>? this[T t] => dictionary.GetValueOrDefault(t);

    public SortedList<T, List<K>> GetDictionary() => dictionary;

    public void Add(T t, K k)
    {
        if (!dictionary.TryGetValue(t, out var list)) dictionary.Add(t, list = FetchList());
        list.Add(k);
    }

    /// <summary>Fails on an empty map, as <see cref="FirstKey"/> does.</summary>
    public KeyValuePair<T, List<K>> First() => new(FirstKey(), dictionary.GetValueAtIndex(0));

    public T FirstKey() =>
        dictionary.Count > 0 ? dictionary.GetKeyAtIndex(0) : throw new InvalidOperationException("the map is empty");

    public bool Remove(T t, K k)
    {
        if (!dictionary.TryGetValue(t, out var list) || !list.Remove(k)) return false;
        if (list.Count == 0) Remove(t);
        return true;
    }

    public bool Remove(T t)
    {
        if (!dictionary.Remove(t, out var list)) return false;
        RecycleList(list);
        return true;
    }

    public K[] GetAll(T t) => this[t]?.ToArray() ?? [];

    public K? GetOne(T t) => this[t] is { Count: > 0 } list ? list[0] : default;

    public bool Contains(T t, K k) => this[t]?.Contains(k) ?? false;

    public bool ContainsKey(T t) => dictionary.ContainsKey(t);

    public void Clear() => dictionary.Clear();

    List<K> FetchList() => queue.TryDequeue(out var list) ? list : [];

    void RecycleList(List<K> list)
    {
        if (queue.Count > PoolLimit) return;
        list.Clear();
        queue.Enqueue(list);
    }
}
