using System.Collections;

namespace BMUtil;

/// <summary>A growing array whose storage is open: nothing checks an index against <see cref="size"/>.</summary>
public class BetterList<T> : IEnumerable<T>
{
    public delegate int CompareFunc(T left, T right);

    public T[]? buffer;
    public int size;

    public T this[int index] { get => buffer![index]; set => buffer![index] = value; }

    [Unbuilt] public void Add(T item) { }
    [Unbuilt] public void Insert(int index, T item) { }
    [Unbuilt] public bool Contains(T item) => false;
    [Unbuilt] public bool Remove(T item) => false;
    [Unbuilt] public void RemoveAt(int index) { }
    [Unbuilt] public T Pop() => default!;

    /// <summary>Keeps the storage, and what lies in it.</summary>
    public void Clear() => size = 0;

    public void Release() => (buffer, size) = (null, 0);

    /// <summary>The storage itself, cut to its size; none for an empty list.</summary>
    [Unbuilt] public T[]? ToArray() => null;

    /// <summary>Keeps the order of equal elements.</summary>
    [Unbuilt] public void Sort(CompareFunc comparer) { }

    /// <summary>Reaches what is added during the walk.</summary>
    public IEnumerator<T> GetEnumerator()
    {
        if (buffer == null) yield break;
        for (var i = 0; i < size; i++) yield return buffer[i];
    }

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
