/*
 * Pins how packed table cells are split into numbers, pairs and words. The calls are static and
 * the cases share no state. Parse forgives an unreadable number but still throws on a pair without
 * a colon, while GetInts and GetKVPairs of StringSplit throw on both.
 */
using System;
using System.Collections.Generic;
using CommonUtility;

namespace Foundation.Tests.Tables;

public class CellTests
{
    [Fact]
    public void Lists_of_pairs_skip_empties_and_forgive_numbers()
    {
        Assert.Equal([new(1, 2), new(3, 4)], Parse.ParseInt_Int("1:2||3:4|"));
        // The unreadable x becomes 0, and the third part, 9, is dropped.
        Assert.Equal([new(1, 0)], Parse.ParseInt_Float("1:x:9"));
        Assert.Equal([new("a", "b")], Parse.Parse_Arr_String("a:b").ConvertAll(pair => KeyValuePair.Create(pair[0], pair[1])));
        Assert.Empty(Parse.ParseString_Int(null));
        Assert.Throws<FormatException>(() => Parse.ParseInt_Int("1:2|3"));
    }

    /// <summary>
    /// A lone number fills the second slot, so "5" gives (0, 5). With a colon the left part comes
    /// first, and an empty one counts as 0.
    /// </summary>
    [Theory]
    [InlineData("", 0, 0)]
    [InlineData("5", 0, 5)]
    [InlineData("2:0.5", 2, 0.5)]
    [InlineData(":3", 0, 3)]
    [InlineData("1:2:3", 1, 2)]
    [InlineData("abc", 0, 0)]
    public void A_float_pair_is_growth_and_base(string text, float growth, float start) =>
        Assert.Equal(new(growth, start), StringSplit.ParseToFloatPair(text));

    [Fact]
    public void Strict_lists_refuse_what_they_cannot_read()
    {
        Assert.Equal([1, -2], StringSplit.GetInts("1|| -2"));
        // The second argument multiplies the values and leaves the keys alone: 2 * 10 = 20 under
        // key 1.
        Assert.Equal(new Dictionary<int, int> { [1] = 20, [3] = 40 }, StringSplit.GetKVPairs("1:2|3:4", 10));
        Assert.Throws<FormatException>(() => StringSplit.GetInts("1|x"));
        Assert.Throws<ArgumentException>(() => StringSplit.GetKVPairs("1:2|1:4", 1));
        Assert.Throws<FormatException>(() => StringSplit.GetKVPairs("1", 1));
    }

    [Fact]
    public void Arguments_lose_their_labels()
    {
        // The label goes up to and including its colon, and so do the spaces around 5 and the
        // trailing comma.
        Assert.Equal(["5", "x"], StringSplit.GetArgs("rate: 5 |name:x,"));
        Assert.Equal(["a", "", "b"], StringSplit.GetArrayContainNune(",", "a,,b"));
        Assert.Equal(["a", "b"], StringSplit.GetArray(",", "a,,b"));
    }

    [Theory]
    [InlineData(" True ", true)]
    [InlineData("1", false)]
    [InlineData(null, false)]
    public void Only_the_word_true_is_true(string? text, bool expected) => Assert.Equal(expected, Parse.ToBool(text));
}
