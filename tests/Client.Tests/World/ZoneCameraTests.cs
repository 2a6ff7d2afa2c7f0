/*
 * Checks the cameras of the common camera prefab: which one is in use, and how the zone camera
 * follows a target, changes views and resets. The constructor loads the resource data, copies the
 * prefab and runs one frame before a test begins. The tests that follow a target or move between
 * views first call UsePVECamera and then Zone.Init, and let time pass through Steps, where 50
 * frames make one second.
 */
using Platform.Files;
using State = MainCameraController.MainCameraState;

namespace Client.Tests.World;

public sealed class ZoneCameraTests : IDisposable
{
    readonly EmptyWorld world = new();
    readonly CameraController cameras;
    readonly Transform walker = new SceneObject("walker").Transform;

    public ZoneCameraTests()
    {
        ResManager.Inst.InitResData();
        cameras = Objects.Copy(Resources.Load<SceneObject>("Scene/Common/Cameras")!).Get<CameraController>()!;
        FrameLoop.Step(.02f);
    }

    MainCameraController Zone => cameras.zoneCamera;

    public void Dispose() => world.Dispose();

    [Fact]
    public void One_camera_at_a_time_is_in_use_and_none_at_first()
    {
        Assert.Null(cameras.CurCamera);
        Assert.False(Zone.Object.ActiveSelf || cameras.battleCamera.Object.ActiveSelf);
        cameras.UsePVECamera();
        Assert.Equal((Zone, true, false), (cameras.CurCamera, Zone.Object.ActiveSelf, cameras.battleCamera.Object.ActiveSelf));
        cameras.UsePVPCamera();
        Assert.Equal((cameras.battleCamera, false, true), (cameras.CurCamera, Zone.Object.ActiveSelf, cameras.battleCamera.Object.ActiveSelf));
    }

    [Fact]
    public void It_follows_until_its_target_is_gone_and_begins_anew_with_the_next()
    {
        cameras.UsePVECamera();
        Zone.Init(walker);
        // Init sets the distance to 23 at once. One notch of the wheel then asks for 15, which is
        // reached gradually, hence the 200 frames, or 4 s. The camera settles 1.75 above the
        // walker's position.
        Assert.Equal(23, Zone.Transform.LocalScale.X);
        walker.Position = new(4, 0, 6);
        Turn(-1);
        Steps(200);
        Assert.Equal(15, Zone.Transform.LocalScale.X, .1f);
        Assert.True(Vector3.Distance(new(4, 1.75f, 6), Zone.Transform.Position) < .01f);
        Assert.Equal(135, Zone.Transform.EulerAngles.Y, .1f);
        Objects.DestroyNow(walker.Object);
        // The loss of the target is noticed in the next frame, where the controller disables
        // itself. Init with a new target enables it again.
        Steps(1);
        Assert.False(Zone.Enabled);
        Zone.Init(new SceneObject("another").Transform);
        Assert.True(Zone.Enabled);
    }

    [Fact]
    public void A_view_with_a_way_back_returns_to_the_first_one()
    {
        cameras.UsePVECamera();
        Zone.Init(walker);
        var eye = Zone.mainCamera.Transform;
        Zone.ChangeMainCameraState(State.Normal);
        // An unknown state is ignored, so the view stays Normal.
        Zone.ChangeMainCameraState(99);
        Assert.Equal((int)State.Normal, Zone.GetMainCameraState());
        var first = eye.LocalPosition;
        Zone.ChangeMainCameraState(State.Task_Dialog_Back);
        // After 0.4 s the eye is on its way. After 8 s more it has returned by itself, and the
        // state reads Normal again.
        Steps(20);
        Assert.NotEqual(first, eye.LocalPosition);
        Steps(400);
        Assert.Equal((int)State.Normal, Zone.GetMainCameraState());
        Assert.True(Vector3.Distance(first, eye.LocalPosition) < .001f);
    }

    [Fact]
    public void A_reset_ends_the_move_to_a_view()
    {
        cameras.UsePVECamera();
        Zone.Init(walker);
        Zone.ChangeMainCameraState(State.City_Far);
        // Five frames leave the move unfinished. If the reset did not cancel it, the 2 s that
        // follow would carry the eye away from its resting place.
        Steps(5);
        Zone.ResetCamera();
        Steps(100);
        Assert.Equal(new(0, 0, -.5f), Zone.mainCamera.Transform.LocalPosition);
    }

    [Fact]
    public void A_dialogue_shows_nobody_else()
    {
        Zone.SetCameraMode((int)State.Task_Dialog);
        // The shift binds tighter than &, so this tests the single mask bit of the actor layer.
        Assert.Equal(0, Zone.mainCamera.CullingMask & 1 << CameraLayer.ACTOR_LAYER);
        Zone.SetCameraMode((int)State.Normal);
        Assert.NotEqual(0, Zone.mainCamera.CullingMask & 1 << CameraLayer.ACTOR_LAYER);
    }

    static void Turn(float wheel)
    {
        var window = new Platform.Devices.NullWindow { Next = input => input.Wheel = new(0, wheel) };
        Platform.Devices.Screen.Window = window;
        FrameLoop.Step(.02f);
        // Without this the window would feed the same wheel turn into the frames that follow.
        window.Next = null;
    }

    static void Steps(int count)
    {
        for (var i = 0; i < count; i++) FrameLoop.Step(.02f);
    }
}
