using Message.Gate.Protocol.GateC;

/// <summary>Leads into every map behind the loading panel.</summary>
public class LoadingManager : Singleton<LoadingManager>
{
    [Unbuilt] public void StartLoading(MSG_GC_ENTER_ZONE msg) { }

    /// <param name="id">Of the zone.</param>
    [Unbuilt] public void OpenLoadingPanel(int id) { }

    [Unbuilt] public void StartZoneLoading() { }
    [Unbuilt] public void StartBattleLoading() { }
    [Unbuilt] public void FirstLoadingInit() { }
    [Unbuilt] public void BindLoadingInfo() { }
    [Unbuilt] public void ChangeScene() { }
    [Unbuilt] public void LoadUIScene(string sceneName) { }

    [Unbuilt] public void OnLoadingClose(object? param) { }
    [Unbuilt] public void OnLoadingFinish(object? param) { }
}
