/*
 * Gives each test a fresh world, a temporary data folder and a log it can inspect. The constructor
 * swaps the global log sink and data folder before a script can run, and Dispose puts both back.
 * The Lua state starts on its first use, so modules passed to Write must be there before the first
 * Run. Deliver hands server messages straight to the client's parser, and Frames moves time on.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Text;
using DataProperty;
using Message.IdGenerator;
using NetWork;
using Platform.Core;
using Platform.Devices;
using Scripting;

namespace Client.Tests.Scripts;

/// <summary>A client whose scripts have just started, with further modules that a test writes into a folder of its own.</summary>
public abstract class ScriptTest : IDisposable
{
    readonly EmptyWorld world = new();
    readonly Action<LogLevel, string> sink = EngineLog.Sink;
    readonly string data = App.DataFolder;
    readonly string folder = Directory.CreateTempSubdirectory().FullName;

    protected ScriptTest()
    {
        // Lines still reach the former sink; whatever is above or below Info is also kept for
        // assertions.
        EngineLog.Sink = (level, text) =>
        {
            if (level != LogLevel.Info) Log.Add(text);
            sink(level, text);
        };
        Screen.Window = new NullWindow();
        App.DataFolder = folder;
        new ContentFolder(EmptyWorld.Content).ServeTables();
    }

    /// <summary>Errors and warnings.</summary>
    protected List<string> Log { get; } = [];
    protected LuaState Lua => LuaManager.GetMainState()!;

    public virtual void Dispose()
    {
        world.Dispose();
        (EngineLog.Sink, App.DataFolder) = (sink, data);
        // Deleted only once the world is gone and the data folder points elsewhere.
        Directory.Delete(folder, true);
        GC.SuppressFinalize(this);
    }

    /// <summary>Downloaded scripts come before those of the content.</summary>
    protected void Write(string name, string text)
    {
        var file = Path.Combine(folder, "Android/Lua", name + ".bytes");
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllText(file, text, new UTF8Encoding(false));
    }

    /// <summary>
    /// Gives the first returned value, or null if there is none. If the scripts didn't start, it
    /// throws with the logged lines as the reason.
    /// </summary>
    protected object? Run(string text) => (LuaManager.GetMainState() ?? throw new InvalidOperationException(string.Join("\n", Log))).DoText(text, "test") is [var first, ..] ? first : null;

    /// <summary>A new session, without a server.</summary>
    protected static void Connect()
    {
        NET.mProtocol = new NetProtocol();
        NET.BindLua();
    }

    internal static void Deliver<T>(T record) where T : Google.Protobuf.IMessage<T> => Deliver(Id<T>.Value, Google.Protobuf.MessageExtensions.ToByteArray(record));

    protected static void Deliver(uint id, byte[] body)
    {
        var stream = NetMsgInStream.Get();
        stream.Reset(body, 0, body.Length);
        Assert.True(NET.ParseServerMsg(id, stream));
    }

    /// <summary>
    /// With the default delta four frames make one second, so 45 frames pass 11.25.
    /// </summary>
    protected static void Frames(int count = 1, float delta = 0.25f)
    {
        for (var i = 0; i < count; i++) FrameLoop.Step(delta);
    }
}
