using System.Numerics;
using Platform.Core;
using Platform.Maths;

namespace Platform.Graphics;

/// <summary>A shader and the values it is drawn with.</summary>
public sealed class Material : EngineObject
{
    int? queue;

    public Material(Shader shader)
    {
        Shader = shader;
        Name = shader.Name;
    }

    public Material(Material other) : this(other.Shader)
    {
        Name = other.Name;
        queue = other.queue;
        other.Values.CopyTo(Values);
    }

    public Shader Shader { get; set; }
    /// <summary>Lower is drawn first; from 2500 on, far before near. The shader's own unless set.</summary>
    public int Queue { get => queue ?? Shader.Queue; set => queue = value; }
    public PropertyBlock Values { get; } = new();

    public Texture? MainTexture { get => Values.GetTexture("_MainTex"); set => Values.Set("_MainTex", value); }
    public Color Color { get => GetColor("_Color"); set => Values.Set("_Color", value); }
    /// <summary>Repeats in x and y, then the offset.</summary>
    public Vector4 MainTiling { get => GetVector("_MainTex_ST"); set => Values.Set("_MainTex_ST", value); }

    public void Set(string name, float v) => Values.Set(name, v);
    public void Set(string name, Color v) => Values.Set(name, v);
    public void Set(string name, Vector4 v) => Values.Set(name, v);
    public void Set(string name, in Matrix4x4 v) => Values.Set(name, v);
    public void Set(string name, Texture? v) => Values.Set(name, v);

    public float GetFloat(string name) => GetVector(name).X;
    public Color GetColor(string name) => Color.From(GetVector(name));
    public Vector4 GetVector(string name) => (Values.Has(name) ? Values : Shader.Defaults).GetVector(name);
    public Texture? GetTexture(string name) => Values.GetTexture(name);
    /// <summary>The shader reads a value of this name.</summary>
    public bool Has(string name) => Shader.Reads(name);
}
