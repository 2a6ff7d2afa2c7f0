/*
 * Draws the cameras once a frame, or one at once through Render. Cameras with a target of their
 * own go first, one by one; the others form a group on the window. DrawGroup decides how many of a
 * group share a picture in between, and Draw then aims each camera, collects and sorts what it
 * sees, and paints it pass by pass before the effects run. The list, painter and brush are shared,
 * so one camera is finished before the next begins, and Start has to run before they are used.
 */
using System;
using System.Collections.Generic;
using System.Runtime.CompilerServices;
using Platform.Core;
using Platform.Maths;

namespace Platform.Graphics;

/// <summary>
/// Lets the cameras draw, once a frame. Cameras with effects draw into a picture that reaches the window when the last of
/// them, and of those that go on in its depth, is done; later ones draw sharp on the window.
/// </summary>
static class CameraLoop
{
    /// <summary>
    /// Two lists, because DrawFrame calls Render while it walks through cameras, and Render clears
    /// the list it uses.
    /// </summary>
    static readonly List<Camera> cameras = [], single = [];
    static readonly DrawList list = new();
    static Painter? painter;
    static PictureBrush? brush;
    static Material? copy;

    static CameraLoop() => FrameLoop.Add(FramePhase.Cameras, DrawFrame);

    /// <summary>Draws on the window after all cameras.</summary>
    public static event Action<Painter>? Finished;

    /// <summary>
    /// The runtime runs a static constructor only once, so this may be called often and DrawFrame
    /// is still added a single time.
    /// </summary>
    public static void EnsureStarted() => RuntimeHelpers.RunClassConstructor(typeof(CameraLoop).TypeHandle);

    public static void Render(Camera camera)
    {
        Start();
        single.Clear();
        single.Add(camera);
        DrawGroup(single, 0, 1, camera.Target.OrNull());
    }

    static void DrawFrame()
    {
        if (!Devices.App.IsDrawn) return;
        Start();
        RenderTextures.Age();
        cameras.Clear();
        Camera.Sorted(cameras);
        // Cameras for the window move to the front of the same list, which works because onWindow
        // never passes i. Of A, B, C, D with targets on A and C, B and D end up at 0 and 1, still
        // ordered by depth.
        var onWindow = 0;
        for (var i = 0; i < cameras.Count; i++)
        {
            // A picture that another camera shows must be ready first.
            if (cameras[i].Target.Exists()) Render(cameras[i]);
            else cameras[onWindow++] = cameras[i];
        }
        if (onWindow > 0) DrawGroup(cameras, 0, onWindow, null);
        else
        {
            // With no camera for the window nothing else would clear it, and the painter may still
            // point at the target of the last camera.
            painter!.SetTarget(null);
            painter.Device.Clear(Color.Black, true);
        }
        painter!.SetTarget(null);
        Finished?.Invoke(painter);
    }

    static void DrawGroup(List<Camera> group, int first, int end, RenderTexture? target)
    {
        // The end of the leading run that shares a picture. If only B of A, B, C, D needs one and
        // C clears nothing, B sets it to 2 and C to 3: A joins because it draws before B, and D
        // goes straight to the target. Without i > first, a first camera that clears nothing would
        // get a picture without need.
        var onPicture = first;
        for (var i = first; i < end; i++)
        {
            if (NeedsPicture(group[i]) || onPicture == i && i > first && group[i].Clear == ClearMode.Nothing) onPicture = i + 1;
        }
        if (onPicture > first)
        {
            var last = group[onPicture - 1];
            var scale = group[first].PictureScale;
            // One that scales its picture already has several pixels for each that is shown.
            var samples = Math.Max(1, Devices.App.QualitySamples);
            // They share one picture, so one camera that forbids multisampling turns it off for
            // all of them.
            for (var i = first; i < onPicture; i++)
            {
                if (!group[i].AllowMultisampling) samples = 1;
            }
            var picture = RenderTextures.Take((int)(last.PixelWidth * scale), (int)(last.PixelHeight * scale), true, samples);
            Material? pass = null;
            for (var i = first; i < onPicture; i++)
            {
                Draw(group[i], picture);
                // The last running LastPass wins; if it has no material, the plain copy is used.
                pass = group[i].Object.Get<LastPass>() is { IsRunning: true } own ? own.Material.OrNull() : pass;
            }
            brush!.Draw(picture, target, pass ?? copy!);
            RenderTextures.Give(picture);
        }
        for (var i = onPicture; i < end; i++) Draw(group[i], target);
    }

    static void Draw(Camera camera, RenderTexture? target)
    {
        // Must come before Collect, as Sees tests against the frustum made here.
        camera.Aim();
        painter!.SetTarget(target);
        var device = painter.Device;
        if (camera.Clear != ClearMode.Nothing)
            device.Clear(camera.Clear == ClearMode.Depth ? null : camera.Background, true);
        painter.SetView(camera.WorldToClip, camera.Transform.Position);
        Lights.Prepare(painter, camera);
        list.Collect(camera);
        painter.Own = camera.Values;
        Draw(camera, list.Entries, target);
        painter.Own = null;
        // The window cannot serve as an effect's picture. No effect is lost here, because
        // NeedsPicture gives a camera with a running one a picture.
        if (target is null) return;
        brush!.Picture = target;
        var parts = camera.Object.Components;
        for (var i = 0; i < parts.Count; i++)
        {
            if (parts[i] is CameraEffect { IsRunning: true } effect) effect.Apply(brush);
        }
    }

    // Neighbours of one shader are drawn pass by pass, so that the program changes once a pass and not once a thing.
    static void Draw(Camera camera, ReadOnlySpan<DrawEntry> entries, RenderTexture? target)
    {
        var isSolidDone = false;
        for (int i = 0, next; i < entries.Length; i = next)
        {
            next = i + 1;
            // Sky and projectors come between solid and clear things: they need the finished
            // depth, and clear things must blend over them.
            if (!isSolidDone && entries[i].Queue >= DrawList.FirstTransparent)
            {
                isSolidDone = true;
                FinishSolid(camera, entries[..i], target);
            }
            if (entries[i].Material is not { } material)
            {
                if (camera.Replacement == null && camera.OnlyPass is null) Draw(entries[i], null, null);
                continue;
            }
            var shader = camera.Replacement.OrNull() ?? material.Shader;
            // Only solid things are grouped, since clear ones must keep their order. Two things
            // with Lit give Main, Main, Outline, Outline.
            if (entries[i].Queue < DrawList.FirstTransparent)
            {
                while (next < entries.Length && entries[next].Queue < DrawList.FirstTransparent &&
                    entries[next].Material is { } m && (camera.Replacement.Exists() || ReferenceEquals(m.Shader, shader))) next++;
            }
            var passes = camera.Replacement.Exists() ? 1 : shader.Passes.Length;
            // A shader without OnlyPass falls back to OtherPass; if that is null too, the name
            // matches no pass and the thing is not drawn.
            var only = camera.OnlyPass is null || shader.FindPass(camera.OnlyPass) >= 0 ? camera.OnlyPass : camera.OtherPass ?? camera.OnlyPass;
            for (var p = 0; p < passes; p++)
            {
                var pass = shader.Passes[p];
                if (camera.Replacement == null && (only is null ? pass.Name is "Shadow" or "Plain" : pass.Name != only)) continue;
                for (var e = i; e < next; e++) Draw(entries[e], entries[e].Material, pass);
            }
        }
        if (!isSolidDone) FinishSolid(camera, entries, target);
    }

    // The sky is only painted where it can be seen.
    static void FinishSolid(Camera camera, ReadOnlySpan<DrawEntry> solid, RenderTexture? target)
    {
        if (camera.Clear == ClearMode.Sky && camera.Sky.Exists()) brush!.Draw(null, target, camera.Sky);
        Projector.DrawAll(painter!, camera, solid);
    }

    static void Draw(in DrawEntry entry, Material? material, ShaderPass? pass)
    {
        // One failing thing must not stop the camera. Drop takes it out of Drawn but leaves the
        // entries being walked untouched.
        try { entry.What.Draw(painter!, entry.Part, material, pass); }
        catch (Exception e) { Drawn.Drop(entry.What, e); }
    }

    static bool NeedsPicture(Camera camera)
    {
        if (camera.PictureScale != 1 || Devices.App.QualitySamples > 1 && camera.AllowMultisampling && !camera.Orthographic) return true;
        var parts = camera.Object.Components;
        for (var i = 0; i < parts.Count; i++)
        {
            if (parts[i] is CameraEffect { IsRunning: true } or LastPass { IsRunning: true }) return true;
        }
        return false;
    }

    static void Start()
    {
        // Gpu makes a new painter when its device is replaced, so a different painter means that
        // brush and copy belong to the old device.
        if (ReferenceEquals(painter, Gpu.Painter)) return;
        painter = Gpu.Painter;
        brush = new PictureBrush(painter);
        copy = new Material(Shader.Find("Picture/Copy")!);
    }
}
