using System;
using System.Linq;
using System.Reflection;

namespace Scripting.Binding;

/// <summary>One name, one or several forms: the form that suits the arguments best is called.</summary>
sealed class Overloads
{
    readonly string name;
    readonly Form[] forms;

    public Overloads(string name, MethodBase[] methods)
    {
        this.name = $"{methods[0].DeclaringType!.Name}.{name}";
        forms = [.. methods.Select(m => new Form(m))];
        Parameters = forms.Any(f => f.IsOpen) ? -1 : forms.Max(f => f.First - 1 + f.Types.Length);
        Results = methods.Max(m => (m is MethodInfo { ReturnType: var type } && type == typeof(void) ? 0 : 1) + m.GetParameters().Count(p => p.ParameterType.IsByRef && !p.IsIn));
    }

    /// <summary>Negative for an open end, where an empty argument counts, too.</summary>
    public int Parameters { get; }
    public int Results { get; }

    public int Invoke(LuaState state, nint l)
    {
        try
        {
            return (forms.Length == 1 ? forms[0] : Best(state, l)).Call(state, l);
        }
        catch (ScriptArgumentException e)
        {
            throw new ScriptArgumentException($"{name}: {e.Message}");
        }
    }

    Form Best(LuaState state, nint l)
    {
        var given = Native.lua_gettop(l);
        while (given > 0 && Native.lua_type(l, given) <= 0) given--;
        Form? best = null;
        var most = long.MinValue;
        foreach (var form in forms)
            if (form.Score(state, l, given) is { } score && (best == null || score > most || score == most && form.IsCloserThan(best))) (best, most) = (form, score);
        return best ?? throw new ScriptArgumentException("no form takes these arguments");
    }

    sealed class Form
    {
        readonly MethodBase method;
        readonly int required;
        readonly Type? rest;
        Callback? call;

        public Form(MethodBase method)
        {
            this.method = method;
            var parameters = method.GetParameters();
            First = method.IsStatic || method.IsConstructor ? 1 : 2;
            Types = [.. parameters.Select(p => Compile.Copied(p.ParameterType.IsByRef ? p.ParameterType.GetElementType()! : p.ParameterType))];
            IsOpen = parameters.Length > 0 && Compile.IsOpen(parameters[^1]);
            if (IsOpen) rest = Types[^1].GetElementType();
            required = parameters.Count(p => !p.HasDefaultValue && !p.IsOut) - (IsOpen ? 1 : 0);
        }

        public int First { get; }
        public Type[] Types { get; }
        public bool IsOpen { get; }

        public int Call(LuaState state, nint l) => (call ??= Compile.Method(method))(state, l);

        /// <summary>Whether every parameter is at least as special as the other form's.</summary>
        public bool IsCloserThan(Form other) =>
            Types.Length == other.Types.Length && Types.Zip(other.Types).All(pair => pair.Second.IsAssignableFrom(pair.First));

        /// <summary>Higher suits better; none does not suit. The argument that suits worst decides, among equals the next worst.</summary>
        public long? Score(LuaState state, nint l, int given)
        {
            var count = given - First + 1;
            if (count > Types.Length && !IsOpen) return null;
            var score = count == Types.Length && !IsOpen ? 1L : 0;
            for (var i = 0; i < count || i < required; i++)
            {
                var fit = state.Fit(l, First + i, IsOpen && i >= Types.Length - 1 ? rest! : Types[i]);
                if (fit < 0) return null;
                // One worse argument weighs more than all better ones: no call has a thousand.
                score -= 2L << 10 * (LuaState.BestFit - fit);
            }
            return score;
        }
    }
}
