namespace SocketShared;

public class SocketHeader(uint msg, ushort length, ushort protobufLen)
{
    /// <summary>Bytes before the body of a frame from the server.</summary>
    public static readonly int Size = 6;

    /// <summary>Bytes before the body of a frame to the server.</summary>
    public static readonly int ClientSize = 8;

    /// <summary>Of the body as it travels.</summary>
    public ushort length = length;
    public uint msg = msg;

    /// <summary>Of a request's record before encryption; 0 in what the server sends.</summary>
    public ushort protobufLen = protobufLen;

    public void ClearData()
    {
        msg = 0;
        length = protobufLen = 0;
    }
}
