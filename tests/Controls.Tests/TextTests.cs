/*
 * Checks how text is wrapped, measured and filtered. The first three tests call static helpers
 * directly, while the last types into a real input field on a stage.
 */
using Platform.Interface;
using Platform.Tests.Interface;

namespace Controls.Tests;

public sealed class TextTests
{
    /// <summary>
    /// A word longer than the width is cut, a width of 0 turns wrapping off, and line breaks
    /// already in the text stay, empty lines included.
    /// </summary>
    [Theory]
    [InlineData("one two six", 5, "one\ntwo\nsix")]
    [InlineData("abcdefgh", 3, "abc\ndef\ngh")]
    [InlineData("as it is", 0, "as it is")]
    [InlineData("ab cd\n\nef", 2, "ab\ncd\n\nef")]
    [InlineData("abc   ", 3, "abc")]
    public void Long_lines_break_at_white_space(string text, int width, string wrapped) => Assert.Equal(wrapped, TextWrap.WordWrap(text, width));

    /// <summary>
    /// The result is a length counted from pos. In "ab   cd" the first five characters end in three
    /// spaces, and dropping them all leaves 2.
    /// </summary>
    [Theory]
    [InlineData("ab   cd", 0, 5, 2)]
    [InlineData("    cd", 0, 4, 0)]
    [InlineData("abcdef", 1, 3, 3)]
    public void A_piece_ends_before_the_last_white_space(string text, int pos, int max, int length) => Assert.Equal(length, TextWrap.BreakLine(text, pos, max));

    /// <summary>
    /// Wide characters count 2 each; the emoji reaches 4 because it is two UTF-16 units.
    /// </summary>
    [Theory]
    [InlineData("abc", 3)]
    [InlineData("墨客", 4)]
    [InlineData("é", 1)]
    [InlineData("😀", 4)]
    [InlineData(null, 0)]
    public void Names_are_measured_as_the_game_limits_them(string? text, int length) => Assert.Equal(length, InputLimit.GetRealLen(text));

    [Fact]
    public void A_field_puts_spaces_in_place_of_emoji()
    {
        Stage stage = new();
        var field = stage.Add<LimitEmojiInputField>(0, 0, 300, 40);
        field.TextComponent = stage.Add<Label>(0, 0, 300, 40, field.Object);
        stage.Click(20, 20);
        stage.Type("a✅😀➱");
        // One space for each UTF-16 unit: one for the tick and two for the face, while the arrow
        // is not among the patterns.
        Assert.Equal("a   ➱", field.Text);
        field.ClearPatterns();
        field.AddPatterns("x");
        stage.Type("x✅");
        Assert.Equal("a   ➱ ✅", field.Text);
    }
}
