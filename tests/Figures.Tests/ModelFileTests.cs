/*
 * Bakes a figure into a temporary content folder, loads it back as the engine would, and compares
 * the bones of a played clip with the stance it was baked from. The content folder is shared by
 * the whole process, so the constructor redirects it and Dispose puts the former one back.
 */
using System;
using System.IO;
using System.Linq;
using System.Numerics;
using Figures.Bones;
using Figures.Clips;
using Figures.Files;
using Platform.Animation;
using Platform.Core;
using Platform.Devices;
using Platform.Files;
using Platform.Graphics;
using Platform.World;

namespace Figures.Tests;

public sealed class ModelFileTests : IDisposable
{
    /// <summary>
    /// Reads the old content folder before the constructor body replaces it.
    /// </summary>
    readonly string folder = Directory.CreateTempSubdirectory().FullName, before = App.ContentFolder;

    public ModelFileTests()
    {
        Gpu.Device = new NullGraphics();
        FrameLoop.Reset();
        App.ContentFolder = folder;
    }

    public void Dispose()
    {
        App.ContentFolder = before;
        Directory.Delete(folder, true);
    }

    [Theory]
    [InlineData("Archer", "attack1", 6)]
    [InlineData("InkWolf", "arun", 5)]
    public void TheEngineStandsAFigureAsItWasBaked(string name, string clip, int frame)
    {
        var figure = Cast.Make(name);
        Bake.Save(figure, folder);
        var model = Objects.Copy(Resources.Load<SceneObject>($"Character/{figure.Family}/{name}/{name}")!);
        Assert.NotNull(model.Transform.Find("Body")!.Object.Get<SkinnedRenderer>());
        var take = figure.Take(clip);
        // Play takes the start as a share of the clip. The last picture stands at 1, so the
        // divisor is one less than their count: picture 6 of 21 would be 0.3.
        model.Get<AnimController>()!.Play(clip, 0, frame / (take.Frames.Count - 1f));
        // A frame has to run before the pose reaches the transforms; it is short, so the clip
        // hardly moves on from the chosen picture.
        FrameLoop.Step(.01f);

        Assert.Equal(model.AllInChildren<Transform>(true).First(t => t.Object.Name == figure.Skeleton.Bones[1].Name).Position, model.Transform.Find(name)!.Position);
        Transform[] all = [.. model.AllInChildren<Transform>(true)];
        var stance = take.Frames[frame];
        for (var i = 0; i < figure.Skeleton.Count; i++)
        {
            // The file is right-handed, the engine is not.
            Vector3 wanted = stance.Places[i] * figure.Size * new Vector3(-1, 1, 1), found = all.First(t => t.Object.Name == figure.Skeleton.Bones[i].Name).Position;
            Assert.True((wanted - found).Length() < .01f, $"{figure.Skeleton.Bones[i].Name}: {found} instead of {wanted}");
        }
    }
}
