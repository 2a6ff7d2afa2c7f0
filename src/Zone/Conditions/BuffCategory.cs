namespace ZoneServerLib;

/// <summary>Kinds of buffs as conditions number them: 1 debuffs, 2 those that can be cleaned off, 3 those that can be dispelled.</summary>
static class BuffCategory
{
    public static bool Carries(FieldObject fighter, int category)
    {
        foreach (var buff in fighter.BuffManager?.GetBuffList() ?? [])
            if (category switch { 1 => buff.Debuff, 2 => buff.CleanUp, 3 => buff.Dispel, _ => false }) return true;
        return false;
    }
}
