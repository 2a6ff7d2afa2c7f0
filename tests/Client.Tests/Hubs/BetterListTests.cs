/*
 * Pins down how BetterList differs from the usual List: its buffer is open to callers, its indexer
 * reads past the size, and odd positions are tolerated instead of throwing. Of fills a list by
 * Add, and the tests then look at both size and buffer.
 */
using System.Linq;
using BMUtil;

namespace Client.Tests;

public sealed class BetterListTests
{
    static BetterList<int> Of(params int[] items)
    {
        BetterList<int> list = new();
        foreach (var item in items) list.Add(item);
        return list;
    }

    [Fact]
    public void It_grows_by_doubling_and_gives_back_only_what_it_is_told_to()
    {
        var list = Of([.. Enumerable.Range(0, 32)]);
        Assert.Equal(32, list.buffer!.Length);
        list.Insert(0, -1);
        Assert.Equal((64, 33, -1, 0, 31), (list.buffer.Length, list.size, list[0], list[1], list[32]));
        list.Clear();
        // Clear only sets the size back, so the old value can still be read. ToArray on the empty
        // list then lets the buffer go and returns null.
        Assert.Equal(-1, list[0]);
        Assert.Null(list.ToArray());
        Assert.Null(list.buffer);

        list = Of(1, 2, 3, 4, 5);
        // ToArray trims the buffer to the size and returns that same array, so a write to it
        // changes the list. The next Add finds it full and grows it to 32, not to 10.
        var storage = list.ToArray()!;
        Assert.Equal(5, storage.Length);
        storage[0] = 9;
        Assert.Equal(9, list[0]);
        list.Add(6);
        Assert.Equal((32, 6), (list.buffer!.Length, list.size));
    }

    [Fact]
    public void Removing_closes_the_gap_and_clears_the_last_slot()
    {
        var list = Of(1, 2, 1, 3);
        Assert.True(list.Remove(1));
        Assert.False(list.Remove(7));
        Assert.Equal([2, 1, 3], list);
        Assert.Equal(0, list[3]);
        // Position 3 is past the size, so nothing is removed.
        list.RemoveAt(3);
        list.RemoveAt(0);
        Assert.Equal([1, 3], list);
        Assert.Equal((3, 1, 0), (list.Pop(), list.Pop(), list.Pop()));
        // Popping an empty list gave 0 above, and inserting past the end appends.
        list.Insert(100, 5);
        Assert.Equal([5], list);
        Assert.True(list.Contains(5) && !list.Contains(0));
    }

    [Fact]
    public void Sorting_keeps_the_order_of_equal_elements()
    {
        BetterList<(int Key, int Place)> list = new();
        Random random = new(1);
        for (var i = 0; i < 100; i++) list.Add((random.Next(10), i));
        // OrderBy is stable, and a hundred items on ten keys are sure to have ties.
        var sorted = list.OrderBy(item => item.Key).ToList();
        list.Sort((left, right) => left.Key - right.Key);
        Assert.Equal(sorted, list);
    }

    [Fact]
    public void A_walk_reaches_what_is_added_meanwhile()
    {
        BetterList<int> list = new();
        // The walk starts on an empty list, so MoveNext has to read the size anew each time.
        using var walk = list.GetEnumerator();
        list.Add(1);
        Assert.True(walk.MoveNext());
        list.Add(2);
        Assert.True(walk.MoveNext());
        Assert.Equal(2, walk.Current);
        Assert.False(walk.MoveNext());
    }
}
