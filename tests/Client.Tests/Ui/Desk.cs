/*
 * Builds a working interface for tests without a real window. The constructor sets the screen,
 * copies the shipped roots and cameras, points the content folder at a temporary one and starts
 * the managers; after that, Add writes a panel template there and Show opens it by event. A
 * template has to be written before its panel is first shown.
 */
using System.Linq;
using CustomEventSystem;
using Platform.Files;

namespace Client.Tests.Ui;

/// <summary>Both roots of the interface before a world, and panels of the test's own.</summary>
sealed class Desk : IDisposable
{
    readonly EmptyWorld world = new();
    readonly TempFolder folder = new();

    public Desk(int width = 1920, int height = 1080)
    {
        NullWindow window = new();
        window.Resize(width, height, false);
        Screen.Window = window;
        foreach (var path in (string[])["UI/Root", "UI/RootOverlay", "Scene/Common/Cameras"]) Objects.Copy(Resources.Load<SceneObject>(path)!);
        App.ContentFolder = folder.Path;
        UI.InitScene();
        UIManager.Inst.Init();
        // One frame passes before the camera is chosen.
        FrameLoop.Step(0.02f);
        CameraController.Inst.UsePVECamera();
    }

    public static Camera Eye => CameraController.Inst.CurCamera!.mainCamera;

    /// <summary>Every panel that counts as open, wherever it hangs.</summary>
    public static IEnumerable<IPanel> Open => Objects.FindComponents<IPanel>(true).Where(static panel => panel.IsVisible());

    public static IPanel Panel(string name) => UIManager.Inst.GetPanel(name)!;
    public static void Show(string name) => EventManager.Dispatch(EventConst.OPEN_UI, name);
    public static void Close(string name) => EventManager.Dispatch(EventConst.CLOSE_UI, name);

    /// <summary>
    /// Rows get ids from 1 in the order given. Their text goes into the XML as it stands, so it
    /// must be well-formed attributes; the assertion stops a test whose table was not accepted.
    /// </summary>
    public static void Table(string name, params string[] rows) =>
        Assert.True(DataListManager.Inst.Parse("", $"<idspace id=\"{name}\">{string.Concat(rows.Select((row, i) => $"<row id=\"{i + 1}\" {row}/>"))}</idspace>"));

    /// <param name="fields">As in a template: "isFullScreen: true".</param>
    public void Add(string name, params string[] fields) => folder.Write($"UI/Panel/{name}.template", $"""
        object {name}
          layer: UI
          RectTransform
            AnchorMin: 0, 0
            AnchorMax: 1, 1
            SizeDelta: 0, 0
          Probe
        {string.Concat(fields.Select(static field => $"    {field}\n"))}
        """);

    public void Dispose()
    {
        // The hook is static and would otherwise be called by the panels of the next test.
        Probe.Hook = null;
        world.Dispose();
        folder.Dispose();
    }
}
