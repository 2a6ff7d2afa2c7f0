using System;
using System.Collections.Concurrent;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Text;
using Scripting.Binding;
using Scripting.Modules;

namespace Scripting;

/// <summary>One interpreter with the classes and modules that its scripts may use. Belongs to one thread.</summary>
/// <remarks>Scripts are downloaded: they get no files, processes, native libraries or compiled chunks.</remarks>
public sealed unsafe partial class LuaState : IDisposable
{
    internal readonly Handles Handles = new();
    readonly ConcurrentQueue<int> forgotten = new();
    readonly List<int> callbacks = [];
    readonly Watchdog watchdog;
    readonly ClassRegistry classes;
    readonly Delegates delegates = new();
    readonly LuaFunction find, index;
    readonly nint pointer;
    LuaFunction trace;

    public LuaState(ScriptLoader loader)
    {
        Loader = loader;
        pointer = Native.luaL_newstate();
        if (pointer == 0) throw new OutOfMemoryException("no memory for a script state");
        BlockLimit.Set(Pointer);
        Native.luaL_openlibs(Pointer);
        watchdog = new Watchdog(Pointer);
        trace = Library("debug", "traceback");

        using var host = NewTable();
        host.Set("failed", Callbacks.Failed);
        host.Set("null", Json.Null);
        host.Set("stopped", Watchdog.Mark.ToString());
        Provide(host, "load", LoadForScript);
        Provide(host, "print", (s, l) => { s.Print(s.Read<string>(l, 1)!); return 0; });
        Provide(host, "report", (s, l) => { s.Frames!.ReportError(s.Explain(Text(l, 1))); return 0; });
        Provide(host, "enterCoroutine", EnterCoroutine);
        Provide(host, "leaveCoroutine", (s, _) => { s.watchdog.LeaveCoroutine(); return 0; });
        Provide(host, "jsonEncode", Json.Encode);
        Provide(host, "jsonDecode", Json.Decode);
        new Records().Provide(this, host);
        using (var chunk = Compile(Embedded("Base.lua"), "=[base]")) trace = chunk.Invoke<LuaTable, LuaFunction>(host)!;
        (find, index) = (host.Get<LuaFunction>("find")!, host.Get<LuaFunction>("index")!);

        classes = new ClassRegistry(this, host);
        Frames = new FramePump(this, host);
    }

    public ScriptLoader Loader { get; set; }
    public FramePump Frames { get; }
    public bool IsDisposed { get; private set; }

    internal nint Pointer => IsDisposed ? throw new ObjectDisposedException(nameof(LuaState)) : pointer;

    /// <summary>Where the scripts' print goes.</summary>
    public Action<string> Print { get; set; } = Console.WriteLine;

    /// <summary>Tells objects that count as none although they still exist in memory; scripts get nil for them.</summary>
    public Func<object, bool>? IsGone { get; set; }

    /// <summary>Takes the place of gone objects in the scripts' hands, so that none of them is kept by a script.</summary>
    public object? GoneObject { get; set; }

    /// <summary>A script that is still running after about this many instructions is stopped with an error.</summary>
    public int InstructionLimit { get => watchdog.Limit; set => watchdog.Limit = value; }

    /// <summary>A script is stopped, too, when all scripts together hold more than so many kilobytes.</summary>
    public int MemoryLimit { get => watchdog.MemoryLimit; set => watchdog.MemoryLimit = value; }

    /// <summary>For scripts that spend their time in few but long calls.</summary>
    public TimeSpan TimeLimit { get => watchdog.TimeLimit; set => watchdog.TimeLimit = value; }

    /// <summary>Called when the scripts hold too much memory even after one was stopped for it: none will run any more.</summary>
    public Action? GaveUp { get; set; }

    /// <summary>Lets scripts reach a class under a name, dots allowed. Classes that nobody registers stay out of reach.</summary>
    /// <param name="front">Its static members come before those of the same name; a method that stands before one of objects takes the object first.</param>
    public void Register(Type type, string? name = null, Type? front = null) => classes.Register(type, name ?? type.Name, front);
    public void Register<T>(string? name = null) => Register(typeof(T), name);

    /// <summary>Keeps members of a class from scripts, also on objects of derived classes.</summary>
    public void Hide(Type type, params ReadOnlySpan<string> members) => classes.Hide(type, members);

    /// <summary>The class that scripts know under the name, or none.</summary>
    public Type? ClassNamed(string name) => classes.TypeNamed(name);

    internal bool HasClasses => classes.Any;

    /// <summary>What is wrong with an expression such as "Class.Member.Member", or none.</summary>
    internal string? FaultOf(string[] path) => classes.FaultOf(path);

    public void DoFile(string fileName) => DoFile<object>(fileName);

    /// <summary>Runs a script file and returns its first result.</summary>
    public T? DoFile<T>(string fileName)
    {
        using var chunk = Load(fileName);
        return chunk.Invoke<T>();
    }

    /// <summary>Runs a script file and returns all its results.</summary>
    public object?[] DoModuleFile(string fileName)
    {
        using var chunk = Load(fileName);
        return chunk.Begin().EndAll();
    }

    public object?[] DoText(string text, string name = "text")
    {
        using var chunk = Compile(Encoding.UTF8.GetBytes(text), "=" + name);
        return chunk.Begin().EndAll();
    }

    /// <summary>Finds and compiles a script file without running it.</summary>
    public LuaFunction Load(string fileName)
    {
        var text = Loader.ReadFile(fileName)
            ?? throw new ScriptException($"cannot open {fileName}: No such file or directory{Loader.FindFileError(fileName)}");
        return Compile(text, "@" + fileName);
    }

    /// <summary>Takes text only: a broken compiled chunk could take the process down.</summary>
    public LuaFunction Compile(byte[] text, string name)
    {
        ReadOnlySpan<byte> code = text;
        if (code.StartsWith(Encoding.UTF8.Preamble)) code = code[3..];
        fixed (byte* start = code.IsEmpty ? " "u8 : code)
        {
            var status = Native.luaL_loadbufferx(Pointer, start, (nuint)code.Length, name, "t");
            try
            {
                return status == 0 ? new LuaFunction(this, Pointer, -1) : throw new ScriptException(Text(Pointer, -1));
            }
            finally
            {
                Native.Pop(Pointer, 1);
            }
        }
    }

    /// <summary>A global by its dotted name, or none.</summary>
    public T? Get<T>(string dottedName) => find.Invoke<string, T>(dottedName);

    public void Set<T>(string name, T value)
    {
        Native.lua_rawgeti(Pointer, Native.RegistryIndex, Native.Globals);
        Push(Pointer, name);
        Push(Pointer, value);
        Native.lua_rawset(Pointer, -3);
        Native.Pop(Pointer, 1);
    }

    /// <summary>The caller releases it. None when there is no such function.</summary>
    public LuaFunction? GetFunction(string dottedName) => Get<object>(dottedName) as LuaFunction;

    public LuaTable NewTable()
    {
        Native.lua_createtable(Pointer, 0, 0);
        var table = new LuaTable(this, Pointer, -1);
        Native.Pop(Pointer, 1);
        return table;
    }

    /// <summary>A whole collection. The frame pump does the everyday work in small steps.</summary>
    public void Collect()
    {
        ReleaseForgotten();
        Native.lua_gc(Pointer, 2);
    }

    /// <summary>What the scripts' data takes, in kilobytes.</summary>
    public int MemoryUsed => Native.lua_gc(Pointer, 3);

    public int HandleCount => Handles.Count;

    /// <summary>A script may cause this itself: then the interpreter lives on until the last call has come back.</summary>
    public void Dispose()
    {
        if (IsDisposed) return;
        IsDisposed = true;
        if (watchdog.IsIdle) Close();
    }

    void Close()
    {
        watchdog.Dispose();
        Native.lua_close(pointer);
        Callbacks.Release(callbacks);
    }

    /// <summary>Ends a call whose results were read.</summary>
    internal void Leave(nint l, int bottom)
    {
        Native.lua_settop(l, bottom);
        if (IsDisposed && watchdog.IsIdle) Close();
    }

    internal void Release(int id) => Native.luaL_unref(Pointer, Native.RegistryIndex, id);

    /// <summary>May come from the collector's thread.</summary>
    internal void ReleaseLater(int id) => forgotten.Enqueue(id);

    internal void ReleaseForgotten()
    {
        while (forgotten.TryDequeue(out var id)) Release(id);
    }

    /// <summary>The small work of every frame.</summary>
    internal void LetGo()
    {
        ReleaseForgotten();
        if (IsGone != null && GoneObject != null) Handles.Sweep(IsGone, GoneObject);
    }

    // Else the next script would be stopped for what this one left behind.
    void FreeMemory()
    {
        watchdog.Rest();
        Collect();
        if (MemoryUsed < MemoryLimit) return;
        GC.Collect();
        GC.WaitForPendingFinalizers();
        Collect();
        if (MemoryUsed >= MemoryLimit) GaveUp?.Invoke();
    }

    internal void PushErrorHandler(nint l) => Native.lua_rawgeti(l, Native.RegistryIndex, trace.Id);

    /// <summary>A field as scripts see it, inherited ones included.</summary>
    internal T? Index<T>(LuaTable table, object key) => index.Invoke<LuaTable, object, T>(table, key);

    /// <summary>Calls what lies above the error handler at bottom + 1.</summary>
    internal void Run(nint l, int bottom, int arguments, int results)
    {
        watchdog.Enter();
        var status = Native.lua_pcallk(l, arguments, results, bottom + 1, 0, 0);
        watchdog.Leave();
        if (status == 0) return;

        var text = Text(l, -1);
        var error = Explain(text);
        Leave(l, bottom);
        if (!IsDisposed && watchdog is { IsIdle: true, WantsMemory: true }) FreeMemory();
        throw error;
    }

    internal void Provide(LuaTable host, string name, Callback body)
    {
        PushCallback(Pointer, body);
        using var function = new LuaFunction(this, Pointer, -1);
        Native.Pop(Pointer, 1);
        host.Set(name, function);
    }

    internal void PushCallback(nint l, Callback body) => callbacks.Add(Callbacks.Push(this, l, body));

    /// <summary>Hands one result to the calling script.</summary>
    internal int Return<T>(nint l, T value)
    {
        Push(l, value);
        return 1;
    }

    static int LoadForScript(LuaState state, nint l)
    {
        var name = state.Read<string>(l, 1) ?? "";
        if (Path.IsPathRooted(name) || name.Contains(':') || name.Split('/', '\\').Contains(".."))
            throw new ScriptArgumentException($"cannot open {name}: it lies outside of the scripts");
        using var chunk = state.Load(name);
        return state.Return(l, chunk);
    }

    static int EnterCoroutine(LuaState state, nint l)
    {
        if (TypeAt(l, 1) != Kind.Thread) throw new ScriptArgumentException("coroutine expected");
        state.watchdog.EnterCoroutine(l);
        return 0;
    }

    LuaFunction Library(string module, string name)
    {
        Native.lua_rawgeti(pointer, Native.RegistryIndex, Native.Globals);
        foreach (var part in new[] { module, name })
        {
            PushText(pointer, part);
            Native.lua_rawget(pointer, -2);
        }
        var function = new LuaFunction(this, pointer, -1);
        Native.lua_settop(pointer, 0);
        return function;
    }

    static byte[] Embedded(string name)
    {
        using var stream = typeof(LuaState).Assembly.GetManifestResourceStream(name)!;
        var text = new byte[stream.Length];
        stream.ReadExactly(text);
        return text;
    }
}
