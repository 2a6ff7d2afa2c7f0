/*
 * Shows one great skill from near, in rounds of 3.2 seconds with the blow at 1.4. The lancer's
 * Cues drive his clips, his lift and the effects of the thrust, while the dragon's Cues answer the
 * blow and also time the skill's name on the canvas. The other figures only fill the scene with
 * clips of their own. Numbers over the dragon and the archer need Cues on both, so the signs come
 * after the cues.
 */
using System.Numerics;
using Gallery.Skins;
using Platform.Animation;
using Platform.Core;
using Platform.Graphics;
using Platform.Interface;
using Platform.Maths;
using Platform.World;
using static Gallery.Look.Props;

namespace Gallery.Look;

/// <summary>Seen from near: the lancer's great thrust, with his battle soul behind him.</summary>
public sealed class GreatSkill : PaintedScene
{
    /// <summary>Seconds into each round.</summary>
    const float Strike = 1.4f;

    public override string Title => "麒麟破阵 · a great skill";

    protected override void Build()
    {
        base.Build();
        // Replaces the view that the base has just taken from the landscape; the eye exists only
        // after base.Build.
        Look(Seen(-.28f, 4.78f, 7.87f), new(23, 186, 0));
        SceneObject dragon = Figure("Monster/InkDragon", 4.7f, -2.7f, -64), lancer = Figure("Hero/Lancer", -.35f, .35f, 111, ("Glaive", "R"));
        dragon.Add<Cues>().Play(0, "astd").Play(Strike + .04f, "injured").Play(2.6f, "astd");
        SceneObject hit = Add("Effect/hit").At(1.95f, 1.3f, -.55f), thrust = Add("Effect/thrust").At(.18f, .25f, .14f);
        hit.Transform.LocalScale = new(1.25f);
        // Figure turns by the negative of its argument, so -111 lines the free-standing thrust up
        // with the lancer's 111.
        thrust.Transform.EulerAngles = new(0, -111, 0);
        // The block changes the line for this one renderer and leaves the shared material as it
        // is.
        PropertyBlock wide = new();
        wide.Set("_Line", new Vector4(4.4f, .26f, .1f, .25f));
        thrust.GetInChildren<Renderer>()!.SetBlock(wide);
        var great = lancer.Add<Cues>();
        // He stays down until 0.9, is .42 high at the blow at 1.4, and stands again at 2.2.
        great.Height = Curve.Parse("0 0; 0.9 0 0 0; 1.4 0.42 0 0; 1.9 0.3; 2.2 0; 3.2 0");
        // The rings show from .4 to 2.6, the thrust from 1.34 to 2.34 and the hit from 1.4 to 2.4.
        great.Play(0, "soul_start").Play(.6f, "soul_loop").Play(Strike - .22f, "soul_end").Play(2.5f, "astd")
            .Show(.4f, Rising(lancer, 2, 3, 4), 2.2f).Show(Strike - .06f, thrust, 1).Show(Strike, hit, 1);

        var soul = Figure("Soul/Qilin", -1.5f, -2.2f, 62);
        Material gold = new(Shader.Find("CharacterShader_Rim_Alpha")!);
        gold.Set("_RimColor", Color.Parse("C98A1C"));
        soul.GetInChildren<SkinnedRenderer>()!.SharedMaterials = [gold];
        soul.Get<AnimController>()!.Play("std");
        // Figure puts everything at height 0, so the soul is raised afterwards.
        soul.Transform.Position += new Vector3(0, .35f, 0);

        var guardian = Figure("Hero/Guardian", 2, 1.1f, 62, ("TortoiseShield", "L"), ("RibbedRod", "R"));
        var dancer = Figure("Hero/BladeDancer", -3.45f, -2.5f, 84, ("ThinSword", "R"));
        var scribe = Figure("Hero/Scribe", -2.75f, .6f, 40, ("GreatBrush", "R"));
        var archer = Figure("Hero/Archer", -2, 1.95f, 118);
        var wolf = Figure("Monster/InkWolf", .7f, 1.75f, -70);
        Standing(guardian, .72f, 2, 2, 3);
        Standing(dancer, .55f, 2, 3);
        guardian.Add<Cues>().Play(0, "astd");
        dancer.Add<Cues>().Play(0, "arun");
        scribe.Add<Cues>().Play(0, "skill1").Play(1.3f, "astd");
        // Starting at .97 shows the clip nearly at its end, so both lie there from the beginning.
        // No cue gives them another clip.
        foreach (var fallen in (SceneObject[])[archer, wolf]) fallen.Get<AnimController>()!.Play("died", 0, .97f);
        // These Cues also carry the healing number below, which could not be shown without them.
        archer.Add<Cues>().Show(.5f, Add("Effect/heal", archer), 2.2f);
        Add("Effect/death", wolf);

        Overhead signs = new(Root, Eye);
        signs.Name(lancer, "顾长川", .74f, isSteered: true);
        signs.Name(guardian, "沈磐", .31f);
        signs.Name(dancer, "裴惊鸿", .88f);
        signs.Name(scribe, "云笺", .86f);
        // The tag hangs at .9 instead of the usual 2.25, since he lies on the ground.
        signs.Name(archer, "燕疏", .08f, .9f);
        dragon.Get<Cues>()!.Show(Strike - .5f, Cry(), .95f);
        signs.Critical(dragon, Strike + .02f, "46920", new(2.7f, 3.5f, 1.6f));
        signs.Healing(archer, Strike, "+1520", new(-.9f, 1.1f, 0));
        BattleScreen.Show(Root);
        // Both are on from 1.4 to 2.34 seconds of a round.
        WaitUntil("the thrust meets the dragon", () => hit.ActiveSelf && thrust.ActiveSelf, 30);
        WaitUntil("it is over", () => !hit.ActiveSelf, 30);
    }

    // The skill's name, written down the left side.
    SceneObject Cry()
    {
        // Fixed to the canvas's upper left corner, then moved 135 to the right and 138 down.
        var cry = Add("UI/Battle/Cry", Root);
        ((RectTransform)cry.Transform).Place(Vector2.UnitY, new(135, -138), new(138, 495));
        return cry;
    }
}
