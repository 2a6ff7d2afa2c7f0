namespace Figures.People;

using Figures.Bones;
using Figures.Shapes;
using static PersonBones;

/// <summary>The body and its basic clothes, the same for everyone but for measures and colours.</summary>
sealed class PersonBody(PersonRig rig)
{
    readonly Joints r = rig.Rest;
    readonly PersonLook k = rig.Look;

    public Shape Shape { get; } = new();

    public void Build()
    {
        Leg(ThighR, r.Hips.R, r.Legs.R, V(-.28f, 0, 1));
        Leg(ThighL, r.Hips.L, r.Legs.L, V(.28f, 0, 1));
        Torso();
        Collar();
        Arm(ArmR, SleeveR, r.Shoulders.R, r.Arms.R);
        Arm(ArmL, SleeveL, r.Shoulders.L, r.Arms.L);
        Skirt();
        Sash();
        new Face(Shape, r).Build();
    }

    void Leg(int thigh, Vector3 hip, Reach leg, Vector3 toe)
    {
        float b = k.Bulk;
        int shin = thigh + 1, foot = thigh + 2;
        Vector3 knee = leg.Joint, ankle = leg.End;
        toe = Unit(toe);
        Shape.Part().Tube([Mix(hip, knee, .96f), Mix(knee, ankle, .16f), Mix(knee, ankle, .45f)], [.077f * b, .077f * b, .072f * b], k.Legs, [Skin.Mix(thigh, shin, .4f), shin, shin], sides: 9, rings: 7);
        Shape.Part().Tube([Mix(knee, ankle, .4f), Mix(knee, ankle, .8f), ankle], [.078f * b, .06f * b, .056f * b], k.Boots, [shin, shin, Skin.Mix(shin, foot, .6f)], sides: 9, rings: 6);
        Shape.Tube([ankle - toe * .045f - V(0, .04f, 0), ankle + toe * .05f - V(0, .035f, 0), ankle + toe * .17f - V(0, .042f, 0)],
            [.05f, .055f, .034f], k.Boots, [foot], Cross(Vector3.UnitY, toe), .8f, rings: 6);
    }

    void Torso()
    {
        float w = k.Shoulder / .185f, f = k.Female ? .92f : 1, b = k.Bulk;
        Skin low = Skin.Mix(Spine, Chest, .45f);
        Shape.Part().Loft([
            Level(r.AtHip(0, -.09f, 0), .135f * f, .115f, Pelvis), Level(r.Hip, .155f, .125f, Pelvis),
            Level(r.Waist, .128f * f, .105f, Skin.Mix(Pelvis, Spine, .6f)), Level(r.AtChest(0, -.05f, 0), .155f * w * f, .115f, low),
            Level(r.AtChest(0, .05f, .004f), .175f * w * f, .122f, Chest), Level(r.AtChest(0, .13f, 0), .168f * w * f, .105f, Chest),
            Level(r.AtChest(0, .18f, -.005f), .105f * w, .08f, Chest), Level(r.AtChest(0, .205f, 0), .055f / b, .055f / b, Chest)], 16);
        Shape.Part(.5f, Stuff.Skin).Tube([r.AtChest(0, .16f, 0), r.Neck, r.AtHead(0, -.1f, -.01f)], [.055f, .05f, .05f], k.Skin, [Chest, Neck, Head]);
    }

    Ring Level(Vector3 center, float x, float z, Skin skin, Vector3? color = null) =>
        new(center, V(x * k.Bulk, 0, 0), V(0, 0, -z * k.Bulk), color ?? k.Robe, skin);

    // Left over right, as it should be.
    void Collar()
    {
        float b = k.Bulk;
        foreach (int s in (int[])[-1, 1])
        {
            float above = s < 0 ? 0 : .006f;
            Shape.Part(.35f).Tube([r.AtChest(s * .045f, .205f, -.05f), r.AtChest(s * .062f, .185f, .035f), r.AtChest(s * .03f * b, .1f, .108f * b + .012f + above),
                r.AtChest(-s * .045f * b, -.03f, .112f * b + .008f + above)], [.022f, .026f, .026f, .022f], k.Trim, [Chest, Chest, Chest, Skin.Mix(Spine, Chest, .6f)], V(.6f, -.3f * s, .3f), .4f, 6, 9);
        }
    }

    void Arm(int arm, int sleeve, Vector3 shoulder, Reach reach)
    {
        float b = k.Bulk;
        int forearm = arm + 1, hand = arm + 2;
        Vector3 elbow = reach.Joint, wrist = reach.End, way = Unit(wrist - elbow);
        Skin bend = Skin.Mix(arm, forearm, .5f), root = Skin.Mix(Chest, arm, .65f);
        if (k.WideSleeves) WideSleeve(arm, sleeve, shoulder, reach);
        else
        {
            Shape.Part().Tube([shoulder, Mix(shoulder, elbow, .4f), Mix(shoulder, elbow, .82f), elbow, Mix(elbow, wrist, .18f), Mix(elbow, wrist, .38f)],
                [.074f * b, .071f * b, .064f * b, .062f * b, .06f * b, .06f * b], k.Robe, [root, arm, arm, bend, forearm, forearm], sides: 9, rings: 13);
            Shape.Part().Tube([Mix(elbow, wrist, .3f), Mix(elbow, wrist, .86f)], [.06f * b, .045f * b], k.Boots, [forearm], sides: 9);
        }
        // A loose fist with its thumb forwards.
        float size = Sqrt(b);
        Vector3 front = Across(Vector3.UnitZ, way), side = Cross(way, front);
        Shape.Part(.7f, Stuff.Skin).Blob(wrist + way * .028f, V(.034f, .05f, .043f) * size, k.Skin, hand, Facing(way, front), around: 8, down: 6);
        Shape.Tube([wrist + front * .025f * size, wrist + front * .048f * size + way * .03f, wrist + front * .036f * size + way * .058f + side * (arm == ArmR ? .012f : -.012f)],
            [.013f * size, .014f * size, .01f * size], k.Skin, [hand], sides: 6, rings: 4);
    }

    void WideSleeve(int arm, int sleeve, Vector3 shoulder, Reach reach)
    {
        Vector3 elbow = reach.Joint, wrist = reach.End;
        Vector3[] line = [shoulder, Mix(shoulder, elbow, .5f), elbow, Mix(elbow, wrist, .5f), Mix(elbow, wrist, .95f)];
        float[] above = [.07f, .068f, .066f, .07f, .075f], below = [.074f, .085f, .12f, .22f, .33f], wide = [.072f, .07f, .07f, .08f, .09f];
        Skin[] skins = [Skin.Mix(Chest, arm, .65f), arm, Skin.Mix(arm, arm + 1, .5f), arm + 1, arm + 1];
        var rings = new List<Ring>();
        for (int i = 0; i <= 12; i++)
        {
            float t = i / 12f, u = Along(above, t), d = Along(below, t);
            Vector3 way = Unit(Along(line, Math.Min(1, t + .03f)) - Along(line, Math.Max(0, t - .03f))), down = Across(V(0, -1, -.2f), way);
            float at = t * 4;
            rings.Add(new(Along(line, t) + down * (d - u) / 2, Cross(down, way) * Along(wide, t), down * (u + d) / 2, t > .94f ? k.Lining : k.Robe,
                Skin.Mix(skins[Math.Min((int)at, 3)], skins[Math.Min((int)at + 1, 4)], at - (int)at)));
        }
        Ring last = rings[^1];
        Vector3 fore = Unit(wrist - elbow);
        rings.Add(last with { Center = last.Center + fore * .004f, X = last.X * .8f, Y = last.Y * .9f, Color = k.Lining * .8f, Pressure = 0 });
        rings.Add(last with { Center = last.Center - fore * .03f, X = last.X * .5f, Y = last.Y * .6f, Color = k.Lining * .62f, Pressure = 0 });
        // The lower edge hangs from the wrist by its own bone.
        Shape.Part().Loft(rings, 14, radius: (a, t) => 1 + .05f * t * Sin(a * 5),
            skin: (a, t) => Skin.Mix(rings[(int)Round(t * (rings.Count - 1))].Skin, sleeve, Smooth(.5f, .85f, t) * Smooth(-.3f, .9f, Sin(a))));
    }

    void Skirt()
    {
        var skirt = new Skirt(k);
        const int rows = 10, sides = HemSides * 2;
        const float knee = People.Skirt.Knee;
        float depth = k.FoldDepth;
        float Fold(float a, float t) => 1 + depth * t * (Sin(a * k.Folds + 1.3f) * .7f + .5f * Sin(a * ((k.Folds + 1) / 2) + t * 2));
        float Radius(float a, float t) => (skirt.Point(r, -a, t) - skirt.Middle(r, t)).Length() * Fold(a, t);
        Ring[] rings = [.. Enumerable.Range(0, rows + 1).Select(i => new Ring(skirt.Middle(r, i / (float)rows), Vector3.UnitX, -Vector3.UnitZ, k.Robe, Pelvis))];
        Shape.Part().Loft(rings, sides, false, false, Radius, (_, t, c) => Mix(c, c * .8f, t * t), Held);
        // One piece with the skirt: where a fast step outruns the cloth, the knee passes for a fold.
        Shape.Pressure = .4f;
        Thigh(ThighR, r.Hips.R, r.Legs.R.Joint);
        Thigh(ThighL, r.Hips.L, r.Legs.L.Joint);
        // The lining, seen from below.
        Ring hem = rings[^1] with { Color = k.Robe * .6f, Pressure = 0 };
        Shape.Pressure = 0;
        Shape.Loft([hem, hem with { Center = hem.Center + V(0, .05f, 0), X = hem.X * .9f, Y = hem.Y * .9f }, hem with { Center = hem.Center + V(0, .2f, 0), X = hem.X * .3f, Y = hem.Y * .3f }],
            sides, false, true, (a, _) => Radius(a, 1), skin: (a, t) => Skin.Mix(Held(a, 1), Pelvis, t * .5f));

        // The waist belongs to the hips, the rest to the nearest two directions.
        Skin Held(float a, float t)
        {
            float side = (Circle - a) % Circle / Circle * HemSides;
            int one = (int)side % HemSides, two = (one + 1) % HemSides;
            float between = side - (int)side, low = (t - knee) / (1 - knee), high = t / knee;
            Skin upper = Skin.Mix(Hem + one, Hem + two, between), lower = Skin.Mix(Hem + HemSides + one, Hem + HemSides + two, between);
            return t <= knee ? Skin.Mix(Pelvis, upper, high) : Skin.Mix(upper, lower, low);
        }
    }

    void Thigh(int thigh, Vector3 hip, Vector3 knee)
    {
        float b = k.Bulk;
        Shape.Tube([hip, Mix(hip, knee, .5f), Mix(hip, knee, .88f), knee], [.085f * b, .078f * b, .079f * b, .081f * b], k.Robe * .9f,
            [Skin.Mix(Pelvis, thigh, .8f), thigh, thigh, Skin.Mix(thigh, thigh + 1, .5f)], sides: 9, rings: 9);
    }

    void Sash()
    {
        float f = k.Female ? .92f : 1;
        Skin waist = Skin.Mix(Pelvis, Spine, .6f);
        Shape.Part().Loft([Level(r.AtHip(0, .08f, 0), .138f, .116f, Pelvis, k.Sash), Level(r.AtHip(0, .092f, 0), .148f, .124f, Pelvis, k.Sash),
            Level(r.AtHip(0, .155f, 0), .141f * f, .12f, waist, k.Sash), Level(r.AtHip(0, .167f, 0), .128f * f, .108f, waist, k.Sash)], 16);
    }
}
