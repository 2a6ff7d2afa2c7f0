namespace Zone.Tests.Buffs;

/// <summary>Two fighters of 1000 hit points, one of whom gets buffs from the other.</summary>
public abstract class BuffTest : ZoneTest
{
    private protected readonly Fighter caster = new() { InBattle = true, IsAttacker = true };
    private protected readonly Fighter owner = new() { InBattle = true };

    protected BuffManager Buffs => owner.BuffManager!;

    protected BuffTest()
    {
        foreach (var fighter in new[] { caster, owner })
        {
            fighter.SetNatureBaseValue(NatureType.PRO_MAX_HP, 1000);
            fighter.SetNatureBaseValue(NatureType.PRO_HP, 1000);
            fighter.InitSkillManager();
            fighter.InitBuffManager();
        }
    }

    /// <summary>One row; what it leaves open lasts 10 seconds and is simply added.</summary>
    protected static string Row(int id, BuffType type, string columns = "", BuffOverlayType overlay = BuffOverlayType.Add)
    {
        foreach (var (column, value) in new[] { ("s", "10"), ("MaxPileNum", "0"), ("RefuseReplaceType", "0"), ("SpecConType", "0") })
            if (!columns.Contains($" {column}='") && !columns.StartsWith($"{column}='"))
                columns += $" {column}='{value}'";
        return $"<t id='{id}' BuffType='{(int)type}' OverlayType='{(int)overlay}' {columns}/>";
    }

    protected void Add(int id, int piles = 1) => owner.AddBuff(caster, id, 1, piles);

    /// <summary>Adds the buff and lets it start.</summary>
    protected void Start(int id, int piles = 1)
    {
        Add(id, piles);
        Buffs.Update(0);
    }

    protected long Value(NatureType type) => owner.GetNatureAddedValue(type);
}
