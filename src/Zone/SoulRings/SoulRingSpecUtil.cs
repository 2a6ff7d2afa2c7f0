namespace ZoneServerLib;

/// <summary>Applies what soul rings bring, once and for the whole battle.</summary>
public static class SoulRingSpecUtil
{
    public static void DoEffect(List<BattleSoulRingInfo> specIdList, FieldObject obj) => throw new NotImplementedException();

    public static void DoEffect(BattleSoulRingInfo info, FieldObject? owner) => throw new NotImplementedException();

    public static void DoSpecialEffect(FieldObject owner, SoulRingSpecType type, int growth, int param1, int value) => throw new NotImplementedException();
}
