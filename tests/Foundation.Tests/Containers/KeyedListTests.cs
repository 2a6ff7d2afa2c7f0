/*
 * Pins down how the keyed collections differ in what they do with emptied keys, missing keys and
 * order. Each test fills a new collection and then removes from it step by step, so the order of
 * the calls matters within a test.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using CommonUtility;
using ServerShared;

public class KeyedListTests
{
    [Fact]
    public void ListMap_keeps_a_key_whose_list_is_empty()
    {
        var map = new ListMap<int, string> { { 1, "x" }, { 1, "x" } };
        // Takes away one of the two equal values, not both.
        map.Remove(1, "x");
        Assert.Equal(["x"], map[1]!);
        map.Remove(1, "x");
        Assert.True(map.TryGetValue(1, out var list));
        Assert.Empty(list);
        map.Remove(1);
        Assert.Null(map[1]);
    }

    [Fact]
    public void DoubleDeapthListMap_drops_what_is_empty_on_both_levels()
    {
        var map = new DoubleDeapthListMap<int, int, string>();
        // The same list is passed for two keys. Adding "z" under one must not show under the
        // other, so the map may not keep the list itself.
        List<string> values = ["x", "y"];
        map.Add(1, 2, values);
        map.Add(1, 3, values);
        map.Add(1, 3, "z");
        Assert.Equal(["x", "y"], map[1, 2]!);
        Assert.Equal(["x", "y", "z"], map[1, 3]!);
        map.Remove(1, 3);
        Assert.Equal([2], map[1]!.Keys);
        map.Remove(1, 2, "x");
        // The last value takes its inner key along, and as that was the only one left, the outer
        // key goes too.
        map.Remove(1, 2, "y");
        Assert.Null(map[1]);
        Assert.Null(map[1, 2]);
    }

    [Fact]
    public void MultiMap_walks_keys_in_order_and_drops_empty_ones()
    {
        var map = new MultiMap<int, string> { };
        foreach (var key in new[] { 30, 10, 20 })
            map.Add(key, "a");
        map.Add(20, "b");
        Assert.Equal([10, 20, 30], map.GetDictionary().Keys);
        Assert.Equal(10, map.FirstKey());
        Assert.Equal(["a", "b"], map.GetAll(20));
        Assert.Equal(3, map.Count);
        Assert.True(map.Remove(20, "a"));
        Assert.True(map.Remove(20, "b"));
        Assert.False(map.Remove(20, "b"));
        Assert.False(map.ContainsKey(20));
        // For a missing key GetAll gives an empty result, whereas GetOne gives null.
        Assert.Empty(map.GetAll(20));
        Assert.Null(map.GetOne(20));
        map.Clear();
        Assert.Throws<InvalidOperationException>(() => map.First());
    }

    [Fact]
    public void MultiMap_empties_and_reuses_up_to_101_removed_lists()
    {
        var map = new MultiMap<int, int>();
        for (var i = 0; i < 150; i++)
            map.Add(i, i);
        // Holds on to the lists themselves, since they can't be reached through the map after
        // removal.
        var lists = Enumerable.Range(0, 150).Select(i => map[i]!).ToArray();
        for (var i = 0; i < 150; i++)
            map.Remove(i);
        // The first 101 removed lists are emptied and kept for reuse; the other 49 are let go with
        // their value still inside.
        Assert.Equal(101, lists.Count(list => list.Count == 0));
        map.Add(7, 7);
        // The list removed first is also the first to be used again.
        Assert.Same(lists[0], map[7]);
    }

    [Fact]
    public void ARSortMap_remembers_the_order_of_addition()
    {
        var map = new ARSortMap<int, string>();
        foreach (var key in new[] { 3, 1, 2 })
            map.Add(key, $"{key}");
        Assert.Throws<ArgumentException>(() => map.Add(1, "again"));
        Assert.True(map.Remove(1));
        Assert.False(map.Remove(1));
        // A key that was removed and added again goes to the end, not back to its former place.
        map.Add(1, "new");
        Assert.Equal([new(3, "3"), new(2, "2"), new KeyValuePair<int, string>(1, "new")], map);
    }
}
