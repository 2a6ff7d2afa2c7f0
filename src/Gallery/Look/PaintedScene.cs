namespace Gallery.Look;

using System.Numerics;
using Gallery.Interface;
using Looks;
using Platform.Graphics;
using Platform.Interface;
using Platform.Objects;

/// <summary>A painted place with a sharp canvas in front of it.</summary>
public abstract class PaintedScene : InterfaceScene
{
    const int Ui = 5;

    protected Camera Eye { get; private set; } = null!;
    /// <summary>The middle of the ground is at 0.</summary>
    protected Landscape Ground { get; private set; } = null!;

    protected override void Build()
    {
        base.Build();
        Root.Layer = Ui;
        Camera front = Root.Get<Canvas>()!.Camera!;
        (front.CullingMask, front.Clear, front.Depth) = (1 << Ui, ClearMode.Depth, 10);
        Ground = Props.Add("Scene/Arena/Arena").Get<Landscape>()!;
        Transform view = Ground.Transform.Find("View")!;
        Eye = new SceneObject("Eye") { Tag = "MainCamera" }.Add<Camera>();
        (Eye.FieldOfView, Eye.CullingMask) = (42, ~(1 << Ui));
        Look(view.Position, view.EulerAngles);
        Eye.Object.Add<InkCamera>();
    }

    protected void Look(Vector3 from, Vector3 angles) => (Eye.Transform.Position, Eye.Transform.EulerAngles) = (from, angles);
}
