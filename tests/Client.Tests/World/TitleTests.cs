/*
 * Checks the plates that show names and moods over heads in the world, along with the camp leader
 * data held by CampWorshipManager. The test runner builds a new instance for each test, so the
 * constructor sets up a desk, a camera ten units in front of the actor and a title manager bound
 * above his head, and Dispose ends the desk. Tests move the camera, dispatch events or load
 * tables, then read the result back from the scene. Positions and fading need FrameLoop.Step
 * before they can be checked, while events act at once.
 */
using System.IO;
using Client.Tests.Ui;
using CustomEventSystem;
using Message.Gate.Protocol.GateC;

namespace Client.Tests.World;

public sealed class TitleTests : IDisposable
{
    readonly Desk desk = new();
    readonly PCActor actor;
    readonly TitleManager titles;

    public TitleTests()
    {
        App.ContentFolder = EmptyWorld.Content;
        (Desk.Eye.Transform.Position, Desk.Eye.Transform.EulerAngles) = (new(0, 2, -10), default);
        actor = new SceneObject("actor").Add<PCActor>();
        actor.Info = new PlayerInfo(new ActorInfo { id = 4, name = "顾长川" });
        titles = OBJ.CreateUIObject("UI/Widget/PlayerHud/TitleManager", TitleManager.ActorTitleNode, true)!.Get<TitleManager>()!;
        titles.Init(actor, 0, 2);
        titles.CreateTitle(TitleType.Title_PC);
        titles.BindPosition(new(0, 0, .01f));
        FrameLoop.Step(.02f);
    }

    static Transform Eye => Desk.Eye.Transform;

    public void Dispose() => desk.Dispose();

    [Fact]
    public void A_name_stays_over_its_head_however_the_camera_moves_or_turns()
    {
        AssertOver();
        Eye.Position += new Vector3(1, 0, 0);
        AssertOver();
        Eye.EulerAngles = new(5, 8, 0);
        AssertOver();
        Screen.Window.Resize(1000, 1000, false);
        FrameLoop.Step(.02f);
        AssertOver();
        // Turned by 180 degrees, the camera has the head behind it, where a bare projection can
        // still yield a point within the picture. The title must therefore lie outside the square
        // from -2000 to 2000 on both axes.
        Eye.EulerAngles = new(0, 180, 0);
        FrameLoop.Step(.02f);
        Assert.False(new Rect(new(-2000), new(4000)).Contains(new Vector2(titles.Transform.LocalPosition.X, titles.Transform.LocalPosition.Y)));
    }

    [Theory]
    [InlineData(-1, true)]
    // His feet are below the picture.
    [InlineData(1, true)]
    [InlineData(3, false)]
    public void A_name_is_there_as_long_as_its_head_is_seen(float height, bool isShown)
    {
        actor.mObject = new("model", actor.Transform);
        // FieldOfView * PI / 360 is half the angle in radians, so ten units away the lower edge of
        // the picture cuts the actor's plane exactly at height. With the head at 2, an edge at -1
        // or 1 leaves it in view and an edge at 3 cuts it off.
        Eye.Position = new(0, height + 10 * MathF.Tan(Desk.Eye.FieldOfView * MathF.PI / 360), -10);
        FrameLoop.Step(.02f);
        Assert.Equal(isShown, titles.Object.GetInChildren<Title_PC>(true)!.Object.ActiveInHierarchy);
    }

    /// <summary>
    /// Actor and leader share the id -1 and the Chinese name, so whichever Text_Folk.xml was parsed
    /// last decides what both show. Going back to the first table proves that the stored name was
    /// not overwritten by the translation.
    /// </summary>
    [Fact]
    public void The_names_of_the_towns_people_follow_the_language()
    {
        Tables.Load(EmptyWorld.Content);
        (actor.Info.uid, actor.Info.name) = (-1, "祝青禾");
        WorshipShowData leader = new() { PcUid = -1, Name = "祝青禾" };
        var title = titles.Object.GetInChildren<Title_PC>(true)!.Object;
        // Nobody sees the actor here, so his titles are hidden.
        title.Transform.SetParent(TitleManager.ActorTitleNode, false);
        List<string> seen = [];
        foreach (var words in (string[])["Client", "l10n_EN_gen/Client", "Client"])
        {
            DataListManager.Inst.Parse("", File.ReadAllText(Path.Combine(EmptyWorld.Content, "XML", words, "Text_Folk.xml")));
            // Switching the title off and on makes it write its label again. The leader's Name
            // needs no such push, as it follows the table when read.
            title.SetActive(false);
            title.SetActive(true);
            seen.AddRange([title.GetInChildren<Label>()!.Text, leader.Name]);
        }
        Assert.Equal(["祝青禾", "祝青禾", "Zhu Qinghe", "Zhu Qinghe", "祝青禾", "祝青禾"], seen);
    }

    [Fact]
    public void Of_two_names_in_one_place_the_nearer_one_is_read()
    {
        // Both plates lie straight ahead of the camera, 12 and 18 units away, and so cover the
        // same spot on the screen. Moving the far one to x = 4 separates them, and both become
        // readable.
        Plate near = Plate.Add("裴惊鸿", 2), far = Plate.Add("顾长川", 8);
        (float, float) Seen()
        {
            // 60 frames of 0.02 s give the fading 1.2 s to settle before the alphas are read.
            for (var i = 0; i < 60; i++) FrameLoop.Step(.02f);
            return (near.Alpha, far.Alpha);
        }

        Assert.Equal((1, 0), Seen());
        far.BindPosition(new(4, 2, 8));
        Assert.Equal((1, 1), Seen());
    }

    [Fact]
    public void A_hidden_name_comes_back()
    {
        var name = titles.Object.GetInChildren<Title_PC>(true)!.Object;
        EventManager.Dispatch(EventConst.UI_HIDE_HERONAME, false);
        Assert.False(name.ActiveSelf);
        EventManager.Dispatch(EventConst.UI_HIDE_HERONAME, true);
        Assert.True(name.ActiveSelf);
        Objects.DestroyNow(name);
        // Dispatched once more after the title was destroyed: the event must pass without an
        // exception.
        EventManager.Dispatch(EventConst.UI_HIDE_HERONAME, true);
    }

    [Fact]
    public void A_mood_goes_when_its_time_is_over_whatever_was_asked_meanwhile()
    {
        ResManager.Inst.InitResData();
        titles.CreateTitle(TitleType.Title_WorldEmoji);
        var mood = TitleManager.ActorEmojiNode.Object.GetInChildren<Title_WorldEmoji>(true)!.Object.Get<CanvasGroup>()!;
        titles.ShowEmoji(1, true);
        Run(1);
        // Asking for -1 while mood 1 is showing must neither hide it nor keep it from ending
        // later.
        titles.ShowEmoji(-1, true);
        Run(.1f);
        Assert.Equal(1, mood.Alpha);
        // Waits for the first frame in which the mood begins to fade, for 1000 frames or 20 s at
        // most, so that the next mood is asked for in the middle of the fade.
        for (var i = 0; i < 1000 && mood.Alpha == 1; i++) Run(.02f);
        // The next one doesn't fade with the last.
        titles.ShowEmoji(2, false);
        Run(1);
        Assert.Equal((1, Vector3.One), (mood.Alpha, mood.Transform.LocalScale));

        static void Run(float seconds)
        {
            // Stopping at half a frame absorbs the rounding of repeated subtraction: Run(.1f)
            // takes 5 steps and Run(.02f) takes one.
            for (; seconds > .01f; seconds -= .02f) FrameLoop.Step(.02f);
        }
    }

    [Fact]
    public void News_of_one_camp_leave_the_other_and_the_full_list_alone()
    {
        CampWorshipManager.SetCampWorshipShowData([new() { Camp = 1, Rank = 1, Name = "a" }, new() { Camp = 2, Rank = 1, Name = "b" }]);
        List<object?> news = [];
        // Taken before the update to show that the camp gets a new collection: this one ends up
        // empty, while the property then returns one holding just "c". The full list still counts
        // its two entries.
        var replaced = CampWorshipManager.IldrithCamp;
        EventManager.AddListener(EventConst.CAMP_LEADER_DATA_UPDATE, news.Add);
        CampWorshipManager.UpdateCampWorshipShowData(new MSG_ZGC_CAMP_WORSHIP_SHOW_UPDATE { Camp = 2, Worships = { new WORSHIP_SHOW_MODEL { Camp = 2, Rank = 2, Name = "c" } } });
        Assert.Equal(("a", "c", 2), (CampWorshipManager.CorvaneCamp[1].Name, Assert.Single(CampWorshipManager.IldrithCamp.Values).Name, CampWorshipManager.WorshipShowDataList.Count));
        Assert.Equal(2, Assert.IsType<List<object>>(Assert.Single(news))[0]);
        Assert.Empty(replaced);
    }

    void AssertOver()
    {
        // The title catches up with the camera during the step, so it has to come before the two
        // projections. Head and title go through different cameras and are compared in screen
        // pixels, with less than one pixel allowed between them.
        FrameLoop.Step(.02f);
        var head = Desk.Eye.WorldToScreen(new(0, 2, .01f));
        var shown = UGUIRoot.Inst.UICamera.WorldToScreen(titles.Transform.Position);
        Assert.True(Vector2.Distance(new(head.X, head.Y), new(shown.X, shown.Y)) < 1, $"{head} {shown}");
    }

    /// <summary>A name at a point of the world, whoever bears it.</summary>
    sealed class Plate : BaseTitle
    {
        public float Alpha => Object.GetInChildren<CanvasGroup>()!.Alpha;

        public static Plate Add(string name, float z)
        {
            var plate = SceneObject.Create<RectTransform>(name, TitleManager.ActorTitleNode).Add<Plate>();
            plate.BindPosition(new(0, 2, z));
            OBJ.CreateUIObject("UI/Widget/PlayerHud/Title_PC", plate.Transform, true)!.GetInChildren<Label>()!.Text = name;
            return plate;
        }

        protected override void OnLateUpdate()
        {
            base.OnLateUpdate();
            if (cam != null) ScaleByDistance(cam, worldPosition);
        }
    }
}
