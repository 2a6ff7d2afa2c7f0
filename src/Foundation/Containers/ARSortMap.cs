/*
 * Pairs a dictionary, which answers lookups, with a list of the same keys, which gives the order
 * of the walk. Add and Remove must change both.
 */
using System.Collections;
using System.Collections.Generic;
using System.Diagnostics.CodeAnalysis;

namespace CommonUtility;

/// <summary>A map that is walked in the order in which its keys were added.</summary>
public class ARSortMap<K, V> : IEnumerable<KeyValuePair<K, V>> where K : notnull
{
    readonly List<K> keys = [];
    readonly Dictionary<K, V> map = [];

    public int Count => keys.Count;

    /// <summary>A new list, in no promised order.</summary>
    public List<V> Values => [.. map.Values];

    public V this[K key] => map[key];

    public void Add(K key, V value)
    {
        // Goes first because it throws on a duplicate key, before the list could get a second
        // copy.
        map.Add(key, value);
        keys.Add(key);
    }

    public bool TryGetValue(K key, [MaybeNullWhen(false)] out V value) => map.TryGetValue(key, out value);

    public bool ContainsKey(K key) => map.ContainsKey(key);

    public bool Remove(K key)
    {
        if (!map.Remove(key)) return false;
        // Searches the list from its start, so the cost grows with the number of keys. A key added
        // again later goes to the end.
        keys.Remove(key);
        return true;
    }

    public IEnumerator<KeyValuePair<K, V>> GetEnumerator()
    {
        // Adding or removing keys during the walk makes its next step throw.
        foreach (var key in keys)
            yield return new(key, map[key]);
    }

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
