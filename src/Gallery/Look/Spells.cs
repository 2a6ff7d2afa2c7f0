/*
 * Lays out effects in a grid, one for each name, and restarts them in every round of their Cues. A
 * derived scene changes only the names and the columns, and the spacing follows from these. The
 * eye must be placed before the loop, because each label's place is found by projecting its effect
 * through it.
 */
using System.Collections.Generic;
using System.Numerics;
using Platform.Core;
using Platform.Text;

namespace Gallery.Look;

/// <summary>Effects over and over, each with its name.</summary>
public class Spells : PaintedScene
{
    protected virtual int Columns => 10;

    protected virtual string[] Names { get; } =
    [
        "slash", "thrust", "hit", "heal", "shield", "stun", "poison", "burn", "bleed", "strong", "birth", "death", "soul", "target",
        "range_circle", "range_rect", "arrow", "crane", "SoulRings_3", "SoulRings_9", "dust", "travel", "hate", "cage", "expose", "guard", "mark4", "hush",
    ];

    public override string Title => "法术 · effects";

    protected override void Build()
    {
        base.Build();
        // The bare grid needs neither terrace nor ground, and both are only switched off.
        Ground.Transform.Find("Terrace")!.Object.SetActive(false);
        Ground.Transform.Find("Ground")!.Object.SetActive(false);
        (Ground.Radius, Ground.MistReach) = (60, new(100, 200, 0));
        Look(new(0, 10.5f, 17), new(32, 180, 0));

        List<SceneObject> shown = [];
        for (var i = 0; i < Names.Length; i++)
        {
            var effect = Props.Add("Effect/" + Names[i]);
            // The row is 19.2 wide for any number of columns. With ten, index 13 is column 3 of
            // row 1: x 2.88, z 1.84. The eye looks back along z, so a larger x lies further left.
            effect.Transform.Position = new(((Columns - 1) / 2f - i % Columns) * 19.2f / Columns, 0, (i / Columns - .6f) * 4.6f);
            effect.Transform.EulerAngles = new(0, -75, 0);
            if (Names[i] == "range_rect") effect.Transform.LocalScale = new(1, 1, 2.6f);
            if (Names[i].StartsWith("SoulRings", System.StringComparison.Ordinal)) AddRings(effect);
            // The cue sits on an object of its own, outside the effect it switches off and on.
            new SceneObject("Again").Add<Cues>().At(.1f, () =>
            {
                effect.SetActive(false);
                effect.SetActive(true);
            });
            shown.Add(effect);
            // The viewport counts from the bottom and the page from the top, hence 1 - Y. Taking
            // off 120, half the label's width, centres it under the effect.
            var at = Eye.WorldToViewport(effect.Transform.Position);
            Text(Root, Names[i], at.X * Page.X - 120, (1 - at.Y) * Page.Y + 33, 240, 36, 24, TextAlign.MiddleCenter);
        }
        Check("every name has its effect", () => shown.TrueForAll(static e => e.Transform.ChildCount > 0));
    }

    /// <summary>
    /// Neighbouring nodes share a colour in pairs: 1, 1, 2, 2 and so on to 5, then from 1 again.
    /// </summary>
    static void AddRings(SceneObject set)
    {
        var color = 0;
        foreach (var node in set.Transform)
            if (node.Name.StartsWith("Eff_", System.StringComparison.Ordinal))
                Props.Add($"Effect/Eff_Hero_SoulRing_Preview_{color++ / 2 % 5 + 1}", node.Object);
    }
}
