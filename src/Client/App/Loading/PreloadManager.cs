/// <summary>Warms atlases and effects while the loading panel hides the world, a little in every frame.</summary>
public class PreloadManager
{
    /// <summary>How many of the expected copies are made.</summary>
    public enum PreloadCountType
    {
        ALL = 1,
        HALF = 2,
        ONLY_ONE = 3,
    }

    static PreloadManager? mInstance;

    PreloadMode preloadMode;
    PreloadMode effPreloadMode;

    public static PreloadManager Inst => mInstance ??= new();

    [Unbuilt] public void Process() { }
    [Unbuilt] public void ProcessAtlas() { }
    [Unbuilt] public void ProcessPreloadDict(Dictionary<string, int> dict, PreloadCountType countType) { }

    public void SetPreloadMode(PreloadMode mode) => preloadMode = mode;
    public void SetEffectPreloadMode(PreloadMode mode) => effPreloadMode = mode;

    [Unbuilt] public void CheckPreConfig() { }
    [Unbuilt] public void StartPreload() { }

    /// <summary>Adds the effects of a hero's skills, before a battle only.</summary>
    [Unbuilt] public void AddPreloadActorEffect(Actor actor) { }
    [Unbuilt] public void InitHeroSkillEffect(Actor actor) { }

    [Unbuilt] public void AddEffect(Dictionary<string, int> dict, string eff, int num) { }
    [Unbuilt] public void AddEffect(Dictionary<string, int> dict, int skillId, int godId) { }
    [Unbuilt] public void AddEffect(Dictionary<string, int> dict, string[]? effectArr) { }

    [Unbuilt] public void StopPreload() => preloadMode = effPreloadMode = PreloadMode.NONE;
}
