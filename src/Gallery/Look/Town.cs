/*
 * Loads the town and then scatters people over its square in a loose grid. The landscape can be
 * asked for only once loading is done, so the eye and the people are made in a step that follows
 * the wait. A derived scene changes the number of people before Build runs.
 */
using System;
using System.Linq;
using System.Numerics;
using Looks;
using Platform.Animation;
using Platform.Core;
using Platform.Devices;
using Platform.Files;
using Platform.Graphics;

namespace Gallery.Look;

/// <summary>The square before the gate, with people about.</summary>
public class Town : GalleryScene
{
    /// <summary>
    /// Taken in turn; after the fifteenth the list begins again.
    /// </summary>
    static readonly string[] bodies =
    [
        "Hero/Guardian", "NPC/Porter", "NPC/Granny", "Hero/BladeDancer", "NPC/Student", "NPC/Child", "NPC/Maiden", "Hero/Lancer",
        "NPC/Innkeeper", "NPC/Weaver", "Hero/Scribe", "NPC/Grandfather", "NPC/Girl", "NPC/Digger", "Hero/Archer",
    ];

    public int People { get; init; } = 14;

    public override string Title => "城门广场 · a town square";

    protected override void Build()
    {
        var load = Scenes.Load("Zone/town");
        WaitUntil("the town is there", () => load.Done);
        Do("people come", () =>
        {
            var place = Landscape.Current!;
            var eye = new SceneObject("Eye") { Tag = "MainCamera" }.Add<Camera>();
            var view = place.Transform.Find("View")!;
            (eye.Transform.Position, eye.Transform.Rotation, eye.FieldOfView) = (view.Position, view.Rotation, 42);
            eye.Object.Add<InkCamera>();
            // The smallest square grid that holds everybody: 4 columns for 14 people, 15 for 200.
            var columns = (int)MathF.Ceiling(MathF.Sqrt(People));
            for (var i = 0; i < People; i++)
            {
                var path = $"Character/{bodies[i % bodies.Length]}/{AssetPath.Last(bodies[i % bodies.Length])}";
                var body = Objects.Copy(Resources.Load<SceneObject>(path)!);
                // Takes the same path, from which the name of the far shape is made.
                Props.Coarsen(body, path);
                // The grid is 11 wide whatever the count, so 4 columns give cells of 2.75, and
                // each person is shifted within the cell by up to .6 of it.
                var at = new Vector3(i % columns + Noise.Chance(i, 1) * .6f, 0, i / columns + Noise.Chance(i, 2) * .6f) * (11f / columns);
                body.Transform.Position = place.Transform.Position + at - new Vector3(5.8f, 0, 5.5f);
                body.Transform.EulerAngles = new(0, Noise.Chance(i, 3) * 360, 0);
                // Every third one runs, and different starting points keep them out of step.
                body.Get<AnimController>()!.Play(i % 3 == 0 ? "run" : "std", 0, Noise.Chance(i, 4));
            }
        });
        Check("the ground has its place", () => Drawn.All.Count(d => d.Transform.Object.Name == "Ground") == 1);
    }
}
