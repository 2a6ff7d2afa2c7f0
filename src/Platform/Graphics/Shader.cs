using System;
using System.Collections.Generic;
using Platform.Core;
using Platform.Devices;
using Platform.Files;

namespace Platform.Graphics;

/// <summary>Passes made from text, see <see cref="ShaderText"/> for its form.</summary>
public sealed class Shader : EngineObject
{
    static readonly Dictionary<string, Shader> byName = [];

    readonly ShaderPass[] passes;
    readonly IGraphicsDevice device = Gpu.Device;

    Shader(string name, ShaderText text, ShaderPass[] passes)
    {
        Name = name;
        Queue = text.Queue;
        Defaults = text.Defaults;
        this.passes = passes;
    }

    public int Queue { get; }
    public PropertyBlock Defaults { get; }
    public ReadOnlySpan<ShaderPass> Passes => passes;

    /// <returns>Its number; -1 for a pass that isn't there.</returns>
    public int FindPass(string name)
    {
        var i = passes.Length - 1;
        while (i >= 0 && passes[i].Name != name) i--;
        return i;
    }

    /// <summary>Compiles the text and makes it known under its name. A text with a fault is logged and drawn as the placeholder.</summary>
    public static Shader Load(string text, string file)
    {
        Shader shader;
        try { shader = Make(ShaderText.Read(text), file); }
        catch (FormatException e)
        {
            EngineLog.Error($"{file}: {e.Message}");
            shader = Make(ShaderText.Read(BuiltInShaders.Placeholder), file);
        }
        return byName[shader.Name] = shader;
    }

    /// <summary>One that was loaded, that the layer has, or that comes as the file "Shaders/name.shader"; else none.</summary>
    public static Shader? Find(string name)
    {
        if (byName.TryGetValue(name, out var s) && s && s.device == Gpu.Device) return s;
        var file = $"Shaders/{name}.shader";
        return (BuiltInShaders.Text(name) ?? (AssetSearch.Find(null, file, typeof(TextAsset)) as TextAsset)?.Text) is { } text ? Load(text, file) : null;
    }

    public ShaderPass? Pass(string name)
    {
        foreach (var p in passes)
        {
            if (p.Name == name) return p;
        }
        return null;
    }

    public bool Reads(string name)
    {
        var id = ShaderProperty.Id(name);
        foreach (var p in passes)
        {
            foreach (var u in p.Uniforms)
            {
                if (u.Id == id) return true;
            }
        }
        return false;
    }

    protected internal override void Release()
    {
        foreach (var p in passes) p.Release(device);
    }

    static Shader Make(ShaderText text, string file)
    {
        var passes = new ShaderPass[text.Passes.Count];
        for (var i = 0; i < passes.Length; i++) passes[i] = new(text, text.Passes[i]);
        return new Shader(text.Name.Length > 0 ? text.Name : file, text, passes);
    }
}
