/// <summary>Holds the current mode, and leads from one mode's scene to the next.</summary>
public class FrameworkManager : Singleton<FrameworkManager>
{
    /// <summary>Where a change is.</summary>
    public enum SceneState
    {
        None = 0,
        Begin = 1,
        Change = 2,
        Load = 3,
        Process = 4,
    }

    IFrameWork? mCurrentFrameWork;
    string? mSceneName;

    /// <summary>No change of scene while zones are edited.</summary>
    [NotStored] public bool IsZoneEditor { get; set; }

    public bool IsLoginFramework() => mSceneName == SceneType.SCENE_LOGIN;
    public bool IsSelectedFramework() => mSceneName == SceneType.SCENE_SELECT_CHARACTER;
    public bool IsZoneFramework() => mSceneName == SceneType.SCENE_ZONE;
    public bool IsBattleFramework() => mSceneName == SceneType.SCENE_BATTLE;
    public bool IsBattleVideoFramework() => mSceneName == SceneType.SCENE_BATTLE_VIDEO;

    /// <summary>Ends the current mode; the scene starts to load in the next frame.</summary>
    [Unbuilt] public void ChangeScene(string sceneName) { }

    public void EndScene()
    {
        mCurrentFrameWork?.OnEndScene();
        mCurrentFrameWork = null;
    }

    public void CreateNewFrameWork(string sceneName, int zoneId)
    {
        mCurrentFrameWork = sceneName switch
        {
            SceneType.SCENE_SELECT_CHARACTER => new FrameWork_SelectCharacter(),
            SceneType.SCENE_LOGIN => new FrameWork_Login(),
            _ when !MapManager.Inst.IsDungeonMap() => new FrameWork_Zone(),
            _ when MapManager.Inst.IsPlayVideoMap() => new FrameWork_BattleVideo(),
            _ => new FrameWork_Battle(),
        };
        mSceneName = mCurrentFrameWork.ID;
    }

    [Unbuilt] public void OnBeginScene() { }

    [Unbuilt] public void ChangeSelectCharacterScene(object? param) { }
    [Unbuilt] public void PanelLoadingFinish(object? param) { }
}
