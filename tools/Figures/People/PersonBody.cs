/*
 * Builds the mesh of a plain dressed body around the joints of the rig's rest pose. Build goes
 * through legs, torso, collar, arms, skirt, sash and face, and each step adds tubes, lofts or
 * blobs to the one Shape, together with the bones that will move them. Limbs and trunk grow with
 * Bulk, and the chest with Shoulder too. Shape.Pressure is shared state, so the order of its
 * changes and the parts drawn after them matters.
 */
using Figures.Bones;
using Figures.Shapes;
using static Figures.People.PersonBones;

namespace Figures.People;

/// <summary>The body and its basic clothes, the same for everyone but for measures and colours.</summary>
sealed class PersonBody(PersonRig rig)
{
    readonly Joints r = rig.Rest;
    readonly PersonLook k = rig.Look;

    public Shape Shape { get; } = new();

    /// <summary>
    /// Meant to run once: the parts are added to Shape, so a second call would lay the whole body
    /// over itself.
    /// </summary>
    public void Build()
    {
        Leg(ThighR, r.Hips.R, r.Legs.R, V(-.28f, 0, 1));
        Leg(ThighL, r.Hips.L, r.Legs.L, V(.28f, 0, 1));
        Torso();
        if (!k.Covered) Collar();
        Arm(ArmR, SleeveR, r.Shoulders.R, r.Arms.R);
        Arm(ArmL, SleeveL, r.Shoulders.L, r.Arms.L);
        Skirt();
        Sash();
        new Face(Shape, r).Build();
    }

    void Leg(int thigh, Vector3 hip, Reach leg, Vector3 toe)
    {
        var b = k.Bulk;
        // Relies on thigh, shin and foot being numbered one after another on both sides.
        int shin = thigh + 1, foot = thigh + 2;
        Vector3 knee = leg.Joint, ankle = leg.End;
        toe = Unit(toe);
        // Under a split skirt the trousers start at .58 of the thigh, beneath the cloth that Thigh
        // draws down to .67. Otherwise they start at .96, and that cloth goes on to the knee.
        // Either way the two overlap, so no gap opens between them.
        if (k.Split)
        {
            Shape.Part().Tube([Mix(hip, knee, .58f), Mix(hip, knee, .8f), knee, Mix(knee, ankle, .35f)], [.08f * b, .08f * b, .074f * b, .072f * b], k.Legs,
                [thigh, thigh, Skin.Mix(thigh, shin, .5f), shin], sides: 9, rings: 11);
        }
        else Shape.Part().Tube([Mix(hip, knee, .96f), Mix(knee, ankle, .16f), Mix(knee, ankle, .45f)], [.077f * b, .077f * b, .072f * b], k.Legs, [Skin.Mix(thigh, shin, .4f), shin, shin], sides: 9, rings: 7);
        Shape.Part().Tube([Mix(knee, ankle, .4f), Mix(knee, ankle, .8f), ankle], [.078f * b, .06f * b, .056f * b], k.Boots, [shin, shin, Skin.Mix(shin, foot, .6f)], sides: 9, rings: 6);
        Shape.Pressure = .3f;
        Band(Mix(knee, ankle, .41f), Unit(ankle - knee), .083f * b, shin);
        // Set back after the band, or the shoe would be drawn with the band's .3.
        Shape.Pressure = 1;
        Shape.Tube([ankle - toe * .045f - V(0, .04f, 0), ankle + toe * .05f - V(0, .035f, 0), ankle + toe * .17f - V(0, .042f, 0)],
            [.05f, .055f, .034f], k.Boots, [foot], Cross(Vector3.UnitY, toe), .8f, rings: 6);
    }

    void Torso()
    {
        // A Shoulder of .185 gives w = 1, the measure the ring widths are made for. The top ring
        // divides by b because Level multiplies by Bulk, so the neck opening stays .055 at any
        // bulk.
        float w = k.Shoulder / .185f, f = k.Female ? .92f : 1, b = k.Bulk;
        var low = Skin.Mix(Spine, Chest, .45f);
        Shape.Part().Loft([
            Level(r.AtHip(0, -.09f, 0), .135f * f, .115f, Pelvis), Level(r.Hip, .155f, .125f, Pelvis),
            Level(r.Waist, .128f * f, .105f, Skin.Mix(Pelvis, Spine, .6f)), Level(r.AtChest(0, -.05f, 0), .155f * w * f, .115f, low),
            Level(r.AtChest(0, .05f, .004f), .175f * w * f, .122f, Chest), Level(r.AtChest(0, .13f, 0), .168f * w * f, .105f, Chest),
            Level(r.AtChest(0, .18f, -.005f), .105f * w, .08f, Chest), Level(r.AtChest(0, .205f, 0), .055f / b, .055f / b, Chest)], 16);
        Shape.Part(.5f, Stuff.Skin).Tube([r.AtChest(0, .16f, 0), r.Neck, r.AtHead(0, -.1f, -.01f)], [.055f, .05f, .05f], k.Skin, [Chest, Neck, Head]);
    }

    /// <summary>
    /// Lies level whatever the turn of the body, as its axes are those of the world. The minus on z
    /// makes X cross Y point up, the direction in which Torso and Sash stack their rings.
    /// </summary>
    Ring Level(Vector3 center, float x, float z, Skin skin, Vector3? color = null) =>
        new(center, V(x * k.Bulk, 0, 0), V(0, 0, -z * k.Bulk), color ?? k.Robe, skin);

    // Left over right, as it should be: the upper lapel runs from the neck to the sash.
    void Collar()
    {
        var low = Skin.Mix(Spine, Chest, .45f);
        foreach (var s in (int[])[-1, 1])
        {
            // The right lapel lies .007 above the cloth and the left .014, so the left passes over
            // it where they cross.
            var above = s < 0 ? .007f : .014f;
            Vector3[] neck = [r.AtChest(s * .045f, .205f, -.05f), r.AtChest(s * .066f * k.Shoulder / .165f, .182f, .04f)];
            Vector3[] line = s < 0 ? [.. neck, Front(-.035f, .12f, above), Front(.01f, .04f, above)]
                : [.. neck, Front(.035f, .12f, above), Front(-.012f, .03f, above), Front(-.058f, -.07f, above), Front(-.078f, -.135f, above)];
            // The short lapel moves with the chest alone. The long one has a skin for each of its
            // six points, so it bends with the trunk down to the sash.
            Skin[] skins = s < 0 ? [Chest] : [Chest, Chest, Chest, Skin.Mix(low, Chest, .7f), low, Skin.Mix(Pelvis, Spine, .7f)];
            Shape.Part(.35f).Tube(line, [.022f, .026f, .026f, .024f], k.Trim, skins, V(.6f, -.3f * s, .3f), .32f, 6, s < 0 ? 9 : 15);
        }
    }

    // On the cloth of the chest.
    Vector3 Front(float x, float y, float above)
    {
        // Turns the height into 0 at the waist (y -.17) and 1 at y .13. The tables below follow
        // the ring sizes of Torso, so a change there belongs here too.
        float w = k.Shoulder / .185f * (k.Female ? .92f : 1), place = Math.Clamp((y + .17f) / .3f, 0, 1);
        float wide = Along([.128f, .152f * w, .172f * w, .168f * w], place), deep = Along([.105f, .115f, .122f, .105f], place);
        // Depth of an ellipse at x: full in the middle, less to the sides. The cap of .9 keeps the
        // root real for an x beyond the width; it then stays at .32 of the depth.
        return r.AtChest(x * k.Bulk, y, deep * k.Bulk * Sqrt(1 - Math.Min(.9f, x * x / (wide * wide))) + above);
    }

    void Arm(int arm, int sleeve, Vector3 shoulder, Reach reach)
    {
        var b = k.Bulk;
        int forearm = arm + 1, hand = arm + 2;
        Vector3 elbow = reach.Joint, wrist = reach.End, way = Unit(wrist - elbow);
        Skin bend = Skin.Mix(arm, forearm, .5f), root = Skin.Mix(Chest, arm, .65f);
        if (k.WideSleeves) WideSleeve(arm, sleeve, shoulder, reach);
        else
        {
            Shape.Part().Tube([shoulder, Mix(shoulder, elbow, .4f), Mix(shoulder, elbow, .82f), elbow, Mix(elbow, wrist, .18f), Mix(elbow, wrist, .38f)],
                [.074f * b, .071f * b, .064f * b, .062f * b, .06f * b, .06f * b], k.Robe, [root, arm, arm, bend, forearm, forearm], sides: 9, rings: 13);
            // A guard with a band at either end.
            Shape.Part().Tube([Mix(elbow, wrist, .3f), Mix(elbow, wrist, .86f)], [.06f * b, .045f * b], k.Boots, [forearm], sides: 9);
            Shape.Pressure = .3f;
            Band(Mix(elbow, wrist, .31f), way, .065f * b, forearm);
            Band(Mix(elbow, wrist, .86f), way, .051f * b, forearm);
        }
        // A loose fist with its thumb forwards.
        var size = Sqrt(b);
        Vector3 front = Across(Vector3.UnitZ, way), side = Cross(way, front);
        Shape.Part(.7f, Stuff.Skin).Blob(wrist + way * .028f, V(.034f, .05f, .043f) * size, k.Skin, hand, Facing(way, front), around: 8, down: 6);
        // side points the same way on both arms, so its sign is flipped to mirror the thumb.
        Shape.Tube([wrist + front * .025f * size, wrist + front * .048f * size + way * .03f, wrist + front * .036f * size + way * .058f + side * (arm == ArmR ? .012f : -.012f)],
            [.013f * size, .014f * size, .01f * size], k.Skin, [hand], sides: 6, rings: 4);
    }

    void Band(Vector3 center, Vector3 way, float radius, Skin skin) =>
        Shape.Tube([center - way * .011f, center + way * .011f], [radius, radius], k.Band, [skin], sides: 9, rings: 2, round: false);

    void WideSleeve(int arm, int sleeve, Vector3 shoulder, Reach reach)
    {
        Vector3 elbow = reach.Joint, wrist = reach.End;
        Vector3[] line = [shoulder, Mix(shoulder, elbow, .5f), elbow, Mix(elbow, wrist, .5f), Mix(elbow, wrist, .95f)];
        float[] above = [.07f, .068f, .066f, .07f, .075f], below = [.074f, .085f, .12f, .22f, .33f], wide = [.072f, .07f, .07f, .08f, .09f];
        Skin[] skins = [Skin.Mix(Chest, arm, .65f), arm, Skin.Mix(arm, arm + 1, .5f), arm + 1, arm + 1];
        var rings = new List<Ring>();
        for (var i = 0; i <= 12; i++)
        {
            float t = i / 12f, u = Along(above, t), d = Along(below, t);
            Vector3 way = Unit(Along(line, Math.Min(1, t + .03f)) - Along(line, Math.Max(0, t - .03f))), down = Across(V(0, -1, -.2f), way);
            // Place among the five skins: t = 7/12 gives 2.33, two thirds of skins[2] and one
            // third of skins[3]. At t = 1 the index would be 4 and is capped to 3.
            var at = t * 4;
            // Shifting the centre by half the difference makes the ring end u above the line and d
            // below it: at the wrist .2025 - .1275 = .075 above and .2025 + .1275 = .33 below.
            rings.Add(new(Along(line, t) + down * (d - u) / 2, Cross(down, way) * Along(wide, t), down * (u + d) / 2, t > .94f ? k.Lining : k.Robe,
                Skin.Mix(skins[Math.Min((int)at, 3)], skins[Math.Min((int)at + 1, 4)], at - (int)at)));
        }
        var last = rings[^1];
        var fore = Unit(wrist - elbow);
        // Two smaller, darker rings follow the edge: this one just past it, the next drawn .03
        // back inside, so the mouth of the sleeve looks hollow.
        rings.Add(last with { Center = last.Center + fore * .004f, X = last.X * .8f, Y = last.Y * .9f, Color = k.Lining * .8f, Pressure = 0 });
        rings.Add(last with { Center = last.Center - fore * .03f, X = last.X * .5f, Y = last.Y * .6f, Color = k.Lining * .62f, Pressure = 0 });
        // The lower edge hangs from the wrist by its own bone.
        Shape.Part().Loft(rings, 14, radius: (a, t) => 1 + .05f * t * Sin(a * 5),
            skin: (a, t) => Skin.Mix(rings[(int)Round(t * (rings.Count - 1))].Skin, sleeve, Smooth(.5f, .85f, t) * Smooth(-.3f, .9f, Sin(a))));
    }

    void Skirt()
    {
        new SkirtShape(Shape, k, r).Build();
        // One piece with the skirt: where a fast step outruns the cloth, the knee passes for a fold.
        Shape.Pressure = .4f;
        Thigh(ThighR, r.Hips.R, r.Legs.R.Joint);
        Thigh(ThighL, r.Hips.L, r.Legs.L.Joint);
    }

    void Thigh(int thigh, Vector3 hip, Vector3 knee)
    {
        var b = k.Bulk;
        if (k.Split) Shape.Tube([hip, Mix(hip, knee, .33f), Mix(hip, knee, .67f)], [.085f * b, .088f * b, .086f * b], k.Robe * .9f, [Skin.Mix(Pelvis, thigh, .8f), thigh, thigh], sides: 9, rings: 6, round: false);
        else Shape.Tube([hip, Mix(hip, knee, .5f), Mix(hip, knee, .88f), knee], [.085f * b, .078f * b, .079f * b, .081f * b], k.Robe * .9f,
            [Skin.Mix(Pelvis, thigh, .8f), thigh, thigh, Skin.Mix(thigh, thigh + 1, .5f)], sides: 9, rings: 9);
    }

    // Wound twice, knotted on the left; a pendant hangs from it.
    void Sash()
    {
        var f = k.Female ? .92f : 1;
        var waist = Skin.Mix(Pelvis, Spine, .6f);
        // Colour changes from ring to ring, so where the edge has to be sharp two rings lie only
        // .0005 apart, as at .118 and .1185. From there to .132 runs the strip in the colour of
        // Band that parts the two windings.
        Shape.Part().Loft([Level(r.AtHip(0, .08f, 0), .138f, .116f, Pelvis, k.Sash), Level(r.AtHip(0, .092f, 0), .149f, .125f, Pelvis, k.Sash), Level(r.AtHip(0, .118f, 0), .149f, .125f, Pelvis, k.Sash),
            Level(r.AtHip(0, .1185f, 0), .147f, .123f, Pelvis, k.Band), Level(r.AtHip(0, .132f, 0), .146f * f, .123f, Pelvis, k.Band), Level(r.AtHip(0, .1325f, 0), .147f * f, .124f, Pelvis, k.Sash),
            Level(r.AtHip(0, .155f, 0), .142f * f, .121f, waist, k.Sash), Level(r.AtHip(0, .167f, 0), .128f * f, .108f, waist, k.Sash)], 16);
        var knot = r.AtHip(.075f * k.Bulk, .12f, .116f * k.Bulk);
        Shape.Part(.6f).Blob(knot, V(.03f, .034f, .024f), k.Sash * 1.15f, Pelvis, around: 7, down: 5);
        // Held by the cloth that it lies on.
        var held = Hem + (k.Split ? HemSides - 2 : 2);
        // Pushed forward with the Flare of the skirt, so the pendant keeps in front of the cloth:
        // a Flare of .5 gives .035 + .06 = .095.
        var low = knot + V(.012f, -.17f, .035f + k.Flare * .12f);
        // The cord belongs to Pelvis at the knot and to the hem bone at its end, so it stays tied
        // while the pendant follows the skirt.
        Skin[] skins = [Pelvis, Skin.Mix(Pelvis, held, .5f), held];
        Shape.Part(.6f).Tube([knot, Mix(knot, low, .5f), low], [.008f, .008f], k.Band, skins, sides: 4, rings: 4);
        Shape.Blob(low, V(.022f, .026f, .01f), k.Jewel, held, around: 8, down: 6);
        Shape.Part(.6f).Tube([low - V(0, .02f, 0), low + V(.004f, -.07f, .01f), low + V(.006f, -.125f, .014f)], [.008f, .018f, .012f], k.Band, [held], flat: .6f, sides: 6, rings: 5);
    }
}
