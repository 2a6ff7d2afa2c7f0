/*
 * Cures the allies in Start and then marks itself as ended.
 */
namespace ZoneServerLib;

public class CureOnceBuff(FieldObject by, FieldObject on, int level, BuffModel row) : AllyCureBuff(by, on, level, row)
{
    protected override void Start()
    {
        // A repeated Start must not cure a second time.
        if (happened) return;
        CureAllies();
        isEnd = happened = true;
    }
}
