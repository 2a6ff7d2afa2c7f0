using System;
using System.Collections.Generic;
using System.Text.RegularExpressions;

namespace Platform.Graphics;

/// <summary>One way of drawing a mesh: a program and the state it needs.</summary>
public sealed partial class ShaderPass
{
    internal ShaderPass(ShaderText.Pass text, int program, string sources)
    {
        Name = text.Name;
        State = text.State;
        Condition = text.Condition is null ? -1 : ShaderProperty.Id(text.Condition);
        Program = program;
        Uniforms = Find(sources, program);
        World = Gpu.Device.UniformLocation(program, "_World");
        Bones = Gpu.Device.UniformLocation(program, "_Bones");
        Skinned = Gpu.Device.UniformLocation(program, "_Skinned");
    }

    public string Name { get; }
    public RenderState State { get; }

    /// <summary>The value that must not be 0, or -1.</summary>
    internal int Condition { get; }
    internal int Program { get; }
    internal ShaderUniform[] Uniforms { get; }
    internal int World { get; }
    internal int Bones { get; }
    internal int Skinned { get; }
    internal float SkinnedNow { get; set; } = -1;

    static ShaderUniform[] Find(string sources, int program)
    {
        var device = Gpu.Device;
        var found = new Dictionary<string, ShaderUniform>();
        var slots = 0;
        device.UseProgram(program);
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
                if (found.ContainsKey(name) || name is "_World" or "_Skinned" || name.StartsWith("_Bones", StringComparison.Ordinal)) continue;
                if (name.Contains('[')) throw new FormatException($"a uniform cannot be a list: {name}");
                var location = device.UniformLocation(program, name);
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
            if (end > 0 && u.Name[end..] is "_Size" or "_Premultiplied" && found.TryGetValue(u.Name[..end], out var of)) u.Of = of;
            // Pictures first, so that what speaks of them finds them.
            list.Insert(u.Kind == UniformKind.Sampler ? 0 : list.Count, u);
        }
        return [.. list];
    }

    [GeneratedRegex(@"\buniform\s+(\w+)\s+([^;]+);")] private static partial Regex Declaration();
    [GeneratedRegex(@"//[^\n]*|/\*.*?\*/", RegexOptions.Singleline)] private static partial Regex Comment();
}
