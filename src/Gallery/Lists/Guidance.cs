/*
 * Tries two controls in one window: a drop-down that lies in a clipped scroll view, and a dark
 * mask that lets one button through. Choose and Guide build their parts and hand over steps that
 * act as a user's hand would, each starting from the state the step before has left. Choose comes
 * first, and the mask stays disabled during its steps, as it would otherwise cover the list.
 */
using System.Numerics;
using Controls;
using Platform.Core;
using Platform.Interface;
using Platform.Maths;

namespace Gallery.Lists;

/// <summary>A drop-down inside a list, and guidance that leaves one button free.</summary>
public sealed class Guidance : Skins.SheetScene
{
    public override string Title => "引路 · a drop-down inside a list, and guidance";

    protected override void Build()
    {
        base.Build();
        var sheet = Put("Control/Window", Root, 210, 90, 1500, 900);
        Write(sheet, "Title", "引路");
        Choose(sheet);
        Guide(sheet);
    }

    void Choose(SceneObject sheet)
    {
        var view = Picture(sheet, "List", 60, 150, 660, 330, Sprite("Skin", "Well")).Object;
        view.Add<RectMask>();
        var scroll = view.Add<ScrollRectDrag>();
        (scroll.content, scroll.horizontal, scroll.scrollSensitivity) = (Place(view, "Content", 0, 0, 660, 900), false, 60);
        // At 240 down a view 330 high, the unfolded panel reaches past the lower edge, which is
        // what the step with the last entry needs.
        var list = Put("Control/Picker", scroll.content!.Object, 30, 240).Get<CustomDropdown>()!;
        var caption = list.Object.Part<Label>("Caption");
        string[] seasons = ["春", "夏", "秋", "冬"];
        // Set before the first selection, so that a change reported by it finds the caption ready.
        list.onValueChanged = index => caption.Text = seasons[index];
        list.SetCurSelected(0);
        var entries = list.dropdownPanel!.AllInChildren<CustomDropdownItem>(true);
        // Entry i and value i share one name, so the panel may not hold more items than there are
        // seasons; index 3 is 冬, which the steps below wait for.
        for (var i = 0; i < entries.Count; i++) entries[i].Object.Part<Label>("Text").Text = seasons[i];

        Do("open the list", () => Hand.Click(list));
        WaitUntil("it has unfolded", () => entries[3].Object.ActiveInHierarchy);
        Do("choose an entry that sticks out of the view", () => Hand.Click(entries[3]));
        WaitUntil("it is chosen, and the list closed", () => caption.Text == "冬" && !list.dropdownPanel.ActiveSelf);
        Do("open it again", () => Hand.Click(list));
        WaitUntil("it has unfolded again", () => entries[0].Object.ActiveInHierarchy);
        Do("click beside it", () => Hand.Click(new Vector2(900, 600)));
        WaitUntil("it closes", () => !list.dropdownPanel.ActiveSelf);
        Do("drag the list by the drop-down", () => Hand.Drag(list, new Vector2(0, 60)));
        Check("it scrolls", () => scroll.content.AnchoredPosition.Y > 60);
    }

    void Guide(SceneObject sheet)
    {
        int right = 0, wrong = 0;
        // The mask hangs on the root and not on the sheet, and is stretched, so it covers the
        // whole scene and not just the window.
        var mask = Place(Root, "Guide", 0, 0, 0, 0).Object.Add<GuideMask>();
        mask.RectTransform.Stretch();
        // As a panel above the others, or the drop-down would stay free.
        var canvas = mask.Object.Add<Canvas>();
        (canvas.OverrideSorting, canvas.SortingOrder) = (true, 50);
        mask.Object.Add<CanvasHits>();
        (mask.Color, mask.Enabled) = (new Color(0, 0, 0, 0.6f), false);
        Button wanted = Button("拜 师", 840, 240), other = Button("闲 逛", 1140, 240);
        wanted.OnClick.Add(() => right++);
        other.OnClick.Add(() => wrong++);

        Do("point at a button", () =>
        {
            // Enabled no sooner than here, after the steps of Choose are over.
            mask.Enabled = true;
            mask.SetTarget((RectTransform)wanted.Transform);
        });
        Do("try another one", () => Hand.Click(other));
        Do("click the right one", () => Hand.Click(wanted));
        // Checks both halves at once: the click on the other button was swallowed, and the one on
        // the wanted button came through.
        Check("only that one was free", () => (right, wrong) == (1, 0));

        Button Button(string text, float x, float y)
        {
            var button = Put("Control/Button", sheet, x, y, 240);
            Write(button, "Text", text);
            return button.Get<Button>()!;
        }
    }
}
