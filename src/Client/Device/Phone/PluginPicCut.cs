/// <summary>Lets the player choose and cut a picture.</summary>
[Unbuilt]
public class PluginPicCut
{
    /// <summary>Makes the one for a receiving object and a folder for the result.</summary>
    public static Func<string, string, PluginPicCut> getInstance { get; set; } = static (receiver, cachePath) => new();

    static PluginPicCut() => Statics.Reset(typeof(PluginPicCut));

    /// <summary>Later the receiver's PickPhotoCallback gets the path of the cut picture.</summary>
    public virtual void startPicCut(int maxSize) { }
}
