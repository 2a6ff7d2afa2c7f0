namespace Client.Tests;

/// <summary>Nothing but the host on which managers come to life, and the content of the game.</summary>
sealed class EmptyWorld : IDisposable
{
    public EmptyWorld()
    {
        Reset();
        Setup.Prepare();
        Managers = new("Managers", new SceneObject("GameManager").Transform);
    }

    public static string Content => Helpers.Repository.Content;

    public SceneObject Managers { get; }

    public void Dispose() => Reset();

    static void Reset()
    {
        App.ContentFolder = Content;
        CFG.IsApplicationQuit = true;
        // A key or button that an earlier test held.
        Screen.Input = new();
        FrameLoop.Reset();
        Setup.NameLayers();
        DataListManager.Inst.Clear();
    }
}
