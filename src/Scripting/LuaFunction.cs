/*
 * Calls a script function with up to four typed arguments: Begin opens the call, With adds each
 * argument in order, End finishes it.
 */
namespace Scripting;

public sealed class LuaFunction : LuaReference
{
    internal LuaFunction(LuaState state, nint l, int index) : base(state, l, index) { }

    public void Call() => Begin().End();
    public void Call<T1>(T1 a) => Begin().With(a).End();
    public void Call<T1, T2>(T1 a, T2 b) => Begin().With(a).With(b).End();
    public void Call<T1, T2, T3>(T1 a, T2 b, T3 c) => Begin().With(a).With(b).With(c).End();
    public void Call<T1, T2, T3, T4>(T1 a, T2 b, T3 c, T4 d) => Begin().With(a).With(b).With(c).With(d).End();

    /// <summary>The first result, or the type's empty value when there is none.</summary>
    public R? Invoke<R>() => Begin().End<R>();
    /// <summary>
    /// R must stay last: Delegates picks the overload by parameter count and appends the return
    /// type after the argument types.
    /// </summary>
    public R? Invoke<T1, R>(T1 a) => Begin().With(a).End<R>();
    public R? Invoke<T1, T2, R>(T1 a, T2 b) => Begin().With(a).With(b).End<R>();
    public R? Invoke<T1, T2, T3, R>(T1 a, T2 b, T3 c) => Begin().With(a).With(b).With(c).End<R>();
    public R? Invoke<T1, T2, T3, T4, R>(T1 a, T2 b, T3 c, T4 d) => Begin().With(a).With(b).With(c).With(d).End<R>();

    /// <summary>
    /// Throws once the reference or its state is disposed, before any argument is added.
    /// </summary>
    internal PendingCall Begin()
    {
        MustLive();
        return new PendingCall(State, Id);
    }
}
