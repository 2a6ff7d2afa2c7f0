/*
 * Checks the masking of words, the rules for names and the measuring of text, with a new
 * WordChecker in each case, so that no word list carries over.
 */
using CommonUtility;

public class WordCheckerTests
{
    [Theory]
    [InlineData("bad", "Bad bad BAD xbadx", "*** *** *** x***x")]
    [InlineData("ab|abc", "abcd", "**cd")]
    [InlineData("x", "end x", "end *")]
    [InlineData("坏人|a", "是坏人A", "是***")]
    [InlineData("kilo", "a \u212Ailo", "a ****")]
    [InlineData("", "fine", "fine")]
    [InlineData("\uFFFF", "a\uFFFF", "a*")]
    public void Masks_forbidden_words_in_any_letter_case(string words, string text, string masked)
    {
        var checker = new WordChecker(words.Split('|'));
        Assert.Equal(masked, checker.FilterBadWord(text));
        Assert.Equal(masked != text, checker.HasBadWord(text));
    }

    /// <summary>
    /// A regular expression ending in $ would let the line break of the last case through.
    /// </summary>
    [Theory]
    [InlineData("Player_01", true)]
    [InlineData("唐三3", true)]
    [InlineData("", false)]
    [InlineData("a b", false)]
    [InlineData("a-b", false)]
    [InlineData("name\n", false)]
    public void Names_hold_letters_digits_and_underscores(string name, bool isAllowed) =>
        Assert.Equal(isAllowed, new WordChecker().CheckNameWord(name));

    [Fact]
    public void Measures_and_marks()
    {
        var checker = new WordChecker();
        // ASCII letters count 1 and Chinese characters 2: 2 * 1 + 2 * 2 = 6.
        Assert.Equal(6, checker.GetWordLen("ab唐三"));
        Assert.Equal(("", "**", 12), (WordChecker.GetStarChar(0), WordChecker.GetStarChar(2), WordChecker.GetStarChar(12).Length));
        // Two spaces in a row count as special, single ones do not.
        Assert.True(checker.HasSpecialSymbol("a  b"));
        Assert.True(checker.HasSpecialSymbol("a[b"));
        Assert.False(checker.HasSpecialSymbol("a b c"));
    }
}
