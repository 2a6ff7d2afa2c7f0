namespace ZoneServerLib;

/// <summary>Its bonus comes and goes with the state of the fight; at the end it is taken back.</summary>
public abstract class SwitchedBuff(FieldObject by, FieldObject on, int level, BuffModel row) : BaseBuff(by, on, level, row)
{
    protected bool effected;

    protected abstract void Apply();

    protected abstract void Withdraw();

    public void Effect()
    {
        if (effected) return;
        effected = true;
        Apply();
    }

    public void UnEffect()
    {
        if (!effected) return;
        effected = false;
        Withdraw();
    }

    protected void Switch(bool on)
    {
        if (on) Effect();
        else
            UnEffect();
    }

    protected override void End() => UnEffect();
}
