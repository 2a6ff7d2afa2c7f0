/*
 * Stages a fight that repeats in rounds of 3.2 seconds, the default length in Cues. Each fighter
 * and beast carries its own Cues, and the blows are timed as offsets from one constant, so they
 * meet around second 1.2. Foes, heroes and the scribe must be placed before the signs, because a
 * number over a fighter is shown through that fighter's Cues. At the end Build waits for the
 * moment of the blow and then for its effects to vanish.
 */
using Gallery.Skins;
using Platform.Animation;
using Platform.Core;
using Platform.Graphics;
using Platform.World;
using static Gallery.Look.Props;

namespace Gallery.Look;

/// <summary>Five heroes against a dragon and its beasts, again and again: everybody strikes in the same moment.</summary>
public sealed class Arena : PaintedScene
{
    /// <summary>Seconds into each round.</summary>
    const float Strike = 1.2f;

    SceneObject wolf = null!, struck = null!, boar = null!, dragon = null!, guardian = null!, dancer = null!, lancer = null!, archer = null!, scribe = null!;
    SceneObject hit = null!, slash = null!;

    public override string Title => "云栖墨台 · a fight above the mist";

    protected override void Build()
    {
        base.Build();
        AddFoes();
        AddFighters();
        AddScribe();
        AddSigns(new Overhead(Root, Eye));
        BattleScreen.Show(Root);

        PropertyBlock seen = new();
        // All three hold only from 1.2 to 1.38 seconds of a round: the slash shows from 1.12, the
        // hit from 1.2, and the glow above 1 lasts from 1.18 to 1.38.
        WaitUntil("all strike, and the struck wolf glows", () =>
        {
            struck.GetInChildren<SkinnedRenderer>()!.GetBlock(seen);
            return hit.ActiveSelf && slash.ActiveSelf && seen.GetFloat("_HitGlow") > 1;
        }, 30);
        // The hit goes last, at 2.2 seconds; the next slash comes at 1.12 of the following round.
        WaitUntil("the effects are over", () => !hit.ActiveSelf && !slash.ActiveSelf, 30);
    }

    void AddFoes()
    {
        wolf = Figure("Monster/InkWolf", -1.7f, .3f, -74);
        wolf.Add<Cues>().Play(0, "astd").Play(Strike - .35f, "skill1").Play(2.3f, "astd");
        struck = Figure("Monster/InkWolf", 4.95f, 1.9f, -80);
        // Cues sorts by time, so the glow may be written after the clips: it rises at 1.18,
        // between attack3 at 1.1 and injured at 1.4.
        struck.Add<Cues>().Play(0, "astd").Play(Strike - .1f, "attack3").Play(Strike + .2f, "injured").Play(2.2f, "astd")
            .At(Strike - .02f, () => Glow(struck, 2.5f)).At(Strike + .18f, () => Glow(struck, 1));
        boar = Figure("Monster/RockBoar", .18f, 2.8f, -84);
        boar.Add<Cues>().Play(0, "arun");
        dragon = Figure("Monster/InkDragon", 4.5f, -3, -62);
        // It draws back to bite, and is struck before it can.
        dragon.Add<Cues>().Play(0, "astd").Play(Strike - .08f, "attack1").Play(Strike + .14f, "injured").Play(2.2f, "astd");
    }

    void AddFighters()
    {
        guardian = Figure("Hero/Guardian", .95f, .35f, 50, ("TortoiseShield", "L"), ("RibbedRod", "R"));
        guardian.Add<Cues>().Play(0, "astd").Play(Strike + .3f, "attack2").Play(2.5f, "astd");
        // Three rings, with radii .72, .88 and 1.04.
        Standing(guardian, .72f, 2, 2, 3);

        dancer = Figure("Hero/BladeDancer", 0, -1.4f, 78, ("ThinSword", "R"));
        // A child of the dancer, so the slash rises with her leap.
        slash = Add("Effect/slash", dancer);
        slash.Transform.LocalPosition = new(0, .5f, .1f);
        var leap = dancer.Add<Cues>();
        // Height over the seconds of the round: on the ground until 0.8, at 1.7 by 1.2, down again
        // at 1.65. The peak is typed as a number, so it has to be moved by hand when Strike
        // changes. Beginning and ending at 0 keeps the rounds joined without a jump.
        leap.Height = Curve.Parse("0 0; 0.8 0 0 0; 1.2 1.7 0 0; 1.65 0 -2 0; 3.2 0");
        leap.Play(0, "astd").Play(Strike - .32f, "soul_end").Play(2.3f, "astd").Show(Strike - .08f, slash, 1);

        lancer = Figure("Hero/Lancer", 1.75f, 2.2f, 80, ("Glaive", "R"));
        // Without a parent the hit stays at this spot beside the struck wolf, while the thrust
        // below belongs to the lancer.
        hit = Add("Effect/hit").At(4.25f, 1.02f, 2.05f);
        lancer.Add<Cues>().Play(0, "astd").Play(Strike - .3f, "attack1").Play(2.2f, "astd").Show(Strike - .04f, Add("Effect/thrust", lancer), 1).Show(Strike, hit, 1);
        Standing(lancer, .66f, 2, 3, 4);

        archer = Figure("Hero/Archer", -2.65f, 2.6f, 78, ("TallBow", "L"));
        // The arrow leaves at 1.3 and flies for .14 seconds, ending just before the boar at x .18.
        archer.Add<Cues>().Play(0, "astd").Play(Strike - .2f, "attack1").Play(2.2f, "astd")
            .Send(Strike + .1f, Add("Effect/arrow"), Seen(-2, 1.25f, 2.6f), Seen(-.2f, .8f, 2.75f), .14f);
        Standing(archer, .62f, 1, 2, 3);
    }

    // Her battle soul stands behind her and sends a small one of its kind.
    void AddScribe()
    {
        scribe = Figure("Hero/Scribe", -4, .05f, 48, ("GreatBrush", "R"));
        SceneObject crane = Add("Effect/crane"), soul = Figure("Soul/SpiritCrane", -4.8f, -2.2f, 30);
        crane.GetInChildren<AnimController>()!.Play("arun");
        // Five colours choose the set SoulRings_5, seen from .5 to 2.5. The crane sets out at .9
        // and arrives at 1.5, when Send hides it until the next round.
        scribe.Add<Cues>().Play(0, "soul_start").Play(.64f, "soul_loop").Play(2.3f, "soul_end").Show(.5f, Rising(scribe, 1, 2, 3, 4, 5), 2)
            .Send(Strike - .3f, crane, Seen(-3.1f, 1.5f, .3f), Seen(-.75f, 2.3f, -.1f), .6f);
        soul.GetInChildren<SkinnedRenderer>()!.SharedMaterials = [new Material(Shader.Find("CharacterShader_Rim_Alpha")!)];
        (soul.Transform.LocalScale, soul.Transform.Position) = (new(.94f), Seen(-4.8f, -.25f, -2.2f));
        soul.Get<AnimController>()!.Play("soul_loop");
    }

    void AddSigns(Overhead signs)
    {
        signs.Name(guardian, "沈磐", .62f);
        signs.Name(dancer, "裴惊鸿", .88f);
        signs.Name(lancer, "顾长川", .74f, isSteered: true);
        signs.Name(scribe, "云笺", .93f, 2.5f);
        signs.Name(archer, "燕疏", .55f);
        signs.Name(wolf, "墨影狼", .81f, 1.9f, true);
        signs.Name(boar, "岩鬃彘", .44f, 1.7f, true);
        signs.Name(struck, "角墨狼", .18f, 2.25f, true);
        // The numbers come .02 seconds after the blow, at 1.22.
        const float now = Strike + .02f;
        signs.Critical(struck, now, "18642", new(-.2f, 2.8f, 0));
        signs.Damage(dragon, now, "7205", 40, new(1.6f, 3.9f, 1.2f), 4);
        signs.Damage(wolf, now, "2310", 33, new(-.9f, 1.5f, 0), -5);
        signs.Healing(guardian, now, "+860", new(-.8f, 2.3f, 0));
    }
}
