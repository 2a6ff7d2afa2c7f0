using Google.Protobuf;

namespace Message;

/// <summary>What every generated record can do beyond the library's own operations.</summary>
public interface IRecord<T> : IMessage<T> where T : IRecord<T>
{
    static abstract MessageParser<T> Parser { get; }

    /// <summary>Sets fields to their defaults, but keeps present sub-records (cleared) and unknown fields.</summary>
    void Clear();

    /// <summary>Drops what this record and its sub-records read but do not know.</summary>
    /// <remarks>A pool must call it: each reuse would add another copy of these fields.</remarks>
    void ForgetUnknownFields();
}
