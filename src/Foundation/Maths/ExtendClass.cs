/*
 * Splits a 64-bit number into its upper and lower 32 bits, and joins two such halves again.
 */
namespace CommonUtility;

public static class ExtendClass
{
    public static uint GetHigh(this long num) => (uint)(num >> 32);

    public static uint GetHigh(this ulong num) => (uint)(num >> 32);

    public static uint GetLow(this long num) => (uint)num;

    public static uint GetLow(this ulong num) => (uint)num;

    public static ulong GetUInt64(uint high, uint low) => (ulong)high << 32 | low;
}
