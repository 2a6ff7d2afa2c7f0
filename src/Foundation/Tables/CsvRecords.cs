using System;
using System.Buffers;

namespace DataProperty;

/// <summary>Walks the records of a CSV text without making a string for each field.</summary>
/// <remarks>Nothing is trimmed or interpreted. A quote that is never closed runs to the end of the text.</remarks>
sealed class CsvRecords(string src)
{
    static readonly SearchValues<char> plainEnds = SearchValues.Create(",\"\r\n");

    // A field is a piece of the text; only one with quotes inside is put together in the buffer, and starts at ~Start there.
    (int Start, int Length)[] fields = new (int, int)[16];
    readonly ArrayBufferWriter<char> buffer = new();
    readonly int last = src.Length - 1;
    (int Start, int Length) field;

    public int Count { get; private set; }

    /// <summary>Where the current record starts.</summary>
    public int Start { get; private set; }

    /// <summary>Where the next one starts.</summary>
    public int Position { get; set; }

    public ReadOnlySpan<char> this[int index] => index < 0 || index >= Count ? default : Text(fields[index]);

    public bool Next()
    {
        Count = 0;
        Start = Position;
        buffer.ResetWrittenCount();
        var mode = ParsingMode.OutQuote;
        while (Position < last)
        {
            var rest = src.AsSpan(Position, last - Position);
            var length = mode == ParsingMode.OutQuote ? rest.IndexOfAny(plainEnds) : rest.IndexOf('"');
            if (length < 0)
            {
                Append(Position, rest.Length);
                Position = last;
                break;
            }
            Append(Position, length);
            Position += length + 1;
            var end = rest[length];
            if (mode == ParsingMode.InQuote)
            {
                if (src[Position] == '"') Append(Position++, 1);
                else
                    mode = ParsingMode.OutQuote;
            }
            else if (end == '"') mode = ParsingMode.InQuote;
            else
            {
                FinishField();
                if (end == ',') continue;
                if (end == '\r' && src[Position] == '\n') Position++;
                return true;
            }
        }
        return Position == last && Finish(src[Position++], mode);
    }

    /// <summary>The last character ends the record in any case; a blank last line is none.</summary>
    bool Finish(char c, ParsingMode mode)
    {
        if (mode == ParsingMode.OutQuote && c == ',') FinishField();
        else if (mode == ParsingMode.OutQuote && Count == 0 && field.Length == 0 && char.IsWhiteSpace(c)) return false;
        else if (c is not ('\r' or '\n') && (mode == ParsingMode.OutQuote || c != '"')) Append(last, 1);
        FinishField();
        return true;
    }

    void Append(int start, int length)
    {
        if (length == 0) return;
        if (field.Length == 0) field = (start, length);
        else if (field.Start >= 0 && field.Start + field.Length == start) field.Length += length;
        else
        {
            if (field.Start >= 0)
            {
                var copy = ~buffer.WrittenCount;
                buffer.Write(Text(field));
                field.Start = copy;
            }
            buffer.Write(src.AsSpan(start, length));
            field.Length += length;
        }
    }

    void FinishField()
    {
        if (Count == fields.Length) Array.Resize(ref fields, Count * 2);
        fields[Count++] = field;
        field = default;
    }

    ReadOnlySpan<char> Text((int Start, int Length) piece) =>
        piece.Start < 0 ? buffer.WrittenSpan.Slice(~piece.Start, piece.Length) : src.AsSpan(piece.Start, piece.Length);
}
