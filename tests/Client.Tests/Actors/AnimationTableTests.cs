/*
 * Compares the animation table with the clips that the models really carry. The model's name is
 * taken from the folder that holds the list, and a clip without a row counts as length 0, so it
 * fails like a wrong length does.
 */
using System.IO;
using System.Linq;
using Engine;

namespace Client.Tests;

public sealed class AnimationTableTests : IDisposable
{
    readonly EmptyWorld world = new();

    public void Dispose() => world.Dispose();

    [Fact]
    public void Every_clip_of_a_model_has_a_row_with_its_length()
    {
        ResManager.Inst.InitResData();
        AnimDic.Init();
        var lists = Directory.EnumerateFiles(Path.Combine(App.ContentFolder, "Character"), "*_AnimationList*.template", SearchOption.AllDirectories)
            .Where(file => !file.Contains("/Weapon/", StringComparison.Ordinal)).ToArray();
        // Without a list the loop below would check nothing and still pass.
        Assert.NotEmpty(lists);
        foreach (var file in lists)
        {
            var model = Path.GetFileName(Path.GetDirectoryName(file)!);
            var path = Path.GetRelativePath(App.ContentFolder, file)[..^".template".Length];
            foreach (var clip in Resources.Load<SceneObject>(path)!.Get<AnimClipPath>()!.anims)
                Assert.True(MathF.Abs((AnimDic.GetAnimInfo(model, clip!.Name)?.During ?? 0) - clip.Length) < 0.02f, $"{model} {clip.Name}: the table differs from {clip.Length}");
        }
    }
}
