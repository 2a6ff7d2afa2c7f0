/*
 * Shows the chosen option in a caption and builds its list anew at each opening. Open copies the
 * template and makes an entry for each option, which Prepare ties to Value; a clear backdrop below
 * the list closes it on a click elsewhere. Close drops both objects, which makes IsOpen false
 * again. The field open remembers the dropdown opened last, for CloseOpen.
 */
using System;
using System.Collections.Generic;
using System.Numerics;
using Platform.Core;
using Platform.Maths;

namespace Platform.Interface;

/// <summary>Shows one of several options; a click opens the list of all.</summary>
/// <remarks>
/// The template is an inactive object below it that holds one toggle with a label: the pattern for each entry. The list opens
/// where the template lies, or on the other side of the control where the screen has no room for it.
/// </remarks>
public sealed class Dropdown : Selectable, IPointerClickHandler
{
    // Above what belongs to the same panel, below the panel above it.
    const int Lift = 20;

    static Dropdown? open;

    SceneObject? list, backdrop;
    int value;

    public List<string> Options { get; set; } = [];
    public TextGraphic? Caption { get => field.OrNull(); set; }
    public RectTransform? Template { get => field.OrNull(); set; }
    public Signal<int> OnChanged { get; } = new();
    public bool IsOpen => list.Exists();

    /// <summary>Number of the chosen option.</summary>
    public int Value
    {
        get => value;
        set
        {
            // Until the control runs, the number is kept as given, so it can be set ahead of the
            // options; ShowCaption copes with one out of range. While running, 5 with three
            // options becomes 2, and no options give 0.
            value = Object is null || !IsRunning ? value : Math.Clamp(value, 0, Math.Max(0, Options.Count - 1));
            if (value == this.value) return;
            this.value = value;
            ShowCaption();
            if (Object is not null && IsRunning) OnChanged.Raise(value);
        }
    }

    public void AddOptions(IEnumerable<string> options)
    {
        Options.AddRange(options);
        ShowCaption();
    }

    public void ClearOptions()
    {
        Options.Clear();
        // Sets the field directly, so OnChanged isn't raised.
        value = 0;
        ShowCaption();
    }

    public void OnPointerClick(PointerEvent e)
    {
        if (e.Button == PointerButton.Left) Open();
    }

    /// <returns>False when none is open.</returns>
    internal static bool CloseOpen()
    {
        // Close leaves open set, so IsOpen must be asked too.
        if (!open.Exists() || !open.IsOpen) return false;
        open.Close();
        return true;
    }

    public void Open()
    {
        if (IsOpen || !IsUsable || Template is not { } template || Canvas.Above(Transform)?.Root is not { } root) return;
        open = this;
        // Counts from the canvas whose order applies here: at 5 the list gets 25 and the backdrop
        // 24.
        var order = Canvas.Above(Transform)!.Drawer.SortingOrder + Lift;
        backdrop = SceneObject.Create<RectTransform>("Backdrop", root.Transform);
        ((RectTransform)backdrop.Transform).Stretch();
        Raise(backdrop, order - 1);
        backdrop.Add<Image>().Color = Color.Clear;
        backdrop.Add<Button>().OnClick.Add(Close);

        list = Objects.Copy(template.Object, template.Parent);
        list.Name = "List";
        list.SetActive(true);
        Raise(list, order);
        if (list.GetInChildren<Toggle>(true) is not { } pattern) return;
        var first = (RectTransform)pattern.Transform;
        var step = first.Size.Y;
        for (var i = 0; i < Options.Count; i++)
        {
            // The pattern itself serves as the first entry; copies are taken before Prepare
            // changes it. With a step of 30 the third lies 60 lower.
            var entry = i == 0 ? pattern.Object : Objects.Copy(pattern.Object, first.Parent);
            if (i > 0) ((RectTransform)entry.Transform).AnchoredPosition -= new Vector2(0, step * i);
        }
        var number = 0;
        foreach (var toggle in first.Parent!.Object.AllInChildren<Toggle>(true)) Prepare(toggle, number++);
        if (first.Parent is RectTransform content) Fit(content, Math.Max(1, Options.Count) * step);
        FindRoom((RectTransform)list.Transform, (RectTransform)root.Transform);
    }

    public void Close()
    {
        Objects.Destroy(list);
        Objects.Destroy(backdrop);
        list = backdrop = null;
    }

    protected internal override void OnEnable()
    {
        base.OnEnable();
        ShowCaption();
    }

    protected internal override void OnDisable()
    {
        base.OnDisable();
        // The backdrop hangs below the root canvas, so it wouldn't go away with this control.
        Close();
    }

    // A list that scrolls its entries is no longer than they are.
    void Fit(RectTransform content, float height)
    {
        content.Size = content.Size with { Y = height };
        if (content.Object == list || content.Parent is not RectTransform window) return;
        // If the window is 200 high and the entries take 90, the list loses 110; with longer
        // entries it keeps its height.
        var bare = window.Size.Y - height;
        if (bare > 0 && list!.Transform is RectTransform whole) whole.Size -= new Vector2(0, bare);
    }

    void FindRoom(RectTransform list, RectTransform screen)
    {
        Rect room = screen.Rect, own = screen.BoundsOf((RectTransform)Transform), open = screen.BoundsOf(list);
        // Lower edge of the list when mirrored about the control's middle: a control from 100 to
        // 130 and a list from 20 to 100 give 130, so the list would reach up to 210.
        var turned = own.Y + own.Max.Y - open.Max.Y;
        bool fits = open.Y >= room.Y && open.Max.Y <= room.Max.Y, fitsTurned = turned >= room.Y && turned + open.Height <= room.Max.Y;
        if (!fits && fitsTurned) list.Position += screen.ToWorld(new Vector3(0, turned, 0)) - screen.ToWorld(new Vector3(0, open.Y, 0));
    }

    void Prepare(Toggle toggle, int number)
    {
        // Without options the pattern is still there as entry 0 and is switched off here.
        toggle.Object.SetActive(number < Options.Count);
        if (number >= Options.Count) return;
        if (toggle.Object.GetInChildren<TextGraphic>(true) is { } label) label.Text = Options[number];
        // Comes before the handler is added, so marking the current option can't choose it or
        // close the list.
        toggle.SetSilently(number == value);
        // Runs for switching off as well: picking the current option again leaves the value alone
        // but closes the list.
        toggle.OnChanged.Add(_ =>
        {
            Value = number;
            Close();
        });
    }

    void ShowCaption()
    {
        if (Object is not null && Caption is { } caption) caption.Text = value >= 0 && value < Options.Count ? Options[value] : "";
    }

    static void Raise(SceneObject o, int order)
    {
        var canvas = o.GetOrAdd<Canvas>();
        (canvas.OverrideSorting, canvas.SortingOrder) = (true, order);
        o.GetOrAdd<CanvasHits>();
    }
}
