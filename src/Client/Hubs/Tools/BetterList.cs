using System.Collections;

namespace BMUtil;

/// <summary>A growing array whose storage is open: nothing checks an index against <see cref="size"/>.</summary>
public class BetterList<T> : IEnumerable<T>
{
    const int Least = 32;

    public delegate int CompareFunc(T left, T right);

    public T[]? buffer;
    public int size;

    public T this[int index] { get => buffer![index]; set => buffer![index] = value; }

    public void Add(T item)
    {
        AllocateMore();
        buffer![size++] = item;
    }

    /// <summary>Appends when the index lies behind the end.</summary>
    public void Insert(int index, T item)
    {
        AllocateMore();
        if (index < size) Array.Copy(buffer!, index, buffer!, index + 1, size - index);
        buffer![Math.Min(index, size)] = item;
        size++;
    }

    public bool Contains(T item) => IndexOf(item) >= 0;

    /// <summary>The first that is equal.</summary>
    public bool Remove(T item)
    {
        var index = IndexOf(item);
        if (index >= 0) RemoveAt(index);
        return index >= 0;
    }

    public void RemoveAt(int index)
    {
        if (buffer == null || index >= size) return;
        Array.Copy(buffer, index + 1, buffer, index, size - index - 1);
        buffer[--size] = default!;
    }

    /// <summary>The last one; the default of an empty list.</summary>
    public T Pop()
    {
        if (buffer == null || size == 0) return default!;
        var last = buffer[--size];
        buffer[size] = default!;
        return last;
    }

    /// <summary>Keeps the storage, and what lies in it.</summary>
    public void Clear() => size = 0;

    public void Release() => (buffer, size) = (null, 0);

    /// <summary>The storage itself, cut to its size; none for an empty list.</summary>
    public T[]? ToArray()
    {
        if (size == 0) buffer = null;
        else Array.Resize(ref buffer, size);
        return buffer;
    }

    /// <summary>Keeps the order of equal elements.</summary>
    public void Sort(CompareFunc comparer)
    {
        var start = 0;
        for (var isSorted = false; !isSorted;)
        {
            isSorted = true;
            for (var i = start; i < size - 1; i++)
            {
                if (comparer(buffer![i], buffer[i + 1]) > 0)
                {
                    (buffer[i], buffer[i + 1]) = (buffer[i + 1], buffer[i]);
                    isSorted = false;
                }
                // The next pass begins one before the first swap of this one.
                else if (isSorted) start = Math.Max(0, i - 1);
            }
        }
    }

    /// <summary>Reaches what is added during the walk.</summary>
    public IEnumerator<T> GetEnumerator()
    {
        if (buffer == null) yield break;
        for (var i = 0; i < size; i++) yield return buffer[i];
    }

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    int IndexOf(T item) => buffer == null ? -1 : Array.IndexOf(buffer, item, 0, size);

    void AllocateMore()
    {
        if (buffer == null || size == buffer.Length) Array.Resize(ref buffer, Math.Max(size * 2, Least));
    }
}
