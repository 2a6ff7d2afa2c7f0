using DataProperty;

static class Cells
{
    /// <summary>Row 1 of a table of its own, with these cells.</summary>
    public static Data Row(string cells)
    {
        DataListManager.Inst.Parse("", $"<idspace id='Row'><r id='1' {cells}/></idspace>");
        return DataListManager.Inst.GetData("Row", 1)!;
    }
}
