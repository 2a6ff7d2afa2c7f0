namespace ZoneServerLib;

/// <summary>An encoded message, in two parts, that a dungeon holds back.</summary>
public class CachedMessageInfo(byte[] array1, int offset1, int count1, byte[] array2, int offset2, int count2)
{
    public ArraySegment<byte> First { get; set; } = new(array1, offset1, count1);
    public ArraySegment<byte> Second { get; set; } = new(array2, offset2, count2);
}
