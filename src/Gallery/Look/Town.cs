namespace Gallery.Look;

using System.Linq;
using System.Numerics;
using Looks;
using Platform.Animation;
using Platform.Files;
using Platform.Graphics;
using Platform.Objects;

/// <summary>The square before the gate, with people about.</summary>
public sealed class Town : GalleryScene
{
    static readonly string[] bodies = ["Guardian", "BladeDancer", "Lancer", "Scribe", "Archer"];

    public override string Title => "城门广场 · a town square";

    protected override void Build()
    {
        SceneLoad load = Scenes.Load("Zone/town");
        WaitUntil("the town is there", () => load.Done);
        Do("people come", () =>
        {
            Landscape place = Landscape.Current!;
            Camera eye = new SceneObject("Eye") { Tag = "MainCamera" }.Add<Camera>();
            Transform view = place.Transform.Find("View")!;
            (eye.Transform.Position, eye.Transform.Rotation, eye.FieldOfView) = (view.Position, view.Rotation, 42);
            eye.Object.Add<InkCamera>();
            for (int i = 0; i < 14; i++)
            {
                string name = bodies[i % 5];
                SceneObject body = Objects.Copy(Resources.Load<SceneObject>($"Character/Hero/{name}/{name}")!);
                body.Transform.Position = place.Transform.Position + new Vector3((i % 4 - 1.5f) * 3 + Noise.Chance(i, 1) * 1.6f, 0, (i / 4 - 2) * 2.8f + Noise.Chance(i, 2) * 1.4f);
                body.Transform.EulerAngles = new(0, Noise.Chance(i, 3) * 360, 0);
                body.Get<AnimController>()!.Play(i % 3 == 0 ? "run" : "std", 0, Noise.Chance(i, 4));
            }
        });
        Check("the ground has its place", () => Drawn.All.Count(d => d.Transform.Object.Name == "Ground") == 1);
    }
}
