/*
 * Holds the OpenGL numbers and function pointers that the rest of the assembly draws with. Load
 * opens the system's OpenGL library and fills each pointer through Find, which asks the Windows
 * loader first where there is one and the library's exports otherwise. The pointers are null until
 * then, so Load has to run before any call, and with the window's context current. Calls through
 * them go straight to the driver: nothing here checks arguments or asks for errors.
 */
using System;
using System.Runtime.InteropServices;

namespace Platform.Raylib;

/// <summary>Calls of the graphics library that the window library does not hand through, with the names they have there.</summary>
static unsafe class Gl
{
    /// <summary>
    /// These values are fixed by OpenGL and go to the driver as they are. The three for clearing
    /// are single bits and may be joined: ColorBit | DepthBit is 0x4100.
    /// </summary>
    public const uint Triangles = 4, UnsignedByte = 0x1401, UnsignedInt = 0x1405, Float = 0x1406, Rgba = 0x1908,
        ColorBit = 0x4000, DepthBit = 0x100, StencilBit = 0x400, Cw = 0x900,
        CullFaceTest = 0xB44, DepthTest = 0xB71, StencilTest = 0xB90, BlendTest = 0xBE2, ScissorTest = 0xC11, FrontSide = 0x404, BackSide = 0x405,
        One = 1, Zero = 0, SourceAlpha = 0x302, LessSourceAlpha = 0x303, TargetColor = 0x306, AddEquation = 0x8006, MaxEquation = 0x8008,
        EqualTest = 0x202, LessOrEqual = 0x203, Keep = 0x1E00, Increase = 0x1E02, Decrease = 0x1E03,
        ArrayBuffer = 0x8892, ElementBuffer = 0x8893, StaticUse = 0x88E4, StreamUse = 0x88E0,
        Framebuffer = 0x8D40, ReadFramebuffer = 0x8CA8, DrawFramebuffer = 0x8CA9, Renderbuffer = 0x8D41, Texture2D = 0xDE1,
        ColorAttachment = 0x8CE0, DepthStencilAttachment = 0x821A, Depth24Stencil8 = 0x88F0, Rgba8 = 0x8058, Rgba16F = 0x881A, Complete = 0x8CD5, MaxSamples = 0x8D57;

    /// <summary>
    /// Each type must match the native signature in number, size and order of arguments. The
    /// compiler can't check that, and a mismatch corrupts the call instead of throwing.
    /// </summary>
    public static delegate* unmanaged<uint, void> Enable, Disable, Clear, FrontFace, CullFace, DepthFunc, BlendEquation, StencilMask;
    /// <summary>
    /// OpenGL's truth values are one byte wide, hence byte and not bool: 0 is off, 1 is on.
    /// </summary>
    public static delegate* unmanaged<byte, void> DepthMask;
    public static delegate* unmanaged<byte, byte, byte, byte, void> ColorMask;
    public static delegate* unmanaged<float, float, float, float, void> ClearColor;
    public static delegate* unmanaged<int, void> ClearStencil;
    public static delegate* unmanaged<uint, int, uint, void> StencilFunc;
    /// <summary>
    /// What to do when the stencil test fails, when only the depth test fails, and when both pass,
    /// in this order.
    /// </summary>
    public static delegate* unmanaged<uint, uint, uint, void> StencilOp;
    /// <summary>
    /// Source and target factor for the colours, then the same pair for alpha. All four are uint,
    /// so swapped ones still compile.
    /// </summary>
    public static delegate* unmanaged<uint, uint, uint, uint, void> BlendFuncSeparate;
    /// <summary>
    /// Left, bottom, width and height: OpenGL counts rows from the bottom, unlike the window's
    /// mouse position.
    /// </summary>
    public static delegate* unmanaged<int, int, int, int, void> Scissor, Viewport;
    public static delegate* unmanaged<int, int, int, int, uint, uint, void*, void> ReadPixels;
    /// <summary>
    /// While an element buffer is bound, the last argument is an offset in bytes into it and not an
    /// address, hence nint.
    /// </summary>
    public static delegate* unmanaged<uint, int, uint, nint, void> DrawElements;
    public static delegate* unmanaged<uint, int, int, void> DrawArrays;
    public static delegate* unmanaged<uint, uint, void> BindBuffer, BindFramebuffer, BindRenderbuffer;
    /// <summary>
    /// The size is in bytes, not in elements. A null pointer for the data reserves the room without
    /// filling it.
    /// </summary>
    public static delegate* unmanaged<uint, nint, void*, uint, void> BufferData;
    /// <summary>
    /// The first argument is how many names the pointer leads to; a larger count than there is room
    /// for would write past the end.
    /// </summary>
    public static delegate* unmanaged<int, uint*, void> GenBuffers, DeleteBuffers, GenFramebuffers, DeleteFramebuffers, GenRenderbuffers, DeleteRenderbuffers;
    public static delegate* unmanaged<uint, int, uint, int, int, void> RenderbufferStorageMultisample;
    public static delegate* unmanaged<uint, uint, uint, uint, void> FramebufferRenderbuffer;
    public static delegate* unmanaged<uint, uint, uint, uint, int, void> FramebufferTexture2D;
    public static delegate* unmanaged<uint, uint> CheckFramebufferStatus;
    /// <summary>
    /// Two rectangles, source then target, each given by two corners and not by a corner and a
    /// size.
    /// </summary>
    public static delegate* unmanaged<int, int, int, int, int, int, int, int, uint, uint, void> BlitFramebuffer;
    public static delegate* unmanaged<uint, uint, int*, void> GetProgram;
    public static delegate* unmanaged<uint, int, int*, byte*, void> GetShaderLog;
    public static delegate* unmanaged<uint, uint> CreateShader;
    public static delegate* unmanaged<uint, int, byte**, int*, void> ShaderSource;
    public static delegate* unmanaged<uint, void> CompileShader, LinkProgram, DeleteShader, DeleteProgram;
    public static delegate* unmanaged<uint, uint, int*, void> GetShader;
    public static delegate* unmanaged<uint> CreateProgram;
    public static delegate* unmanaged<uint, uint, void> AttachShader;
    public static delegate* unmanaged<uint, int, int*, byte*, void> GetProgramLog;

    public static delegate* unmanaged<uint, int*, void> GetInteger;

    static nint library;
    /// <summary>
    /// Stays null outside Windows, by which Find knows that only the exports are left to ask.
    /// </summary>
    static delegate* unmanaged<byte*, nint> windowsLoader;

    /// <summary>After the window is open.</summary>
    public static void Load()
    {
        // The library and the Windows loader come before everything else in Load, as Find reads
        // both.
        library = NativeLibrary.Load(OperatingSystem.IsWindows() ? "opengl32"
            : OperatingSystem.IsMacOS() ? "/System/Library/Frameworks/OpenGL.framework/OpenGL" : "libGL.so.1");
        // This loader answers only while a context is current on the calling thread, and what it
        // returns belongs to that context.
        if (OperatingSystem.IsWindows()) windowsLoader = (delegate* unmanaged<byte*, nint>)NativeLibrary.GetExport(library, "wglGetProcAddress");

        // The casts are unchecked, so name and type have to be kept in step with the field by
        // hand. A new function needs both a field above and a line here.
        GetInteger = (delegate* unmanaged<uint, int*, void>)Find("glGetIntegerv");
        Enable = (delegate* unmanaged<uint, void>)Find("glEnable");
        Disable = (delegate* unmanaged<uint, void>)Find("glDisable");
        Clear = (delegate* unmanaged<uint, void>)Find("glClear");
        FrontFace = (delegate* unmanaged<uint, void>)Find("glFrontFace");
        CullFace = (delegate* unmanaged<uint, void>)Find("glCullFace");
        DepthFunc = (delegate* unmanaged<uint, void>)Find("glDepthFunc");
        BlendEquation = (delegate* unmanaged<uint, void>)Find("glBlendEquation");
        StencilMask = (delegate* unmanaged<uint, void>)Find("glStencilMask");
        DepthMask = (delegate* unmanaged<byte, void>)Find("glDepthMask");
        ColorMask = (delegate* unmanaged<byte, byte, byte, byte, void>)Find("glColorMask");
        ClearColor = (delegate* unmanaged<float, float, float, float, void>)Find("glClearColor");
        ClearStencil = (delegate* unmanaged<int, void>)Find("glClearStencil");
        StencilFunc = (delegate* unmanaged<uint, int, uint, void>)Find("glStencilFunc");
        StencilOp = (delegate* unmanaged<uint, uint, uint, void>)Find("glStencilOp");
        BlendFuncSeparate = (delegate* unmanaged<uint, uint, uint, uint, void>)Find("glBlendFuncSeparate");
        Scissor = (delegate* unmanaged<int, int, int, int, void>)Find("glScissor");
        Viewport = (delegate* unmanaged<int, int, int, int, void>)Find("glViewport");
        ReadPixels = (delegate* unmanaged<int, int, int, int, uint, uint, void*, void>)Find("glReadPixels");
        DrawElements = (delegate* unmanaged<uint, int, uint, nint, void>)Find("glDrawElements");
        DrawArrays = (delegate* unmanaged<uint, int, int, void>)Find("glDrawArrays");
        BindBuffer = (delegate* unmanaged<uint, uint, void>)Find("glBindBuffer");
        BindFramebuffer = (delegate* unmanaged<uint, uint, void>)Find("glBindFramebuffer");
        BindRenderbuffer = (delegate* unmanaged<uint, uint, void>)Find("glBindRenderbuffer");
        BufferData = (delegate* unmanaged<uint, nint, void*, uint, void>)Find("glBufferData");
        GenBuffers = (delegate* unmanaged<int, uint*, void>)Find("glGenBuffers");
        DeleteBuffers = (delegate* unmanaged<int, uint*, void>)Find("glDeleteBuffers");
        GenFramebuffers = (delegate* unmanaged<int, uint*, void>)Find("glGenFramebuffers");
        DeleteFramebuffers = (delegate* unmanaged<int, uint*, void>)Find("glDeleteFramebuffers");
        GenRenderbuffers = (delegate* unmanaged<int, uint*, void>)Find("glGenRenderbuffers");
        DeleteRenderbuffers = (delegate* unmanaged<int, uint*, void>)Find("glDeleteRenderbuffers");
        RenderbufferStorageMultisample = (delegate* unmanaged<uint, int, uint, int, int, void>)Find("glRenderbufferStorageMultisample");
        FramebufferRenderbuffer = (delegate* unmanaged<uint, uint, uint, uint, void>)Find("glFramebufferRenderbuffer");
        FramebufferTexture2D = (delegate* unmanaged<uint, uint, uint, uint, int, void>)Find("glFramebufferTexture2D");
        CheckFramebufferStatus = (delegate* unmanaged<uint, uint>)Find("glCheckFramebufferStatus");
        BlitFramebuffer = (delegate* unmanaged<int, int, int, int, int, int, int, int, uint, uint, void>)Find("glBlitFramebuffer");
        CreateShader = (delegate* unmanaged<uint, uint>)Find("glCreateShader");
        ShaderSource = (delegate* unmanaged<uint, int, byte**, int*, void>)Find("glShaderSource");
        CompileShader = (delegate* unmanaged<uint, void>)Find("glCompileShader");
        GetShader = (delegate* unmanaged<uint, uint, int*, void>)Find("glGetShaderiv");
        GetShaderLog = (delegate* unmanaged<uint, int, int*, byte*, void>)Find("glGetShaderInfoLog");
        DeleteShader = (delegate* unmanaged<uint, void>)Find("glDeleteShader");
        CreateProgram = (delegate* unmanaged<uint>)Find("glCreateProgram");
        AttachShader = (delegate* unmanaged<uint, uint, void>)Find("glAttachShader");
        LinkProgram = (delegate* unmanaged<uint, void>)Find("glLinkProgram");
        GetProgram = (delegate* unmanaged<uint, uint, int*, void>)Find("glGetProgramiv");
        GetProgramLog = (delegate* unmanaged<uint, int, int*, byte*, void>)Find("glGetProgramInfoLog");
        DeleteProgram = (delegate* unmanaged<uint, void>)Find("glDeleteProgram");
    }

    // The Windows loader answers only for what is newer than version 1.1; the rest is exported.
    static nint Find(string name)
    {
        if (windowsLoader != null)
        {
            // The loader expects a C string. The copy is needed only during the call and is freed
            // right after it.
            var text = Marshal.StringToCoTaskMemUTF8(name);
            var found = windowsLoader((byte*)text);
            Marshal.FreeCoTaskMem(text);
            // Some drivers report failure with -1, 1, 2 or 3 instead of 0, so all five count as
            // not found. For "glClear", which is older than the loader's range, the search goes on
            // to the export below.
            if (found is not (>= -1 and <= 3)) return found;
        }
        // Throws when the name is missing here, too, so Load stops at the first absent function
        // instead of leaving a null pointer to be called later.
        return NativeLibrary.GetExport(library, name);
    }
}
