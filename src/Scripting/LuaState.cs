using System;
using System.Collections.Concurrent;
using System.Collections.Generic;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Text;
using Scripting.Binding;
using Scripting.Modules;

namespace Scripting;

/// <summary>One interpreter with the classes and modules that its scripts may use. Belongs to one thread.</summary>
/// <remarks>Scripts are downloaded: they get no files, processes, native libraries or compiled chunks.</remarks>
public sealed unsafe partial class LuaState : IDisposable
{
    static readonly nint errorHandler = (nint)(delegate* unmanaged[Cdecl]<nint, int>)&AddTrace;

    internal readonly nint Pointer;
    internal readonly Handles Handles = new();
    readonly ConcurrentQueue<int> forgotten = new();
    readonly List<int> callbacks = [];
    readonly Watchdog watchdog;
    readonly ClassRegistry classes;
    readonly int errorHandlerId;
    Exception? lastFailure;

    public LuaState(ScriptLoader loader)
    {
        Loader = loader;
        Pointer = Native.luaL_newstate();
        if (Pointer == 0) throw new OutOfMemoryException("no memory for a script state");
        Native.luaL_openlibs(Pointer);
        watchdog = new Watchdog(Pointer);
        Native.lua_pushcclosure(Pointer, errorHandler, 0);
        errorHandlerId = Native.luaL_ref(Pointer, Native.RegistryIndex);

        using var host = NewTable();
        host.Set("failed", Callbacks.Failed);
        host.Set("null", Json.Null);
        host.Set("stopped", Watchdog.Mark.ToString());
        Provide(host, "load", (s, l) => s.Return(l, s.Load(s.Read<string>(l, 1)!)));
        Provide(host, "compile", (s, l) => s.Return(l, s.Compile(s.Read<byte[]>(l, 1)!, s.Read<string>(l, 2)!)));
        Provide(host, "print", (s, l) => { s.Print(s.Read<string>(l, 1)!); return 0; });
        Provide(host, "watch", (s, l) => { s.watchdog.WatchAlways(Native.lua_tothread(l, 1)); return 0; });
        Provide(host, "jsonEncode", Json.Encode);
        Provide(host, "jsonDecode", Json.Decode);
        new Records().Provide(this, host);
        using (var chunk = Compile(Embedded("Base.lua"), "=base")) chunk.Call(host);

        classes = new ClassRegistry(this, host);
        Frames = new FramePump(this, host);
    }

    public ScriptLoader Loader { get; set; }
    public FramePump Frames { get; }
    public bool IsDisposed { get; private set; }

    /// <summary>Where the scripts' print goes.</summary>
    public Action<string> Print { get; set; } = Console.WriteLine;

    /// <summary>Tells objects that count as none although they still exist in memory; scripts get nil for them.</summary>
    public Func<object, bool>? IsGone { get; set; }

    /// <summary>A script that is still running after about this many instructions is stopped with an error.</summary>
    public int InstructionLimit { get => watchdog.Limit; set => watchdog.Limit = value; }

    /// <summary>Lets scripts reach a class under a name, dots allowed. Classes that nobody registers stay out of reach.</summary>
    public void Register(Type type, string? name = null) => classes.Register(type, name ?? type.Name);
    public void Register<T>(string? name = null) => Register(typeof(T), name);

    /// <summary>The members of registered classes that scripts may call, as "Class.Member".</summary>
    public bool HasMember(string className, string member) => classes.HasMember(className, member);
    public bool HasClass(string className) => classes.HasClass(className);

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
        fixed (byte* start = text.Length == 0 ? new byte[1] : text)
        {
            var status = Native.luaL_loadbufferx(Pointer, start, (nuint)text.Length, name, "t");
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
    public T? Get<T>(string dottedName)
    {
        var top = Native.lua_gettop(Pointer);
        try
        {
            PushGlobal(dottedName);
            return Read<T>(Pointer, Native.lua_gettop(Pointer));
        }
        finally
        {
            Native.lua_settop(Pointer, top);
        }
    }

    public void Set<T>(string name, T value)
    {
        Native.lua_rawgeti(Pointer, Native.RegistryIndex, Native.Globals);
        Push(Pointer, name);
        Push(Pointer, value);
        Native.lua_rawset(Pointer, -3);
        Native.Pop(Pointer, 1);
    }

    /// <summary>The caller releases it. None when there is no such function.</summary>
    public LuaFunction? GetFunction(string dottedName)
    {
        var top = Native.lua_gettop(Pointer);
        PushGlobal(dottedName);
        var function = TypeAt(Pointer, -1) == Kind.Function ? new LuaFunction(this, Pointer, -1) : null;
        Native.lua_settop(Pointer, top);
        return function;
    }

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
        Native.lua_gc(Pointer, 2, 0);
    }

    /// <summary>What the scripts' data takes, in kilobytes.</summary>
    public int MemoryUsed => Native.lua_gc(Pointer, 3, 0);

    public int HandleCount => Handles.Count;

    public void Dispose()
    {
        if (IsDisposed) return;
        watchdog.Dispose();
        Native.lua_close(Pointer);
        IsDisposed = true;
        Callbacks.Release(callbacks);
    }

    internal void Release(int id) => Native.luaL_unref(Pointer, Native.RegistryIndex, id);

    /// <summary>May come from the collector's thread.</summary>
    internal void ReleaseLater(int id) => forgotten.Enqueue(id);

    internal void ReleaseForgotten()
    {
        while (forgotten.TryDequeue(out var id)) Release(id);
    }

    internal void PushErrorHandler(nint l) => Native.lua_rawgeti(l, Native.RegistryIndex, errorHandlerId);

    /// <summary>Calls what lies above the error handler at bottom + 1.</summary>
    internal void Run(nint l, int bottom, int arguments, int results)
    {
        watchdog.Enter();
        var status = Native.lua_pcallk(l, arguments, results, bottom + 1, 0, 0);
        watchdog.Leave();
        if (status == 0) return;

        var text = Text(l, -1);
        Native.lua_settop(l, bottom);
        var split = text.IndexOf("\nstack traceback:", StringComparison.Ordinal);
        var message = split < 0 ? text : text[..split];
        if (message.EndsWith(Watchdog.Mark)) message = $"{Innermost(text)} stopped: still running after {InstructionLimit} instructions";
        var cause = lastFailure != null && message.EndsWith(Describe(lastFailure)) ? lastFailure : null;
        throw new ScriptException(message, split < 0 ? "" : text[(split + 1)..], cause);
    }

    /// <summary>Script and line at the top of a call stack.</summary>
    static string Innermost(string trace)
    {
        foreach (var line in trace.Split("\n\t"))
            if (!line.StartsWith('[') && line.IndexOf(": in ", StringComparison.Ordinal) is > 0 and var end) return line[..(end + 1)];
        return "";
    }

    internal string Describe(Exception e)
    {
        lastFailure = e;
        return e is ScriptException or ScriptArgumentException ? e.Message : $"{e.GetType().Name}: {e.Message}";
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

    void PushGlobal(string dottedName)
    {
        Native.lua_rawgeti(Pointer, Native.RegistryIndex, Native.Globals);
        foreach (var part in dottedName.Split('.'))
        {
            if (TypeAt(Pointer, -1) != Kind.Table)
            {
                Native.lua_pushnil(Pointer);
                return;
            }
            Push(Pointer, part);
            Native.lua_rawget(Pointer, -2);
        }
    }

    static byte[] Embedded(string name)
    {
        using var stream = typeof(LuaState).Assembly.GetManifestResourceStream(name)!;
        var text = new byte[stream.Length];
        stream.ReadExactly(text);
        return text;
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static int AddTrace(nint l)
    {
        if (TypeAt(l, 1) is not (Kind.Text or Kind.Number))
        {
            fixed (byte* text = "the script raised a value that is no text"u8) Native.lua_pushlstring(l, text, 41);
            Native.lua_rotate(l, 1, 1);
        }
        Native.luaL_traceback(l, l, Native.lua_tolstring(l, 1, null), 1);
        return 1;
    }
}
