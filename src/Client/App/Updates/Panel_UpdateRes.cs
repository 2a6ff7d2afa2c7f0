using CustomEventSystem;

/// <summary>Shows how the update goes on, and asks what to do when it can't.</summary>
public class Panel_UpdateRes : Script
{
    protected override void OnCreate()
    {
        EventManager.AddListener("SET_UPDATE_RES_STATE", SetTips);
        EventManager.AddListener("SET_UPDATE_CUR_VERSION", SetVersion);
    }

    protected override void OnDestroy()
    {
        EventManager.RemoveListener("SET_UPDATE_RES_STATE", SetTips);
        EventManager.RemoveListener("SET_UPDATE_CUR_VERSION", SetVersion);
    }

    [Unbuilt] public void InitHotfixTips() { }
    [Unbuilt] public void UpdateBgImageSize() { }
    [Unbuilt] public string GetHotfixTipsStr(string key) => "";

    /// <summary>In bytes.</summary>
    [Unbuilt] public void SetProcess(int current, int total) { }
    /// <summary>In files.</summary>
    [Unbuilt] public void SetDecompressProcess(int current, int total) { }
    [Unbuilt] public void SetPreloadResProcess(float current, float total) { }

    /// <param name="tipsDetails">Key of the text.</param>
    [Unbuilt] public void OpenTipsDetails(string tipsDetails, Action? onConfirm, Action? onCancel) { }
    [Unbuilt] public void OnCancelClick() { }
    [Unbuilt] public void OnConfirmClick() { }

    [Unbuilt]
    public void SetTips(object? param)
    {
        if (param is UpdateResState.PRELOAD_RES) StartInitGame();
    }

    [Unbuilt] public void SetVersion(object? param) { }
    public void StartInitGame() => EventManager.Dispatch("START_INIT_GAME", null);
}
