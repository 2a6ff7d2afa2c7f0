namespace Message.Gate.Protocol.GateC;

/// <summary>A 64-bit number in two halves.</summary>
public partial class Int64Type
{
    public static Int64Type Split(long number) => new() { High = (int)(number >> 32), Low = (int)number };

    // Low uses all its 32 bits, so it joins without its sign.
    public long Join() => ((long)High << 32) | (uint)Low;
}
