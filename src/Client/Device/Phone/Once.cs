/// <summary>A script's function that is called with one text, then released.</summary>
static class Once
{
    public static Action<string> Call(LuaFunction? function) => text =>
    {
        var waiting = function;
        function = null;
        if (waiting == null) return;
        waiting.Call(text);
        LuaManager.Release(waiting);
    };
}
