/*
 * Measures a frame of the interface when nothing changes, when one text changes and when
 * everything shifts. Setup builds a canvas with 1,000 images, each holding a label, under one
 * content node. The benchmarks then step the same scene, and the two that change it share the
 * counter "frame".
 */
using System.Numerics;
using BenchmarkDotNet.Attributes;
using Platform.Core;
using Platform.Devices;
using Platform.Interface;

namespace Platform.Benchmarks;

/// <summary>A frame of 2,000 interface elements. At rest: no memory and next to no time.</summary>
[MemoryDiagnoser, ShortRunJob]
public class InterfaceFrame
{
    readonly Label[] labels = new Label[1000];
    RectTransform content = null!;
    int frame;

    [GlobalSetup]
    public void Setup()
    {
        FrameLoop.Reset();
        Screen.Window = new NullWindow();
        var root = SceneObject.Create<RectTransform>("Canvas");
        root.Add<Canvas>();
        root.Add<CanvasHits>();
        content = (RectTransform)SceneObject.Create<RectTransform>("Content", root.Transform).Transform;
        for (var i = 0; i < labels.Length; i++)
        {
            var image = SceneObject.Create<RectTransform>("Image", content).Add<Image>();
            // Forty to a row: image 41 lands at x = 30, y = 28.
            image.RectTransform.Place(Vector2.Zero, new Vector2(i % 40 * 30, i / 40 * 28), new Vector2(28, 26));
            labels[i] = SceneObject.Create<RectTransform>("Label", image.Transform).Add<Label>();
            labels[i].RectTransform.Stretch();
            (labels[i].Text, labels[i].FontSize) = ($"墨{i % 10}", 12);
        }
        // The first frame runs here, so its work stays out of the measured ones.
        FrameLoop.Step(0.016f);
    }

    [Benchmark(Baseline = true)]
    public void AtRest() => FrameLoop.Step(0.016f);

    [Benchmark]
    public void OneTextChanges()
    {
        // The text alternates, so each call brings a real change.
        labels[0].Text = frame++ % 2 == 0 ? "台" : "墨";
        FrameLoop.Step(0.016f);
    }

    [Benchmark]
    public void AllMove()
    {
        content.AnchoredPosition = new Vector2(frame++ % 50, 0);
        FrameLoop.Step(0.016f);
    }
}
