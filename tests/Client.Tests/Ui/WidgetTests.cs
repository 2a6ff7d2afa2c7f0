/*
 * Checks single widgets by feeding input through a NullWindow and stepping frames of fixed length.
 * The constructor makes a canvas on a window of 1000 by 1000, so places given in pixels can be
 * read as units. Map, DropDown and Tower build the widget under test; Wheel, Mouse, Click and the
 * finger methods set the input and then step, so their effect can be checked right after the call.
 * Callbacks and events are written into told in the order they come, and the tests compare that
 * list.
 */
using System.Linq;
using CustomEventSystem;

namespace Client.Tests.Ui;

/// <summary>Zoom, touch area, drop-down, frame pictures and comic strip, each on a screen of one unit a pixel.</summary>
public sealed class WidgetTests : IDisposable
{
    /// <summary>
    /// 0.02 s; the numbers of frames in the tests are worked out from it.
    /// </summary>
    const float Frame = 1 / 50f;

    readonly EmptyWorld world = new();
    readonly NullWindow window = new();
    readonly SceneObject root;
    readonly List<string> told = [];

    public WidgetTests()
    {
        window.Resize(1000, 1000, false);
        (Screen.Window, Screen.Input) = (window, new InputFrame());
        root = SceneObject.Create<RectTransform>("Canvas");
        root.Add<Canvas>();
        root.Add<CanvasHits>();
        Step();
    }

    public void Dispose()
    {
        // Device.IsMobile is static, and some tests set it.
        Device.IsMobile = false;
        world.Dispose();
    }

    [Fact]
    public void The_wheel_zooms_as_long_as_its_frame_and_stops_at_the_limits()
    {
        var tool = Map();
        var map = tool.mRectTransform!;
        Hear(EventConst.SHOW_CROSS_BOSS_ITEM, EventConst.HIDE_CROSS_BOSS_ITEM);
        map.LocalScale = new Vector3(0.4f, 0.4f, 1);
        Wheel(3, 0.1f);
        // The zoom is 1.2 a second whatever the number of wheel steps: 0.4 + 1.2 * 0.1 = 0.52.
        // Growing past a size between these two sends the show event, shrinking back sends the
        // hide event.
        Assert.Equal((0.52f, "SHOW_CROSS_BOSS_ITEM"), (map.LocalScale.X, told[^1]));
        Wheel(-1, 0.1f);
        Assert.Equal((0.4f, "HIDE_CROSS_BOSS_ITEM"), (MathF.Round(map.LocalScale.X, 3), told[^1]));
        map.LocalScale = new Vector3(1.49f);
        Wheel(1);
        // 1.49 + 1.2 * 0.02 = 1.514 is cut to the limit of 1.5. Depth goes back to 1, although it
        // was set to 1.49.
        Assert.Equal(new Vector3(1.5f, 1.5f, 1), map.LocalScale);
        tool.SetIsOpen(false);
        Wheel(-1);
        Assert.Equal(1.5f, map.LocalScale.X);
    }

    [Fact]
    public void Two_fingers_zoom_about_the_point_between_them_and_keep_the_map_from_scrolling()
    {
        Device.IsMobile = true;
        var tool = Map();
        var map = tool.mRectTransform!;
        Fingers(new Vector2(300, 500), new Vector2(500, 500));
        // The first frame with two fingers has no earlier distance to compare with, so scrolling
        // is not stopped yet.
        Assert.True(tool.mScrollRect!.Enabled);
        // Less than a trembling of the hand.
        Fingers(new Vector2(300, 500), new Vector2(501, 500));
        // The distance went from 200 to 201, too little to zoom, but the gesture has begun and
        // scrolling is off.
        Assert.Equal((1, false), (map.LocalScale.X, tool.mScrollRect.Enabled));
        var before = Under(400);
        Fingers(new Vector2(290, 500), new Vector2(510, 500));
        // The fingers are now 220 apart, and one frame of zoom gives 1 + 1.2 * 0.02 = 1.024.
        Assert.Equal(1 + 1.2f * Frame, map.LocalScale.X, 0.0001f);
        Assert.Equal(before, Under(400), 0.0001f);
        // The map's middle was at 500. Zooming about 400 pushes it to 400 + 100 * 1.024 = 502.4,
        // so another part of the map lies under 500 now.
        Assert.NotEqual(0.5f, Under(500), 0.001f);
        Fingers(new Vector2(290, 500));
        // A second frame with one finger, after which scrolling must be on again.
        Fingers(new Vector2(290, 500));
        Assert.True(tool.mScrollRect.Enabled);

        // The share of the map's width that lies there.
        float Under(float x) => map.ToLocal(new Vector3(x, 500, 0)).X / map.Size.X + map.Pivot.X;
    }

    [Fact]
    public void A_drag_that_ends_under_a_second_finger_lets_the_map_come_back_into_its_view()
    {
        Device.IsMobile = true;
        var tool = Map();
        tool.mRectTransform!.SizeDelta = new Vector2(2000);
        // The picture gives the finger something to hit on the map.
        tool.mRectTransform.Object.Add<Image>();
        Step();
        var rest = tool.mRectTransform.AnchoredPosition;
        foreach (var x in (float[])[300, 320, 990, 990]) Fingers(new Vector2(x, 500));
        // A map of 2000 in a view of 1000 can move 500 to each side, so it has been pulled past
        // its edge.
        Assert.True(tool.mRectTransform.AnchoredPosition.X > rest.X + 500);
        Fingers(new Vector2(990, 500), new Vector2(100, 500));
        // The first finger lifts while the second stays, so the drag ends under a finger that
        // didn't begin it.
        Finger(1, new Vector2(100, 500));
        Finger(1, new Vector2(100, 500));
        Fingers();
        Step(100);
        // After 2 s it has sprung back to the edge, 500 from rest.
        Assert.Equal(rest.X + 500, tool.mRectTransform.AnchoredPosition.X, 0.1f);
    }

    [Fact]
    public void A_touch_area_tells_where_the_finger_is_in_its_own_space()
    {
        var area = Add(root, 100, 100, 200, 200).Add<UITouchInArea>();
        area.OnTouchBegin = p => told.Add($"begin {p}");
        area.OnTouchMove = p => told.Add($"move {p}");
        area.OnTouchEnd = p => told.Add($"end {p}");
        Step();
        // The area reaches from 100 to 300, so this press begins outside it and no begin is told.
        Mouse(50, 200, true);
        Mouse(150, 200, true);
        // Trembling, then a step that counts from where it was last told.
        Mouse(152, 202, true);
        Mouse(153, 200, true);
        Mouse(500, 200, false);
        // Points count from the middle at 200: 150 gives -50. The step to 152, 202 is too small to
        // tell; 153 is 3 away from the last told 150 and gives -47. The end is told even outside
        // the area.
        Assert.Equal(["move <-50, 0>", "move <-47, 0>", "end <300, 0>"], told);
        told.Clear();
        window.Resize(2000, 1000, false);
        Step();
        // The canvas no longer matches the pixels of the wider window, so the middle is worked out
        // anew.
        var middle = ScreenPoints.FromWorld(area.Transform.Position, null);
        Mouse(middle.X, middle.Y, true);
        Assert.Equal(["begin <0, 0>"], told);
    }

    [Fact]
    public void A_drop_down_selects_what_was_asked_for_before_it_was_made_and_closes_with_a_click_beside_it()
    {
        var list = DropDown(false);
        list.onValueChanged = index => told.Add($"{index}");
        // The list is still inactive. It keeps the choice and tells of it on activation, without
        // unfolding.
        list.SetCurSelected(2);
        list.Object.SetActive(true);
        Assert.Equal(["2"], told);
        Assert.False(list.dropdownPanel!.ActiveSelf);
        list.ChangeVisible();
        Step();
        Assert.Equal([false, false, true], Selected(list));
        Click(900, 900);
        Assert.False(list.dropdownPanel.ActiveSelf);
        list.ChangeVisible();
        Step(12);
        // The first entry.
        Click(500, 480);
        Assert.Equal(["2", "0"], told);
        // Choosing an entry folds the list up, so CloseOpen finds nothing open to close.
        Assert.Equal((false, false), (list.dropdownPanel.ActiveSelf, CustomDropdown.CloseOpen()));
        list.ResetCurSelect();
        list.SetCurSelected(-1);
        // Neither forgetting the choice nor selecting -1 is told to the listener.
        Assert.Equal(2, told.Count);
        list.ChangeVisible();
        Assert.True(CustomDropdown.CloseOpen());
        Assert.Equal([false, false, false], Selected(list));
    }

    [Fact]
    public void A_drop_down_that_is_opened_while_it_folds_up_stays_open_with_all_its_entries()
    {
        var list = DropDown(true);
        list.Object.SetActive(true);
        Time.Scale = 0;
        for (var i = 0; i < 5; i++)
        {
            // Opens on 0, 2 and 4 and folds on 1 and 3, with 0.06 s between, so each movement is
            // broken off by the next and the last one opens.
            list.SetVisible(i % 2 == 0, true);
            Step(3);
        }
        // 0.4 s leaves time for an abandoned fold to end and hide the panel, if it still ran.
        Step(20);
        var panel = list.dropdownPanel!;
        Assert.Equal((true, Vector3.One, 3), (panel.ActiveSelf, panel.Transform.LocalScale, panel.AllInChildren<CustomDropdownItem>().Count));
        list.ChangeVisible();
        Step(20);
        Assert.False(panel.ActiveSelf);
    }

    [Theory]
    [InlineData(1, "1", 1)]
    [InlineData(0, "1 0", 0)]
    [InlineData(2, "1 2", 2)]
    // Forgetting the last choice doesn't undo the new one.
    [InlineData(-1, "1", 1)]
    public void A_listener_of_a_drop_down_may_choose_itself(int choice, string heard, int chosen)
    {
        var list = DropDown(false);
        list.Object.SetActive(true);
        list.ChangeVisible();
        Step();
        // Chosen before the listener is set, so this 2 is missing from what is heard.
        list.SetCurSelected(2);
        list.onValueChanged = index =>
        {
            told.Add($"{index}");
            // The listener chooses again inside the notice of the first choice. Selecting what is
            // already selected isn't told, which ends the recursion: with 0, it hears 1, then 0,
            // and then nothing more.
            if (choice < 0) list.ResetCurSelect();
            else list.SetCurSelected(choice);
        };
        list.SetCurSelected(1);
        Assert.Equal(heard, string.Join(' ', told));
        Assert.Equal(Enumerable.Range(0, 3).Select(i => i == chosen), Selected(list));
    }

    [Fact]
    public void A_grey_image_under_a_mask_does_not_cut_all_grey_images()
    {
        var mask = Add(root, 100, 100, 200, 200).Add<UIEffectMask>();
        Image cut = Add(mask.Object, 0, 0, 50, 50).Add<Image>(), other = Add(root, 0, 0, 50, 50).Add<Image>();
        cut.Object.Add<UIImageCustomMask>().useMask = true;
        Step();
        // The mask writes its edge into the material of the image it cuts.
        Assert.Equal(mask.MaxX, cut.Material!.GetFloat("_MaxX"));
        UGUITools.SetImageGray(cut, true);
        UGUITools.SetImageGray(other, true);
        // Lets the mask write its edges once more, now that both images are grey.
        Step();
        // If both shared one grey material, the mask's edge would show up here as well.
        Assert.False(other.Material!.Values.Has("_MaxX"));
    }

    [Fact]
    public void A_one_shot_row_of_pictures_shows_each_for_its_time_and_tells_of_its_end()
    {
        var player = Tower();
        player.PlayAnim("run", false);
        // Three pictures of 0.1 s each.
        Assert.Equal(0.3f, player.aniTime, 0.001f);
        Step();
        Assert.Equal("run0", player.image!.Sprite!.Name);
        Step(6);
        // 7 frames are 0.14 s, inside the second picture's span from 0.1 to 0.2 s.
        Assert.Equal("run1", player.image.Sprite!.Name);
        Step(20);
        // Long after 0.3 s the last picture stays, and begin and end were told once each.
        Assert.Equal(["run2", "UI_TOWER_ANIM_PLAY_BEGIN run", "UI_TOWER_ANIM_PLAY_END run"], [player.image.Sprite!.Name, .. told]);
    }

    [Fact]
    public void Pictures_that_loop_tell_of_each_pass_and_one_that_is_cut_short_tells_of_its_end()
    {
        var player = Tower();
        // Nothing to play yet.
        player.PlayAnim("fly", true);
        Step(3);
        Assert.Empty(told);
        // Whoever waits for the end of nothing needn't wait.
        player.PlayAnim("fly", false);
        Step(3);
        // There is no row called fly, so the end comes without a name, as Hear writes it for an
        // event without a value.
        Assert.Equal("UI_TOWER_ANIM_PLAY_END", Assert.Single(told));
        told.Clear();
        player.PlayAnim("run", true);
        // 0.38 s covers one pass of 0.3 s and part of the next, hence two begins but one end.
        Step(19);
        Assert.Equal(["UI_TOWER_ANIM_PLAY_BEGIN run", "UI_TOWER_ANIM_PLAY_BEGIN run", "UI_TOWER_ANIM_PLAY_END run"], told);
        player.PlayAnim("fly", false);
        // The call itself tells nothing, so the count is still 3.
        Assert.Equal(3, told.Count);
        Step(2);
        player.PlayAnim("run", true);
        Assert.Equal("UI_TOWER_ANIM_PLAY_END run", told[^1]);
    }

    [Fact]
    public void Pictures_may_begin_anew_when_they_tell_of_their_end()
    {
        var player = Tower();
        // Plays again from inside the notice of the end, while the player is still busy ending.
        EventManager.AddListener(EventConst.UI_TOWER_ANIM_PLAY_END, _ => player.PlayAnim("run", false));
        player.PlayAnim("run", false);
        // Stops once the first begin and end are told; the bound of 100 frames keeps a failure
        // from hanging.
        for (var i = 0; i < 100 && told.Count < 2; i++) Step();
        Step();
        Assert.Equal("run0", player.image!.Sprite!.Name);
        // Also when they were cut short.
        player.PlayAnim("run", false);
        // The cut run adds its begin and its end to the first two notices. The listener plays
        // again here too, and that must not set off further ends within the call.
        Assert.Equal(4, told.Count);
    }

    /// <summary>
    /// The number after the underscore is sent with the event; a name without a number there sends
    /// 0.
    /// </summary>
    [Theory, InlineData("Page_3", 3), InlineData("Page_last", 0), InlineData("Page", 0)]
    public void A_page_of_a_comic_strip_moves_its_pictures_in_and_calls_the_next_one(string name, int number)
    {
        SceneObject page = new(name), frame = new("FrameNode", page.Transform), mask = new("StartMask", page.Transform), clip = new("Clip", page.Transform);
        // Stays inactive until all is set, so that nothing starts with half its values.
        page.SetActive(false);
        frame.Add<Canvas>().OverrideSorting = true;
        var picture = new SceneObject("content", clip.Transform).Add<SpriteRenderer>();
        var part = clip.Add<CaricaturePlotClipAniController>();
        (part.isMoveAni, part.moveAniTime, part.moveDelay, part.startPos, part.endPos) = (true, 0.2f, 0.1f, new(-5, 0, 0), new(1, 0, 0));
        (part.isScaleAni, part.scaleAniTime, part.endScale) = (true, 0.1f, new(2));
        var strip = page.Add<CaricaturePlotAniController>();
        (strip.totalTime, strip.isPlayerStartAni, strip.startAniTime, strip.startAniEndPos) = (1, true, 0.2f, new(9, 0, 0));
        strip.clips.Add(part);
        object? next = null;
        EventManager.AddListener(EventConst.NEXT_CARICATURE_PLOT, given => next = given);
        page.SetActive(true);
        Step(5);
        // After 0.1 s the delay of the move is just used up, so the picture still stands at its
        // start.
        Assert.Equal((true, -5), (mask.ActiveSelf, picture.Transform.LocalPosition.X));
        Step(25);
        // After 0.6 s the opening and both movements are over, but the page's total of 1 s isn't.
        Assert.Equal((false, 1, 2), (mask.ActiveSelf, picture.Transform.LocalPosition.X, picture.Transform.LocalScale.X));
        Assert.Null(next);
        Step(25);
        // 1.1 s is past the total: the next page was called, and picture and frame both have order
        // 100.
        Assert.Equal((number, 100, 100), (next, picture.SortingOrder, frame.Get<Canvas>()!.SortingOrder));
    }

    GestureScaleTool Map()
    {
        var view = Add(root, 0, 0, 1000, 1000).Add<ScrollRectDrag>();
        var tool = Add(view.Object, 0, 0, 1000, 1000).Add<GestureScaleTool>();
        tool.mScrollRect = view;
        // The tool zooms the same rectangle that the view scrolls. It lies in the middle, from 250
        // to 750 on both axes.
        tool.mRectTransform = view.content = (RectTransform)Add(tool.Object, 250, 250, 500, 500).Transform;
        tool.mRectTransform.SetPivot(new Vector2(0.5f));
        Step();
        return tool;
    }

    CustomDropdown DropDown(bool moves)
    {
        var o = Add(root, 400, 500, 200, 50);
        // Inactive while it is built, so the test decides when it starts, with its entries already
        // in place.
        o.SetActive(false);
        var list = o.Add<CustomDropdown>();
        (list.dropdownPanel, list.IsUIAnimation) = (Add(o, 0, -200, 200, 200), moves);
        list.dropdownPanel.SetActive(false);
        for (var i = 0; i < 3; i++)
        {
            // On the screen the entries span 450 to 500, 400 to 450 and 350 to 400, so a click at
            // 480 hits the first.
            var item = Add(list.dropdownPanel, 0, 150 - 50 * i, 200, 50);
            item.Add<Image>();
            item.Add<CustomDropdownItem>().raycastObject = item;
            foreach (var state in (string[])["Selected", "UnSelected"]) Add(item, 0, 0, 1, 1).Name = state;
        }
        return list;
    }

    static IEnumerable<bool> Selected(CustomDropdown list)
    {
        // Looks through inactive objects too, so it also works while the list is folded up.
        foreach (var item in list.dropdownPanel!.AllInChildren<CustomDropdownItem>(true)) yield return item.Transform.Find("Selected")!.Object.ActiveSelf;
    }

    TowerAnim Tower()
    {
        // The listeners come first, so that told has an event before a test's own listener reacts
        // to it.
        Hear(EventConst.UI_TOWER_ANIM_PLAY_BEGIN, EventConst.UI_TOWER_ANIM_PLAY_END);
        var player = Add(root, 0, 0, 10, 10).Add<TowerAnim>();
        player.image = player.Object.Add<Image>();
        Texture texture = new("Run", 1, 1, new byte[4]);
        player.list.Add(new() { name = "run", aniSpeed = 0.1f, sprite = [new(texture, "run0"), new(texture, "run1"), new(texture, "run2")] });
        return player;
    }

    void Hear(params string[] events)
    {
        // Writes the bare name of the event, followed by its value if there is one.
        foreach (var each in events) EventManager.AddListener(each, given => told.Add(given == null ? each : $"{each} {given}"));
    }

    /// <summary>By its lower left corner.</summary>
    static SceneObject Add(SceneObject parent, float x, float y, float width, float height)
    {
        var o = SceneObject.Create<RectTransform>("", parent.Transform);
        var rect = (RectTransform)o.Transform;
        rect.Place(default, new Vector2(x, y), new Vector2(width, height));
        // With the pivot in the middle, local points and scaling are measured from the centre.
        rect.SetPivot(new Vector2(0.5f));
        return o;
    }

    static void Step(int frames = 1)
    {
        for (var i = 0; i < frames; i++) FrameLoop.Step(Frame);
    }

    void Wheel(float steps, float time = Frame)
    {
        // The mouse stands at 500, 500, over the middle of the map.
        window.Next = i => (i.Mouse, i.Wheel) = (new Vector2(500), new Vector2(0, steps));
        FrameLoop.Step(time);
    }

    void Mouse(float x, float y, bool held)
    {
        window.Next = i =>
        {
            i.Mouse = new Vector2(x, y);
            i.Set(0, held);
        };
        Step();
    }

    void Click(float x, float y)
    {
        // Three frames: arrive with the button up, press, let go. The press is then a change from
        // up to down at this place.
        Mouse(x, y, false);
        Mouse(x, y, true);
        Mouse(x, y, false);
    }

    void Finger(int number, Vector2 place)
    {
        // Reports this one finger and no other, so a finger can stay while one with a lower number
        // lifts.
        window.Next = i => i.Touch(number, place);
        Step();
    }

    void Fingers(params Vector2[] places)
    {
        // Fingers are numbered by their place in the list; an empty list means that none touches.
        window.Next = i =>
        {
            for (var f = 0; f < places.Length; f++) i.Touch(f, places[f]);
        };
        Step();
    }
}
