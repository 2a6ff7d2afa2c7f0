/*
 * Reinterprets a value's bits by its size alone, ignoring the underlying type's sign; a round trip
 * still restores the value.
 */
using System.Runtime.CompilerServices;

namespace Scripting.Binding;

/// <summary>Enumerations to integers and back, without boxing.</summary>
static class Enums
{
    /// <summary>
    /// One byte widens unsigned, larger sizes signed: -1 over sbyte gives 255, 40000 over ushort
    /// gives -25536.
    /// </summary>
    public static long ToInteger<T>(T value) => Unsafe.SizeOf<T>() switch
    {
        1 => Unsafe.As<T, byte>(ref value),
        2 => Unsafe.As<T, short>(ref value),
        4 => Unsafe.As<T, int>(ref value),
        _ => Unsafe.As<T, long>(ref value),
    };

    public static T FromInteger<T>(long value)
    {
        switch (Unsafe.SizeOf<T>())
        {
            case 1: var tiny = (byte)value; return Unsafe.As<byte, T>(ref tiny);
            case 2: var small = (short)value; return Unsafe.As<short, T>(ref small);
            case 4: var middle = (int)value; return Unsafe.As<int, T>(ref middle);
            default: return Unsafe.As<long, T>(ref value);
        }
    }
}
