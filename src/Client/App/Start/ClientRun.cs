using ServerShared;
using App = Platform.Devices.App;
using ZoneServerLib;

/// <summary>The whole client on a folder of content, from the first scene on. Who runs it without a window decides how long each frame is.</summary>
public sealed class ClientRun : IDisposable
{
    public ClientRun(string contentFolder, string dataFolder) : this(dataFolder, false, () => App.ContentFolder = contentFolder) { }

    /// <summary>The small program, which fetches the rest.</summary>
    public ClientRun(HotFix.PackFolder pack, string dataFolder) : this(dataFolder, true, pack.Use) { }

    ClientRun(string dataFolder, bool fromBundles, Action useContent)
    {
        Reset();
        useContent();
        App.DataFolder = System.IO.Path.GetFullPath(dataFolder);
        Setup.Prepare(fromBundles);
        Scenes.Load("Launch");
    }

    /// <summary>Every singleton, object and static begins anew.</summary>
    public static void Reset()
    {
        // Else dying managers make each other anew.
        CFG.IsApplicationQuit = true;
        FrameLoop.Reset();
        DataListManager.CustomParseXml = null;
        DataListManager.Inst.Clear();
        MapLibrary.LoadFile = static _ => null;
        LibraryCaches.Reset();
        TimerManager.Reset();
        LocalClock.Release();
        ServerFrame.BaseApi.ServerTime = static () => LocalClock.Now;
        (Logger.PlatformLog.Sink, Logger.PlatformLog.WarnSink, Logger.PlatformLog.ErrorSink) = (Console.Error.WriteLine, null, null);
        ZoneHost.Inst = new HeadlessHost();
        CFG.IsApplicationQuit = false;
        App.IsDrawn = true;
    }

    /// <param name="seconds">Since the last frame.</param>
    public void Step(float seconds) => FrameLoop.Step(seconds);

    /// <summary>Takes frames until something holds.</summary>
    /// <param name="seconds">How long it may take, on the client's own clock.</param>
    /// <returns>Whether it does.</returns>
    public bool StepUntil(Func<bool> holds, float seconds, float frame = 1 / 60f)
    {
        for (var end = Time.RealNow + seconds; !holds(); Step(frame))
            if (Time.RealNow >= end) return false;
        return true;
    }

    public void Dispose()
    {
        App.End();
        Reset();
    }
}
