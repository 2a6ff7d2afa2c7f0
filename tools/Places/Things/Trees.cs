/*
 * Grows pines, plums, willows and bamboo into the Shape of a Breeze. Each method makes bones and
 * ties the twigs and leaves to them, while trunks and the feet of stalks stay on bone 0. Branches
 * start on bone 0 and end on a moving one, so they bend without tearing off. OldPine and Willow
 * share Cloud, which adds a blob and then colors it by height.
 */
using Figures.Shapes;
using static Looks.Noise;

namespace Places.Things;

/// <summary>Trees with branches all round, that bend in the wind.</summary>
static class Trees
{
    // Whatever stands upright leans to the right.
    static readonly Vector3 wind = V(.2f, 0, -1), bark = Rgb("5B5048"), darkBark = Rgb("453B37");

    /// <summary>Clouds of needles, one above the other.</summary>
    /// <param name="clouds">On each branch; one is enough far away.</param>
    public static void OldPine(this Breeze b, Vector3 at, float size, float lean, int seed, int clouds = 3)
    {
        Vector3[] trunk = [at - V(0, .5f, 0) * size, at + V(lean * .15f, .7f, .05f) * size, at + V(lean * .6f, 1.4f, -.12f) * size, at + V(lean * .45f, 2.2f, .1f) * size, at + V(lean, 3, 0) * size];
        b.Shape.Part(1, Stuff.Rock).Tube(trunk, [.19f * size, .14f * size, .11f * size, .08f * size, .03f * size], bark, [0], rings: 14, radius: static (a, t) => 1 + .12f * Sin(a * 3 + t * 20));
        // One bone for each third of the crown, with a stronger sway the higher it sits.
        int[] levels = [b.Bone(0, trunk[1], wind, .7f, 2, seed), b.Bone(0, trunk[2], wind, 1.1f, 3, seed + 1), b.Bone(0, trunk[3], wind, 1.6f, 3, seed + 2)];
        const int branches = 9;
        for (var i = 0; i < branches; i++)
        {
            // Each branch turns 2.4 radians, about 137 degrees, from the last, so neighbors don't
            // stand above each other. The reach shrinks from 1.35 to .2 towards the top.
            float up = i / (branches - 1f), angle = i * 2.4f + seed, reach = Mix(1.35f, .2f, up) * size * (.8f + .35f * Chance(i, seed));
            // Whole-number division: branches 0 to 2 take the first bone, 3 to 5 the second, 6 to
            // 8 the third.
            var bone = levels[i * 3 / branches];
            Vector3 from = Along(trunk, Mix(.4f, .98f, up)), way = V(Cos(angle), 0, Sin(angle) * .9f), to = from + way * reach + V(0, (.08f + .12f * Chance(i, seed, 2)) * size, 0);
            b.Shape.Part(1, Stuff.Rock).Tube([from, (from + to) / 2 - V(0, .07f, 0) * size, to], [.055f * size, .038f * size, .02f * size], bark, [0, bone], sides: 5, rings: 4, round: false);
            for (var j = 0; j < clouds; j++)
            {
                // The largest at the tip, two lower ones on both sides of the branch.
                var aside = j == 0 ? default : V(-way.Z, 0, way.X) * (j == 1 ? .36f : -.36f) - way * .16f - V(0, .07f, 0);
                // Only j == 1 picks the one side, so with more than three clouds the further ones
                // would gather on the side of the third.
                Cloud(b.Shape, to + aside * size * (.8f + .4f * Chance(i, j, seed)), V(.46f, .15f, .4f) * size * (j == 0 ? 1 : .72f) * (.85f + .3f * Chance(i, j, 7)), bone, Rgb("28302C"), Rgb("7C8B72"), Mix(.74f, 1.06f, up), i + j);
            }
        }
    }

    /// <summary>Black wood, and blossoms before the leaves.</summary>
    public static void Plum(this Breeze b, Vector3 at, float size, int seed)
    {
        Vector3[] trunk = [at - V(0, .4f, 0) * size, at + V(.1f, .6f, 0) * size, at + V(-.16f, 1.2f, .1f) * size, at + V(.08f, 1.9f, 0) * size];
        b.Shape.Part(1, Stuff.Rock).Tube(trunk, [.19f * size, .13f * size, .11f * size, .05f * size], darkBark, [0], rings: 11, radius: static (a, t) => 1 + .16f * Sin(a * 2 + t * 17));
        // Both bones share a pivot but differ in strength and phase. Branches take them by turns,
        // so the crown doesn't move as one block.
        int[] sides = [b.Bone(0, trunk[2], wind, 1.4f, 2, seed), b.Bone(0, trunk[2], wind, 2, 3, seed + 2)];
        for (var i = 0; i < 10; i++)
        {
            float angle = i * 2.4f + seed, reach = (.75f + .6f * Chance(i, seed)) * size;
            var bone = sides[i & 1];
            // The direction isn't of length 1: with a rise of .75, the branch is 1.25 times its
            // reach.
            Vector3 from = Along(trunk, .6f + .4f * i / 9), way = V(Cos(angle), .35f + .8f * Chance(i, seed, 3), Sin(angle)), to = from + way * reach;
            b.Shape.Part(1, Stuff.Rock).Tube([from, (from + to) / 2 + V(0, -.1f, 0) * size, to], [.05f * size, .03f * size, .01f * size], darkBark, [0, bone], sides: 5, rings: 4, round: false);
            for (var j = 0; j < 5; j++)
            {
                // The first blossom sits just beyond the tip at 1.06, the last at .34 of the
                // branch. The scatter in height runs from -.2 to .5, so they lie mostly on its
                // upper side.
                var place = Mix(from, to, 1.06f - .18f * j) + V(Chance(i, j, 1) - .5f, Chance(i, j, 2) * .7f - .2f, Chance(i, j, 3) - .5f) * .36f * size;
                Vector3 round = V(.17f, .14f, .17f) * size * (.7f + .7f * Chance(i, j, 8)), pink = Mix(Rgb("DE8E7E"), Rgb("F6E4D8"), Chance(i, j, 5));
                b.Shape.Part(.45f).Blob(place, round, pink, bone, null, d => 1 + .16f * Sin(Atan2(d.Z, d.X) * 4 + j), 8, 4);
            }
        }
    }

    /// <summary>Hangs down all round like rain.</summary>
    public static void Willow(this Breeze b, Vector3 at, float size, int seed)
    {
        Vector3[] trunk = [at - V(0, .4f, 0) * size, at + V(-.06f, .8f, 0) * size, at + V(-.22f, 1.6f, .08f) * size, at + V(-.3f, 2.3f, 0) * size];
        b.Shape.Part(1, Stuff.Rock).Tube(trunk, [.22f * size, .17f * size, .13f * size, .08f * size], bark, [0], rings: 12, radius: static (a, t) => 1 + .12f * Sin(a * 3 + t * 14));
        const int sectors = 6;
        var top = trunk[^1];
        var chains = new (int Upper, int Lower)[sectors];
        for (var i = 0; i < sectors; i++)
        {
            Vector3 out_ = V(Cos(i * Circle / sectors), 0, Sin(i * Circle / sectors)), joint = top + out_ * .8f * size;
            var upper = b.Bone(0, joint, -wind, 4, 2, seed + i * .9f);
            // The lower bone is a child of the upper and adds its own swing to it, with a phase 1
            // behind. Strands later find this pair by their sector.
            chains[i] = (upper, b.Bone(upper, joint - V(0, .9f, 0) * size, -wind, 6, 3, seed + i * .9f - 1));
            b.Shape.Part(1, Stuff.Rock).Tube([top - V(0, .35f, 0) * size, top + out_ * .45f * size + V(0, .12f, 0) * size, joint], [.06f * size, .04f * size, .02f * size], bark, [0, upper], sides: 5, rings: 4, round: false);
            Cloud(b.Shape, top + out_ * .5f * size + V(0, .16f, 0) * size, V(.52f, .24f, .46f) * size, upper, Rgb("56633F"), Rgb("A9B57C"), 1, i);
        }
        for (var i = 0; i < 34; i++)
        {
            // The root spreads the strands evenly over the area; without it they would crowd at
            // the middle.
            float angle = i * 2.4f, far = (.25f + .95f * Sqrt(i / 33f)) * size, length = (1.2f + .8f * Chance(i, seed)) * size;
            var out_ = V(Cos(angle), 0, Sin(angle));
            // Rounds to the nearest sector, and the last % joins the end of the circle to its
            // start. Strand 13 has angle 31.2, which is 5.79 sectors after whole turns; rounded to
            // 6, it becomes sector 0.
            var (upper, lower) = chains[(int)(angle % Circle / Circle * sectors + .5f) % sectors];
            var from = top + out_ * far + V(0, .2f * size - far * .16f, 0);
            // The top of a strand follows the upper bone and its end the lower, with a mix between
            // them to spread the bend.
            b.Shape.Part(.35f).Tube([from, from + out_ * .16f * size - V(0, length * .3f, 0), from + out_ * .2f * size - V(0, length * .7f, 0), from + out_ * .16f * size - V(0, length, 0)], [.03f * size, .055f * size, .05f * size, .004f],
                Mix(Rgb("74824F"), Rgb("B7C08C"), Chance(i, seed, 2)), [upper, Skin.Mix(upper, lower, .6f), lower], V(-out_.Z, 0, out_.X), .3f, 4, 8, round: false, radius: static (_, t) => 1 + .4f * Sin(t * 33));
        }
    }

    public static void Bamboo(this Breeze b, Vector3 at, float size, int seed)
    {
        // Four bones at one spot, 1.3 apart in phase, so that neighboring stalks sway at different
        // moments.
        int[] groups = [.. Enumerable.Range(0, 4).Select(i => b.Bone(0, at + V(0, .8f, 0) * size, wind, 2.6f, 2, seed + i * 1.3f))];
        for (var i = 0; i < 11; i++)
        {
            var bone = groups[i % 4];
            float tall = (2.5f + 1.5f * Chance(i, seed)) * size, angle = Chance(i, seed, 2) * Circle;
            // The root of Chance scatters the feet evenly over an ellipse instead of heaping them
            // in its middle.
            Vector3 foot = at + V(Cos(angle) * .7f, 0, Sin(angle) * .45f) * Sqrt(Chance(i, seed, 3)) * size, lean = V(Cos(angle) * .5f + .2f, 0, Sin(angle) * .4f) * size;
            Vector3[] stalk = [foot, foot + V(0, tall * .5f, 0) + lean * .2f, foot + V(0, tall, 0) + lean];
            var green = Mix(Rgb("5F7150"), Rgb("93A06E"), Chance(i, seed, 4));
            // The foot stays on bone 0, while the middle and the tip follow the bone. The leaves
            // below hang on that bone alone, so they start at .45 of the stalk or higher.
            b.Shape.Part(.7f).Tube(stalk, [.042f * size, .036f * size, .012f * size], green, [0, bone, bone], sides: 5, rings: 8, round: false, radius: static (_, t) => 1 + .14f * Sin(t * 66));
            for (var j = 0; j < 7; j++)
            {
                var turn = j * 2.4f + i;
                Vector3 from = Along(stalk, .45f + .54f * j / 6), way = V(Cos(turn), .12f, Sin(turn));
                b.Shape.Part(.35f).Tube([from, from + way * .24f * size, from + way * .5f * size - V(0, .2f, 0) * size], [.008f, .05f * size, .002f], green * (.8f + .35f * Chance(i, j, 5)), [bone], V(-way.Z, 0, way.X), .16f, 3, 4, round: false);
            }
        }
    }

    // Dark below and near the trunk, scalloped along its rim.
    static void Cloud(Shape s, Vector3 middle, Vector3 size, int bone, Vector3 dark, Vector3 bright, float light, int wave)
    {
        // Taken before the blob is added: the loop below colors everything from here on, and the
        // blob itself is given no color. OldPine and Willow therefore need no color pass of their
        // own.
        var first = s.Part().Vertices.Count;
        s.Blob(middle, size, default, bone, null, d => d.Y < -.1f ? .6f : 1 + .15f * Sin(Atan2(d.Z, d.X) * 6 + wave), 12, 4);
        for (var v = first; v < s.Vertices.Count; v++)
            s.Vertices[v] = s.Vertices[v] with { Color = Mix(dark, bright, Smooth(-.4f, .95f, (s.Vertices[v].Position.Y - middle.Y) / size.Y)) * light };
    }
}
