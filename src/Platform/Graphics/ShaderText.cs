using System;
using System.Collections.Generic;
using System.Globalization;
using System.Numerics;
using System.Text;
using Platform.Files;

namespace Platform.Graphics;

/// <summary>
/// The written form of a shader. Lines that begin with @ divide it:
/// <code>
/// @shader Name              its name; @queue 3000: its place among the materials
/// @property _Opacity 1      a value where the material gives none, one to four numbers
/// @common                   text for both stages of all passes
/// @include Ink/Air          the text of the file "Shaders/Ink/Air.glsl": after @vertex or @fragment for this stage, else for all;
///                           it may begin with properties of its own
/// @pass Outline cull=front blend=premultiplied depth=test channels=rgb
/// @vertex                   text of a stage; one that is missing is the plain one
/// @fragment
/// </code>
/// "if=_OutLineWidth" leaves a pass out where that value is 0. cull: back, front, none.
/// blend: as <see cref="Blend"/>. depth: on, test, write, off. channels: as <see cref="Channels"/>.
/// </summary>
sealed class ShaderText
{
    public sealed class Pass(string name)
    {
        public string Name => name;
        public RenderState State { get; set; } = RenderState.Solid;
        public string? Condition { get; set; }
        public StringBuilder Vertex { get; } = new();
        public StringBuilder Fragment { get; } = new();
    }

    readonly StringBuilder common = new();

    public string Name { get; private set; } = "";
    public int Queue { get; private set; } = 2000;
    public PropertyBlock Defaults { get; } = new();
    public List<Pass> Passes { get; } = [];

    public string VertexOf(Pass p, bool hasBones) =>
        ShaderPrelude.Vertex + (hasBones ? ShaderPrelude.Boned : ShaderPrelude.Rigid) + common + Or(p.Vertex, ShaderPrelude.PlainVertex);
    public string FragmentOf(Pass p) => ShaderPrelude.Fragment + common + Or(p.Fragment, ShaderPrelude.PlainFragment);

    /// <exception cref="FormatException">Names the line.</exception>
    public static ShaderText Read(string text)
    {
        var result = new ShaderText();
        StringBuilder? open = null;
        var number = 0;
        foreach (var line in text.Split('\n'))
        {
            number++;
            if (!line.StartsWith('@'))
            {
                open?.Append(line).Append('\n');
                continue;
            }
            try { open = result.Order(Words(line), number, open); }
            catch (Exception e) when (e is FormatException or ArgumentException or IndexOutOfRangeException)
            {
                throw new FormatException($"line {number}, \"{line.Trim()}\": {e.Message}");
            }
        }
        if (result.Passes.Count == 0) result.Passes.Add(new("Main"));
        return result;
    }

    StringBuilder? Order(string[] words, int line, StringBuilder? open)
    {
        switch (words[0])
        {
            case "shader": Name = words[1]; return null;
            case "queue": Queue = int.Parse(words[1], CultureInfo.InvariantCulture); return null;
            case "property": Defaults.Set(words[1], Numbers(words)); return null;
            case "common": return common;
            case "include":
                var file = $"Shaders/{words[1]}.glsl";
                foreach (var text in (AssetSearch.Find(null, file, typeof(TextAsset)) as TextAsset ?? throw new FormatException($"there is no {file}")).Text.Split('\n'))
                {
                    if (text.StartsWith('@')) Order(Words(text), line, null);
                    else (open ?? common).Append(text).Append('\n');
                }
                return open is null ? null : Numbered(open, line);
            case "pass":
                Passes.Add(new(words[1]));
                foreach (var word in words.AsSpan(2)) Set(Passes[^1], word.Split('='));
                return null;
            case "vertex" when Passes.Count > 0: return Numbered(Passes[^1].Vertex, line);
            case "fragment" when Passes.Count > 0: return Numbered(Passes[^1].Fragment, line);
            default: throw new FormatException("unknown order");
        }
    }

    static string[] Words(string line) => line[1..].Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);

    // The compiler's messages then name lines of the file.
    static StringBuilder Numbered(StringBuilder b, int line) =>
        b.Append(CultureInfo.InvariantCulture, $"#line {line + 1}\n");

    static Vector4 Numbers(string[] words)
    {
        Vector4 v = default;
        for (var i = 2; i < words.Length; i++) v[i - 2] = float.Parse(words[i], CultureInfo.InvariantCulture);
        return v;
    }

    static void Set(Pass pass, string[] pair)
    {
        var s = pass.State;
        switch (pair[0])
        {
            case "if": pass.Condition = pair[1]; break;
            case "cull": pass.State = s with { Cull = Enum.Parse<Cull>(pair[1], true) }; break;
            case "blend": pass.State = s with { Blend = Enum.Parse<Blend>(pair[1], true) }; break;
            case "channels": pass.State = s with { Channels = Enum.Parse<Channels>(pair[1], true) }; break;
            case "depth": pass.State = s with { DepthTest = pair[1] is "on" or "test", DepthWrite = pair[1] is "on" or "write" }; break;
            default: throw new FormatException($"unknown setting \"{pair[0]}\"");
        }
    }

    static string Or(StringBuilder own, string plain) => own.Length > 0 ? own.ToString() : plain;
}
