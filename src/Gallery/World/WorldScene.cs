using System.Numerics;
using Gallery.Interface;
using Platform.Core;
using Platform.Graphics;
using Platform.Maths;
using Platform.World;

namespace Gallery.World;

/// <summary>A ground in the sun with a canvas in front of it. What lies on the layer of the figures throws shadows.</summary>
public abstract class WorldScene : InterfaceScene
{
    public const int Figures = 8;

    /// <summary>The one that shows the world.</summary>
    protected Camera Eye { get; private set; } = null!;

    protected override void Build()
    {
        base.Build();
        Eye = AddEye();
        Eye.Transform.Position = new(0, 5, -10);
        Eye.Transform.LookAt(new(0, 1, 0));
        BuildPlace();
    }

    protected virtual void BuildPlace()
    {
        Body("Ground", Shapes.Plane(80, 80), Color.White).SharedMaterial!.MainTexture = Skin.Clearing().Texture;
        AddSun();
    }

    protected static MeshRenderer Body(string name, Mesh mesh, Color color, int layer = 0)
    {
        var body = new SceneObject(name) { Layer = layer }.Add<MeshRenderer>();
        (body.Mesh, body.SharedMaterials) = (mesh, [new Material(Shader.Find("Lit")!) { Color = color }]);
        return body;
    }

    /// <summary>In a colour of its own over the material that all share.</summary>
    protected static SceneObject Figure(string name, Vector3 at, float turn, Color color)
    {
        var figure = PlainFigure.Create(name);
        figure.SetLayer(Figures, true);
        (figure.Transform.Position, figure.Transform.EulerAngles) = (at, new(0, turn, 0));
        PropertyBlock block = new();
        block.Set("_Color", color);
        block.Set("_OutLineWidth", 1.5f);
        figure.GetInChildren<SkinnedRenderer>()!.SetBlock(block);
        return figure;
    }

    // One camera sees the figures as the sun does; what it saw is thrown on everything else.
    static void AddSun()
    {
        var sun = new SceneObject("Sun").Add<Light>();
        (sun.Transform.EulerAngles, sun.Intensity) = (new(50, 40, 0), 0.55f);
        sun.Transform.Position = -sun.Transform.Forward * 25;
        var seen = sun.Object.Add<Camera>();
        (seen.Orthographic, seen.OrthographicSize, seen.OnlyPass, seen.CullingMask) = (true, 11, "Shadow", 1 << Figures);
        (seen.Clear, seen.Background, seen.Target) = (ClearMode.Color, Color.Clear, new RenderTexture("Shadows", 1024, 1024, false));
        var shadow = sun.Object.Add<Projector>();
        (shadow.Orthographic, shadow.OrthographicSize, shadow.IgnoreLayers) = (true, 11, 1 << Figures);
        shadow.Material = new Material(Shader.Find("Projector/Shadow")!);
        shadow.Material.Set("_ShadowTex", seen.Target);
    }
}
