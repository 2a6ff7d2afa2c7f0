using System.IO;
using System.Linq;
using CustomEventSystem;

/// <summary>Finds what is wrong in the scripts of a content folder without playing them.</summary>
public static class ScriptFaults
{
    /// <returns>One line a fault, with file and line.</returns>
    public static List<string> Find(string content)
    {
        var folder = Path.Combine(content, "Lua");
        if (EventManager.GetEventDefDict().Count == 0) EventManager.Init();
        LuaEventManager.Init();
        var loader = new ScriptLoader();
        loader.AddSearchPath(folder);
        using var state = ScriptDoor.Open(loader);
        var scripts = Directory.EnumerateFiles(folder, "*.lua", SearchOption.AllDirectories).Order(StringComparer.Ordinal)
            .ToDictionary(file => Path.GetRelativePath(content, file).Replace('\\', '/'), File.ReadAllBytes);
        try
        {
            // Then the tables that it fills are known, such as the numbers of the events.
            state.DoFile("Main.lua");
        }
        catch (ScriptException e)
        {
            return [e.Message, .. ScriptCheck.Run(state, scripts)];
        }
        return ScriptCheck.Run(state, scripts);
    }
}
