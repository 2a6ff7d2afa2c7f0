/*
 * Checks how QualityManager turns a quality level into picture size, samples and frame rate. The
 * constructor builds a small set of cameras, because the level is also applied to them, and the
 * tests read the results from Screen, App and the zone camera.
 */
namespace Client.Tests;

public sealed class QualityTests : IDisposable
{
    readonly EmptyWorld world = new();
    readonly TempFolder folder = new();

    public QualityTests()
    {
        App.DataFolder = folder.Path;
        Screen.Window = new NullWindow();
        var cameras = new SceneObject("Cameras");
        new SceneObject("OpaCamera").Add<OpaCameraController>();
        // The cameras are switched off while components are added and their fields filled, and
        // switched on last, so that the controllers wake with everything in place.
        cameras.SetActive(false);
        var controller = cameras.Add<CameraController>();
        controller.zoneCamera = new SceneObject("Zone", cameras.Transform).Add<MainCameraController>();
        controller.battleCamera = new SceneObject("Battle", cameras.Transform).Add<BattleCameraController>();
        foreach (var camera in new BaseCamera[] { controller.zoneCamera, controller.battleCamera }) camera.mainCamera = camera.Object.Add<Camera>();
        cameras.SetActive(true);
    }

    public void Dispose()
    {
        Screen.Window = new NullWindow();
        world.Dispose();
        folder.Dispose();
    }

    /// <summary>
    /// Smoothing gives 4 samples on level 0, 2 on level 1 and none on level 2, whatever the
    /// setting. A level past the last, such as 7, counts as 2.
    /// </summary>
    [Theory]
    [InlineData(0, 1, 1920, 1080, 2, 4)]
    [InlineData(1, 1, 1280, 720, 3, 2)]
    [InlineData(1, 0, 1280, 720, 3, 0)]
    [InlineData(2, 1, 1080, 607, 4, 0)]
    [InlineData(7, 1, 1080, 607, 4, 0)]
    public void Each_level_has_its_picture(int quality, int smooth, int width, int height, int level, int samples)
    {
        // The smoothing has to be set first, as it is applied together with the quality.
        SettingConfig.AntiAliasing = smooth;
        QualityManager.SetDisplayQuality(quality);
        Assert.Equal((width, height, level, samples), (Screen.Width, Screen.Height, App.QualityLevel, App.QualitySamples));
        // The camera's own switch must agree with the samples: on only if there are some.
        Assert.Equal(samples > 0, CameraController.Inst.ZoneCamera.mainCamera.AllowMultisampling);
    }

    [Fact]
    public void Pictures_come_faster_only_while_one_runs_through_the_open_world()
    {
        SettingConfig.DisplayQuality = 1;
        QualityManager.Init();
        // No framework is running yet, so the high rate is refused and 30 stays. Once the town
        // runs, the same call gives 45.
        QualityManager.SwitchToHighFps();
        Assert.Equal(30, App.TargetFrameRate);
        FrameworkManager.Inst.CreateNewFrameWork("town", 0);
        QualityManager.SwitchToHighFps();
        Assert.Equal(45, App.TargetFrameRate);
        SettingConfig.HighFps = 1;
        // The default rate follows the player's setting: 45 with HighFps at 1, and 30 with 0.
        QualityManager.SwitchToDefaultFps();
        Assert.Equal(45, App.TargetFrameRate);
        SettingConfig.HighFps = 0;
        QualityManager.SwitchToDefaultFps();
        Assert.Equal(30, App.TargetFrameRate);
    }
}
