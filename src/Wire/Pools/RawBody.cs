using System.Runtime.CompilerServices;
using Google.Protobuf;

namespace NetWork;

/// <summary>The bytes behind a received record, for whoever decodes them himself.</summary>
public static class RawBody
{
    /// <summary>The body begins at 0 and ends at <see cref="GetBuffSize"/>; it holds until the responder returns.</summary>
    public static byte[] GetBuffer(this CodedInputStream stream) => Body(stream).GetBuffer();

    public static int GetBuffSize(this CodedInputStream stream) => (int)Body(stream).Length;

    static MemoryStream Body(CodedInputStream stream) => (MemoryStream)Input(stream);

    // The library offers no way in; its version is pinned.
    [UnsafeAccessor(UnsafeAccessorKind.Field, Name = "input")]
    static extern ref Stream Input(CodedInputStream stream);
}
