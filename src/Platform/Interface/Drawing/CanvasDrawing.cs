/*
 * Turns the hierarchy below one canvas into a single mesh and draws it batch by batch. Collect
 * walks the objects and lists the items in drawing order, Join moves their meshes into canvas
 * space through BatchList, and Draw sends the batches to the painter. Rebuild decides how much of
 * this is needed and must run before Draw shows a change. The items, clips and soft masks belong
 * together: clips are referred to by index, so all three lists are emptied and filled at once.
 */
using System;
using System.Collections.Generic;
using System.Numerics;
using System.Runtime.InteropServices;
using Platform.Core;
using Platform.Devices;
using Platform.Graphics;

namespace Platform.Interface;

/// <summary>What a canvas draws: collected when the hierarchy changes, joined again when a graphic changes, else only drawn.</summary>
sealed class CanvasDrawing(Canvas canvas) : IDrawn
{
    static readonly int mainTexture = ShaderProperty.Id("_MainTex"), softness = ShaderProperty.Id("_Softness"),
        maskTexture = ShaderProperty.Id("_MaskTex"), maskU = ShaderProperty.Id("_MaskU"), maskV = ShaderProperty.Id("_MaskV");
    static readonly PropertyBlock values = new();

    readonly List<DrawItem> items = [];
    readonly List<ClipArea> clips = [];
    readonly List<SoftMask> softMasks = [];
    readonly BatchList batches = new();
    readonly Mesh mesh = new("Canvas", dynamic: true);
    bool orderChanged = true;
    // While nobody looks, meshes wait, and places are measured for whoever asks.
    bool isUnseen;

    /// <summary>How often the joined mesh was made anew.</summary>
    public int Rebuilds { get; private set; }
    public ReadOnlySpan<DrawItem> Items
    {
        get
        {
            // Join, which otherwise measures the boxes, is left out while unseen, so each reading
            // measures them again.
            if (isUnseen) Measure();
            return CollectionsMarshal.AsSpan(items);
        }
    }

    public void MarkOrder() => orderChanged = true;

    public void MarkText()
    {
        foreach (ref var item in CollectionsMarshal.AsSpan(items))
            if (item.Graphic is TextGraphic) item.Graphic.SetVerticesDirty();
    }

    public void Rebuild()
    {
        // Here isUnseen still tells of the previous call. An order collected while unseen was
        // never joined and its flag is already cleared, so the first call that is seen has to
        // join.
        var changed = orderChanged || isUnseen;
        if (orderChanged) Collect();
        isUnseen = !App.IsDrawn;
        if (isUnseen) return;
        foreach (ref var item in CollectionsMarshal.AsSpan(items))
        {
            if (item.Graphic.NeedsMesh)
            {
                changed = true;
                item.Graphic.Guard(static g => ((Graphic)g).BuildMesh());
            }
            else changed |= item.Version != item.Graphic.Transform.Version;
        }
        // A rectangle mask has no item whose version would give its movement away, so it is asked
        // itself. A mask by shape has items with its graphic and is caught above.
        if (!changed) foreach (var clip in clips) changed |= clip.HasMoved;
        if (changed) Join();
    }

    public void Draw(Painter painter)
    {
        if (batches.Batches.IsEmpty) return;
        var world = canvas.Transform.LocalToWorld;
        foreach (var batch in batches.Batches)
        {
            // Mask batches only change the stencil: they use the mask material, and below they
            // write no colour channels.
            var isMask = batch.Stencil is Stencil.Enter or Stencil.Leave;
            var material = isMask ? InterfaceMaterials.Mask : batch.Material.OrNull() ?? InterfaceMaterials.Plain;
            // The block is shared by all canvases, so what the last batch set has to go first.
            values.Clear();
            if (batch.Texture.Exists()) values.Set(mainTexture, batch.Texture);
            var shader = material.Shader;
            // With a mask texture the shader discards only below an alpha of 0.004 instead of 0.5,
            // and the soft edge comes from that texture when the content is drawn.
            if (isMask) values.Set(softness, batch.Soft?.Texture is null ? 0 : 1);
            else if (batch.Soft is { Texture: not null } soft && InterfaceMaterials.SoftFor(material) is { } other)
            {
                var (u, v) = soft.FromWorld();
                values.Set(maskTexture, soft.Texture);
                values.Set(maskU, u);
                values.Set(maskV, v);
                shader = other;
            }
            foreach (var pass in shader.Passes)
            {
                var state = pass.State with
                {
                    Stencil = batch.Stencil, StencilLevel = batch.Level, Channels = isMask ? Channels.None : pass.State.Channels,
                };
                painter.Draw(mesh, new(batch.First, batch.Indices.Count), pass, state, material, values, world, []);
            }
        }
    }

    public Transform Transform => canvas.Transform;

    /// <summary>Sorts with the effects that the same camera shows.</summary>
    public void Collect(Camera camera, DrawList list)
    {
        // A nested canvas without its own order is drawn as part of the one around it. Canvases
        // that lie on the screen are not added here either; Canvases draws them.
        if (batches.Batches.IsEmpty || !canvas.OverrideSorting && !canvas.IsRoot) return;
        var root = canvas.Root;
        if (root.Mode == CanvasMode.World || root.Mode == CanvasMode.Camera && root.Camera == camera)
            list.Add(this, 0, null, canvas.SortingOrder, canvas.Transform.Position);
    }

    public void Draw(Painter painter, int part, Material? material, ShaderPass? pass) => Draw(painter);

    public void End() => Objects.DestroyNow(mesh);

    void Collect()
    {
        orderChanged = false;
        items.Clear();
        clips.Clear();
        softMasks.Clear();
        // OuterAlpha already counts a group on the canvas's own object, which is why Visit skips
        // that one: 0.5 would otherwise become 0.25.
        Visit(canvas.Transform, new DrawContext(OuterAlpha(), -1, 0, false));
    }

    void Visit(Transform at, DrawContext context)
    {
        var o = at.Object;
        if (!o.ActiveInHierarchy) return;
        Graphic? graphic = null;
        Mask? mask = null;
        RectMask? rectMask = null;
        for (var i = 0; i < o.Components.Count; i++)
        {
            var component = o.Components[i];
            if (!component.IsRunning) continue;
            switch (component)
            {
                case Canvas inner:
                    // Such a canvas collects its own graphics. Nothing of this object is listed
                    // yet, as items are added only after the loop.
                    if (inner.OverrideSorting && !ReferenceEquals(inner, canvas)) return;
                    context = context with { TakesHits = o.Get<CanvasHits>() is { IsRunning: true } };
                    break;
                case CanvasGroup group when !ReferenceEquals(at, canvas.Transform):
                    context = context with { Alpha = group.Alpha * (group.IgnoresParentGroups ? 1 : context.Alpha) };
                    break;
                case CanvasShift shift: context = context with { Shift = shift }; break;
                case Graphic g: graphic ??= g; break;
                case Mask m: mask = m; break;
                case RectMask r: rectMask = r; break;
            }
        }

        DrawItem item = default;
        SoftMask? soft = null;
        if (graphic is not null)
        {
            item = new DrawItem
            {
                Graphic = graphic, Alpha = context.Alpha, Clip = graphic.Maskable ? context.Clip : -1, TakesHits = context.TakesHits, Shift = context.Shift,
                Level = graphic.Maskable ? context.Level : (byte)0, Soft = graphic.Maskable ? context.Soft : null,
            };
            if (item.Level > 0) item.Stencil = Stencil.Inside;
            // The graphic comes before its own mask opens, so it is drawn at the outer level and
            // not cut by itself.
            if (mask is not { ShowsGraphic: false }) items.Add(item);
            if (mask is not null)
            {
                softMasks.Add(soft = new SoftMask(graphic));
                items.Add(item with { Stencil = Stencil.Enter, Level = context.Level, Soft = soft, TakesHits = false });
            }
        }
        var shaped = mask is not null && graphic is not null;
        // Children lie one level deeper. Around a first mask the levels run 0 to enter, 1 for the
        // content and 0 to leave; a mask within it has 1, 2 and 1.
        if (shaped) context = context with { Level = (byte)(context.Level + 1), Soft = soft };
        if (rectMask is not null)
        {
            // Added after the item was made, so the rectangle cuts the children but not the
            // graphic on the same object.
            clips.Add(new ClipArea((RectTransform)at, context.Clip));
            context = context with { Clip = clips.Count - 1 };
        }
        for (var i = 0; i < at.ChildCount; i++) Visit(at.Child(i), context);
        // Must follow all children, or they would be drawn after their mask has closed.
        if (shaped) items.Add(item with { Stencil = Stencil.Leave, Level = (byte)(context.Level - 1), Soft = soft, TakesHits = false });
    }

    void Join()
    {
        Rebuilds++;
        var toCanvas = canvas.Transform.WorldToLocal;
        foreach (var clip in clips) clip.Measure(toCanvas);
        foreach (var mask in softMasks) mask.Measure();
        batches.Clear();
        foreach (ref var item in CollectionsMarshal.AsSpan(items))
        {
            var toWorld = item.Graphic.Transform.LocalToWorld;
            // Noted even for items skipped below, or Rebuild would find them moved each time.
            item.Version = item.Graphic.Transform.Version;
            // The box is that of the unshifted rectangle; only the drawn mesh takes the shift.
            Measure(ref item, toWorld * toCanvas);
            if (item.Alpha <= 0 || item.Graphic.Mesh.VertexCount == 0) continue;
            var matrix = (item.Shift?.Shift(toWorld) ?? toWorld) * toCanvas;
            batches.Add(item, matrix, item.Graphic.SnapsToPixels ? ToWholePixels(matrix) : default, clips);
        }
        mesh.SetQuads(batches.Vertices);
        mesh.SetTriangles(batches.Join());
    }

    void Measure()
    {
        var toCanvas = canvas.Transform.WorldToLocal;
        foreach (var clip in clips) clip.Measure(toCanvas);
        foreach (ref var item in CollectionsMarshal.AsSpan(items)) Measure(ref item, item.Graphic.Transform.LocalToWorld * toCanvas);
    }

    static void Measure(ref DrawItem item, in Matrix4x4 matrix)
    {
        var r = item.Graphic.RectTransform.Rect;
        item.Low = new(float.MaxValue);
        item.High = new(float.MinValue);
        // All four corners count, since a turned rectangle can reach furthest at any of them.
        for (var i = 0; i < 4; i++)
        {
            var corner = Vector3.Transform(new Vector3(i < 2 ? r.X : r.Max.X, i % 2 == 0 ? r.Y : r.Max.Y, 0), matrix);
            item.Low = Vector2.Min(item.Low, new Vector2(corner.X, corner.Y));
            item.High = Vector2.Max(item.High, new Vector2(corner.X, corner.Y));
        }
    }

    // Text is drawn pixel for pixel; between two pixels it would blur. Turned or scaled text does anyway.
    Vector3 ToWholePixels(in Matrix4x4 matrix)
    {
        if (MathF.Abs(matrix.M11 - 1) > 1e-3f || MathF.Abs(matrix.M12) > 1e-3f || canvas.Root.Mode == CanvasMode.World) return default;
        var scale = canvas.ScaleFactor;
        Vector2 place = new(matrix.M41, matrix.M42);
        // Pixels are counted in the root's space, so a place in a nested canvas is first carried
        // over there.
        if (!canvas.IsRoot)
        {
            var inRoot = canvas.Root.Transform.ToLocal(canvas.Transform.ToWorld(new Vector3(place, 0)));
            place = new Vector2(inRoot.X, inRoot.Y);
        }
        // Half the root's size moves the origin to its corner. With a width of 800, a scale of 2
        // and a place of 10.2, the pixel is 820.4; rounding to 820 gives a shift of -0.2.
        var pixel = (place + ((RectTransform)canvas.Root.Transform).Size / 2) * scale;
        return new Vector3((new Vector2(MathF.Round(pixel.X), MathF.Round(pixel.Y)) - pixel) / scale, 0);
    }

    // Groups around a canvas with its own sorting order still fade it.
    float OuterAlpha()
    {
        float alpha = 1;
        for (var t = canvas.Transform; t is not null; t = t.Parent)
        {
            if (t.Object.Get<CanvasGroup>() is not { IsRunning: true } group) continue;
            alpha *= group.Alpha;
            // Stops only after its own alpha is counted; groups further out no longer matter.
            if (group.IgnoresParentGroups) break;
        }
        return alpha;
    }
}
