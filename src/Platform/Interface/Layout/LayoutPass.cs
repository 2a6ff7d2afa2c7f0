using Platform.Core;

namespace Platform.Interface;

/// <summary>Lays out one rectangle with its tree: all widths first, since heights follow from them.</summary>
sealed class LayoutPass(RectTransform root) : ICanvasElement
{
    public Transform Transform => root;
    public bool IsDestroyed => root.IsDestroyed;

    public void Rebuild(CanvasPhase phase)
    {
        if (phase != CanvasPhase.Layout) return;
        Calculate(root, false);
        Control(root, false);
        Calculate(root, true);
        Control(root, true);
    }

    // Children first: a group adds up what they want.
    static void Calculate(Transform at, bool vertical)
    {
        if (!TakesPart(at)) return;
        for (var i = 0; i < at.ChildCount; i++) Calculate(at.Child(i), vertical);
        var components = at.Object.Components;
        for (var i = 0; i < components.Count; i++)
        {
            if (components[i] is not ILayoutElement element || !components[i].IsRunning) continue;
            if (vertical) element.CalculateLayoutInputVertical();
            else element.CalculateLayoutInputHorizontal();
        }
    }

    // Parents first, and its own size before the children that fill it.
    static void Control(Transform at, bool vertical)
    {
        if (!TakesPart(at)) return;
        for (var pass = 0; pass < 2; pass++)
        {
            var components = at.Object.Components;
            for (var i = 0; i < components.Count; i++)
            {
                if (components[i] is not ILayoutController controller || !components[i].IsRunning) continue;
                if (controller is ILayoutSelfController != (pass == 0)) continue;
                if (vertical) controller.SetLayoutVertical();
                else controller.SetLayoutHorizontal();
            }
        }
        for (var i = 0; i < at.ChildCount; i++) Control(at.Child(i), vertical);
    }

    // Below an object that neither asks nor arranges, layouts are roots of their own and wait for themselves.
    static bool TakesPart(Transform at)
    {
        if (!at.Object.ActiveInHierarchy) return false;
        var components = at.Object.Components;
        for (var i = 0; i < components.Count; i++)
            if (components[i] is ILayoutController or ILayoutElement && components[i].IsRunning) return true;
        return false;
    }
}
