using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Scripting;

/// <summary>Refuses single blocks that no honest script needs. Joining long texts takes gigabytes in one instruction,
/// before anybody could stop it; refused, it is an error like any other.</summary>
static unsafe class BlockLimit
{
    /// <summary>Bytes.</summary>
    public const int Most = 1 << 28;

    static delegate* unmanaged[Cdecl, SuppressGCTransition]<void*, void*, nuint, nuint, void*> allocate;

    public static void Set(nint l)
    {
        void* data;
        allocate = (delegate* unmanaged[Cdecl, SuppressGCTransition]<void*, void*, nuint, nuint, void*>)Native.lua_getallocf(l, &data);
        Native.lua_setallocf(l, (nint)(delegate* unmanaged[Cdecl]<void*, void*, nuint, nuint, void*>)&Allocate, data);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void* Allocate(void* data, void* block, nuint old, nuint size) => size > Most ? null : allocate(data, block, old, size);
}
