using System.Linq;
using CustomEventSystem;
using Platform.Files;

namespace Client.Tests.Ui;

/// <summary>Both roots of the interface before a world, and panels of the test's own.</summary>
sealed class Desk : IDisposable
{
    const string World = """
        object CameraController
          CameraController
            zoneCamera: @Zone
            battleCamera: @Battle
          object OpaCamera
            OpaCameraController
          object Zone
            MainCameraController
              mainCamera: @Zone/Eye
            object Eye
              Camera
          object Battle
            BattleCameraController
              mainCamera: @Battle/Eye
            object Eye
              Camera
        """;

    readonly EmptyWorld world = new();
    readonly TempFolder folder = new();

    public Desk(int width = 1920, int height = 1080)
    {
        NullWindow window = new();
        window.Resize(width, height, false);
        Screen.Window = window;
        Objects.Copy(Resources.Load<SceneObject>("UI/Root")!).Name = "UI Root";
        Objects.Copy(Resources.Load<SceneObject>("UI/RootOverlay")!);
        App.ContentFolder = folder.Path;
        Write("World", World);
        Objects.Copy(Resources.Load<SceneObject>("World")!);
        UI.InitScene();
        UIManager.Inst.Init();
        FrameLoop.Step(0.02f);
        CameraController.Inst.UsePVECamera();
    }

    public static Camera Eye => CameraController.Inst.CurCamera!.mainCamera;

    /// <summary>Every panel that counts as open, wherever it hangs.</summary>
    public static IEnumerable<IPanel> Open => Objects.FindComponents<IPanel>(true).Where(static panel => panel.IsVisible());

    public static IPanel Panel(string name) => UIManager.Inst.GetPanel(name)!;
    public static void Show(string name) => EventManager.Dispatch(EventConst.OPEN_UI, name);
    public static void Close(string name) => EventManager.Dispatch(EventConst.CLOSE_UI, name);

    public static void Table(string name, params string[] rows) =>
        Assert.True(DataListManager.Inst.Parse("", $"<idspace id=\"{name}\">{string.Concat(rows.Select((row, i) => $"<row id=\"{i + 1}\" {row}/>"))}</idspace>"));

    /// <param name="flags">As in a template: "isFullScreen".</param>
    public void Add(string name, params string[] flags) => Write("UI/Panel/" + name, $"""
        object {name}
          layer: UI
          RectTransform
            AnchorMin: 0, 0
            AnchorMax: 1, 1
            SizeDelta: 0, 0
          Probe
        {string.Concat(flags.Select(static flag => $"    {flag}: true\n"))}
        """);

    public void Dispose()
    {
        Probe.Hook = null;
        world.Dispose();
        folder.Dispose();
    }

    void Write(string path, string text) => folder.Write(path + ".template", text);
}
