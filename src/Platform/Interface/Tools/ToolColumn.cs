/*
 * Builds a script's tools anew from its calls on each pass while keeping the objects behind them.
 * Pass sets a cursor, group and place, to the start of the panel and runs OnTool; each control
 * then goes through Next, which reuses the child at the cursor or makes one. BeginRow and
 * BeginColumn move the cursor into a group, and End brings it back. Panels share one screen and
 * one remembered click, and RemoveUnnamed destroys those without a pass in the current frame.
 */
using System.Collections.Generic;
using System.Numerics;
using Platform.Core;
using Platform.Maths;

namespace Platform.Interface;

/// <summary>The tools of one script, on a canvas over everything. What it named in the frame before is used again.</summary>
sealed class ToolColumn : ToolPanel
{
    const int Order = 32_000;

    static readonly List<ToolColumn> shown = [];
    static SceneObject? screen;
    /// <summary>
    /// The last button clicked and not yet answered, for all panels together; a further click
    /// replaces it.
    /// </summary>
    static Button? clicked;

    readonly Script owner;
    readonly SceneObject root;
    // Of each open group: how many of its parts were named.
    readonly Stack<int> places = new();
    /// <summary>
    /// The cursor: the next control is looked for in this group, at the child numbered place.
    /// </summary>
    Transform group;
    int place, frame;

    /// <summary>
    /// Runs once for the type, so the two hooks are registered once however many panels are made.
    /// </summary>
    static ToolColumn()
    {
        FrameLoop.Resetting += shown.Clear;
        FrameLoop.Add(FramePhase.LateUpdate, RemoveUnnamed);
    }

    ToolColumn(Script owner)
    {
        this.owner = owner;
        if (!screen) screen = NewScreen();
        root = SceneObject.Create<RectTransform>(owner.Name, screen!.Transform);
        AddLayout<ColumnLayout>(root);
        group = root.Transform;
        shown.Add(this);
    }

    public override void Label(string text)
    {
        var label = Next<Label>();
        (label.Text, label.FontSize, label.Color) = (text, FontSize, Color);
    }

    public override bool Button(string text, float width, float height)
    {
        var button = Next<Button>();
        SetSize(button.Object, width, height);
        var label = button.Object.GetInChildren<Label>()!;
        (label.Text, label.FontSize) = (text, FontSize);
        // The click handler only records the button; the answer comes when the script next names
        // it. Clearing the record makes one click answer true once.
        var answer = clicked == button;
        if (answer) clicked = null;
        return answer;
    }

    /// <summary>
    /// Sets both axes, since the surrounding group may be a row or a column.
    /// </summary>
    public override void Space(float size) => SetSize(Next<LayoutElement>().Object, size, size);

    public override void FlexibleSpace()
    {
        var space = Next<LayoutElement>();
        (space.FlexibleWidth, space.FlexibleHeight) = (1, 1);
    }

    public override void BeginRow() => Open(Next<RowLayout>().Transform);
    public override void BeginColumn() => Open(Next<ColumnLayout>().Transform);

    public override void End()
    {
        // Must come before the cursor leaves, as Trim works on the current group. The place popped
        // already lies behind the group: one opened at 2 returns to 3. Each call needs an open
        // group, or Pop throws.
        Trim();
        group = group.Parent!;
        place = places.Pop();
    }

    public static new void Pass(Script script)
    {
        // A panel whose root was destroyed cannot be filled again, so it is replaced like a
        // missing one.
        if (script.Tools is not ToolColumn { root.IsDestroyed: false } panel) script.Tools = panel = new ToolColumn(script);
        (panel.group, panel.place, panel.frame) = (panel.root.Transform, 0, Time.FrameCount);
        // An exception in OnTool can leave groups open from the pass before.
        panel.places.Clear();
        script.OnTool(panel);
        while (panel.places.Count > 0) panel.End();
        panel.Trim();
    }

    /// <summary>After all passes: takes away what nobody named.</summary>
    static void RemoveUnnamed()
    {
        // Runs backwards so that RemoveAt does not shift panels still to be visited.
        for (var i = shown.Count - 1; i >= 0; i--)
        {
            var panel = shown[i];
            if (panel.frame == Time.FrameCount) continue;
            panel.owner.Tools = null;
            Objects.DestroyNow(panel.root);
            shown.RemoveAt(i);
        }
    }

    T Next<T>() where T : Component
    {
        if (place < group.ChildCount && group.Child(place).Object.Get<T>() is { } known)
        {
            place++;
            return known;
        }
        // A mismatch drops this child and all behind it, so the new one lands at the cursor. If a
        // row is wanted where the second of three children is a label, the second and third go.
        Trim();
        var o = SceneObject.Create<RectTransform>(typeof(T).Name, group);
        place++;
        // Layouts and buttons need more than their component; a label only gets its settings.
        if (typeof(T).IsSubclassOf(typeof(LineLayout))) AddLayout<T>(o);
        else if (typeof(T) == typeof(Button)) AddButton(o);
        else if (o.Add<T>() is Label label) (label.OutlineWidth, label.Wraps, label.TakesHits) = (2, false, false);
        return o.Get<T>()!;
    }

    void Open(Transform inner)
    {
        places.Push(place);
        (group, place) = (inner, 0);
    }

    /// <summary>
    /// Relies on DestroyNow taking the child out of the group at once; otherwise the loop would not
    /// end.
    /// </summary>
    void Trim()
    {
        while (group.ChildCount > place) Objects.DestroyNow(group.Child(place).Object);
    }

    static void SetSize(SceneObject o, float width, float height)
    {
        var size = o.GetOrAdd<LayoutElement>();
        (size.MinWidth, size.MinHeight) = (width, height);
    }

    static void AddLayout<T>(SceneObject o) where T : Component
    {
        // C# allows no direct cast from T to LineLayout, hence the step over Component. Another
        // kind of T fails here.
        var layout = (LineLayout)(Component)o.Add<T>();
        (layout.ControlsWidth, layout.ControlsHeight, layout.Spacing) = (true, true, 4);
    }

    static void AddButton(SceneObject o)
    {
        o.Add<Image>().Color = new Color(.2f, .2f, .2f, .85f);
        var button = o.Add<Button>();
        button.OnClick.Add(() => clicked = button);
        var label = SceneObject.Create<RectTransform>("Text", o.Transform).Add<Label>();
        label.RectTransform.Stretch();
        (label.Align, label.TakesHits) = (Text.TextAlign.MiddleCenter, false);
    }

    static SceneObject NewScreen()
    {
        var o = SceneObject.Create<RectTransform>("Tools");
        o.Add<CanvasScaler>();
        o.Add<Canvas>().SortingOrder = Order;
        o.Add<CanvasHits>();
        // Panel roots are children of this column, so the tools of several scripts stand one after
        // the other.
        var column = o.Add<ColumnLayout>();
        (column.ControlsWidth, column.ControlsHeight, column.Padding) = (true, true, new Vector4(10));
        return o;
    }
}
