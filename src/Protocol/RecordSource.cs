using System;
using System.Runtime.CompilerServices;
using Google.Protobuf;

namespace Message;

/// <summary>Where the parser of a record type takes its records from, those in lists included.</summary>
public static class RecordSource<T> where T : class, IRecord<T>
{
    /// <summary>Set it before the first message arrives. The record handed out must be empty.</summary>
    public static void Set(Func<T> take) => Factory(T.Parser) = take;

    // The library offers no way in; its version is pinned, and a test holds this field.
    [UnsafeAccessor(UnsafeAccessorKind.Field, Name = "factory")]
    static extern ref Func<T> Factory(MessageParser<T> parser);
}
