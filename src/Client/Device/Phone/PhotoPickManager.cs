/// <summary>Lets players upload pictures, and loads those of others.</summary>
[Unbuilt]
public class PhotoPickManager : Singleton<PhotoPickManager>
{
    public void PickPhoto(string uploadURL) => PickPhoto(null, uploadURL, false);
    /// <param name="function">Gets the server's answer, once.</param>
    public void PickPhoto(LuaFunction? function, string uploadURL, bool isUpFace) { }
    /// <param name="path">Of the cut picture.</param>
    public void PickPhotoCallback(string path) { }

    /// <param name="imageType">1: the small one for lists.</param>
    public void LoadAlbumPhoto(string url, string fileName, int uid, int imageType, Action<Texture?>? callback) => callback?.Invoke(null);
    public void LoadFaceImage(string url, string fileName, int uid, Action<Texture?>? callback) => callback?.Invoke(null);
    public void LoadAnnouncePhoto(string url, string fileName, RawImage? image, Action? callback) => callback?.Invoke();
    public void LoadRadioFaceImage(string url, string fileName, int uid, Action<Texture?>? callback) => callback?.Invoke(null);
    public void LoadRadioBackgroundPhoto(string url, string fileName, int uid, Action<Texture?>? callback) => callback?.Invoke(null);
    public void DeleteFaceImageCache(int uid) { }
}
