/*
 * Loads the tables, interface roots, cameras and arena that the steps of a derived scene rely on,
 * which is why a derived Build calls base.Build before adding its own steps; panels are opened and
 * closed by events but looked up through UIManager.
 */
using CustomEventSystem;
using Platform.Core;
using Platform.Files;
using Platform.Graphics;

namespace Gallery.Panels;

/// <summary>Both roots of the interface before a place of the game, with the game's own panels and their scripts.</summary>
public abstract class PanelScene : GalleryScene
{
    protected static Camera Eye => CameraController.Inst.ZoneCamera.mainCamera;
    protected static IPanel? Panel(string name) => UIManager.Inst.GetPanel(name);
    protected static void Open(string name, object? param = null) => EventManager.Dispatch(EventConst.OPEN_UI, new UIParams(name, param));
    protected static void Close(string name) => EventManager.Dispatch(EventConst.CLOSE_UI, name);

    protected override void Build()
    {
        ReadTables();
        Copy("UI/Root");
        Copy("UI/RootOverlay");
        Copy("Scene/Common/Cameras");
        // Eye is reached through CameraController, so the cameras are copied first; the arena's
        // View only lends its position and angles.
        var view = Copy("Scene/Arena/Arena").Transform.Find("View")!;
        (Eye.Transform.Position, Eye.Transform.EulerAngles) = (view.Position, view.EulerAngles);
        SettingConfig.DarkenWaitTime = float.MaxValue;
        UI.InitScene();
        UIManager.Inst.Init();
        Do("look at the world", CameraController.Inst.UsePVECamera);
    }

    protected static SceneObject Copy(string path) => Objects.Copy(Resources.Load<SceneObject>(path)!);
}
