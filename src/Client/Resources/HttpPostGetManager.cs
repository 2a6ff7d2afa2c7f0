using System.Collections;

/// <summary>Fetches texts and files, and players' pictures, which it keeps in memory and on disk.</summary>
[Unbuilt]
public class HttpPostGetManager : Singleton<HttpPostGetManager>
{
    public string GetTokenWithUid(string uid) => "";

    public void SendRequestAsync(string? url, Action<string>? successCallback = null, Action? failedCallback = null) => failedCallback?.Invoke();

    public IEnumerator SendRequest(string? url, Action<string>? successCallback, Action? failedCallback)
    {
        failedCallback?.Invoke();
        yield break;
    }

    /// <param name="cacheTime">Seconds for which the file on disk will do; below zero: always.</param>
    public void DownloadImageOrLoadCache(string url, string uid, string path, string fileName, Action<Texture?>? callback, int cacheTime) => callback?.Invoke(null);

    public IEnumerator LoadTextureCache(string fileName, string filePath, Action<Texture?>? callback)
    {
        callback?.Invoke(null);
        yield break;
    }

    public IEnumerator SendGetImage(string url, string path, string fileName, Action<Texture?>? callback)
    {
        callback?.Invoke(null);
        yield break;
    }

    public void LoadTextureByIO(string fileName, string filePath, Action<Texture?>? callback) => callback?.Invoke(null);

    /// <summary>Forgets pictures that nobody asked for lately.</summary>
    public void ClearTextureDic() { }
    /// <summary>Seconds since 1970 on the given time's own clock.</summary>
    public string CheckTime(DateTime time) => "";

    /// <param name="callback">Gets the path of the file.</param>
    public void SendGetWithUrlUidSaveWithPathName(string url, string uid, string path, string fileName, Action<string>? callback) { }
    public IEnumerator SendGet(string url, string path, string fileName, Action<string>? callback) { yield break; }
    public void SaveFile(string fileName, string path, byte[] bytes) { }

    /// <param name="callback">Gets the server's answer.</param>
    public void SendPostWithUrlUidPath(string url, string uid, string filePath, Action<string>? callback) { }
    public byte[]? FileContent(string filePath) => null;
    public IEnumerator SendPost(string url, HttpForm form, Action<string>? callback) { yield break; }
    /// <summary>The code of an upload's answer; 0 for an empty one.</summary>
    public int ParseJsonString(string text) => 0;

    public void KTSendPost(string url, string json) => Run(SendPostJson(url, json, null));
    public IEnumerator SendPostJson(string url, string json, Action<string>? callback) { yield break; }
}
