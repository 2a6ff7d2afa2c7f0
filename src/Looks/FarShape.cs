using System.Numerics;
using Platform.Core;
using Platform.Graphics;
using Platform.World;

namespace Looks;

/// <summary>Shows a figure far from the camera with a fifth of its triangles; everywhere where pictures are not the finest.</summary>
public sealed class FarShape : Script
{
    const int Rest = 8, Crowd = 40;
    /// <summary>Units from the camera, alone and in a crowd.</summary>
    const float Far = 19, FarInCrowd = 11;

    static int shown;

    SkinnedRenderer body = null!;
    Mesh? near, far;

    /// <param name="model">The coarse one, which lies beside the other and is called like it with "_Far"; without it the figure stays as it is.</param>
    public static void Add(SceneObject figure, SceneObject? model)
    {
        if (figure.GetInChildren<SkinnedRenderer>(true) is not { } body) return;
        if (model.OrNull()?.GetInChildren<SkinnedRenderer>(true)?.Mesh is not { } coarse) return;
        var shape = figure.Add<FarShape>();
        (shape.body, shape.near, shape.far) = (body, body.Mesh, coarse);
        shape.Choose();
    }

    protected override void OnEnable() => shown++;
    protected override void OnDisable() => shown--;

    protected override void OnUpdate()
    {
        if ((Time.FrameCount + Id) % Rest == 0) Choose();
    }

    void Choose()
    {
        if (Camera.Main is not { } eye || far == null) return;
        bool isFar = ReferenceEquals(body.Mesh, far), coarse = eye.Object.Get<InkCamera>() is { Allowed: < Finish.Fine };
        // Coming back it changes a little later, or it would flicker at the border.
        var limit = (shown > Crowd ? FarInCrowd : Far) - (isFar ? 1.5f : 0);
        body.Mesh = coarse || Vector3.Distance(eye.Transform.Position, Transform.Position) > limit ? far : near;
    }
}
