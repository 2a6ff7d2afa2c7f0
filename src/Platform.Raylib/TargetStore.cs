/*
 * Keeps framebuffers under small numbers, each with a texture from the TextureStore that receives
 * the finished picture. With several samples, drawing goes to a second framebuffer, and Resolve
 * must bring it into the texture before Show or a reader of the texture can see it. The methods
 * change the card's framebuffer binding, so callers must Bind again before they draw on.
 */
using System;
using System.Collections.Generic;
using Platform.Graphics;

namespace Platform.Raylib;

/// <summary>Pictures to draw into, with depth and marks for masks, and with several samples a pixel if asked.</summary>
sealed unsafe class TargetStore(TextureStore textures)
{
    /// <summary>
    /// Samples is the name of the multisampled framebuffer, not a count. Samples, Depth and Color
    /// are 0 where that part was not made.
    /// </summary>
    sealed record Target(int Width, int Height, int Texture, uint Picture, uint Samples, uint Depth, uint Color);

    /// <summary>
    /// The place in the list is the target's number. Place 0 is empty for good and stands for the
    /// window.
    /// </summary>
    readonly List<Target?> targets = [null];
    uint reader;

    public int Create(int width, int height, PixelFormat format, bool depth, int samples, out int texture)
    {
        int most;
        Gl.GetInteger(Gl.MaxSamples, &most);
        // Asking for 8 where the card has 4 gives 4; a result of 1 or less makes no second
        // framebuffer.
        samples = Math.Min(samples, most);
        texture = textures.Create(width, height, format, [], false);
        uint picture = New(Gl.GenFramebuffers), many = 0, color = 0, depthBuffer = 0;
        Gl.BindFramebuffer(Gl.Framebuffer, picture);
        Gl.FramebufferTexture2D(Gl.Framebuffer, Gl.ColorAttachment, Gl.Texture2D, (uint)texture, 0);
        if (samples > 1)
        {
            many = New(Gl.GenFramebuffers);
            Gl.BindFramebuffer(Gl.Framebuffer, many);
            color = Buffer(samples, format == PixelFormat.RgbaHalf ? Gl.Rgba16F : Gl.Rgba8, width, height, Gl.ColorAttachment);
        }
        // Buffer attaches to whichever framebuffer is bound: the multisampled one if it was made,
        // else the picture's. Depth must have the same sample count as the colour beside it, and 0
        // gives plain storage.
        if (depth) depthBuffer = Buffer(samples > 1 ? samples : 0, Gl.Depth24Stencil8, width, height, Gl.DepthStencilAttachment);
        var state = Gl.CheckFramebufferStatus(Gl.Framebuffer);
        Gl.BindFramebuffer(Gl.Framebuffer, 0);
        var t = new Target(width, height, texture, picture, many, depthBuffer, color);
        if (state != Gl.Complete)
        {
            // The target is not in the list yet, so its parts would otherwise be lost.
            Free(t);
            throw new InvalidOperationException($"The card offers no target of {width} x {height}, {format}, {samples} samples (state {state:X})");
        }
        targets.Add(t);
        return targets.Count - 1;
    }

    /// <summary>
    /// An empty place, be it 0 or a deleted target, binds the window.
    /// </summary>
    public void Bind(int target) =>
        Gl.BindFramebuffer(Gl.Framebuffer, targets[target] is { } t ? t.Samples != 0 ? t.Samples : t.Picture : 0);

    /// <summary>Brings the samples together and leaves the finished picture bound for reading.</summary>
    public void Resolve(int target)
    {
        // Without samples the picture was drawn into directly, so there is nothing to copy and the
        // binding stays.
        if (targets[target] is not { Samples: not 0 } t) return;
        Gl.BindFramebuffer(Gl.ReadFramebuffer, t.Samples);
        Gl.BindFramebuffer(Gl.DrawFramebuffer, t.Picture);
        Gl.BlitFramebuffer(0, 0, t.Width, t.Height, 0, 0, t.Width, t.Height, Gl.ColorBit, 0x2600);
        Gl.BindFramebuffer(Gl.Framebuffer, t.Picture);
    }

    /// <summary>Leaves the texture bound for reading.</summary>
    public void BindTexture(int texture)
    {
        // One framebuffer is made at first need and then serves each texture in turn.
        if (reader == 0) reader = New(Gl.GenFramebuffers);
        Gl.BindFramebuffer(Gl.Framebuffer, reader);
        Gl.FramebufferTexture2D(Gl.Framebuffer, Gl.ColorAttachment, Gl.Texture2D, (uint)texture, 0);
    }

    /// <summary>Stretches the picture over the window.</summary>
    public void Show(int target, PixelRect window)
    {
        var t = targets[target]!;
        Gl.BindFramebuffer(Gl.ReadFramebuffer, t.Picture);
        Gl.BindFramebuffer(Gl.DrawFramebuffer, 0);
        // The scissor would clip the copy as well. It stays off afterwards.
        Gl.Disable(Gl.ScissorTest);
        Gl.BlitFramebuffer(0, 0, t.Width, t.Height, 0, 0, window.Width, window.Height, Gl.ColorBit, 0x2601);
        Gl.BindFramebuffer(Gl.Framebuffer, 0);
    }

    public void Delete(int target)
    {
        if (targets[target] is not { } t) return;
        // The place is emptied, not removed, so the other targets keep their numbers; a second
        // Delete does nothing.
        targets[target] = null;
        Free(t);
    }

    void Free(Target t)
    {
        textures.Delete(t.Texture);
        uint picture = t.Picture, many = t.Samples, depth = t.Depth, color = t.Color;
        Gl.DeleteFramebuffers(1, &picture);
        if (many != 0) Gl.DeleteFramebuffers(1, &many);
        if (depth != 0) Gl.DeleteRenderbuffers(1, &depth);
        if (color != 0) Gl.DeleteRenderbuffers(1, &color);
    }

    static uint Buffer(int samples, uint format, int width, int height, uint attachment)
    {
        var id = New(Gl.GenRenderbuffers);
        Gl.BindRenderbuffer(Gl.Renderbuffer, id);
        Gl.RenderbufferStorageMultisample(Gl.Renderbuffer, samples, format, width, height);
        Gl.FramebufferRenderbuffer(Gl.Framebuffer, attachment, Gl.Renderbuffer, id);
        return id;
    }

    static uint New(delegate* unmanaged<int, uint*, void> make)
    {
        uint id;
        make(1, &id);
        return id;
    }
}
