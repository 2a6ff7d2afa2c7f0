/*
 * Describes a broad, armoured hero: its measures and colours, two weapons, clips and outfit. Dress
 * defines two loose strands, and Wear draws them and adds the bun, shoulder plates and chest rows
 * as fixed shapes. The Hair strand serves as the beard here, since it starts low on the front of
 * the head and hangs down. Wear needs both strands set.
 */
using Figures.Clips;
using static Figures.People.PersonBones;

namespace Figures.People.Heroes;

/// <summary>Square and heavy: plates on the shoulders, a tortoise's shield, a ribbed rod.</summary>
sealed class Guardian : Hero
{
    public override PersonLook Look { get; } = new()
    {
        Size = 1.13f, Bulk = 1.22f, Shoulder = .245f, Head = 1, Skin = Rgb("D8AE88"), Hair = Rgb("2B2622"), Robe = Rgb("7C5A3C"), Lining = Rgb("C9A878"),
        Trim = Rgb("3B322B"), Band = Rgb("7A6646"), Hem = Rgb("5C4230"), Split = true, Covered = true, Legs = Rgb("4A4039"), Boots = Rgb("332C28"), Sash = Rgb("2F2A27"), Skirt = .52f, Flare = .1f, Folds = 6,
    };

    public override IReadOnlyList<Weapon> Weapons { get; } = [new("TortoiseShield", false, People.Weapons.Shield()), new("RibbedRod", true, People.Weapons.Rod())];
    public override IEnumerable<Clip<Pose>> Clips => GuardianMoves.All;

    public override Dress Dress(Joints r) => new()
    {
        Hair = new(r.AtHead(0, -.09f, .1f), r.AtHead(0, -.14f, .103f), r.AtHead(0, -.19f, .1f), r.AtHead(0, -.235f, .095f), r.AtHead(0, -.28f, .085f)) { Spring = 5, Free = .15f, Flutter = .05f, Through = true },
        TailR = new(Outfit.Waving(r.AtHip(-.06f, .1f, .14f), V(-.1f, -1, .12f), .5f, TailLength, .01f)) { Free = .5f, Flutter = .05f },
    };

    public override void Wear(Outfit o, Dress d)
    {
        var r = o.R;
        var hair = Look.Hair;
        o.Face.Hair(.55f);
        o.Shape.Part().Blob(r.AtHead(0, .2f, -.05f), V(.05f, .055f, .05f), hair, Head, around: 9, down: 7);
        o.Shape.Tube([r.AtHead(-.085f, .195f, -.05f), r.AtHead(.085f, .195f, -.05f)], [.011f, .011f], Bronze, [Head], sides: 6);
        o.Lock(d.Hair!, [.07f, .074f, .066f, .045f, .01f], hair, .62f, Vector3.UnitX, (a, _) => 1 + .12f * Sin(a * 5));
        // Set after the beard is drawn, so the beard keeps the earlier value and the moustache
        // below starts from zero.
        o.Shape.Pressure = 0;
        o.Shape.Tube([r.AtHead(-.05f, -.074f, .12f), r.AtHead(0, -.066f, .132f), r.AtHead(.05f, -.074f, .12f)], [.008f, .018f, .008f], hair, [Head], sides: 6);
        o.Ribbon(d.TailR!, .055f, Rgb("4C443C"), tip: .8f, wide: Vector3.UnitX);

        foreach (var s in (int[])[-1, 1])
        {
            var (arm, shoulder, elbow) = s < 0 ? (ArmR, r.Shoulders.R, r.Arms.R.Joint) : (ArmL, r.Shoulders.L, r.Arms.L.Joint);
            var way = Unit(elbow - shoulder);
            for (var i = 0; i < 3; i++)
            {
                // Three plates step down the arm at -.02, .06 and .14 from the shoulder, each
                // smaller than the last. The skin weight goes .4, .6, .8 from chest toward arm, so
                // lower plates follow the arm more closely.
                o.Shape.Part().Blob(shoulder + way * (i * .08f - .02f) + V(s * .015f, .035f, 0), V(.15f - i * .014f, .062f, .14f - i * .012f), i == 0 ? Rgb("4C443C") : Rgb("5E5448"),
                    Shapes.Skin.Mix(Chest, arm, .4f + .2f * i), Arc(Vector3.UnitY, V(s * .55f, .9f, 0) - way * .2f), e => e.Y < -.2f ? .86f : 1, 14, 8);
            }
        }
        // Rows of small plates round the chest.
        float b = Look.Bulk, w = Look.Shoulder / .185f;
        for (var i = 0; i < 3; i++)
        {
            // With Bulk 1.22 and Shoulder .245, w is about 1.32 and the lowest row reaches about
            // .27 to each side. Rows are .06 apart and run from -.004 to .06, so neighbours
            // overlap by .004 and leave no gap.
            float y = -.085f + i * .06f, wide = (.158f + i * .011f) * w * b + .014f, deep = (.121f + i * .004f) * b + .016f;
            Shapes.Ring Row(float up, float size, Vector3 color) => new(r.AtChest(0, y + up, .004f), V(wide * size, 0, 0), V(0, 0, -deep * size), color, Shapes.Skin.Mix(Spine, Chest, .5f + .25f * i));
            // 28 is both the segment count and the number of colour columns, so change the two
            // together. Keep it even: angle 0 and a full turn round to 0 and 28, both light, so
            // the columns meet at the seam.
            o.Shape.Part(.5f).Loft([Row(-.004f, .93f, Rgb("3F3830")), Row(0, 1.02f, Rgb("574C41")), Row(.05f, 1, Rgb("6B5F52")), Row(.06f, .95f, Rgb("6B5F52"))], 28,
                color: (a, _, c) => ((int)Round(a / Circle * 28) & 1) == 0 ? c : c * .8f);
        }
    }
}
