using System;
using System.Collections.Generic;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Scripting;

/// <summary>Reads its arguments from the script's stack, pushes its results and says how many they are.</summary>
delegate int Callback(LuaState state, nint l);

/// <summary>The one door from scripts into managed code. No exception may leave it: the frames below are native.</summary>
static unsafe class Callbacks
{
    static readonly List<(LuaState? State, Callback? Body)> entries = [];
    static readonly Stack<int> free = [];

    /// <summary>First result of a failed call; the script side then raises the second.</summary>
    internal static readonly nint Failed = Marshal.StringToHGlobalAnsi("failed");

    /// <summary>Pushes a script function that runs the body. Callers wrap it so that a failure becomes a script error.</summary>
    public static int Push(LuaState state, nint l, Callback body)
    {
        int index;
        lock (entries)
        {
            if (!free.TryPop(out index))
            {
                index = entries.Count;
                entries.Add(default);
            }
            entries[index] = (state, body);
        }
        Native.lua_pushlightuserdata(l, index);
        Native.lua_pushcclosure(l, (nint)(delegate* unmanaged[Cdecl]<nint, int>)&Enter, 1);
        return index;
    }

    public static void Release(IEnumerable<int> indices)
    {
        lock (entries)
        {
            foreach (var index in indices)
            {
                entries[index] = default;
                free.Push(index);
            }
        }
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static int Enter(nint l)
    {
        var (state, body) = entries[(int)(nint)Native.lua_touserdata(l, Native.Upvalue(1))];
        try
        {
            return body!(state!, l);
        }
        catch (Exception e)
        {
            Native.lua_settop(l, 0);
            Native.lua_pushlightuserdata(l, Failed);
            state!.Push(l, state.Describe(e));
            return 2;
        }
    }
}
