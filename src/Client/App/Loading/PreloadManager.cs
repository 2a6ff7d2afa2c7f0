/*
 * Makes assets ready ahead of their first use. While a loading runs, Process does a small part in
 * each frame: an atlas in LAUNCH_GAME mode and, in any effect mode but NONE, one effect from each
 * of three dictionaries. StartPreload and AddPreloadActorEffect fill these only in BATTLE mode, so
 * SetEffectPreloadMode has to come before them. StopPreload resets the modes and drops the effects
 * still waiting.
 */
using Engine;
using ServerShared;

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

    const int FramesForAnAtlas = 5;

    static PreloadManager? mInstance;

    readonly Queue<string> preloadAtlasList = [];
    // How many copies of which effect, by what shows them: the table's own, attacks, other skills.
    readonly Dictionary<string, int> preloadDict = [];
    readonly Dictionary<string, int> preloadAtkDict = [];
    readonly Dictionary<string, int> preloadSkillDict = [];
    PreloadMode preloadMode;
    PreloadMode effPreloadMode;

    static PreloadManager() => Statics.Reset(typeof(PreloadManager));

    public static PreloadManager Inst => mInstance ??= new();

    public void Process()
    {
        if (preloadMode == PreloadMode.LAUNCH_GAME) ProcessAtlas();
        if (effPreloadMode == PreloadMode.NONE) return;
        // Up to three effects a frame, one per dictionary, each with all its copies at once; for
        // skills other than attacks that is half the number.
        ProcessPreloadDict(preloadDict, PreloadCountType.ALL);
        ProcessPreloadDict(preloadAtkDict, PreloadCountType.ALL);
        ProcessPreloadDict(preloadSkillDict, PreloadCountType.HALF);
    }

    public void ProcessAtlas()
    {
        // At most one atlas leaves the queue in five frames; on the other four nothing is taken
        // out.
        if (Time.FrameCount % FramesForAnAtlas == 0 && preloadAtlasList.TryDequeue(out var atlas)) AtlasManager.CheckAtlas(atlas);
    }

    /// <summary>Makes the copies of one effect.</summary>
    public void ProcessPreloadDict(Dictionary<string, int> dict, PreloadCountType countType)
    {
        using var first = dict.GetEnumerator();
        if (!first.MoveNext()) return;
        var (name, count) = first.Current;
        // Taken out before its copies are made, so an effect that EffectDic doesn't know isn't
        // tried again in the next frame.
        dict.Remove(name);
        // HALF rounds up, so an effect wanted once still gets a copy: 1 gives 1, 5 gives 3.
        var copies = countType switch
        {
            PreloadCountType.ALL => count,
            PreloadCountType.HALF => (int)MathF.Ceiling(count * 0.5f),
            _ => 1,
        };
        if (copies < 1 || EffectDic.GetEffect(name) is not { } effect) return;
        for (var i = 0; i < copies; i++) GameObjectPoolManager.Inst.EffectPool.PushObject("Effect/" + effect.Path).OrNull()?.Recycle();
    }

    public void SetPreloadMode(PreloadMode mode) => preloadMode = mode;
    public void SetEffectPreloadMode(PreloadMode mode) => effPreloadMode = mode;

    /// <summary>Reads which atlases the first loading warms.</summary>
    public void CheckPreConfig()
    {
        if (DataListManager.Inst.GetDataList("PreloadConfig") is not { } table) return;
        foreach (var row in table.AllData.Values)
            if (row.GetInt("Type") == 1) preloadAtlasList.Enqueue(row.GetString("Path"));
        preloadMode = PreloadMode.LAUNCH_GAME;
    }

    public void StartPreload()
    {
        if (effPreloadMode != PreloadMode.BATTLE || DataListManager.Inst.GetDataList("EffectPreload") is not { } table) return;
        foreach (var row in table.AllData.Values) AddEffect(preloadDict, row.GetString("Effect"), row.GetInt("Count"));
    }

    /// <summary>Adds the effects of a hero's skills, before a battle only.</summary>
    public void AddPreloadActorEffect(Actor actor)
    {
        if (effPreloadMode == PreloadMode.BATTLE) InitHeroSkillEffect(actor);
    }

    public void InitHeroSkillEffect(Actor actor)
    {
        var card = DataListManager.Inst.GetData("HeroCard", actor.Info.baseId);
        if (card == null) return;
        // An actor that isn't a HeroActor, or has no ring colours, counts as having 0 rings. The
        // number limits the skills below: with 2 rings, one at SoulRingPos 3 is left out.
        var rings = (actor as HeroActor)?.heroInfo.soulRingColors?.Length ?? 0;
        foreach (var text in card.GetString("Skills").Split('|'))
        {
            // Pieces between the bars that aren't whole numbers, empty ones too, are passed over.
            if (!int.TryParse(text, out var id)) continue;
            var skill = DataListManager.Inst.GetData("Skill", id);
            if (skill == null) EngineLog.Error($"[PreloadManager InitHeroSkillEffect] Skill.xml中不包含技能Id:{id}");
            else if (skill.GetInt("SoulRingPos") <= rings && DictOf(skill.GetInt("Type")) is { } dict) AddEffect(dict, skill.ID, actor.Info.godId);
        }
    }

    public void AddEffect(Dictionary<string, int> dict, string eff, int num)
    {
        // Counts add up within a dictionary: two skills that share an effect bring it to 2. An
        // empty name is left out, as it leads to no effect.
        if (!string.IsNullOrEmpty(eff)) dict[eff] = dict.GetValueOrDefault(eff) + num;
    }

    public void AddEffect(Dictionary<string, int> dict, int skillId, int godId)
    {
        // The looks depend on godId as well as on the skill. A skill without a model or looks adds
        // nothing.
        if (SkillLibrary.GetSkillModel(skillId)?.GetSkillClientEff(godId) is not { } looks) return;
        AddEffect(dict, looks.SelfEffect);
        AddEffect(dict, looks.SkillLoopEffect);
        AddEffect(dict, looks.SkillEndEffect);
        AddEffect(dict, looks.SoulEffect);
        AddEffect(dict, looks.TargetHitEffect);
        AddEffect(dict, looks.TargetEffect);
    }

    public void AddEffect(Dictionary<string, int> dict, string[]? effectArr)
    {
        foreach (var effect in effectArr ?? []) AddEffect(dict, effect, 1);
    }

    /// <summary>Atlases that didn't get their turn wait on.</summary>
    public void StopPreload()
    {
        // With the mode at NONE, Process leaves the waiting atlases in the queue until LAUNCH_GAME
        // is set again.
        preloadMode = effPreloadMode = PreloadMode.NONE;
        preloadDict.Clear();
        preloadAtkDict.Clear();
        preloadSkillDict.Clear();
    }

    // By the type of the skill; none for those that don't show in a battle's first moments.
    Dictionary<string, int>? DictOf(int skillType) => skillType switch
    {
        1 or 2 or 3 => preloadAtkDict,
        101 or 102 or 103 or 104 or 301 or 401 or 402 or 403 => preloadSkillDict,
        _ => null,
    };
}
