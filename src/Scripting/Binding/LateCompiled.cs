using System.Linq.Expressions;

namespace Scripting.Binding;

/// <summary>A member that is interpreted first, which is ready three times sooner, and compiled once it is in regular use.</summary>
sealed class LateCompiled
{
    const int Trials = 50;

    Expression<Callback>? body;
    Callback run;
    int calls;

    public LateCompiled(Expression<Callback> body)
    {
        this.body = body;
        var interpreted = body.Compile(true);
        run = (state, l) =>
        {
            if (++calls == Trials) (run, this.body) = (this.body!.Compile(), null);
            return interpreted(state, l);
        };
    }

    public int Call(LuaState state, nint l) => run(state, l);
}
