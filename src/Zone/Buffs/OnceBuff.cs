namespace ZoneServerLib;

/// <summary>Acts at its start and is over.</summary>
public abstract class OnceBuff(FieldObject by, FieldObject on, int level, BuffModel row) : BaseBuff(by, on, level, row)
{
    protected abstract void Act();

    protected override void Start()
    {
        if (happened) return;
        Act();
        isEnd = happened = true;
    }
}
