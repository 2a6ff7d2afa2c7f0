/*
 * Works on PRO_ATK through PiledNatureRatioBuff, unlike AddAttackBuff, which uses NatureBuff.
 */
namespace ZoneServerLib;

public sealed class AddAttackRatioBuff(FieldObject by, FieldObject on, int level, BuffModel row)
    : PiledNatureRatioBuff(by, on, level, row, NatureType.PRO_ATK);
