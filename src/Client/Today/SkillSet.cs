using ServerShared;

namespace Today;

/// <summary>The skills that the player casts for one hero, and how far they are charged.</summary>
sealed class SkillSet
{
    readonly SortedDictionary<int, (int Now, int Full)> charges = [];

    /// <summary>The one that calls the battle soul.</summary>
    public int Soul { get; private set; }
    public SortedDictionary<int, (int Now, int Full)>.KeyCollection Ids => charges.Keys;

    /// <summary>0 to 1.</summary>
    public float this[int skill] => charges.TryGetValue(skill, out var charge) && charge.Full > 0 ? Math.Clamp((float)charge.Now / charge.Full, 0, 1) : 0;

    public void Charge(int skill, int now, int full = 0)
    {
        if (SkillLibrary.GetSkillModel(skill) is not { CastedByOwner: true } model) return;
        if (model.Type == SkillType.Body) Soul = skill;
        charges[skill] = (now, full > 0 ? full : charges.GetValueOrDefault(skill).Full);
    }
}
