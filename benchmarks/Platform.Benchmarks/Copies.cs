using BenchmarkDotNet.Attributes;
using Platform.Core;
using Platform.Interface;

namespace Platform.Benchmarks;

/// <summary>A list entry of the interface, ten objects with an image or a text each, copied and destroyed.</summary>
[MemoryDiagnoser, ShortRunJob]
public class Copies
{
    SceneObject entry = null!;

    [GlobalSetup]
    public void Start()
    {
        entry = SceneObject.Create<RectTransform>("entry");
        entry.SetActive(false);
        for (var i = 0; i < 5; i++)
        {
            SceneObject.Create<RectTransform>("image", entry.Transform).Add<Image>();
            SceneObject.Create<RectTransform>("text", entry.Transform).Add<Label>().Text = "text";
        }
    }

    [Benchmark] public void CopyAndDestroy() => Objects.DestroyNow(Objects.Copy(entry));
}
