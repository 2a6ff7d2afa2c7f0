using System.Collections;
using System.Threading.Tasks;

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

    const int maxRetryCount = 4, FilesForARecord = 20, MaxBundleBytes = 1 << 30;

    static readonly Seconds taskWait = new(.05f);

    readonly List<VersionAssetData> downloadErrorQuene = [];
    Type mType;
    bool mQuit, mPauseTask;
    int mLoadedSize, mLoadingSize, mTotalSize, mIndex, mTotalCnt, retryCount;
    string curResRootPath = "", defaultResRootPath = "";
    List<VersionAssetData>? mTaskQueue;
    Dictionary<string, VersionAssetData>? localResVersion;
    OnTaskCompleted? onTaskCompleted;
    OnTaskProgress? onTaskProgress;
    OnTaskError? onTaskError;

    /// <summary>Room on the device in MB; the device services above give it.</summary>
    public Func<long> FreeDiskSpace { get; set; } = () => Device.FreeDiskSpace >> 20;
    /// <summary>Seconds without a byte that end a transfer.</summary>
    [NotStored] public float Silence { get; set; } = HttpRequest.DefaultSilence;
    public string? downloadBackUpUrl { get; set; }
    public string? curResVersion { get; set; }

    /// <summary>False when there is no queue to take or one is held already.</summary>
    public bool AddTaskQueue(Type type, List<VersionAssetData>? taskQueue, string strRootPath,
        OnTaskCompleted? onTaskCompleted, OnTaskProgress? onTaskProgress, OnTaskError? onTaskError)
    {
        if (taskQueue == null || mTaskQueue != null) return false;
        (mType, mTaskQueue, mPauseTask) = (type, taskQueue, false);
        curResRootPath = defaultResRootPath = strRootPath;
        (this.onTaskCompleted, this.onTaskProgress, this.onTaskError) = (onTaskCompleted, onTaskProgress, onTaskError);
        mLoadedSize = mIndex = 0;
        if (type == Type.Stream) mTotalCnt = taskQueue.Count;
        else foreach (var entry in taskQueue) mTotalSize += entry.Size;
        if (CheckCapacityEnough(mTotalSize)) Run(Work());
        else onTaskError?.Invoke("CapacityNotEnough");
        return true;
    }

    public bool CheckCapacityEnough(int required) => FreeDiskSpace() >= required / 1_048_576;
    public bool CheckDataValid(VersionAssetData data, byte[] bytes) => AssetsUtil.GetMd5(bytes) == data.Md5;
    public void SetDownloadUrlBackup(string url) => downloadBackUpUrl = url;
    public void SetCurResVersion(string version) => curResVersion = version;

    /// <summary>Goes on with what failed, from the first address again.</summary>
    public void RetryTask()
    {
        curResRootPath = defaultResRootPath;
        retryCount = 0;
        mPauseTask = false;
    }

    public void StopTask() => (mQuit, mPauseTask) = (true, false);

    /// <summary>Before the next queue.</summary>
    public void Clear()
    {
        // A loop that hasn't seen the stop flag yet would go on beside the next one.
        StopAll();
        mQuit = mPauseTask = false;
        mLoadingSize = mLoadedSize = mTotalSize = mTotalCnt = 0;
        curResRootPath = "";
        downloadBackUpUrl = null;
        mTaskQueue = null;
        (onTaskCompleted, onTaskProgress, onTaskError) = (null, null, null);
        downloadErrorQuene.Clear();
    }

    public int GetLoadSize() => mLoadedSize + mLoadingSize;
    public string GetAssetPath(string id, string path) => curResRootPath + path + "/" + id;
    public string GetAssetBundleAssetPath(string id, string path) => Versions.GetAssetBundlePath(id, path);

    /// <summary>Not while a repair is about to delete the list.</summary>
    public void WriteLocalRes()
    {
        if (!AssetsUtil.IsCleanResOnQuit) Versions.WriteLocalRes();
    }

    // Closing the window destroys nothing.
    protected override void OnAppQuit() => Save();
    protected override void OnDestroy() => Save();

    void Save()
    {
        if (localResVersion is { Count: > 0 }) WriteLocalRes();
        localResVersion = null;
    }

    IEnumerator Work()
    {
        localResVersion = Versions.localResVersion;
        while (!mQuit)
        {
            if (mPauseTask) yield return taskWait;
            else if (mTaskQueue is { Count: > 0 } queue)
            {
                var entry = queue[0];
                queue.RemoveAt(0);
                yield return Load(entry);
                if (queue.Count % FilesForARecord == 0) yield return Beside(WriteLocalRes);
                yield return taskWait;
            }
            else
            {
                yield return Beside(WriteLocalRes);
                EndPass();
                yield return taskWait;
            }
        }
    }

    void EndPass()
    {
        if (downloadErrorQuene.Count == 0)
        {
            var completed = onTaskCompleted;
            (onTaskCompleted, onTaskProgress) = (null, null);
            completed?.Invoke();
            return;
        }
        EngineLog.Info($"下载失败个数：{downloadErrorQuene.Count}重试次数：{retryCount}");
        if (retryCount > maxRetryCount)
        {
            if (onTaskError == null) return;
            mPauseTask = true;
            onTaskError(mType == Type.WWW ? "DownloadFileError" : "DecompressingFileError");
            return;
        }
        mTaskQueue!.AddRange(downloadErrorQuene);
        downloadErrorQuene.Clear();
        if (retryCount >= maxRetryCount / 2) curResRootPath = downloadBackUpUrl ?? "";
        retryCount++;
    }

    IEnumerator Load(VersionAssetData entry)
    {
        var url = GetAssetPath(entry.ID, mType == Type.WWW ? $"{AssetsUtil.LocalAssetPath}_{curResVersion}" : AssetsUtil.LocalAssetPath);
        // Bundles carry scripts.
        if (!SafeAddress.IsSafe(url)) Fail(entry, url, "neither https nor on this machine");
        else
        {
            using var request = HttpRequest.Get(url, silence: Silence, maxBytes: MaxBundleBytes);
            DowloadNode node = new() { vaData = entry, httpRequest = request };
            while (!request.Done)
            {
                mLoadingSize = (int)request.BytesReceived;
                if (mType == Type.WWW) onTaskProgress?.Invoke(GetLoadSize(), mTotalSize);
                yield return null;
            }
            if (request.Error == "") yield return Keep(node);
            else Fail(entry, url, request.Error);
        }
        if (mType == Type.WWW) onTaskProgress?.Invoke(GetLoadSize(), mTotalSize);
        else onTaskProgress?.Invoke(mIndex, mTotalCnt);
    }

    void Fail(VersionAssetData entry, string url, string error)
    {
        EngineLog.Error($"GameDownload Url:{url} Error:{error}  ");
        downloadErrorQuene.Add(entry);
        mLoadingSize = 0;
    }

    IEnumerator Keep(DowloadNode node)
    {
        var (entry, bytes) = (node.vaData, node.httpRequest.Body);
        mLoadingSize = 0;
        mLoadedSize += entry.Size;
        bool isValid = false, isWritten = false;
        yield return Beside(() =>
        {
            isValid = CheckDataValid(entry, bytes);
            isWritten = isValid && AssetsUtil.WriteLocalAsset(GetAssetBundleAssetPath(entry.ID, AssetsUtil.LocalAssetPath), bytes);
        });
        if (isWritten) localResVersion?[entry.ID] = entry;
        else EngineLog.Error($"GameDownload {(isValid ? "WriteAsset" : "CheckMd5")} Error {node.httpRequest.Url}");
        mIndex++;
    }

    // Large files take longer than a frame; the loop waits, so nobody else touches the lists.
    static IEnumerator Beside(Action work)
    {
        var task = Task.Run(work);
        while (!task.IsCompleted) yield return null;
        if (task.Exception is { } fault) EngineLog.Error(fault.InnerException!.Message);
    }
}
