/*
 * Checks which object a pointer event reaches and in what order events arrive: clicks, drags,
 * hovering, scrolling and touches, and the hit test beneath them. Small components implement the
 * handler interfaces and write their object's name and the event into one static list. A test
 * builds images on a Stage, steps a frame so that they can be hit, moves the pointer and compares
 * the list. Others ask HitTest.First directly, which shows which changes count at once and which
 * are given a frame first.
 */
using System.Collections.Generic;
using System.Numerics;
using Platform.Core;
using Platform.Input;
using Platform.Interface;
using Platform.Maths;

namespace Platform.Tests.Interface;

public sealed class PointerTests
{
    /// <summary>
    /// Static because the nested components write to it without knowing the test; the constructor
    /// empties it, as a new instance of the class is made for each test.
    /// </summary>
    static readonly List<string> seen = [];
    readonly Stage stage = new();

    public PointerTests() => seen.Clear();

    abstract class Ear : Component
    {
        protected void Hear(string what) => seen.Add($"{Name} {what}");
    }

    sealed class Clicks : Ear, IPointerDownHandler, IPointerUpHandler, IPointerClickHandler
    {
        public void OnPointerDown(PointerEvent e) => Hear("down");
        public void OnPointerUp(PointerEvent e) => Hear("up");
        public void OnPointerClick(PointerEvent e) => Hear("click");
    }

    sealed class Echoes : Ear, IPointerClickHandler
    {
        public void OnPointerClick(PointerEvent e) => Hear(e.IsEcho ? "echo" : "click");
    }

    sealed class Drags : Ear, IInitializePotentialDragHandler, IBeginDragHandler, IDragHandler, IEndDragHandler
    {
        public void OnInitializePotentialDrag(PointerEvent e) => Hear("potential");
        public void OnBeginDrag(PointerEvent e) => Hear("begin");
        public void OnDrag(PointerEvent e) => Hear("drag");
        public void OnEndDrag(PointerEvent e) => Hear("end");
    }

    sealed class Hovers : Ear, IPointerEnterHandler, IPointerExitHandler, IDropHandler, IScrollHandler
    {
        public void OnPointerEnter(PointerEvent e) => Hear("enter");
        public void OnPointerExit(PointerEvent e) => Hear("exit");
        public void OnDrop(PointerEvent e) => Hear("drop");
        public void OnScroll(PointerEvent e) => Hear($"scroll {e.ScrollDelta.Y}");
    }

    [Fact]
    public void An_event_goes_to_the_nearest_that_handles_it()
    {
        Image back = stage.Add<Image>(0, 0, 200, 200, name: "back"), front = stage.Add<Image>(50, 50, 50, 50, back.Object, "front");
        back.Object.Add<Clicks>();
        back.Object.Add<Drags>();
        stage.Step();
        stage.Click(60, 60);
        // The front image handles nothing, so its parent gets it all.
        Assert.Equal(["back down", "back potential", "back up", "back click"], seen);
        seen.Clear();
        front.Object.Add<Clicks>();
        stage.Click(60, 60);
        // Each kind of event looks for its own nearest handler: the click stays with the front
        // image while the possible drag still goes to the one behind.
        Assert.Equal(["front down", "back potential", "front up", "front click"], seen);
    }

    [Theory]
    [InlineData(0.4f, "click")]
    [InlineData(0.1f, "echo")]
    public void A_click_is_an_echo_by_when_it_was_made_not_by_when_it_is_told(float pause, string second)
    {
        stage.Add<Image>(0, 0, 50, 50, name: "below").Object.Add<Echoes>();
        var above = stage.Add<Image>(0, 0, 50, 50, name: "above").Object;
        above.Add<Echoes>();
        stage.Step();
        stage.Click(10, 10);
        // With the upper image gone the second click lands on another object, and may count as an
        // echo all the same.
        above.SetActive(false);
        stage.Step(60);
        stage.Press(10, 10);
        stage.Do(i =>
        {
            i.Set(0, false);
            // From the first release to this one it is 60 + 2 + 1 = 63 frames. Delay says how long
            // ago the input was made, so for a pause of 0.1 it is 1.05 - 0.1 = 0.95 seconds, which
            // puts this release 0.1 seconds after the first although it is told more than a second
            // later.
            i.Delay = 63 / 60f - pause;
        });
        Assert.Equal(["above click", "below " + second], seen);
    }

    [Fact]
    public void A_drag_cancels_the_click_unless_one_object_takes_both()
    {
        Image list = stage.Add<Image>(0, 0, 200, 200, name: "list"), button = stage.Add<Image>(50, 50, 50, 50, list.Object, "button");
        list.Object.Add<Drags>();
        button.Object.Add<Clicks>();
        stage.Step();
        stage.Press(60, 60);
        // Five pixels are not yet a drag; the 15 of the next move are.
        stage.Move(65, 60);
        Assert.Equal(["button down", "list potential"], seen);
        stage.Move(75, 60);
        stage.Release();
        // The button is let go as soon as the list begins to drag, before the first drag event,
        // and gets no click.
        Assert.Equal(["button down", "list potential", "list begin", "button up", "list drag", "list end"], seen);

        seen.Clear();
        button.Object.Add<Drags>();
        stage.Press(60, 60);
        stage.Move(75, 60);
        stage.Release();
        // One object takes both here, so it stays pressed through the drag; up and click come with
        // the release, ahead of the end of the drag.
        Assert.Equal(["button down", "button potential", "button begin", "button drag", "button up", "button click", "button end"], seen);
    }

    [Fact]
    public void Entering_a_child_does_not_leave_its_parent()
    {
        Image parent = stage.Add<Image>(0, 0, 100, 100, name: "p"), child = stage.Add<Image>(50, 50, 50, 50, parent.Object, "c");
        parent.Object.Add<Hovers>();
        child.Object.Add<Hovers>();
        stage.Step();
        stage.Move(10, 10);
        stage.Move(60, 60);
        stage.Move(10, 10);
        stage.Move(300, 300);
        // Moving on to the child adds an enter without an exit of the parent, which is left only
        // when the pointer is outside both.
        Assert.Equal(["p enter", "c enter", "c exit", "p exit"], seen);
        seen.Clear();
        // Queued, so the wheel turns in the same frame as the move. The enter has to be told
        // before the scroll.
        stage.Next(i => i.Wheel = new Vector2(0, 1));
        stage.Move(10, 10);
        Assert.Equal(["p enter", "p scroll 1"], seen);
    }

    [Fact]
    public void What_is_drawn_last_is_hit_first()
    {
        Image low = stage.Add<Image>(0, 0, 100, 100, name: "low"), high = stage.Add<Image>(0, 0, 100, 100, name: "high");
        low.Object.Add<Clicks>();
        high.Object.Add<Clicks>();
        stage.Step();
        stage.Click(10, 10);
        low.RectTransform.SetAsLastSibling();
        stage.Step();
        stage.Click(10, 10);

        // Without a hit component of its own a nested canvas is not hit.
        var nested = high.Object.Add<Canvas>();
        (nested.OverrideSorting, nested.SortingOrder) = (true, 5);
        stage.Step();
        stage.Click(10, 10);
        high.Object.Add<CanvasHits>();
        stage.Step();
        stage.Click(10, 10);
        // Keeps only the clicks, and of each only the name in front of the space.
        Assert.Equal(["high", "low", "low", "high"], seen.FindAll(s => s.EndsWith("click")).ConvertAll(s => s.Split(' ')[0]));
    }

    [Fact]
    public void Groups_masks_and_flags_let_the_pointer_through()
    {
        var back = stage.Add<Image>(0, 0, 800, 600, name: "back");
        var window = stage.Add<RectMask>(0, 0, 100, 100);
        var item = stage.Add<Image>(0, 0, 200, 100, window.Object, "item");
        stage.Step();
        Assert.Same(item, HitTest.First(new Vector2(50, 50), out _));
        // The item reaches to 200, but the mask cuts it at 100, so the point at 150 falls through
        // to the image behind.
        Assert.Same(back, HitTest.First(new Vector2(150, 50), out _));
        var group = window.Object.Add<CanvasGroup>();
        group.BlocksRaycasts = false;
        // No frame is stepped after the change: the flags of groups and graphics count from the
        // next hit test on.
        Assert.Same(back, HitTest.First(new Vector2(50, 50), out _));
        group.BlocksRaycasts = true;
        item.TakesHits = false;
        Assert.Same(back, HitTest.First(new Vector2(50, 50), out _));
        (item.TakesHits, item.Color) = (true, Color.Clear);
        stage.Step();
        // A colour that cannot be seen does not keep a graphic from being hit.
        Assert.Same(item, HitTest.First(new Vector2(50, 50), out _));
    }

    [Fact]
    public void The_left_button_is_finger_zero_and_two_fingers_act_apart()
    {
        Image a = stage.Add<Image>(0, 0, 100, 100, name: "a"), b = stage.Add<Image>(200, 0, 100, 100, name: "b");
        a.Object.Add<Clicks>();
        b.Object.Add<Clicks>();
        stage.Step();
        stage.Press(10, 10);
        Assert.Equal((0, TouchPhase.Began), (Touches.All[0].Finger, Touches.All[0].Phase));
        Assert.True(InterfaceEvents.IsPointerOver(0));
        stage.Release();
        // An ended touch stays in the list for the frame in which it ends and is gone after the
        // next.
        Assert.Equal(TouchPhase.Ended, Touches.All[0].Phase);
        stage.Step();
        Assert.Equal(0, Touches.Count);

        seen.Clear();
        // Only queued, so both fingers touch down in the single frame that the next line steps.
        stage.Next(i => i.Touch(3, new Vector2(10, 10)));
        stage.Do(i => i.Touch(7, new Vector2(210, 10)));
        Assert.True(InterfaceEvents.IsPointerOver(7));
        // Finger 3 is not reported this time, which lifts it and clicks "a". The empty frame after
        // it does the same for finger 7 and "b".
        stage.Do(i => i.Touch(7, new Vector2(210, 10)));
        stage.Step();
        Assert.Equal(["a down", "b down", "a up", "a click", "b up", "b click"], seen);
    }

    [Fact]
    public void A_handler_that_destroys_the_pressed_object_ends_its_press()
    {
        var a = stage.Add<Image>(0, 0, 100, 100, name: "a");
        a.Object.Add<Clicks>();
        a.Object.Add<Drags>();
        stage.Step();
        stage.Press(10, 10);
        Objects.DestroyNow(a.Object);
        // Far enough to begin a drag, were the object still there. Neither this nor the release
        // may be told to it.
        stage.Move(90, 90);
        stage.Release();
        Assert.Equal(["a down", "a potential"], seen);
    }

    /// <summary>
    /// A canvas that sorts itself, with the hit component it needs and an image to be hit. Each
    /// panel gets order 5, so only the order of siblings can decide between them.
    /// </summary>
    Canvas Panel(string name)
    {
        var canvas = stage.Add<Canvas>(0, 0, 100, 100, name: name);
        (canvas.OverrideSorting, canvas.SortingOrder) = (true, 5);
        canvas.Object.Add<CanvasHits>();
        canvas.Object.Add<Image>();
        return canvas;
    }

    [Fact]
    public void Of_canvases_with_one_order_the_later_sibling_is_hit()
    {
        Canvas a = Panel("a"), b = Panel("b");
        stage.Step();
        Assert.Same(b.Object, HitTest.First(new Vector2(10, 10), out _)!.Object);
        a.Transform.SetAsLastSibling();
        // No step in between: the new order of siblings counts at once.
        Assert.Same(a.Object, HitTest.First(new Vector2(10, 10), out _)!.Object);

        // A second canvas without a parent, so now two roots with one order are compared. The
        // point 300, 300 lies outside both panels, which are only 100 wide.
        Canvas root = stage.Canvas, other = SceneObject.Create<RectTransform>("Other").Add<Canvas>();
        other.Object.Add<CanvasHits>();
        var above = stage.Add<Image>(0, 0, 800, 600, other.Object);
        (root.SortingOrder, other.SortingOrder) = (7, 7);
        stage.Step();
        Assert.Same(above, HitTest.First(new Vector2(300, 300), out _));
        // Gives the first root something to be hit there, then moves that root behind the other,
        // which makes it the upper one.
        var back = stage.Add<Image>(0, 0, 800, 600);
        root.Transform.SetAsLastSibling();
        stage.Step();
        Assert.Same(back, HitTest.First(new Vector2(300, 300), out _));
    }

    /// <summary>Only takes hits; there is nothing to draw anew.</summary>
    sealed class HitArea : Graphic
    {
        public override void SetVerticesDirty() { }
        public override void SetMaterialDirty() { }
        protected override void OnPopulateMesh(MeshBuilder mesh) { }
    }

    [Fact]
    public void An_invisible_area_follows_its_rectangle()
    {
        var area = stage.Add<HitArea>(0, 0, 100, 100);
        stage.Step();
        // The point at 250 lies only in the new size. The graphic ignores being marked for
        // drawing, so the hit area has to follow the rectangle by another way.
        area.RectTransform.Size = new Vector2(300, 300);
        stage.Step();
        Assert.Same(area, HitTest.First(new Vector2(250, 250), out _));
    }

    [Fact]
    public void A_graphic_is_taken_up_and_given_away_below_a_plain_transform()
    {
        // Neither of the two objects has a RectTransform, so the image must find its canvas
        // through plain transforms.
        var plain = new SceneObject("plain", new SceneObject("outer", stage.Root.Transform).Transform).Transform;
        var image = stage.Add<Image>(0, 0, 100, 100);
        image.Transform.SetParent(null);
        stage.Step();
        image.Transform.SetParent(plain);
        // SetParent keeps the place in the world, so the image is put at the origin to lie under
        // the point tested.
        image.Transform.Position = default;
        stage.Step();
        Assert.Same(image, HitTest.First(new Vector2(5, 5), out _));
        image.Transform.SetParent(null);
        stage.Step();
        Assert.Null(HitTest.First(new Vector2(5, 5), out _));
    }

    [Fact]
    public void Masks_above_a_canvas_with_its_own_order_neither_cut_nor_filter_it()
    {
        var window = stage.Add<RectMask>(0, 0, 50, 50);
        var canvas = stage.Add<Canvas>(0, 0, 200, 200, window.Object);
        canvas.Object.Add<CanvasHits>();
        var entry = stage.Add<Image>(0, 0, 200, 200, canvas.Object);
        stage.Step();
        // The canvas does not sort itself yet, so the mask of 50 around it still cuts its entry.
        Assert.Null(HitTest.First(new Vector2(150, 150), out _));
        canvas.OverrideSorting = true;
        stage.Step();
        Assert.Same(entry, HitTest.First(new Vector2(150, 150), out _));
        ((RectTransform)canvas.Object.Add<RectMask>().Transform).Size = new Vector2(100);
        stage.Step();
        Assert.Null(HitTest.First(new Vector2(150, 150), out _));
    }
}
