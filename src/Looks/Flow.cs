using System.Collections.Generic;
using System.Numerics;
using Platform.Core;
using Platform.Graphics;

namespace Looks;

/// <summary>Leads an effect through time, from the moment its object becomes active: values of the shader beside it, size, height.</summary>
public sealed class Flow : Script
{
    static readonly PropertyBlock block = new();

    public List<FlowValue> Values = [];
    /// <summary>Goes on while the game stands still.</summary>
    public bool UnscaledTime;

    Renderer? renderer;
    int[] ids = [];
    Vector3 size, place;
    float began;

    float Clock => UnscaledTime ? Time.RealNow : Time.Now;

    protected override void OnCreate()
    {
        renderer = Object.Get<Renderer>();
        ids = [.. Values.ConvertAll(static v => ShaderProperty.Id(v.Name))];
        (size, place) = (Transform.LocalScale, Transform.LocalPosition);
    }

    protected override void OnEnable()
    {
        began = Clock;
        Write();
    }

    protected override void OnUpdate() => Write();

    /// <summary>Everything comes so many seconds later.</summary>
    public void Wait(float seconds) => began += seconds;

    void Write()
    {
        var passed = Clock - began;
        renderer.OrNull()?.GetBlock(block);
        for (var i = 0; i < ids.Length; i++)
        {
            var value = Values[i].Over.Evaluate(passed);
            if (Values[i].Name == "size") Transform.LocalScale = size * value;
            else if (Values[i].Name == "height") Transform.LocalPosition = place with { Y = value };
            else block.Set(ids[i], value);
        }
        renderer.OrNull()?.SetBlock(block);
    }
}
