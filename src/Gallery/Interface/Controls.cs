/*
 * Lays out two sheets of controls and queues the steps that work them by hand. Build calls a
 * method for each kind of control, and most of these both make the objects and add their steps, so
 * the order of the calls is also the order of the steps. Nothing is clicked while building: the
 * steps run later, on the objects their lambdas have kept, and a step begins only when the hand
 * has played out the movements of the one before.
 */
using System.Numerics;
using Looks;
using Platform.Core;
using Platform.Devices;
using Platform.Interface;
using Platform.Maths;
using Platform.Text;

namespace Gallery.Interface;

/// <summary>Every control once, used by hand.</summary>
public sealed class Controls : InterfaceScene
{
    public override string Title => "按钮、滑条与输入 · every control";

    protected override void Build()
    {
        base.Build();
        SceneObject left = Picture(Root, "Left", 30, 30, 590, 660, Skin.Sheet()).Object, right = Picture(Root, "Right", 660, 30, 590, 660, Skin.Sheet()).Object;
        Text(left, "控件", 30, 18, 300, 44, 30);
        Buttons(left);
        Toggles(left);
        Sliders(left);
        Choice(left);
        Text(left, "没有余地时向上展开", 30, 590, 260, 40, 16);
        // Made here but opened last, since Box adds no steps of its own.
        var low = Box(left, 290, 590);
        Text(right, "输入", 30, 18, 300, 44, 30);
        Inputs(right);
        List(right);
        Do("open the list at the lower edge", () => Hand.Click(low));
        var page = (RectTransform)Root.Transform;
        // Y is the lower edge, as rects count upward. The box stands at 30 + 590 = 620, so a list
        // hung below it would reach 620 + 42 + 120 = 782 on a page 720 high; it passes only when
        // it opens upward.
        Check("it lies wholly on the screen", () => low.IsOpen && page.BoundsOf((RectTransform)low.Transform.Find("List")!).Y > page.Rect.Y);
    }

    void Buttons(SceneObject panel)
    {
        var clicks = 0;
        var count = Text(panel, "还没有点击", 180, 80, 200, 40);
        var button = Button(panel, "点我", 30, 80);
        button.OnClick.Add(() => count.Text = $"点击了 <color=#DB3A22>{++clicks}</color> 次");
        var off = Button(panel, "不可用", 430, 80);
        // A click that gets through the disabled button would make the count 101 instead of 1, and
        // the check would fail.
        off.OnClick.Add(() => clicks += 100);
        off.Interactable = false;
        Do("click a button", () => Hand.Click(button));
        Do("click a disabled one", () => Hand.Click(off));
        Check("only the first one counted", () => clicks == 1);
    }

    void Toggles(SceneObject panel)
    {
        var group = Place(panel, "Toggles", 30, 145, 520, 40).Object.Add<ToggleGroup>();
        string[] names = ["剑", "盾", "弓"];
        var toggles = new Toggle[names.Length];
        for (var i = 0; i < names.Length; i++)
        {
            var box = Picture(group.Object, names[i], i * 130, 5, 30, 30, Skin.Slip(), Palette.Paper);
            toggles[i] = box.Object.Add<Toggle>();
            toggles[i].Mark = Picture(box.Object, "Mark", 5, 5, 20, 20, Skin.Disc(), Palette.Vermilion);
            toggles[i].Group = group;
            Text(group.Object, names[i], i * 130 + 40, 0, 80, 40);
        }
        // The sword is on before any step, so the later check also shows that the group turns it
        // off when the bow is chosen.
        toggles[0].IsOn = true;
        Do("choose the bow", () => Hand.Click(toggles[2]));
        Check("only the bow is chosen", () => toggles[2].IsOn && !toggles[0].IsOn);
    }

    void Sliders(SceneObject panel)
    {
        var value = Text(panel, "", 430, 205, 130, 40);
        var track = Picture(panel, "Slider", 30, 215, 380, 20, Skin.Slip(), Palette.Mist);
        var slider = track.Object.Add<Slider>();
        slider.Fill = Picture(track.Object, "Fill", 0, 0, 0, 0, color: Palette.Jade).RectTransform;
        // The fill is made with no size; this lays it over the track with a margin of 3 above and
        // below.
        slider.Fill.Stretch(0, 3, 0, 3);
        var knob = Picture(track.Object, "Knob", 0, 0, 28, 28, Skin.Disc(), Palette.Ink);
        knob.RectTransform.Place(new Vector2(0.5f), Vector2.Zero, new Vector2(28));
        (slider.TargetGraphic, slider.Handle, slider.Max) = (knob, knob.RectTransform, 100);
        // The label starts empty and gets its text only from here, so this is added before the
        // first value is set.
        slider.OnChanged.Add(v => value.Text = $"{v:0} %");
        slider.Value = 30;
        Do("drag the slider", () => Hand.Drag(knob, new Vector2(100, 0)));
        // The track is 380 units long for values up to 100. In a window of 1280 by 720, a drag of
        // 100 pixels adds about 26, so 30 becomes roughly 56; the limit of 40 leaves room for
        // other window sizes.
        Check("the value follows", () => slider.Value > 40);

        var clock = Picture(panel, "Cooling", 30, 265, 80, 80, Skin.Disc(), Palette.Silk);
        (clock.Kind, clock.FillMethod, clock.FillOrigin) = (ImageKind.Filled, FillMethod.Radial360, 2);
        Picture(panel, "Ring", 30, 265, 80, 80, Skin.Ring(), Palette.Gold).TakesHits = false;
        slider.OnChanged.Add(v => clock.FillAmount = v / 100);
        // The clock's listener was added after the value was set to 30, so the first fill has to
        // be copied here.
        clock.FillAmount = slider.Share;
    }

    static Dropdown Box(SceneObject panel, float x, float y)
    {
        var box = Picture(panel, "Dropdown", x, y, 260, 40, Skin.Slip(), Palette.Paper);
        var dropdown = box.Object.Add<Dropdown>();
        dropdown.Caption = Text(box.Object, "", 12, 0, 220, 40);
        Text(box.Object, "▼", 225, 0, 30, 40, 14, TextAlign.MiddleCenter);
        // Starts 2 units under the box, which is 40 high, and has room for three entries of 40.
        var list = Picture(box.Object, "Template", 0, 42, 260, 120, Skin.Slip(), Palette.Paper);
        var entry = Picture(list.Object, "Entry", 0, 0, 260, 40, Skin.Slip(), Palette.Paper);
        var toggle = entry.Object.Add<Toggle>();
        Text(entry.Object, "", 40, 0, 200, 40);
        toggle.Mark = Picture(entry.Object, "Mark", 14, 14, 12, 12, Skin.Disc(), Palette.Jade);
        dropdown.Template = list.RectTransform;
        // The template is only a pattern for the list that opens, so it must not show itself.
        list.Object.SetActive(false);
        dropdown.AddOptions(["云栖墨台", "万兽渊", "落霞城"]);
        return dropdown;
    }

    void Choice(SceneObject panel)
    {
        var dropdown = Box(panel, 150, 285);
        Do("open the list", () => Hand.Click(dropdown));
        Check("it is open", () => dropdown.IsOpen);
        // The box's centre lies 20 below its top and the second entry's 42 + 40 + 20 = 102, which
        // makes 82 units between them. The hand wants pixels, counted upward, so this is scaled
        // and subtracted: in a window 1080 high it is 123.
        Do("choose the second entry", () => Hand.Click(Hand.CenterOf(dropdown) - new Vector2(0, 82 * Hand.Height / 720f)));
        // Values count from 0, so 1 is the second entry.
        Check("it is chosen", () => dropdown.Value == 1 && !dropdown.IsOpen && dropdown.Caption!.Text == "万兽渊");
    }

    InputField Field(SceneObject panel, string hint, float y, float height, bool multiLine)
    {
        var box = Picture(panel, "Field", 30, y, 530, height, Skin.Slip(), Color.White);
        var window = Place(box.Object, "Window", 10, 4, 510, height - 8);
        // Cuts off text that outgrows the field; without it a long line would be drawn beyond the
        // frame.
        window.Object.Add<RectMask>();
        var align = multiLine ? TextAlign.UpperLeft : TextAlign.MiddleLeft;
        var field = box.Object.Add<InputField>();
        // Off until its text, placeholder and line mode are in place, so that it does not start
        // work half built.
        field.Enabled = false;
        field.TextComponent = Text(window.Object, "", 0, 0, 510, height - 8, 20, align);
        var placeholder = Text(window.Object, hint, 0, 0, 510, height - 8, 20, align);
        placeholder.Color = Palette.Silk.WithAlpha(0.6f);
        (field.Placeholder, field.MultiLine, field.Enabled) = (placeholder, multiLine, true);
        return field;
    }

    void Inputs(SceneObject panel)
    {
        InputField name = Field(panel, "请输入名字", 80, 40, false), letter = Field(panel, "写几行字……", 135, 110, true);
        // The limit of 12 does not touch the typed name, which has 7 signs with its space.
        name.CharacterLimit = 12;
        Do("click the field", () => Hand.Click(name));
        Do("type a name", () => Hand.Type("顾长川 Lin"));
        Do("correct it", () => Hand.Tap(Key.Backspace));
        Do("leave with enter", () => Hand.Tap(Key.Enter));
        // Backspace has taken the n, and Enter in a field of one line ends the input.
        Check("the name stands there", () => name.Text == "顾长川 Li" && !name.IsFocused);
        Do("click the letter", () => Hand.Click(letter));
        // A single step may queue many movements: 10 signs, 2 for the tap and 5 signs make 17
        // frames, and the check after it waits for them all. Here Enter must add a line, not leave
        // the field.
        Do("type two lines", () =>
        {
            Hand.Type("山高水长，墨色未干。");
            Hand.Tap(Key.Enter);
            Hand.Type("明日再会。");
        });
        Check("both lines stand there", () => letter.Text == "山高水长，墨色未干。\n明日再会。");
    }

    void List(SceneObject panel)
    {
        var frame = Picture(panel, "List", 30, 265, 505, 365, Skin.Slip(), Palette.Mist);
        var view = Picture(frame.Object, "View", 1, 1, 503, 363, color: Color.Clear).Object.Add<ScrollView>();
        view.Object.Add<RectMask>();
        view.Horizontal = false;
        // The height of 0 is only a start, since the fitter below takes it from the rows. They
        // need 40 * 48 + 39 * 6 + 2 * 8 = 2170 units, far more than the view's 363.
        view.Content = Place(view.Object, "Content", 0, 0, 503, 0);
        var column = view.Content.Object.Add<ColumnLayout>();
        (column.Spacing, column.Padding, column.ControlsWidth, column.ExpandsWidth) = (6, new Vector4(8), true, true);
        view.Content.Object.Add<ContentFitter>().Vertical = Fit.Preferred;
        string[] heroes = ["沈磐", "裴惊鸿", "顾长川", "云笺", "燕疏"];
        for (var i = 0; i < 40; i++)
        {
            var row = Picture(view.Content.Object, $"Row {i}", 0, 0, 480, 48, Skin.Slip(), Palette.Paper);
            Picture(row.Object, "Sign", 8, 8, 32, 32, Skin.Disc(), i % 2 == 0 ? Palette.Jade : Palette.Vermilion);
            Text(row.Object, $"{heroes[i % heroes.Length]}  第 {i + 1} 位", 52, 0, 300, 48);
        }
        var track = Picture(panel, "Bar", 541, 265, 16, 365, Skin.Slip(), Palette.Mist);
        view.VerticalBar = track.Object.Add<Scrollbar>();
        var handle = Picture(track.Object, "Handle", 0, 0, 0, 0, color: Palette.Silk);
        handle.RectTransform.Stretch();
        (view.VerticalBar.Direction, view.VerticalBar.TargetGraphic, view.VerticalBar.Handle) = (Direction.BottomToTop, handle, handle.RectTransform);
        Do("drag the list", () => Hand.Drag(view, new Vector2(0, 150)));
        // Asks for rest as well as distance, so that the wheel in the next step does not meet a
        // list still in motion.
        WaitUntil("it comes to rest further down", () => view.Velocity == default && view.Content.AnchoredPosition.Y > 100);
        Do("turn the wheel back", () => Hand.Wheel(view, 20));
        // Position and bar are both 1 at the beginning of the list; 0.999 allows for rounding.
        // Turning the wheel too far must not carry the list past that end.
        Check("it stops at its beginning", () => view.Position.Y > 0.999f && view.VerticalBar!.Value > 0.999f);
        Do("turn the wheel", () => Hand.Wheel(view, -4));
    }
}
