using System;

namespace Scripting;

/// <summary>A script value that managed code keeps alive. Dispose gives it back at once; a forgotten one is
/// given back with the next frame after its collection. Safe to touch after the state is gone.</summary>
public abstract class LuaReference : IDisposable
{
    internal readonly LuaState State;
    internal readonly int Id;
    bool released;

    internal LuaReference(LuaState state, nint l, int index)
    {
        State = state;
        Native.lua_pushvalue(l, index);
        Id = Native.luaL_ref(l, Native.RegistryIndex);
    }

    public bool IsAlive => !released && !State.IsDisposed;

    public void Dispose()
    {
        if (IsAlive) State.Release(Id);
        released = true;
        GC.SuppressFinalize(this);
    }

    ~LuaReference()
    {
        if (!released) State.ReleaseLater(Id);
    }

    private protected void MustLive()
    {
        if (!IsAlive) throw new ObjectDisposedException(GetType().Name, "the script reference was released");
    }
}
