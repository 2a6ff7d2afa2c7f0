using System.IO;
using System.Linq;
using CustomEventSystem;

/// <summary>Finds what is wrong in the scripts of a content folder without playing them.</summary>
public static class ScriptFaults
{
    /// <returns>One line a fault, with file and line.</returns>
    public static List<string> Find(string content)
    {
        var scripts = Directory.EnumerateFiles(content, "*.lua", SearchOption.AllDirectories).Order(StringComparer.Ordinal)
            .ToDictionary(file => Path.GetRelativePath(content, file).Replace('\\', '/'), File.ReadAllBytes);
        if (scripts.Count == 0) return [];
        if (EventManager.GetEventDefDict().Count == 0) EventManager.Init();
        LuaEventManager.Init();
        var loader = new ScriptLoader();
        loader.AddSearchPath(Path.Combine(content, "Lua"));
        using var state = ScriptDoor.Open(loader);
        var problem = "";
        try
        {
            // Then the tables that it fills are known, such as the numbers of the events.
            state.DoFile("Main.lua");
        }
        catch (ScriptException e)
        {
            problem = e.Message;
        }
        var faults = ScriptCheck.Run(state, scripts);
        if (problem != "" && !faults.Exists(fault => fault.EndsWith(problem))) faults.Insert(0, problem);
        return faults;
    }
}
