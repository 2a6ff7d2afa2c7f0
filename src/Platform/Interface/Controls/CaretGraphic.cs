/*
 * Draws plain quads over a text from the caret and anchor that Show stores. Positions come from
 * the text's line layout and pass through FromLines. Nothing is drawn before Show, without focus
 * or once the text is destroyed.
 */
using System.Numerics;
using Platform.Maths;

namespace Platform.Interface;

/// <summary>The caret and the selected area of an input field.</summary>
sealed class CaretGraphic : Graphic
{
    static readonly Color32 selected = new(110, 160, 220, 110);

    TextGraphic? text;
    int caret, anchor;
    bool shown;

    public CaretGraphic() => TakesHits = false;

    public bool IsLit { get; set => SetLook(ref field, value); }

    public void Show(TextGraphic over, bool focused, int caretAt, int anchorAt)
    {
        (text, shown, caret, anchor) = (over, focused, caretAt, anchorAt);
        SetVerticesDirty();
    }

    protected override void OnPopulateMesh(MeshBuilder mesh)
    {
        if (!shown || text is not { IsDestroyed: false }) return;
        var lines = text.Lines;
        Vector4 uv = new(0, 0, 1, 1);
        if (caret != anchor)
        {
            int start = System.Math.Min(caret, anchor), end = System.Math.Max(caret, anchor);
            // One quad a line: the first starts at the selection's start, the last stops at its
            // end, and lines between are covered whole; within a single line both limits apply.
            for (int line = lines.LineOf(start), last = lines.LineOf(end); line <= last; line++)
            {
                var at = lines.Lines[line];
                var left = line == lines.LineOf(start) ? lines.CaretAt(start).X : at.Left;
                var right = line == last ? lines.CaretAt(end).X : at.Left + at.Width;
                var min = text.FromLines(new Vector2(left, at.Top - lines.LineHeight));
                mesh.AddQuad(min, min + new Vector2(right - left, lines.LineHeight), uv, selected);
            }
        }
        // Only the caret depends on IsLit; the selection above stays.
        if (!IsLit) return;
        var top = text.FromLines(lines.CaretAt(caret));
        mesh.AddQuad(top - new Vector2(0, lines.LineHeight), top + new Vector2(2, 0), uv, text.Color);
    }
}
