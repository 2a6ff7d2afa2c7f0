using System.Collections;
using System.Collections.Generic;
using System.Diagnostics.CodeAnalysis;

namespace ServerShared;

/// <summary>A list for each key. A key keeps its list, even an empty one, until the key itself is removed.</summary>
/// <remarks>Lists are handed out as they are: read them, change them only through the map.</remarks>
public class ListMap<A, B> : IEnumerable where A : notnull
{
    readonly Dictionary<A, List<B>> dic = [];

    public List<B>? this[A key] => dic.GetValueOrDefault(key);

    public void Add(A key, B value)
    {
        if (!dic.TryGetValue(key, out var list)) dic.Add(key, list = []);
        list.Add(value);
    }

    public bool TryGetValue(A key, [NotNullWhen(true)] out List<B>? list) => dic.TryGetValue(key, out list);

    public void Remove(A key) => dic.Remove(key);

    public void Remove(A key, B value) => this[key]?.Remove(value);

    public Dictionary<A, List<B>>.Enumerator GetEnumerator() => dic.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
