/*
 * Turns the meshes of a canvas into one vertex array and a list of batches that index into it.
 * Clear starts a round, Add is called for each graphic from the lowest to the highest, and Join
 * then lays the indices end to end. The vertices are already in canvas space, so a batch needs no
 * matrix of its own. A batch's First holds only after Join.
 */
using System;
using System.Collections.Generic;
using System.Numerics;
using System.Runtime.InteropServices;
using Platform.Graphics;

namespace Platform.Interface;

/// <summary>Joins the meshes of many graphics into few draw calls without changing what lies above what.</summary>
sealed class BatchList
{
    // How far back a graphic may slip under others that it does not touch.
    const int LookBack = 48;

    readonly List<Batch> batches = [], spare = [];
    QuadVertex[] vertices = new QuadVertex[64], own = new QuadVertex[64];
    int[] indices = new int[96];
    int vertexCount;

    public ReadOnlySpan<Batch> Batches => CollectionsMarshal.AsSpan(batches);
    public ReadOnlySpan<QuadVertex> Vertices => vertices.AsSpan(0, vertexCount);

    public void Clear()
    {
        vertexCount = 0;
        foreach (var batch in batches) batch.Clear();
        // Used batches go to the spare ones, so their lists keep their capacity for the next
        // round.
        spare.AddRange(batches);
        batches.Clear();
    }

    /// <summary>Adds a graphic's mesh, moved into the canvas's space, faded and cut.</summary>
    public void Add(in DrawItem item, in Matrix4x4 toCanvas, Vector3 shift, List<ClipArea> clips)
    {
        var mesh = item.Graphic.Mesh;
        ReadOnlySpan<QuadVertex> from = mesh.Vertices;
        if (own.Length < from.Length) own = new QuadVertex[from.Length * 2];
        Vector2 low = new(float.MaxValue), high = new(float.MinValue);
        for (var i = 0; i < from.Length; i++)
        {
            var v = from[i];
            v.Position = Vector3.Transform(v.Position, toCanvas) + shift;
            // The half rounds to the nearest step: 255 at an alpha of 0.5 gives 127.5 + 0.5 = 128.
            if (item.Alpha < 1) v.Color = v.Color with { A = (byte)(v.Color.A * item.Alpha + 0.5f) };
            own[i] = v;
            Vector2 p = new(v.Position.X, v.Position.Y);
            low = Vector2.Min(low, p);
            high = Vector2.Max(high, p);
        }

        var cut = false;
        // Walks from the innermost rectangle outwards. Wholly outside any of them, the graphic is
        // dropped; the slow cutting is needed only if at least one edge runs through its box.
        for (var c = item.Clip; c >= 0; c = clips[c].Outer)
        {
            var side = clips[c].Test(low, high);
            if (side < 0) return;
            cut |= side == 0;
        }

        var parts = mesh.Parts;
        // Step -1 is the stretch before the first part, drawn with the main texture. With parts at
        // 6 and 12 among 18 indices, the stretches are 0 to 6, 6 to 12 and 12 to 18; without
        // parts, step -1 takes everything.
        for (var p = -1; p < parts.Count; p++)
        {
            int first = p < 0 ? 0 : parts[p].First, end = p + 1 < parts.Count ? parts[p + 1].First : mesh.Indices.Length;
            if (first == end) continue;
            var batch = For(item, p < 0 ? item.Graphic.MainTexture : parts[p].Texture, low, high);
            var triangles = mesh.Indices[first..end];
            if (cut) AddCut(batch, triangles, item.Clip, clips);
            else AddWhole(batch, triangles, from.Length);
        }
    }

    /// <summary>All indices, batch after batch.</summary>
    public ReadOnlySpan<int> Join()
    {
        var count = 0;
        foreach (var batch in batches)
        {
            batch.First = count;
            count += batch.Indices.Count;
        }
        // Nothing is copied over, because every index is written again below.
        if (indices.Length < count) indices = new int[Math.Max(count, indices.Length * 2)];
        foreach (var batch in batches) batch.Indices.CopyTo(indices, batch.First);
        return indices.AsSpan(0, count);
    }

    Batch For(in DrawItem item, Texture? texture, Vector2 low, Vector2 high)
    {
        var material = item.Graphic.Material;
        // Goes back from the topmost batch. A match may be joined even if it overlaps, since new
        // indices are drawn after those already in it. Passing under a batch is allowed only if
        // the boxes are apart and the mask is the same, so nothing slips out of its mask.
        for (int i = batches.Count - 1, last = Math.Max(0, batches.Count - LookBack); i >= last; i--)
        {
            var batch = batches[i];
            if (batch.Matches(texture, material, item))
            {
                batch.Cover(low, high);
                return batch;
            }
            if (!batch.HasSameMask(item) || batch.Overlaps(low, high)) break;
        }
        var fresh = spare.Count > 0 ? spare[^1] : new Batch();
        if (spare.Count > 0) spare.RemoveAt(spare.Count - 1);
        (fresh.Texture, fresh.Material, fresh.Stencil, fresh.Level, fresh.Soft) = (texture, material, item.Stencil, item.Level, item.Soft);
        fresh.Cover(low, high);
        batches.Add(fresh);
        return fresh;
    }

    void AddWhole(Batch batch, ReadOnlySpan<int> triangles, int points)
    {
        var start = Append(own.AsSpan(0, points));
        // A mesh counts its points from 0, so each index moves by the place where its points
        // begin.
        foreach (var index in triangles) batch.Indices.Add(start + index);
    }

    void AddCut(Batch batch, ReadOnlySpan<int> triangles, int clip, List<ClipArea> clips)
    {
        Span<QuadVertex> shape = stackalloc QuadVertex[ClipArea.MostPoints * 2], scratch = stackalloc QuadVertex[ClipArea.MostPoints * 2];
        for (var t = 0; t < triangles.Length; t += 3)
        {
            (shape[0], shape[1], shape[2]) = (own[triangles[t]], own[triangles[t + 1]], own[triangles[t + 2]]);
            var count = 3;
            for (var c = clip; c >= 0 && count > 2; c = clips[c].Outer) count = clips[c].Cut(shape, count, scratch);
            if (count < 3) continue;
            var start = Append(shape[..count]);
            // A cut triangle stays convex, so a fan from its first point fills it: five points
            // give 0-1-2, 0-2-3 and 0-3-4.
            for (var i = 2; i < count; i++)
            {
                batch.Indices.Add(start);
                batch.Indices.Add(start + i - 1);
                batch.Indices.Add(start + i);
            }
        }
    }

    int Append(ReadOnlySpan<QuadVertex> points)
    {
        // Resizing keeps the points of earlier graphics, to which indices already refer.
        if (vertexCount + points.Length > vertices.Length) Array.Resize(ref vertices, Math.Max(vertexCount + points.Length, vertices.Length * 2));
        points.CopyTo(vertices.AsSpan(vertexCount));
        vertexCount += points.Length;
        return vertexCount - points.Length;
    }
}
