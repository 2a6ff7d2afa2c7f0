/*
 * Turns two shader texts into a linked program. Create compiles the vertex stage, then the
 * fragment stage, then links, and returns the program's id, or 0 with the reason in error. What
 * was made before a failure is deleted on the way out.
 */
using System;
using System.Text;

namespace Platform.Raylib;

/// <summary>Compiles shader text and keeps the compiler's own words when it fails.</summary>
static unsafe class Programs
{
    const uint Vertex = 0x8B31, Fragment = 0x8B30, CompileStatus = 0x8B81, LinkStatus = 0x8B82;

    public static int Create(string vertex, string fragment, out string error)
    {
        // The fragment stage is skipped when the vertex stage fails; compiling it would overwrite
        // the message in error.
        uint v = Compile(Vertex, vertex, out error), f = v == 0 ? 0 : Compile(Fragment, fragment, out error);
        if (f == 0)
        {
            if (v != 0) Gl.DeleteShader(v);
            return 0;
        }
        var program = Gl.CreateProgram();
        Gl.AttachShader(program, v);
        Gl.AttachShader(program, f);
        Gl.LinkProgram(program);
        // An attached shader is only marked here and goes when its program does, so the program
        // keeps working.
        Gl.DeleteShader(v);
        Gl.DeleteShader(f);
        int good;
        Gl.GetProgram(program, LinkStatus, &good);
        if (good != 0) return (int)program;
        error = "link: " + Log(program, Gl.GetProgramLog);
        Gl.DeleteProgram(program);
        return 0;
    }

    static uint Compile(uint stage, string text, out string error)
    {
        var shader = Gl.CreateShader(stage);
        var bytes = Encoding.UTF8.GetBytes(text);
        int length = bytes.Length, good;
        // The length is given in UTF-8 bytes, since the array has no closing zero.
        fixed (byte* p = bytes) Gl.ShaderSource(shader, 1, &p, &length);
        Gl.CompileShader(shader);
        Gl.GetShader(shader, CompileStatus, &good);
        error = good != 0 ? "" : (stage == Vertex ? "vertex: " : "fragment: ") + Log(shader, Gl.GetShaderLog);
        if (good != 0) return shader;
        Gl.DeleteShader(shader);
        return 0;
    }

    // One line of the log for one fault.
    static string Log(uint id, delegate* unmanaged<uint, int, int*, byte*, void> read)
    {
        // A log longer than this buffer is cut off.
        var text = stackalloc byte[2048];
        int length;
        read(id, 2048, &length, text);
        return Encoding.UTF8.GetString(text, length).Trim().Replace("\n", "; ", StringComparison.Ordinal);
    }
}
