/*
 * Runs the update as a chain in which each step's success starts the next: channel list, route,
 * Res.xml, the comparison of versions, the downloads, the list of servers, and last the
 * PRELOAD_RES state that lets the game load. Fetch and DownloadConfig get the documents and call
 * one of two callbacks. A failed document goes through Retry, which repeats the step, moves to the
 * backup address or asks the player. The documents share retryCount and isUseBackupUrl, so a
 * success has to reset them before the next step. Failed downloads ask the player first.
 */
using System.Collections;
using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.RegularExpressions;
using System.Threading.Tasks;
using CustomEventSystem;
using HotFix;

/// <summary>Brings the bundles up to date at the start: channel, route, version list, downloads, list of servers.</summary>
public class UpdateAssetBundle : Script
{
    const int retryMaxLimit = 2, MaxTextBytes = 8 << 20, MegaByte = 1 << 20;

    GameDownLoader mDownLoader = null!;
    Panel_UpdateRes updateResPanel = null!;
    bool isUseBackupUrl, logOpen = true;
    int retryCount;
    /// <summary>
    /// The version list in use; Missing checks against it and TryAgain compares a fresh one with
    /// it.
    /// </summary>
    string serverRes = "";
    /// <summary>
    /// Lives from Initialize to the first comparison. Later comparisons find null and read the
    /// local files again, since downloads may have changed them by then.
    /// </summary>
    Task<string?>? localRes;

    /// <summary>Seconds for each document.</summary>
    [NotStored] public float curTimeOut { get; set; } = 8;

    public void StartSystem(Panel_UpdateRes panel)
    {
        updateResPanel = panel;
        mDownLoader = Object.GetOrAdd<GameDownLoader>();
        mDownLoader.FreeDiskSpace = PhoneNativeUtil.GetFreeDiskSpace;
        // Read at each call, since the category is chosen only when the channel list has come.
        AssetsUtil.ChannelCategoryAbbr = static () => SDKUtil.Inst.CurChannelCategoryAbbr;
        Initialize();
    }

    public void Initialize()
    {
        if (string.IsNullOrEmpty(AssetsUtil.dataPath)) AssetsUtil.dataPath = App.StreamingFolder;
        // Looks through all downloads, which takes longer than a frame.
        localRes = Task.Run(Versions.ReadLocalRes);
        LoadChannelCfg();
    }

    public void LoadChannelCfg() => Fetch(AssetsUtil.GetChannelURL(isUseBackupUrl), "", DownloadChannelCfgSuccess, DownloadChannelError);
    public void LoadServerRouteCfg() => Fetch(AssetsUtil.GetRouteURL(AssetsUtil.RouteTxt, isUseBackupUrl), "route.txt地址：", DownloadRouteCfgSuccess, DownloadRouteError);

    public void DownloadResXML()
    {
        Tell(UpdateResState.CHECKING_RES);
        Fetch(isUseBackupUrl ? AssetsUtil.ResXMLBackUpUrl : AssetsUtil.ResXMLUrl, "Res.xml地址：\n", DownloadResCfgSuccess, DownloadResXMLError);
    }

    public void DownloadServerList() =>
        Fetch(isUseBackupUrl ? AssetsUtil.ServerListBackUpUrl : AssetsUtil.ServerListUrl, "ServerList.xml地址：\n", DownloadServerListSuccess, DownloadServerListError);

    public void StartDownloadAssets()
    {
        mDownLoader.Clear();
        var list = Versions.GetDownloadList();
        if (list is not { Count: > 0 })
        {
            // With nothing to download the check for missing bundles still runs.
            OnDownloadCompleted();
            return;
        }
        Tell(UpdateResState.DOWNLOADING_RES);
        mDownLoader.AddTaskQueue(GameDownLoader.Type.WWW, list, AssetsUtil.ResUrl ?? "", OnDownloadCompleted, OnUpdateProgress, OnUpdateError);
        mDownLoader.downloadBackUpUrl = AssetsUtil.ResBackUpUrl;
    }

    // A text that isn't what was asked for counts as a failed attempt, so the count goes back to 0 only behind the test.
    public void DownloadChannelCfgSuccess(string content)
    {
        if (ReadObject(content) is not { } json)
        {
            DownloadChannelError();
            return;
        }
        ResetRetryCount();
        if (!CheckContentValid(json))
        {
            // A mark that doesn't hold is no failed attempt: the player is asked at once, and as
            // the count is already reset, another try begins at the first address.
            updateResPanel.OpenTipsDetails("ChannelCfgValidError", LoadChannelCfg, OnFailedCancel);
            return;
        }
        ChannelCategory.Choose(json);
        AssetsUtil.InitClientAddress();
        LoadServerRouteCfg();
    }

    public void DownloadRouteCfgSuccess(string content)
    {
        var json = ReadObject(content);
        if (json != null)
        {
            ShowLog("route.txt内容：\n" + content);
            // Set even by a route that is turned down below; unless "log" is 1, later ShowLog
            // calls are silent.
            logOpen = AssetsUtil.HasKey(json, "log") && AssetsUtil.GetStringValue(json, "log") == "1";
        }
        if (AssetsUtil.GetStringValue(json, "resAddr") == "")
        {
            DownloadRouteError();
            return;
        }
        ResetRetryCount();
        AssetsUtil.InitRouteData(json);
        DownloadResXML();
    }

    public void DownloadResCfgSuccess(string content)
    {
        if (!Versions.IsWhole(content))
        {
            DownloadResXMLError();
            return;
        }
        ResetRetryCount();
        // A list that can't be saved is only logged; the comparison below works on the text in
        // memory.
        WriteLocalRVL(content, AssetsUtil.ResXml);
        CheckResVersionCode(content);
    }

    public void DownloadServerListSuccess(string content)
    {
        // An empty answer skips Take and counts as success; only a text that Take refuses is a
        // failed attempt.
        if (content != "" && !FetchedServers.Take(content))
        {
            DownloadServerListError();
            return;
        }
        ResetRetryCount();
        Versions.ValidateDownloadBundle();
        CallLater(nameof(PreloadRes), 1);
    }

    public void DownloadChannelError() => Retry(LoadChannelCfg, "DownloadChannelError", isFullAtBackup: true);
    public void DownloadRouteError() => Retry(LoadServerRouteCfg, "DownloadRouteError", isFullAtBackup: true);
    public void DownloadResXMLError() => Retry(DownloadResXML, "DownloadResXMLError", isFullAtBackup: false);
    public void DownloadServerListError() => Retry(DownloadServerList, "DownloadServerListError", isFullAtBackup: false);

    /// <summary>
    /// Calls one of the two callbacks per run. Success takes an empty error and status 200; a
    /// refused address, an error or another status, such as 404, ends in failedCallback.
    /// </summary>
    public IEnumerator DownloadConfig(string? url, Action<string> successCallback, Action failedCallback)
    {
        // An address that was not set is a failure like others, so it uses up its attempts in
        // Retry and ends in the dialog.
        if (string.IsNullOrEmpty(url))
        {
            EngineLog.Error("[UpdateAssetBundle.DownloadConfig] url is null or empty.");
            failedCallback();
            yield break;
        }
        var error = "neither https nor on this machine";
        // The list of servers leads to no scripts.
        if (SafeAddress.IsSafe(url) || url == AssetsUtil.ServerListUrl || url == AssetsUtil.ServerListBackUpUrl)
        {
            using var request = HttpRequest.Get(url, curTimeOut, maxBytes: MaxTextBytes);
            yield return request;
            if (request.Error == "" && request.Status == 200)
            {
                successCallback(request.Text);
                yield break;
            }
            error = request.Error == "" ? $"HTTP {request.Status}" : request.Error;
        }
        EngineLog.Error($"[UpdateAssetBundle.DownloadConfig] url:{url}  error:{error}");
        failedCallback();
    }

    /// <summary>Whether the channel list bears its signer's mark.</summary>
    public bool CheckContentValid(JsonObject? json) => ChannelSignature.IsValid(json);

    public void CheckResVersionCode(string serverResStr)
    {
        serverRes = serverResStr;
        var version = Regex.Match(serverResStr, AssetsUtil.ResVersionPattern).Groups[1].Value;
        mDownLoader.curResVersion = CFG.hotFixVersion = version;
        EventManager.Dispatch(EventConst.SET_UPDATE_CUR_VERSION, version);
        // Result waits for the background reading if that is still going on. The comparison has to
        // come before StartDownloadAssets, which asks Versions for the files to fetch.
        Versions.CompareVersions(ShippedRes(), serverResStr, localRes == null ? Versions.ReadLocalRes() : localRes.Result);
        localRes = null;
        StartDownloadAssets();
    }

    public void OnDownloadCompleted()
    {
        mDownLoader.StopTask();
        // The start goes on while each listed bundle has some copy; one without any holds it here,
        // and the dialog offers another round.
        if (Missing() is { } missing)
        {
            // It counts whole megabytes, rounded down.
            var fault = mDownLoader.CheckCapacityEnough(missing.Size + MegaByte) ? "DownloadFileError" : "CapacityNotEnough";
            updateResPanel.OpenTipsDetails(fault, () => TryAgain(() => CheckResVersionCode(serverRes)), OnFailedCancel);
            return;
        }
        Tell(UpdateResState.UPDATE_SERVER_LIST);
        DownloadServerList();
    }

    public void OnUpdateProgress(int iLoadSize, int iTotalSize) => updateResPanel.SetProcess(iLoadSize, iTotalSize);

    /// <summary>
    /// Lack of space is no fault of the list, so the queue is built again at once; after other
    /// errors TryAgain first looks for a newer Res.xml.
    /// </summary>
    public void OnUpdateError(string errorTips) =>
        updateResPanel.OpenTipsDetails(errorTips, errorTips == "CapacityNotEnough" ? StartDownloadAssets : () => TryAgain(mDownLoader.RetryTask), OnFailedCancel);

    public void PreloadRes() => Tell(UpdateResState.PRELOAD_RES);

    public void WriteLocalRVL(string content, string saveFile)
    {
        try { AssetsUtil.WriteFile(AssetsUtil.GetLocalResPath() + saveFile, content); }
        catch (Exception e) { EngineLog.Error("[UpdateAssetBundle.WriteLocalRVL] Exception:" + e.Message); }
    }

    public void ResetRetryCount() => (retryCount, isUseBackupUrl) = (0, false);
    public void OnFailedCancel() => App.Quit();

    public void ShowLog(string log)
    {
        if (logOpen) EngineLog.Info("[UpdateAssetBundle]" + log);
    }

    // Bundles are opened and closed to the end.
    protected override void OnCreate() => Objects.KeepOverScenes(Object);

    static void Tell(UpdateResState state) => EventManager.Dispatch(EventConst.SET_UPDATE_RES_STATE, state);

    static string? ShippedRes() => Platform.Files.Resources.Load<TextAsset>("XML/Local/Res").OrNull()?.Text;

    static JsonObject? ReadObject(string text)
    {
        try
        {
            // The cast gives null for JSON that isn't an object, such as [1]. A name given twice
            // throws and is turned into null below, as is text that is no JSON.
            var json = JsonNode.Parse(text, documentOptions: new() { AllowDuplicateProperties = false }) as JsonObject;
            // Broken characters show only when they are read.
            json?.ToJsonString();
            return json;
        }
        catch (Exception e) when (e is JsonException or InvalidOperationException or ArgumentException) { return null; }
    }

    // A bundle of which the game has no copy at all, be it an older one.
    VersionAssetData? Missing()
    {
        var shipped = Versions.ParserResVersionList(ShippedRes());
        // Without a shipped list there is nothing to check against, so nothing counts as missing.
        if (shipped == null) return null;
        foreach (var (id, entry) in Versions.ParserResVersionList(serverRes) ?? [])
            if (!shipped.ContainsKey(id) && !Versions.IsDownloadBundle(id)) return entry;
        return null;
    }

    void Fetch(string? url, string caption, Action<string> success, Action failed)
    {
        if (caption != "") ShowLog(caption + url);
        Run(DownloadConfig(url, success, failed));
    }

    /// <summary>By the same list, unless the server has packed anew under the same number: then the old one asks for files that are gone.</summary>
    void TryAgain(Action bySameList)
    {
        void Compare(string list)
        {
            if (list == serverRes || !Versions.IsWhole(list)) bySameList();
            else
            {
                // Its count of failures outlives the queue.
                mDownLoader.RetryTask();
                DownloadResCfgSuccess(list);
            }
        }
        // Asks the first address whatever isUseBackupUrl says, and only once: when that fails, the
        // old list serves.
        Fetch(AssetsUtil.ResXMLUrl, "", Compare, bySameList);
    }

    /// <param name="isFullAtBackup">Whether the backup address gets as many attempts as the first one, else one.</param>
    void Retry(Action again, string fault, bool isFullAtBackup)
    {
        // The count is tested before it rises, so the first address gets 4 attempts: failures at
        // counts 0, 1 and 2 repeat, the one at 3 moves to the backup. There a count of 0 allows 4
        // more, while 3 + 1 = 4 lets the first failure open the dialog. Nothing is reset then, so
        // confirming buys one more attempt at the backup.
        if (retryCount > retryMaxLimit && isUseBackupUrl)
        {
            updateResPanel.OpenTipsDetails(fault, again, OnFailedCancel);
            return;
        }
        var isOver = retryCount > retryMaxLimit;
        isUseBackupUrl |= isOver;
        retryCount = isOver && isFullAtBackup ? 0 : retryCount + 1;
        again();
    }
}
