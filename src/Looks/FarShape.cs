using System;
using System.Collections.Generic;
using System.Numerics;
using Platform.Animation;
using Platform.Core;
using Platform.Graphics;
using Platform.World;

namespace Looks;

/// <summary>Shows a figure far from the camera with a fifth of its triangles; in company everywhere where pictures are not the finest.</summary>
/// <remarks>In a crowd most are <see cref="Cards"/>.</remarks>
public sealed class FarShape : Script
{
    const int Rest = 8, Company = 16, Crowd = 40;
    /// <summary>Units from the camera, alone and in a crowd.</summary>
    const float Far = 19, FarInCrowd = 9;

    static readonly PropertyBlock values = new();
    static readonly List<Renderer> parts = [];

    SkinnedRenderer body = null!;
    Mesh? near, far;

    static FarShape() => FrameLoop.Resetting += All.Clear;

    internal static List<FarShape> All { get; } = [];

    /// <summary>Keeps its triangles and is never a card: the player looks at it all the time.</summary>
    [NotStored] public bool IsAlwaysNear { get; set; }
    /// <summary>What lies under its feet and goes with it.</summary>
    [NotStored] public Renderer? Shade { get; set; }

    internal SceneObject Model { get; private set; } = null!;
    internal AnimController? Moves { get; private set; }
    /// <summary>It looks as it was modelled: neither glows nor fades, nor wears another material.</summary>
    internal bool IsPlain { get; private set; }
    /// <summary>What its card shows.</summary>
    internal CardFilm? Film { get; set; }

    /// <summary>A card stands in its place.</summary>
    internal bool IsCard
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Object.AllInChildren(parts, true);
            // What it holds goes with it, effects stay.
            foreach (var part in parts)
                if (part.SharedMaterial.OrNull()?.Shader.Name == CardPainter.Shader) part.IsReplaced = value;
            parts.Clear();
            if (Shade != null) Shade.IsReplaced = value;
        }
    }

    /// <param name="model">What the figure was copied from.</param>
    /// <param name="coarse">Lies beside the model and is called like it with "_Far"; without it the figure keeps its triangles.</param>
    public static void Add(SceneObject figure, SceneObject model, SceneObject? coarse)
    {
        if (figure.GetInChildren<SkinnedRenderer>(true) is not { } body) return;
        var shape = figure.Add<FarShape>();
        (shape.Model, shape.Moves, shape.body, shape.near) = (model, figure.GetInChildren<AnimController>(true), body, body.Mesh);
        shape.far = coarse.OrNull()?.GetInChildren<SkinnedRenderer>(true)?.Mesh ?? body.Mesh;
        shape.Choose();
    }

    protected override void OnEnable()
    {
        All.Add(this);
        Cards.Ensure();
    }

    protected override void OnDisable()
    {
        All.Remove(this);
        IsCard = false;
    }

    protected override void OnUpdate()
    {
        if ((Time.FrameCount + Id) % Rest == 0) Choose();
    }

    void Choose()
    {
        if (Camera.Main is not { } eye || far == null || body == null) return;
        body.GetBlock(values);
        IsPlain = body.Enabled && body.SharedMaterial.OrNull()?.Shader.Name == CardPainter.Shader && Is("_HitGlow", 1) && Is("_Alpha", 1) && Is("_DissolveThreshold", 0);
        bool isFar = ReferenceEquals(body.Mesh, far), coarse = All.Count > Company && eye.Object.Get<InkCamera>() is { Allowed: < Finish.Fine };
        // Coming back it changes a little later, or it would flicker at the border.
        var limit = (All.Count > Crowd ? FarInCrowd : Far) - (isFar ? 1.5f : 0);
        body.Mesh = !IsAlwaysNear && (coarse || Vector3.Distance(eye.Transform.Position, Transform.Position) > limit) ? far : near;
    }

    static bool Is(string name, float value) => !values.Has(name) || values.GetFloat(name) == value;
}
