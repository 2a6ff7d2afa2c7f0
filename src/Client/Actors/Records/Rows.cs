/// <summary>Rows that a figure can't do without.</summary>
static class Rows
{
    public static Data? Need(string table, int id)
    {
        var row = DataListManager.Inst.GetData(table, id);
        if (row == null) EngineLog.Error($"{table} has no row {id}");
        return row;
    }
}
