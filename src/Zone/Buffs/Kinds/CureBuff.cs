/*
 * Calls CureAllies at each tick; a subclass changes the amount by overriding Cure.
 */
namespace ZoneServerLib;

public class CureBuff(FieldObject by, FieldObject on, int level, BuffModel row) : AllyCureBuff(by, on, level, row)
{
    protected override void Update(float dt)
    {
        if (Tick(dt)) CureAllies();
    }
}
