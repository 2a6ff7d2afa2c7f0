/*
 * Nests one dictionary in another, with a list at the bottom. Both Add methods go through ListOf,
 * which creates the missing levels, and removing a value goes on to remove its pair once the list
 * is empty.
 */
using System.Collections;
using System.Collections.Generic;
using System.Diagnostics.CodeAnalysis;

namespace ServerShared;

/// <summary>A list for each pair of keys; what a removal empties disappears, on both levels.</summary>
/// <remarks>Lists are handed out as they are: read them, change them only through the map.</remarks>
public class DoubleDeapthListMap<A, B, C> : IEnumerable where A : notnull where B : notnull
{
    readonly Dictionary<A, Dictionary<B, List<C>>> dic = [];

    public Dictionary<B, List<C>>? this[A a] => dic.GetValueOrDefault(a);

    public List<C>? this[A a, B b] => TryGetValue(a, b, out var list) ? list : null;

    public void Add(A a, B b, C value) => ListOf(a, b).Add(value);

    /// <summary>
    /// Copies the values into the map's own list. An empty argument still creates the pair, with an
    /// empty list.
    /// </summary>
    public void Add(A a, B b, List<C> values) => ListOf(a, b).AddRange(values);

    List<C> ListOf(A a, B b)
    {
        if (!dic.TryGetValue(a, out var inner)) dic.Add(a, inner = []);
        if (!inner.TryGetValue(b, out var list)) inner.Add(b, list = []);
        return list;
    }

    public bool TryGetValue(A a, [NotNullWhen(true)] out Dictionary<B, List<C>>? inner) => dic.TryGetValue(a, out inner);

    public bool TryGetValue(A a, B b, [NotNullWhen(true)] out List<C>? list)
    {
        // Needed because an unknown first key ends the expression before the inner lookup can set
        // the list.
        list = null;
        return dic.TryGetValue(a, out var inner) && inner.TryGetValue(b, out list);
    }

    /// <summary>
    /// Drops the whole list of the pair, and the first key too when that was its last pair. Unknown
    /// keys are ignored.
    /// </summary>
    public void Remove(A a, B b)
    {
        if (!dic.TryGetValue(a, out var inner)) return;
        inner.Remove(b);
        if (inner.Count == 0) dic.Remove(a);
    }

    public void Remove(A a, B b, C value)
    {
        if (!TryGetValue(a, b, out var list)) return;
        // Takes out only the first equal value, so duplicates need one call each.
        list.Remove(value);
        if (list.Count == 0) Remove(a, b);
    }

    public void Clear() => dic.Clear();

    public Dictionary<A, Dictionary<B, List<C>>>.Enumerator GetEnumerator() => dic.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
