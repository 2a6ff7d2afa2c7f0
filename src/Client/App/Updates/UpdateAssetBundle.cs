using System.Collections;
using System.Text.Json.Nodes;
using CustomEventSystem;

/// <summary>Brings the bundles up to date at the start: channel, route, version list, downloads, list of servers.</summary>
[Unbuilt]
public class UpdateAssetBundle : Script
{
    public void StartSystem(Panel_UpdateRes panel) => Initialize();
    public void Initialize() => PreloadRes();

    public void LoadChannelCfg() { }
    public void LoadServerRouteCfg() { }
    public void DownloadResXML() { }
    public void DownloadServerList() { }
    public void StartDownloadAssets() { }

    public void DownloadChannelCfgSuccess(string content) { }
    public void DownloadRouteCfgSuccess(string content) { }
    public void DownloadResCfgSuccess(string content) { }
    public void DownloadServerListSuccess(string content) { }
    public void DownloadChannelError() { }
    public void DownloadRouteError() { }
    public void DownloadResXMLError() { }
    public void DownloadServerListError() { }

    public IEnumerator DownloadConfig(string? url, Action<string> successCallback, Action failedCallback)
    {
        failedCallback();
        yield break;
    }

    /// <summary>Whether the channel list bears its signer's mark.</summary>
    public bool CheckContentValid(JsonObject? json) => false;
    public void CheckResVersionCode(string serverResStr) { }

    public void OnDownloadCompleted() { }
    public void OnUpdateProgress(int iLoadSize, int iTotalSize) { }
    public void OnUpdateError(string errorTips) { }

    public void PreloadRes() => EventManager.Dispatch("SET_UPDATE_RES_STATE", UpdateResState.PRELOAD_RES);
    public void WriteLocalRVL(string content, string saveFile) { }
    public void ResetRetryCount() { }
    public void OnFailedCancel() => App.Quit();
    public void ShowLog(string log) { }
}
