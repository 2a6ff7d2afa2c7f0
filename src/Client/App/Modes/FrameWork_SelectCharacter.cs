/*
 * Runs the stage for making a character: it prepares animations, video player, map, music and
 * cameras, and puts them back or silences them at the end. In every frame the characters are
 * processed first, then the touches that have just ended. A ray through the camera decides whether
 * such a touch met the ball, which is told as CLICK_SOUL_BALL.
 */
using CustomEventSystem;

/// <summary>The stage on which a character is made.</summary>
public class FrameWork_SelectCharacter : IFrameWork
{
    /// <summary>
    /// How far the ray goes into the scene; a ball farther away cannot be clicked.
    /// </summary>
    const float Reach = 60;

    /// <summary>
    /// Filled anew for each ray and kept only to spare a new list per touch.
    /// </summary>
    readonly List<Hit> hits = [];

    public override string ID => SceneType.SCENE_SELECT_CHARACTER;

    public override void BeginScene() => Begin(
        Engine.AnimDic.Init,
        static () => Make("Video/VideoPlayerManager"),
        static () => MapManager.Inst.OnEnterZone(),
        static () => SoundManager.Inst.PlayBGM("BGM_create"),
        static () => CharacterManager.Inst.SetWork(true),
        static () => CameraController.Inst.UsePVECamera(),
        static () => CameraController.Inst.ZoneCamera.SetCreateRoleMode(),
        static () => OpaCameraController.Inst.SetOpaMaterial("opa_Pelmoor_Login"),
        static () => EventManager.Dispatch(EventConst.UI_ENTER_ZONE_PLAY_ANIM));

    public override void Process(float deltaTime)
    {
        CharacterManager.Inst.OnProcess(deltaTime);
        // Processing the characters may have ended this mode, and input must not act for it any
        // more.
        if (!IsOver) ProcessInput();
    }

    public override void EndScene() => Guard.Each(
        static () => EventManager.Dispatch(EventConst.CLOSE_UI, UIPanelName.PANEL_SELECT_CHARACTER),
        static () => SoundManager.Inst.Stop(),
        static () => UI.OnEndScene(false),
        static () => CameraController.Inst.ZoneCamera.ChangeMainCameraState(MainCameraController.MainCameraState.Normal),
        static () => CharacterManager.Inst.OnLeaveZone());

    void ProcessInput()
    {
        for (var i = 0; i < Touches.Count; i++)
        {
            if (Touches.All[i].Phase != TouchPhase.Ended || !IsOnSoulBall(Touches.All[i].Position)) continue;
            EventManager.Dispatch(EventConst.CLICK_SOUL_BALL);
            // One event per frame is enough, even if two fingers leave the ball together.
            return;
        }
    }

    bool IsOnSoulBall(Vector2 point)
    {
        var camera = Camera.Main;
        if (camera == null) return false;
        var (origin, direction) = camera.ScreenToRay(point);
        hits.Clear();
        // The shift makes a mask of the layer number, as 3 would give 8, so that only colliders on
        // the actor layer are met.
        Physics.RayAll(new(origin, direction), Reach, 1 << CameraLayer.ACTOR_LAYER, hits);
        return hits.Exists(static hit => hit.Collider.Name == "SphereCollider");
    }
}
