/*
 * Checks the services around the game on a desktop: device grade, reminders, picked pictures, the
 * face cache and photo cutting. Each test gets an empty world, a temporary folder for data and
 * cache, a log of faults and a window whose title can be read. Reminder tests hold LocalClock at a
 * chosen time and move it by hand, stepping frames where the manager has to notice. Picture tests
 * use small files in the folder or a local server, and run frames until an answer arrives.
 */
using System.IO;
using System.Linq;
using System.Reflection;
using CustomEventSystem;
using ServerShared;
using SkiaSharp;
using static Client.Tests.Ui.Desk;

namespace Client.Tests;

public sealed class ServiceTests : IDisposable
{
    readonly EmptyWorld world = new();
    readonly TempFolder folder = new();
    readonly Logged log = new();
    readonly NullWindow window = new() { Title = "Game" };

    public ServiceTests()
    {
        (App.DataFolder, App.CacheFolder) = (folder.Path, folder.Path + "/cache");
        Screen.Window = window;
    }

    /// <summary>
    /// The held clock is shared by the whole process, so it is released here or later tests would
    /// run at a frozen time.
    /// </summary>
    public void Dispose()
    {
        log.Dispose();
        LocalClock.Release();
        world.Dispose();
        folder.Dispose();
    }

    /// <summary>
    /// Reflection calls the public methods that each service's own class declares, leaving out
    /// property accessors and inherited methods. Strings get "", PushInfo a new object and other
    /// types their default, so a new parameter type needs a parameterless constructor or a case of
    /// its own here. A method that throws fails the test through Invoke.
    /// </summary>
    [Fact]
    public void A_desktop_answers_every_question_at_once()
    {
        ResManager.Inst.InitResData();
        foreach (var service in (object[])[DRUSSDK.Current, AndroidTools.Current, DeviceInfo.Current, NotchTools.Current, PhoneActivity.Current, LocalNotifications.Current, DatePickDialog.Current, PluginPicCut.getInstance("a", "b")])
            foreach (var method in service.GetType().GetMethods(BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly).Where(static m => !m.IsSpecialName))
                method.Invoke(service, [.. method.GetParameters().Select(static p => p.ParameterType == typeof(string) ? "" : p.ParameterType == typeof(PushInfo) ? new PushInfo() : Activator.CreateInstance(p.ParameterType))]);
        (int State, float, float) place = (-1, 1, 1);
        // The state starts at -1, which the answer never equals, so the check proves that the
        // callback ran within one frame.
        LocaltionHelper.Inst.GetLocation((state, x, y) => place = (state, x, y));
        Frames.Run(1);
        Assert.Equal((1, 0f, 0f), place);
        Assert.Equal(("high", true), (PhoneNativeUtil.GetPhoneGraduation(), App.IsQuitting));
        Assert.Empty(log.Faults);
    }

    /// <summary>
    /// Stands in for a device with given readings. A memory of -2 makes GetRawSize throw, which
    /// plays a device that cannot tell its memory.
    /// </summary>
    sealed class Machine(string? processor, long memory, int frequency, int version) : DeviceInfo
    {
        public override string? GetCpuName() => processor;
        public override long GetRawSize() => memory > -2 ? memory : throw new IOException("silent");
        public override int GetMaxCPU() => frequency;
        public override int GetSystemSDKVersion() => version;
    }

    /// <summary>
    /// A processor found in CPUModel decides alone: "Kite 7 Pro" is high despite 900 of memory, and
    /// must not be taken for "Kite 7". Otherwise the lowest grade among the parts wins, and a limit
    /// itself still belongs to the lower grade: 1024 is low, 1025 middle, 3072 middle. Memory 3073
    /// with frequency 1500 gives middle because of the processor. A memory that cannot be read does
    /// not lower the grade, while a frequency of 0 counts as middle.
    /// </summary>
    [Theory]
    [InlineData("Kite 7 Pro", 900, 1, 9, "high")]
    [InlineData("Kite 7", 900, 1, 9, "Android_Low")]
    [InlineData(null, 1024, 9999, 9, "Android_Low")]
    [InlineData(null, 1025, 9999, 9, "Android_Middle")]
    [InlineData("Crow", 3072, 9999, 9, "Android_Middle")]
    [InlineData(null, 3073, 0, 9, "Android_Middle")]
    [InlineData(null, 3073, 1000, 9, "Android_Low")]
    [InlineData(null, 3073, 1500, 9, "Android_Middle")]
    [InlineData(null, -2, 1501, 9, "high")]
    [InlineData(null, 3073, 1501, 5, "Android_Low")]
    public void A_device_has_the_grade_of_its_weakest_part(string? processor, long memory, int frequency, int version, string grade)
    {
        // Two numbers are the upper bounds of low and middle. SDKVersion has one bound, so version
        // 5 is low whatever the other parts say.
        Table("AndroidDevices", "name=\"RawSize\" value=\"1024,3072\"", "name=\"MaxCpu\" value=\"1000,1500\"", "name=\"SDKVersion\" value=\"5\"");
        Table("CPUModel", "name=\"Kite 7\" value=\"Android_Low\"", "name=\"Kite 7 Pro\" value=\"high\"");
        DeviceInfo.Current = new Machine(processor, memory, frequency, version);
        Assert.Equal(grade, PhoneNativeUtil.GetPhoneGraduation());
    }

    /// <summary>
    /// Holds the clock and fills the tables before it hands out the manager. The rows cover a
    /// daily, two weekly, a past, a dynamic and a closed reminder. Rows are known by their place
    /// from 1, so the dynamic one is 5.
    /// </summary>
    static PushManager Reminders(DateTime now, string quiet = "23:00:00|08:00:00")
    {
        LocalClock.Hold(now);
        Table("SettingConfig", $"name=\"PushStopTime\" param=\"{quiet}\"");
        Table("Push", "name=\"a\" isOpen=\"1\" push_type=\"every_day\" title=\"Day\" msg=\"m\" time=\"10:00:00\"",
            "name=\"b\" isOpen=\"1\" push_type=\"week_time\" title=\"Sunday\" msg=\"m\" time=\"7|20:00:00\"",
            "name=\"CampBattle\" isOpen=\"1\" push_type=\"week_time\" title=\"Camp\" msg=\"m\" time=\"7|20:00:00\"",
            "name=\"c\" isOpen=\"1\" push_type=\"fixed_time\" title=\"Past\" msg=\"m\" time=\"2020:01:02:03:04:05\"",
            "name=\"d\" isOpen=\"1\" push_type=\"dynamic\" title=\"Full\" msg=\"m\" time=\"\"",
            "name=\"e\" isOpen=\"0\" push_type=\"every_day\" title=\"Shut\" msg=\"m\" time=\"10:00:00\"");
        return PushManager.Inst;
    }

    // 2026-01-04 is a Sunday.
    [Theory]
    [InlineData(4, 9, "1 100001 200001 300001 400001 500001 600001 2")]
    [InlineData(4, 11, "100001 200001 300001 400001 500001 600001 2")]
    [InlineData(4, 21, "100001 200001 300001 400001 500001 600001")]
    [InlineData(5, 9, "1 100001 200001 300001 400001 500001 600001")]
    public void Reminders_are_those_that_are_still_to_come(int day, int hour, string ids)
    {
        // A daily row is listed for seven days, with 100000 added to its ID for each day ahead:
        // row 1 gives 1 today and 600001 in six days. At 11 today's 10:00 has passed, so 1 is
        // missing. The weekly row 2 is listed only on its own day: on Monday the 5th it is absent,
        // though the next Sunday is six days off.
        var reminders = Reminders(new(2026, 1, day, hour, 0, 0));
        // With the camp battle off, row 3 stays out although its time is the same as row 2's.
        SettingConfig.CampBattleOn = false;
        reminders.GetPushList();
        Assert.Equal(ids, string.Join(' ', reminders.list.Select(static info => info.ID)));
    }

    [Theory]
    [InlineData(true, 9, 1)]
    [InlineData(false, 9, 0)]
    // Whoever hasn't come so far in the story knows no arena yet.
    [InlineData(true, 8, 0)]
    [InlineData(true, 0, 0)]
    public void The_arenas_list_changes_every_night_and_so_often_one_is_reminded(bool isOn, int task, int calls)
    {
        // Called only for the clock and the quiet hours. The game's own Push and Task tables are
        // parsed afterwards, so this test depends on the shipped content and on the wording of its
        // message.
        _ = Reminders(new(2026, 1, 4));
        foreach (var table in (string[])["Push", "Task"])
            DataListManager.Inst.Parse("", System.IO.File.ReadAllText(System.IO.Path.Combine(EmptyWorld.Content, $"XML/Client/{table}.xml")));
        (SettingConfig.CampBattleOn, PLAYER.mainTaskId) = (isOn, task);
        // Seven days in a row, the 4th to the 10th, cover each weekday once.
        for (var day = 4; day < 11; day++)
        {
            LocalClock.Hold(new(2026, 1, day, 9, 0, 0));
            PushManager.Inst.GetPushList();
            Assert.Equal(calls, PushManager.Inst.list.Count(static info => info.Msg.Contains("换榜")));
        }
    }

    /// <summary>
    /// A time inside the quiet hours moves to one minute after their end: 13:00 within 12:00 to
    /// 14:00 becomes 14:01. The end itself still counts as quiet, so 08:00 becomes 08:01, but the
    /// start does not, so 12:00 stays. With hours that cross midnight, 06:30 moves to 08:01 and
    /// 23:30 keeps its time.
    /// </summary>
    [Theory]
    [InlineData("23:00:00|08:00:00", "06:30:00", "08:01:00")]
    [InlineData("23:00:00|08:00:00", "08:00:00", "08:01:00")]
    [InlineData("23:00:00|08:00:00", "23:30:00", "23:30:00")]
    [InlineData("12:00:00|14:00:00", "12:00:00", "12:00:00")]
    [InlineData("12:00:00|14:00:00", "13:00:00", "14:01:00")]
    public void Nobody_is_woken(string quiet, string due, string shown)
    {
        DateTime midnight = new(2026, 1, 4);
        var reminders = Reminders(midnight, quiet);
        // The delay counts from the held clock. As that stands at midnight, the seconds of the
        // time of day are the delay itself.
        reminders.AddDynamicPush(5, TimeSpan.Parse(due).TotalSeconds);
        // Row 1 is not dynamic and row 99 does not exist. Neither may be added, which
        // Assert.Single below confirms.
        reminders.AddDynamicPush(1, 1);
        reminders.AddDynamicPush(99, 1);
        Assert.Equal(midnight + TimeSpan.Parse(shown), Assert.Single(reminders.dynamicPushList).Time);
    }

    [Fact]
    public void What_falls_due_while_the_window_is_away_stands_in_its_title()
    {
        var reminders = Reminders(new(2026, 1, 4, 9, 59, 0));
        reminders.AddDynamicPush(5, 10);
        // Going away takes the dynamic reminders out of the list; from then on the window's title
        // is where they show.
        App.Pause(true);
        Assert.Empty(reminders.dynamicPushList);
        // The reminder is due at 9:59:10, so one second before it the title must be unchanged and
        // one second after it must show title and message.
        LocalClock.Hold(new(2026, 1, 4, 9, 59, 9));
        FrameLoop.Step(.1f);
        Assert.Equal("Game", window.Title);
        LocalClock.Hold(new(2026, 1, 4, 9, 59, 11));
        FrameLoop.Step(.1f);
        Assert.Equal("Full: m", window.Title);
        App.Pause(false);
        // The daily reminder of 10:00 has passed by now, but as the player is back, the title
        // stays that of the game.
        LocalClock.Hold(new(2026, 1, 4, 11, 0, 0));
        FrameLoop.Step(.1f);
        Assert.Equal("Game", window.Title);
    }

    [Fact]
    public void Who_picked_a_picture_hears_that_it_did_not_arrive()
    {
        List<object?> tips = [];
        // The listener has to be there before the picture is picked, or the tip could be missed.
        EventManager.AddListener(EventConst.FLOATING_TIPS, tips.Add);
        folder.Write("face.png", "a face");
        PhotoPickManager.Inst.PickPhoto("http://127.0.0.1:1/");
        // Plays the part of the system's picker by handing over the chosen file. Sending fails
        // later, so frames must run until the tip arrives.
        PhotoPickManager.Inst.PickPhotoCallback(folder.Path + "/face.png");
        Frames.Until(() => tips.Contains("Self.notSent"));
    }

    /// <summary>
    /// Each of these names could lead out of the player's folder or names no file. One fault is
    /// logged, and as the cache folder does not even exist afterwards, the name is refused before
    /// anything is created.
    /// </summary>
    [Theory]
    [InlineData("../x")]
    [InlineData("a/b")]
    [InlineData("C:x")]
    [InlineData("a\\b")]
    [InlineData("")]
    [InlineData("..")]
    public void Pictures_of_others_stay_in_their_folder(string name)
    {
        PhotoPickManager.Inst.LoadFaceImage("http://127.0.0.1:1/", name, 7, null);
        Assert.Single(log.Faults);
        Assert.False(Directory.Exists(App.CacheFolder));
    }

    [Fact]
    public void The_same_number_has_another_face_on_another_server_until_it_is_deleted()
    {
        using PictureServer server = new();
        // Puts a picture of the given width on the server, then loads face 1 and returns the width
        // received. The width tells where the picture came from: the asked one means the server,
        // an earlier one the cache on disk. The copy in memory is dropped first, since it would
        // hide the difference.
        int Width(string played, int width)
        {
            PlayedServer.Address = played;
            server.Files["1"] = TextureFile.ToPng(new byte[width * 4], width, 1, premultiplied: false);
            // As after a new start.
            HttpPostGetManager.Inst.ForgetTexture("1");
            Texture? face = null;
            PhotoPickManager.Inst.LoadFaceImage(server.Url + "1", "1", 1, texture => face = texture);
            Frames.Until(() => face != null);
            return face!.Width;
        }
        // The third call offers 9 but gets 3, the picture kept for that played server, while the
        // empty address in between got its own 7.
        Assert.Equal([3, 7, 3], new[] { Width("friend:27180", 3), Width("", 7), Width("friend:27180", 9) });
        Assert.Equal(["1"], Directory.GetFileSystemEntries(folder.Path + "/cache/FaceIcon/1").Select(Path.GetFileName));
        // Deleting concerns the server played at the moment, here the friend's from the third call
        // above. So that one loads 9 anew, while the empty address still has its 7 and ignores the
        // 8 on offer.
        PhotoPickManager.Inst.DeleteFaceImageCache(1);
        Assert.Equal([9, 7], new[] { Width("friend:27180", 9), Width("", 8) });
    }

    [Fact]
    public void A_deleted_face_takes_nothing_else_with_it()
    {
        // Deleting before there is any folder must do no harm.
        PhotoPickManager.Inst.DeleteFaceImageCache(7);
        folder.Write("cache/FaceIcon/7/7", "");
        folder.Write("cache/FaceIcon/7/8", "");
        PhotoPickManager.Inst.DeleteFaceImageCache(7);
        // Only the file named like the player's number goes; its neighbour in the same folder
        // stays.
        Assert.Equal(["8"], Directory.GetFiles(folder.Path + "/cache/FaceIcon/7").Select(Path.GetFileName));
    }

    /// <summary>
    /// The picture is 400 by 200, red on the left and blue on the right. Turned by a quarter it is
    /// 200 by 400, and fitted into 100 it is 50 by 100 with red on top. A wrong turn would
    /// therefore show in the size or in the colour.
    /// </summary>
    [Fact]
    public void A_photo_stands_upright_and_small_and_forgets_where_it_was_taken()
    {
        using SKBitmap bitmap = new(400, 200);
        using (SKCanvas canvas = new(bitmap))
        {
            canvas.Clear(SKColors.Blue);
            canvas.DrawRect(0, 0, 200, 200, new SKPaint { Color = SKColors.Red });
        }
        var jpeg = bitmap.Encode(SKEncodedImageFormat.Jpeg, 95).ToArray();
        // Turned by a quarter, as a camera notes it.
        byte[] exif = [0xFF, 0xE1, 0, 34, .. "Exif\0\0MM\0*"u8, 0, 0, 0, 8, 0, 1, 1, 0x12, 0, 3, 0, 0, 0, 1, 0, 6, 0, 0, 0, 0, 0, 0];
        var file = Path.Combine(folder.Path, "photo.jpg");
        // The extra segment has to follow directly on the first two bytes, the marker that opens a
        // JPEG.
        File.WriteAllBytes(file, [.. jpeg[..2], .. exif, .. jpeg[2..]]);
        var photo = Photo.Read(file, 100)!;
        Assert.Equal((50, 100), (photo.Width, photo.Height));
        using var cut = SKBitmap.Decode(photo.ToJpeg(0, 0, 50, 50, 20));
        // JPEG loses some colour, so red is tested by bounds and not by an exact value.
        var top = cut.GetPixel(10, 5);
        Assert.Equal((20, 20, true), (cut.Width, cut.Height, top.Red > 200 && top.Blue < 60));
        // A file that is no picture and a file that is gone both give null instead of an
        // exception, so callers have to check for it.
        File.WriteAllText(file, "no picture");
        Assert.Null(Photo.Read(file, 100));
        File.Delete(file);
        Assert.Null(Photo.Read(file, 100));
    }

    /// <summary>
    /// For a face the short side fills the square frame: of 200 by 100 a part of 100 by 100 shows,
    /// starting at (200 - 100) / 2 = 50. Without a face the whole picture shows. At zoom 2 the part
    /// is 50 by 50, and a move stops at the picture's edge: far to the left gives 200 - 50 = 150,
    /// with the top at (100 - 50) / 2 = 25. A far negative y ends at top 0, so y points up.
    /// </summary>
    [Theory]
    [InlineData(true, 0, 0, 1, 50, 0, 100, 100)]
    [InlineData(false, 0, 0, 1, 0, 0, 200, 100)]
    [InlineData(true, 999, 0, 1, 0, 0, 100, 100)]
    [InlineData(true, -999, 0, 2, 150, 25, 50, 50)]
    [InlineData(true, 0, -999, 2, 75, 0, 50, 50)]
    public void The_frame_cuts_what_shows_in_it(bool isFace, float x, float y, float zoom, int left, int top, int width, int height)
    {
        PictureView view = new(new(300));
        view.Begin(200, 100, isFace);
        // The zoom decides how far a move may go, so it is set first.
        view.Zoom(zoom);
        view.Move(new(x, y));
        Assert.Equal((left, top, width, height), view.Part());
    }
}
