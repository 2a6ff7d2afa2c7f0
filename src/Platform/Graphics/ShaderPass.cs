/*
 * The constructor compiles both stages into a program and then searches their source text for
 * uniforms, so that drawing has a ready list of locations, kinds and texture slots. A fault in
 * either step comes out as a FormatException, which Shader.Load catches to make the placeholder
 * instead. The two texts are kept because Boned compiles them a second time, with the bone
 * functions, when first asked.
 */
using System;
using System.Collections.Generic;
using System.Text.RegularExpressions;

namespace Platform.Graphics;

/// <summary>One way of drawing a mesh: a program and the state it needs.</summary>
public sealed partial class ShaderPass
{
    readonly ShaderText shader;
    readonly ShaderText.Pass text;
    ShaderPass? boned;

    /// <exception cref="FormatException">What the compiler says.</exception>
    internal ShaderPass(ShaderText shader, ShaderText.Pass text, bool hasBones = false)
    {
        (this.shader, this.text) = (shader, text);
        string vertex = shader.VertexOf(text, hasBones), fragment = shader.FragmentOf(text);
        var program = Gpu.Device.CreateProgram(vertex, fragment, out var error);
        if (program == 0) throw new FormatException($"pass {text.Name}: {error}");
        Name = text.Name;
        State = text.State;
        Condition = text.Condition is null ? -1 : ShaderProperty.Id(text.Condition);
        Program = program;
        Uniforms = Find(vertex + fragment, program);
        World = Gpu.Device.UniformLocation(program, "_World");
        Bones = Gpu.Device.UniformLocation(program, "_Bones");
    }

    public string Name { get; }
    public RenderState State { get; }

    /// <summary>The value that must not be 0, or -1.</summary>
    internal int Condition { get; }
    internal int Program { get; }
    internal ShaderUniform[] Uniforms { get; }
    internal int World { get; }
    internal int Bones { get; }

    /// <summary>The same for meshes with a skeleton; made when the first one is drawn.</summary>
    internal ShaderPass Boned => boned ??= new(shader, text, true);

    internal void Release(IGraphicsDevice device)
    {
        device.DeleteProgram(Program);
        // Asks the field, not Boned, which would compile a program only to delete it.
        boned?.Release(device);
    }

    static ShaderUniform[] Find(string sources, int program)
    {
        var device = Gpu.Device;
        var found = new Dictionary<string, ShaderUniform>();
        var slots = 0;
        // SetSampler below names no program, so this one must be in use by then.
        device.UseProgram(program);
        // Comments go first, or a uniform that is commented out would count. Both stages are
        // searched as one text, so what the prelude declares in each turns up twice and is skipped
        // the second time.
        foreach (Match m in Declaration().Matches(Comment().Replace(sources, "")))
        {
            var kind = m.Groups[1].Value switch
            {
                "vec2" => UniformKind.Vec2, "vec3" => UniformKind.Vec3, "vec4" => UniformKind.Vec4,
                "mat4" => UniformKind.Matrix, "sampler2D" => UniformKind.Sampler, "float" => UniformKind.Float,
                var type => throw new FormatException($"a uniform cannot be of type {type}"),
            };
            foreach (var part in m.Groups[2].Value.Split(','))
            {
                var name = part.Trim();
                // Must stand before the test for lists, since _Bones is one and would throw. These
                // two have properties of their own.
                if (found.ContainsKey(name) || name == "_World" || name.StartsWith("_Bones", StringComparison.Ordinal)) continue;
                if (name.Contains('[')) throw new FormatException($"a uniform cannot be a list: {name}");
                var location = device.UniformLocation(program, name);
                // Declared but not used by the program, as happens with much of the prelude.
                if (location < 0) continue;
                var u = found[name] = new ShaderUniform(name, location, kind);
                if (kind != UniformKind.Sampler) continue;
                u.Slot = slots++;
                device.SetSampler(location, u.Slot);
            }
        }
        var list = new List<ShaderUniform>();
        foreach (var u in found.Values)
        {
            var end = u.Name.LastIndexOf('_');
            // "_MainTex_Premultiplied" is cut at its last underscore and linked to "_MainTex".
            // This needs the finished dictionary, as either may be declared first. A name whose
            // only underscore leads it, such as "_Size", is left alone.
            if (end > 0 && u.Name[end..] is "_Size" or "_Premultiplied" && found.TryGetValue(u.Name[..end], out var of)) u.Of = of;
            // Pictures first, so that what speaks of them finds them.
            list.Insert(u.Kind == UniformKind.Sampler ? 0 : list.Count, u);
        }
        return [.. list];
    }

    [GeneratedRegex(@"\buniform\s+(\w+)\s+([^;]+);")] private static partial Regex Declaration();
    /// <summary>
    /// Singleline lets the dot cross line ends, so block comments of several lines go too.
    /// </summary>
    [GeneratedRegex(@"//[^\n]*|/\*.*?\*/", RegexOptions.Singleline)] private static partial Regex Comment();
}
