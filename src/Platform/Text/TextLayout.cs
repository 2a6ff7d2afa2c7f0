/*
 * Turns a string into placed glyphs and lines, then answers where carets, points and links fall
 * among them. Build works in a fixed order: runs are found, Take makes glyphs of them, Break cuts
 * these into lines, and Align gives both their places. The queries read what the last Build left;
 * CaretAt and IndexAt fail before the first one, as they look up a line. Build leaves at least one
 * line, even for an empty text.
 */
using System;
using System.Collections.Generic;
using System.Numerics;
using System.Text;

namespace Platform.Text;

/// <summary>Sets a text into lines. One object may be filled again and again; its lists keep their memory.</summary>
public sealed class TextLayout
{
    /// <summary>
    /// Working list shared by all layouts and refilled in each Build, so two builds must not
    /// overlap.
    /// </summary>
    static readonly List<TextRun> runs = [];

    PlacedGlyph[] glyphs = [];
    int count;
    float lineHeight, ascent;

    public ReadOnlySpan<PlacedGlyph> Glyphs => glyphs.AsSpan(0, count);
    public List<TextLine> Lines { get; } = [];
    /// <summary>The ids in the link tags.</summary>
    public List<string> Links { get; } = [];
    public float Width { get; private set; }
    public float Height { get; private set; }
    public float LineHeight => lineHeight;

    /// <summary>How many characters of the source text can be seen.</summary>
    public int VisibleCharacters
    {
        get
        {
            // Each glyph adds its length in the source, so a surrogate pair counts two; line
            // breaks and lines left out by Truncate add nothing.
            var sum = 0;
            foreach (var line in Lines)
                for (var i = line.First; i < line.End; i++) sum += glyphs[i].Length;
            return sum;
        }
    }

    public void Build(string text, in TextFormat format, Vector2 room)
    {
        count = 0;
        Lines.Clear();
        Links.Clear();
        // With Ascent 0.8, Descent 0.2, Size 20 and LineSpacing 1.5 this is 30, and ascent becomes
        // 16 + 5 = 21.
        lineHeight = (format.Font.Ascent + format.Font.Descent) * format.Size * format.LineSpacing;
        // What the spacing adds lies above and below alike.
        ascent = format.Font.Ascent * format.Size + (lineHeight - (format.Font.Ascent + format.Font.Descent) * format.Size) / 2;
        if (format.Tags && text.Contains('<')) RichText.Parse(text, runs, Links);
        else
        {
            runs.Clear();
            runs.Add(new TextRun(0, text.Length, null, -1));
        }
        foreach (var run in runs) Take(text, run, format);
        Break(format, room, text.Length);
        Align(format.Align, room);
    }

    /// <summary>Where the caret stands before the character; the upper end of its line.</summary>
    public Vector2 CaretAt(int index)
    {
        var line = Lines[LineOf(index)];
        // Indices have gaps where tags or carriage returns stood, so the first glyph at or after
        // the index counts.
        for (var i = line.First; i < line.End; i++)
            if (glyphs[i].Index >= index) return new Vector2(glyphs[i].X, line.Top);
        return new Vector2(line.End > line.First ? glyphs[line.End - 1].X + glyphs[line.End - 1].Advance : line.Left, line.Top);
    }

    public int LineOf(int index)
    {
        var line = Lines.Count - 1;
        while (line > 0 && Lines[line].FirstIndex > index) line--;
        return line;
    }

    /// <summary>The character before which a caret stands that is set at the point.</summary>
    public int IndexAt(Vector2 point)
    {
        var at = 0;
        while (at < Lines.Count - 1 && point.Y < Lines[at].Top - lineHeight) at++;
        var line = Lines[at];
        // The middle of a glyph decides: with X 10 and Advance 8, 13 gives its own index and 15
        // goes on to the next.
        for (var i = line.First; i < line.End; i++)
            if (point.X < glyphs[i].X + glyphs[i].Advance / 2) return glyphs[i].Index;
        if (line.End == line.First) return line.FirstIndex;
        // Behind the last sign of a wrapped line is before the first of the next; stay on this one.
        var wrapped = at < Lines.Count - 1 && Lines[at + 1].First == line.End;
        return wrapped ? glyphs[line.End - 1].Index : glyphs[line.End - 1].Index + glyphs[line.End - 1].Length;
    }

    public int LinkAt(Vector2 point)
    {
        foreach (var line in Lines)
        {
            if (point.Y > line.Top || point.Y < line.Top - lineHeight) continue;
            for (var i = line.First; i < line.End; i++)
                if (point.X >= glyphs[i].X && point.X < glyphs[i].X + glyphs[i].Advance) return glyphs[i].Link;
        }
        return -1;
    }

    void Take(string text, in TextRun run, in TextFormat format)
    {
        if (run.Picture != null)
        {
            // As high as Size, in its own proportions: 32 by 16 at Size 20 advances 40. An unknown
            // name adds no glyph.
            if (format.Pictures?.Find(run.Picture) is { } picture)
                Add(new PlacedGlyph
                {
                    Picture = picture, Rune = 0xFFFC, Advance = format.Size * picture.Size.X / Math.Max(1, picture.Size.Y),
                    Color = run.Color, Link = run.Link, Index = run.Start, Length = run.Length,
                });
            return;
        }
        for (int i = run.Start, end = run.Start + run.Length, length; i < end; i += length)
        {
            // A lone half of a pair comes out as the replacement sign.
            Rune.DecodeFromUtf16(text.AsSpan(i, end - i), out var rune, out length);
            // Of a \r\n only the \n becomes a glyph, by which Break finds the end of the line.
            if (rune.Value == '\r') continue;
            var glyph = format.Font.Find(rune.Value);
            Add(new PlacedGlyph
            {
                Glyph = glyph, Rune = rune.Value, Advance = (rune.Value == '\t' ? 2 : glyph.Advance) * format.Size,
                Color = run.Color, Link = run.Link, Index = i, Length = length,
            });
        }
    }

    void Add(in PlacedGlyph glyph)
    {
        if (count == glyphs.Length) Array.Resize(ref glyphs, Math.Max(16, count * 2));
        glyphs[count++] = glyph;
    }

    void Break(in TextFormat format, Vector2 room, int textLength)
    {
        Width = Height = 0;
        var start = 0;
        var more = true;
        // The first line is set even if the room is too low for it; 0.01 forgives rounding.
        while (more && !(format.Truncate && Lines.Count > 0 && Height + lineHeight > room.Y + 0.01f))
        {
            int end = start, allowed = -1;
            float x = 0;
            for (; end < count && glyphs[end].Rune != '\n'; end++)
            {
                var next = x + glyphs[end].Advance;
                // Without end > start, a glyph wider than the room would give empty lines without
                // end. Spaces may stick out.
                if (format.Wrap && next > room.X + 0.01f && end > start && !LineBreaks.IsSpace(glyphs[end].Rune))
                {
                    // Without an allowed break the word itself is cut. Take "ab cd", 10 for each
                    // glyph, room 45, a break allowed after the space: d would reach 50, so end
                    // goes back to 3.
                    if (allowed > start) end = allowed;
                    break;
                }
                x = next;
                if (end + 1 < count && LineBreaks.IsAllowed(glyphs[end].Rune, glyphs[end + 1].Rune)) allowed = end + 1;
            }
            float width = 0;
            for (var i = start; i < end; i++) width += glyphs[i].Advance;
            // Spaces at the end of a wrapped line do not count, here 30 - 10 = 20; those that end
            // the whole text do.
            for (var i = end - 1; i >= start && i < count - 1 && LineBreaks.IsSpace(glyphs[i].Rune); i--) width -= glyphs[i].Advance;
            Lines.Add(new TextLine(start, end, 0, width, -Height, start < count ? glyphs[start].Index : textLength));
            Width = Math.Max(Width, width);
            Height += lineHeight;
            more = end < count;
            // A \n is skipped, and one that ends the text still opens an empty line, whose
            // FirstIndex is the text's length.
            start = more && glyphs[end].Rune == '\n' ? end + 1 : end;
        }
    }

    void Align(TextAlign align, Vector2 room)
    {
        // Rows take 0, 1 or 2 halves of the free height, columns the same of the width:
        // MiddleRight is 5, so 5 / 3 = 1 half down and 5 % 3 = 2 halves across.
        var down = (room.Y - Height) * ((int)align / 3) / 2;
        for (var l = 0; l < Lines.Count; l++)
        {
            var line = Lines[l];
            var x = (room.X - line.Width) * ((int)align % 3) / 2;
            Lines[l] = line = line with { Left = x, Top = line.Top - down };
            for (var i = line.First; i < line.End; i++)
            {
                glyphs[i].X = x;
                glyphs[i].Y = line.Top - ascent;
                x += glyphs[i].Advance;
            }
        }
    }
}
