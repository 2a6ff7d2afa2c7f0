namespace Looks;

using System;
using System.Collections.Generic;
using Platform.Animation;
using Platform.Graphics;
using Platform.Objects;
using Platform.World;

/// <summary>Leads values of the shader beside it through time, from the moment its object becomes active.</summary>
public sealed class Flow : Script
{
    [Serializable]
    public struct Value
    {
        /// <summary>As the shader calls it.</summary>
        public string Name;
        /// <summary>Seconds and values.</summary>
        public Curve Over;
    }

    public List<Value> Values = [];

    static readonly PropertyBlock block = new();

    Renderer? renderer;
    int[] ids = [];
    float began;

    protected override void OnCreate()
    {
        renderer = Object.Get<Renderer>();
        ids = [.. Values.ConvertAll(static v => ShaderProperty.Id(v.Name))];
    }

    protected override void OnEnable()
    {
        began = Time.Now;
        Write();
    }

    protected override void OnUpdate() => Write();

    void Write()
    {
        if (renderer == null) return;
        renderer!.GetBlock(block);
        for (int i = 0; i < ids.Length; i++) block.Set(ids[i], Values[i].Over.Evaluate(Time.Now - began));
        renderer.SetBlock(block);
    }
}
