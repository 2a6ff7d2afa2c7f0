/// <summary>How far a change of scene is, as told with "UPDATE_LOADING_PHASE". They come as None, SceneLoaded, AssetUnloaded, ResPreloaded.</summary>
public enum LoadingPhase
{
    None = 0,
    AssetUnloaded = 1,
    SceneLoaded = 2,
    ResPreloaded = 3,
}
