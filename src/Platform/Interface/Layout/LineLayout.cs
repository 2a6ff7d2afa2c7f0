/*
 * Lays children out in a row or column, one axis at a time. Measure adds up the children's wishes
 * along the line and takes the largest across it; Arrange measures again, works out how far the
 * children give way or grow, and places them one by one. Both get a child's wishes from Ask, so
 * the controls and expands switches count the same in measuring and in placing. RowLayout and
 * ColumnLayout differ only in the axis that IsColumn picks as the line.
 */
using System;

namespace Platform.Interface;

/// <summary>Children one after the other.</summary>
public abstract class LineLayout : LayoutGroup
{
    public float Spacing { get; set => Set(ref field, value); }
    /// <summary>Set the children's width to what they ask for; else they keep their own.</summary>
    public bool ControlsWidth { get; set => Set(ref field, value); }
    public bool ControlsHeight { get; set => Set(ref field, value); }
    /// <summary>Share room that is left over among the children.</summary>
    public bool ExpandsWidth { get; set => Set(ref field, value); }
    public bool ExpandsHeight { get; set => Set(ref field, value); }

    /// <summary>
    /// Where this equals the vertical argument, the axis in question runs along the line; otherwise
    /// it runs across.
    /// </summary>
    private protected abstract bool IsColumn { get; }

    private protected override LayoutValues Measure(bool vertical)
    {
        float min = 0, preferred = 0, flexible = 0;
        foreach (var child in Children)
        {
            var v = Ask(child, vertical);
            if (vertical == IsColumn) (min, preferred, flexible) = (min + v.Min, preferred + v.Preferred, flexible + v.Flexible);
            else (min, preferred, flexible) = (Math.Max(min, v.Min), Math.Max(preferred, v.Preferred), Math.Max(flexible, v.Flexible));
        }
        // Gaps lie only between children: three with a spacing of 4 need 8. Max keeps an empty
        // group from a negative gap.
        var around = PaddingOf(vertical) + (vertical == IsColumn ? Spacing * Math.Max(0, Children.Count - 1) : 0);
        return new LayoutValues(min + around, preferred + around, flexible);
    }

    private protected override void Arrange(bool vertical)
    {
        var controls = vertical ? ControlsHeight : ControlsWidth;
        var room = InnerSize(vertical);
        if (vertical != IsColumn)
        {
            foreach (var child in Children)
            {
                var v = Ask(child, vertical);
                // Across the line each child is sized alone. In a room of 50, one asking for 20 to
                // 30 gets 30, or 50 if it is flexible. Clamp throws when Min lies above Preferred.
                var size = v.Flexible > 0 ? Math.Max(v.Min, room) : Math.Clamp(room, v.Min, v.Preferred);
                Put(child, vertical, StartOf(vertical, size), controls ? size : null);
            }
            return;
        }

        var wanted = Measure(vertical);
        // The measured sums include the padding, so it is added back to the room before comparing.
        // A minimum of 100, a preferred 200 and 150 to fill give a squeeze of 0.5.
        float padding = PaddingOf(vertical), spare = room + padding - wanted.Preferred;
        // Between the smallest and the preferred size all children give way by the same share.
        var squeeze = wanted.Preferred > wanted.Min ? Math.Clamp((room + padding - wanted.Min) / (wanted.Preferred - wanted.Min), 0, 1) : 1;
        // Spare room for each unit of flexibility: 60 spare over a total of 3 gives 20. Spare room
        // also means a squeeze of 1, so growth starts from the preferred sizes.
        var stretch = spare > 0 && wanted.Flexible > 0 ? spare / wanted.Flexible : 0;
        var at = StartOf(vertical, stretch > 0 ? room : Math.Min(wanted.Preferred - padding, Math.Max(room, wanted.Min - padding)));
        foreach (var child in Children)
        {
            var v = Ask(child, vertical);
            var size = v.Min + (v.Preferred - v.Min) * squeeze + v.Flexible * stretch;
            // A child that keeps its size is aligned within its slot: the alignment's row or
            // column, 0 to 2, is halved to a share of the slack. In a slot of 100, a child of 40
            // in the middle moves by 30.
            if (controls) Put(child, vertical, at, size);
            else Put(child, vertical, at + (size - Own(child, vertical)) * ((vertical ? (int)ChildAlignment / 3 : (int)ChildAlignment % 3) / 2f), null);
            at += size + Spacing;
        }
    }

    LayoutValues Ask(RectTransform child, bool vertical)
    {
        bool controls = vertical ? ControlsHeight : ControlsWidth, expands = vertical ? ExpandsHeight : ExpandsWidth;
        var own = Own(child, vertical);
        // With equal Min and Preferred, an uncontrolled child's slot cannot be squeezed below its
        // present size.
        var v = controls ? LayoutValues.Of(child, vertical) : new LayoutValues(own, own, 0);
        return expands ? v with { Flexible = Math.Max(1, v.Flexible) } : v;
    }

    static float Own(RectTransform child, bool vertical) => vertical ? child.Size.Y : child.Size.X;
}

public sealed class RowLayout : LineLayout
{
    private protected override bool IsColumn => false;
}

public sealed class ColumnLayout : LineLayout
{
    private protected override bool IsColumn => true;
}
