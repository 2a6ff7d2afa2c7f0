/// <summary>The clips that a model brings along.</summary>
public class AnimClipPath : Script
{
    /// <summary>Entries may be empty.</summary>
    public AnimClip?[] anims = [];

    Dictionary<int, AnimClip>? dict;

    /// <summary>Of two clips with the same name the first counts; later changes of the list don't.</summary>
    public AnimClip? GetAnimClip(string name) => (dict ??= Index()).GetValueOrDefault(AnimController.Hash(name));

    Dictionary<int, AnimClip> Index()
    {
        var clips = new Dictionary<int, AnimClip>();
        foreach (var clip in anims)
            if (clip != null && clip.Name != "") clips.TryAdd(AnimController.Hash(clip.Name), clip);
        return clips;
    }
}
