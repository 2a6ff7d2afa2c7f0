namespace ZoneServerLib;

// What the listener saw, for conditions and handlers to read, and what was fixed when the trigger was made.
public partial class BaseTrigger
{
    readonly Dictionary<string, object?> paramList = [];
    readonly Dictionary<string, object> fixedParamList = [];
    readonly Dictionary<TriggerCounter, int> triggerCounter = [];

    public void RecordParam(string key, object? value) => paramList[key] = value;

    public bool TryGetParam(string key, out object? value) => paramList.TryGetValue(key, out value);

    /// <returns>The value when there is one of that type.</returns>
    public T? GetParam<T>(string key) where T : class => paramList.GetValueOrDefault(key) as T;

    /// <returns>The value under the first key that is there, when it is of that type.</returns>
    public T? GetParam<T>(string key, string otherKey) where T : class =>
        (paramList.TryGetValue(key, out var value) ? value : paramList.GetValueOrDefault(otherKey)) as T;

    /// <summary>What the owner's skill did or, without that, is about to do.</summary>
    public DoDamageTriMsg? DamageDone =>
        GetParam<DoDamageTriMsg>(TriggerParamKey.AnySkillDoDamage, TriggerParamKey.AnySkillDoDamageBefore);

    public void RemoveParam(string key) => paramList.Remove(key);

    public void RecordFixedParam(string key, object value) => fixedParamList[key] = value;

    public bool TryGetFixedParam(string key, out object? value) => fixedParamList.TryGetValue(key, out value);

    /// <summary>Forgets what the listener saw; the fixed parameters stay.</summary>
    public void ResetParams()
    {
        paramList.Clear();
        triggerCounter.Clear();
    }

    public int GetParam_PlayerDeadCount() => Number(TriggerParamKey.PlayerDeadCount);

    public int GetParam_HeroDeadCount() => Number(TriggerParamKey.HeroDeadCount);

    public int GetParam_SkillCastCount(int skillId) => Number(TriggerParamKey.BuildSkillCastCount(skillId));

    public int GetParam_SkillTypeCastCount(int skillType) => Number(TriggerParamKey.BuildSkillTypeCastCount(skillType));

    public int GetParam_BeenAddedTypeBuffCount(int buffType) =>
        Number(TriggerParamKey.BuildBeenAddedTypeBuffCount(buffType));

    public int GetFixedParam_HeroId() => FixedNumber(TriggerParamKey.HeroId, 0);

    public int GetFixedParam_SkillLevel() => FixedNumber(TriggerParamKey.CreatedBySkillLevel, 1);

    public int GetFixedParam_SkillLevelGrowth() => FixedNumber(TriggerParamKey.CreatedBySkillLevelGrowth, 1);

    public void AddCounter(TriggerCounter type) => triggerCounter[type] = GetCounter(type) + 1;

    public int GetCounter(TriggerCounter type) => triggerCounter.GetValueOrDefault(type);

    /// <summary>Changes a counter that is there; makes none.</summary>
    public void SetCounter(TriggerCounter type, int counts)
    {
        if (triggerCounter.ContainsKey(type)) triggerCounter[type] = counts;
    }

    int Number(string key) => paramList.TryGetValue(key, out var value) ? Boxed.ToInt(value) : 0;

    // A level with a fraction counts as 0, as its text is no integer.
    int FixedNumber(string key, int absent) =>
        fixedParamList.TryGetValue(key, out var value) ? Boxed.ToInt(value) : absent;
}
