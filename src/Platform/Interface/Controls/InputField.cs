using System;
using System.Numerics;
using Platform.Core;
using Platform.Devices;

namespace Platform.Interface;

/// <summary>A text that the player types, on one line or several.</summary>
public class InputField : Selectable, IBeginDragHandler, IDragHandler, IEndDragHandler, IPointerClickHandler, IUpdateSelectedHandler, IDeselectHandler
{
    const float BlinkSeconds = 0.5f;
    /// <summary>Within which a second press chooses the whole line, and pixels between both.</summary>
    const float DoubleSeconds = 0.4f, DoublePixels = 10;

    readonly TextEditor editor;
    CaretGraphic? caret;
    string before = "";
    float blinkStart, pressedAt = float.MinValue;
    Vector2 pressed;
    // How far the text is moved in its window.
    Vector2 scroll;

    public InputField() => editor = new TextEditor(this);

    public string Text { get => editor.Text; set => SetText(value ?? ""); }
    /// <summary>Shows what is typed; inside an object with a mask if long texts should scroll.</summary>
    public TextGraphic? TextComponent { get => field.OrNull(); set; }
    /// <summary>Seen while there is no text.</summary>
    public Graphic? Placeholder { get => field.OrNull(); set; }
    public bool MultiLine { get; set; }
    /// <summary>UTF-16 units; 0 for any number.</summary>
    public int CharacterLimit { get; set; }
    public bool IsPassword { get; set; }
    public bool ReadOnly { get; set; }
    /// <summary>Chooses its whole text when the keys come to it, so that what is typed takes its place.</summary>
    public bool SelectsAll { get; set; }
    /// <summary>Escape takes nothing back that was typed.</summary>
    public bool KeepsText { get; set; }
    public Signal<string> OnChanged { get; } = new();
    /// <summary>The keys went elsewhere, or enter was pressed on a single line.</summary>
    public Signal<string> OnEndEdit { get; } = new();

    /// <summary>Asked for each UTF-16 unit: the text so far, the place, the unit. Returns what to insert; '\0' refuses it.</summary>
    public Func<string, int, char, char>? OnValidateInput { get; set; }

    public bool IsFocused { get; private set; }
    /// <summary>Before which character the caret stands.</summary>
    [NotStored] public int CaretPosition { get => editor.Caret; set => editor.MoveTo(value, false); }

    /// <summary>Brings the keys here. A text that was set since they came is chosen like one that was there.</summary>
    public void Focus()
    {
        if (!IsUsable) return;
        if (IsFocused) OnSelect(InterfaceKeys.Event);
        else InterfaceEvents.Select(Object);
    }

    public override void OnSelect(PointerEvent e)
    {
        if (!IsUsable) return;
        IsFocused = true;
        before = Text;
        editor.MoveTo(SelectsAll ? 0 : Text.Length, false);
        editor.MoveTo(Text.Length, SelectsAll);
        Show();
    }

    public void OnDeselect(PointerEvent e)
    {
        if (!IsFocused) return;
        IsFocused = false;
        Show();
        OnEndEdit.Raise(Text);
    }

    public override void OnPointerDown(PointerEvent e)
    {
        var isChosen = IsFocused;
        var isDouble = !MultiLine && Time.RealNow - pressedAt < DoubleSeconds && Vector2.Distance(e.Position, pressed) < DoublePixels;
        base.OnPointerDown(e);
        if (e.Button != PointerButton.Left || !IsFocused) return;
        (pressedAt, pressed) = (Time.RealNow, e.Position);
        if (SelectsAll && !isChosen) return;
        editor.MoveTo(isDouble ? 0 : IndexAt(e), !isDouble && Screen.Input.HasShift);
        if (isDouble) editor.MoveTo(Text.Length, true);
        Show();
    }

    // Takes the click, or it would reach a button behind the field.
    public void OnPointerClick(PointerEvent e) { }
    public void OnBeginDrag(PointerEvent e) { }
    public void OnEndDrag(PointerEvent e) { }

    public void OnDrag(PointerEvent e)
    {
        if (e.Button != PointerButton.Left || !IsFocused) return;
        editor.MoveTo(IndexAt(e), true);
        Show();
    }

    public void OnUpdateSelected(PointerEvent e)
    {
        if (!IsFocused) return;
        e.IsUsed = true;
        var input = Screen.Input;
        var old = Text;
        int oldCaret = editor.Caret, oldAnchor = editor.Anchor;
        if (!ReadOnly)
            for (var i = 0; i < input.Typed.Count; i++) editor.Insert(input.Typed[i]);
        editor.TakeKeys(input);
        if (Text != old) OnChanged.Raise(Text);
        if (input.WentDown(Key.Escape))
        {
            // With nothing to take back the key is still good for the panel.
            e.IsUsed = Text != before && !ReadOnly;
            if (e.IsUsed && !KeepsText) SetText(before);
            InterfaceEvents.Select(null);
        }
        else if (!MultiLine && input.Confirms) InterfaceEvents.Select(null);
        else if (Text != old || editor.Caret != oldCaret || editor.Anchor != oldAnchor) Show();
    }

    protected internal override void OnEnable()
    {
        base.OnEnable();
        if (TextComponent is not { } text) return;
        text.ReadsTags = false;
        text.Wraps = MultiLine;
        Show();
    }

    protected internal override void OnDisable()
    {
        base.OnDisable();
        OnDeselect(null!);
    }

    protected internal override void OnLateUpdate()
    {
        if (IsFocused && caret is { } c) c.IsLit = (int)((Time.RealNow - blinkStart) / BlinkSeconds) % 2 == 0;
    }

    void SetText(string text)
    {
        if (CharacterLimit > 0 && text.Length > CharacterLimit) text = text[..CharacterLimit];
        if (text == Text) return;
        editor.Text = text;
        Show();
        if (Object is not null && IsRunning) OnChanged.Raise(text);
    }

    int IndexAt(PointerEvent e) => TextComponent is { } text && text.RectTransform.ScreenToLocal(e.Position, e.PressCamera, out var p)
        ? Math.Min(text.Lines.IndexAt(text.ToLines(p)), Text.Length) : Text.Length;

    void Show()
    {
        if (Object is null || !IsRunning || TextComponent is not { } text) return;
        text.Text = IsPassword ? new string('●', Text.Length) : Text;
        if (Placeholder is { } placeholder) placeholder.Enabled = Text.Length == 0;
        blinkStart = Time.RealNow;
        if (caret.OrNull() is null)
        {
            if (!IsFocused) return;
            // Below the text and as large, so that both share one space and one mask.
            caret = SceneObject.Create<RectTransform>("Caret", text.Transform).Add<CaretGraphic>();
            caret.RectTransform.Pivot = text.RectTransform.Pivot;
            caret.RectTransform.Stretch();
        }
        caret!.Show(text, IsFocused, editor.Caret, editor.Anchor);
        if (text.Transform.Parent is RectTransform window) KeepInSight(text, window.Size);
    }

    // Moves a text that is longer than its window until the caret can be seen.
    void KeepInSight(TextGraphic text, Vector2 window)
    {
        var lines = text.Lines;
        Vector2 point = lines.CaretAt(editor.Caret), next = default;
        if (IsFocused && !MultiLine && lines.Width > window.X)
        {
            float left = lines.Lines[0].Left, room = window.X - 2;
            next.X = Math.Clamp(scroll.X, -point.X, room - point.X);
            next.X = Math.Clamp(next.X, room - left - lines.Width, -left);
        }
        if (IsFocused && MultiLine && lines.Height > window.Y)
        {
            next.Y = Math.Clamp(scroll.Y, -point.Y + Math.Min(0, lines.LineHeight - window.Y), -point.Y);
            next.Y = Math.Clamp(next.Y, 0, lines.Height - window.Y);
        }
        text.RectTransform.AnchoredPosition += next - scroll;
        scroll = next;
    }
}
