/*
 * Runs web requests as coroutines and hands their results to callbacks. Pictures enter through
 * DownloadImageOrLoadCache, which chooses memory, disk or server; whatever is decoded ends in
 * Keep, which fills mTextureDic and calls back. Files are read and written on worker threads in
 * the coroutines, while the dictionary is touched only between their steps. InitAwake takes the
 * token and the memory limits from the tables, so those must be readable by then.
 */
using System.Collections;
using System.Globalization;
using System.IO;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using System.Threading.Tasks;
using ServerShared;

/// <summary>Fetches texts and files, and players' pictures, which it keeps in memory and on disk.</summary>
public class HttpPostGetManager : Singleton<HttpPostGetManager>
{
    /// <summary>
    /// In bytes, 8 &lt;&lt; 20 is 8,388,608, 1 &lt;&lt; 16 is 65,536 and 16 &lt;&lt; 20 is
    /// 16,777,216; the side is handed to the decoder.
    /// </summary>
    const int MaxTextBytes = 8 << 20, MaxAnswerBytes = 1 << 16, MaxPictureBytes = 16 << 20, MaxPictureSide = 4096;

    /// <summary>
    /// Keyed by the file name alone, without folder or URL, so one name in two folders shares one
    /// entry.
    /// </summary>
    readonly Dictionary<string, PhotoInfo> mTextureDic = [];
    string token = "";
    /// <summary>
    /// Counts pictures, not bytes; this and the time below hold unless InitAwake finds a row for
    /// them.
    /// </summary>
    int mMaxDicCount = 30;
    // Seconds.
    float mSaveLimitTime = 60;

    /// <summary>Proves to the picture server that the game asks.</summary>
    public string GetTokenWithUid(string uid) => Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(uid + token)));

    public void SendRequestAsync(string? url, Action<string>? successCallback = null, Action? failedCallback = null) => Run(SendRequest(url, successCallback, failedCallback));

    public IEnumerator SendRequest(string? url, Action<string>? successCallback, Action? failedCallback)
    {
        // Without a URL no request is made, but failedCallback still runs, so the caller hears of
        // it.
        if (string.IsNullOrEmpty(url))
        {
            EngineLog.Error("[HttpPostGetManager.DownloadConfig] url is null or empty.");
            failedCallback?.Invoke();
            yield break;
        }
        using var request = HttpRequest.Get(url, maxBytes: MaxTextBytes);
        yield return request;
        if (request.Error == "") successCallback?.Invoke(request.Text);
        else
        {
            EngineLog.Error($"[HttpPostGetManager.DownloadConfig] url:{url}  error:{request.Error}");
            failedCallback?.Invoke();
        }
    }

    /// <summary>From memory, else from disk, else from the server.</summary>
    /// <param name="uid">Has no effect.</param>
    /// <param name="cacheTime">Seconds for which the file on disk will do; below zero: always.</param>
    public void DownloadImageOrLoadCache(string url, string uid, string path, string fileName, Action<Texture?>? callback, int cacheTime)
    {
        // A refused name ends here, and the callback isn't called.
        if (PhotoFiles.PathOf(path, fileName) is not { } file) return;
        // The file's age is asked before memory is: with cacheTime 60 and a file written 61
        // seconds ago, the server is asked even if the picture is in memory.
        if (!PhotoFiles.IsFresh(file, cacheTime)) Run(SendGetImage(url, path, fileName, callback));
        else if (mTextureDic.TryGetValue(fileName, out var known) && known.texture != null)
        {
            callback?.Invoke(known.texture);
            // Each use puts off the moment when ClearTextureDic drops the picture.
            known.time = LocalClock.Now;
        }
        else Run(LoadOrFetch(url, path, fileName, callback));
    }

    public IEnumerator LoadTextureCache(string fileName, string filePath, Action<Texture?>? callback)
    {
        // Reading happens off the calling thread; the loop below gives up one frame at a time
        // until it ends.
        var reading = Task.Run(() => ReadPicture(filePath));
        while (!reading.IsCompleted) yield return null;
        // A failed read ends without a callback. LoadOrFetch relies on this: its texture stays
        // null and it turns to the server.
        if (!reading.IsCompletedSuccessfully)
        {
            EngineLog.Error($"{reading.Exception?.InnerException?.Message}URL:file://{filePath}");
            yield break;
        }
        var decoding = TextureFile.DecodeAsync(reading.Result, fileName, MaxPictureSide);
        yield return decoding;
        if (decoding.Result.OrNull() is { } texture) Keep(fileName, texture, callback);
    }

    public IEnumerator SendGetImage(string url, string path, string fileName, Action<Texture?>? callback)
    {
        if (PhotoFiles.PathOf(path, fileName) is not { } file) yield break;
        using var request = HttpRequest.Get(url, maxBytes: MaxPictureBytes);
        yield return request;
        if (request.Error != "")
        {
            EngineLog.Error($"{request.Error} URL:{url}");
            yield break;
        }
        // Decoding comes before saving, so an answer that is no picture never replaces the file on
        // disk.
        var decoding = TextureFile.DecodeAsync(request.Body, fileName, MaxPictureSide);
        yield return decoding;
        if (decoding.Result.OrNull() is not { } texture) yield break;
        // Save catches its own errors, so the picture reaches Keep and the callback even when the
        // disk refuses it.
        var saving = Task.Run(() => PhotoFiles.Save(file, request.Body));
        while (!saving.IsCompleted) yield return null;
        Keep(fileName, texture, callback);
    }

    /// <summary>
    /// Reads and decodes before it returns. A missing or oversized file throws to the caller here,
    /// where LoadTextureCache would log it.
    /// </summary>
    public void LoadTextureByIO(string fileName, string filePath, Action<Texture?>? callback)
    {
        if (TextureFile.Decode(ReadPicture(filePath), fileName, MaxPictureSide) is { } texture) Keep(fileName, texture, callback);
    }

    /// <summary>Whoever changes his face wants to see the new one.</summary>
    /// <param name="fileName">Under which the picture is kept in memory.</param>
    public void ForgetTexture(string fileName) => mTextureDic.Remove(fileName);

    /// <summary>Forgets pictures that nobody asked for lately.</summary>
    public void ClearTextureDic()
    {
        var now = Seconds(LocalClock.Now);
        // Dictionary allows Remove during a foreach, but not adding. With a limit of 60, a picture
        // last used at second 100 stays at 160 and goes at 161.
        foreach (var (name, photo) in mTextureDic)
            if (now - Seconds(photo.time) > mSaveLimitTime) mTextureDic.Remove(name);
    }

    /// <summary>Seconds since 1970 on the given time's own clock.</summary>
    public string CheckTime(DateTime time)
    {
        var seconds = Seconds(time).ToString(CultureInfo.InvariantCulture);
        EngineLog.Info("======CheckTime=====" + seconds);
        return seconds;
    }

    /// <param name="callback">Gets the path of the file.</param>
    public void SendGetWithUrlUidSaveWithPathName(string url, string uid, string path, string fileName, Action<string>? callback) =>
        Run(SendGet($"{url}/?uid={uid}&token={GetTokenWithUid(uid)}", path, fileName, callback));

    public IEnumerator SendGet(string url, string path, string fileName, Action<string>? callback)
    {
        if (PhotoFiles.PathOf(path, fileName) is not { } file) yield break;
        using var request = HttpRequest.Get(url);
        yield return request;
        if (request.Error != "")
        {
            EngineLog.Info(request.Error);
            yield break;
        }
        // The write is waited for, so the callback runs only after it has ended.
        var saving = Task.Run(() => PhotoFiles.Save(file, request.Body));
        while (!saving.IsCompleted) yield return null;
        callback?.Invoke(file);
    }

    /// <summary>
    /// Writes on the calling thread; a name that PathOf refuses writes nothing.
    /// </summary>
    public void SaveFile(string fileName, string path, byte[] bytes)
    {
        if (PhotoFiles.PathOf(path, fileName) is { } file) PhotoFiles.Save(file, bytes);
    }

    /// <summary>Sends nothing when the file can't be read.</summary>
    /// <param name="callback">Gets the server's answer.</param>
    public void SendPostWithUrlUidPath(string url, string uid, string filePath, Action<string>? callback) => Run(Upload(url, uid, filePath, answer =>
    {
        // No answer means an unreadable file or a failed request; the callback is then left out.
        if (answer != null) callback?.Invoke(answer);
    }));

    /// <param name="done">Gets the server's answer, or none when the file didn't come there.</param>
    internal IEnumerator Upload(string url, string uid, string filePath, Action<string?> done)
    {
        // Stays null unless SendPost calls back, which it does only on success; done is called in
        // either case.
        string? answer = null;
        if (FileContent(filePath) is { } bytes)
            yield return SendPost(url, new HttpForm().Add("uid", uid).Add("token", GetTokenWithUid(uid)).Add("file", bytes), text => answer = text);
        done(answer);
    }

    public byte[]? FileContent(string filePath)
    {
        try { return File.ReadAllBytes(filePath); }
        catch (Exception e)
        {
            EngineLog.Info(e.Message);
            return null;
        }
    }

    /// <summary>
    /// The request is passed as a function, so that Answer creates it and also disposes of it.
    /// </summary>
    public IEnumerator SendPost(string url, HttpForm form, Action<string>? callback) => Answer(() => HttpRequest.Post(url, form, maxBytes: MaxAnswerBytes), callback);

    /// <summary>The code of an upload's answer; 0 when it has none.</summary>
    public int ParseJsonString(string text)
    {
        try
        {
            // The text {"code":5} gives 5. The JSON word null, broken JSON and an object without
            // "code" all give 0; names are matched by case, so "Code" isn't found.
            if (JsonSerializer.Deserialize<HttpPostGetJson>(text) is not { } answer) return 0;
            EngineLog.Info("Upload result is " + answer.code);
            return answer.code;
        }
        catch (JsonException) { return 0; }
    }

    public void KTSendPost(string url, string json) => Run(SendPostJson(url, json, null));

    public IEnumerator SendPostJson(string url, string json, Action<string>? callback)
    {
        // What it says may be secret.
        EngineLog.Info($"kt send post json is   {json.Length} characters");
        // There is no yield here, so the log line is written at the call, while the request waits
        // until the returned iterator runs.
        return Answer(() => HttpRequest.Post(url, Encoding.UTF8.GetBytes(json)), callback);
    }

    protected override void InitAwake()
    {
        // A missing row leaves the limits at 30 pictures and 60 seconds.
        token = DataListManager.Inst.GetData("SpaceConfig", 1)?.GetString("token") ?? "";
        if (DataListManager.Inst.GetData("GameConfig", "PlayerPhotoSaveCount") is { } count) mMaxDicCount = count.GetInt("default");
        if (DataListManager.Inst.GetData("GameConfig", "PlayerPhotoSaveTime") is { } time) mSaveLimitTime = time.GetFloat("default");
    }

    /// <summary>
    /// The cast drops the fraction: 0.9 seconds past midnight on 2 January 1970 gives 86400.
    /// </summary>
    static long Seconds(DateTime time) => (long)(time - DateTime.UnixEpoch).TotalSeconds;

    /// <summary>
    /// The length is checked first, so that an oversized file is never read into memory.
    /// </summary>
    static byte[] ReadPicture(string file) =>
        new FileInfo(file).Length <= MaxPictureBytes ? File.ReadAllBytes(file) : throw new IOException($"more than {MaxPictureBytes} bytes");

    /// <summary>
    /// Nothing is sent before the first step of the iterator. On failure the error is only logged,
    /// and the callback isn't called.
    /// </summary>
    static IEnumerator Answer(Func<HttpRequest> post, Action<string>? callback)
    {
        using var request = post();
        yield return request;
        if (request.Error == "") callback?.Invoke(request.Text);
        else EngineLog.Error(request.Error);
    }

    // A file that is no picture any more would stay so until its time is over.
    IEnumerator LoadOrFetch(string url, string path, string fileName, Action<Texture?>? callback)
    {
        Texture? texture = null;
        // Must match what PathOf builds; the caller has already checked the name with it.
        var file = $"{path}/{fileName}";
        yield return LoadTextureCache(fileName, file, loaded => texture = loaded);
        if (texture != null)
        {
            callback?.Invoke(texture);
            yield break;
        }
        // If the server fails too, no file is left to look fresh, and the next call asks the
        // server again.
        PhotoFiles.Delete(file);
        yield return SendGetImage(url, path, fileName, callback);
    }

    // The first picture of a name stays until it is swept; a full table takes no more.
    void Keep(string fileName, Texture texture, Action<Texture?>? callback)
    {
        // An entry whose texture is gone leaves first, so that it neither takes up a place nor
        // blocks TryAdd.
        if (mTextureDic.GetValueOrDefault(fileName)?.texture == null) mTextureDic.Remove(fileName);
        // TryAdd leaves a living entry and its time alone. With 30 entries held, a new picture
        // still reaches the callback but isn't remembered.
        if (mTextureDic.Count < mMaxDicCount) mTextureDic.TryAdd(fileName, new() { texture = texture, time = LocalClock.Now });
        callback?.Invoke(texture);
    }
}
