/*
 * Checks the corners of a zone, the camera tweens and the capture of a picture in an empty world
 * that is made for each test and disposed after it. Tween puts a tween beside a Camera on a new
 * object, and Steps runs frames of a tenth of a second, so the expected places follow from the
 * count of frames. The first frame after Begin only starts the tween: n frames without a delay
 * show n - 1 tenths of a second.
 */
using System.IO;
using CustomTween;
using SimpleEasing;

namespace Client.Tests.World;

public sealed class CameraToolTests : IDisposable
{
    readonly EmptyWorld world = new();

    public void Dispose() => world.Dispose();

    [Fact]
    public void The_corners_of_a_map_come_from_its_ground_alone()
    {
        var zone = new SceneObject("zone").Add<SetTopCamera>();
        zone.OnEnterZone();
        Assert.Equal(default, zone.mapstart);
        Ground(new(50, 0, 30), new(200, 100), CameraLayer.DEFAULT);
        zone.OnEnterZone();
        // Ground on another layer does not count, so the search for least and greatest keeps its
        // starting values.
        Assert.Equal((new(10000, -10000), new(-10000, 10000)), (zone.mapstart, zone.mapend));
        Ground(new(50, 0, 30), new(200, 100), CameraLayer.TOK_LAYER);
        zone.OnEnterZone();
        // The centre (50, 30) with half sizes 100 and 50 spans x from -50 to 150 and z from -20 to
        // 80. The start pairs the least x with the greatest z.
        Assert.Equal((new(-50, 80), new(150, -20)), (zone.mapstart, zone.mapend));

        void Ground(Vector3 place, Vector2 size, int layer)
        {
            var ground = new SceneObject("ground", zone.Transform) { Layer = layer };
            ground.Transform.Position = place;
            var (x, z) = (size.X / 2, size.Y / 2);
            ground.Add<MeshCollider>().Mesh = new([new(-x, 0, -z), new(-x, 0, z), new(x, 0, z), new(x, 0, -z)], [0, 1, 2, 0, 2, 3]);
        }
    }

    [Fact]
    public void A_step_moves_then_rests_then_calls_back_once()
    {
        var tween = Tween<CameraTween>();
        var done = 0;
        tween.Begin(0, new(2, 0, 0), default, 60, 1, EasingTypes.Linear, .5f, () => done++);
        Steps(5);
        Assert.Equal(.8f, tween.Transform.LocalPosition.X, .001f);
        Steps(7);
        // After twelve frames 1.1 s have run: the way is done, but the rest of .5 s holds the
        // callback back until 1.5 s.
        Assert.Equal((2, 0), (tween.Transform.LocalPosition.X, done));
        Steps(20);
        Assert.Equal((2, 1), (tween.Transform.LocalPosition.X, done));
    }

    [Fact]
    public void A_delayed_step_that_cuts_in_begins_where_the_one_before_began()
    {
        var tween = Tween<CameraTween>();
        tween.Begin(0, new(10, 0, 0), default, 60, 1, EasingTypes.Linear, 0);
        Steps(6);
        Assert.Equal(5, tween.Transform.LocalPosition.X, .001f);
        tween.Begin(.2f, new(20, 0, 0), default, 60, 1, EasingTypes.Linear, 0);
        Steps(4);
        // One frame starts it, two wait and one moves: a tenth of the way from 0 to 20 is 2. From
        // the 5 reached before it would be 6.5.
        Assert.Equal(2, tween.Transform.LocalPosition.X, .001f);
    }

    [Fact]
    public void A_move_from_the_editors_file_plays_its_three_parts()
    {
        var folder = Directory.CreateTempSubdirectory();
        var before = App.DataFolder;
        App.DataFolder = folder.FullName;
        try
        {
            var file = App.DataFolder + CameraMoveTween._Outputpath;
            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            // The second part holds two steps split by a semicolon, so x goes to 1, 2, 3 and back
            // to 0. A vector is read with or without brackets.
            File.WriteAllText(file, """
                <idspace id="CameraMoveEdt">
                  <row id="2" part1="(1,0,0)|0,0,0|60|0.4|0|0" part2="2,0,0|0,0,0|60|0.4|0|0;3,0,0|0,0,0|60|0.4|0|0" part3="0,0,0|0,0,0|60|0.4|0|0"/>
                </idspace>
                """);
            var tween = Tween<CameraMoveTween>();
            tween.BeginMove(CameraMoveTween.ID_CAMERA_BATTLE_START, 0, MoveIndex.All);
            var farthest = 0f;
            for (var i = 0; i < 40; i++)
            {
                Steps(1);
                farthest = Math.Max(farthest, tween.Transform.LocalPosition.X);
            }
            Assert.Equal((3, 0), (farthest, tween.Transform.LocalPosition.X));
        }
        finally
        {
            App.DataFolder = before;
            folder.Delete(true);
        }
    }

    [Fact]
    public void A_captured_rectangle_is_cut_at_the_border_of_the_picture()
    {
        var camera = new SceneObject("camera").Add<Camera>();
        var picture = CaptureCameraTools.CaptureCamera([camera], new(10, 20, 40, 30));
        // The border lies at 40 by 30, so from (10, 20) there remain 40 - 10 and 30 - 20.
        Assert.Equal((30, 10), (picture.Width, picture.Height));
        Assert.Null(camera.Target);
    }

    static T Tween<T>() where T : CameraTween
    {
        var camera = new SceneObject("camera");
        camera.Add<Camera>();
        return camera.Add<T>();
    }

    static void Steps(int count)
    {
        for (var i = 0; i < count; i++) FrameLoop.Step(.1f);
    }
}
