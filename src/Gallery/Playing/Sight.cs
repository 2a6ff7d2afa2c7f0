using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using System.Text;
using Platform.Core;
using Platform.Interface;

namespace Gallery.Playing;

/// <summary>What a player sees of the interface, and can touch.</summary>
static class Sight
{
    /// <summary>Of the topmost panel; empty when there is none.</summary>
    public static string Top => PanelKeys.Topmost()?.panelKey ?? "";

    /// <summary>Where to touch the first element with one of these keys.</summary>
    public static Vector2? Place(IPanel panel, params string[] keys)
    {
        foreach (var part in panel.Object.AllInChildren<Graphic>())
            if (part.TakesHits && KeyOf(part) is { } key && keys.Contains(key) && CanTouch(part)) return Hand.CenterOf(part);
        return null;
    }

    /// <summary>As in "Button_Confirm" or "Area_Next_2".</summary>
    public static string? KeyOf(Component part) => part.Name.Split('_') is [_, var key, ..] ? key : null;

    /// <summary>Nothing lies over its middle.</summary>
    public static bool CanTouch(Component part) =>
        HitTest.First(Hand.CenterOf(part), out _) is { } hit && (hit.Object == part.Object || hit.Transform.IsUnder(part.Transform));

    /// <summary>All that answers a touch, in the order in which it is drawn.</summary>
    public static IEnumerable<Transform> Touchable(IPanel panel) => panel.Object.AllInChildren<Script>()
        .Where(part => part is UIEventListener { onClick: not null } or UIEventListener { onClickWithData: not null } or Selectable { IsUsable: true })
        .Select(part => part.Transform).Distinct().Where(part => part is RectTransform && part != panel.Transform && CanTouch(part));

    /// <summary>Every word that shows in the panel, and how many pictures: two looks with the same are the same to a player.</summary>
    public static string Words(IPanel panel)
    {
        StringBuilder words = new();
        foreach (var label in panel.Object.AllInChildren<Label>()) words.Append(label.Text).Append('|');
        if (UGUIRoot.Inst.OrNull() is { UIMessageNode: { } notes })
            foreach (var label in notes.Object.AllInChildren<Label>()) words.Append(label.Text).Append('|');
        return words.Append(panel.Object.AllInChildren<Graphic>().Count).ToString();
    }

    /// <summary>The words of a part in one line.</summary>
    public static string Read(Transform part) => string.Join(" · ", part.Object.AllInChildren<Label>().Select(label => label.Text.Replace('\n', ' ')).Where(text => text != ""));
}
