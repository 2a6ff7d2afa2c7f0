using System.IO;
using CustomEventSystem;

/// <summary>Lets the player choose and cut a picture.</summary>
public class PluginPicCut(string receiver, string cachePath)
{
    /// <summary>Makes the one for a receiving object and a folder for the result.</summary>
    public static Func<string, string, PluginPicCut> getInstance { get; set; } = static (receiver, cachePath) => new(receiver, cachePath);

    /// <summary>In the folder for the result: the last one stays until the next.</summary>
    internal const string Picked = "picked.jpg";

    static PluginPicCut() => Statics.Reset(typeof(PluginPicCut));

    /// <summary>A face is a square, anything else any part of the picture.</summary>
    public bool IsFace { get; set; }

    /// <summary>Later the receiver's PickPhotoCallback gets the path of the cut picture.</summary>
    /// <param name="maxSize">Of its longest side, in pixels.</param>
    public virtual void startPicCut(int maxSize) => EventManager.Dispatch(EventConst.OPEN_UI, new UIParams(UIPanelName.PANEL_PICK_PICTURE, new Dictionary<string, object>
    {
        ["size"] = maxSize, ["isFace"] = IsFace, ["file"] = Path.Combine(cachePath, Picked),
        ["done"] = (Action<string>)(path => Objects.Send(receiver, nameof(PhotoPickManager.PickPhotoCallback), path)),
    }));
}
