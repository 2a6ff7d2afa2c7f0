/*
 * Sends a picture the player has cut to a server, and fetches other pictures through a cache on
 * disk. For an upload, PickPhoto stores the address and the script's function, then opens the
 * cutter. The cut picture's path comes back later by name to PickPhotoCallback, which uploads it
 * with what was stored. The loading methods differ in folder and cache time and meet in Load,
 * which checks the file name before anything touches the disk. The deleting methods remove the
 * file and also make HttpPostGetManager forget the texture.
 */
using System.Globalization;
using System.IO;
using CustomEventSystem;

/// <summary>Lets players upload pictures, and loads those of others.</summary>
public class PhotoPickManager : Singleton<PhotoPickManager>
{
    const string managerObjPath = "GameManager/Managers";
    /// <summary>Folders of the pictures in lists, and of the whole ones.</summary>
    const string Small = "Album", Whole = "AlbumBig";

    PluginPicCut? jo;
    /// <summary>
    /// These hold when SpaceConfig has no row 1. With the row, both are replaced together.
    /// </summary>
    int faceMaxSize = 20, photoMaxSize = 20;
    int albumPhotoCacheTime, faceImageCacheTime, announcePhotoCacheTime, radioFaceImageCacheTime, radioBgPhotoCacheTime;
    string uploadURL = "";
    Action<string>? uploadFinishCallback;

    protected override void InitAwake()
    {
        base.InitAwake();
        if (DataListManager.Inst.GetData("SpaceConfig", 1) is { } row) (faceMaxSize, photoMaxSize) = (row.GetInt("faceMaxSize"), row.GetInt("photoMaxSize"));
        albumPhotoCacheTime = CacheTime("AlbumPhotoCacheTime");
        faceImageCacheTime = CacheTime("FaceImageCacheTime");
        announcePhotoCacheTime = CacheTime("AnnouncePhotoCacheTime");
        radioFaceImageCacheTime = CacheTime("RadioFaceImageCacheTime");
        radioBgPhotoCacheTime = CacheTime("RadioBgPhotoCacheTime");
    }

    public void PickPhoto(string uploadURL) => PickPhoto(null, uploadURL, false);

    /// <param name="function">Gets the server's answer, once.</param>
    public void PickPhoto(LuaFunction? function, string uploadURL, bool isUpFace)
    {
        // Stored before the cutter opens, since PickPhotoCallback is told only the path and takes
        // the rest from these fields.
        uploadFinishCallback = Once.Call(function);
        this.uploadURL = uploadURL;
        // A device that can't tell its memory reports -1 and is refused here too, with a notice
        // and no cutter.
        if (PhoneNativeUtil.GetPhoneRawSize() <= 1)
        {
            EventManager.Dispatch(EventConst.FLOATING_TIPS, "android_not_pick_photo");
            return;
        }
        // Made at the first pick and kept, so IsFace has to be set again for each pick before
        // startPicCut reads it.
        jo ??= PluginPicCut.getInstance(managerObjPath, App.CacheFolder);
        jo.IsFace = isUpFace;
        jo.startPicCut(isUpFace ? faceMaxSize : photoMaxSize);
    }

    /// <param name="path">Of the cut picture.</param>
    public void PickPhotoCallback(string path)
    {
        // Without an address there is nowhere to send the picture, so the path is dropped.
        if (uploadURL == "") return;
        // Another picture may be chosen while this one is on its way.
        var finish = uploadFinishCallback;
        // The function gets only a real answer. A null reply shows a notice instead and leaves the
        // function uncalled. As Once.Call lets go of it at the first answer, a second upload from
        // the same pick is sent, but its answer reaches no script.
        Run(HttpPostGetManager.Inst.Upload(uploadURL, Text(PLAYER.uid), path, reply =>
        {
            if (reply != null) finish?.Invoke(reply);
            else EventManager.Dispatch(EventConst.FLOATING_TIPS, "Self.notSent");
        }));
    }

    /// <param name="imageType">1: the small one for lists.</param>
    public void LoadAlbumPhoto(string url, string fileName, int uid, int imageType, Action<Texture?>? callback) =>
        Load(url, fileName, Text(uid), imageType == 1 ? Small : Whole, callback, albumPhotoCacheTime);

    public void LoadFaceImage(string url, string fileName, int uid, Action<Texture?>? callback) =>
        Load(url, fileName, Text(uid), "FaceIcon", callback, faceImageCacheTime);

    public void LoadAnnouncePhoto(string url, string fileName, RawImage? image, Action? callback) =>
        Load(url, fileName, "", "Announcement", texture =>
        {
            // Runs when loading has ended. If the image or the texture is missing by then, the
            // callback is not called either.
            if (image == null || texture == null) return;
            image.Texture = texture;
            callback?.Invoke();
        }, announcePhotoCacheTime);

    public void LoadRadioFaceImage(string url, string fileName, int uid, Action<Texture?>? callback) =>
        Load(url, fileName, Text(uid), "RadioFace", callback, radioFaceImageCacheTime);

    public void LoadRadioBackgroundPhoto(string url, string fileName, int uid, Action<Texture?>? callback) =>
        Load(url, fileName, Text(uid), "RadioBackground", callback, radioBgPhotoCacheTime);

    public void DeleteFaceImageCache(int uid)
    {
        var name = Text(uid);
        // The uid names both folder and file: 42 gives FaceIcon/42/42 under the server's cache
        // folder.
        var file = Path.Combine(Folder("FaceIcon", name), name);
        if (File.Exists(file)) PhotoFiles.Delete(file);
        HttpPostGetManager.Inst.ForgetTexture(name);
    }

    /// <summary>Of a picture that its owner has taken out of the album nothing stays here.</summary>
    public void DeleteAlbumPhoto(string fileName, int uid)
    {
        // The small and the whole picture share a file name in different folders, so both are
        // looked up. PathOf gives null for a name it refuses, and that kind is skipped.
        foreach (var kind in (string[])[Small, Whole])
            if (PhotoFiles.PathOf(Folder(kind, Text(uid)), fileName) is { } file && File.Exists(file)) PhotoFiles.Delete(file);
        // Perhaps it was the last one that was cut.
        PhotoFiles.Delete(Path.Combine(App.CacheFolder, PluginPicCut.Picked));
        // Deleting the file alone would leave the texture that is known under this name.
        HttpPostGetManager.Inst.ForgetTexture(fileName);
    }

    /// <summary>
    /// Each server played on has its own branch. An empty uid adds no level, so announcements lie
    /// directly in their kind's folder.
    /// </summary>
    internal static string Folder(string kind, string uid) => Path.Combine(PlayedServer.Folder(GameUtil.GetCachePath()), kind, uid);

    /// <summary>
    /// -1 when GameConfig has no such row. It is handed on to the download as the cache time.
    /// </summary>
    static int CacheTime(string row) => DataListManager.Inst.GetData("GameConfig", row)?.GetInt("default") ?? -1;
    static string Text(int number) => number.ToString(CultureInfo.InvariantCulture);

    static void Load(string url, string fileName, string uid, string kind, Action<Texture?>? callback, int cacheTime)
    {
        if (string.IsNullOrEmpty(url)) return;
        var folder = Folder(kind, uid);
        // Other players name their pictures.
        if (PhotoFiles.PathOf(folder, fileName) == null) return;
        // Only after the name has passed, so a refused one leaves no folder behind. In that case,
        // as with an empty address, the callback is never called.
        Directory.CreateDirectory(folder);
        HttpPostGetManager.Inst.DownloadImageOrLoadCache(url, uid, folder, fileName, callback, cacheTime);
    }
}
