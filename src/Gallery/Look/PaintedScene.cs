using System.Numerics;
using Gallery.Interface;
using Looks;
using Platform.Core;
using Platform.Graphics;
using Platform.Interface;

namespace Gallery.Look;

/// <summary>A painted place with a sharp canvas in front of it.</summary>
public abstract class PaintedScene : InterfaceScene
{
    protected Camera Eye { get; private set; } = null!;
    /// <summary>The middle of the ground is at 0.</summary>
    protected Landscape Ground { get; private set; } = null!;

    protected override Vector2 Page => Templates;

    protected override void Build()
    {
        base.Build();
        Ground = Props.Add("Scene/Arena/Arena").Get<Landscape>()!;
        var view = Ground.Transform.Find("View")!;
        Eye = AddEye();
        Look(view.Position, view.EulerAngles);
        Eye.Object.Add<InkCamera>();
    }

    protected void Look(Vector3 from, Vector3 angles) => (Eye.Transform.Position, Eye.Transform.EulerAngles) = (from, angles);
}
