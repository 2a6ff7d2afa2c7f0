/// <summary>Runs steps of which none may keep the others from their turn.</summary>
public static class Steps
{
    /// <summary>A step that fails costs one entry in the log.</summary>
    public static void Run(params ReadOnlySpan<Action> steps)
    {
        foreach (var step in steps)
        {
            try { step(); }
            catch (Exception e) { EngineLog.Error(e.ToString()); }
        }
    }
}
