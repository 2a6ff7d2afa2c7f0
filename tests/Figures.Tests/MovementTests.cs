namespace Figures.Tests;

using System;
using System.Collections.Generic;
using System.Linq;
using Figures.Bones;
using Figures.Clips;

public class MovementTests
{
    static readonly string[] clips =
        ["std", "astd", "run", "arun", "born", "died", "injured", "stun", "attack1", "attack2", "attack3", "skill1", "skill2", "soul_start", "soul_loop", "soul_end", "win"];

    public static TheoryData<string> Names => [.. Cast.Names];

    [Theory, MemberData(nameof(Names))]
    public void EveryClipIsThereAndLoopsCloseWithoutAJump(string name)
    {
        IFigure figure = Cast.Make(name);
        Assert.Empty(clips.Except(figure.ClipNames));
        var jumps = new List<string>();
        foreach (string clip in figure.ClipNames)
        {
            Take take = figure.Take(clip);
            Assert.All(take.Frames, f => Assert.All(f.Places, p => Assert.True(float.IsFinite(p.X + p.Y + p.Z))));
            if (!take.Loop) continue;
            // The step over the seam is no longer than the longest inside.
            float inside = Enumerable.Range(1, take.Frames.Count - 2).Max(i => Step(take.Frames[i - 1], take.Frames[i])), seam = Step(take.Frames[^2], take.Frames[^1]);
            if (seam > inside * 1.3f + .01f) jumps.Add($"{clip} {seam:0.000} > {inside:0.000}");
        }
        Assert.Empty(jumps);
    }

    [Theory, MemberData(nameof(Names))]
    public void NothingSinksIntoTheGround(string name)
    {
        if (name == "InkDragon") return;
        IFigure figure = Cast.Make(name);
        foreach (Take take in figure.ClipNames.Select(figure.Take))
            Assert.All(take.Frames, f => Assert.True(Ground.Lowest(f, figure.Shape, figure.Skeleton) > -.06f, take.Name));
    }

    static float Step(Stance a, Stance b) => a.Places.Zip(b.Places, (p, q) => (p - q).Length()).Max();
}
