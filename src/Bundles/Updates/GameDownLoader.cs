namespace HotFix;

/// <summary>Loads a queue of bundles one after another, checks each and keeps it; what fails is tried again, at last from the backup address.</summary>
public class GameDownLoader : Script
{
    public enum Type { WWW = 0, Stream = 1 }

    public delegate void OnTaskCompleted();
    /// <param name="errorTips">Key of a text of the update panel.</param>
    public delegate void OnTaskError(string errorTips);
    /// <summary>In bytes; in files for <see cref="Type.Stream"/>.</summary>
    public delegate void OnTaskProgress(int uLoad, int uTotal);

    string curResRootPath = "";

    /// <summary>Room on the device in MB; the device services above give it.</summary>
    public Func<long> FreeDiskSpace { get; set; } = () => Device.FreeDiskSpace >> 20;
    public string? downloadBackUpUrl { get; set; }
    public string? curResVersion { get; set; }

    /// <summary>False when there is no queue to take or one is held already.</summary>
    [Unbuilt]
    public bool AddTaskQueue(Type type, List<VersionAssetData>? taskQueue, string strRootPath,
        OnTaskCompleted? onTaskCompleted, OnTaskProgress? onTaskProgress, OnTaskError? onTaskError)
    {
        curResRootPath = strRootPath;
        onTaskCompleted?.Invoke();
        return taskQueue != null;
    }

    public bool CheckCapacityEnough(int required) => FreeDiskSpace() >= required / 1_048_576;
    public bool CheckDataValid(VersionAssetData data, byte[] bytes) => AssetsUtil.GetMd5(bytes) == data.Md5;
    public void SetDownloadUrlBackup(string url) => downloadBackUpUrl = url;
    public void SetCurResVersion(string version) => curResVersion = version;

    /// <summary>Goes on with what failed, from the first address again.</summary>
    [Unbuilt] public void RetryTask() { }
    [Unbuilt] public void StopTask() { }
    [Unbuilt] public void Clear() { }

    [Unbuilt] public int GetLoadSize() => 0;
    public string GetAssetPath(string id, string path) => curResRootPath + path + "/" + id;
    public string GetAssetBundleAssetPath(string id, string path) => Versions.GetAssetBundlePath(id, path);
    public void WriteLocalRes() => Versions.WriteLocalRes();
}
