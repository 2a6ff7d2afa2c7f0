namespace HomeServer;

/// <summary>The one list of a record, encoded once for all who get it, and cut so that each frame can be received.</summary>
sealed class Bundle
{
    // Field 1, of type record.
    const byte Tag = 0x0A;

    readonly List<int> cuts = [];
    byte[] bytes = new byte[4096];
    int length, frameStart;

    public void Clear()
    {
        cuts.Clear();
        length = frameStart = 0;
    }

    /// <returns>Where the entry lies.</returns>
    public Range Add(IMessage entry)
    {
        var size = entry.CalculateSize();
        var whole = 1 + CodedOutputStream.ComputeLengthSize(size) + size;
        if (length + whole > bytes.Length) Array.Resize(ref bytes, 2 * bytes.Length + whole);
        if (length + whole - frameStart > RequestReader.MostBody) Cut();
        var start = length;
        bytes[length++] = Tag;
        for (var rest = (uint)size; ; rest >>= 7)
        {
            bytes[length++] = (byte)(rest > 127 ? rest | 128 : rest);
            if (rest <= 127) break;
        }
        entry.WriteTo(bytes.AsSpan(length, size));
        length += size;
        return start..length;
    }

    /// <param name="hidden">An entry that this one doesn't get.</param>
    public void SendTo(IListener listener, uint id, Range hidden = default)
    {
        var (skip, resume) = (hidden.Start.Value, hidden.End.Value);
        var start = 0;
        for (var i = 0; i <= cuts.Count; i++)
        {
            var end = i < cuts.Count ? cuts[i] : length;
            if (skip < resume && skip >= start && resume <= end)
            {
                if (end - start > resume - skip) listener.Send(id, bytes.AsSpan(start..skip), bytes.AsSpan(resume..end));
            }
            else if (end > start)
                listener.Send(id, bytes.AsSpan(start..end), default);
            start = end;
        }
    }

    void Cut()
    {
        cuts.Add(length);
        frameStart = length;
    }
}
