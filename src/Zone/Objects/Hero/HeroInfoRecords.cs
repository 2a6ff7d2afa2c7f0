/*
 * Turns a hero's attributes into the Hero_Nature message. It carries the maximum hit points, but
 * neither the current ones nor any speed.
 */
namespace ZoneServerLib;

/// <summary>A hero's attributes as the client gets them.</summary>
static class HeroInfoRecords
{
    public static Hero_Nature ToRecord(this HeroInfo info)
    {
        // The message fields are Int64Type, so each value has to pass through Split; a further
        // attribute needs its own entry below.
        Int64Type Value(NatureType type) => Int64Type.Split(info.Nature.GetNatureValue(type));

        return new()
        {
            Pow = Value(NatureType.PRO_POW),
            Con = Value(NatureType.PRO_CON),
            Agi = Value(NatureType.PRO_AGI),
            Exp = Value(NatureType.PRO_EXP),
            MaxHp = Value(NatureType.PRO_MAX_HP),
            Def = Value(NatureType.PRO_DEF),
            Atk = Value(NatureType.PRO_ATK),
            Cri = Value(NatureType.PRO_CRI),
            Hit = Value(NatureType.PRO_HIT),
            Flee = Value(NatureType.PRO_FLEE),
            Imp = Value(NatureType.PRO_IMP),
            Arm = Value(NatureType.PRO_ARM),
            Res = Value(NatureType.PRO_RES),
        };
    }
}
