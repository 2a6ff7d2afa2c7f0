namespace ZoneServerLib;

public static partial class BuffFactory
{
    static BaseBuff? CreateReduction(FieldObject caster, FieldObject owner, int skillLevel, BuffModel buffModel) =>
        buffModel.BuffType switch
        {
            _ => null,
        };
}
