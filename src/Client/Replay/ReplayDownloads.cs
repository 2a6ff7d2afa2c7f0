/*
 * Fetches replay files over HTTP into the replay folder, one request at a time. Add starts the
 * Fetch routine on the host when nothing is current and queues the wish otherwise; Fetch then
 * works until the queue is empty. Current doubles as the busy mark, so it is set before the
 * routine starts and cleared when the routine ends.
 */
using System.Collections;
using System.Globalization;
using CustomEventSystem;

/// <summary>Fetches kept battles from the web, one at a time and in the order of the wishes.</summary>
sealed class ReplayDownloads
{
    /// <summary>Failures after which the rest of the wishes is given up.</summary>
    const int Patience = 11;

    readonly Seconds pause = new(0.05f);
    readonly Queue<DownloadInfo> downloadList = [];
    readonly Script host;
    readonly string downloadUrl;

    public ReplayDownloads(Script host)
    {
        this.host = host;
        downloadUrl = DataListManager.Inst.GetData("UrlConfig", 1)?.GetString("downGameVideoUrl") ?? "";
        var channel = SDKUtil.Inst.CurChannelID;
        var own = string.IsNullOrEmpty(channel) ? null : DataListManager.Inst.GetData("Channel", channel)?.GetString("VideoURL");
        // A channel's own address wins over the general one.
        if (!string.IsNullOrEmpty(own)) downloadUrl = own;
    }

    /// <summary>Without a name nothing is under way.</summary>
    public DownloadInfo Current { get; private set; }

    /// <summary>0 to 1.</summary>
    public float Progress { get; private set; }

    public void Add(DownloadInfo wish)
    {
        if (Current.fileName != null) downloadList.Enqueue(wish);
        else
        {
            (Current, Progress) = (wish, 0);
            host.Run(Fetch());
        }
    }

    IEnumerator Fetch()
    {
        // Failures add up over the whole run; a success between them doesn't reset the count.
        for (var failures = 0; Current.fileName is { } name;)
        {
            using var request = HttpRequest.Get(Address(Current));
            EngineLog.Info("URL " + request.Url);
            while (!request.Done)
            {
                Progress = request.Progress;
                yield return null;
            }
            if (request is { IsNetworkError: false, Status: >= 200 and < 300 }) Save(name, request.Body);
            else
            {
                failures++;
                EngineLog.Error("Download Error:" + request.Url);
            }
            // Sent after failures too, so a listener has to check that the file exists. Current
            // still holds this wish, so one added by a listener is queued instead of starting a
            // second routine.
            EventManager.Dispatch(EventConst.DOWNLOAD_VIDEO_FINISH, name);
            Progress = 0;
            // The 11th failure empties the queue, which ends the run below; the next Add starts
            // counting from 0.
            if (failures == Patience) downloadList.Clear();
            Current = downloadList.TryDequeue(out var next) ? next : default;
            // The next wish then begins anew.
            if (Current.fileName == null) yield break;
            yield return pause;
        }
    }

    string Address(DownloadInfo wish) =>
        $"{downloadUrl}?filePath={wish.fileName}&videoType={wish.videoType.ToString(CultureInfo.InvariantCulture)}";

    static void Save(string name, byte[] content)
    {
        // A failed write is only logged: it doesn't count as a failure, and Fetch goes on.
        try
        {
            if (ReplayFolder.Find(name) is { } path) ReplayFolder.Save(path, content);
            else EngineLog.Error("SaveBattleVideo error!\nno file can be called so");
        }
        catch (Exception e)
        {
            EngineLog.Error("SaveBattleVideo error!\n" + e.Message);
        }
    }
}
