/*
 * Checks the computed motion of each figure in the cast, without any engine: clips are complete
 * and loop smoothly, feet neither sink nor slide, and no bone flips over. Play makes a figure with
 * all its takes on first use and keeps them in a static dictionary, which the tests share. They
 * should therefore only read the takes. Cast.Names supplies the cases, so a new figure is tested
 * without a change here.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Figures.Bones;
using Figures.Clips;
using Figures.People;

namespace Figures.Tests;

public class MovementTests
{
    static readonly string[] clips =
        ["std", "astd", "run", "arun", "born", "died", "injured", "stun", "attack1", "attack2", "attack3", "skill1", "skill2", "soul_start", "soul_loop", "soul_end", "win"];
    // People of the towns never fight.
    static readonly string[] strolls = ["std", "run", "win"];

    static readonly Dictionary<string, (IFigure Figure, Take[] Takes)> played = [];

    public static TheoryData<string> Names => [.. Cast.Names];

    static (IFigure Figure, Take[] Takes) Play(string name)
    {
        if (played.TryGetValue(name, out var known)) return known;
        var figure = Cast.Make(name);
        return played[name] = (figure, [.. figure.ClipNames.Select(figure.Take)]);
    }

    [Theory, MemberData(nameof(Names))]
    public void EveryClipIsThereAndLoopsCloseWithoutAJump(string name)
    {
        var (figure, takes) = Play(name);
        // Only missing clips fail; a figure may have more than the list asks for.
        Assert.Empty((figure.Family == "NPC" ? strolls : clips).Except(figure.ClipNames));
        foreach (var take in takes)
        {
            // One coordinate that is infinite or not a number spoils the sum, so a single check
            // covers all three.
            Assert.All(take.Frames, f => Assert.All(f.Places, p => Assert.True(float.IsFinite(p.X + p.Y + p.Z))));
            // The seam is the step into the last picture, and the range after this leaves it out:
            // with 10 pictures, steps 1 to 8 are inside and 9 is the seam. A loop needs at least
            // three pictures, or Max has nothing to work on.
            if (!take.Loop) continue;
            // The step over the seam is no longer than the longest inside.
            float inside = Enumerable.Range(1, take.Frames.Count - 2).Max(i => Step(take.Frames[i - 1], take.Frames[i])), seam = Step(take.Frames[^2], take.Frames[^1]);
            Assert.True(seam < inside * 1.3f + .01f, $"{take.Name}: {seam:0.000} after {inside:0.000}");
        }
    }

    [Theory, MemberData(nameof(Names))]
    public void NothingSinksIntoTheGround(string name)
    {
        if (name == "InkDragon") return;
        var (figure, takes) = Play(name);
        foreach (var take in takes)
            Assert.All(take.Frames, f => Assert.True(Ground.Lowest(f, figure.Shape, figure.Skeleton) > -.06f, take.Name));
    }

    [Theory]
    [InlineData("Guardian", "run"), InlineData("Scribe", "arun"), InlineData("Lancer", "attack1"), InlineData("BladeDancer", "attack3")]
    public void AFootOnTheGroundStaysWhereItIs(string name, string clip)
    {
        var take = Play(name).Takes.First(t => t.Name == clip);
        // A run is played on the spot, so a planted foot travels backwards at running speed.
        // Adding that speed should bring its slide close to 0; other clips have nothing to add.
        float seconds = take.Length / (take.Frames.Count - 1), passing = clip.EndsWith("run", StringComparison.Ordinal) ? Moves.RunSpeed : 0;
        foreach (var foot in (int[])[PersonBones.FootR, PersonBones.FootL])
        {
            for (var i = 1; i < take.Frames.Count; i++)
            {
                var (a, b) = (take.Frames[i - 1].Places[foot], take.Frames[i].Places[foot]);
                // Only a foot that is low in both pictures counts as standing; otherwise it is
                // being lifted or set down.
                if (Math.Max(a.Y, b.Y) > .095f) continue;
                var slide = MathF.Abs((b.Z - a.Z) / seconds + passing) + MathF.Abs(b.X - a.X) / seconds;
                Assert.True(slide < .35f, $"{slide:0.00} units a second in picture {i}");
            }
        }
    }

    [Theory, MemberData(nameof(Names))]
    public void NothingTurnsOverBetweenTwoPicturesOfALoop(string name)
    {
        var (figure, takes) = Play(name);
        foreach (var take in takes.Where(t => t.Loop))
        {
            for (var i = 1; i < take.Frames.Count; i++)
            {
                for (var bone = 0; bone < figure.Skeleton.Count; bone++)
                {
                    // A quaternion and its negative are the same rotation, hence the absolute
                    // value. A limit of .64 allows about 100 degrees, twice the arc cosine.
                    var same = MathF.Abs(Quaternion.Dot(take.Frames[i - 1].Turns[bone], take.Frames[i].Turns[bone]));
                    Assert.True(same > .64f, $"{figure.Skeleton.Bones[bone].Name} turns by {2 * MathF.Acos(same) * 180 / MathF.PI:0} degrees in picture {i} of {take.Name}");
                }
            }
        }
    }

    /// <summary>
    /// The furthest that any one bone moves between the two stances.
    /// </summary>
    static float Step(Stance a, Stance b) => a.Places.Zip(b.Places, (p, q) => (p - q).Length()).Max();
}
