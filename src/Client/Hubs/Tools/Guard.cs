using System.Runtime.CompilerServices;

/// <summary>Lets the next step follow when one fails: that costs one line in the log.</summary>
public static class Guard
{
    /// <returns>Whether it went well.</returns>
    public static bool Run(Action step, [CallerArgumentExpression(nameof(step))] string name = "")
    {
        try
        {
            step();
            return true;
        }
        catch (Exception e)
        {
            EngineLog.Error($"{name}: {e}");
            return false;
        }
    }

    public static void Each(params ReadOnlySpan<Action> steps)
    {
        foreach (var step in steps) Run(step, step.Method.DeclaringType?.FullName ?? "");
    }
}
