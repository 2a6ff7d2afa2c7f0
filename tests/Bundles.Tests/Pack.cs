/*
 * Gives a test its own disk and clean shared state, and puts the old state back afterwards. The
 * constructor resets the frame loop and the data lists and points the App folders at a temporary
 * folder. Ship then writes bundle files where AssetsUtil looks for them.
 */
using System.Linq;
using System.Text;
using HotFix;

namespace Bundles.Tests;

/// <summary>A fresh start with an empty disk, and bundles as the program ships them.</summary>
sealed class Pack : IDisposable
{
    /// <summary>
    /// Initializers run before the constructor's body, so this holds the folders as they were
    /// before the body replaces them.
    /// </summary>
    readonly (string Program, string Streaming, string Data, string Content) before = (App.ProgramFolder, App.StreamingFolder, App.DataFolder, App.ContentFolder);

    public Pack()
    {
        FrameLoop.Reset();
        DataListManager.Inst.Clear();
        (App.ProgramFolder, App.StreamingFolder, App.DataFolder, App.ContentFolder) = ("program", Folder.Path + "/streaming", Folder.Path + "/data", Folder.Path + "/content");
        AssetsUtil.Init();
    }

    public TempFolder Folder { get; } = new();
    public Logged Log { get; } = new();

    /// <param name="files">Their text is their own path.</param>
    public void Ship(string bundle, params string[] files) => Ship(bundle, [.. files.Select(static file => (file, file))]);

    public void Ship(string bundle, params (string Path, string Text)[] files)
    {
        var path = AssetPath.Resolve(AssetsUtil.GetAssetBundlePath(bundle));
        // Names such as "ui/atlas/a.ab" need folders that do not exist yet.
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        BundleWriter.Write(path, [.. files.Select(static file => (file.Path, Encoding.UTF8.GetBytes(file.Text)))], new byte[AssetsUtil.ABOffset]);
    }

    public void Dispose()
    {
        // The loop is reset first, while the log and the folder that its objects may use are still
        // there.
        FrameLoop.Reset();
        Log.Dispose();
        Folder.Dispose();
        (App.ProgramFolder, App.StreamingFolder, App.DataFolder, App.ContentFolder) = before;
    }
}
