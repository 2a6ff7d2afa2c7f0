/*
 * Compares each wanted render state with the last one sent and passes on only the groups that
 * differ: blending, culling, depth, channels and stencil. This holds only while nobody else
 * changes these settings; whoever does must call Forget, after which the next Use sends
 * everything.
 */
using Platform.Graphics;

namespace Platform.Raylib;

/// <summary>Tells the card only what differs from the call before.</summary>
sealed unsafe class StateCache
{
    RenderState now;
    /// <summary>
    /// While false, the content of now means nothing and each comparison in Use is skipped.
    /// </summary>
    bool known;

    public void Forget() => known = false;

    public void Use(in RenderState s)
    {
        if (known && s == now) return;
        if (!known || s.Blend != now.Blend) SetBlend(s.Blend);
        if (!known || s.Cull != now.Cull)
        {
            Switch(Gl.CullFaceTest, s.Cull != Cull.None);
            Gl.CullFace(s.Cull == Cull.Front ? Gl.FrontSide : Gl.BackSide);
        }
        // Without the test the card writes no depth either.
        if (!known || s.DepthTest != now.DepthTest || s.DepthWrite != now.DepthWrite)
        {
            // Writing without testing, as for DepthTest false and DepthWrite true, still needs the
            // test switched on; the function below then differs.
            Switch(Gl.DepthTest, s.DepthTest || s.DepthWrite);
            Gl.DepthFunc(s.DepthTest ? Gl.LessOrEqual : 0x207);
            Gl.DepthMask(s.DepthWrite ? (byte)1 : (byte)0);
        }
        if (!known || s.Channels != now.Channels)
            Gl.ColorMask(Has(s, Channels.Red), Has(s, Channels.Green), Has(s, Channels.Blue), Has(s, Channels.Alpha));
        if (!known || s.Stencil != now.Stencil || s.StencilLevel != now.StencilLevel) SetStencil(s.Stencil, s.StencilLevel);
        now = s;
        known = true;
    }

    static void SetBlend(Blend blend)
    {
        Switch(Gl.BlendTest, blend != Blend.None);
        // Equation and factors may stay stale here, as the next blend other than None sets both
        // again.
        if (blend == Blend.None) return;
        Gl.BlendEquation(blend == Blend.Maximum ? Gl.MaxEquation : Gl.AddEquation);
        switch (blend)
        {
            case Blend.Alpha: Gl.BlendFuncSeparate(Gl.SourceAlpha, Gl.LessSourceAlpha, Gl.One, Gl.LessSourceAlpha); break;
            case Blend.Premultiplied: Gl.BlendFuncSeparate(Gl.One, Gl.LessSourceAlpha, Gl.One, Gl.LessSourceAlpha); break;
            // Colour becomes source * target + target * (1 - alpha), and the target's alpha stays.
            // A source of 0.5 with alpha 1 halves the target; 0 with alpha 0 leaves it.
            case Blend.Multiply: Gl.BlendFuncSeparate(Gl.TargetColor, Gl.LessSourceAlpha, Gl.Zero, Gl.One); break;
            default: Gl.BlendFuncSeparate(Gl.One, Gl.One, Gl.One, Gl.One); break;
        }
    }

    static void SetStencil(Stencil stencil, int level)
    {
        Switch(Gl.StencilTest, stencil != Stencil.Off);
        if (stencil == Stencil.Off) return;
        // Enter at level 0 passes where the mark is 0 and raises it to 1. Leave at level 0 must
        // therefore look for 1, and lowers it to 0 again.
        Gl.StencilFunc(Gl.EqualTest, stencil == Stencil.Leave ? level + 1 : level, 255);
        Gl.StencilOp(Gl.Keep, Gl.Keep, stencil switch { Stencil.Enter => Gl.Increase, Stencil.Leave => Gl.Decrease, _ => Gl.Keep });
    }

    static byte Has(in RenderState s, Channels c) => (s.Channels & c) != 0 ? (byte)1 : (byte)0;

    static void Switch(uint what, bool on)
    {
        if (on) Gl.Enable(what);
        else Gl.Disable(what);
    }
}
