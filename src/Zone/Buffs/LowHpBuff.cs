namespace ZoneServerLib;

/// <summary>Raises an attribute by N while its owner's hit points are below C ten-thousandths; looks now and then.</summary>
public abstract class LowHpBuff(FieldObject by, FieldObject on, int level, BuffModel row, NatureType nature)
    : SwitchedNatureBuff(by, on, level, row, nature)
{
    protected override int Amount => n;

    protected override void Start() => Look();

    protected override void Update(float dt)
    {
        if (Tick(dt)) Look();
    }

    void Look() => Switch(owner.HpLessThanRate((int)c));
}
