/*
 * Lays out short texts at size 10 and checks line breaks, tags, alignment and caret positions,
 * then checks how glyphs are stored in the atlas. The layout tests go through Set, which rebuilds
 * the one shared layout, so results must be read before the next call. Y runs downwards from 0
 * into negative numbers. The atlas is static and outlives a test, so its tests compare counts or
 * pages and do not expect it to be empty.
 */
using System.Linq;
using System.Numerics;
using Platform.Graphics;
using Platform.Maths;
using Platform.Text;

namespace Platform.Tests.Text;

public sealed class TextLayoutTests
{
    readonly TextLayout layout = new();

    // Chinese signs are as wide as the font is high, so ten units a sign.
    TextLayout Set(string text, float width, float height = 100, TextAlign align = TextAlign.UpperLeft, bool tags = true, bool truncate = false, SpriteSheet? pictures = null)
    {
        layout.Build(text, new TextFormat(Font.Default, 10, 1, align, true, tags, truncate, pictures), new Vector2(width, height));
        return layout;
    }

    /// <summary>
    /// Rebuilds each line from the source positions of its glyphs, so the result shows which
    /// characters of the text landed where, without the line breaks themselves.
    /// </summary>
    string[] Lines(string text) =>
        [.. layout.Lines.Select(l => string.Concat(layout.Glyphs[l.First..l.End].ToArray().Select(g => text.Substring(g.Index, g.Length))))];

    [Theory]
    [InlineData("云栖墨台", "云栖墨|台")]
    [InlineData("云栖墨。台", "云栖|墨。台")]
    [InlineData("云栖（墨台", "云栖|（墨台")]
    [InlineData("一\n二\n", "一|二|")]
    [InlineData("ab 墨 cd efgh", "ab 墨 |cd |efgh")]
    [InlineData("", "")]
    public void Breaks_lines_where_the_script_allows(string text, string lines)
    {
        // A width of 33 holds three signs of 10 but not four. A full stop may not begin a line and
        // takes the sign before it along; an opening bracket may not end one. A final line break
        // opens an empty line.
        Set(text, 33);
        Assert.Equal(lines, string.Join('|', Lines(text)));
    }

    [Fact]
    public void A_word_longer_than_the_line_is_cut()
    {
        const string word = "aaaaaaaaaaaaaaaaaaaa";
        Set(word, 33);
        Assert.True(layout.Lines.Count > 1);
        Assert.Equal(word, string.Concat(Lines(word)));
        Assert.All(layout.Lines, l => Assert.True(l.Width <= 33.01f));
    }

    [Fact]
    public void Tags_colour_link_and_show_pictures_and_unknown_ones_stay_text()
    {
        Sprite coin = new(Texture.White, Vector2.Zero, new Vector2(2, 1), name: "coin");
        Set("a<color=#FF0000>b<link=\"hero:7\">c</link></color><b>1<2<sprite name=\"coin\">", 1000, pictures: new SpriteSheet { Sprites = [coin] });
        var glyphs = layout.Glyphs.ToArray();
        // The unknown tag b and the lone < count as text; the last glyph is the picture and is
        // left out here.
        Assert.Equal("abc<b>1<2", string.Concat(glyphs[..^1].Select(g => (char)g.Rune)));
        Assert.Equal([null, new Color32(255, 0, 0), new Color32(255, 0, 0), null], glyphs[..4].Select(g => g.Color));
        Assert.Equal(["hero:7"], layout.Links);
        // The result is an index into Links, or -1 where there is none; Y of -5 lies within the
        // first line.
        Assert.Equal(0, layout.LinkAt(new Vector2(glyphs[2].X + 1, -5)));
        Assert.Equal(-1, layout.LinkAt(new Vector2(glyphs[1].X + 1, -5)));
        Assert.Same(coin, glyphs[^1].Picture);
        // The picture is twice as wide as high, so at size 10 it takes 20.
        Assert.Equal(20, glyphs[^1].Advance);
    }

    [Fact]
    public void Aligns_in_the_rectangle_and_leaves_out_lines_that_do_not_fit()
    {
        Set("墨墨", 100, 100, TextAlign.LowerRight);
        // Two signs are 20 wide, which leaves 80 before them in a width of 100.
        Assert.Equal(80, layout.Glyphs[0].X, 3);
        Assert.Equal(-100, layout.Lines[0].Top - layout.LineHeight, 3);
        // Two lines of two signs are needed, but the height has room for one and a half, so only
        // the first line shows.
        Set("墨墨墨墨", 20, layout.LineHeight * 1.5f, truncate: true);
        Assert.Equal(2, layout.VisibleCharacters);
    }

    [Fact]
    public void Caret_and_point_agree_at_every_character()
    {
        const string text = "墨台ab\n\n云𠀀栖墨";
        Set(text, 33, tags: false);
        for (var i = 0; i < text.Length; i++)
        {
            // A caret stands only before a whole character, never inside a surrogate pair.
            if (char.IsLowSurrogate(text[i])) continue;
            var caret = layout.CaretAt(i);
            // One unit below the caret's top lies inside its line; on the edge itself the line
            // above could answer.
            Assert.Equal(i, layout.IndexAt(caret - new Vector2(0, 1)));
        }
        Assert.Equal(text.Length, layout.IndexAt(new Vector2(1000, -1000)));
    }

    [Fact]
    public void Each_sign_is_drawn_once_for_its_size_and_outline()
    {
        var sign = Font.Default.Find('墨');
        AtlasGlyph first = GlyphAtlas.Find(sign, 40), outlined = GlyphAtlas.Find(sign, 40, 3);
        var count = GlyphAtlas.Count;
        Assert.Equal(first, GlyphAtlas.Find(sign, 40));
        Assert.Equal(count, GlyphAtlas.Count);
        Assert.InRange(first.Width, 30, 46);
        // An outline of 3 adds 3 on either side.
        Assert.Equal(first.Width + 6, outlined.Width);
        Assert.True(GlyphAtlas.Find(Font.Default.Find(' '), 40).IsEmpty);
    }

    [Fact]
    public void More_signs_than_a_page_holds_open_another()
    {
        // Fills the atlas with 200 different large signs, so that the next one cannot be on the
        // first page.
        for (var c = 0x4E00; c < 0x4E00 + 200; c++) GlyphAtlas.Find(Font.Default.Find(c), 100);
        Assert.True(GlyphAtlas.Find(Font.Default.Find(0x4E00 + 200), 100).Page > 0);
    }
}
