/*
 * Follows the start of the client from the Launch scene over the logo and the update panel to the
 * title, with and without a publisher, and with failures on the way. The constructor prepares a
 * fresh client with its own data folder and a NullWindow, through which keys can be pressed. Time
 * passes only as the tests step frames, so they can say what must be there at which second.
 * Launcher's static hooks let a test hold back or break a step of the start.
 */
using System.IO;
using System.Linq;
using CustomEventSystem;

namespace Client.Tests;

public sealed class StartTests : IDisposable
{
    readonly TempFolder folder = new();

    public StartTests()
    {
        new EmptyWorld().Dispose();
        App.DataFolder = folder.Path;
        Screen.Window = new NullWindow();
        Setup.Prepare();
    }

    public void Dispose()
    {
        new EmptyWorld().Dispose();
        folder.Dispose();
    }

    [Fact]
    public void The_start_leads_from_the_logo_over_a_growing_bar_to_the_title()
    {
        using Logged log = new();
        List<float> bar = [];
        var title = false;
        void Enter(Scene scene) => title |= scene.Name == "Title";
        Scenes.Entered += Enter;
        Scenes.Load("Launch");
        // The limit ends the loop if the title never comes, and the assertion behind it then
        // fails.
        while (!title && Time.Now < 10)
        {
            Frames.Run(.02f);
            // Only changes are noted. An empty list counts as 0, so a bar that still stands at 0
            // adds nothing.
            if (Objects.Find("UI Root/Panel_UpdateRes/ProcessSlider").OrNull()?.Get<Slider>() is { } slider && slider.Value != bar.LastOrDefault()) bar.Add(slider.Value);
            // For the first 4.7 seconds the logo is alone, without the panel of the update.
            if (Time.Now < 4.7f) Assert.Null(Objects.FindComponent<Panel_UpdateRes>());
        }
        Scenes.Entered -= Enter;
        Assert.True(title && ((NullWindow)Screen.Window).IsKeptAwake);
        Assert.Equal([.2f, .3f, .4f, .5f, 1], bar);
        Assert.Empty(log.Faults);
        // The id of the device must not get into the log.
        Assert.DoesNotContain(log.Lines, line => line.Contains(Device.UniqueId));
        EventManager.Dispatch("START_INIT_GAME");
    }

    sealed class Publisher : DRUSSDK
    {
        public override int getChannelId() => 7;
    }

    [Fact]
    public void With_a_publisher_the_logo_waits_for_his_word_and_comes_once()
    {
        DRUSSDK.Current = new Publisher();
        int logos = 0, titles = 0;
        SceneObject? logo = null;
        void Enter(Scene scene) => titles += scene.Name == "Title" ? 1 : 0;
        void Run(float seconds)
        {
            for (var end = Time.RealNow + seconds; Time.RealNow < end; FrameLoop.Step(.02f))
            {
                // A logo counts when it differs from the one seen a frame earlier. One that stays
                // counts once, and one that comes back after a gap would count again.
                var seen = Objects.FindComponent<Panel_SplashScreen>().OrNull()?.Object;
                if (seen != null && seen != logo) logos++;
                logo = seen;
            }
        }
        Scenes.Entered += Enter;
        Scenes.Load("Launch");
        Run(3);
        // Three seconds without word from the publisher bring neither logo nor title.
        Assert.Equal((0, 0), (logos, titles));
        // The word is given twice on purpose, and still only one logo and one title may follow.
        for (var i = 0; i < 2; i++) Objects.Send(DrusSDKUtil.Inst.Object, "OnSDKActionResult", """{"code":0}""");
        Run(9);
        Scenes.Entered -= Enter;
        Assert.Equal((1, 1), (logos, titles));
    }

    [Fact]
    public void What_fails_is_said_and_can_be_tried_again()
    {
        // Takes over scenes, templates and local files only, in a folder of its own where files
        // can be broken and moved.
        foreach (var file in Directory.EnumerateFiles(EmptyWorld.Content, "*", SearchOption.AllDirectories))
            if (Path.GetExtension(file) is ".scene" or ".template" || file.Contains("Local")) folder.Write(Path.GetRelativePath(EmptyWorld.Content, file), File.ReadAllText(file));
        // A table that breaks off after its first word makes the first of three failures.
        var table = folder.Write("XML/Client/XmlMapping.xml", "<idspace");
        App.ContentFolder = folder.Path;
        using Logged log = new();
        Scenes.Load("Launch");
        Frames.Run(7);
        var panel = Objects.FindComponent<Panel_UpdateRes>()!;
        Assert.Equal(panel.GetHotfixTipsStr("InitResDataError"), Question());

        File.Copy(Path.Combine(EmptyWorld.Content, "XML/Client/XmlMapping.xml"), table, true);
        var tries = 0;
        var bar = 0f;
        // Runs when the tables have been read. It notes how far the bar is and fails the first
        // time, which makes the second failure.
        Launcher.TablesRead = () =>
        {
            bar = panel.Transform.Find("ProcessSlider")!.Object.Get<Slider>()!.Value;
            if (++tries == 1) throw new IOException("no home server answers");
        };
        var isKnown = false;
        Launcher.IsWayKnown = () => isKnown;
        panel.OnConfirmClick();
        Frames.Run(1);
        // The tables are whole again, but the start waits for IsWayKnown and hasn't called the
        // hook yet.
        Assert.Equal(0, tries);
        isKnown = true;
        Frames.Run(1);
        Assert.Equal(panel.GetHotfixTipsStr("HomeError"), Question());
        Assert.Equal(.3f, bar);

        var title = folder.Path + "/Scene/Title.scene";
        // Without its scene the title can't come, the third failure. Enter confirms the open
        // question and so starts the next try.
        File.Move(title, title + ".away");
        Press(Key.Enter);
        Frames.Run(1);
        Assert.Equal(panel.GetHotfixTipsStr("StartError"), Question());

        // Escape refuses the question and quits the client. The test goes on all the same, to show
        // that the last step works once the scene is back.
        Press(Key.Escape);
        Assert.True(App.IsQuitting);
        File.Move(title + ".away", title);
        panel.OnConfirmClick();
        Frames.Run(1);
        Assert.Null(Objects.FindComponent<Panel_UpdateRes>());

        // Holds the key for one frame and lets it go in the next, so that a later press is a new
        // one.
        static void Press(Key key)
        {
            var window = (NullWindow)Screen.Window;
            window.Next = input => input.Set(key, true);
            FrameLoop.Step(0.02f);
            window.Next = input => input.Set(key, false);
            FrameLoop.Step(0.02f);
        }

        string Question()
        {
            // The label can hold a text while its node is hidden, so being visible is checked
            // first.
            Assert.True(panel.Transform.Find("TipsDetailsNode")!.Object.ActiveSelf);
            return panel.Transform.Find("TipsDetailsNode/TipsBg/TipsDetailText")!.Object.Get<Label>()!.Text;
        }
    }

    /// <summary>
    /// One switch, music or sounds, is enough for the logo to be heard; only with both off is it
    /// silent.
    /// </summary>
    [Theory]
    [InlineData(0, 1, true)]
    [InlineData(1, 0, true)]
    [InlineData(0, 0, false)]
    public void The_logo_comes_with_the_sounds_that_the_player_wants(int music, int sounds, bool isHeard)
    {
        StoredSettings.Set("BGMOn", music);
        StoredSettings.Set("SEOn", sounds);
        StoredSettings.Set("BGMValue", .3f);
        StoredSettings.Set("SEValue", 0f);
        Cues.AddSheet("BGM_OP2", "Sound/BGM_OP2.acb", "Sound/BGM_OP2.awb");
        var source = new SceneObject("CommonSource", new SceneObject(SoundMiddleware.RootName).Transform).Add<AudioSource>();
        var ended = 0;
        Objects.Copy(Platform.Files.Resources.Load<SceneObject>("ABLoading/Panel_SplashScreen")!).Get<Panel_SplashScreen>()!.ShowSplashScreen(() => ended++);
        // The stored volumes must be in force as soon as the logo is shown, before a frame has
        // run.
        Assert.Equal((.3f, 0), (Categories.Volume("music"), Categories.Volume("sfx")));
        // After 3.1 seconds the logo is still there, and after 4.9 it has reported its end,
        // exactly once.
        Frames.Run(3.1f);
        Assert.Equal((isHeard, 0), (source.IsPlaying, ended));
        Frames.Run(1.8f);
        Assert.Equal(1, ended);
    }
}
