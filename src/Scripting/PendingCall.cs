/*
 * Puts one call together on the interpreter's stack, runs it and clears up after it. The
 * constructor notes the stack's height in bottom, then puts the error handler at bottom + 1 and
 * the function above it. With adds the arguments in order, and one of the End methods runs the
 * call and reads results from bottom + 2 on.
 */
using System;
using System.Runtime.CompilerServices;

namespace Scripting;

/// <summary>A call being put together on the script's stack. It must be ended, or thrown away by an error in between.</summary>
ref struct PendingCall
{
    readonly LuaState state;
    readonly nint l;
    readonly int bottom;
    int arguments;

    public PendingCall(LuaState state, int function)
    {
        this.state = state;
        l = state.Pointer;
        bottom = Native.lua_gettop(l);
        RuntimeHelpers.EnsureSufficientExecutionStack();
        Native.Reserve(l, 20);
        state.PushErrorHandler(l);
        Native.lua_rawgeti(l, Native.RegistryIndex, function);
    }

    public PendingCall With<T>(T value)
    {
        try
        {
            state.Push(l, value);
        }
        catch
        {
            Native.lua_settop(l, bottom);
            throw;
        }
        arguments++;
        return this;
    }

    public readonly void End()
    {
        state.Run(l, bottom, arguments, 0);
        state.Leave(l, bottom);
    }

    public readonly R? End<R>()
    {
        state.Run(l, bottom, arguments, 1);
        try
        {
            return state.Read<R>(l, bottom + 2);
        }
        finally
        {
            state.Leave(l, bottom);
        }
    }

    public readonly object?[] EndAll()
    {
        state.Run(l, bottom, arguments, Native.MultipleResults);
        try
        {
            // The handler still lies below the results: with bottom 3 and top 6 there are 6 - 3 -
            // 1 = 2 of them, at 5 and 6.
            var results = new object?[Native.lua_gettop(l) - bottom - 1];
            for (var i = 0; i < results.Length; i++) results[i] = state.Read<object>(l, bottom + 2 + i);
            return results;
        }
        finally
        {
            state.Leave(l, bottom);
        }
    }
}
