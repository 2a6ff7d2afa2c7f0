/*
 * Gathers the wishes of the running layout elements on one object into a single answer for an
 * axis.
 */
using System;

namespace Platform.Interface;

/// <summary>What a rectangle asks for along one axis.</summary>
readonly record struct LayoutValues(float Min, float Preferred, float Flexible)
{
    public static LayoutValues Of(RectTransform rect, bool vertical)
    {
        float min = Read(rect, vertical, 0), preferred = Read(rect, vertical, 1);
        // A preferred size below the minimum is raised to it.
        return new LayoutValues(min, Math.Max(min, preferred), Read(rect, vertical, 2));
    }

    static float Read(RectTransform rect, bool vertical, int which)
    {
        // Stays 0 when no element says anything.
        float best = 0;
        var priority = int.MinValue;
        var components = rect.Object.Components;
        for (var i = 0; i < components.Count; i++)
        {
            if (components[i] is not ILayoutElement e || !components[i].IsRunning || e.LayoutPriority < priority) continue;
            var value = which switch
            {
                0 => vertical ? e.MinHeight : e.MinWidth,
                1 => vertical ? e.PreferredHeight : e.PreferredWidth,
                _ => vertical ? e.FlexibleHeight : e.FlexibleWidth,
            };
            // Skipped before the priority is raised, so a silent element does not hide a lower one
            // that speaks.
            if (value < 0) continue;
            // At equal priority the larger wins: 120 and 100 give 120, but 80 at a higher priority
            // replaces both, whatever the order of components.
            best = e.LayoutPriority > priority ? value : Math.Max(best, value);
            priority = e.LayoutPriority;
        }
        return best;
    }
}
