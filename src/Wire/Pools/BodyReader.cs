using Message;

namespace NetWork;

/// <summary>The body of one received record, which holds until its responder returns.</summary>
public sealed class BodyReader
{
    byte[] buffer = [];

    /// <summary>Where the body begins in <see cref="GetBuffer"/>.</summary>
    public int Offset { get; private set; }
    int length;

    public ReadOnlySpan<byte> Span => buffer.AsSpan(Offset, length);

    /// <summary>Points to another body, without a copy.</summary>
    public void Reset(byte[] data, int offset, int length) => (buffer, Offset, this.length) = (data, offset, length);

    /// <summary>May be longer than the body, which has <see cref="GetBuffSize"/> bytes.</summary>
    public byte[] GetBuffer() => buffer;

    public int GetBuffSize() => length;

    public T Read<T>() where T : class, IRecord<T> => T.Parser.ParseFrom(Span);
}
