namespace CommonUtility;

/// <summary>What a cell says about one item.</summary>
public class ParamItem
{
    public int Id { get; set; }
    public int Num { get; set; }
    public int NeedNum { get; set; }
    public string? Quality { get; set; }
    public bool IsEquip { get; set; }
    public int Weight { get; set; }
    public int Level { get; set; }
    public bool LevelUpable { get; set; }
    public int SevenFightDays { get; set; }
}
