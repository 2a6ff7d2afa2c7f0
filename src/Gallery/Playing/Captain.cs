using System;
using System.Collections.Generic;
using System.Linq;
using Platform.Core;
using Platform.Interface;

namespace Gallery.Playing;

/// <summary>Leads a battle by what the screen shows: casts each disc at once, and keeps souls for the tree of a combined skill where one grows.</summary>
sealed class Captain(OwnGame game)
{
    /// <summary>Seconds between two touches, and until a soul that was called has lit its sign.</summary>
    const float Pause = .15f, SoulTime = 3;
    /// <summary>Units; souls have the largest discs.</summary>
    const float SoulSize = 70;

    float next, called;

    /// <summary>Trees that had a leaf lit.</summary>
    public int Trees { get; private set; }
    bool isLit;

    public void Look(IPanel panel, bool hasTrees)
    {
        var tree = panel.Transform.Find("Tree")!;
        var isOpen = tree.Object.ActiveInHierarchy;
        var leaf = isOpen && ((int[])[3, 4, 6, 7]).Any(i => IsLit(tree.Find("Node" + i)!));
        if (leaf && !isLit) Trees++;
        isLit = leaf;
        if (game.Hand.IsBusy || Time.RealNow >= next - Pause && Time.RealNow < next) return;
        next = Time.RealNow + Pause;
        var wanted = isOpen ? Wanted(tree).ToHashSet() : [];
        foreach (var disc in panel.Object.AllInChildren<Graphic>())
        {
            if (!disc.TakesHits || !disc.Name.StartsWith("Disc", StringComparison.Ordinal) || !Sight.CanTouch(disc)) continue;
            if (hasTrees && disc.RectTransform.SizeDelta.X > SoulSize)
            {
                if (!wanted.Contains(disc.Transform.Find("Sign")!.Object.Get<Label>()!.Text) || Time.RealNow >= called && Time.RealNow < called + SoulTime) continue;
                called = Time.RealNow;
            }
            game.Hand.Click(disc);
            return;
        }
    }

    /// <summary>Signs that a fitting soul would light now.</summary>
    static IEnumerable<string> Wanted(Transform tree)
    {
        for (var i = 1; i <= 7; i++)
        {
            var node = tree.Find("Node" + i)!;
            if (!IsLit(node) && node.Object.Get<CanvasGroup>()!.Alpha == 1) yield return node.Find("Sign")!.Object.Get<Label>()!.Text;
        }
    }

    static bool IsLit(Transform node) => node.Object.Get<Image>()!.Sprite.OrNull() is { Name: "Seal" or "UI/Skin#Seal" };
}
