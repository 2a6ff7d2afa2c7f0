using System;
using System.Collections.Generic;
using System.Numerics;
using Platform.Animation;
using Platform.Core;
using Platform.Graphics;

namespace Looks;

/// <summary>
/// Shows people beyond the nearest twenty as cards, all with one call. They are painted from their own models, one moment of
/// a movement in each frame; until then the figures themselves are shown.
/// </summary>
[RunOrder(500)]
sealed class Cards : Script
{
    const int Nearest = 20, Rest = 8;
    /// <summary>Whoever is a card stays one until he is that much nearer, or he would flicker at the border.</summary>
    const float Hold = .93f;
    /// <summary>Cosine of the angle by which the view may turn before pictures are painted anew.</summary>
    const float Stale = .96f;

    static Cards? current;

    readonly Dictionary<(SceneObject Model, string State), CardFilm> films = [];
    readonly List<CardBatch> batches = [], shades = [];
    readonly Material material = new(Shader.Find("Ink/Card")!);
    readonly CardSheet sheet = new();
    readonly CardPainter painter = new();
    float[] distances = [];
    float limit = float.MaxValue;
    CardRow? wanted;
    bool hasRoom;

    static Cards() => FrameLoop.Resetting += static () => current = null;

    /// <summary>From the first crowd of a scene to its end.</summary>
    public static void Ensure()
    {
        if (FarShape.All.Count > Nearest && current == null) current = new SceneObject("Cards").Add<Cards>();
    }

    protected override void OnCreate() => material.MainTexture = sheet.Picture;

    protected override void OnLateUpdate()
    {
        if (Camera.Main is not { } eye) return;
        var view = eye.Transform;
        if (painter.IsBusy) painter.Paint(sheet);
        if (Time.FrameCount % Rest == 0) Rank(view.Position);
        material.Set("_CardRight", new Vector4(view.Right, 0));
        material.Set("_CardUp", new Vector4(view.Up, 0));
        wanted = null;
        hasRoom = sheet.HasRoom;
        foreach (var shape in FarShape.All) shape.IsCard = Add(shape, view);
        foreach (var batch in batches) batch.Show(3);
        foreach (var shade in shades) shade.Show(0);
        if (wanted != null) painter.Pose(wanted, view);
    }

    protected override void OnDestroy()
    {
        painter.Drop();
        foreach (var batch in batches) batch.Drop();
        foreach (var shade in shades) shade.Drop();
        Objects.DestroyNow(material);
        Objects.DestroyNow(sheet.Picture);
    }

    // The distance of the twentieth.
    void Rank(Vector3 eye)
    {
        var all = FarShape.All;
        limit = float.MaxValue;
        if (all.Count <= Nearest) return;
        if (distances.Length < all.Count) distances = new float[all.Count * 2];
        for (var i = 0; i < all.Count; i++) distances[i] = Vector3.Distance(eye, all[i].Transform.Position);
        var known = distances.AsSpan(0, all.Count);
        known.Sort();
        limit = known[Nearest - 1];
    }

    /// <returns>Whether it is shown as a card.</returns>
    bool Add(FarShape shape, Transform view)
    {
        if (!shape.IsPlain || shape.IsAlwaysNear || shape.Moves.OrNull()?.Current is not { Length: > 0 } state) return false;
        var at = shape.Transform.Position;
        if (Vector3.Distance(view.Position, at) <= limit * (shape.IsCard ? Hold : 1)) return false;
        var film = shape.Film;
        if (film is null || film.State != state.Name) film = shape.Film = FilmOf(shape, state);
        film.Moves = shape.Moves!;
        var row = film.At(state.NormalizedTime);
        if (row.Place < 0 ? hasRoom || film.Painted() is null : Vector3.Dot(row.Seen, view.Forward) < Stale) Want(row);
        if (row.Place < 0 && film.Painted() is { } other) row = other;
        if (row.Place < 0) return false;
        row.LastUse = Time.FrameCount;
        var turn = CardPainter.Turn(shape.Transform.Forward) - CardPainter.Turn(at - view.Position);
        var side = (int)MathF.Round(turn * CardSheet.Sides / 360) & (CardSheet.Sides - 1);
        var scale = shape.Transform.WorldScale.Y;
        Batch(batches, shape.Object.Layer, material)
            .Add(at + new Vector3(0, film.Middle * scale, 0), film.Half * scale, CardSheet.CornerOf(row, side), CardSheet.Size, row.Boxes[side]);
        if (shape.Shade.OrNull() is { IsRunning: true, SharedMaterial: { } dark } shade) Batch(shades, shade.Object.Layer, dark).Add(shade.Transform.LocalToWorld);
        return true;
    }

    void Want(CardRow row)
    {
        if (wanted is null || Urgency(row) > Urgency(wanted)) wanted = row;
    }

    // Whoever has no picture at all comes first. A model that sits already goes on sitting.
    int Urgency(CardRow row) => row.Film.Painted() is null ? 2 : row.Film.Model == painter.Model ? 1 : 0;

    CardFilm FilmOf(FarShape shape, ClipState state)
    {
        if (!films.TryGetValue((shape.Model, state.Name), out var film)) films[(shape.Model, state.Name)] = film = new(shape.Model, shape.Moves!, state);
        return film;
    }

    CardBatch Batch(List<CardBatch> all, int layer, Material of)
    {
        foreach (var batch in all)
            if (batch.Layer == layer) return batch;
        CardBatch made = new(Transform, layer, of);
        all.Add(made);
        return made;
    }
}
