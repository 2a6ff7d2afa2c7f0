/*
 * Gives the glaive bearer its look, weapon, clips and outfit. Dress places five loose strands: a
 * plume from the top of the head, two ribbons from the back of it and two coat tails from the
 * hips. Wear draws them and adds the bun, its metal band, the headband and the shoulder caps. Wear
 * expects all five strands to be set.
 */
using Figures.Clips;
using Figures.Shapes;
using static Figures.People.PersonBones;

namespace Figures.People.Heroes;

/// <summary>One long diagonal: a plume, the tails of a headband, a split coat, a glaive.</summary>
sealed class Lancer : Hero
{
    public override PersonLook Look { get; } = new()
    {
        Size = 1.07f, Bulk = .98f, Shoulder = .195f, Skin = Rgb("E6C4A2"), Robe = Rgb("3F5877"), Lining = Rgb("C9D0CE"), Trim = Rgb("E4E0D2"), Band = Rgb("8E9AA2"), Hem = Rgb("C9D0CE"), Split = true, Legs = Rgb("D9D2C2"),
        Boots = Rgb("2A3340"), Sash = Rgb("222A36"), Skirt = .5f, Flare = .14f, Folds = 5, FoldDepth = .14f,
    };

    public override IReadOnlyList<Weapon> Weapons { get; } = [People.Weapons.LongGlaive];
    public override IEnumerable<Clip<Pose>> Clips => LancerMoves.All;

    public override Dress Dress(Joints r)
    {
        // The plume's root lies inside the bun that Wear draws: .225 high, while the bun is
        // centred at .185 and reaches .06 up. Move one and the other has to follow, or the root
        // shows.
        Vector3 plume = r.AtHead(0, .225f, -.07f), knot = r.AtHead(0, .075f, -.15f), back = Unit(V(.12f, .1f, -1.6f));
        return new()
        {
            Hair = new(plume, plume + back * .12f + V(0, .09f, 0), plume + back * .3f + V(0, .07f, 0), plume + back * .46f + V(0, .01f, 0), plume + back * .62f - V(0, .09f, 0)) { Free = .5f, Flutter = .07f },
            RibbonR = new(Outfit.Waving(knot, back + V(-.15f, -.1f, 0), .72f, RibbonLength, .08f, 2.6f, .25f)) { Flutter = .1f, Free = .75f, Spring = 1.4f, Phase = 2 },
            RibbonL = new(Outfit.Waving(knot, back + V(.2f, .15f, 0), .82f, RibbonLength, .08f, .5f, .2f)) { Flutter = .1f, Free = .75f, Spring = 1.4f },
            TailR = new(Outfit.Waving(r.AtHip(-.09f, .06f, -.1f), V(-.12f, -.75f, -.75f), .78f, TailLength, .05f, -1, -.18f)) { Flutter = .08f, Free = .6f, Spring = 1.6f },
            TailL = new(Outfit.Waving(r.AtHip(.09f, .06f, -.1f), V(.12f, -.75f, -.75f), .78f, TailLength, .05f, 1, -.18f)) { Flutter = .08f, Free = .6f, Spring = 1.6f, Phase = 1.5f },
        };
    }

    public override void Wear(Outfit o, Dress d)
    {
        var r = o.R;
        o.Face.Hair(.5f);
        o.Shape.Part().Blob(r.AtHead(0, .185f, -.05f), V(.052f, .06f, .052f), Look.Hair, Head, around: 9, down: 7);
        o.Shape.Part().Loft([Band(.15f, .058f, .058f, -.05f, Steel), Band(.195f, .062f, .062f, -.05f, Steel)], 10);
        o.Lock(d.Hair!, [.045f, .06f, .054f, .034f, .004f], Look.Hair);
        o.Headband(White);
        o.Ribbon(d.RibbonR!, .03f, White);
        o.Ribbon(d.RibbonL!, .03f, White);
        foreach (var s in (int[])[-1, 1])
        {
            var (arm, shoulder, elbow) = s < 0 ? (ArmR, r.Shoulders.R, r.Arms.R.Joint) : (ArmL, r.Shoulders.L, r.Arms.L.Joint);
            // The cap sits .03 down the arm from the shoulder and is weighted half to the chest
            // and half to the arm, so it moves between the two when the arm lifts.
            o.Shape.Part().Blob(shoulder + Unit(elbow - shoulder) * .03f + V(0, .02f, 0), V(.105f, .085f, .105f), Rgb("7E878C"), Skin.Mix(Chest, arm, .5f),
                Arc(Vector3.UnitY, V(s * .6f, .8f, 0)), around: 12, down: 8);
        }
        o.Ribbon(d.TailR!, .115f, Look.Robe, Look.Robe * .85f, .6f, .1f, Vector3.UnitX);
        o.Ribbon(d.TailL!, .115f, Look.Robe, Look.Robe * .85f, .6f, .1f, Vector3.UnitX);

        // The axes are x and minus z, whose cross product points up, the way the two rings are
        // stacked. Radii are scaled by Look.Head here, so the band grows with the head.
        Ring Band(float y, float x, float z, float forward, Vector3 color) => new(r.AtHead(0, y, forward), V(x * Look.Head, 0, 0), V(0, 0, -z * Look.Head), color, Head);
    }
}
